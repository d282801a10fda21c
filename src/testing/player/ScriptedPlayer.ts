import { stageId } from '#content/ids';
import { isVisible } from '../hands';
import type { Turn } from '../untilStill';
import { type Errand, errands, runErrand } from './errands';
import { finger, glows, inSight, nextStage, showsDot } from './eyes';
import { type Move, Sitting } from './Sitting';
import { cardToTap, train } from './team';

/** Seconds without a new stage after which a newcomer gives the game up. */
const GIVES_UP = 20 * 60;
/** Seconds for which a new screen is looked at. */
const GLANCE = 1;
const MOVES_TOLD = 25;

export interface Fight {
  readonly stage: number;
  /** Seconds from the player's coming to its beginning. */
  readonly time: number;
  isWin?: boolean;
}

export interface Temper {
  /** Raises the team after every so many wins, and not only after a defeat. */
  readonly trainsEvery?: number;
  /** Comes before each touch, to take a picture or to close the page. */
  readonly onMove?: (move: Move) => unknown;
}

/**
 * A newcomer who sees only the screen: follows the guide's finger, then the dots, then the battle button, and after a
 * defeat the advice of its result.
 */
export class ScriptedPlayer {
  readonly fights: Fight[] = [];
  /** Seconds from the player's coming to the first result of ten cards. */
  firstTenDraw: number | undefined;
  /** The most seconds, outside of fights, in which there was nothing to tap. */
  longestWait = 0;
  private readonly _sitting: Sitting;
  private _stage = 0;
  private _stageSince = 0;
  private _wantsTraining = false;
  /** A dot that stays is left alone until the next fight. */
  private readonly _tried = new Set<Errand>();

  constructor(
    turn: Turn,
    private readonly temper: Temper = {},
  ) {
    const watching: Turn = async seconds => {
      await turn(seconds);
      this.watch();
    };
    this._sitting = new Sitting(watching, move => temper.onMove?.(move));
  }

  get moves(): readonly Move[] {
    return this._sitting.moves;
  }

  /** Plays until the battle button names the stage after this one. */
  async playThrough(stage: number): Promise<void> {
    const player = this._sitting;
    let busyAt = player.time;
    while (this._stage <= stage) {
      if (player.time - this._stageSince > GIVES_UP) throw new Error(this.complaint());
      if (await this.act()) busyAt = player.time;
      this.longestWait = Math.max(this.longestWait, player.time - busyAt);
      await player.wait();
    }
  }

  private async act(): Promise<boolean> {
    const player = this._sitting;
    if (finger()?.isStrong) return player.followFinger();
    if (await player.dismiss()) return true;
    if (inSight('CloseTip')) return this.readResult();
    if (isVisible('BattleWindow')) return this.watchFight();
    if (inSight('FormationWindow BtnBattle')) return this.lineUp();
    if (inSight('Tab_LI_LIAN')) return this.chooseWhatNext();
    return player.tapAny('BtnClose');
  }

  private async watchFight(): Promise<boolean> {
    const player = this._sitting;
    if (!this.openFight && !isVisible('BattleResultWindow')) this.fights.push({ stage: this._stage, time: player.time });
    if (glows('BtnSpeed')) await player.tapAny('BtnSpeed');
    await player.wait(GLANCE);
    return true;
  }

  private get openFight(): Fight | undefined {
    return this.fights.find(({ isWin }) => isWin === undefined);
  }

  private async readResult(): Promise<boolean> {
    const player = this._sitting;
    await player.wait(2 * GLANCE);
    const isWin = !isVisible('BtnRoleLevel');
    if (this.openFight) this.openFight.isWin = isWin;
    const { trainsEvery = Number.POSITIVE_INFINITY } = this.temper;
    this._wantsTraining = !isWin || this.fights.length % trainsEvery === 0;
    this._tried.clear();
    return (await player.followFinger()) || player.tapAny('BtnRoleLevel', 'CloseTip');
  }

  private async lineUp(): Promise<boolean> {
    const player = this._sitting;
    if (await player.followFinger()) return true;
    const card = cardToTap();
    if (card) await player.tap(card.node, card.name);
    return card !== undefined || player.tapAny('FormationWindow BtnBattle');
  }

  private async chooseWhatNext(): Promise<boolean> {
    const player = this._sitting;
    // The guide takes a moment to begin.
    await player.wait(GLANCE);
    if (finger()?.isStrong || !inSight('Tab_LI_LIAN')) return true;
    const errand = errands.find(one => !this._tried.has(one) && showsDot(one.dots[0]));
    if (errand) {
      this._tried.add(errand);
      await runErrand(player, errand);
    } else if (this._wantsTraining) {
      await train(player);
      this._wantsTraining = finger()?.isStrong === true;
    } else if (!(await player.followFinger())) {
      return player.tapAny('LiLianWindow BtnBattle', 'Tab_LI_LIAN');
    }
    return true;
  }

  /** Takes note of what the screen shows. */
  private watch(): void {
    const { time } = this._sitting;
    const [chapter, place] = nextStage()?.split('-').map(Number) ?? [];
    if (chapter && stageId(chapter, place) !== this._stage) [this._stage, this._stageSince] = [stageId(chapter, place), time];
    if (isVisible('PanelRole10 ResultCard')) this.firstTenDraw ??= time;
  }

  private complaint(): string {
    const last = this.moves.slice(-MOVES_TOLD).map(({ time, what }) => `${time.toFixed(0)} s  ${what}`);
    return `The player does not get past stage ${this._stage}. The last moves:\n${last.join('\n')}`;
  }
}
