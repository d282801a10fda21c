import type { Rows } from '#content/compiler/Feature';
import { firstId } from '#content/ids';
import { series } from '#content/write';
import { EAttributeType as Attr, ECampType as Camp, EQualityType as Quality } from '#enums';
import { lastTier, places } from './tiers';

/** The grades of entries, the lowest first, as their seals show them. */
export const entryGrades = '丁丙乙甲天圣';

/** How likely each of these grades is, where the piece can have all of them. */
export const entryWeights = [36, 28, 19, 10, 5, 2] as const;

/** The fine washing brings no entry below this grade. */
export const LowestOfFineWash = 3;

/** What an entry of the lowest grade gives; each grade adds as much again. */
const entries: readonly (readonly [Attr, number])[] = [
  [Attr.BLOOD_PERCE_PERCENT, 60],
  [Attr.FORCE_PERCE_PERCENT, 50],
  [Attr.DEFENCE_PERCE_PERCENT, 70],
  [Attr.CRITICAL_PC, 60],
  [Attr.RESIST_CRITICAL_PC, 70],
  [Attr.ANTI_HURT_PASS_PC, 60],
  [Attr.DODGE_PC, 45],
  [Attr.CRITICAL_HURT_ADD_PC, 120],
  [Attr.CRITICAL_HURT_REDUCE_PC, 120],
  [Attr.CURE_ADD_PC, 90],
  [Attr.PVE_HURT_ADD_PC, 60],
  [Attr.PVP_HURT_REDUCE_PC, 50],
];

export const roleEquipAttribute: Rows<'roleEquipAttribute'> = entries.flatMap(([id, value], i) =>
  series(1, entryWeights.length, quality => ({
    id: firstId.equip + 10 * (i + 1) + quality,
    quality,
    attribute: { id, value: value * quality },
  })),
);

/** What a school engraves on equipment that can bear it. */
const engravings: Readonly<Partial<Record<Camp, readonly (readonly [Attr, number])[]>>> = {
  [Camp.WARRIOR]: [
    [Attr.FORCE_PERCE_PERCENT, 100],
    [Attr.BASIC_ATTACK_HURT_ADD_PC, 150],
  ],
  [Camp.ZEN]: [
    [Attr.BLOOD_PERCE_PERCENT, 120],
    [Attr.FINAL_HURT_REDUCE_PC, 80],
  ],
  [Camp.TAOISM]: [
    [Attr.MAIN_SKILL_HURT_ADD_PC, 150],
    [Attr.HARMFUL_BUFF_HIT_PC, 150],
  ],
  [Camp.CONFUCIANIST]: [
    [Attr.RESIST_HARMFUL_BUFF_PC, 180],
    [Attr.CURE_SUFFER_ADD_PC, 150],
  ],
};

export const roleEquipCamp: Rows<'roleEquipCamp'> = Object.entries(engravings).flatMap(([camp, gains]) =>
  series(Quality.XIANREN, lastTier, quality => ({
    camp: Number(camp),
    quality,
    attributes: gains.map(([id, value]) => ({ id, value: value * (quality - Quality.XIANREN + 1) })),
  })),
);

/** All four pieces hardened alike. */
const levels = [3, 6, 9, 12, 15];

export const roleEquipSuit: Rows<'roleEquipSuit'> = levels.map((enhanceLevel, i) => ({
  id: i + 1,
  enhanceLevel,
  level: i + 1,
  attributes: [Attr.BLOOD_PERCE_PERCENT, Attr.FORCE_PERCE_PERCENT, Attr.DEFENCE_PERCE_PERCENT].map(id => ({
    id,
    value: 150 * (i + 1),
  })),
}));

/** The name goes before that of the equipment. */
const resonances: readonly (readonly [name: string, Attr, number])[] = [
  ['嗜战·', Attr.FINAL_HURT_ADD_PC, 200],
  ['守拙·', Attr.FINAL_HURT_REDUCE_PC, 200],
  ['见血·', Attr.CRITICAL_PC, 400],
  ['不折·', Attr.RESIST_CRITICAL_PC, 500],
  ['饮露·', Attr.BLOOD_SUCKING_PC, 250],
  ['仁心·', Attr.CURE_ADD_PC, 500],
  ['随风·', Attr.DODGE_PC, 300],
  ['降妖·', Attr.PVE_HURT_ADD_PC, 400],
  ['斗法·', Attr.PVP_HURT_ADD_PC, 300],
];

export const roleEquipResonance: Rows<'roleEquipResonance'> = resonances.map(([name, id, value], i) => ({
  id: i + 1,
  name,
  attributes: [{ id, value }],
}));

/** The level of a role at which each place opens. */
const LevelReached = 1;
const openAt = [1, 8, 15, 25];

export const rolePosOpen: Rows<'rolePosOpen'> = places.map((pos, i) => ({
  pos,
  conditionType: LevelReached,
  conditionAmount: openAt[i],
}));
