import { elements } from '#config/elements';
import { EKunLunStageType as Stage } from '#enums';
import { EMedal } from '#features/guild/hall/rules/medals';
import type { RoleCard } from '#protocol/records';
import { dropRecord, keep, npcs, type Outcome, type Side } from '#server/fights';
import { HOUR } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { guildState } from '#server/frame/state';
import type { Guild } from '../hall/guilds';
import { countForMedal } from '../medals/merits';
import { addBlow, type Blow, type Score } from '../rivalry/scores';

export const OPEN_TIME = 24 * HOUR;
export const REWARD_TIME = 24 * HOUR;

interface KeptFight extends Blow {
  readonly recordId: string;
}

/** The boss that the guild has opened last. */
export const roundOf = guildState('kunLun', () => ({
  bossId: 0,
  endTime: 0,
  playedUntil: 0,
  scores: [] as Score<KeptFight>[],
}));

export function stageOf(guild: Guild): Stage {
  const { bossId, endTime } = roundOf(guild);
  const now = guild.server.now();
  if (bossId === 0 || now >= endTime + REWARD_TIME) return Stage.KUNLUN_BOSS_STAGE_CLOSE;
  return now < endTime ? Stage.KUNLUN_BOSS_STAGE_OPEN : Stage.KUNLUN_BOSS_STAGE_REWARD;
}

export function bossSideOf(guild: Guild): Side {
  const { content } = guild.server;
  return npcs(content, elements(content.kunLunTpl.getKunLunBossById(roundOf(guild).bossId), 'formation'));
}

export function dropScores(guild: Guild): void {
  for (const { best } of roundOf(guild).scores.splice(0)) dropRecord(guild.server, best.recordId);
}

export function dropScoreOf(guild: Guild, { id }: Player): void {
  const { scores } = roundOf(guild);
  const place = scores.findIndex(({ playerId }) => playerId === id);
  if (place >= 0) dropRecord(guild.server, scores.splice(place, 1)[0].best.recordId);
}

/** Adds a member's fight to his score, and keeps it to be replayed if it is his best. */
export function countFight(guild: Guild, member: Player, roles: readonly RoleCard[], outcome: Outcome): void {
  const { server } = guild;
  const hurt = outcome.waves[0].damage;
  const recordId = keep(server, outcome, { score: hurt });
  const weaker = addBlow(roundOf(guild).scores, member, { hurt, roles, recordId });
  if (weaker) dropRecord(server, weaker.recordId);
  countForMedal(member, EMedal.BOSS);
}
