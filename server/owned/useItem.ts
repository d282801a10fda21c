import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { RewardItem } from '#core/text/rewards';
import { EHeadResType, EItemType, EPropType, ErrorCode } from '#enums';
import { certainYield, isPieces, packOf, unitsPerUse } from '#ui/items/itemUse';
import type { Content } from '../frame/Content';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { dropExpiredGoods } from './goods';
import { pay, reward, toThings } from './things';

/** Spends so many of an item and gives what they yield. `chosen` are the ids picked from a box with a choice. */
export function useItem(player: Player, itemId: number, number: number, chosen: readonly number[]): void {
  const { content } = player.server;
  const item = content.itemTpl.getItem(itemId);
  allow(item !== null && number > 0, ErrorCode.ERROR_PARAMETER);
  allow(canBeUsed(item), ErrorCode.CONDITIONS_NOT_MET);
  const uses = number / unitsPerUse(content, item);
  allow(Number.isInteger(uses), ErrorCode.ERROR_PARAMETER);
  dropExpiredGoods(player);
  pay(player, [{ type: EHeadResType.GOODS, itemId, number }]);
  reward(player, yieldOf(content, item, uses, chosen));
}

function canBeUsed(item: tpl.ItemTpl): boolean {
  const prop = item.prop();
  return item.type() === EItemType.FATE || (prop !== null && prop.usable() > 0 && prop.subType() !== EPropType.TYPE_7);
}

function yieldOf(content: Content, item: tpl.ItemTpl, uses: number, chosen: readonly number[]): RewardItem[] {
  const certain = certainYield(content, item, uses);
  if (certain.length > 0) return certain;
  const pack = packOf(content, item);
  allow(pack !== undefined, ErrorCode.FUNCTION_NOT_OPEN);
  const goods = elements(pack, 'goods');
  if (isPieces(item)) return toThings(Array.from({ length: uses }, () => anyOf(goods)));
  const picked = goods.filter(one => chosen.includes(one.id()));
  allow(picked.length === pack.selectCount() && chosen.length === picked.length, ErrorCode.ERROR_PARAMETER);
  return toThings(picked, uses);
}

const anyOf = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)];
