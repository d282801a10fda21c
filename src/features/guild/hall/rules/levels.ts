import type { TableSet } from '#config/TableSet';

/** What a level asks and allows. Guilds and leagues have tables of their own for it, with other names. */
export interface GuildLevel {
  /** From the level before to this one. */
  readonly needExp: number;
  readonly memberLimit: number;
  readonly deputies: number;
  readonly elders: number;
  readonly boomMax: number;
  /** Points that each week takes. */
  readonly upkeep: number;
  /** The most experience that a day brings. */
  readonly dailyExp: number;
}

type Tables = Pick<TableSet, 'guildTpl' | 'league'>;

function ofGuild({ guildTpl }: Tables, level: number): GuildLevel | undefined {
  if (!guildTpl.checkMaxLevelState(level)) return undefined;
  const row = guildTpl.getGuildTpl(level);
  return {
    needExp: row.exp(),
    memberLimit: row.memberLimit(),
    deputies: row.deputy(),
    elders: row.elders(),
    boomMax: row.boomMax(),
    upkeep: row.boomMaintenance(),
    dailyExp: row.dailyExp(),
  };
}

function ofLeague({ league }: Tables, level: number): GuildLevel | undefined {
  const row = league.getTpl(level);
  if (!row) return undefined;
  return {
    needExp: row.needExp(),
    memberLimit: row.memberLimit(),
    deputies: row.deputies(),
    elders: row.edlers(),
    boomMax: row.boomMax(),
    upkeep: row.boomMaintenance(),
    dailyExp: row.dailyMaxExp(),
  };
}

/** Nothing for a level without a row. */
export const guildLevelOf = (tables: Tables, league: boolean, level: number): GuildLevel | undefined =>
  league ? ofLeague(tables, level) : ofGuild(tables, level);
