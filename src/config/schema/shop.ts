import type { EFunctionOpenType, EHeadResType, EShopType } from '#enums';
import { bool, dict, enum16, enumU32, list, listOf, table, text, textId, uint32 } from './codec';

export class ShopTpl extends table('ShopTpl', {
  id: enumU32<EShopType>(),
  name: textId,
  /** Hours between two refreshes. */
  flushCycle: uint32,
  /** Price of each refresh of the day: `kind_id_amount` joined by `|`. */
  flushPrice: text,
  /** Free refreshes a day. */
  flushNum: uint32,
  /** Refreshes a day in all. */
  flushMax: uint32,
  showResType: enum16<EHeadResType>(),
  showResType2: enum16<EHeadResType>(),
  openType: enum16<EFunctionOpenType>(),
  openCondition: uint32,
  shopIcon: text,
  /** Among the shops of a tab. */
  sort: uint32,
  /** Tab of the shop window; 0 for a shop with a window of its own. */
  showType: uint32,
  /** Caption of the tab; 0 leaves it to the other shops. */
  titleName: textId,
  /** Function that must be open. */
  openId: uint32,
}) {}

export class ShopDict extends table('ShopDict', {
  keys: list(uint32),
  values: listOf(() => ShopTpl),
}) {}

export class ShopGoodsTpl extends table('ShopGoodsTpl', {
  id: uint32,
  shopId: uint32,
  resType: enum16<EHeadResType>(),
  resId: uint32,
  resNum: uint32,
  goodsType: enum16<EHeadResType>(),
  goodsId: uint32,
  goodsNum: uint32,
  goodsPos: uint32,
  /** Purchases before it is sold out; 0 is always sold out. */
  buyNum: uint32,
  /** 1 stage, 2 climb layer, 4 guild level; others never lock. */
  unlockType: uint32,
  unlockStage: uint32,
  /** Not 0 marks a good of the season. */
  season: uint32,
  /** First stage that offers it; for `stageType` 7 the first day since registration. */
  beginStage: uint32,
  /** Last stage that offers it. */
  endStage: uint32,
  stageType: uint32,
  /** Share taken off in 1/10000, up to the first `_`. */
  discountStr: text,
  /** Its purchases count for life: no refresh brings it back. */
  lifetime: bool,
}) {}

export class ShopGoodsDict extends dict('ShopGoodsDict', () => ShopGoodsTpl) {}
