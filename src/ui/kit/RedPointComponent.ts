import { dal } from '#core/dal';
import { untracked } from '#core/following';
import { Component, type Node } from '#engine';

/**
 * The badge: shows its icon while any of its keys is red. In a layout it is `<RedDot keys={['mail']} />`. It updates by
 * itself: changes of the models that its checkers read do not redraw the panel around it.
 */
export class RedPointComponent extends Component {
  static override readonly single = true;

  /** A child, so that others may switch the badge's own node. */
  redPointIcon!: Node;
  /** Keys of red points, in the order of their checks. Assigning them checks nothing: `updateTypeList` does. */
  typeList: readonly string[] = [];
  /** Called with the result of every check, also an unchanged one. */
  clickEvents: ((isShown: boolean) => unknown)[] = [];
  private _isDefaultShow = true;
  private _isShow = false;

  /** Whether a badge without keys shows its icon. */
  get isDefaultShow(): boolean {
    return this._isDefaultShow;
  }
  set isDefaultShow(value: boolean) {
    this._isDefaultShow = value;
    // A layout sets its properties before it binds the icon.
    if (this.redPointIcon) this.check();
  }

  /** Whether any of the keys is red. Checks them each time. */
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

  /**
   * Checks anew if one of the keys contains an announced one: "friend" concerns the key "friend-apply", and not the
   * other way round.
   */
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

/** Whether a key is red. Works without a badge, too. */
export function isRed(key: string): boolean {
  let isFound = false;
  dal.redPoint?.checkRedPoint(key.split('-'), () => {
    isFound = true;
  });
  return isFound;
}
