/*
 * Checks how damage, rank and guild level choose a row, how boss pages are grouped and how quality
 * weights change between levels. The inputs sit on and just past the limits, because that is where
 * a changed comparison would show.
 */
import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { startEngine } from '#testing';

/**
 * Builds reward or icon steps that carry nothing but their damage.
 */
const steps = (...damages: number[]) => damages.map(damage => ({ damage }));

beforeEach(() => {
  startEngine();
});

test('damage and rank lead to the step that covers them', async () => {
  // The ranks of layer 5 are out of order on purpose, and layer 6 has a rank that would cover
  // place 11 if layers were mixed up.
  const { demonBossTpl, demonBossLayerRankTpl, kunLunTpl } = await loadTables({
    demonBoss: [{ bossId: 1, damageReward: steps(100, 200, 300), damageIcon: steps(100, 200) }],
    demonBossLayerRank: [
      { id: 1, layer: 5, rank: 10 },
      { id: 2, layer: 5, rank: 1 },
      { id: 3, layer: 5, rank: 3 },
      { id: 4, layer: 6, rank: 50 },
    ],
    kunLun: [
      { bossId: 1, guildLevel: 1, damageIcon: steps(10) },
      { bossId: 2, guildLevel: 5 },
      { bossId: 3, guildLevel: 3 },
      { bossId: 4, guildLevel: 3 },
    ],
  });
  // Damage of exactly 100 still belongs to the step of 100, and 301 stays with the last step.
  const rewards = [50, 100, 150, 301].map(damage => demonBossTpl.getDemonBossRewardNextReward(1, damage)?.damage());
  expect(rewards).toEqual([100, 100, 200, 300]);
  expect(demonBossTpl.getDemonBossRewardNextReward(9, 50)).toBeNull();
  // Icons end with their last step, unlike rewards.
  expect([200, 201].map(damage => demonBossTpl.getDemonBossIconBox(1, damage)?.damage())).toEqual([200, undefined]);
  const boxes = [1, 2, 5, 10, 11].map(rank => demonBossLayerRankTpl.getDemonBossLayerBox(5, rank)?.id());
  expect(boxes).toEqual([2, 3, 1, 1, undefined]);
  // The highest guild level not above the given one decides. For level 4 that is 3, which two
  // bosses share, and the first of them is expected.
  const bosses = [0, 1, 4, 9].map(level => kunLunTpl.getKunLunBossByGuildLevel(level)?.bossId());
  expect(bosses).toEqual([undefined, 1, 3, 2]);
  expect([10, 11].map(damage => kunLunTpl.getKunLunBossByDamage(1, damage)?.damage())).toEqual([10, undefined]);
  expect(kunLunTpl.getKunLunBossByDamage(9, 1)).toBeNull();
});

test('each page of bosses begins with its first group', async () => {
  const { equipBossGroupTpl } = await loadTables({
    equipBossGroup: [1, 1, 2, 2, 3].map((page, i) => ({ id: i + 1, page })),
  });
  // Pages 1, 2 and 3 begin at ids 1, 3 and 5.
  expect(equipBossGroupTpl.getPageList().map(row => row.id())).toEqual([1, 3, 5]);
  expect(equipBossGroupTpl.getTplList(2).map(row => row.id())).toEqual([3, 4]);
});

test('a level of dispatch tells how its qualities change', async () => {
  const { adventureNewsTpl } = await loadTables({
    adventureNews: [
      { id: 1, level: 1, qualitys: ['1_70', '2_30'] },
      { id: 2, level: 2, qualitys: ['2_40', '3_10', '1_50'] },
    ],
  });
  const changes = (level: number) =>
    adventureNewsTpl.getChangeEffectList(level).map(one => [one.quality, one.value, one.preValue]);
  // The order is that of the level's own row. At level 2, quality 1 falls from 70 to 50 and
  // quality 3 is new, so its earlier weight is 0. Level 3 has no row and gives no changes.
  expect([1, 2, 3].map(changes)).toEqual([
    [
      [1, 70, 0],
      [2, 30, 0],
    ],
    [
      [2, 40, 30],
      [3, 10, 0],
      [1, 50, 70],
    ],
    [],
  ]);
  expect(adventureNewsTpl.getMaxLevel()).toBe(2);
});
