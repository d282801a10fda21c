import { dal } from '#core/dal';
import { EQualityType, EquipOperateTabType as Tab } from '#enums';
import type { RoleEquipInfo } from '#roles/records';

export type WorkTab = Exclude<Tab, Tab.NONE>;

export const WORK_TABS: readonly WorkTab[] = [Tab.HARDENING, Tab.WASH, Tab.Awakening, Tab.Upgrade];

const canBeWorked: Readonly<Record<WorkTab, (piece: RoleEquipInfo) => boolean>> = {
  [Tab.HARDENING]: piece => piece.getEquipCanStrength(),
  [Tab.WASH]: piece => piece.getEquipIntensiyArr() !== undefined,
  [Tab.Awakening]: piece => piece.getEquipCanAwaken(),
  [Tab.Upgrade]: piece => piece.getEquipCanStep(),
};

/** The pieces of a role that a tab's arrows go through. */
export const piecesOfTab = (tab: WorkTab, roleId: number): RoleEquipInfo[] =>
  dal.roleEquip.getRoleAllEquip(roleId).filter(canBeWorked[tab]);

/** The upgrade stays at the last step too, where the resonance can still be changed. */
export function isTabShown(tab: WorkTab, piece: RoleEquipInfo): boolean {
  if (tab === Tab.Upgrade) return piece.quality >= EQualityType.YUHUA;
  return tab === Tab.HARDENING || canBeWorked[tab](piece);
}
