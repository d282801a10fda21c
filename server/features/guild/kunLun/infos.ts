import { EKunLunStageType } from '#enums';
import { type KunlunBossInfo, KunlunService } from '#protocol/kunlun';
import type { Draft } from '#protocol/wire';
import type { Player } from '#server/frame/Player';
import { headOf } from '#server/people/cards';
import { type Guild, guildOf, membersHere } from '../hall/guilds';
import { ranked } from '../rivalry/scores';
import { roundOf, stageOf } from './round';
import { hurtOf, stakeIn, triesToday } from './stakes';

function rankingOf(guild: Guild) {
  return ranked(guild, roundOf(guild).scores).map(({ member, rank, total, best }) => ({
    ...headOf(member),
    rank,
    hurt: total,
    rolelist: best.roles,
    recordId: best.recordId,
  }));
}

/** The state of the boss, with the fights as far as they have been played. Without a guild no boss is open. */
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
