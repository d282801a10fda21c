import { itemPicture } from '#art/things/itemPicture';
import { suitSigns } from '#art/things/suits';
import type { Rows } from '#content/compiler/Feature';
import { destinyGridId, Item } from '#content/ids';
import { goods, resource, rounded, series } from '#content/write';
import { EItemType, EHeadResType as Res } from '#enums';
import { mainAttribute } from './attributes';
import { suits } from './suits';
import { HighestLevel, tiers } from './tiers';

/** A fate has six hours; each grid is one of them. */
// biome-ignore format: one hour a line reads better
const hours = [
  ['子时', '命格的开头。那时你睡着了，它没有。'],
  ['寅时', '天快亮的那一段，容易做出改变一生的决定，比如起床。'],
  ['辰时', '早饭吃得好不好，写在这一格里。'],
  ['午时', '影子最短的时候，最难骗人。'],
  ['申时', '该回头的时候。多数人只回头看了一眼。'],
  ['戌时', '点灯的时辰。灯亮着，这一格就亮着。'],
] as const;

const FirstAwakening = 4;
const Awakenings = 3;
const AwakeningShare = 1500;
/** Chance of an awakening, in 1/10000. The window shows none, so an awakening never fails. */
const Certain = 10_000;

const dust = (star: number) => goods(Item.DESTINY_DUST, 5 * 2 ** (star - 1));

const all = suits.flatMap((suit, i) =>
  series(1, hours.length, pos =>
    tiers.map((quality, k) => ({
      suit,
      suitId: i + 1,
      pos,
      quality,
      star: k + 1,
      id: destinyGridId(i + 1, pos, quality),
    })),
  ).flat(),
);

export const gridItems: Rows<'item'> = all.map(({ suit, suitId, pos, quality, star, id }) => ({
  id,
  name: `${suit.name}·${hours[pos - 1][0]}`,
  type: EItemType.DESTINY,
  quality,
  display: itemPicture(suitSigns[suitId - 1]),
  details: hours[pos - 1][1],
  destinyGrid: { pos, back: dust(star) },
}));

export const destinyGrid: Rows<'destinyGrid'> = all.map(({ suitId, pos, star, id }) => ({
  id,
  suitId,
  mainAttrId: mainAttribute(pos, star),
  extraAttrId: star,
  extraMaxNum: Math.min(star, 4),
  resolveId: star,
  ...(star >= FirstAwakening && {
    awakenCost: series(1, Awakenings, level => ({ level, cost: [goods(id), resource(Res.FATE, 200 * star * level)] })),
    awakenAddition: series(1, Awakenings, level => ({ level, value: AwakeningShare * level })),
    awakenWeight: series(1, Awakenings, level => `${level}_${Certain}`),
  }),
}));

/** Good grids want cores where others take coins. */
const FirstWithCores = 4;

export const destinyGridResolve: Rows<'destinyGridResolve'> = series(1, tiers.length, star =>
  series(1, HighestLevel, level => ({
    id: 100 * star + level,
    resolveId: star,
    level,
    cost1: goods(Item.DESTINY_DUST, Math.ceil((2 + star) * 1.18 ** level)),
    cost2:
      star < FirstWithCores
        ? resource(Res.COIN, rounded(2000 * star * level ** 1.5))
        : goods(Item.DESTINY_CORE, Math.ceil(level / 4) + star - FirstWithCores),
  })),
).flat();
