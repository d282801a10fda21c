import type { MedalProgress } from '#features/guild/hall/rules/medals';
import { guildState } from '#server/frame/state';
import type { Guild } from './guilds';

const medals = guildState('medals', () => ({ progress: [] as MedalProgress[] }));

/** How far a guild has come with the missions of its medals. Leagues have none. */
export const medalProgressOf = (guild: Guild | undefined): readonly MedalProgress[] =>
  guild && !guild.league ? medals(guild).progress : [];
