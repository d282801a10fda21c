import { dal } from '#core/dal';
import { Component } from '#engine';
import type { MiniGameDogHeadDoge } from './MiniGameDogHeadDoge';

export enum MiniGameDogHeadMgrStatus {
  none = 0,
  waitLine = 1,
  line = 2,
  attack = 3,
  end = 4,
}

const { none, waitLine, line, attack, end } = MiniGameDogHeadMgrStatus;
const TICKS_A_SECOND = 10;

/** The course of a round: the wait for the line, the attack, and the end. */
export class MiniGameDogHeadMgr extends Component {
  /** The whole seconds that are left. */
  nowTime = 0;
  status = none;
  private _dogList: readonly MiniGameDogHeadDoge[] = [];
  private _ticksLeft = 0;
  private _isWin = false;

  init(dogs: readonly MiniGameDogHeadDoge[], seconds: number): void {
    this._dogList = dogs;
    this._ticksLeft = Math.round(seconds * TICKS_A_SECOND);
    this.status = waitLine;
    this.showTime();
  }

  protected override onLoad(): void {
    this.every(1 / TICKS_A_SECOND, this.tick);
  }

  private tick(): void {
    if (this.status === line) this.release();
    else if (this.status === attack) this.endure();
    else if (this.status === end) this.finish();
  }

  private release(): void {
    for (const dog of this._dogList) dog.body.wakeUp();
    this.status = attack;
    dal.miniGameDogHead.evtStartAtkUpdate.trigger();
  }

  private endure(): void {
    this.showTime();
    this._ticksLeft--;
    for (const dog of this._dogList) dog.tick();
    const isLost = this._dogList.some(dog => dog.isLost);
    if (!isLost && this._ticksLeft > 0) return;
    this._isWin = !isLost && this._dogList.every(dog => dog.isUnhurt);
    this.status = end;
  }

  private finish(): void {
    this.status = none;
    dal.miniGameDogHead.endGame(this._isWin);
  }

  private showTime(): void {
    const seconds = Math.floor(this._ticksLeft / TICKS_A_SECOND);
    if (seconds === this.nowTime) return;
    this.nowTime = seconds;
    dal.miniGameDogHead.evtTimeUpdate.trigger();
  }
}
