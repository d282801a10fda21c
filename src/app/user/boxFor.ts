/*
 * Picks from the bag a box that can yield what a cost asks for. Each item is tested against the
 * cost, and the lowest quality wins among those that pass.
 */
import type { ItemIconParamsInfo } from '#config/values';
import { EBoxContent, EHeadResType, EItemType, EPropType, KnownItem } from '#enums';
import type { BagItem } from '#ui/items/Goods';

/** Whether a box with some of each holds it. */
const isOneOfEach = ({ type, itemId }: ItemIconParamsInfo) =>
  type === EHeadResType.GOODS
    ? itemId === KnownItem.BREAKTHROUGH_PILL
    : type === EHeadResType.ROLEEXP || type === EHeadResType.COIN;

function gives({ tpl }: BagItem, cost: ItemIconParamsInfo): boolean {
  const prop = tpl.prop();
  if (tpl.type() !== EItemType.BOX || prop?.subType() !== EPropType.RESOURCE_BOX) return false;
  if (prop.usable() === EBoxContent.SOME_OF_EACH) return isOneOfEach(cost);
  const isGoods = cost.type === EHeadResType.GOODS;
  // The parameter is an item id in an item box but a resource type in a resource box, so both must
  // match.
  return (
    prop.usable() === (isGoods ? EBoxContent.ITEM : EBoxContent.RESOURCE) &&
    prop.usableParam() === (isGoods ? cost.itemId : cost.type)
  );
}

/** The plainest box in the bag that yields what a cost asks for. */
export function boxFor(cost: ItemIconParamsInfo, bag: readonly BagItem[]): BagItem | undefined {
  const [first, ...others] = bag.filter(item => gives(item, cost));
  // Qualities 3, 2, 2 give the second box: a tie keeps the earlier one. Without a match, `first`
  // is undefined and is returned.
  return others.reduce((best, box) => (box.tpl.quality() < best.tpl.quality() ? box : best), first);
}
