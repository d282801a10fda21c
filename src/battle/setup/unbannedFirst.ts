import { dal } from '#core/dal';
import type { RoleInfo } from '#roles/records';
import type { RoleFilter } from './FightType';

/** The own roles for a mode that uses them up: those that may still fight first, then the strongest. */
export function unbannedFirst([camp, outline]: RoleFilter, banList: readonly number[]): RoleInfo[] {
  const isBanned = ({ instanceId }: RoleInfo) => Number(banList.includes(instanceId));
  return dal.role
    .getRoleList(camp, outline)
    .sort(
      (a, b) =>
        isBanned(a) - isBanned(b) ||
        b.level - a.level ||
        b.quality - a.quality ||
        b.power - a.power ||
        a.camp - b.camp ||
        a.id - b.id ||
        a.instanceId - b.instanceId,
    );
}
