/*
 * Decides whether a fighter passes the camp, outline and sex filters of a target choice; all three
 * must agree, and a filter left at NONE lets everybody through.
 */
import { ECampType, EOutlineType, ESpellTargetSexType } from '#enums';
import type { BattleCreature } from '../BattleCreature';
import type { TargetFacts } from '../skillFacts';

type Filters = Pick<TargetFacts, 'campType' | 'outlineType' | 'targetSex'>;

export function isTargetCamp({ camp }: BattleCreature, wanted: ECampType): boolean {
  switch (wanted) {
    case ECampType.NONE:
      return true;
    case ECampType.FOUR_SERIES:
      // Relies on the order of the enum's numbers: a camp inserted between WARRIOR and
      // CONFUCIANIST would count as one of the series.
      return camp >= ECampType.WARRIOR && camp <= ECampType.CONFUCIANIST;
    case ECampType.FAIRY_EMPEROR:
      return camp === ECampType.FAIRY || camp === ECampType.EMPEROR;
    default:
      return camp === wanted;
  }
}

export const isTargetOutline = ({ outline }: BattleCreature, wanted: EOutlineType) =>
  wanted === EOutlineType.NONE || outline === wanted;

export function isTargetSex(caster: BattleCreature, { sex }: BattleCreature, wanted: ESpellTargetSexType): boolean {
  if (wanted === ESpellTargetSexType.SAME_SEX) return sex === caster.sex;
  // Values other than the two named kinds do not filter. With OPPOSITE_SEX the caster itself
  // cannot pass, as its sex equals its own.
  return wanted !== ESpellTargetSexType.OPPOSITE_SEX || sex !== caster.sex;
}

/** Whether the filters of a skill, an effect or a buff entry let a fighter through. */
export const checkCampOutlineSexTarget = (caster: BattleCreature, fighter: BattleCreature, filters: Filters): boolean =>
  isTargetCamp(fighter, filters.campType) &&
  isTargetOutline(fighter, filters.outlineType) &&
  isTargetSex(caster, fighter, filters.targetSex);
