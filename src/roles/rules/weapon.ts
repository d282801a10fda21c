import { elements } from '#config/elements';
import type { TableSet } from '#config/TableSet';
import { type RewardItem, sumRewards } from '#core/text/rewards';
import { EGeniusType, EQualityType } from '#enums';
import type { Bonus, Replacement } from './Bonus';
import { skillsOf } from './skills';
import { amountsOf } from './sums';

export const hasWeapon = (genius: EGeniusType, quality: EQualityType): boolean =>
  genius >= EGeniusType.JIA && quality >= EQualityType.YUANYING;

const partsOf = (text: string | null | undefined) => (text ? text.split('|') : []);

/** A weapon that was never raised gives its skills, but no attributes. */
export function weaponBonus({ roleWeaponTpl }: TableSet, weaponId: number, level: number): Required<Bonus> {
  const row = roleWeaponTpl.getWeaponLevelTpl(weaponId, level);
  const pairs = partsOf(row?.replaceSkillId()).map(pair => pair.split('_').map(Number));
  return {
    attributes: level > 0 ? amountsOf(elements(row, 'attrbute')) : [],
    skills: skillsOf(partsOf(row?.serverSkillId()).map(Number)),
    replacements: pairs.flatMap(([from, to]): Replacement[] => (from > 0 && to > 0 ? [[from, to]] : [])),
  };
}

/** All that it took to raise a weapon to a level. */
export function spentOnWeapon({ roleWeaponTpl }: TableSet, weaponId: number, level: number): RewardItem[] {
  const passed = roleWeaponTpl.getWeaponLevelList(weaponId).filter(row => row.level() < level);
  const costs = passed.flatMap(row => [...elements(row, 'fixConsume'), ...elements(row, 'replaceConsume')]);
  return sumRewards(costs.map(cost => ({ type: cost.type(), itemId: cost.id(), number: cost.num() })));
}
