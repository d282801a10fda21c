import type { ItemIconParamsInfo } from '#config/values';
import { EHeadResType, EItemType, EPropType } from '#enums';
import type { BagItem } from '#ui/items/Goods';

/** Values of `usable` in a box's row: what the box gives. */
enum Usable {
  RESOURCE = 1,
  GOODS = 2,
  CHOICE = 3,
}

const PILL = 30010;

/** Boxes with a choice hold these. */
const isChoice = ({ type, itemId }: ItemIconParamsInfo) =>
  type === EHeadResType.GOODS ? itemId === PILL : type === EHeadResType.ROLEEXP || type === EHeadResType.COIN;

function gives({ tpl }: BagItem, cost: ItemIconParamsInfo): boolean {
  const prop = tpl.prop();
  if (tpl.type() !== EItemType.BOX || prop?.subType() !== EPropType.RESOURCE_BOX) return false;
  if (prop.usable() === Usable.CHOICE) return isChoice(cost);
  const isGoods = cost.type === EHeadResType.GOODS;
  return (
    prop.usable() === (isGoods ? Usable.GOODS : Usable.RESOURCE) &&
    prop.usableParam() === (isGoods ? cost.itemId : cost.type)
  );
}

/** The plainest box in the bag that yields what a cost asks for. */
export function boxFor(cost: ItemIconParamsInfo, bag: readonly BagItem[]): BagItem | undefined {
  const [first, ...others] = bag.filter(item => gives(item, cost));
  return others.reduce((best, box) => (box.tpl.quality() < best.tpl.quality() ? box : best), first);
}
