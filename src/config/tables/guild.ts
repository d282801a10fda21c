/*
 * Serves the guild's levels, log, tasks, help awards and wishes. Tasks are grouped by medal, and
 * the sums and highest levels are worked out from those groups. Wishes are found by type and job,
 * while what they cost and give is kept in a table of its own, found by level and then by an index
 * into the lists of that row.
 */
import { type EGuildWishType, type EOutlineType, TaskEnum } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class GuildTpl extends KeyedTable(tpl.GuildDict, 'guild') {
  getGuildTpl(level: number) {
    return this.plain(level);
  }

  /**
   * Counts the rows, which equals the highest level only as long as the levels run from 1 without
   * gaps.
   */
  getMaxLevel() {
    return this.keys().length;
  }

  /**
   * True for each level that has a row, so it holds below the highest level as well as at it.
   */
  checkMaxLevelState(level: number) {
    return this.guarded(level) !== null;
  }
}

export class GuildLogTpl extends KeyedTable(tpl.GuildLogDict, 'guildLog') {
  getGuildLogTpl(id: number) {
    return this.plain(id);
  }
}

/** The tasks that belong to no medal. */
const NO_BADGE = 0;

export class GuildMissionTpl extends KeyedTable(tpl.GuildMissionDict, 'guildMission') {
  private readonly _byBadge = this.groupBy(row => row.badgeId());

  /**
   * Includes 0 when there are tasks without a medal.
   */
  getBadgeList() {
    return [...this._byBadge().keys()];
  }

  getTpl(id: number) {
    return this.plain(id);
  }

  /**
   * Hands out a copy, so callers may sort or change it without touching the shared group.
   */
  getTplListByType(badgeId: number) {
    return [...(this._byBadge().get(badgeId) ?? [])];
  }

  getTplActivityTask(type: TaskEnum) {
    return this.all(row => row.type() === type);
  }

  getMaxLevelByType(badgeId: number) {
    return Math.max(0, ...this.getTplListByType(badgeId).map(row => row.level()));
  }

  getTplByLevel(badgeId: number, level: number) {
    return this.getTplListByType(badgeId).find(row => row.level() === level) ?? null;
  }

  /** All activity points that a day's tasks bring, in a guild or in a league. */
  getDailyActiveMax(league: boolean) {
    const type = league ? TaskEnum.LEAGUE_ACTIVE_DAILY : TaskEnum.GUILD_ACTIVE_DAILY;
    const tasks = this.getTplListByType(NO_BADGE).filter(row => row.type() === type);
    // Only the first reward counts, once for each unit of the target: 5 points with a target of 4
    // and 1 point with a target of 2 make 22. A task without rewards adds 0.
    return tasks.reduce((sum, row) => sum + (row.rewards(0)?.num() ?? 0) * row.targetValue(), 0);
  }
}

export class GuidHelpAwardTpl extends KeyedTable(tpl.ChatGuildHelpAwardDict, 'guildHelpAward') {
  getAwardTplById(id: number) {
    return this.first(row => row.id() === id);
  }

  getAwardTplByTypeAndId(id: number) {
    return this.getAwardTplById(id);
  }

  getAwardTplByType(type: number) {
    return this.all(row => row.type() === type);
  }

  getAwardTpl(key: number) {
    return this.guarded(key);
  }

  getList() {
    return this.all();
  }
}

export class GuildWishV2Tpl extends KeyedTable(tpl.GuildWishV2Dict, 'guildWishV2') {
  private readonly _byType = this.groupBy(row => row.type());

  getGuildWishV2Tpl(id: number) {
    return this.plain(id);
  }

  getGuildWishConfigById(id: number) {
    return this.plain(id);
  }

  /** By rising id. */
  getGuildWishesForType(type: EGuildWishType): readonly tpl.GuildWishV2Tpl[] {
    return (
      this._byType()
        .get(type)
        ?.sort((a, b) => a.id() - b.id()) ?? []
    );
  }

  /**
   * Keeps the order of the table, unlike getGuildWishesForType, which sorts by id.
   */
  getGuildWishConfigsByType(type: EGuildWishType) {
    return this.all(row => row.type() === type);
  }

  getGuildWishConfigsByJob(type: EGuildWishType, job: EOutlineType) {
    return this.all(row => row.type() === type && row.job() === job);
  }

  /**
   * The index is a position among the matching rows in table order, so moving rows in the table
   * changes which wish is selected. Beyond the end the result is null.
   */
  getSelectConfig(type: EGuildWishType, job: EOutlineType, index: number) {
    return this.getGuildWishConfigsByJob(type, job)[index] ?? null;
  }

  /** The wish that must be raised first. */
  getPreGuildWishConfig(id: number) {
    // A wish that needs no other leads to a blank row whose id is 0, not to null, so test the id.
    return this.plain(this.plain(id).needPreId());
  }

  getDataSize() {
    return this.length;
  }
}

/** What wishes cost and give at each level; each wish says which of the lists are its own. */
export class GuildWishAttrTpl extends KeyedTable(tpl.GuildWishAttrDict, 'guildWishAttr') {
  getGuildWishAttrTpl(id: number) {
    return this.plain(id);
  }

  /**
   * Unlike the attributes below, the index isn't moved into range here.
   */
  getBaseCostByLevelAndIndex(level: number, index: number) {
    return this.ofLevel(level)?.baseCost(index) ?? null;
  }

  /** An index beyond the lists takes the nearest one. */
  getBaseAttriButeByLevelAndIndex(level: number, index: number) {
    const row = this.ofLevel(level);
    // With two lists, index -1 becomes 0 and index 7 becomes 1. With no lists the upper bound is
    // -1, which the outer Math.max lifts to 0, and the lookup ends in null.
    return row?.baseAttribute(Math.max(0, Math.min(index, row.baseAttributeLength() - 1))) ?? null;
  }

  private ofLevel(level: number) {
    return this.last(row => row.level() === level);
  }
}
