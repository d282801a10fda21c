import type { Rows } from '#content/compiler/Feature';
import { campTicket, Item, skyBookId, spiritBody } from '#content/ids';
import { EHeadResType as Res } from '#enums';

/** Price and the share that is still to be paid, in tenths: 8 is four fifths. */
const wares: readonly (readonly [item: number, number: number, price: number, discount: number])[] = [
  [Item.XUANYUAN_POTION, 1, 30, 10],
  [Item.XUANYUAN_POTION, 3, 72, 8],
  [Item.SKY_BOOK_INK, 5, 60, 10],
  [Item.SKY_BOOK_INK, 20, 168, 7],
  [skyBookId(104), 2, 160, 10],
  [Item.RECRUIT_TICKET, 1, 80, 10],
  [Item.RECRUIT_TICKET, 5, 320, 8],
  [Item.TALENT_DEW, 10, 90, 9],
  [Item.BREAKTHROUGH_PILL, 20, 70, 10],
  [Item.HARDENING_STONE, 40, 60, 8],
  [campTicket(5), 1, 180, 9],
  [spiritBody(0, 5), 1, 600, 10],
];

export const xuanyuanGoods: Rows<'xuanyuanGoods'> = wares.map(([goodsID, goodsNum, resNum, discount], i) => ({
  id: i + 1,
  resType: Res.XYT_COIN,
  resNum,
  goodsType: Res.GOODS,
  goodsID,
  goodsNum,
  discount,
}));
