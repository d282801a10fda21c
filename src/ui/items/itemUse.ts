import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { goods, type RewardItem, resource, roles } from '#core/text/rewards';
import { EBoxContent, EHeadResType, EItemType, EPropType, KnownItem } from '#enums';

// What using an item takes and gives. The local server goes by the same rules.

export type Tables = Pick<TableSet, 'roleTpl' | 'goodsGiftPackTpl'>;

/** Boxes that open a gift pack. */
const PACKS: readonly EPropType[] = [EPropType.GIFT_PACK, EPropType.GM_VIP_CARD, EPropType.GM_VIP_EXTENSION];

export const isPieces = (item: tpl.ItemTpl): boolean =>
  item.type() === EItemType.ROLE_SOUL || item.type() === EItemType.EQUIP_PIECE;

export function isUsable(item: tpl.ItemTpl): boolean {
  const prop = item.prop();
  return prop !== null && prop.usable() !== 0 && prop.subType() !== EPropType.NOT_USABLE;
}

const isOfOneRole = (item: tpl.ItemTpl) =>
  item.type() === EItemType.ROLE_SOUL && item.prop()?.subType() === EPropType.CERTAIN_PIECE;

/** The number of pieces in a full set; nothing for other items, and for pieces of a role that no table knows. */
function setSize({ roleTpl }: Tables, item: tpl.ItemTpl): number | undefined {
  const prop = item.prop();
  if (!prop || !isPieces(item)) return undefined;
  return isOfOneRole(item) ? roleTpl.getRoleTpl(prop.usable())?.mergeCardNum() : prop.provideExp();
}

/** How many of an item one use takes: pieces go in sets. */
export const unitsPerUse = (tables: Tables, item: tpl.ItemTpl): number => setSize(tables, item) || 1;

function summonsRole(soul: tpl.ItemTpl): boolean {
  const subType = soul.prop()?.subType();
  return isUsable(soul) && (subType === EPropType.CERTAIN_PIECE || subType === EPropType.RANDOM_PIECE);
}

/** Whether this number of pieces is enough for a role or for equipment. */
export function isFullSet(tables: Tables, item: tpl.ItemTpl, amount: number): boolean {
  if (item.type() === EItemType.ROLE_SOUL && !summonsRole(item)) return false;
  const size = setSize(tables, item);
  return size !== undefined && amount >= size;
}

/** The gift pack that an item opens, or that pieces draw from. */
export function packOf({ goodsGiftPackTpl }: Tables, item: tpl.ItemTpl): tpl.GoodsGiftPackTpl | undefined {
  const prop = item.prop();
  if (!prop || isOfOneRole(item)) return undefined;
  if (item.type() === EItemType.BOX && !PACKS.includes(prop.subType())) return undefined;
  const pack = goodsGiftPackTpl.getGoodsGiftPackTpl(prop.usable());
  return pack?.goodsLength() ? pack : undefined;
}

/** What this number of uses gives for certain: nothing where chance or the player's choice decides. */
export function certainYield(tables: Tables, item: tpl.ItemTpl, uses: number): RewardItem[] {
  const prop = item.prop();
  if (item.type() === EItemType.FATE) return [resource(EHeadResType.FATE, item.quality() * uses)];
  if (!prop) return [];
  if (isOfOneRole(item)) return [roles(prop.usable(), uses)];
  if (item.type() === EItemType.BOX && prop.subType() === EPropType.RESOURCE_BOX) return resourceBox(prop, uses);
  const pack = packOf(tables, item);
  if (!pack || isPieces(item) || pack.selectCount() > 0) return [];
  return elements(pack, 'goods').map(one => ({ type: one.type(), itemId: one.id(), number: one.num() * uses }));
}

/** `provideExp` is what one box holds. */
function resourceBox(prop: tpl.PropTpl, uses: number): RewardItem[] {
  const amount = prop.provideExp() * uses;
  if (prop.usable() === EBoxContent.RESOURCE) return [resource(prop.usableParam(), amount)];
  if (prop.usable() === EBoxContent.ITEM) return [goods(prop.usableParam(), amount)];
  return [
    resource(EHeadResType.COIN, amount),
    resource(EHeadResType.ROLEEXP, amount),
    goods(KnownItem.BREAKTHROUGH_PILL, uses),
  ];
}
