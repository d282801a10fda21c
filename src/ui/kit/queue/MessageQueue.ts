import { dal } from '#core/dal';
import { SECOND } from '#core/time/units';
import { Component, engine, type Node, type Timer } from '#engine';
import { WindowKit } from '../WindowKit';
import { dispatch } from './dispatch';
import type { MessageBase } from './MessageBase';
import { ROW_BREAK } from './PopupRow';

interface ShownMessage {
  readonly message: MessageBase;
  readonly node: Node;
}

/** Shows what waits in the queues, and rests while nothing does. It stands once on the interface's root. */
export class MessageQueue extends Component {
  static override readonly single = true;

  private _shown: readonly ShownMessage[] = [];
  /** Popups whose screens are still being loaded. */
  private _coming = 0;
  private _alarm: Timer | undefined;

  protected override onLoad(): void {
    for (const { evtPush } of [dal.mq, dal.typeMQ]) evtPush.attach(this.wake, this);
    dal.battle.evtBattleFinish.attach(() => dal.typeMQ.beginRow(), this);
  }

  protected override update(): void {
    this.finishClosed();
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
    this._shown = this._shown.filter(({ message }) => !message.isFinish);
  }

  private async show(message: MessageBase): Promise<void> {
    this._coming++;
    try {
      // It follows the popup before it without a gap.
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
