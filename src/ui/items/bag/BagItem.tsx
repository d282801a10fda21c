import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Box, Component, Nested, type Node, prefab } from '#engine';
import { EHeadResType } from '#enums';
import { Badge } from '#ui/kit/look';
import type { BagItem as BagEntry } from '../Goods';
import { type BaseItem, baseItem, ICON_SIZE } from '../icon';

const SCALE = 0.85;

/** What a cell shows. It is worked out for the cells in view alone, so that a full bag opens as fast as an empty one. */
export class BagListData {
  constructor(readonly itemInfo: BagEntry) {}

  get isRed(): boolean {
    return dal.redPoint.redPointBag.checkBagItemRedPoint(this.itemInfo.itemId);
  }

  get ItemIconData(): ItemIconParamsInfo {
    const { itemId, amount, instanceId } = this.itemInfo;
    const destinyGridInfo = dal.destinyGrid.getDestinyGridInfo(instanceId);
    return new ItemIconParamsInfo(EHeadResType.GOODS, itemId, amount, {
      scale: SCALE,
      ...(destinyGridInfo?.id === itemId && { level: destinyGridInfo.level }),
      roleEquipOptions: { roleEquipInfo: dal.roleEquip.getRoleEquipInfo(instanceId), showHead: true },
      roleDestinyGridOptions: { destinyGridInfo, showHead: true },
    });
  }
}

export class BagItem extends Component {
  itemIcon!: BaseItem;
  red!: Node;

  updateItemData(data: BagListData): void {
    this.red.active = data.isRed;
    this.itemIcon.init(data.ItemIconData);
  }
}

const SIDE = Math.round(ICON_SIZE * SCALE);
/** Room for the dot, which hangs over the corner. */
const MARGIN = 7;

export const bagItem = prefab(BagItem, f => (
  <Box width={SIDE + 2 * MARGIN} height={SIDE + 2 * MARGIN}>
    <Nested of={baseItem} bind={f.itemIcon} />
    <Badge name="dot" bindNode={f.red} right={0} top={0} active={false} />
  </Box>
));
