import { int32, int64, list, message, seconds, service } from './wire';

/** All that the player owns of one item. */
export class GoodsInfo extends message({
  itemId: int32,
  number: int64,
  /** End of a time-limited item; 0 never ends. */
  endTime: seconds,
}) {}

export class GetGoodsMsg extends message({
  /** Items that are missing have not changed. */
  infos: list(GoodsInfo),
}) {}

export class UseGoods extends message({
  itemId: int32,
  number: int32,
  /** What is taken of a choose-one box. */
  chooseIds: list(int32),
}) {}

export class GoodsService extends service('GoodsService', {
  send: {
    UseGoods: [771, UseGoods],
  },
  on: {
    GetGoodsMsg: [769, GetGoodsMsg],
    DelGoodsMsg: [770, { itemIds: list(int32) }],
  },
}) {}
