import { describe, expect, test } from 'vitest';
import { EAttributeType as Attr, ECampType as Camp, ECampAttributeType, EGeniusType, ESpellType } from '#enums';
import { Content } from '#server/frame/Content';
import { baseAttributes, skillAttributes } from './attributes';
import { campAddition, campBonus, isEquallyCamp } from './camps';
import { pieceBase, suitRows, wornAttributes } from './equipment';
import { powerOf, shownValue } from './power';
import { fightSkills, skillsAt } from './skills';
import { sumOf } from './sums';
import { weaponBonus } from './weapon';

const HERO = 100;
const life = (value: number) => [{ id: Attr.BLOOD, value }];
const speed = (value: number) => ({ id: Attr.AGILITY, value });
const campRow = (id: number, samecamp: number, othercamp: number) => ({
  id,
  type: ECampAttributeType.NORMAL,
  samecamp,
  othercamp,
  attribute: life(id),
});

const tables = new Content({
  test: {
    role: [
      {
        id: HERO,
        genius: EGeniusType.YI,
        quality: 2,
        attribute: [...life(1000), speed(100)],
        levelUp: [...life(100), speed(10), { id: Attr.FORCE, value: 50 }],
        skill: 11,
        passiveSkill: [21],
        serverSkill: { otherSkillId: [91] },
      },
      // One role for each camp, numbered as the camp.
      ...[1, 2, 3, 4, 5, 6].map(camp => ({ id: camp, camp })),
    ],
    roleTrain: [{ genius: EGeniusType.YI, qualityLevel: 1, strengThen: 15_000, shenFa: 12_000 }],
    unitExp: [{ level: 11, toppedLevel: 4, toppedGrowParam: 20_000, toppedUpParam: 5000 }],
    roleSkill: [
      { id: 11, skillGroup: [11, 12, 13] },
      {
        id: 21,
        attrAdd: [
          { id: Attr.BLOOD, coefficient: 3 },
          { id: Attr.CURE_ADD_PC, coefficient: 3 },
        ],
        attrAddAbsolute: [speed(7)],
      },
      { id: 31, type: ESpellType.FIGHT_ATTRIBUTES, attrAddAbsolute: life(500) },
    ],
    roleSpellAttribute: [{ level: 1, attrAdd1: 10 }],
    attribute: [
      { id: Attr.BLOOD, power: 5000 },
      { id: Attr.FORCE, power: 20_000 },
      { id: Attr.AGILITY, power: 10_000 },
      ...[Attr.DODGE_PC, Attr.FINAL_HURT_ADD_PC, Attr.BLOOD_PERCE_PERCENT].map(id => ({ id, percent: true })),
    ],
    campAttribute: [
      campRow(1, 3, 0),
      campRow(2, 3, 2),
      campRow(3, 4, 0),
      campRow(4, 3, 3),
      { id: 101, type: ECampAttributeType.EMPEROR, samecamp: 1, attribute: life(100) },
    ],
    item: [{ id: 1, roleEquip: { baseAttribute: life(10), intensifyId: 5 } }],
    roleEquipIntensify: [0, 1, 2].map(level => ({ intensifyId: 5, level, attribute: life(level + 1) })),
    roleEquipSuit: [1, 3].map((enhanceLevel, i) => ({ id: i + 1, enhanceLevel, attributes: life(1000 * (i + 1)) })),
    roleWeapon: {
      weaponList: [{ weaponID: 1, roleID: HERO }],
      levelList: [0, 1].map(level => ({
        weaponID: 1,
        level,
        attrbute: life(5),
        serverSkillId: '21|0',
        replaceSkillId: '11_61|0_5',
      })),
    },
  },
});
const hero = tables.roleTpl.getRoleTpl(HERO)!;

test.each([
  ['no growth at level 1, and no factor without a train row', 1, 2, 1000, 100],
  ['agility has a factor of its own', 3, 3, 1800, 144],
  ['topping leaves agility alone', 11, 3, 5100, 240],
])('base attributes: %s', (_, level, quality, blood, agility) => {
  expect([...baseAttributes(tables, hero, { id: HERO, level, quality })]).toEqual([
    [Attr.BLOOD, blood],
    [Attr.AGILITY, agility],
  ]);
});

test('skills add attributes unless they are locked or act in fights only', () => {
  const added = (skillId: number, level: number) => [...skillAttributes(tables, [{ skillId, level }])];
  expect(added(21, 1)).toEqual([
    [Attr.BLOOD, 30],
    [Attr.AGILITY, 7],
  ]);
  expect(added(21, 0)).toEqual([]);
  expect(added(31, 1)).toEqual([]);
});

test('skills unlock step by step, and their companions follow', () => {
  const levelsAt = (level: number) => skillsAt(tables, hero, level).map(skill => `${skill.skillId}/${skill.level}`);
  expect([10, 11, 41, 999].map(levelsAt)).toEqual([
    ['11/1', '21/0'],
    ['11/1', '21/1'],
    ['12/2', '21/1'],
    ['13/3', '21/1'],
  ]);
  expect(fightSkills(tables, hero, 41).passiveSkillList.map(skill => skill.skillId)).toEqual([92, 21]);
  expect(fightSkills(tables, hero, 0)).toEqual({ mainSkill: undefined, passiveSkillList: [] });
});

test('shown values round; the power takes real values and ignores agility', () => {
  const sums = sumOf([
    [Attr.BLOOD, 1001],
    [Attr.BLOOD_PERCE_PERCENT, 50],
    [Attr.DODGE_PC, 1500],
    [Attr.FORCE, 100],
    [Attr.FINAL_HURT_ADD_PC, 2000],
    [Attr.AGILITY, 9999],
  ]);
  expect(shownValue(sums, Attr.BLOOD)).toBe(1006);
  expect(powerOf(tables, sums)).toBe(Math.floor(1006.005 * 0.5 * 1.15 + 100 * 2 * 1.1));
  expect(powerOf(tables, sumOf())).toBe(0);
});

describe('camps', () => {
  test.each([
    [[1, 1, 2, 2], 0, 0],
    [[1, 1, 1, 2, 999], 1, 0],
    [[1, 1, 5, 2, 2], 2, 0],
    [[1, 1, 1, 5, 6], 3, 1],
    [[1, 1, 1, 2, 2, 5], 4, 0],
    [[5, 5, 5, 6, 6, 6], 0, 3],
  ])('%j activate row %i with %i emperors', (roleIds, normal, emperor) => {
    expect(campAddition(tables, roleIds)).toEqual({ normal, emperor });
  });

  test('the bonus of emperors comes on top', () => {
    expect(campBonus(tables, [1, 1, 1, 6]).get(Attr.BLOOD)).toBe(101);
  });

  test('groups match their members from either side', () => {
    expect(isEquallyCamp(Camp.ZEN, Camp.FOUR_SERIES)).toBe(true);
    expect(isEquallyCamp(Camp.NONE, Camp.FAIRY)).toBe(true);
    expect(isEquallyCamp(Camp.FOUR_SERIES, Camp.FAIRY)).toBe(false);
  });
});

test('a piece adds the hardening row below its level, and only the suit in force counts', () => {
  const worn = (...levels: number[]) => levels.map(level => ({ id: 1, level }));
  const suitIds = (...levels: number[]) => suitRows(tables, worn(...levels)).map(row => row?.id());
  expect(worn(0, 1, 3).map(piece => pieceBase(tables, piece).get(Attr.BLOOD))).toEqual([10, 11, 13]);
  expect(suitIds(3, 3, 3)).toEqual([undefined, 1]);
  expect(suitIds(3, 3, 3, 1)).toEqual([1, 2]);
  expect(suitIds(3, 3, 3, 3)).toEqual([2, undefined]);
  expect(wornAttributes(tables, worn(3, 3, 3, 3)).get(Attr.BLOOD)).toBe(4 * 13 + 2000);
});

test('a weapon gives skills from level 0, and attributes from level 1', () => {
  const skills = [{ skillId: 21, level: 1 }];
  expect(weaponBonus(tables, 1, 0)).toEqual({ attributes: [], skills, replacements: [[11, 61]] });
  expect(weaponBonus(tables, 1, 1).attributes).toEqual([[Attr.BLOOD, 5]]);
});
