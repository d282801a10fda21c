import { EnumVipBenefitCode as Code, ECampType } from '#enums';
import type { Rows } from '../compiler/Feature';
import { campTicket, Item } from '../ids';
import { goods, HOUR, series } from '../write';

/** The score that reaches each level, from 0. A yuan brings ten. */
// biome-ignore format: a table of numbers
const scores = [
  0, 60, 300, 680, 1300, 2500, 5000, 10_000, 15_000, 20_000, 30_000, 50_000, 70_000, 100_000, 150_000, 200_000, 300_000,
];
const Highest = scores.length - 1;

/** What each level brings, and how the player reads it. */
const benefits: readonly (readonly [
  code: Code,
  amount: (level: number) => number,
  words: (amount: number) => string,
])[] = [
  [Code.IDLE_TIME, level => level * HOUR, seconds => `历练时长上限增加${seconds / HOUR}小时`],
  [Code.IDLE_GAINS, level => 300 * level, share => `历练所得增加${share / 100}%`],
  [Code.PAID_FAST_IDLES, level => Math.ceil(level / 2), times => `每日可多购买${times}次快速历练`],
  [Code.ARENA_TICKETS, level => Math.floor(level / 3), times => `每日可多购买${times}张论剑战帖`],
  [Code.GOLD_HAND_USES, level => level, times => `每日可多用${times}次点金手`],
  [Code.GOLD_HAND_COINS, level => 500 * level, share => `点金手所得增加${share / 100}%`],
  [Code.AUTO_FIGHT, () => 1, () => '自动历练不必等到4-10'],
];

const wordsAt = (level: number) =>
  level === 0
    ? '名字已记在仙籍上，墨还没干\n每日可领一次仙籍点'
    : benefits
        .filter(([, amount]) => amount(level) > 0)
        .map(([, amount, words]) => words(amount(level)))
        .join('\n');

/** Only items: the window shows no resources. */
const giftAt = (level: number) =>
  level === 0
    ? [goods(Item.BREAKTHROUGH_PILL, 2)]
    : [
        goods(Item.RECRUIT_TICKET, 2 * level),
        goods(Item.BREAKTHROUGH_PILL, 10 * level),
        goods(campTicket(ECampType.FAIRY), Math.ceil(level / 2)),
      ];

export const vipReward: Rows<'vipReward'> = series(0, Highest, level => ({
  id: level,
  recharge: scores[level],
  privilge: wordsAt(level),
  reward: giftAt(level),
}));

export const vip: Rows<'vip'> = series(0, Highest, level => ({
  id: level,
  recharge: scores[level],
  privilege: wordsAt(level),
  reward: giftAt(level),
}));

export const vipRule: Rows<'vipRule'> = series(1, Highest, level =>
  benefits.map(([benefitCode, amount]) => ({ vipLevel: level, benefitCode, benefitValue: amount(level) })),
).flat();
