import type { tpl } from '#config/schema';
import { Box, prefab } from '#engine';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';
import { roleIcon } from '../../views/roleIcon';

/** A role whose book waits to be activated or raised. */
export class RoleBookUpItemIcon extends ListViewItem<tpl.RoleTpl> {
  icon!: ItemIcon;

  override OnInitItem(rows: readonly tpl.RoleTpl[]): void {
    this.icon.updateView(roleIcon(rows[this._index].id(), { iconStatus: { canDraw: true } }));
  }

  override handleTouchEnd(): void {
    this.triggerCallBackParam('OnItemClick', this.icon.itemData);
  }
}

export const roleBookUpItemIcon = prefab(RoleBookUpItemIcon, f => (
  <Box width={88} height={88}>
    <Icon bind={f.icon} scale={0.65} />
  </Box>
));
