import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import { UIRoot } from '#core/UIRoot';
import { EUILayers, EWindowType } from '#enums';
import { WindowKit } from '../WindowKit';
import type { MessageBase } from './MessageBase';

/** The popups that wait to be shown, strictly one after the other: `dal.mq.push(new MessageVipUpgrade(3))`. */
export class MQ extends CompBase {
  /** Nothing is shown and nothing waits any longer. */
  readonly evtEmpty = new Event(this);
  readonly evtPush = new Event(this);
  /** The newest in front. */
  private _queues: MessageBase[] = [];
  private _pending: MessageBase | undefined;
  private _isLock = 0;

  /** Adds a message, if there is one. Returns whether there was. */
  push(message: MessageBase | undefined): boolean {
    if (!message) return false;
    this._queues.unshift(message);
    this.evtPush.trigger();
    return true;
  }

  /** Takes a message back. Returns whether it was still waiting. */
  withdraw(message: MessageBase): boolean {
    const isWaiting = this._queues.includes(message);
    this._queues = this._queues.filter(other => other !== message);
    return isWaiting;
  }

  /** The next message to show, once the one before is finished. */
  pop(): MessageBase | undefined {
    if (this.isLock() || this._pending?.isFinish === false) return undefined;
    const wasEmpty = this.empty();
    this._pending = this._queues.pop();
    if (!wasEmpty && this.empty()) this.evtEmpty.trigger();
    return this._pending;
  }

  /** Whether messages wait behind the one that is shown. */
  get hasWaiting(): boolean {
    return this._queues.length > 0;
  }

  empty(): boolean {
    return !this._pending && this._queues.length === 0;
  }

  /** A popup is still being made. */
  get hasComing(): boolean {
    return this._pending !== undefined && !this._pending.isShown && !this._pending.isFinish;
  }

  isLock(): boolean {
    return this._isLock > 0;
  }

  /** Holds all popups back, for an animation that they would cover. Locks do not add up. */
  lock(): void {
    this._isLock = 1;
  }

  unLock(): void {
    if (!this.isLock()) return;
    this._isLock = 0;
    this.dal.user.power.unLockPower();
  }

  /** Whether the screen is free for popups. */
  get isCheckUpdate(): boolean {
    const { hasUiPersist, hasOpenWindowBattleResult } = WindowKit.instance;
    // The server sends the rewards of a win while the scene still plays it.
    const isFighting = WindowKit.instance.getWindow(EWindowType.BATTLE) !== undefined;
    return hasUiPersist && !isFighting && !hasOpenWindowBattleResult && !isCovered();
  }
}

/**
 * Whether something covers the screen: the loading view, which the application keeps on its own layer, or the title,
 * which stays with the loading indicator until the main screen has its pictures.
 */
function isCovered(): boolean {
  const root = UIRoot.instance;
  return root.isLoading || (root.getLayerNode(EUILayers.LOADING).getChildByName('LoadingView')?.active ?? false);
}
