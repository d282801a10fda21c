import type { ItemIconParamsInfo } from '#config/values';
import { Box, Nested, prefab } from '#engine';
import { type BaseItem, baseItem, ICON_SIZE } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';

/** One reward in a list. */
export class ListPrizeItem extends ListViewItem<ItemIconParamsInfo> {
  item!: BaseItem;

  override OnInitItem(prizes: readonly ItemIconParamsInfo[]): void {
    this.item.init(prizes[this._index]);
  }
}

export const listPrizeItem = prefab(ListPrizeItem, f => (
  <Box width={ICON_SIZE} height={ICON_SIZE}>
    <Nested of={baseItem} bind={f.item} />
  </Box>
));
