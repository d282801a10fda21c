import type { Node } from '#engine';
import { beginsAnew, hasFreeTries, isNextFight, isVaried, leadsToReset, offersReset, playTime } from './knownWays';
import { type Lure, Pull } from './lures';

/** Fights to which one place may lead during a visit. */
const MOST_FIGHTS = 5;
/** Taps on one lure during a visit. */
const MOST_REPEATS: Readonly<Record<Pull, number>> = {
  [Pull.CLAIM_ALL]: 4,
  [Pull.CLAIM]: 20,
  [Pull.CHOICE]: 12,
  [Pull.KNOWN_WAY]: 12,
  [Pull.DOTTED_BUTTON]: 12,
  [Pull.DOT]: 12,
  [Pull.GOLD_BUTTON]: 6,
  [Pull.REPEAT]: 12,
  [Pull.DOTTED_TAB]: 6,
};
/** Taps on one lure that offers some free tries each day. */
const MOST_TRIES = 40;

export interface Tap {
  readonly view: Node;
  readonly lure: Lure;
  /** The window, and the lure that led there. */
  readonly place: string;
  /** The texts on the screen before the tap. */
  readonly reads: string;
  readonly time: number;
  /** Whether a message came up at once, as when a tap is refused. */
  readonly isAnswered: boolean;
}

const wayOf = ({ place, lure }: Pick<Tap, 'place' | 'lure'>): string => `${place} > ${lure.name}`;

const hangsOnDot = (pull: Pull): boolean => pull === Pull.DOT || pull === Pull.DOTTED_BUTTON;

/** Remembers the taps and fights of a visit, and decides whether a lure is worth another tap. */
export class Patience {
  isBeaten = false;
  last: Tap | undefined;
  /** The texts on the screen before each tap on a lure, by the lure's way (see `wayOf`). */
  private readonly _tapped = new Map<string, string[]>();
  private readonly _fights = new Map<string, number>();
  /** The ways that led to a fight. */
  private readonly _challenges = new Set<string>();
  /** The ways that were of no use. */
  private readonly _useless = new Set<string>();
  /** The ways whose last tap brought up a message at once. */
  private readonly _refused = new Set<string>();
  private _isStuck = false;
  /** The tab that was opened last. */
  private _tab = '';
  /** The tabs on which a fight was lost. */
  private readonly _lostTabs = new Set<string>();

  constructor(private readonly mostFights = MOST_FIGHTS) {}

  noteTap(tap: Tap): void {
    const way = wayOf(tap);
    this._tapped.set(way, [...(this._tapped.get(way) ?? []), tap.reads]);
    if (tap.isAnswered) this._refused.add(way);
    else this._refused.delete(way);
    this.last = tap;
    if (tap.lure.pull === Pull.DOTTED_TAB) this._tab = tap.lure.name;
    if (beginsAnew(tap.lure.name)) this.forget();
  }

  /**
   * Forgets the defeat, the taps and the number of fights: a stage that is begun anew can be fought as if for the first
   * time.
   */
  private forget(): void {
    this.isBeaten = false;
    this._isStuck = false;
    this._tapped.clear();
    this._fights.clear();
  }

  noteDefeat(): void {
    this.isBeaten = true;
    this._lostTabs.add(this._tab);
    this.noteStuck();
  }

  /** The team cannot win as it is. Where a stage can be begun anew, the way there is worth another tap. */
  noteStuck(): void {
    this._isStuck = true;
    for (const way of this._tapped.keys()) if (leadsToReset(way)) this._tapped.delete(way);
  }

  /** Notes that the last tap has led to a fight. */
  noteFight(): void {
    if (!this.last) return;
    const { place } = this.last;
    this._fights.set(place, this.fightsFrom(place) + 1);
    this._challenges.add(wayOf(this.last));
  }

  noteUseless(tap: Tap): void {
    this._useless.add(wayOf(tap));
  }

  /** A second tap is worth it where the first has changed something, and has not led to a defeat. */
  isWorth(lure: Lure, place: string, reads: string): boolean {
    const { name, pull } = lure;
    const way = wayOf({ place, lure });
    const before = this._tapped.get(way) ?? [];
    // After a choice, tap what confirms it: a second tap on the choice would take it back. The same prizes come again,
    // so both taps are worth repeating where the screen shows the same texts.
    const hasChosen = this.last?.lure.pull === Pull.CHOICE;
    if (pull === Pull.CHOICE) return !hasChosen && before.length < (isVaried(name) ? 1 : MOST_REPEATS[pull]);
    if (hasChosen && before.length < MOST_REPEATS[Pull.CHOICE]) return true;
    if (this._useless.has(way) || (offersReset(name) && !this._isStuck)) return false;
    if (isNextFight(name) && this._lostTabs.has(this._tab)) return false;
    // A throw that wins another one may leave the screen's texts as they were, and is still worth repeating.
    const isPlay = playTime(name) > 0 && !this._refused.has(way);
    if (hasFreeTries(name)) return (isPlay || before.at(-1) !== reads) && before.length < MOST_TRIES;
    if (before.includes(reads)) return false;
    const isPeaceful = pull <= Pull.CLAIM || (hangsOnDot(pull) && !this._challenges.has(way));
    if (!isPeaceful && this.fightsFrom(place) >= this.mostFights) return false;
    return before.length < (this.isBeaten && pull > Pull.CLAIM ? 1 : MOST_REPEATS[pull]);
  }

  private fightsFrom(place: string): number {
    return this._fights.get(place) ?? 0;
  }
}
