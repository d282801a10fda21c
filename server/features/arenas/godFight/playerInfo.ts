import type { GodFightPlayerInfo } from '#protocol/godFightV1';
import { guildNameOf } from '#server/features/guild/hall/guilds';
import { NOBODY } from '#server/forgetPlayer';
import type { InRealm } from '#server/frame/state';
import { headOf } from '#server/people/cards';

/** A deleted player keeps the seat and the place. */
const GONE = { name: NOBODY, guildName: '', level: 1, useIcon: 0, useFrame: 0 };

export function playerInfo({ server }: InRealm, playerId: number): GodFightPlayerInfo {
  const player = server.player(playerId);
  return player ? { ...headOf(player), guildName: guildNameOf(player) } : { ...GONE, playerId };
}
