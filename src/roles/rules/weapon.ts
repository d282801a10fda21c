import { elements } from '#config/elements';
import { numberGroups, numbersOf } from '#config/numbers';
import type { TableSet } from '#config/TableSet';
import { type RewardItem, sumOfRows } from '#core/text/rewards';
import { EGeniusType, EQualityType } from '#enums';
import type { Bonus, Replacement } from './Bonus';
import { skillsOf } from './skills';
import { amountsOf } from './sums';

export const hasWeapon = (genius: EGeniusType, quality: EQualityType): boolean =>
  genius >= EGeniusType.JIA && quality >= EQualityType.YUANYING;

/** A weapon that was never raised gives its skills, but no attributes. */
export function weaponBonus({ roleWeaponTpl }: TableSet, weaponId: number, level: number): Required<Bonus> {
  const row = roleWeaponTpl.getWeaponLevelTpl(weaponId, level);
  return {
    attributes: level > 0 ? amountsOf(elements(row, 'attrbute')) : [],
    skills: skillsOf(numbersOf(row?.serverSkillId(), '|')),
    replacements: numberGroups(row?.replaceSkillId()).flatMap(([from, to]): Replacement[] =>
      from > 0 && to > 0 ? [[from, to]] : [],
    ),
  };
}

/** All that it took to raise a weapon to a level. */
export function spentOnWeapon({ roleWeaponTpl }: TableSet, weaponId: number, level: number): RewardItem[] {
  const passed = roleWeaponTpl.getWeaponLevelList(weaponId).filter(row => row.level() < level);
  const costs = passed.flatMap(row => [...elements(row, 'fixConsume'), ...elements(row, 'replaceConsume')]);
  return sumOfRows(costs);
}
