/*
 * Finds the rows that belong to an activity, such as board cells, login rewards, shop goods,
 * gifts, passport levels, tasks and rank rewards. Some classes group their rows by activity and
 * look them up in that Map; others filter the table on each call. Finer queries start from such a
 * list, then narrow or sort it, or flatten its rewards and let sumOfRows merge equal things.
 * Grouped arrays are shared between callers, so they must be copied before sorting.
 */
import { sumOfRows } from '#core/text/rewards';
import { EActivityType, EBadgeActivityTaskType, type EGuiGuFreelyGiftType } from '#enums';
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class ActivityTpl extends KeyedTable(tpl.ActivityDict, 'activity') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getList() {
    return this.all();
  }
}

export class ActHuaDengStreetGridTpl extends KeyedTable(tpl.ActHuaDengStreetGridDict, 'actHuaDengStreetGrid') {
  private readonly _byActivity = this.groupBy(row => row.actId());

  getGridListForActId(actId: number): readonly tpl.ActHuaDengStreetGridTpl[] {
    return this._byActivity().get(actId) ?? [];
  }

  getGridIdxForActId(actId: number) {
    // A cell has a row for each of its levels, so its index can occur more than once and the Set
    // keeps one. The comparison is needed because a plain sort orders numbers as text, with 10
    // before 2.
    return [...new Set(this.getGridListForActId(actId).map(row => row.gridIdx()))].sort((a, b) => a - b);
  }

  getGridTpl(actId: number, gridIdx: number, level: number) {
    return this.getGridListForActId(actId).find(row => row.gridIdx() === gridIdx && row.level() === level) ?? null;
  }
}

export class ActHuaDengStreetTurnAwardTpl extends KeyedTable(
  tpl.ActHuaDengStreetTurnAwardDict,
  'actHuaDengStreetTurnAward',
) {
  private readonly _byActivity = this.groupBy(row => row.actId());

  getRoundListForAct(actId: number): readonly tpl.ActHuaDengStreetTurnAwardTpl[] {
    return this._byActivity().get(actId) ?? [];
  }

  /** Sorted by the stars that they take. */
  getRoundListForActAndRound(actId: number, round: number) {
    const rows = this.getRoundListForAct(actId).filter(row => row.round() === round);
    // Sorting in place is harmless here because filter has made a new array; the grouped rows keep
    // their order.
    return rows.sort((a, b) => a.starNumProgress() - b.starNumProgress());
  }

  getTpl(id: number) {
    return this.guarded(id);
  }
}

/** The free and the bought rewards of each day. */
export class ActivityBadgeLoginGiftTpl extends KeyedTable(tpl.ActivityBadgeLoginGiftDict, 'activityBadgeLoginGift') {
  getRewardList(actId: number) {
    return this.all(row => row.activityId() === actId);
  }

  /**
   * Covers the whole activity, whatever the day. With `pay`, the bought rewards are added to the
   * free ones, not given instead; the free ones go in first and so lead the summed list.
   */
  getAllNormalReward(actId: number, pay = false) {
    const days = this.getRewardList(actId);
    const free = days.flatMap(row => elements(row, 'reward1'));
    return sumOfRows(pay ? [...free, ...days.flatMap(row => elements(row, 'reward2'))] : free);
  }

  /** Up to a day. */
  getAllPayReward(actId: number, day: number) {
    // The day itself counts. Only reward2 is summed, so the free rewards of these days are not in
    // the result.
    const days = this.getRewardList(actId).filter(row => row.day() <= day);
    return sumOfRows(days.flatMap(row => elements(row, 'reward2')));
  }
}

export class ActivityBadgeShopTpl extends KeyedTable(tpl.ActivityBadgeShopDict, 'activityBadgeShop') {
  getTpl(id: number) {
    return this.guarded(id);
  }

  getRewardList(actId: number) {
    // Takes the goods whose flag is set, while getSpecialReward takes one whose flag is not. The
    // two conditions must stay opposites, or a good would show twice or not at all.
    return this.all(row => row.activityId() === actId && row.specialEquipment());
  }

  /** The good that stands above the list. */
  getSpecialReward(actId: number) {
    return this.first(row => row.activityId() === actId && !row.specialEquipment());
  }
}

export class GuiGuFreelyFightTpl extends KeyedTable(tpl.GuiGuFreelyFightDict, 'guiGuFreelyFight') {
  private readonly _byActivity = this.groupBy(row => row.activityId());

  getTpl(id: number) {
    return this.plain(id);
  }

  getListForActivityId(actId: number) {
    // Copies the grouped rows, so the caller may sort or change the list; no rows give an empty
    // one. getListByActivityId hands out the shared array itself and tells a missing activity by
    // null.
    return [...(this.getListByActivityId(actId) ?? [])];
  }

  getListByActivityId(actId: number): readonly tpl.GuiGuFreelyFightTpl[] | null {
    return this._byActivity().get(actId) ?? null;
  }
}

export class GuiGuFreelyGiftTpl extends KeyedTable(tpl.GuiGuFreelyGiftDict, 'guiGuFreelyGift') {
  private readonly _byActivity = this.groupBy(row => row.activityId());

  getTpl(id: number) {
    return this.plain(id);
  }

  getListForActivityId(actId: number): readonly tpl.GuiGuFreelyGift[] {
    return this._byActivity().get(actId) ?? [];
  }

  getTplForTypeActId(actId: number, giftType: EGuiGuFreelyGiftType) {
    const rows = this.getListForActivityId(actId).filter(row => row.giftType() === giftType);
    // Equal sort values give 0, which lets the gift id decide, so the order does not depend on the
    // table.
    return rows.sort((a, b) => a.sort() - b.sort() || a.giftId() - b.giftId());
  }
}

export class GuiGuFreelyPassportTpl extends KeyedTable(tpl.GuiGuFreelyPassPortDict, 'guiGuFreelyPassPort') {
  getTpl(id: number) {
    return this.plain(id);
  }

  /** By rising level. */
  getPassportListForActivityId(actId: number) {
    return this.all(row => row.activityId() === actId).sort((a, b) => a.level() - b.level());
  }

  getPassportTplForLevel(actId: number, level: number) {
    return this.first(row => row.activityId() === actId && row.level() === level);
  }
}

export class GuiGuFreelyTaskTpl extends KeyedTable(tpl.GuiGuFreelyTaskDict, 'guiGuFreelyTask') {
  private readonly _byActivity = this.groupBy(row => row.activityId());
  /**
   * Spans all activities: a lookup by beforeId can return tasks of several, and asking for 0
   * returns every task whose beforeId is 0.
   */
  private readonly _byBefore = this.groupBy(row => row.beforeId());

  getTpl(id: number) {
    return this.plain(id);
  }

  getListForActivityId(actId: number): readonly tpl.GuiGuFreelyTask[] {
    return this._byActivity().get(actId) ?? [];
  }

  /** What follows a task. */
  getNextTaskForBeforeTask(beforeId: number): readonly tpl.GuiGuFreelyTask[] {
    return this._byBefore().get(beforeId) ?? [];
  }

  getTaskListForTypeActivityId(actId: number, module: number) {
    return this.getListForActivityId(actId).filter(row => row.module() === module);
  }

  getTaskListForTypeActivityIdAndType(actId: number, module: number) {
    return this.getTaskListForTypeActivityId(actId, module);
  }

  /** The task before another one of its group. */
  getGroupLastTask(actId: number, module: number, group: number, taskId: number) {
    // Keeps table order, and that order, not the task id or beforeId, decides which task comes
    // before.
    const rows = this.getTaskListForTypeActivityId(actId, module).filter(row => row.group() === group);
    // With tasks 1, 3 and 5, asking for 5 finds index 2 and returns task 3. The first task leads
    // to index -1 and an unknown one to -2; plain indexing gives undefined for both, hence null,
    // whereas `at` would count from the end.
    return rows[rows.findLastIndex(row => row.taskId() === taskId) - 1] ?? null;
  }

  /** All that the medal tasks give for free. */
  getAllNormalReward(actId: number) {
    return sumOfRows(this.medalTasks(actId).flatMap(row => elements(row, 'rewards')));
  }

  getAllPayReward(actId: number) {
    return sumOfRows(this.medalTasks(actId).flatMap(row => elements(row, 'highRewards')));
  }

  private medalTasks(actId: number) {
    // Module and activityType must both match; a task with only the medal module is left out of
    // both reward sums.
    const rows = this.getTaskListForTypeActivityId(actId, EBadgeActivityTaskType.SMELT_MEDAL);
    return rows.filter(row => row.activityType() === EActivityType.SMELT_MEDAL);
  }
}

export class WishListRewardTpl extends KeyedTable(tpl.WishRankListTplDict, 'wishListRewardTpl') {
  /** The row of a rank in the first activity that has one. */
  getTpl(rank: number) {
    // Both ends belong to the range, so a row for 2 to 3 serves both ranks. A rank outside the
    // ranges, such as 0 where they begin at 1, matches no row.
    return this.first(row => row.beginRank() <= rank && rank <= row.endRank());
  }

  getAllListTpl(actId: number) {
    return this.all(row => row.activityId() === actId);
  }
}

export class WishWeeklyCardTpl extends KeyedTable(tpl.WishWeeklyCardDict, 'wishWeeklyCard') {
  getWishTpls(actId: number) {
    return this.all(row => row.actId() === actId);
  }

  getWishDayTpl(day: number, actId: number) {
    // The day must match exactly, unlike the paid login rewards, which add up the days so far.
    return this.first(row => row.actId() === actId && row.day() === day);
  }
}
