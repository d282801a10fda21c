import { dal } from '#core/dal';
import { Box, prefab } from '#engine';
import { ECampType, type EOutlineType } from '#enums';
import type { RoleInfo } from '#roles/records';
import { roleIcon } from '#roles/views/roleIcon';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';

const SCALE = 0.75;

function byStanding(a: RoleInfo, b: RoleInfo): number {
  if (a.quality === b.quality) return b.level - a.level;
  return a.level === b.level ? b.power - a.power : b.quality - a.quality;
}

export const rolesOfJob = (job: EOutlineType): RoleInfo[] =>
  dal.role.getRoleList(ECampType.NONE, job, true).sort(byStanding);

/** A role that the chosen profession's holes strengthen. */
export class ZongMenXianZuBiYouListItem extends ListViewItem<RoleInfo> {
  icon!: ItemIcon;

  override OnInitItem(roles: readonly RoleInfo[]): void {
    const { id, quality, level } = roles[this._index];
    this.icon.updateView(roleIcon(id, { scale: SCALE, quality, level }));
  }
}

export const blessedRole = prefab(ZongMenXianZuBiYouListItem, f => (
  <Box width={88} height={88}>
    <Icon bind={f.icon} scale={SCALE} />
  </Box>
));
