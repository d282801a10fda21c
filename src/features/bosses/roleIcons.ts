import type { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { roleIcon } from '#roles/views/roleIcon';

/** Nothing for a role that the player no longer has. */
export function ownRoleIcon(instanceId: number, scale?: number): ItemIconParamsInfo | undefined {
  const role = dal.role.getRoleInfo(instanceId);
  return role && roleIcon(role.id, { quality: role.quality, level: role.level, scale });
}

export const ownRoleIcons = (instanceIds: readonly number[], scale: number): ItemIconParamsInfo[] =>
  instanceIds.flatMap(id => ownRoleIcon(id, scale) ?? []);
