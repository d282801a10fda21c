import type { tpl } from '#config/schema';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import type { Vec2 } from '#engine';
import { EEquipOperateType, EHeadResType, EItemType } from '#enums';
import { Alert } from '#ui/kit/alert';
import type { BagItem } from '../Goods';
import { isUsable } from '../itemUse';
import { DestinyGridTips } from '../tips/DestinyGridTips';
import { openEquipInfo } from '../tips/equip/openEquipInfo';
import { NormalItemTips } from '../tips/NormalItemTips';
import { ItemUseTips } from '../tips/use/ItemUseTips';

function hasUseTips(item: tpl.ItemTpl): boolean {
  switch (item.type()) {
    case EItemType.PROP:
    case EItemType.ROLE_SOUL:
    case EItemType.BOX:
    case EItemType.EQUIP_PIECE:
      return isUsable(item);
    case EItemType.LIMIT_PROP:
      return Boolean(item.prop()?.usable());
    case EItemType.PJ_DOG:
      return Boolean(item.spiritBody()?.usable());
    default:
      return item.type() === EItemType.FATE;
  }
}

/** Opens what suits an entry of the bag; `pos` is its cell's place on the screen. */
export function openEntry({ itemId, amount, instanceId, tpl }: BagItem, pos: Vec2): void {
  const itemData = new ItemIconParamsInfo(EHeadResType.GOODS, itemId, amount, { scale: 0.8 });
  if (tpl.type() === EItemType.ROLE_EQUIP) openEquipment(instanceId);
  else if (tpl.type() === EItemType.DESTINY) openGrid(instanceId);
  else if (hasUseTips(tpl)) ItemUseTips.openItemUseTips(itemData);
  else NormalItemTips.open({ itemData, pos, showGain: false });
}

function openGrid(instanceId: number): void {
  const destinyGridInfo = dal.destinyGrid.getDestinyGridInfo(instanceId);
  if (destinyGridInfo) DestinyGridTips.show({ destinyGridInfo });
}

function openEquipment(instanceId: number): void {
  const equipInfo = dal.goods.equipInBagByInstanceId(instanceId);
  if (equipInfo) openEquipInfo(equipInfo, EEquipOperateType.DECOMPOSE);
  else Alert.show(Locale('bag.faultyEquipment'));
}
