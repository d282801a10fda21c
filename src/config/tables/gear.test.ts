/*
 * Checks the lookups for equipment hardening, role books, weapons, sky books and destiny grids
 * against small tables written in each test. Every test starts a fresh engine, passes its rows to
 * loadTables and questions the resulting tables. The rows are often out of order or incomplete on
 * purpose, so that sorting, fallbacks and limits show in the expected values.
 */
import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EHeadResType, EItemType, EQualityType } from '#enums';
import { startEngine } from '#testing';

const { GOODS, COIN } = EHeadResType;

beforeEach(() => {
  startEngine();
});

test('equipment is hardened up to level 15', async () => {
  // Builds rows for levels 1 to count, in which each fifth level carries an attribute.
  const levels = (intensifyId: number, count: number) =>
    Array.from({ length: count }, (_, i) => ({ intensifyId, level: i + 1, getAttribute: (i + 1) % 5 === 0 ? 1 : 0 }));
  const { roleEquipIntensifyTpl } = await loadTables({ roleEquipIntensify: [...levels(1, 16), ...levels(2, 10)] });
  // Id 1 has 16 rows yet answers 15, which shows the cap; id 2 stops at its own 10 rows, and id 3,
  // which has none, answers 0.
  expect([1, 2, 3].map(id => roleEquipIntensifyTpl.getRoleEquipIntensifyMax(id))).toEqual([15, 10, 0]);
  expect(roleEquipIntensifyTpl.getRoleEquipIntensifyAttrList(2)).toEqual([5, 10]);
});

test('role books go from their first to their last row', async () => {
  const { roleBooksTpl } = await loadTables({
    roleBooks: [
      { id: 1, roleId: 7, level: EQualityType.NINGQI, attributes: [{ value: 5 }] },
      { id: 2, roleId: 7, level: EQualityType.ZHUHUN },
    ],
  });
  // Role 8 has no books, so its lowest level is 0.
  expect([7, 8].map(id => roleBooksTpl.getRoleBookMinLevel(id))).toEqual([EQualityType.NINGQI, 0]);
  expect([3, 4].map(level => roleBooksTpl.isRoleBookMaxLevel(7, level))).toEqual([false, true]);
  // A role without books is never at its highest level, not even when asked about level 0.
  expect([roleBooksTpl.isRoleBookExist(8), roleBooksTpl.isRoleBookMaxLevel(8, 0)]).toEqual([false, false]);
  // Level 3 has to find the NINGQI row, the one with attributes here.
  expect(roleBooksTpl.getAttrbutesBuyRoleIdAndLevel(7, 3).map(one => one.value())).toEqual([5]);
});

test('weapons list their levels by rising level', async () => {
  const { roleWeaponTpl } = await loadTables({
    roleWeapon: {
      weaponList: [{ weaponID: 1, roleID: 7 }],
      levelList: [
        { id: 12, weaponID: 1, level: 2 },
        { id: 11, weaponID: 1, level: 1 },
      ],
    },
  });
  expect(roleWeaponTpl.getWeaponForRole(7)?.weaponID()).toBe(1);
  // Level 2 stands before level 1 in the table above, so this order comes from sorting and not
  // from the input.
  expect(roleWeaponTpl.getWeaponLevelList(1).map(row => row.id())).toEqual([11, 12]);
  expect([1, 3].map(level => roleWeaponTpl.getWeaponLevelTpl(1, level)?.id())).toEqual([11, undefined]);
  expect(roleWeaponTpl.getWeaponLevelList(2)).toEqual([]);
});

test('sky books name their next skill, and the last one beyond it', async () => {
  const { godwareSoulTpl } = await loadTables({
    item: [{ id: 8 }],
    godWare: [{ id: 8 }],
    roleSkill: [{ id: 51 }, { id: 52 }],
    godWareSoul: [
      { id: 1, godWareId: 8, level: 0, serverSkill: [52, 0] },
      { id: 2, godWareId: 8, level: 5, skill: 51, serverSkill: [51, 52] },
      { id: 3, godWareId: 8, level: 9, skill: 52 },
    ],
  });
  // Row 1 has no skill of its own and is passed over. From level 0 the next skill is at level 5,
  // from 5 it is at 9, and at 9 nothing lies beyond, so the last skill row is given again.
  expect([0, 5, 9].map(level => godwareSoulTpl.getNextSkillConfig(8, level)?.id())).toEqual([2, 3, 3]);
  expect(godwareSoulTpl.getNextSkillConfig(9, 0)).toBeNull();
  expect([godwareSoulTpl.getMaxLevel(8), godwareSoulTpl.getMaxLevel(9)]).toEqual([9, 0]);
  // The rows give 52, 0, 51 and 52 in turn. The zero is dropped, the second 52 is a duplicate, and
  // the order of first appearance stays.
  expect(godwareSoulTpl.getGodWareSkillList()).toEqual([52, 51]);
});

test('a suit has one row for each level, the asked one included', async () => {
  // Quality follows from the level: level 1 gives quality 3 and level 2 gives quality 4.
  const suit = (id: number, level: number, number = 0) => ({ id, suitId: 4, level, quality: level + 2, number });
  const { destinyGridSuitTpl, destinyGridTpl } = await loadTables({
    destinyGridSuit: [suit(30, 1, 2), suit(10, 2, 4), suit(20, 2, 6)],
    destinyGridResolve: [{ id: 1, resolveId: 1 }],
    item: [{ id: 70, type: EItemType.DESTINY, display: 701 }],
    destinyGrid: [{ id: 70, suitId: 4, resolveId: 1 }],
  });
  // Rows 10 and 20 both stand for level 2. Asking for 20 puts it in the place of 10, while asking
  // for 30, the row of level 1, falls back to 10 for level 2.
  expect([30, 10, 20].map(id => destinyGridSuitTpl.getAllLevelSuitById(id))).toEqual([
    [10, 30],
    [10, 30],
    [20, 30],
  ]);
  // The keys join suit and quality. Rows 10 and 20 share the key 4_4, and the number 6 of the
  // later row is the one that stays.
  expect([...destinyGridSuitTpl.suitMap]).toEqual([
    ['4_3', 2],
    ['4_4', 6],
  ]);
  expect(destinyGridSuitTpl.getConfigBySuitIdAndQuality(4, 4)?.id()).toBe(20);
  // Suit 4 takes its icon from the display of item 70, whose grid belongs to it; suit 5 has no
  // grid and gets 1.
  expect([4, 5].map(id => destinyGridTpl.getSuitIconBySuiId(id))).toEqual([701, 1]);
});

test('destiny grids are raised as far as both costs are owned', async () => {
  const owned = new Map([[COIN, 0]]);
  // Leaving a level costs 10 goods more than leaving the one before, starting at 10, and a flat
  // 100 coins.
  const costs = (level: number) => ({
    id: 10 + level,
    resolveId: 1,
    level,
    cost1: { type: GOODS, id: 70, num: 10 * (level + 1) },
    cost2: { type: COIN, num: 100 },
  });
  const tables = await loadTables({
    resourceType: [{ id: COIN }],
    item: [{ id: 70, type: EItemType.DESTINY, destinyGrid: { back: { type: GOODS, id: 70, num: 1 } } }],
    destinyGrid: [{ id: 70, resolveId: 1 }],
    destinyGridResolve: [0, 1, 2, 3].map(costs),
  });
  const { destinyGridResolveTpl } = tables;
  // Sets both balances anew on each call, so the cases below don't depend on one another. The
  // result is the level that can be reached, followed by the amounts of the summed costs.
  const raise = (level: number, goods: number, coins: number) => {
    owned.set(GOODS, goods).set(COIN, coins);
    const { canUpLevel, costList } = destinyGridResolveTpl.getCanUpLevel(1, level, type => owned.get(type) ?? 0);
    return [canUpLevel, ...costList.map(({ amount }) => amount)];
  };
  // Three steps cost 10 + 20 + 30 = 60 goods and 300 coins. With 30 goods only the first two can
  // be paid, and with 9 not even the first, which gives level 0 and no costs.
  expect(raise(0, 999, 999)).toEqual([3, 60, 300]);
  expect(raise(0, 30, 999)).toEqual([2, 30, 200]);
  expect(raise(0, 9, 999)).toEqual([0]);
  expect(raise(2, 30, 100)).toEqual([3, 30, 100]);
  // Level 3 has a row with costs but no level after it, so even a rich player can't go on.
  expect(raise(3, 999, 999)).toEqual([0]);

  const absorbed = (level: number) => {
    const [destinyGridTpl, itemTpl] = [tables.destinyGridTpl.getDestinyGridTpl(70), tables.itemTpl.getItem(70)!];
    const grid = { level, destinyGridTpl, itemTpl };
    return destinyGridResolveTpl.getArriveLevelCost(grid).map(cost => cost && [cost.type, cost.itemId, cost.amount]);
  };
  // An unraised grid is worth just the single item that it gives back, with no second cost. At
  // level 2 the steps already paid are added: 1 + 10 + 20 = 31 goods and 2 × 100 coins.
  expect(absorbed(0)).toEqual([[GOODS, 70, 1], null]);
  expect(absorbed(2)).toEqual([
    [GOODS, 70, 31],
    [COIN, 0, 200],
  ]);
});
