import { dal } from '#core/dal';
import { ErrorCode } from '#enums';
import { FightService } from '#protocol/fight';

export type FightRequest = keyof typeof FightService.rows.send;

/** Asking again would bring the same answer. Any other refusal may have been a passing fault. */
const FINAL: readonly ErrorCode[] = [ErrorCode.RECORD_NOT_FOUND, ErrorCode.RECORD_OUTDATED];

/** What a battle waits for from the server. */
export class Question {
  /** On the line that is still open: a lost one may have taken the request, or its answer. */
  private _isOnItsWay = dal.serverConnected;
  private _wasRefused = false;

  constructor(
    /** Without any, it was asked in a mode's own way: whatever is refused answers it. */
    private readonly requests: readonly FightRequest[],
    /** Without it, a second request would be paid for again. */
    private readonly askAgain: (() => void) | undefined,
    private readonly giveUp: () => void,
  ) {}

  isAbout(request: number): boolean {
    return this.requests.some(name => FightService.rows.send[name][0] === request);
  }

  onRefusal(code: ErrorCode, request: number): void {
    if (this.requests.length > 0 && !this.isAbout(request)) return;
    const isHopeless = this._wasRefused || FINAL.includes(code);
    this._wasRefused = true;
    if (isHopeless) this.giveUp();
    else this.repeat();
  }

  onLineLost(): void {
    this._isOnItsWay = false;
  }

  /** What the lost line had taken of the server's answers has come again by now. */
  onReconnected(): void {
    if (!this._isOnItsWay) this.repeat();
  }

  private repeat(): void {
    this._isOnItsWay = dal.serverConnected;
    if (this.askAgain) this.askAgain();
    else this.giveUp();
  }
}
