import { EKunLunStageType } from '#enums';
import { type KunlunBossInfo, KunlunService } from '#protocol/kunlun';
import type { Draft } from '#protocol/wire';
import type { Player } from '#server/frame/Player';
import { headOf } from '#server/people/cards';
import { type Guild, guildOf, membersHere } from '../hall/guilds';
import { roundOf, stageOf } from './round';
import { hurtOf, stakeIn, triesToday } from './stakes';

function rankingOf(guild: Guild) {
  const entries = roundOf(guild).scores.flatMap(({ playerId, total, best }) => {
    const member = guild.server.player(playerId);
    return member ? { ...headOf(member), hurt: total, rolelist: best.roles, recordId: best.recordId } : [];
  });
  return entries.map((entry, index) => ({ ...entry, rank: index + 1 }));
}

/** As far as the fights have been played. Without a guild no boss is open. */
export function infoFor(player: Player): Draft<KunlunBossInfo> {
  const guild = guildOf(player);
  const closed = { stage: EKunLunStageType.KUNLUN_BOSS_STAGE_CLOSE, todayTimes: triesToday(player).times };
  if (!guild || stageOf(guild) === closed.stage) return closed;
  const { bossId, endTime } = roundOf(guild);
  const stake = stakeIn(player, guild.guildId);
  const own = { hurt: hurtOf(stake), rewardStatus: stake?.isClaimed };
  return { ...closed, ...own, stage: stageOf(guild), bossId, endTime, infos: rankingOf(guild) };
}

export const pushInfo = (player: Player): void => player.service(KunlunService).KunlunBossMsg(infoFor(player));

export function pushToMembers(guild: Guild): void {
  for (const member of membersHere(guild)) pushInfo(member);
}
