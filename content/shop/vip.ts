import { EnumVipBenefitCode as Code, EHeadResType as Res } from '#enums';
import type { Rows } from '../compiler/Feature';
import { Item } from '../ids';
import { goods, resource, rounded, series } from '../write';

const Highest = 12;
const HOUR = 60 * 60;

/** What each level brings, and how the player reads it. */
const benefits: readonly (readonly [
  code: Code,
  amount: (level: number) => number,
  words: (amount: number) => string,
])[] = [
  [Code.Type1001, level => level * HOUR, seconds => `历练时长上限增加${seconds / HOUR}小时`],
  [Code.Type1009, level => 300 * level, share => `历练所得增加${share / 100}%`],
  [Code.Type1003, level => Math.ceil(level / 2), times => `每日可多购买${times}次快速历练`],
  [Code.Type1202, level => Math.floor(level / 3), times => `每日可多购买${times}次论剑`],
  [Code.Type3303, level => Math.ceil(level / 2), times => `每日可多用${times}次点金手`],
  [Code.Type3304, level => 500 * level, share => `点金手所得增加${share / 100}%`],
];

const scoreFor = (level: number) => (level === 0 ? 0 : rounded(30 * 2.1 ** level));

const wordsAt = (level: number) =>
  level === 0
    ? '初登仙籍'
    : benefits
        .filter(([, amount]) => amount(level) > 0)
        .map(([, amount, words]) => words(amount(level)))
        .join('\n');

const giftAt = (level: number) =>
  level === 0 ? [] : [goods(Item.RECRUIT_TICKET, 2 * level), resource(Res.LING_SHI, 100 * level)];

export const vipReward: Rows<'vipReward'> = series(0, Highest, level => ({
  id: level,
  recharge: scoreFor(level),
  privilge: wordsAt(level),
  reward: giftAt(level),
}));

export const vip: Rows<'vip'> = series(0, Highest, level => ({
  id: level,
  recharge: scoreFor(level),
  privilege: wordsAt(level),
  reward: giftAt(level),
}));

export const vipRule: Rows<'vipRule'> = series(1, Highest, level =>
  benefits.map(([benefitCode, amount]) => ({ vipLevel: level, benefitCode, benefitValue: amount(level) })),
).flat();
