import type { ItemIconOptions, ItemIconParamsInfo } from '#config/values';
import { Box, prefab } from '#engine';
import type { RoleInfo } from '#roles/records';
import { roleIcon } from '#roles/views/roleIcon';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';

export interface RoleChoice {
  readonly role: RoleInfo;
  readonly isChosen: boolean;
  choose(): void;
}

export const explorerIcon = ({ id, level, quality }: RoleInfo, options?: ItemIconOptions): ItemIconParamsInfo =>
  roleIcon(id, { level, quality, ...options });

export class SYDTSecretAreaRoleItems extends ListViewItem<RoleChoice> {
  icon!: ItemIcon;

  override OnInitItem(choices: readonly RoleChoice[]): void {
    const { role, isChosen, choose } = choices[this._index];
    this.icon.updateView(explorerIcon(role, { iconStatus: { hadDraw: isChosen }, customTouch: choose }));
  }
}

export const roleItem = prefab(SYDTSecretAreaRoleItems, f => (
  <Box width={90} height={92}>
    <Icon bind={f.icon} scale={0.75} />
  </Box>
));
