import type { Rows } from '#content/compiler/Feature';
import { resource, rounded, series } from '#content/write';
import { EHeadResType as Res } from '#enums';

/** Places have a price from here on. */
const FirstPriced = 3;
const Places = 60;
/** One coin is worth so many stones. */
const StonesPerCoin = 2;

const coinsFor = (pos: number) => rounded(40 * 1.06 ** (pos - FirstPriced) * (pos - 2));

export const slotPrices: Rows<'preachArea'> = series(FirstPriced, Places, pos => ({
  id: pos,
  pos,
  goodsConsume: [resource(Res.CHUAN_DAO_PING_COIN, coinsFor(pos))],
  resConsume: [resource(Res.LING_SHI, StonesPerCoin * coinsFor(pos))],
}));
