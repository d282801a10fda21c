import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { Item } from '#content/ids';
import type { RewardItem } from '#core/text/rewards';
import { EHeadResType, EItemType, EPropType, ErrorCode } from '#enums';
import type { Content } from '../frame/Content';
import { allow, refuse } from '../frame/Refusal';
import { toThings } from './things';

/** What a player gets for using so many of an item. */
export function yieldOf(content: Content, item: tpl.ItemTpl, number: number, chosen: readonly number[]): RewardItem[] {
  if (item.type() === EItemType.FATE) return [resource(EHeadResType.FATE, item.quality() * number)];
  const prop = item.prop();
  allow(prop !== null && prop.usable() > 0 && prop.subType() !== EPropType.TYPE_7, ErrorCode.CONDITIONS_NOT_MET);
  switch (item.type()) {
    case EItemType.ROLE_SOUL:
      return prop.subType() === EPropType.TYPE_1 ? summon(content, prop, number) : anyOf(content, prop, number);
    case EItemType.EQUIP_PIECE:
      return anyOf(content, prop, number);
    case EItemType.PROP:
    case EItemType.LIMIT_PROP:
      return packOf(content, prop, number, chosen);
    case EItemType.BOX:
      if (prop.subType() === EPropType.TYPE_4) return packOf(content, prop, number, chosen);
      if (prop.subType() === EPropType.TYPE_6) return resourceBox(prop, number);
  }
  return refuse(ErrorCode.FUNCTION_NOT_OPEN);
}

const resource = (type: EHeadResType, number: number): RewardItem => ({ type, itemId: 0, number });

/** How often a use can take its pieces: they must come out even. */
function timesOf(number: number, pieces: number): number {
  const times = number / Math.max(pieces, 1);
  allow(Number.isInteger(times), ErrorCode.ERROR_PARAMETER);
  return times;
}

function summon(content: Content, prop: tpl.PropTpl, number: number): RewardItem[] {
  const role = content.roleTpl.getRoleTpl(prop.usable());
  allow(role !== null, ErrorCode.ERROR_CONFIG);
  return [{ type: EHeadResType.ROLE, itemId: role.id(), number: timesOf(number, role.mergeCardNum()) }];
}

function goodsOf(content: Content, prop: tpl.PropTpl): tpl.RewardInfo[] {
  const goods = elements(content.goodsGiftPackTpl.getGoodsGiftPackTpl(prop.usable()), 'goods');
  allow(goods.length > 0, ErrorCode.ERROR_CONFIG);
  return goods;
}

/** For each set of pieces one thing out of the pack, left to chance. */
function anyOf(content: Content, prop: tpl.PropTpl, number: number): RewardItem[] {
  const goods = goodsOf(content, prop);
  const draw = () => goods[Math.floor(Math.random() * goods.length)];
  return toThings(Array.from({ length: timesOf(number, prop.provideExp()) }, draw));
}

function packOf(content: Content, prop: tpl.PropTpl, number: number, chosen: readonly number[]): RewardItem[] {
  const goods = goodsOf(content, prop);
  const choices = content.goodsGiftPackTpl.getGoodsGiftPackTpl(prop.usable()).selectCount();
  if (choices === 0) return toThings(goods, number);
  const picked = goods.filter(one => chosen.includes(one.id()));
  allow(picked.length === choices && chosen.length === choices, ErrorCode.ERROR_PARAMETER);
  return toThings(picked, number);
}

/** `provideExp` is what one box holds. The third kind has some of all that raising a role takes. */
function resourceBox(prop: tpl.PropTpl, number: number): RewardItem[] {
  const amount = prop.provideExp() * number;
  switch (prop.usable()) {
    case 1:
      return [resource(prop.usableParam(), amount)];
    case 2:
      return [{ type: EHeadResType.GOODS, itemId: prop.usableParam(), number: amount }];
    default:
      return [
        resource(EHeadResType.COIN, amount),
        resource(EHeadResType.ROLEEXP, amount),
        { type: EHeadResType.GOODS, itemId: Item.BREAKTHROUGH_PILL, number },
      ];
  }
}
