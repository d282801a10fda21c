import { ItemIconParamsInfo } from '#config/values';
import { Box, prefab } from '#engine';
import { EHeadResType } from '#enums';
import { ICON_SIZE, Icon, type ItemIcon } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';
import type { RoleEquipInfo } from '../records';

/** A piece of equipment in a list, with its wearer and its entries. The list may name the selected one's instance id. */
export class RoleEquipItem extends ListViewItem<RoleEquipInfo, number | undefined> {
  itemIcon!: ItemIcon;
  private _piece: RoleEquipInfo | undefined;

  /** Lasts until the cell gets an entry again. */
  set selected(isSelected: boolean) {
    this.itemIcon.roleEquipLayer.updateSelectedStatus(isSelected);
  }

  override OnInitItem(pieces: readonly RoleEquipInfo[], selectedId?: number): void {
    const piece = pieces[this._index];
    this._piece = piece;
    const roleEquipOptions = { roleEquipInfo: piece, showHead: true, showHardeningAttr: true };
    this.itemIcon.updateView(
      new ItemIconParamsInfo(EHeadResType.GOODS, piece.id, 1, { quality: piece.quality, roleEquipOptions }),
    );
    this.selected = piece.instanceId === selectedId;
  }

  override handleTouchEnd(): void {
    this.triggerCallBackParam('OnItemClick', this._piece);
  }
}

export const roleEquipItem = prefab(RoleEquipItem, f => (
  <Box width={ICON_SIZE} height={ICON_SIZE}>
    <Icon bind={f.itemIcon} />
  </Box>
));
