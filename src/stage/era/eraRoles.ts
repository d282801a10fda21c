import { gaugesOf } from '#battle/rules/wounds';
import { shownRole } from '#battle/setup/npcRoles';
import { dal } from '#core/dal';
import type { EraRoleState } from '#protocol/eraV2';
import type { SupportRole } from '#roles/list/RoleHeadSupportItems';
import { RoleInfo } from '#roles/records';

/** A role that a stranger offers. */
export interface AssistRole extends SupportRole {
  /** Of its npc row. */
  readonly instanceId: number;
}

/** Nothing for an npc without a row. */
export function assistRole(npcId: number): AssistRole | undefined {
  const row = dal.tploader.npcInstance.getTpl(npcId);
  if (row.id() === 0) return undefined;
  const [roleId, level, quality] = [row.roleId(), row.level(), row.quality()];
  return { instanceId: npcId, roleId, level, quality, power: shownRole({ id: roleId, level, quality }).power };
}

/** An own or a lent role with its wounds; nothing where it is neither. */
export function woundedRole({
  id: instanceId,
  tId,
  lv: level,
  quality,
  hp,
  anger,
}: EraRoleState): RoleInfo | undefined {
  const params = { roleBloodState: gaugesOf(hp, anger) };
  const own = dal.role.getRoleInfo(instanceId);
  if (own) return new RoleInfo(own.info, params);
  const id = dal.tploader.npcInstance.getTpl(tId).roleId();
  return id > 0 ? shownRole({ instanceId, id, level, quality }, params) : undefined;
}
