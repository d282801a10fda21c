import { EEndlessType, LAYERS } from '#features/towers/endlessTower/rules';
import type { EndlessTowerRole } from '#protocol/endlessTower';
import type { RewardItemInfo } from '#protocol/records';
import type { Amount } from '#roles/rules/sums';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';

export const climbs = playerState('endlessTower', () => ({
  level: 1,
  /** Won in this grade. */
  layerIds: [] as number[],
  /** One total for each attribute. */
  bonus: [] as Amount[],
  /** The npcs who have come along. */
  supporters: [] as number[],
}));

export const newRound = () => ({
  draws: 0,
  batch: [] as RewardItemInfo[],
  isSaved: false,
  /** By slot. */
  saved: {} as Record<number, RewardItemInfo[]>,
});

export const draws = playerState('endlessTowerDraws', () => ({
  rounds: { [EEndlessType.RECRUIT]: newRound(), [EEndlessType.TOWER]: newRound() },
  claimed: { [EEndlessType.RECRUIT]: 0, [EEndlessType.TOWER]: 0 },
  /** Rare roles that a draw has shown. */
  revealed: [] as number[],
}));

export const layersWon = (player: Player): number =>
  (climbs(player).level - 1) * LAYERS + climbs(player).layerIds.length;

/** Its id is below 0, where no owned role has one. */
export function supporterOf({ server }: Player, npcId: number): EndlessTowerRole {
  const npc = server.content.npcInstance.getTpl(npcId);
  return { instanceId: -npcId, roleId: npc.roleId(), level: npc.level(), quality: npc.quality(), npcId };
}

export const supportersOf = (player: Player): EndlessTowerRole[] =>
  climbs(player).supporters.map(npcId => supporterOf(player, npcId));
