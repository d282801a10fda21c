import { dal } from '#core/dal';
import { SECOND } from '#core/time/units';
import { UIRoot } from '#core/UIRoot';
import { Component, engine, type Node, type Timer } from '#engine';
import { WindowKit } from '../WindowKit';
import { dispatch } from './dispatch';
import { EMessageType } from './EMessageType';
import type { MessageBase } from './MessageBase';
import { ROW_BREAK } from './PopupRow';

interface ShownMessage {
  readonly message: MessageBase;
  readonly node: Node;
}

/** When these popups close, what they have shown flies to its place on the screen. */
const FLYING_OFF: readonly EMessageType[] = [EMessageType.GAIN_FRAME, EMessageType.TOP_RANK_POP];

/** Shows what waits in the queues, and rests while nothing does. It stands once on the interface's root. */
export class MessageQueue extends Component {
  static override readonly single = true;

  private _shown: readonly ShownMessage[] = [];
  /** Popups whose screens are still being loaded. */
  private _coming = 0;
  /** The icon that flies from the last popup to its place. Its node goes when it lands, or when a window opens. */
  private _flying: Node | undefined;
  private _alarm: Timer | undefined;

  protected override onLoad(): void {
    for (const { evtPush } of [dal.mq, dal.typeMQ]) evtPush.attach(this.wake, this);
    dal.battle.evtBattleFinish.attach(() => dal.typeMQ.beginRow(), this);
  }

  protected override update(): void {
    this.finishClosed();
    // The next popup would cover the place where it lands.
    if (this._flying?.isValid) {
      // A player who goes on tapping means the popup that has just closed, and not the screen that shows for a moment.
      if (dal.mq.hasWaiting) engine.standstill.noteSurprise();
      return;
    }
    for (const message of dal.typeMQ.popAllType()) this.show(message);
    const isFree = this._coming === 0 && dal.mq.isCheckUpdate && !this.isOnTop();
    const next = isFree ? dal.mq.pop() : undefined;
    if (next) this.show(next);
    if (dal.mq.empty() && dal.typeMQ.isAtRest) this.rest();
  }

  /** The player is reading a popup of the queues. Only what opens from it may cover it. */
  private isOnTop(): boolean {
    const top = WindowKit.instance.windows.at(-1);
    return this._shown.some(({ node }) => node === top?.node);
  }

  private rest(): void {
    this.enabled = false;
    if (!dal.typeMQ.allEmpty() && !this._alarm?.isRunning) this._alarm = this.after(ROW_BREAK / SECOND, this.wake);
  }

  private wake(): void {
    this.enabled = true;
  }

  /** Popups finish their messages themselves; one that went away without must not stop the queue. */
  private finishClosed(): void {
    for (const { message, node } of this._shown) if (!node.isValid) message.finish();
    const over = this._shown.filter(({ message }) => message.isFinish);
    this._shown = this._shown.filter(({ message }) => !message.isFinish);
    if (over.some(({ message }) => FLYING_OFF.includes(message.type)))
      this._flying = UIRoot.instance.resAniLayer.children.at(-1);
  }

  private async show(message: MessageBase): Promise<void> {
    this._coming++;
    try {
      // The old picture stays until the popup is there, so that no gap is seen between two popups.
      const node = await engine.standstill.awaitContent(this.node, Promise.resolve(dispatch(message)));
      if (!node) {
        message.finish();
        return;
      }
      message.isShown = true;
      this._shown = [...this._shown, { message, node }];
      dal.typeMQ.noteShown(message);
    } catch (error) {
      console.error(`A popup of type ${message.type} could not be shown:`, error);
      message.finish();
    } finally {
      this._coming--;
    }
  }
}
