import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { ECampType, type EQualityType } from '#enums';

/** What fills an entry of a rise: `subType` of its row. */
export enum ERiseMaterial {
  SAME_ROLE = 0,
  /** Of the role's camp, or of none. */
  SPIRIT_BODY = 1,
  SAME_CAMP = 2,
}

/** From this VIP level on everybody may raise several roles at once. */
export const QUICK_RISE_VIP = 5;

/** A role or a unit of a spirit body, as it is offered for a rise. */
export interface Material {
  /** Of the role's row or of the item. */
  readonly id: number;
  readonly camp: ECampType;
  readonly quality: EQualityType;
  readonly isSpiritBody: boolean;
}

/** What the next quality takes of a role that stands at this one; nothing at the top. */
export const riseCosts = (tables: TableSet, row: tpl.RoleTpl, quality: EQualityType): tpl.TalentConsumeInfo[] =>
  elements(tables.roleTalentTpl.getRoleTalentTplByRoleInfo({ tpl: row, info: { quality } }), 'cardNum');

export const spiritBodyMaterial = (item: tpl.ItemTpl): Material => ({
  id: item.id(),
  camp: item.spiritBody()?.subType() ?? ECampType.NONE,
  quality: item.quality(),
  isSpiritBody: true,
});

export function fits(cost: tpl.TalentConsumeInfo, main: Material, material: Material): boolean {
  if (material.quality !== cost.quality()) return false;
  if (cost.subType() === ERiseMaterial.SPIRIT_BODY) {
    return material.isSpiritBody && (material.camp === main.camp || material.camp === ECampType.NONE);
  }
  if (material.isSpiritBody) return false;
  return cost.subType() === ERiseMaterial.SAME_ROLE ? material.id === main.id : material.camp === main.camp;
}
