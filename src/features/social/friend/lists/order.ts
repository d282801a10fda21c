import type { FriendPlayer } from '#protocol/friend';

const lastSeen = ({ logoutTime }: FriendPlayer) => logoutTime || Number.MAX_SAFE_INTEGER;

/** Who is here first, then who left last; among equals the stronger. */
export const byPresence = (a: FriendPlayer, b: FriendPlayer): number =>
  lastSeen(b) - lastSeen(a) ||
  b.power - a.power ||
  b.stageId - a.stageId ||
  b.level - a.level ||
  a.playerId - b.playerId;
