import { dal } from '#core/dal';
import { untracked } from '#core/following';
import { Component, type Node } from '#engine';

/**
 * The badge: shows its icon while any of its keys is red. In a layout it is `<RedDot keys={['mail']} />`. It follows by
 * itself: what its checkers read does not have the panel around it drawn anew.
 */
export class RedPointComponent extends Component {
  static override readonly single = true;

  /** A child, so that others may switch the badge's own node. */
  redPointIcon!: Node;
  /** Asked in this order. Assigning them checks nothing: `updateTypeList` does. */
  typeList: readonly string[] = [];
  /** Hear the result of every check, also an unchanged one. */
  clickEvents: ((isShown: boolean) => unknown)[] = [];
  private _isDefaultShow = true;
  private _isShow = false;

  /** What a badge without keys shows. */
  get isDefaultShow(): boolean {
    return this._isDefaultShow;
  }
  set isDefaultShow(value: boolean) {
    this._isDefaultShow = value;
    // A layout sets its properties before it binds the icon.
    if (this.redPointIcon) this.check();
  }

  /** Checks anew. */
  get isShow(): boolean {
    this.check();
    return this._isShow;
  }

  updateTypeList(keys: readonly string[]): void {
    this.typeList = keys;
    this.check();
  }

  showRedPoint(isShown: boolean): void {
    for (const handler of this.clickEvents) handler(isShown);
    this.redPointIcon.active = isShown;
  }

  // The kit also runs without the game's models, and so without their hub of red points.

  protected override onLoad(): void {
    untracked(() => dal.redPoint?.eventRedPointEvent.attach(this.onAnnounced, this));
  }

  protected override start(): void {
    this.check();
  }

  protected override onDestroy(): void {
    dal.redPoint?.eventRedPointEvent.detach(this.onAnnounced, this);
  }

  /** One way only: "friend" concerns the key "friend-apply", and not the other way round. */
  private onAnnounced(announced: readonly string[]): void {
    if (this.typeList.some(key => announced.some(part => key.includes(part)))) this.check();
  }

  private check(): void {
    if (this.typeList.length === 0) {
      this.showRedPoint(this._isDefaultShow);
      return;
    }
    untracked(() => {
      this._isShow = this.typeList.some(isRed);
    });
    this.showRedPoint(this._isShow);
  }
}

/** Whether a key's checker says red, wherever its dot may stand. */
export function isRed(key: string): boolean {
  let isFound = false;
  dal.redPoint?.checkRedPoint(key.split('-'), () => {
    isFound = true;
  });
  return isFound;
}
