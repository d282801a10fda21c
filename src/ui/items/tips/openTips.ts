import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EItemType } from '#enums';
import type { TipsRequest } from '../TipsRequest';
import { DestinyGridTips } from './DestinyGridTips';
import { EquipTips } from './equip/EquipTips';
import { NormalItemTips } from './NormalItemTips';

// The goods model loads this file when the first tips are asked for.

export { ItemGainWaysTips } from './ItemGainWaysTips';
export { ItemUseTips } from './use/ItemUseTips';

/** A grid as it would come: at the first level, without extras. */
const previewOf = (item: tpl.ItemTpl) => ({
  id: item.id(),
  instanceId: 0,
  roleId: 0,
  level: 1,
  awakenLevel: 0,
  quality: item.quality(),
  mainId: dal.tploader.destinyGridTpl.getDestinyGridTpl(item.id()).mainAttrId(),
  extraAttrIds: [],
  isStrategy: true,
});

/** What a tap on an icon opens, by the kind of its item. */
export function openIconTips(request: TipsRequest): void {
  const item = request.itemData.toItem;
  if (item?.type() === EItemType.ROLE_EQUIP) EquipTips.openEquipTips(request);
  else if (item?.type() === EItemType.DESTINY) DestinyGridTips.show({ destinyGridInfo: previewOf(item) });
  else NormalItemTips.open(request);
}
