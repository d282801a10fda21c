import { EBuffType as Type } from '#enums';
import type { BattleBuffInfo } from '../BattleBuffInfo';
import type { BattleSpell } from '../BattleSpell';
import { shareOf } from '../shareOf';
import type { BuffRule } from './BuffRule';

const shield = (amount: (buff: BattleBuffInfo, cast: BattleSpell) => number): BuffRule => ({
  shield: (buff, cast, carried) => Math.floor(amount(buff, cast)) + carried,
});

/**
 * A share of the damage that triggered the skill. Two shares of the caster's maximum hit points limit it: the first for
 * one cast, the second for all of them together.
 */
function fromDamage({ facts, caster }: BattleBuffInfo, cast: BattleSpell, carried: number): number {
  const shareOfHp = (most: number) => Math.floor(shareOf(caster.property.maxHp, most));
  const [once = 0, total = 0] = facts.paramsList;
  let amount = Math.floor(shareOf(cast.lastActionInfo?.realDamage ?? 0, facts.valueInt));
  if (once > 0) amount = Math.min(amount, shareOfHp(once));
  return total > 0 ? Math.min(amount + carried, shareOfHp(total)) : amount + carried;
}

export const shields: readonly (readonly [Type, BuffRule])[] = [
  [Type.SHIELD_BY_CASTER_FORCE, shield(({ caster, facts }) => shareOf(caster.property.force, facts.valueInt))],
  [Type.SHIELD_BY_DAMAGE, { shield: fromDamage }],
  [Type.SHIELD_BY_CASTER_MAX_HP, shield(({ caster, facts }) => shareOf(caster.property.maxHp, facts.valueInt))],
  [Type.SHIELD_BY_PARAMS, shield(({ caster, facts }) => shareOf(caster.property.maxHp, facts.paramsList[0] ?? 0))],
  [Type.SHIELD_BY_HEALING, shield((_, cast) => cast.lastActionInfo?.realAddHp ?? 0)],
  [Type.SHIELD_BY_HITS, shield(({ facts }) => facts.valueInt)],
];
