/*
 * Checks the arena lookups, the legend arena's rank ranges and the tasks of the rank hall. Each
 * test loads a few rows made for it and compares ids or scores, so the expected values can be
 * followed from the rows by hand.
 */
import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { ELegendArenaGradeType, ERankType } from '#enums';
import { startEngine } from '#testing';

const { BRONZE, SUPERIOR } = ELegendArenaGradeType;

beforeEach(() => {
  startEngine();
});

test('grades of the arena are listed by their worth', async () => {
  // Grade 2 stands here twice with different qualities, and the last two rows lack a reward id in
  // two ways: an empty reward and no reward at all.
  const { lunJianFengGradeTpl } = await loadTables({
    arenaGrade: [
      { grade: 2, quality: 1, minScore: 200, gradeReward: { id: 5 } },
      { grade: 1, quality: 1, minScore: 100, gradeReward: { id: 6 } },
      { grade: 3, quality: 2, minScore: 300, gradeReward: {} },
      { grade: 2, quality: 2, minScore: 250, gradeReward: { id: 7 } },
      { grade: 4, quality: 2, minScore: 400 },
    ],
  });
  const scores = (quality: number) => lunJianFengGradeTpl.getGradeListForQuality(quality).map(row => row.minScore());
  // Quality 2 has its rows out of order and must come back by rising score; quality 3 has no rows
  // and gives an empty list.
  expect([1, 2, 3].map(scores)).toEqual([[100, 200], [250, 300, 400], []]);
  // The later row of grade 2 wins, so 250 is found and not 200.
  expect(lunJianFengGradeTpl.getLunJianFengGradeTpl(2)?.minScore()).toBe(250);
  // Grade 2 stays first, since replacing a map entry does not move it.
  expect([...lunJianFengGradeTpl.getAllDictMap().keys()]).toEqual([2, 1, 3, 4]);
  // Reward 5 is gone along with the replaced row of grade 2, and the rest follow by grade.
  expect(lunJianFengGradeTpl.getLunJianFengGradeRewardList().map(row => row.gradeReward()?.id())).toEqual([6, 7]);
});

test('a place of the legend arena lies in one range of its grade', async () => {
  const { legendArenaRankRewardTpl } = await loadTables({
    legendArenaRankReward: [
      { grade: SUPERIOR, beginRank: 1, endRank: 10 },
      { grade: BRONZE, beginRank: 1, endRank: 99 },
      { grade: SUPERIOR, beginRank: 21, endRank: 50 },
    ],
  });
  // These ranks test both ends of the ranges, the gap from 11 to 20 and the place after the last
  // range.
  const ranks = [1, 10, 11, 50, 51];
  const of = (rank: number) => legendArenaRankRewardTpl.getLegendArenaRankRewardByType(SUPERIOR, rank)?.endRank();
  const next = (rank: number) => legendArenaRankRewardTpl.getNextStageTpl(SUPERIOR, rank)?.endRank();
  expect(ranks.map(of)).toEqual([10, 10, undefined, 50, undefined]);
  // Rank 50 is in the last range and so gets that range again, while ranks outside every range
  // have no next one.
  expect(ranks.map(next)).toEqual([50, 50, undefined, 50, undefined]);
  expect(legendArenaRankRewardTpl.getTplList(ELegendArenaGradeType.NONE)).toBeNull();
  expect(legendArenaRankRewardTpl.getAllTplList(SUPERIOR)).toHaveLength(2);
});

test('tasks of the rank hall name their rank list in a text', async () => {
  const { TYPE101, POWER } = ERankType;
  const { topRankTaskTpl } = await loadTables({
    topRankTask: [
      { id: 1, subType: 1, gradeId: 1 },
      { id: 2, subType: 2, gradeId: 1, target: 3, condition: '101' },
      { id: 3, subType: 2, gradeId: 2, target: 1, condition: '102' },
      { id: 4, subType: 2, gradeId: 2, target: 1, condition: '101' },
    ],
  });
  // Rows 2 and 4 differ in their target. Without a target the row with target 1 is expected.
  expect(topRankTaskTpl.getTopRankTplByCondition(TYPE101, 2)?.id()).toBe(4);
  expect(topRankTaskTpl.getTopRankTplByCondition(TYPE101, 2, 3)?.id()).toBe(2);
  expect(topRankTaskTpl.getTplBySubTypeAndGradeIdAndRankType(2, 2, POWER)?.id()).toBe(3);
  // Row 1 has no condition and is still found when no rank list is asked for.
  expect(topRankTaskTpl.getTplBySubTypeAndGradeIdAndRankType(1, 1, ERankType.NONE)?.id()).toBe(1);
});
