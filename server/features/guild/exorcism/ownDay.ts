import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';

export const newDay = () => ({
  times: 0,
  /** Instance ids of the roles that have fought. */
  usedRoles: [] as number[],
  hurt: 0,
  /** The guild that the player has last fought for, with its division and, after the closing, its result. */
  guildId: 0,
  division: 0,
  isWon: false,
  isClaimed: false,
});

/** Stays with a player who changes guild. It begins anew at midnight, once its prize has been mailed. */
export const ownDay = playerState('exorcism', newDay);

export const useNumOf = (player: Player) => ownDay(player).usedRoles.map(v1 => ({ v1, v2: 1 }));
