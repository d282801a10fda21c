import { Button, Component, Sprite } from '#engine';
import type { Tabs } from './Tabs';

const SELECTED = 0x787878;
const IDLE = 0xffffff;

/** A tab of a `Tabs` strip. */
export class Tab extends Component {
  static override readonly single = true;
  static override readonly needs = [Button];

  /** Without one, the node's name is the key. */
  key = '';
  /** The strip sets it when it loads. */
  tabs: Tabs | null = null;
  private _background: Sprite | undefined;
  private _selected = false;
  private _visible = true;

  get Key(): string {
    return this.key || this.node.name;
  }

  /** The picture that shows the selection; as a rule the first one of the tab. */
  get background(): Sprite | undefined {
    return this._background ?? this.node.getComponentInChildren(Sprite);
  }
  set background(value: Sprite | undefined) {
    this._background = value;
  }

  get selected(): boolean {
    return this._selected;
  }
  set selected(value: boolean) {
    if (this._selected === value) return;
    this._selected = value;
    this.handleSelectedChange();
  }

  get visible(): boolean {
    return this._visible;
  }
  set visible(value: boolean) {
    if (this._visible === value) return;
    this._visible = value;
    this.node.active = value;
  }

  /** Shows whether the tab is selected. */
  handleSelectedChange(): void {
    const { background } = this;
    if (background) background.tint = this._selected ? SELECTED : IDLE;
  }

  protected override onLoad(): void {
    const button = this.getComponent(Button)!;
    button.taps = 'choice';
    button.onClick = () => {
      if (this.tabs && this.tabs.selectedKey !== this.Key) this.tabs.notifyTabClick(this);
    };
  }
}
