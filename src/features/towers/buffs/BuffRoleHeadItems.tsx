import { Box, prefab } from '#engine';
import { roleIcon } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';
import type { CommonRole } from './records';

const SCALE = 0.66;

export class BuffRoleHeadItems extends ListViewItem<CommonRole> {
  icon!: ItemIcon;

  override OnInitItem(roles: readonly CommonRole[]): void {
    const { roleID, quality, level, camp, genius } = roles[this._index];
    this.icon.updateView(roleIcon(roleID, { quality, level, scale: SCALE, roleOptions: { camp, genius } }));
  }
}

export const buffRoleHead = prefab(BuffRoleHeadItems, f => (
  <Box width={80} height={82}>
    <Icon bind={f.icon} scale={SCALE} />
  </Box>
));
