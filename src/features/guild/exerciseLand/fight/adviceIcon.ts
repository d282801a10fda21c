import type { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { ECampType, EOutlineType } from '#enums';
import type { RoleInfo } from '#roles/records';
import { roleIcon } from '#roles/views/roleIcon';

/** The strongest that the player has of a row. */
export const bestCopyOf = (roleId: number): RoleInfo | undefined =>
  dal.role.getRoleList(ECampType.NONE, EOutlineType.NONE, true).find(({ id }) => id === roleId);

/** A recommended role, as the player has it if he does. */
export function adviceIcon(roleId: number, scale: number): ItemIconParamsInfo {
  const own = bestCopyOf(roleId);
  return roleIcon(roleId, { scale, canTouch: true, ...(own && { quality: own.quality, level: own.level }) });
}
