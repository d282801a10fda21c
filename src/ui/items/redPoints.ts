import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EItemType, EPropType } from '#enums';
import { RedPointCompBase } from '../redpoint/RedPointCompBase';
import type { UsableEntry } from './Goods';

/** The one item that is marked for its state and not for its count. */
const MARKED_ITEM = 900;

/** "redPointBag" for everything that can be used, "redPointBag-debris" for pieces alone. */
export class RedPointBag extends RedPointCompBase {
  checkBagItemRedPoint(itemId: number, debris = false): boolean {
    const entry = dal.goods.getBagItemsCanUse(debris).find(({ id }) => id === itemId);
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
  const prop = item?.prop();
  if (!item || !prop) return false;
  if (item.type() === EItemType.EQUIP_PIECE) return num >= prop.provideExp();
  if (prop.usable() === 0) return false;
  if (item.type() === EItemType.ROLE_SOUL) return summonsRole(prop, num);
  return id === MARKED_ITEM && !debris && !status;
}

function summonsRole(soul: tpl.PropTpl, count: number): boolean {
  if (soul.subType() === EPropType.TYPE_2) return count >= soul.provideExp();
  if (soul.subType() !== EPropType.TYPE_1) return false;
  const role = dal.tploader.roleTpl.getRoleTpl(soul.usable());
  return role !== null && count >= role.mergeCardNum();
}
