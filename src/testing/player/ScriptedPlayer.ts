import { isVisible, text } from '../hands';
import type { Turn } from '../untilStill';
import { climb, type Errand, errands } from './errands';
import { finger, inSight, nextStage } from './eyes';
import { type Move, Sitting } from './Sitting';
import { arrange, bringGuardsForward, fillUp, train } from './team';

/** Seconds without a new stage after which a newcomer gives the game up. */
const GIVES_UP = 20 * 60;
/** Seconds for which a new screen is looked at. */
const GLANCE = 1;
const MOVES_TOLD = 25;
/** Layers of the mountain that are climbed at one visit, unless one is lost before. */
const LAYERS_A_VISIT = 11;

export interface Fight {
  readonly stage: number;
  /** Seconds from the player's coming to its beginning. */
  readonly time: number;
  /** Whether this is a fight of the campaign, and not one on the mountain or against another player. */
  readonly isOnRoad: boolean;
  isWin?: boolean;
}

export interface Temper {
  /** Goes after the dots and raises the team after each fight, and not only after a defeat. */
  readonly isThorough?: boolean;
  /** Called before each touch, for instance to take a picture or to close the page. */
  readonly onMove?: (move: Move) => unknown;
}

/**
 * A newcomer who sees only the screen, and follows the guide's finger or else the battle button. After a defeat the
 * player goes after the dots, raises the team and tries again; whoever was led to the mountain climbs it first.
 */
export class ScriptedPlayer {
  readonly fights: Fight[] = [];
  /** Seconds from the player's coming to the first result of ten cards. */
  firstTenDraw: number | undefined;
  /** When the battle button first named each stage, in seconds since the player's coming. */
  readonly reachedAt = new Map<number, number>();
  /** The most seconds, outside of fights, in which there was nothing to tap. */
  longestWait = 0;
  private readonly _sitting: Sitting;
  private _stage = 0;
  private _stageSince = 0;
  /** What the player means to do before the next fight. */
  private _plans: readonly Errand[] = [];
  private _isOnRoad = true;
  private _layersLeft = 0;
  private _knowsMountain = false;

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

  /** Seconds of the game since the player came. */
  get time(): number {
    return this._sitting.time;
  }

  /** The fights of the campaign's stages. */
  get roadFights(): Fight[] {
    return this.fights.filter(({ isOnRoad }) => isOnRoad);
  }

  /** Plays until the battle button names a stage after this one, or until `time` has reached `seconds`. */
  async playThrough(stage: number, seconds = Number.POSITIVE_INFINITY): Promise<void> {
    const player = this._sitting;
    let busyAt = player.time;
    while (this._stage <= stage && player.time < seconds) {
      if (player.time - this._stageSince > GIVES_UP) throw new Error(this.complaint());
      if (await this.act()) busyAt = player.time;
      this.longestWait = Math.max(this.longestWait, player.time - busyAt);
      await player.wait();
    }
  }

  private async act(): Promise<boolean> {
    const player = this._sitting;
    if (inSight('CloseTip')) return this.readResult();
    if (finger()?.isStrong) return player.followFinger();
    if (await player.dismiss()) return true;
    if (isVisible('BattleWindow')) return this.watchFight();
    if (inSight('FormationWindow BtnBattle')) return this.lineUp();
    if (inSight('Tab_LI_LIAN')) return this.chooseWhatNext();
    if (this._layersLeft > 0 && (await player.tapAny('BuZhouPanelWindow BtnChallenge'))) return true;
    return player.tapAny('BtnClose');
  }

  private async watchFight(): Promise<boolean> {
    const player = this._sitting;
    const isNew = !this.openFight && !isVisible('BattleResultWindow');
    if (isNew) this.fights.push({ stage: this._stage, time: player.time, isOnRoad: this._isOnRoad });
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
    this.countLayers(isWin);
    const goesUp = this._knowsMountain && this._isOnRoad && !isWin;
    if (!isWin || this.temper.isThorough) this._plans = [...(goesUp ? [climb] : []), ...errands, train];
    return (await player.followFinger()) || player.tapAny('BtnRoleLevel', 'CloseTip');
  }

  /**
   * Counts the layers of the mountain that are still to be climbed. A defeat on the road makes some worth a visit, a
   * defeat on the mountain ends it. A player who was led there once finds the way alone.
   */
  private countLayers(isWin: boolean): void {
    if (this._isOnRoad) {
      this._layersLeft = isWin ? 0 : LAYERS_A_VISIT;
    } else if (this._layersLeft > 0) {
      this._knowsMountain = true;
      this._layersLeft = isWin ? this._layersLeft - 1 : 0;
    }
  }

  private async lineUp(): Promise<boolean> {
    const player = this._sitting;
    await player.wait(GLANCE);
    if (await player.followFinger()) return true;
    await arrange(player);
    await fillUp(player);
    await bringGuardsForward(player);
    return player.tapAny('FormationWindow BtnBattle');
  }

  private async chooseWhatNext(): Promise<boolean> {
    const player = this._sitting;
    // The guide takes a moment to begin.
    await player.wait(GLANCE);
    if (finger()?.isStrong || !inSight('Tab_LI_LIAN')) return true;
    const plan = this._plans.at(0);
    if (!plan) return (await player.followFinger()) || player.tapAny('LiLianWindow BtnBattle', 'Tab_LI_LIAN');
    await plan(player);
    // Keep a plan that the guide has interrupted, and begin it again later.
    if (!finger()?.isStrong) this._plans = this._plans.slice(1);
    return true;
  }

  /** Takes note of what the screen shows. */
  private watch(): void {
    const { time } = this._sitting;
    const stage = nextStage() ?? this._stage;
    if (stage !== this._stage) {
      this._stageSince = time;
      this.reachedAt.set(stage, time);
    }
    this._stage = stage;
    if (isVisible('FormationWindow')) this._isOnRoad = /\d+-\d+/.test(text('FormationWindow'));
    if (isVisible('PanelRole10 ResultCard')) this.firstTenDraw ??= time;
  }

  private complaint(): string {
    const last = this._sitting.moves.slice(-MOVES_TOLD).map(({ time, what }) => `${time.toFixed(0)} s  ${what}`);
    return `The player does not get past stage ${this._stage}. The last moves:\n${last.join('\n')}`;
  }
}
