import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { ECampType, EQualityType, EWashType } from '#enums';

// Hardening, washing and upgrading equipment, as both sides see it.

export const QUICK_HARDENING_VIP = 6;

/** The upgrade from the one brings a resonance, that from the other a camp. */
export const RESONANCE_QUALITY = EQualityType.YUPU;
export const CAMP_QUALITY = EQualityType.XIANREN;

export const EQUIP_CAMPS: readonly ECampType[] = [
  ECampType.WARRIOR,
  ECampType.ZEN,
  ECampType.TAOISM,
  ECampType.CONFUCIANIST,
];

export const washCost = (row: tpl.RoleEquipTpl | null, type: EWashType): tpl.ConsumeInfo[] =>
  elements(row, type === EWashType.ADVANCE ? 'refresh2Cost' : 'refresh1Cost');

/** An entry that hardening has opened since the roll stays. */
export const withRoll = (entryIds: readonly number[], roll: readonly number[]): number[] => [
  ...roll,
  ...entryIds.slice(roll.length),
];
