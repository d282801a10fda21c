import { dal } from '#core/dal';
import { ErrorCode } from '#enums';

/** Refusals that a second request would get, too. Any other one may have been a passing fault. */
const FINAL: readonly ErrorCode[] = [ErrorCode.RECORD_NOT_FOUND, ErrorCode.RECORD_OUTDATED];

/** An answer of the server that a battle waits for, and what to do if it does not come. */
export class Question {
  /** The id of the last request. As long as none was sent, every refusal counts as the answer. */
  private _request: number | undefined;
  /**
   * Whether the request was sent on the connection that is still open. A lost connection may have taken the request, or
   * its answer.
   */
  private _isOnItsWay = false;
  /** How often the request may still be repeated after a refusal. */
  private _triesLeft = 1;

  constructor(
    private readonly giveUp: () => void,
    /** Sends the request again. Left out if a second one would be paid for again. */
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

  /** By now, the server has sent lost answers again. If there is still none, the request is repeated. */
  onReconnected(): void {
    if (!this._isOnItsWay) this.repeat();
  }

  private repeat(): void {
    if (this.askAgain) this.ask(this.askAgain);
    else this.giveUp();
  }
}
