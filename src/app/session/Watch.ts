import { isDisconnected, noteNewDay } from '#core/following';
import type { Server } from '#core/net/Server';
import { getTime, zeroTime } from '#core/time/serverTime';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';

/** Heartbeats that may stay unanswered before the connection counts as lost. */
const MOST_UNANSWERED = 3;
/** Milliseconds. No clock goes wrong by more between two heartbeats, unless it is set. */
const LEAP = 2000;
/** When the device was switched on, by its clock. Another time than before: it has slept, or its clock was set. */
const getBootTime = () => getTime() - engine.platform.uptime();

/** Checks the connection, the device's clock and the day, each time that a heartbeat is due. */
export class Watch {
  private _unanswered = 0;
  private _isSilent = false;
  /**
   * Whether this server answers heartbeats at all. Until it has done so once, its silence counts only after a
   * reconnect.
   */
  private _isAnswered = false;
  private _bootTime = getBootTime();
  /** Until the server has told its time. */
  private _isClockInDoubt = false;
  private _dayEnd = 0;

  constructor(private readonly connection: Server) {}

  /** Called for each new connection. */
  begin(): void {
    this._unanswered = 0;
    this._isSilent = false;
  }

  /** Does the checks. Returns whether to send a heartbeat: not if the connection was just given up. */
  look(): boolean {
    const isListening = this.connection.connected && (this._isAnswered || isDisconnected());
    if (isListening && this._unanswered >= MOST_UNANSWERED) {
      this.connection.giveUp();
      return false;
    }
    if (isListening && this._unanswered > 0) this.isSilent = true;
    if (this.hasClockLeapt()) {
      this._isClockInDoubt = true;
      // A connection often dies while the device sleeps: it must answer the next heartbeat.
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
    // The next connection brings the server's time anew.
    if (isClockWrong) this.connection.giveUp();
  }

  /**
   * Whether the last heartbeat is still unanswered when the next one is due. Windows that opened now would stay empty,
   * so the player has to wait.
   */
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
