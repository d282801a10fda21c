import type { Player } from '../../frame/Player';
import { armoury } from '../../owned/equipment';
import { bag } from '../../owned/goods';
import { amounts } from '../../owned/resources';
import { ownedRoles } from '../../owned/roles';

/** Amounts by what they are of: "goods 1001". */
export type Wealth = Readonly<Record<string, number>>;

export function wealthOf(player: Player): Wealth {
  return Object.fromEntries([
    ...Object.entries(amounts(player)).map(([type, number]) => [`resource ${type}`, number]),
    ...Object.entries(bag(player)).map(([itemId, { number }]) => [`goods ${itemId}`, number]),
    ['roles', ownedRoles(player).length],
    ['equipment', armoury(player).pieces.length],
  ]);
}

/** Something of which there is more, while there is less of nothing. */
export function gainedForFree(before: Wealth, after: Wealth): string | undefined {
  const hasPaid = Object.keys(before).some(thing => (after[thing] ?? 0) < before[thing]);
  return hasPaid ? undefined : Object.keys(after).find(thing => after[thing] > (before[thing] ?? 0));
}
