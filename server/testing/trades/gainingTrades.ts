import type { Lot, Trade } from './Trade';

const MOST_ROUNDS = 200;
const ROUNDING = 1 + 1e-9;

/** A trade can only go on for ever while others give what it takes. */
function repeatable(trades: readonly Trade[]): readonly Trade[] {
  const given = new Set(trades.flatMap(({ gives }) => gives.map(([thing]) => thing)));
  const left = trades.filter(({ takes }) => takes.every(([thing]) => given.has(thing)));
  return left.length === trades.length ? trades : repeatable(left);
}

/**
 * Looks for a worth of each thing at which no trade gives more than it takes: then no chain of trades does. Whatever
 * buys more is worth more, so worths are raised until they settle. Names the trades that keep them from settling.
 */
export function gainingTrades(all: readonly Trade[]): string[] {
  const trades = repeatable(all);
  const worths = new Map<string, number>();
  const worthOf = (thing: string) => worths.get(thing) ?? 1;
  const sumOf = (lots: readonly Lot[]) => lots.reduce((sum, [thing, number]) => sum + number * worthOf(thing), 0);

  let gaining: string[] = [];
  for (let round = 0; round < MOST_ROUNDS; round++) {
    gaining = [];
    for (const { name, takes, gives } of trades) {
      const [cost, yielded] = [sumOf(takes), sumOf(gives)];
      if (yielded <= cost * ROUNDING) continue;
      gaining.push(name);
      // Only the first of a price is raised, so that the coins beside a rare thing stay cheap.
      for (const [thing, number] of takes.slice(0, 1)) worths.set(thing, worthOf(thing) + (yielded - cost) / number);
    }
    const hasRunAway = [...worths.values()].some(worth => worth > Number.MAX_SAFE_INTEGER);
    if (gaining.length === 0 || hasRunAway) break;
  }
  return gaining;
}
