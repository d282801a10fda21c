import { UIRoot } from '#core/UIRoot';
import { Button, engine, type Node } from '#engine';
import { topWindow } from '#ui/guide/leading/sight';
import { isVisible, search, text } from '../../hands';
import { finger, glows, inSight } from '../eyes';
import type { Sitting } from '../Sitting';
import { exploreEra } from './eraMap';
import { hasFreeTries } from './knownWays';
import { lineUp } from './lineUp';
import { bringIntoSight, type Lure, luresIn, Pull, reading, shownIn, told } from './lures';

/** Taps after which a regular has had enough of one place, fights in one of its windows, and taps on one button. */
const MOST_TAPS = 100;
const MOST_FIGHTS = 5;
const MOST_REPEATS: Readonly<Record<Pull, number>> = {
  [Pull.CLAIM_ALL]: 4,
  [Pull.CLAIM]: 20,
  [Pull.KNOWN_WAY]: 12,
  [Pull.DOTTED_BUTTON]: 12,
  [Pull.DOT]: 12,
  [Pull.GOLD_BUTTON]: 6,
  [Pull.DOTTED_TAB]: 2,
};
/** Toasts that say that a button is of no use today. */
const NO_USE = /不足|不够|用完|没有|已赠出|先打通|未开|尚未/;
/** Steps after which a way back that has not reached the main screen is a dead end. */
const MOST_STEPS_BACK = 40;
const STEPS_BESIDE = 6;
/** Seconds between two tries to skip a fight, and the longest that a fight may take. */
const WATCH = 3;
const LONGEST_FIGHT = 600;
/** Questions that are answered with no. */
const COSTLY = /支付|充值|前往|退出|购买/;

/**
 * A stay in one place of the game, whatever it is: taps what is dotted or gold for as long as that changes something,
 * fights what comes until a fight is lost, and finds the way back to the main screen.
 */
export class Visit {
  isBeaten = false;
  /** By the window that led to them. */
  private readonly _fights = new Map<string, number>();
  /** How the screen read at each tap of a lure. */
  private readonly _tapped = new Map<string, string[]>();
  private readonly _useless = new Set<string>();
  /** Windows that read alike differ by what has opened them. */
  private readonly _openers = new Map<Node, string>();
  private readonly _linedUp = new Set<Node>();
  private readonly _metInEra = new Set<string>();
  private _last: { readonly view: Node; readonly lure: Lure } | undefined;

  /** `home` is the tab whose own lures count, too. */
  constructor(
    private readonly player: Sitting,
    private readonly home?: string,
    private tapsLeft = MOST_TAPS,
  ) {}

  async stay(): Promise<void> {
    for (let stepsBack = 0; stepsBack < MOST_STEPS_BACK; ) {
      if (await this.seeTo()) continue;
      if (await this.followLure()) stepsBack = 0;
      else if (isHome()) return;
      else await this.goBack(stepsBack++);
    }
    throw new Error(`There is no way back from ${topWindow()?.name}`);
  }

  /** Only sees to what comes up, and goes back. */
  async leave(): Promise<void> {
    this.tapsLeft = 0;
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
    return this.player.tapAny('CloseTip');
  }

  private async fight(): Promise<boolean> {
    const { player } = this;
    const since = player.time;
    const window = windowOf(this._last?.lure.name);
    this._fights.set(window, this.fightsFrom(window) + 1);
    if (glows('BattleWindow BtnSpeed')) await player.tapAny('BattleWindow BtnSpeed');
    while (topWindow()?.name === 'BattleWindow' && !finger()?.isStrong && !(await player.dismiss())) {
      if (player.time - since > LONGEST_FIGHT) throw new Error('The fight does not end');
      await player.tapAny('BattleWindow BtnSkip', 'BattleWindow BtnBack');
      if (!isVisible('BattleResultWindow')) await player.wait(WATCH);
    }
    return true;
  }

  private fightsFrom(window: string): number {
    return this._fights.get(window) ?? 0;
  }

  private async answer(): Promise<boolean> {
    const question = search('ConfirmWindow');
    if (!question) return false;
    const isRefused = COSTLY.test(text(question));
    return this.player.tapAny(...(isRefused ? ['ConfirmWindow BtnCancel'] : []), 'ConfirmWindow BtnOK');
  }

  private async followLure(): Promise<boolean> {
    const view = topWindow() ?? (this.home ? search(this.home) : undefined);
    if (!view || this.tapsLeft <= 0 || engine.input.blocked) return false;
    if (view.name === 'ErasSpaceTimeMapWindow' && !this.isBeaten) {
      this.tapsLeft--;
      return exploreEra(this.player, view, this._metInEra);
    }
    if (!this._openers.has(view)) this._openers.set(view, this._last?.lure.name ?? '');
    const reads = `${this._openers.get(view)} ${reading(view)}`;
    const lure = luresIn(view).find(one => this.isFresh(one, reads) && bringIntoSight(one.node));
    if (!lure) return false;
    this.tapsLeft--;
    if (view.name === 'FormationWindow' && lure.node.isChildOf(view)) return this.lineUp(view);
    this._tapped.set(lure.name, [...(this._tapped.get(lure.name) ?? []), reads]);
    const toldBefore = told();
    await this.player.tap(lure.node, `${lure.name} ${text(lure.node)}`);
    // Where the first tap in a window is of no use, it was no use to open that window.
    const cause = this._last && this._last.view !== view && lure.pull === Pull.KNOWN_WAY ? this._last.lure : lure;
    if (told() !== toldBefore && NO_USE.test(told())) this._useless.add(cause.name);
    this._last = { view, lure };
    return true;
  }

  /** A second tap is worth it where the first has changed something, and has not led to a defeat. */
  private isFresh({ name, pull }: Lure, reads: string): boolean {
    const before = this._tapped.get(name) ?? [];
    if (before.includes(reads) || this._useless.has(name)) return false;
    if (pull > Pull.CLAIM && this.fightsFrom(windowOf(name)) >= MOST_FIGHTS) return false;
    const isOver = this.isBeaten && pull > Pull.CLAIM && !hasFreeTries(name);
    return before.length < (isOver ? 1 : MOST_REPEATS[pull]);
  }

  private async lineUp(window: Node): Promise<boolean> {
    const { player } = this;
    if (this._linedUp.has(window)) return false;
    this._linedUp.add(window);
    await lineUp(player);
    await player.wait(1);
    return true;
  }

  private async goBack(steps: number): Promise<void> {
    const { player } = this;
    if (engine.input.blocked || UIRoot.instance.isLoading) return player.wait(1);
    if (await player.tapAny('BtnClose', 'BtnBack', 'BtnCancel')) return;
    // What has no way back wants to be played to its end.
    const window = topWindow();
    const buttons = window && steps > STEPS_BESIDE ? shownIn([window]).filter(node => node.getComponent(Button)) : [];
    const button = buttons.at(steps % buttons.length);
    return button ? player.tap(button, button.name) : player.tapBeside();
  }
}

/** A lure's name begins with its layer and its window. */
const windowOf = (lure = ''): string => lure.split(' ')[1] ?? '';

const isHome = () => !topWindow() && inSight('Tab_LI_LIAN') !== undefined && !engine.input.blocked;
