import { getTime } from '#core/time/serverTime';
import type { EMessageType } from './EMessageType';

/** Something to show the player when its turn has come. The next message waits until this one is finished. */
export abstract class MessageBase<Type extends EMessageType = EMessageType> {
  /** When the message was made, on the device's clock. */
  readonly createTick = getTime();
  /** Whether to show it at all. Asked when its turn has come, since its news may be outdated by then. */
  isDue: () => boolean = () => true;
  /** Whether its popup is on the screen. */
  isShown = false;
  private _isFinish = false;

  constructor(readonly type: Type) {}

  get isFinish(): boolean {
    return this._isFinish;
  }

  /** Called by whatever shows the message, when it closes. */
  finish(): void {
    this._isFinish = true;
  }
}

/** `class MessageTopRank extends messageOf(EMessageType.TOP_RANK) {}` */
export const messageOf = <Type extends EMessageType>(type: Type) =>
  class extends MessageBase<Type> {
    constructor() {
      super(type);
    }
  };
