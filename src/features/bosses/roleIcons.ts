import type { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { roleIcon } from '#roles/views/roleIcon';
import type { Teammate } from '#ui/people/teamHeads';

/** Nothing for a role that the player no longer has. */
export function ownRoleIcon(instanceId: number, scale?: number): ItemIconParamsInfo | undefined {
  const role = dal.role.getRoleInfo(instanceId);
  return role && roleIcon(role.id, { quality: role.quality, level: role.level, scale });
}

export const ownTeam = (instanceIds: readonly number[]): Teammate[] =>
  instanceIds.flatMap(instanceId => {
    const role = dal.role.getRoleInfo(instanceId);
    return role ? { roleId: role.id, level: role.level, quality: role.quality } : [];
  });
