import { elements } from '#config/elements';
import type { TableSet } from '#config/TableSet';
import type { SkillLevel } from '#config/values';
import { EGeniusType, type EQualityType } from '#enums';
import type { TalentAttr } from './Grown';
import { skillsOf } from './skills';
import { type Amount, amountsOf } from './sums';

export const getTalentIsShow = (genius: EGeniusType): boolean => genius >= EGeniusType.JIA;

/** The quality that opens each slot, in the order of the slots. */
export const talentQualities = ({ constantTpl }: TableSet): EQualityType[] =>
  constantTpl.getConstantValueList('role.talent.quality');

/** The slots, counted from 1, that a role has opened. */
export function openSlots(tables: TableSet, genius: EGeniusType, quality: EQualityType): number[] {
  if (!getTalentIsShow(genius)) return [];
  return talentQualities(tables).flatMap((opening, i) => (quality >= opening ? [i + 1] : []));
}

/** What the attributes chosen for the slots give at their levels. */
export function talentAttributes(tables: TableSet, slots: readonly TalentAttr[]): Amount[] {
  return slots
    .filter(({ level }) => level > 0)
    .flatMap(slot => {
      const row = tables.talentLevelTpl.getTpl(slot.pos, slot.level);
      if (!row) console.warn('找不到talentLevelTpl', slot);
      return amountsOf(elements(row, 'attributes').filter((_, i) => slot.number.includes(i + 1)));
    });
}

export const talentSkills = (tables: TableSet, talentIds: readonly number[]): SkillLevel[] =>
  skillsOf(talentIds.map(id => tables.talent.getTpl(id).skillId()));
