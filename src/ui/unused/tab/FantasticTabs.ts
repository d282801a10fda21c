import { Label } from '#engine';
import { type Frame, setFrame } from './frames';
import { TabPage } from './TabPage2';

const SELECTED = 0x874e00;
const IDLE = 0x8e8779;

/** A page tab that changes its picture and the colour of its title. */
export class FantasticTabs extends TabPage {
  normalSF: Frame | undefined;
  selectedSF: Frame | undefined;
  private _title: Label | undefined;

  /** As a rule the first label of the tab. */
  get title(): Label | undefined {
    return this._title ?? this.node.getComponentInChildren(Label);
  }
  set title(value: Label | undefined) {
    this._title = value;
  }

  override handleSelectedChange(): void {
    const { background, title, selected } = this;
    setFrame(background, selected ? this.selectedSF : this.normalSF);
    if (title) title.color = selected ? SELECTED : IDLE;
  }
}
