import type { Vec2 } from '#engine';
import { BRACKET_MATCHES, BRACKET_SIZE, matchOfSlot, slotsOfMatch } from '../rules';

// Where a bracket's slots and matches stand: it grows from the left to the right.

const ROW = 82;
/** By round, from the first to the winner. */
const SLOT_X = [-210, 6, 92, 210];
const MATCH_X = [-102, -30, 104];

export const TREE = { width: 584, height: BRACKET_SIZE * ROW };

export const SLOTS = [...Array(BRACKET_SIZE + BRACKET_MATCHES).keys()];
export const MATCHES = [...Array(BRACKET_MATCHES).keys()];

const feedersOf = (slot: number) => slotsOfMatch(slot - BRACKET_SIZE);

const roundOf = (slot: number): number => (slot < BRACKET_SIZE ? 0 : 1 + roundOf(feedersOf(slot)[0]));

export function slotPoint(slot: number): Vec2 {
  const x = SLOT_X[roundOf(slot)];
  if (slot < BRACKET_SIZE) return { x, y: TREE.height / 2 - (slot + 0.5) * ROW };
  const [upper, lower] = feedersOf(slot).map(slotPoint);
  return { x, y: (upper.y + lower.y) / 2 };
}

export const matchPoint = (index: number): Vec2 => ({
  x: MATCH_X[roundOf(slotsOfMatch(index)[0])],
  y: slotPoint(BRACKET_SIZE + index).y,
});

/** From a slot over its match to the slot of that match's winner. */
export function wayFrom(slot: number): Vec2[] {
  const index = matchOfSlot(slot);
  const [from, match] = [slotPoint(slot), matchPoint(index)];
  return [from, { x: match.x, y: from.y }, match, slotPoint(BRACKET_SIZE + index)];
}
