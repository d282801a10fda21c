import { search } from '../../hands';
import { type Card, cardsIn, inSight } from '../eyes';
import type { Sitting } from '../Sitting';
import { bringIntoSight } from './lures';

/** Number of the highest roles that lend their level to the others. */
const PREACHERS = 5;
const LIST = 'RolePanel';

/**
 * Returns the cards of the preachers. Roles with a lent level are left out, since they can't be raised, until the
 * platform lends a level to the preachers, too.
 */
export function preachersOf(cards: readonly Card[]): Card[] {
  const ranked = cards.toSorted((a, b) => b.level - a.level || b.quality - a.quality);
  const own = ranked.filter(({ isLent }) => !isLent);
  // The platform lends the level of the lowest preacher. Only one that it has raised itself is above all others.
  const isLentToPreachers = ranked[0]?.level > (own[0]?.level ?? 0);
  return (isLentToPreachers ? ranked : own).slice(0, PREACHERS);
}

/**
 * Looks for the preachers in the list of roles. All who listen have the level of the lowest preacher, and may stand
 * before that one: then it is looked for further down, and returned alone.
 */
export async function findPreachers(player: Sitting): Promise<Card[]> {
  // The list may still stand where the last one was found.
  if (!inSight(`${LIST} 0`)) await player.press('Tab_LI_LIAN', 'Tab_ROLE');
  await player.see(`${LIST} 0`);
  const cards = cardsIn(LIST);
  const preachers = preachersOf(cards);
  if (preachers.length === PREACHERS) return preachers;
  for (let index = cards.length; search(`${LIST} ${index}`); index++) {
    bringIntoSight(search(`${LIST} ${index}`)!);
    const card = cardsIn(`${LIST} ${index}`).find(({ isLent }) => !isLent);
    if (card) return [card];
    if (!search(`${LIST} ${index + 1}`)) await player.wait();
  }
  return preachers;
}
