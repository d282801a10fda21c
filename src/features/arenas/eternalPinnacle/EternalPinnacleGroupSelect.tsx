import { Box, Component, Nested, prefab } from '#engine';
import { type Choice, type DropDown, dropDown } from '../shared/DropDown';

export interface SelectOptions {
  /** Without such an entry the first one is selected. */
  readonly defaultKey?: number;
  readonly changeCallBack?: (entry: Choice) => void;
  /** May refuse a tapped entry. */
  readonly checkChangeState?: (entry: Choice) => boolean;
  readonly initCallBack?: (entry: Choice) => void;
}

/** A drop-down that keeps its own choice. */
export class EternalPinnacleGroupSelect extends Component {
  dropDown!: DropDown;
  private _current: Choice | undefined;
  private _options: SelectOptions = {};

  getCurrentChangeKey(): Choice | undefined {
    return this._current;
  }

  setCurrentChangeKey(entry: Choice): void {
    if (entry.key === this._current?.key) return;
    this._current = entry;
    this.dropDown.caption.text = entry.val;
    this._options.changeCallBack?.(entry);
  }

  showSelectView(entries: readonly Choice[], options: SelectOptions): void {
    this._options = options;
    this.dropDown.isOpen = false;
    this.dropDown.setChoices(entries);
    this.dropDown.onPick = entry => this.pick(entry);
    const first = entries.find(({ key }) => key === options.defaultKey) ?? entries.at(0);
    if (!first) return;
    this.setCurrentChangeKey(first);
    options.initCallBack?.(first);
  }

  private pick(entry: Choice): void {
    if (this._options.checkChangeState?.(entry) === false) return;
    this.setCurrentChangeKey(entry);
    this.dropDown.isOpen = false;
  }
}

export const groupSelect = prefab(EternalPinnacleGroupSelect, f => (
  <Box width={164} height={48}>
    <Nested of={dropDown} bind={f.dropDown} />
  </Box>
));
