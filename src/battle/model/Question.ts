import { dal } from '#core/dal';
import { ErrorCode } from '#enums';

/** Asking again would bring the same answer. Any other refusal may have been a passing fault. */
const FINAL: readonly ErrorCode[] = [ErrorCode.RECORD_NOT_FOUND, ErrorCode.RECORD_OUTDATED];

/** What a battle waits for from the server. */
export class Question {
  /** The id of its last request. While none has left, whatever is refused answers it. */
  private _request: number | undefined;
  /** On the line that is still open: a lost one may have taken the request, or its answer. */
  private _isOnItsWay = false;
  /** After a refusal. */
  private _triesLeft = 1;

  constructor(
    private readonly giveUp: () => void,
    /** Without it, a second request would be paid for again. */
    private readonly askAgain?: () => void,
  ) {}

  ask<Sent>(send: () => Sent): Sent {
    const before = dal.lastRequest;
    this._isOnItsWay = dal.serverConnected;
    const sent = send();
    if (dal.lastRequest !== before) this._request = dal.lastRequest?.packetID;
    return sent;
  }

  isAbout(request: number): boolean {
    return this._request === request;
  }

  onRefusal(code: ErrorCode, request: number): void {
    if (this._request !== undefined && !this.isAbout(request)) return;
    if (this._triesLeft === 0 || FINAL.includes(code)) {
      this.giveUp();
      return;
    }
    this._triesLeft--;
    this.repeat();
  }

  onDisconnected(): void {
    this._isOnItsWay = false;
  }

  /** What the lost line had taken of the server's answers has come again by now. */
  onReconnected(): void {
    if (!this._isOnItsWay) this.repeat();
  }

  private repeat(): void {
    if (this.askAgain) this.ask(this.askAgain);
    else this.giveUp();
  }
}
