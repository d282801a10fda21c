/*
 * Groups the rows of fate travel by reward group and task group. A task group leads to its reward
 * group and from there to every task group sharing it, which is how the last stage of a purchase
 * is found. Unknown groups give empty lists, so callers can loop without a check.
 */
import type { EFateTravelType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class FateTravelTpl extends KeyedTable(tpl.FateTravelDict, 'fateTravel') {
  private readonly _byGroup = this.groupBy(row => row.rewardGroupID());

  getTpl(id: number) {
    return this.guarded(id);
  }

  /** The free line, and then the bought one. */
  getRewardGroupList(rewardGroupId: number): readonly tpl.FateTravelTpl[] {
    return this._byGroup().get(rewardGroupId) ?? [];
  }
}

export class FateTravelRewardTpl extends KeyedTable(tpl.FateTravelRewardDict, 'fateTravelReward') {
  private readonly _byRewardGroup = this.groupBy(row => row.rewardGroupID());
  private readonly _byTaskGroup = this.groupBy(row => row.taskGroupID());

  get maxTaskGroupID() {
    // The 0 stands for a table without task groups.
    return Math.max(0, ...this._byTaskGroup().keys());
  }

  getRewardGroupList(rewardGroupId: number): readonly tpl.FateTravelRewardTpl[] {
    return this._byRewardGroup().get(rewardGroupId) ?? [];
  }

  getTaskGroupList(taskGroupID: number): readonly tpl.FateTravelRewardTpl[] {
    return this._byTaskGroup().get(taskGroupID) ?? [];
  }

  getTplForID(id: number) {
    return this.guarded(id);
  }

  /** The last stage that is bought together with this one. */
  getFinalTaskGroupForTaskGroupID(taskGroupID: number) {
    const [own] = this.getTaskGroupList(taskGroupID);
    const together = own ? this.getRewardGroupList(own.rewardGroupID()) : [];
    // If task group 3 shares its reward group with 4 and 5, the answer is 5. The first row of the
    // task group decides which reward group counts, and a task group without rows gives back its
    // own number.
    return Math.max(taskGroupID, ...together.map(row => row.taskGroupID()));
  }

  getAllTaskGroupID() {
    return [...this._byTaskGroup().keys()];
  }

  getRewardListByType(rewardGroupId: number, rewardType: EFateTravelType) {
    // Filtering makes a new list and keeps the table order of the group.
    return this.getRewardGroupList(rewardGroupId).filter(row => row.rewardType() === rewardType);
  }
}

export class FateTravelTaskTpl extends KeyedTable(tpl.FateTravelTaskDict, 'fateTravelTask') {
  private readonly _byGroup = this.groupBy(row => row.groupID());

  getTplForID(id: number) {
    return this.guarded(id);
  }

  getTaskListForTaskGroupID(groupId: number): readonly tpl.FateTravelTaskTpl[] {
    return this._byGroup().get(groupId) ?? [];
  }
}
