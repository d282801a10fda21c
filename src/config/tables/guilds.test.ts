/*
 * Checks the guild tables for tasks, wishes and battles with small sets of rows. Each test starts
 * the engine, loads its own tables and compares whole lists of answers, so that ordinary cases,
 * edges and misses stand side by side. Several rows are there only to be left out, such as a task
 * of a medal or an award with another mark.
 */
import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EAttributeType, EGuildWishType, EHeadResType, EOutlineType, TaskEnum } from '#enums';
import { startEngine } from '#testing';
import { ids } from '../testing';

beforeEach(() => {
  startEngine();
});

test('guilds and leagues each count their own tasks of the day', async () => {
  // The level repeats the id, and the second reward of 1000 would spoil the sums at once if it
  // were counted.
  const task = (id: number, type: TaskEnum, targetValue: number, num: number, badgeId = 0) => ({
    id,
    type,
    badgeId,
    targetValue,
    level: id,
    rewards: [{ num }, { num: 1000 }],
  });
  const { GUILD_ACTIVE_DAILY, LEAGUE_ACTIVE_DAILY } = TaskEnum;
  const { guildMissionTpl } = await loadTables({
    guildMission: [
      task(1, GUILD_ACTIVE_DAILY, 4, 5),
      task(2, LEAGUE_ACTIVE_DAILY, 3, 10),
      task(3, GUILD_ACTIVE_DAILY, 9, 9, 3),
      task(4, GUILD_ACTIVE_DAILY, 2, 1),
      { ...task(5, GUILD_ACTIVE_DAILY, 7, 0), rewards: [] },
    ],
  });
  // The guild's sum is 4 × 5 + 2 × 1 + 0 = 22: task 3 belongs to a medal and stays out, and task 5
  // has no rewards. The league has just task 2, with 3 × 10 = 30.
  expect([false, true].map(league => guildMissionTpl.getDailyActiveMax(league))).toEqual([22, 30]);
  expect(guildMissionTpl.getBadgeList()).toEqual([0, 3]);
  // Tasks of guild and league both count for badge 0, so its highest level is 5; badge 9 has no
  // tasks and gives 0.
  expect([0, 3, 9].map(badge => guildMissionTpl.getMaxLevelByType(badge))).toEqual([5, 3, 0]);
});

test('a wish picks its cost and its attributes out of those of a level', async () => {
  const { BLOOD, FORCE } = EAttributeType;
  const { guildWishAttrTpl, guildWishV2Tpl } = await loadTables({
    guildWishAttr: [
      {
        id: 1,
        level: 2,
        baseCost: [{ cost: [{ type: EHeadResType.COIN, num: 5 }] }, { cost: [] }],
        baseAttribute: [{ attribute: [{ id: BLOOD }] }, { attribute: [{ id: FORCE }] }],
      },
      { id: 2, level: 3 },
    ],
    guildWishV2: [
      { id: 9, type: EGuildWishType.PROTECTION, job: EOutlineType.ATTACK },
      { id: 4, type: EGuildWishType.PROTECTION, job: EOutlineType.ATTACK, needPreId: 9 },
      { id: 1, type: EGuildWishType.BLESSING },
    ],
  });
  const attribute = (index: number) => guildWishAttrTpl.getBaseAttriButeByLevelAndIndex(2, index)?.attribute(0)?.id();
  // Indexes outside the two lists take the nearest one, at both ends.
  expect([-1, 0, 1, 7].map(attribute)).toEqual([BLOOD, BLOOD, FORCE, FORCE]);
  // Level 3 has a row without lists and level 4 has no row at all; both give null.
  expect([3, 4].map(level => guildWishAttrTpl.getBaseAttriButeByLevelAndIndex(level, 0))).toEqual([null, null]);
  const costs = [0, 1, 2].map(index => guildWishAttrTpl.getBaseCostByLevelAndIndex(2, index)?.costLength());
  // An empty cost list is still found, with length 0, while index 2 has no list and finds nothing.
  expect(costs).toEqual([1, 0, undefined]);

  const { PROTECTION } = EGuildWishType;
  expect(ids(guildWishV2Tpl.getGuildWishesForType(PROTECTION))).toEqual([4, 9]);
  // The sorted lookup just before this one must not change the table's own order.
  expect(ids(guildWishV2Tpl.getGuildWishConfigsByType(PROTECTION))).toEqual([9, 4]);
  const selected = [0, 1, 2].map(index => guildWishV2Tpl.getSelectConfig(PROTECTION, EOutlineType.ATTACK, index)?.id());
  expect(selected).toEqual([9, 4, undefined]);
  // Wish 4 needs wish 9. Wish 9 needs none and gets a blank row with id 0.
  expect([4, 9].map(id => guildWishV2Tpl.getPreGuildWishConfig(id).id())).toEqual([9, 0]);
});

test('the battles of a guild have their goals, waves and lists', async () => {
  const { guildExorcismAwardTpl, exerciseLandBossTpl, leagueHegeStageRankTpl } = await loadTables({
    guildExorcismAward: [
      { id: 1, stepId: 1, mark: '-1', hurt: 100 },
      { id: 2, stepId: 1, mark: '-1', hurt: 500 },
      { id: 3, stepId: 1, mark: '2', hurt: 700 },
      { id: 4, stepId: 1, mark: '-1', hurt: 900 },
      { id: 5, stepId: 2, mark: '-1', hurt: 50 },
    ],
    exerciseLandBoss: [
      { id: 1, group: 1 },
      { id: 9, group: 1 },
      { id: 10, group: 2 },
    ],
    leagueHegeStage: [
      { id: 1, type: 1, gameType: 1 },
      { id: 2, type: 1, gameType: 2 },
      { id: 3, type: 1, gameType: 1 },
    ],
  });
  // Stage 1 has the goals 100, 500 and 900; the 700 carries another mark and is ignored, so 600
  // leads to 900. A damage of exactly 100 stays at 100, and 950 falls back to the last goal.
  const goals = [0, 100, 600, 950].map(hurt => guildExorcismAwardTpl.getCloseHurtNum(1, hurt));
  expect(goals).toEqual([100, 100, 900, 900]);
  expect([1, 2, 3].map(step => guildExorcismAwardTpl.getLeastHurt(step))).toEqual([100, 50, undefined]);
  // Stage 3 has no goals, so the answer is 0 whatever the damage.
  expect(guildExorcismAwardTpl.getCloseHurtNum(3, 5)).toBe(0);

  // Wave 1 of group 2 is the tenth wave overall, and wave 9 of group 1 the ninth.
  expect([exerciseLandBossTpl.getTpl(2, 1)?.id(), exerciseLandBossTpl.getTpl(1, 9)?.id()]).toEqual([10, 9]);
  // Group 1 has two rows here, and the highest wave is their number, not the 9 in the id of the
  // last one.
  expect([exerciseLandBossTpl.getTpl(2, 10), exerciseLandBossTpl.getWaveMax(1)]).toEqual([null, 2]);

  // Rows 1 and 3 share type and game type, so three rows make two keys, and the list for the
  // shared pair holds both.
  expect(leagueHegeStageRankTpl.getRankRewardKeys()).toEqual(['1-1', '1-2']);
  expect(leagueHegeStageRankTpl.tplList(1, 1)?.map(row => row.id())).toEqual([1, 3]);
  // A pair without rows gives null, not an empty list.
  expect(leagueHegeStageRankTpl.tplList(2, 1)).toBeNull();
});
