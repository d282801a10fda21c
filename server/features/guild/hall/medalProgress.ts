import { MEDAL_TYPES, type MedalProgress } from '#features/guild/hall/rules/medals';
import { guildState } from '#server/frame/state';
import type { Guild } from './guilds';

/** For each type of medal, the most that the guild has reached. */
export const medalTotals = guildState('medalTotals', (): { [type: number]: number } => ({}));

/** How far a guild has come with the missions of its medals. Leagues have none. */
export function medalProgressOf(guild: Guild | undefined): readonly MedalProgress[] {
  if (!guild || guild.league) return [];
  const totals = medalTotals(guild);
  return MEDAL_TYPES.flatMap(type =>
    guild.server.content.guildMissionTpl
      .getTplListByType(type)
      .map(row => ({ id: row.id(), process: totals[type] ?? 0 })),
  );
}
