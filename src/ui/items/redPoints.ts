import { dal } from '#core/dal';
import { KnownItem } from '#enums';
import { RedPointCompBase } from '../redpoint/RedPointCompBase';
import type { UsableEntry } from './Goods';
import { isFullSet, isPieces } from './itemUse';

/** "redPointBag" for everything that can be used, "redPointBag-debris" for pieces alone. */
export class RedPointBag extends RedPointCompBase {
  checkBagItemRedPoint(itemId: number, debris = false): boolean {
    const entry = dal.goods.usableEntry(itemId, debris);
    return entry !== undefined && isReady(entry, debris);
  }

  protected override onInitRedPoint(): void {
    const namesTab = this.typeStrList.length === 2;
    const debris = namesTab && this.typeStrList[1] === 'debris';
    if (namesTab && !debris) return;
    if (dal.goods.getBagItemsCanUse(debris).some(entry => isReady(entry, debris))) this.callRedPoint();
  }
}

function isReady({ id, num, status }: UsableEntry, debris: boolean): boolean {
  const item = dal.tploader.itemTpl.getItem(id);
  if (!item) return false;
  return isPieces(item) ? isFullSet(dal.tploader, item, num) : id === KnownItem.MARKED_ITEM && !debris && !status;
}
