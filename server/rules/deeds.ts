import { dayOf, monthOf, weekOf } from '../frame/days';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';

/** By `keyOf`. */
type Numbers = { [key: string]: number };

/** The counts as they stood at some moment. */
interface Mark {
  readonly time: number;
  readonly counts: Numbers;
}

const deeds = playerState('deeds', () => ({
  counts: {} as Numbers,
  highest: {} as Numbers,
  marks: {} as { [name: string]: Mark },
}));

/** Marks that are set anew by themselves, each with the function that numbers its periods. */
const periods: ReadonlyMap<string, (time: number) => number> = new Map([
  ['today', dayOf],
  ['week', weekOf],
  ['month', monthOf],
]);

const keyOf = (trigger: number, about?: number) => (about === undefined ? `${trigger}` : `${trigger}.${about}`);

/** The keys under which a deed counts: its trigger alone and, if it is about something, the trigger with that. */
const keysOf = (trigger: number, about?: number) => new Set([keyOf(trigger), keyOf(trigger, about)]);

/**
 * Counts that the player did something `amount` times. With `about` it also counts apart, for an activity, a quality or
 * the like.
 */
export function countDeed(player: Player, trigger: number, amount = 1, about?: number): void {
  if (!(amount >= 0)) throw new Error(`Deed ${trigger} cannot count ${amount}`);
  if (amount === 0) return;
  for (const name of periods.keys()) {
    if (!hasMark(player, name)) markDeeds(player, name);
  }
  const { counts } = deeds(player);
  for (const key of keysOf(trigger, about)) counts[key] = (counts[key] ?? 0) + amount;
  tell(player, trigger);
}

/** Notes a stage, a level or a score that the player has reached. The highest one is kept. */
export function reachDeed(player: Player, trigger: number, value: number, about?: number): void {
  const { highest } = deeds(player);
  const beaten = [...keysOf(trigger, about)].filter(key => value > (highest[key] ?? 0));
  for (const key of beaten) highest[key] = value;
  if (beaten.length > 0) tell(player, trigger);
}

/** Notes the counts as they stand, for `deedsOf(…, { since: name })`. Marking again begins anew. */
export function markDeeds(player: Player, name: string): void {
  const { counts, marks } = deeds(player);
  marks[name] = { time: player.server.now(), counts: { ...counts } };
}

interface Which {
  /** "today", "week", "month", or the name of a mark. One that was never set stands at the player's beginning. */
  readonly since?: string;
  readonly about?: number;
}

/** The count or the highest value, whichever the trigger keeps. A highest value knows no `since`. */
export function deedsOf(player: Player, trigger: number, { since, about }: Which = {}): number {
  const { counts, highest, marks } = deeds(player);
  const key = keyOf(trigger, about);
  if (key in highest) return highest[key];
  const count = counts[key] ?? 0;
  if (since === undefined) return count;
  // A period's mark is set by its first deed.
  if (periods.has(since) && !hasMark(player, since)) return 0;
  return count - (marks[since]?.counts[key] ?? 0);
}

/**
 * Whether the player can do no more deeds of a kind today. A task of the day that asks for more then counts as done.
 */
export const isUsedUp = (player: Player, trigger: number): boolean =>
  player.server.features.some(feature => feature.isUsedUp?.(player, trigger));

/** Whether the mark of a period is that of the running one. */
function hasMark(player: Player, period: string): boolean {
  const mark: Mark | undefined = deeds(player).marks[period];
  const numberOf = periods.get(period)!;
  return mark !== undefined && numberOf(mark.time) === numberOf(player.server.now());
}

function tell(player: Player, trigger: number): void {
  for (const feature of player.server.features) feature.onDeed?.(player, trigger);
}
