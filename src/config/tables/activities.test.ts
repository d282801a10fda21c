/*
 * Checks the lookups of the activity tables on small hand-made tables. Each test passes raw rows
 * to loadTables under the names of the config tables and gets back the table objects, whose names
 * can differ. The rows are deliberately out of order or mixed with rows of other activities,
 * modules or groups, so that a lost filter or sort changes the result.
 */
import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { resource } from '#core/text/rewards';
import { EActivityType, EBadgeActivityTaskType, EGuiGuFreelyGiftType, EHeadResType } from '#enums';
import { startEngine } from '#testing';

const { GOODS, COIN } = EHeadResType;
const goods = (num: number, id = 5) => ({ type: GOODS, id, num });
/**
 * A summed reward has itemId and number where a table row has id and num, so inputs and expected
 * values need separate helpers.
 */
const sum = (number: number, itemId = 5) => ({ type: GOODS, itemId, number });

beforeEach(() => {
  startEngine();
});

test('rewards of the same thing are added up', async () => {
  const { activityBadgeLoginGiftTpl, guiGuFreelyTaskTpl } = await loadTables({
    activityBadgeLoginGift: [
      { id: 1, activityId: 7, day: 1, reward1: [goods(5), { type: COIN, num: 9 }], reward2: [goods(1, 6), goods(5)] },
      { id: 2, activityId: 7, day: 2, reward1: [goods(2), { type: COIN, id: 3, num: 1 }], reward2: [goods(3)] },
      { id: 3, activityId: 8, day: 1, reward1: [goods(99)] },
    ],
    guiGuFreelyTask: [
      {
        taskId: 1,
        activityId: 7,
        module: EBadgeActivityTaskType.SMELT_MEDAL,
        activityType: EActivityType.SMELT_MEDAL,
        rewards: [goods(1)],
        highRewards: [goods(2)],
      },
      { taskId: 2, activityId: 7, module: EBadgeActivityTaskType.SMELT_MEDAL, rewards: [goods(50)] },
    ],
  });
  // 9 and 1 coins make 10 although the second row carries id 3: coins are merged by type alone,
  // goods by type and id.
  const coins = resource(COIN, 10);
  // Item 5 comes to 5 + 2 = 7; the 99 of activity 8 must stay out.
  expect(activityBadgeLoginGiftTpl.getAllNormalReward(7)).toEqual([sum(7), coins]);
  // The paid part adds 5 + 3 to the 7, which gives 15. Things stand in the order in which they
  // first appear, so item 6, found only among the paid rewards, comes last.
  expect(activityBadgeLoginGiftTpl.getAllNormalReward(7, true)).toEqual([sum(15), coins, sum(1, 6)]);
  // Day 2 is past the limit, so its 3 pieces are missing.
  expect(activityBadgeLoginGiftTpl.getAllPayReward(7, 1)).toEqual([sum(1, 6), sum(5)]);
  // Task 2 has the right module but no activityType, so its 50 pieces do not count.
  expect(guiGuFreelyTaskTpl.getAllNormalReward(7)).toEqual([sum(1)]);
  expect(guiGuFreelyTaskTpl.getAllPayReward(7)).toEqual([sum(2)]);
});

test('tasks, gifts and levels of an activity stand in their order', async () => {
  const task = (taskId: number, group: number, module = 1) => ({ taskId, activityId: 7, module, group });
  const gift = (giftId: number, sort: number) => ({
    giftId,
    sort,
    activityId: 7,
    giftType: EGuiGuFreelyGiftType.LIMIT_GIFT,
  });
  const { guiGuFreelyTaskTpl, guiGuFreelyGiftTpl, guiGuFreelyPassportTpl } = await loadTables({
    guiGuFreelyTask: [task(1, 1), task(2, 2), task(3, 1), task(4, 1, 2), task(5, 1)],
    guiGuFreelyGift: [gift(3, 2), gift(2, 1), gift(1, 2)],
    guiGuFreelyPassPort: [
      { passPortId: 1, activityId: 7, level: 2 },
      { passPortId: 2, activityId: 7, level: 1 },
    ],
  });
  // Module 1, group 1 holds tasks 1, 3 and 5; task 4 is of module 2. Task 1 has nothing before it,
  // and task 2 is not in the group, so both give nothing.
  const before = [1, 3, 5, 2].map(id => guiGuFreelyTaskTpl.getGroupLastTask(7, 1, 1, id)?.taskId());
  expect(before).toEqual([undefined, 1, 3, undefined]);
  const gifts = guiGuFreelyGiftTpl.getTplForTypeActId(7, EGuiGuFreelyGiftType.LIMIT_GIFT);
  // Gift 2 leads with sort 1; gifts 1 and 3 share sort 2 and fall back to their ids.
  expect(gifts.map(row => row.giftId())).toEqual([2, 1, 3]);
  expect(guiGuFreelyPassportTpl.getPassportListForActivityId(7).map(row => row.level())).toEqual([1, 2]);
});

test('the board, the travel and the ranks of an activity', async () => {
  const grid = (id: number, gridIdx: number, level = 0) => ({ id, actId: 7, gridIdx, level });
  const stage = (id: number, taskGroupID: number, rewardGroupID: number) => ({ id, taskGroupID, rewardGroupID });
  const { actHuaDengGirdTpl, fateTravelReward, wishRankTpl } = await loadTables({
    actHuaDengStreetGrid: [grid(1, 3), grid(2, 1), grid(3, 3, 1), grid(4, 2)],
    fateTravelReward: [stage(1, 1, 1), stage(2, 4, 2), stage(3, 2, 1)],
    wishListRewardTpl: [
      { key: 1, id: 1, beginRank: 1, endRank: 1 },
      { key: 2, id: 2, beginRank: 2, endRank: 3 },
      { key: 3, id: 3, beginRank: 4, endRank: 10 },
    ],
  });
  expect(actHuaDengGirdTpl.getGridIdxForActId(7)).toEqual([1, 2, 3]);
  // Cell 3 has rows for levels 0 and 1 only, so level 2 finds none.
  expect([0, 1, 2].map(level => actHuaDengGirdTpl.getGridTpl(7, 3, level)?.id())).toEqual([1, 3, undefined]);
  expect(fateTravelReward.maxTaskGroupID).toBe(4);
  // Task groups 1 and 2 share reward group 1, whose highest task group is 2; group 4 is alone in
  // its reward group.
  expect([1, 2, 4].map(group => fateTravelReward.getFinalTaskGroupForTaskGroupID(group))).toEqual([2, 2, 4]);
  // Both ends of a range count: rank 4 already belongs to the row for 4 to 10, while 0 and 11 lie
  // outside the ranges.
  expect([0, 1, 4, 11].map(rank => wishRankTpl.getTpl(rank)?.id())).toEqual([undefined, 1, 3, undefined]);
});
