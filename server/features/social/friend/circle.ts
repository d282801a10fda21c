import { ErrorCode } from '#enums';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';

/** Whom a player knows. Friendships and applications stand on both sides, a block on one. */
export const circle = playerState('friends', () => ({
  friendIds: [] as number[],
  applicantIds: [] as number[],
  appliedIds: [] as number[],
  blockedIds: [] as number[],
}));

export const areFriends = (one: Player, other: Player): boolean => circle(one).friendIds.includes(other.id);

export const hasBlocked = (one: Player, other: Player): boolean => circle(one).blockedIds.includes(other.id);

/** Refuses an id that is nobody's, or the player's own. */
export function somebodyElse(player: Player, id: number): Player {
  const other = player.server.player(id);
  allow(other !== undefined, ErrorCode.PLAYER_INFO_ERROR);
  allow(other.id !== player.id, ErrorCode.NOT_SELF);
  return other;
}

export const playersOf = ({ server }: Player, ids: readonly number[]): Player[] =>
  ids.flatMap(id => server.player(id) ?? []);

export function strikeOff(player: Player, list: keyof ReturnType<typeof circle>, { id }: Player): void {
  circle(player)[list] = circle(player)[list].filter(one => one !== id);
}
