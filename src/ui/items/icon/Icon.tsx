import type { ItemIconParamsInfo } from '#config/values';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Nested, type Node, type NodeProps, type Ref } from '#engine';
import { ItemIcon, itemIcon } from './ItemIcon';
import { ICON_SIZE } from './parts';

/** An icon in a layout. `scale` holds for records that name none. */
export const Icon = ({ scale = 1, ...props }: NodeProps & { bind?: Ref<ItemIcon> }) => (
  <Nested of={itemIcon} set={{ defaultScale: scale }} width={ICON_SIZE * scale} height={ICON_SIZE * scale} {...props} />
);

/** Gives a row or grid one icon for each record; those that it has are used again. */
export function updateItemIconList(container: Node, records: readonly ItemIconParamsInfo[]): void {
  UpdateLayoutItemList(container, itemIcon, records, (node, record) => node.getComponent(ItemIcon)!.updateView(record));
}
