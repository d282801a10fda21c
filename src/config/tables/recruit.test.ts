/*
 * Checks the recruitment lookups against small tables made in each test. The first test puts two
 * pools and one item under several item types into the same table, so that filters, orders and
 * fallbacks can be told apart. The second repeats cards across the rows of one activity to show
 * that duplicates drop out.
 */
import { expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EHeadResType } from '#enums';
import { startEngine } from '#testing';
import { ids } from '../testing';

test('pools are listed whole, in parts, by mark and by weight', async () => {
  startEngine();
  const { recruitPoolTpl } = await loadTables({
    recruitPool: [
      { id: 1, poolType: 3, type: 1, itemRate: 10, isHot: 2 },
      { id: 2, poolType: 3, type: 2, itemRate: 30 },
      { id: 3, poolType: 3, type: 2, itemRate: 10, isHot: 1 },
      { id: 4, poolType: 23, itemType: EHeadResType.ROLE, itemId: 1001, point: 5 },
      { id: 5, poolType: 23, itemType: EHeadResType.GOODS, itemId: 1001, point: 6 },
      { id: 6, poolType: 23, itemType: EHeadResType.GOODS, itemId: 1002 },
    ],
  });
  // `3_0` already covers `3_2`, yet rows 2 and 3 come once, as each row is tested once.
  expect(ids(recruitPoolTpl.getRecruitPoolList(['3_0', '3_2']))).toEqual([1, 2, 3]);
  expect(ids(recruitPoolTpl.getRecruitPoolList(['3_2', '4_0']))).toEqual([2, 3]);
  expect(ids(recruitPoolTpl.getRecruitPoolHotList(3))).toEqual([3, 1]);
  // Rows 1 and 3 tie at 10 and keep their table order.
  expect(ids(recruitPoolTpl.getRecruitPoolAllList(3))).toEqual([2, 1, 3]);
  expect([3, 9].map(pool => recruitPoolTpl.getRecruitPoolAllRate(pool))).toEqual([50, 0]);
  // Row 5 has the same item but is GOODS, so the default item type leaves row 4.
  expect(recruitPoolTpl.getConfigsByItemId1(1001)?.id()).toBe(4);
  expect(recruitPoolTpl.getConfigsByItemId1(1002)).toBeNull();
  // Here the item type doesn't count: the last row of 1001 gives 6.
  expect([1001, 9].map(item => recruitPoolTpl.getRolePointById(item))).toEqual([6, 0]);
});

test('an activity offers each card once', async () => {
  startEngine();
  const { recruitWishReplaceTpl, actChooseRoleTpl } = await loadTables({
    recruitWishReplace: [
      { id: 1, activityId: 8, cards: [31, 32], topPreView: [109] },
      { id: 2, activityId: 8, cards: [32, 33], topPreView: [31, 109] },
    ],
    actChooseRole: [{ id: 1, actId: 8, giftDefault: 1001 }],
  });
  expect(recruitWishReplaceTpl.getCardList(8)).toEqual([31, 32, 33]);
  // Row 2 adds only 33, since 32, 31 and 109 have their places from row 1.
  expect(recruitWishReplaceTpl.getGreatReward(8)).toEqual([31, 32, 109, 33]);
  expect(recruitWishReplaceTpl.getTplByActIdAndCard(8, 32)?.id()).toBe(1);
  expect(recruitWishReplaceTpl.getCardList(9)).toEqual([]);
  expect([8, 9].map(act => actChooseRoleTpl.getGiftDefault(act))).toEqual([1001, 0]);
});
