/*
 * Checks how the ends of single waves decide a battle, how hp turns into a share and back, and how
 * table rows become enemy waves. The battle cases are built from bare wave ends, the wave cases
 * from rows that loadTables reads.
 */
import { expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EFightType, EFormationType } from '#enums';
import { startEngine } from '#testing';
import { equipBossWaves, fixedRolesOf, stageWaves } from './enemies';
import { hasWonBattle, type WaveEnd } from './waves';
import { hpOfShare, shareOfHp } from './wounds';

const [WON, LOST]: WaveEnd[] = [true, false].map(isWin => ({ isWin, hurtInfo: [] }));
/** Survivors and damage of the own side, then of the enemy. */
const tie = (own: [number, number], enemy: [number, number]): WaveEnd[] => {
  const side = ([alive, attack]: [number, number], first: number) =>
    [0, 1, 2].map(i => ({ posindex: first + i, alive: i < alive, attack: i === 0 ? attack : 0 }));
  // It is alive and has the highest damage, yet the even case must still be lost, so it may count
  // neither as a survivor nor as damage.
  const jointSpell = { posindex: 50, alive: true, attack: 9999 };
  return [
    { isWin: true, hurtInfo: [...side(own, 0), jointSpell] },
    { isWin: false, hurtInfo: side(enemy, 9) },
  ];
};

test.each<[string, EFightType, WaveEnd[], boolean]>([
  ['a stage needs all waves', EFightType.PVE, [WON, LOST], false],
  ['and is won with them', EFightType.PVE, [WON, WON], true],
  ['no wave is no win', EFightType.PVE, [], false],
  ['the legend arena needs more wins than losses', EFightType.TYPE_LEGEND_ARENA, [WON, LOST], false],
  ['in any order', EFightType.TYPE_LEGEND_ARENA, [WON, WON, LOST], true],
  ['honor: two of three', EFightType.HONOR, [LOST, WON, WON], true],
  ['honor, one each: more survivors', EFightType.HONOR, tie([3, 1], [2, 500]), true],
  ['then more damage', EFightType.HONOR, tie([2, 501], [2, 500]), true],
  ['and all even is lost', EFightType.HONOR, tie([2, 500], [2, 500]), false],
])('%s', (_, type, waves, isWon) => expect(hasWonBattle(type, waves)).toBe(isWon));

test('rounding neither kills nor revives, and whoever was not hit keeps the share', () => {
  // Shares run up to 10,000. One hp of 5,000,000 is far less than one share but must give 1, and
  // one share of 300 hp is 0.03 hp but must give 1 as well.
  expect([shareOfHp(1, 5_000_000), hpOfShare(1, 300), shareOfHp(0, 300), hpOfShare(0, 300)]).toEqual([1, 1, 0, 0]);
  expect(shareOfHp(1200, 1000)).toBe(10_000);
  for (const share of [1, 3333, 9999, 10_000]) expect(shareOfHp(hpOfShare(share, 123_457), 123_457)).toBe(share);
});

test('an empty middle wave is left out, and ids below 0 let the others move up', async () => {
  startEngine();
  const { stageDataTpl, equipBossTpl } = await loadTables({
    stageData: [{ id: 1, npc: '7,0,8', npc3: '9', bossIndex: 3, bossIndex2: 5, bossIndex3: 1, recommendPower3: 40 }],
    equipBoss: [{ id: 1, npc: [1, -1 >>> 0, 2], npc2: [3, 0, 4, 5] }],
  });
  // The third wave moves up to second place and brings its own boss and power along: bossIndex3 of
  // 1 becomes slot 0, and bossIndex2 is dropped with its wave.
  expect(stageWaves(stageDataTpl.getStageDataTpl(1)!)).toMatchObject([
    { formationType: EFormationType.TWO_WAVES_FIRST, npcIds: [7, 0, 8], bossSlot: 2, power: 0 },
    { formationType: EFormationType.TWO_WAVES_SECOND, npcIds: [9], bossSlot: 0, power: 40 },
  ]);
  // The first list has three ids, so the 5 in npc2 is cut off. The length is taken before -1 is
  // removed, which is why 4 stays.
  expect(equipBossWaves(equipBossTpl.getTpl(1), 2)).toEqual([
    { formationType: EFormationType.EQUIP_BOSS_FIRST, npcIds: [1, 2] },
    { formationType: EFormationType.EQUIP_BOSS_SECOND, npcIds: [3, 0, 4] },
  ]);
  // Groups with fewer than two numbers are skipped, and places 2 and 6 become slots 1 and 5.
  expect([...fixedRolesOf('7|11_2||12_6')]).toEqual([
    [1, 11],
    [5, 12],
  ]);
});
