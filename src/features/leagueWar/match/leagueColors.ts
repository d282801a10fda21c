import type { Color } from '#engine';
import { isOwnSide } from './ownSide';

export const OWN_COLOR = 0x1fb86a;
/** Of what nobody holds. */
export const FREE_COLOR = 0x8d9296;
/** One more than there are rivals, for whoever watches from outside. */
const RIVAL_COLORS = [0xd9483b, 0x3f86d6, 0xa262d0, 0xee9526, 0xe678ae];

/** A league keeps its colour for the whole match, whatever it takes or loses. */
export function leagueColors(leagueIds: readonly number[]): Map<number, Color> {
  const colors = new Map<number, Color>();
  let rivals = 0;
  for (const leagueId of new Set(leagueIds.toSorted((a, b) => a - b))) {
    colors.set(leagueId, isOwnSide(leagueId) ? OWN_COLOR : RIVAL_COLORS[rivals++ % RIVAL_COLORS.length]);
  }
  return colors;
}
