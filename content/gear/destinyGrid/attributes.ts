import type { Rows } from '#content/compiler/Feature';
import { series } from '#content/write';
import { EAttributeType as Attr } from '#enums';
import { HighestLevel, tiers } from './tiers';

/** What the grid of each place gives with one star at level 1. */
const main: readonly (readonly [Attr, number])[] = [
  [Attr.BLOOD, 500],
  [Attr.FORCE, 110],
  [Attr.DEFENCE, 55],
  [Attr.BLOOD_PERCE_PERCENT, 100],
  [Attr.FORCE_PERCE_PERCENT, 80],
  [Attr.AGILITY_PERCE_PERCENT, 50],
];

/** What each star and each level adds, as a share of the first value. */
const StarShare = 0.8;
const LevelShare = 0.25;

export const mainAttribute = (pos: number, star: number): number => 10 * pos + star;

/** Entry k of `attr`, from 0, is for level k + 1. */
export const destinyGridMain: Rows<'destinyGridMain'> = main.flatMap(([id, first], i) =>
  series(1, tiers.length, star => ({
    id: mainAttribute(i + 1, star),
    attr: series(1, HighestLevel, level => ({
      id,
      value: Math.round(first * (1 + StarShare * (star - 1)) * (1 + LevelShare * (level - 1))),
    })),
  })),
);

/** Further attributes that a grid may have, with one star. */
const extra: readonly (readonly [Attr, number])[] = [
  [Attr.BLOOD, 300],
  [Attr.FORCE, 60],
  [Attr.DEFENCE, 30],
  [Attr.CRITICAL_PC, 50],
  [Attr.RESIST_CRITICAL_PC, 60],
  [Attr.ANTI_HURT_PASS_PC, 80],
  [Attr.DODGE_PC, 40],
  [Attr.HARMFUL_BUFF_HIT_PC, 60],
  [Attr.RESIST_HARMFUL_BUFF_PC, 60],
  [Attr.CURE_SUFFER_ADD_PC, 60],
];

/** Rows for the same number of stars form a group: `attrId` is that number. */
export const destinyGridExtra: Rows<'destinyGridExtra'> = series(1, tiers.length, star =>
  extra.map(([id, value], sort) => ({
    id: 100 * star + sort + 1,
    attrId: star,
    sort,
    attr: { id, value: value * star },
  })),
).flat();
