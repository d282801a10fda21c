import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { EFunctionOpenId, EHeadResType } from '#enums';

/** What opens each page, from the first. */
export const PAGE_FUNCTIONS: readonly number[] = [
  EFunctionOpenId.EQUIP_BOSS,
  EFunctionOpenId.EQUIP_BOSS_FATE,
  1026,
  EFunctionOpenId.EQUIP_BOSS_SWORD,
];

/** The GM-VIP level from which the first pages can be swept. */
export const SWEEP_TIER = 1005;
const FIRST_FREE_PAGE = 4;

export const maySweepPage = (page: number, gmVipLevel: number): boolean =>
  page >= FIRST_FREE_PAGE || gmVipLevel >= SWEEP_TIER;

/** A page spends the energy of its first group. */
export function energyRowOf(tables: TableSet, page: number): tpl.RecoverResourceTpl | null {
  const group = tables.equipBossGroupTpl.getTplList(page).at(0);
  return group ? tables.recoverResourceTpl.getTplById(group.costEnergyId()) : null;
}

export const energyOf = (tables: TableSet, page: number): EHeadResType =>
  energyRowOf(tables, page)?.resourceType() ?? EHeadResType.NONE;

/** `progress` is the last stage that was cleared in the group. */
export const isReached = (stage: tpl.EquipBossTpl, progress: number): boolean => progress >= stage.preId();
export const isCleared = (stage: tpl.EquipBossTpl, progress: number): boolean => progress > stage.preId();
