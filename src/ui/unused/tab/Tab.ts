import { Button, type Color, Component, Label, type Node, Sprite } from '#engine';
import { type Frame, setFrame } from './frames';
import { TabGroup } from './TabGroup';

/** A tab of the `TabGroup` around it. */
export class Tab extends Component {
  static override readonly single = true;
  static override readonly needs = [Button];

  /** What shows the selection; without them given, the first sprite and the first label of the tab. */
  tabIcon: Sprite | undefined;
  tabLabel: Label | undefined;
  /** The tab's index. With -1, its place among its siblings. */
  tabKey = -1;
  private _tabGroup: TabGroup | undefined;

  get index(): number {
    return this.tabKey === -1 ? this.node.siblingIndex : this.tabKey;
  }

  get tabGroup(): TabGroup | undefined {
    return this._tabGroup;
  }

  select(): void {
    this.show(this._tabGroup?.tabSelectedSf, this._tabGroup?.tabSelectedColor);
  }

  deselect(): void {
    this.show(this._tabGroup?.tabIdleSf, this._tabGroup?.tabIdleColor);
  }

  /** A tab that is not enabled is grey and ignores taps. */
  setEnable(isEnabled: boolean): void {
    this.getComponent(Button)!.interactable = isEnabled;
    this.node.grayscale = !isEnabled;
  }

  protected override onLoad(): void {
    this.tabIcon ??= this.node.getComponentInChildren(Sprite);
    this.tabLabel ??= this.node.getComponentInChildren(Label);
    this._tabGroup = groupAround(this.node);
    this._tabGroup?.subscribe(this);
    const button = this.getComponent(Button)!;
    button.taps = 'choice';
    button.onClick = () => this.handleClick();
  }

  private handleClick(): void {
    const group = this._tabGroup;
    if (group?.isOnlyClick) group.onSelected(this.index, this, true);
    else group?.onTabSelected(this);
  }

  private show(frame: Frame | undefined, color: Color | undefined): void {
    setFrame(this.tabIcon, frame);
    if (this.tabLabel && color !== undefined) this.tabLabel.color = color;
  }
}

function groupAround(tab: Node): TabGroup | undefined {
  for (let node: Node | undefined = tab; node; node = node.parent) {
    const group = node.getComponent(TabGroup);
    if (group) return group;
  }
  return undefined;
}
