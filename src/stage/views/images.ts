import { dal } from '#core/dal';

/** The role of the keeper of the lamps. */
export const KEEPER = 20001;

/** The number of a role's pictures and figure. */
export const imageOfRole = (roleId: number): number => dal.tploader.roleTpl.getRoleTpl(roleId)?.image() ?? roleId;

/** An enemy looks like its role, unless its row says otherwise. */
export function imageOfNpc(npcId: number): number {
  const npc = dal.tploader.npcInstance.getTpl(npcId);
  return npc.image() || imageOfRole(npc.roleId());
}
