import { middleOf } from '#ui/guide/leading/sight';
import { search, text } from '../../hands';
import { type Card, cardsIn, inSight } from '../eyes';
import type { Sitting } from '../Sitting';
import { arrange, bringGuardsForward, clearField, field, fillUp, SLOTS, strongest } from '../team';

const MOST_TEAMS = 5;
const LAG = 10;
const ROLES = 'FormationWindow RoleList';
/** Number of roles whose power is looked up. */
const CANDIDATES = 12;
/** Places in front, and as many behind them. */
const COLUMNS = 3;

/** Takes those off the field who lag far behind somebody who is free. */
async function benchLaggards(player: Sitting): Promise<void> {
  const free = cardsIn(ROLES).filter(({ isTicked }) => !isTicked);
  const best = Math.max(0, ...free.map(({ level }) => level));
  for (const slot of SLOTS) {
    const figure = search(`Own Slot${slot} roleNode`);
    if (figure && Number(text(figure).match(/\d+/)) < best - LAG) await player.tap(figure, 'bench');
  }
}

/** Returns the power that is shown above the player's side. */
function shownPower(): number {
  const [, number, unit] = text(search('OwnBanner Power')!).match(/([\d.]+)(万?)/) ?? [];
  return Number(number) * (unit ? 10_000 : 1);
}

/** Puts the best roles into the field one by one, and returns the six that show the most power. */
async function weigh(player: Sitting): Promise<Card[]> {
  await clearField(player);
  const weighed: { readonly card: Card; readonly power: number }[] = [];
  for (const card of strongest(cardsIn(ROLES), CANDIDATES)) {
    await player.tap(card.node, `weigh ${card.name}`);
    weighed.push({ card, power: shownPower() });
    await clearField(player);
  }
  return weighed
    .toSorted((a, b) => b.power - a.power)
    .slice(0, SLOTS.length)
    .map(({ card }) => card);
}

/** Exchanges the role behind with the one in front of it. */
async function tradePlaces(player: Sitting, column: number): Promise<void> {
  const [front, back] = [inSight(`Own Slot${column}`), inSight(`Own Slot${column + COLUMNS}`)];
  if (front && back) await player.touch('trade places', middleOf(back), middleOf(front));
}

/**
 * Arranges the first team, by levels and qualities. After the first defeat the player looks up the power of the roles
 * instead, and after each further one exchanges two of them.
 */
async function arrangeFirst(player: Sitting, defeats: number): Promise<void> {
  if (defeats > 1) return tradePlaces(player, (defeats - 2) % COLUMNS);
  if (defeats === 1) await field(player, await weigh(player));
  else if (!(await player.tapAny('FormationWindow BtnBattleOpentic'))) await arrange(player);
  await fillUp(player);
  await bringGuardsForward(player);
}

/**
 * Fields the strongest, and the next ones in each further team, and sets out. If the first team `stays`, it is left as it
 * was in the last fight.
 */
export async function lineUp(player: Sitting, { defeats = 0, stays = false } = {}): Promise<void> {
  if (!stays) await arrangeFirst(player, defeats);
  for (let team = 1; team < MOST_TEAMS && (await player.tapAny('FormationWindow BtnNextTeam')); team++) {
    await benchLaggards(player);
    await fillUp(player);
  }
  await player.tapAny('FormationWindow BtnBattle', 'FormationWindow BtnSave');
}
