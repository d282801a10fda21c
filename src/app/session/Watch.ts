import { isDisconnected, noteNewDay } from '#core/following';
import type { Server } from '#core/net/Server';
import { getTime, zeroTime } from '#core/time/serverTime';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';

/** Signs of life that may stay unanswered before the line counts as lost. */
const MOST_UNANSWERED = 3;
/** Milliseconds by which a clock does not go wrong between two signs of life, unless it is set. */
const LEAP = 2000;
/** When the device was switched on, by its clock. Another time than before: it has slept, or its clock was set. */
const getBootTime = () => getTime() - engine.platform.uptime();

/** Looks after the line, the device's clock and the day, each time that a sign of life is due. */
export class Watch {
  private _unanswered = 0;
  private _isSilent = false;
  /** Only the silence of a server that has answered before says something; on a reopened line, any does. */
  private _isAnswered = false;
  private _bootTime = getBootTime();
  /** Until the server has told its time. */
  private _isClockInDoubt = false;
  private _dayEnd = 0;

  constructor(private readonly connection: Server) {}

  /** The line is a new one. */
  begin(): void {
    this._unanswered = 0;
    this._isSilent = false;
  }

  /** Answers whether the line still deserves a sign of life. */
  look(): boolean {
    const isListening = this.connection.connected && (this._isAnswered || isDisconnected());
    if (isListening && this._unanswered >= MOST_UNANSWERED) {
      this.connection.giveUp();
      return false;
    }
    if (isListening && this._unanswered > 0) this.isSilent = true;
    if (this.hasClockLeapt()) {
      this._isClockInDoubt = true;
      // A line often dies while the device sleeps: it must answer the next time.
      this._unanswered = MOST_UNANSWERED - 1;
    }
    this._unanswered++;
    this.watchDay();
    return true;
  }

  /** `error` is how far the time that the server has told is from the one that is counted here. */
  onAnswer(error: number): void {
    this._unanswered = 0;
    this._isAnswered = true;
    this.isSilent = false;
    const isClockWrong = this._isClockInDoubt && Math.abs(error) > LEAP;
    this._isClockInDoubt = false;
    // The next line brings the server's time anew.
    if (isClockWrong) this.connection.giveUp();
  }

  /** A sign of life was due. What opened now would be empty, so the player waits. */
  private set isSilent(isSilent: boolean) {
    if (isSilent === this._isSilent) return;
    this._isSilent = isSilent;
    if (isSilent) UIRoot.instance.onLoadingStart();
    else UIRoot.instance.onLoadingFinish();
  }

  private watchDay(): void {
    const dayEnd = zeroTime();
    if (dayEnd !== this._dayEnd) noteNewDay();
    this._dayEnd = dayEnd;
  }

  private hasClockLeapt(): boolean {
    const before = this._bootTime;
    this._bootTime = getBootTime();
    return Math.abs(this._bootTime - before) > LEAP;
  }
}
