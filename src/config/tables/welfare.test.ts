/*
 * Covers the tables behind events, missions, sign-ins, month tasks and growth funds: which rows
 * they return, in what order and with which sums. Each test loads a few rows through loadTables
 * and compares ids or plain results. Row order in the input often differs from the expected order,
 * so that sorting and grouping show. Player progress comes in as callbacks and the edition as the
 * shared flag Configure.isAI, and both change after loading to show that answers follow the
 * current state.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { Configure } from '#core/settings/Configure';
import { EGrowFundType, EHeadResType, ELimitTaskOpenType, ESevenDayType, TaskEnum } from '#enums';
import { startEngine } from '#testing';
import { ids } from '../testing';
import type { LimitTaskProgress } from './LimitTaskTpl';

const { GOODS } = EHeadResType;

beforeEach(() => {
  startEngine();
});
// The flag is static and outlives a test. The growth fund test leaves it true, which would carry
// over into whatever runs next.
afterEach(() => {
  Configure.isAI = false;
});

test('a limited task event is open while it runs and something is left to claim', async () => {
  const claimed = new Set<number>();
  const running = new Set([1, 2, 4]);
  // The callbacks read the two sets at the time of the question, so changing a set is enough to
  // change the player's state between assertions.
  const progress: LimitTaskProgress = { runs: event => running.has(event.id()), isClaimed: id => claimed.has(id) };
  const { limitTaskTpl, limitTaskOpenTpl } = await loadTables({
    limitTask: [{ id: 11 }, { id: 12 }, { id: 13 }],
    limitTaskOpen: [
      { id: 1, tasks: [13, 11] },
      { id: 2, tasks: [11], type: ELimitTaskOpenType.FORTUNE_RAFFLE },
      { id: 4 },
      { id: 5, tasks: [11] },
    ],
  });
  // Ids 3 and 6 have no event row and must count as closed instead of failing.
  const open = () => [1, 2, 3, 4, 5, 6].filter(id => limitTaskTpl.checkTaskOpen(id, progress));
  // Event 1 names its tasks as 13, 11, yet they come back as 11, 13. Event 5 has a task but does
  // not run, so its list is empty.
  expect([1, 5].map(id => ids(limitTaskTpl.getListByType(id, progress)))).toEqual([[11, 13], []]);
  // Event 4 runs but has no tasks, which keeps it closed.
  expect(open()).toEqual([1, 2]);
  claimed.add(11);
  // Task 13 still holds event 1 open. Event 2 has its only task claimed and stays open all the
  // same, because a FORTUNE_RAFFLE does not depend on claims.
  expect(open()).toEqual([1, 2]);
  claimed.add(13);
  expect(open()).toEqual([2]);
  // The check takes the event row itself as well as its id.
  expect(limitTaskTpl.checkTaskOpen(limitTaskOpenTpl.getTpl(2), progress)).toBe(true);
  running.clear();
  expect(open()).toEqual([]);
});

test('lists lead with what the player looks for', async () => {
  const tables = await loadTables({
    limitTaskRecruit: [1, 2, 3, 4].map(id => ({ id, limitId: 1, finalFlag: id === 2 || id === 3 })),
    mission: [
      { id: 1, type: TaskEnum.DAILY },
      { id: 2, type: TaskEnum.WEEK },
      { id: 3, type: TaskEnum.DAILY },
    ],
    dailyGift: [
      { id: 9, type: 4 },
      { id: 8, type: 4 },
      { id: 7, type: 1, oneKey: 1 },
      { id: 6, type: 1 },
    ],
  });
  // Final rewards lead with the higher id first; the others follow in rising order.
  expect(ids(tables.limitTaskRecruitTpl.getRewardList(1))).toEqual([3, 2, 1, 4]);
  const daily = tables.missionTpl.getMissionTplForType(TaskEnum.DAILY);
  expect(ids(daily)).toEqual([3, 1]);
  // Reversing the returned list must not disturb the next answer, so the table may not hand out an
  // array that it keeps.
  daily.reverse();
  expect(ids(tables.missionTpl.getMissionTplForType(TaskEnum.DAILY))).toEqual([3, 1]);
  // The range is one of ids, includes both ends and ignores the mission type.
  expect(ids(tables.missionTpl.getBetweenTaskList(2, 3))).toEqual([2, 3]);
  expect(ids(tables.dailyGiftTpl.getDailyDealList(4))).toEqual([8, 9]);
  // Rows 8 and 9 carry no oneKey either, but they are of type 4 and stay out of the list for 0.
  expect([0, 1].map(oneKey => ids(tables.dailyGiftTpl.getDailyGiftWithOnekey(oneKey)))).toEqual([[6], [7]]);
});

test('days and rounds lead to their rewards', async () => {
  const tables = await loadTables({
    normalSign: [
      { id: 1, round: 2, days: 7 },
      { id: 2, round: 1, days: 7 },
      { id: 3, round: 1, days: 1 },
      { id: 4, round: 1, days: 7 },
    ],
    noviceSignTime: [{ id: 1 }, { id: 2, time: 60 }, { id: 3, time: 90 }],
    sevenDayChallengeGood: [
      { id: 1, type: ESevenDayType.FAIRY, pageType: 1, day: 10 },
      { id: 2, type: ESevenDayType.FAIRY, pageType: 1, day: 3 },
      { id: 3, type: ESevenDayType.FAIRY, pageType: 2, day: 10 },
      { id: 4, type: ESevenDayType.PEOPLE, pageType: 1, day: 3 },
    ],
  });
  // One final day per round, by rising round. Round 1 has two rows for day 7, and the first of
  // them, row 2, is taken.
  expect(ids(tables.normalSignTpl.getAllFinal())).toEqual([2, 1]);
  expect(tables.normalSignTpl.getFinalForRound(3)).toBeNull();
  // The table holds seconds and the question is in milliseconds: 60 becomes 60_000. At exactly
  // 60_000 row 2 has passed and row 3 is next; at 90_000 nothing is left.
  const next = [0, 59_999, 60_000, 90_000].map(time => tables.noviceSignTimeTpl.getNextTpl(time)?.id());
  expect(next).toEqual([2, 2, 3, undefined]);
  // FAIRY goods are stored seven days later than they are asked for, so day 3 finds day 10. PEOPLE
  // goods are found under the day itself.
  expect(ids(tables.sevenDayChallengeGoodTpl.getGoodList(ESevenDayType.FAIRY, 3, 1))).toEqual([1]);
  expect(ids(tables.sevenDayChallengeGoodTpl.getGoodList(ESevenDayType.PEOPLE, 3, 1))).toEqual([4]);
});

test('a group of month tasks sums up its rewards', async () => {
  const { monthTaskTpl } = await loadTables({
    monthTask: [
      { id: 1, groupId: 2, rewardGroupId: 1, iconId: '5', rewards: [{ type: GOODS, id: 9, num: 10 }] },
      { id: 2, groupId: 2, rewardGroupId: 1, iconId: '6', rewards: [{ type: GOODS, id: 9, num: 10 }] },
      { id: 3, groupId: 1 },
    ],
  });
  // Groups keep the order in which they first appear, not the order of their numbers.
  expect(monthTaskTpl.getMonthGroupList()).toEqual([2, 1]);
  // The icon comes from the last task of the group, and totalNum counts tasks, not rewards. An
  // unknown group gives an empty result instead of null.
  expect([2, 3].map(group => monthTaskTpl.getGroupInfo(group))).toEqual([
    { iconId: '6', totalNum: 2 },
    { iconId: '', totalNum: 0 },
  ]);
  // Equal rewards are merged, 10 + 10 = 20, and the fields id and num come out as itemId and
  // number.
  expect(monthTaskTpl.getGroupRewardList(2)).toEqual([{ type: GOODS, itemId: 9, number: 20 }]);
  expect(monthTaskTpl.getRewardGroupLastTask(2, 1)?.id()).toBe(2);
});

test('the discount edition has growth funds of its own', async () => {
  const { growFundTpl, growFundRechargeTpl } = await loadTables({
    growFund: {
      aiItems: [{ id: 1, type: EGrowFundType.ROLE, giftId: 5 }],
      normalItems: [{ id: 2, type: EGrowFundType.ROLE }],
    },
    growFundRecharge: { aiItems: [{ id: 5 }], normalItems: [{ id: 6 }] },
  });
  for (const [isAI, stage, fund] of [
    [false, 2, 6],
    [true, 1, 5],
  ] as const) {
    // Switched after loading, so the tables must look at the flag with each question instead of
    // settling on one list at load time.
    Configure.isAI = isAI;
    expect(ids(growFundTpl.getFundListForType(EGrowFundType.ROLE))).toEqual([stage]);
    expect([5, 6].filter(id => growFundRechargeTpl.getTpl(id))).toEqual([fund]);
    // Looks up by giftId and finds row 1 in both editions, regardless of the flag.
    expect(ids(growFundTpl.getTpl(5))).toEqual([1]);
  }
});
