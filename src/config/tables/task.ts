/*
 * Serves the task tables: monthly chains, the seven-day challenges, time-limited recruitment
 * rewards and general missions. Month tasks, challenge tasks and missions are grouped once and
 * read from there, while the other lists filter the table on each call. Much depends on the order
 * of the rows, as the last row of a group ends its chain or leads its list.
 */
import { sumOfRows } from '#core/text/rewards';
import type { ESevenDayType, TaskEnum } from '#enums';
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export * from './LimitTaskTpl';

export class LimitTaskOpenTpl extends KeyedTable(tpl.LimitTaskOpenDict, 'limitTaskOpen') {
  getList() {
    return this.all();
  }

  getTpl(id: number) {
    return this.plain(id);
  }
}

export class LimitTaskRecruitTpl extends KeyedTable(tpl.LimitTaskRecruitPoolDict, 'limitTaskRecruit') {
  /** The grand prizes first, the last one of the file leading. */
  getRewardList(limitId: number) {
    const rows = this.all(row => row.limitId() === limitId);
    // `filter` returns new arrays, so `reverse` leaves `rows` in order for the second pass. Rows
    // A, B, C, D with A and C final give C, A, B, D.
    return [...rows.filter(row => row.finalFlag()).reverse(), ...rows.filter(row => !row.finalFlag())];
  }
}

export class MonthTaskSelectRewardTpl extends KeyedTable(tpl.MonthTaskSelectRewardDict, 'monthTaskSelectReward') {
  getTpl(id: number) {
    return this.first(row => row.id() === id);
  }
}

export class MonthTaskTpl extends KeyedTable(tpl.MonthTaskDict, 'monthTask') {
  private readonly _groups = this.groupBy(row => row.groupId());

  getTpl(id: number) {
    return this.first(row => row.id() === id);
  }

  getList() {
    return this.all();
  }

  getMonthGroupList() {
    // In the order in which the groups first appear in the table, not sorted by number.
    return [...this._groups().keys()];
  }

  /** The end of a chain. */
  getRewardGroupLastTask(groupId: number, rewardGroupId: number) {
    // The last row in table order counts as the end; ids aren't compared.
    return this.group(groupId).findLast(row => row.rewardGroupId() === rewardGroupId) ?? null;
  }

  getGroupInfo(groupId: number) {
    const rows = this.group(groupId);
    // The icon comes from the last task. An unknown group gives an empty icon and a total of 0.
    return { iconId: rows.at(-1)?.iconId() ?? '', totalNum: rows.length };
  }

  getGroupRewardList(groupId: number) {
    // The rewards of all tasks are put into one list first, so that they are summed across the
    // whole group and not per task.
    return sumOfRows(this.group(groupId).flatMap(row => elements(row, 'rewards')));
  }

  private group(groupId: number): readonly tpl.MonthTaskTpl[] {
    return this._groups().get(groupId) ?? [];
  }
}

export class SevenChallengeTaskTpl extends KeyedTable(tpl.SevenChallengeTaskDict, 'sevenChallengeTask') {
  private readonly _byType = this.groupBy(row => row.sevenType());

  getTpl(id: number) {
    return this.plain(id);
  }

  getListForType(type: ESevenDayType): readonly tpl.SevenChallengeTaskTpl[] {
    return this._byType().get(type) ?? [];
  }
}

export class SevenDayChallengeTpl extends KeyedTable(tpl.SevenDayChallengeDict, 'sevenDayChallenge') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

export class SevenDayChallengeGoodTpl extends KeyedTable(tpl.SevenDayChallengeGoodDict, 'sevenDayChallengeGood') {
  getTpl(id: number) {
    return this.plain(id);
  }

  /** `day` counts from 1 in each challenge, the rows through all of them. */
  getGoodList(type: ESevenDayType, day: number, pageType: number) {
    // Types count from 1 and each takes seven days: day 2 of type 3 is 2 + 14 = 16, and type 1
    // adds nothing.
    const runningDay = day + 7 * (type - 1);
    return this.all(row => row.type() === type && row.pageType() === pageType && row.day() === runningDay);
  }
}

export class MissionTpl extends KeyedTable(tpl.MissionDict, 'mission') {
  private readonly _byType = this.groupBy(row => row.type());

  getMissionTpl(id: number) {
    return this.plain(id);
  }

  /** The last one of the file leads. */
  getMissionTplForType(type: TaskEnum) {
    // `toReversed` copies, so the group keeps its order; reversing in place would flip the result
    // on every call.
    return this._byType().get(type)?.toReversed() ?? [];
  }

  /** By their ids, both ends included. */
  getBetweenTaskList(begin: number, end: number) {
    // A `begin` above `end` matches no row and gives an empty list.
    return this.all(row => begin <= row.id() && row.id() <= end);
  }
}
