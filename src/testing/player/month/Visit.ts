import { UIRoot } from '#core/UIRoot';
import { engine, type Node } from '#engine';
import { topWindow } from '#ui/guide/leading/sight';
import { isVisible, search, text } from '../../hands';
import { finger, inSight } from '../eyes';
import type { Sitting } from '../Sitting';
import { arrange } from '../team';
import { bringIntoSight, type Lure, luresIn, reading } from './lures';

/** Taps after which a regular has had enough of one place, and of one button there. */
const MOST_TAPS = 90;
const MOST_REPEATS = 10;
/** Steps after which a way back that has not reached the main screen is a dead end. */
const MOST_STEPS_BACK = 40;
/** Seconds between two tries to skip a fight, and the longest that a fight may take. */
const WATCH = 2;
const LONGEST_FIGHT = 600;
/** Questions that are answered with no. */
const COSTLY = /支付|充值|前往|退出|购买/;

/**
 * A stay in one place of the game, whatever it is: taps what is dotted or gold for as long as that changes something,
 * fights what comes until a fight is lost, and finds the way back to the main screen.
 */
export class Visit {
  wins = 0;
  isBeaten = false;
  /** How the screen read at each tap of a lure. */
  private readonly _tapped = new Map<string, string[]>();
  private _tapsLeft = MOST_TAPS;

  /** `home` is the tab whose own lures count, too. */
  constructor(
    private readonly player: Sitting,
    private readonly home?: string,
  ) {}

  async stay(): Promise<void> {
    for (let stepsBack = 0; stepsBack < MOST_STEPS_BACK; ) {
      if (await this.seeTo()) continue;
      if (await this.followLure()) stepsBack = 0;
      else if (isHome()) return;
      else {
        await this.goBack();
        stepsBack++;
      }
    }
    throw new Error(`There is no way back from ${topWindow()?.name}`);
  }

  /** Only sees to what comes up, and goes back. */
  async leave(): Promise<void> {
    this._tapsLeft = 0;
    await this.stay();
  }

  /** Deals with what does not wait, and gives whether there was something. */
  private async seeTo(): Promise<boolean> {
    const { player } = this;
    if (finger()?.isStrong) return player.followFinger();
    if (inSight('CloseTip')) return this.readResult();
    if (await player.dismiss()) return true;
    if (topWindow()?.name === 'BattleWindow') return this.fight();
    return this.answer();
  }

  private async readResult(): Promise<boolean> {
    await this.player.wait(1);
    if (isVisible('BtnRoleLevel')) this.isBeaten = true;
    else this.wins++;
    return this.player.tapAny('CloseTip');
  }

  private async fight(): Promise<boolean> {
    const { player } = this;
    const since = player.time;
    while (topWindow()?.name === 'BattleWindow' && !finger()?.isStrong && !(await player.dismiss())) {
      if (player.time - since > LONGEST_FIGHT) throw new Error('The fight does not end');
      await player.tapAny('BattleWindow BtnSkip', 'BattleWindow BtnBack');
      await player.wait(WATCH);
    }
    return true;
  }

  private async answer(): Promise<boolean> {
    const question = search('ConfirmWindow');
    if (!question) return false;
    const isRefused = COSTLY.test(text(question));
    return this.player.tapAny(...(isRefused ? ['ConfirmWindow BtnCancel'] : []), 'ConfirmWindow BtnOK');
  }

  private async followLure(): Promise<boolean> {
    const view = topWindow() ?? (this.home ? search(this.home) : undefined);
    if (!view || this._tapsLeft <= 0 || engine.input.blocked) return false;
    const reads = reading(view);
    const lure = luresIn(view).find(one => this.isFresh(one, reads) && bringIntoSight(one.node));
    if (!lure) return false;
    if (view.name === 'FormationWindow') return this.lineUp(view);
    this._tapped.set(lure.name, [...(this._tapped.get(lure.name) ?? []), reads]);
    this._tapsLeft--;
    await this.player.tap(lure.node, `${lure.name} ${text(lure.node).slice(0, 12)}`);
    return true;
  }

  /** A second tap is worth it where the first has changed something, and has not led to a defeat. */
  private isFresh({ name }: Lure, reads: string): boolean {
    const before = this._tapped.get(name) ?? [];
    return before.length < (this.isBeaten ? 1 : MOST_REPEATS) && !before.includes(reads);
  }

  private async lineUp(window: Node): Promise<boolean> {
    const { player } = this;
    this._tapsLeft--;
    await arrange(player);
    await player.tapAny('FormationWindow BtnBattle', 'FormationWindow BtnSave', 'FormationWindow BtnNextTeam');
    await player.wait(1);
    return topWindow() !== window;
  }

  private async goBack(): Promise<void> {
    const { player } = this;
    if (engine.input.blocked || UIRoot.instance.isLoading) return player.wait(1);
    if (!(await player.tapAny('BtnClose', 'BtnBack', 'BtnCancel'))) await player.tapBeside();
  }
}

const isHome = () => !topWindow() && inSight('Tab_LI_LIAN') !== undefined && !engine.input.blocked;
