import type { RoleEquipInfo } from '#roles/records';

/** The levels that can be aimed at. */
export const RoleEquipFastHardeningSelect: readonly number[] = [3, 6, 9, 12, 15];

export const nextTarget = ({ level, maxLevel }: RoleEquipInfo): number =>
  Math.min(RoleEquipFastHardeningSelect.find(target => target > level) ?? maxLevel, maxLevel);
