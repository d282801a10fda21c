import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import { EMenuFrameTabType } from '#enums';
import { WindowKit } from '../WindowKit';
import { EMessageType } from './EMessageType';
import type { MessageBase } from './MessageBase';
import { PopupRow } from './PopupRow';

/** Messages that come only while the player is on the map or in the tower. */
const ON_MAP: readonly EMessageType[] = [
  EMessageType.MAP_LEVEL_STAGE_INFO,
  EMessageType.LEAGUE_AD_VIEW,
  EMessageType.GUI_GU_FREELY_FIRST,
  EMessageType.SEVEN_FIRST_OPEN,
  EMessageType.FIRST_RECHARGE_VIEW_DAY,
];
/** Messages that nobody has asked for. They come one at a time, and only where no window or other popup is. */
const UNASKED: readonly EMessageType[] = [
  ...ON_MAP,
  EMessageType.ZONG_MEN_LUN_JIAN_TAI,
  EMessageType.LEGEND_ARENA,
  EMessageType.GODFIGHT_ADVERTISEMENT,
  EMessageType.GODFIGHT_MATCH_NOTICE,
  EMessageType.GODFIGHT_GUESS,
  EMessageType.GODFIGHT_RESULT,
  EMessageType.GODFIGHT_POPWINDOW,
  EMessageType.OFFER,
];
/** Unasked messages that may wait for a new row. An offer may not: it belongs to the moment that has brought it. */
const MAY_WAIT: readonly EMessageType[] = UNASKED.filter(type => type !== EMessageType.OFFER);
/** Messages that count for a row. The morning's news, the last two, comes through the plain queue, but counts, too. */
const IN_ROW: readonly EMessageType[] = [...UNASKED, EMessageType.TOP_RANK, EMessageType.GAIN_FRAME];
const QUIET_TABS: readonly EMenuFrameTabType[] = [EMenuFrameTabType.LI_LIAN, EMenuFrameTabType.ENDLESS_TOWER];

/** Announced again on each connection, so only the newest waits: lost connections must not pile them up. */
const RENEWED: readonly EMessageType[] = [
  EMessageType.GUI_GU_FREELY_FIRST,
  EMessageType.SEVEN_FIRST_OPEN,
  EMessageType.LEAGUE_AD_VIEW,
  EMessageType.GODFIGHT_ADVERTISEMENT,
  EMessageType.GODFIGHT_MATCH_NOTICE,
  EMessageType.GODFIGHT_GUESS,
  EMessageType.GODFIGHT_RESULT,
  EMessageType.GODFIGHT_POPWINDOW,
];

const isUnasked = (type: EMessageType) => UNASKED.includes(type);

/** A queue for each type of message, and the place for what nobody has asked for. */
export class TypeMQ extends CompBase {
  /** Nothing of these types is shown and nothing waits any longer. */
  readonly evtTypeEmpty = new Event1<readonly EMessageType[]>(this);
  readonly evtPush = new Event(this);
  private readonly _row = new PopupRow();
  /** The newest in front. */
  private readonly _queuesMap = new Map<EMessageType, MessageBase[]>();
  private readonly _pendingMap = new Map<EMessageType, MessageBase>();
  private readonly _lockNumMap = new Map<EMessageType, number>();

  /** Adds a message, if there is one. Returns whether there was. */
  push(message: MessageBase | undefined): boolean {
    if (!message) return false;
    const { type } = message;
    this._queuesMap.set(type, [message, ...(RENEWED.includes(type) ? [] : this.waiting(type))]);
    this.evtPush.trigger();
    return true;
  }

  /** What waits for its turn, the newest in front. */
  waiting(type: EMessageType): readonly MessageBase[] {
    return this._queuesMap.get(type) ?? [];
  }

  /** Returns what to show now: at most one message of each type, and at most one of all that nobody has asked for. */
  popAllType(): MessageBase[] {
    const hadMarquee = !this.empty(EMessageType.MARQUEE);
    for (const [type, message] of this._pendingMap) {
      if (message.isFinish && !this.isLock(type)) this._pendingMap.delete(type);
    }
    const popped: MessageBase[] = [];
    for (const [type, queue] of this._queuesMap) {
      if (!this.isReady(type)) continue;
      if (isUnasked(type) && popped.some(message => isUnasked(message.type))) continue;
      const message = queue.pop()!;
      this._pendingMap.set(type, message);
      popped.push(message);
    }
    if (hadMarquee && this.empty(EMessageType.MARQUEE)) this.evtTypeEmpty.trigger([EMessageType.MARQUEE]);
    return popped;
  }

  empty(type: EMessageType): boolean {
    return !this._pendingMap.has(type) && this.waiting(type).length === 0;
  }

  allEmpty(): boolean {
    return [...this._queuesMap.keys()].every(type => this.empty(type));
  }

  /** Whether nothing waits, or only news that must wait for the end of the next fight. */
  get isAtRest(): boolean {
    const isHeldBack = (type: EMessageType) => !this._pendingMap.has(type) && this.isForNextRow(type);
    return [...this._queuesMap.keys()].every(type => this.empty(type) || isHeldBack(type));
  }

  /** A message of either queue has come up. */
  noteShown({ type }: MessageBase): void {
    if (IN_ROW.includes(type)) this._row.add();
  }

  /** A fight is over: what has waited for that may come. */
  beginRow(): void {
    this._row.end();
    this.evtPush.trigger();
  }

  isLock(type: EMessageType): boolean {
    return this.locksOf(type) > 0;
  }

  /** Locks add up: each one needs its `unLock`. */
  lock(type: EMessageType): void {
    this._lockNumMap.set(type, this.locksOf(type) + 1);
  }

  unLock(type: EMessageType): void {
    const count = this.locksOf(type) - 1;
    if (count < 0) console.warn('解锁队列数量错误type=', type, count);
    this._lockNumMap.set(type, Math.max(count, 0));
  }

  /** Whether the screen is free for messages of a type. */
  isCheckUpdate(type: EMessageType): boolean {
    if (!isUnasked(type)) return true;
    if (this.isForNextRow(type)) return false;
    const { isActing, mq, user } = this.dal;
    const { hasOpenWindow, hasComingWindow } = WindowKit.instance;
    const isInPlace = !ON_MAP.includes(type) || QUIET_TABS.includes(user.menuFrameSelectTabType);
    return isInPlace && !isActing && !hasOpenWindow && !hasComingWindow && mq.isCheckUpdate && mq.empty();
  }

  private isReady(type: EMessageType): boolean {
    return (
      this.waiting(type).length > 0 && !this.isLock(type) && !this._pendingMap.has(type) && this.isCheckUpdate(type)
    );
  }

  private isForNextRow(type: EMessageType): boolean {
    return this._row.isFull && MAY_WAIT.includes(type);
  }

  private locksOf(type: EMessageType): number {
    return this._lockNumMap.get(type) ?? 0;
  }
}
