import { EAttributeType as Attr } from '#enums';
import { BattleConfig } from './BattleConfig';
import type { BattleCreature } from './BattleCreature';
import type { BattleTables } from './BattleTables';
import type { BattleRateInfo } from './Hit';
import { isCampRestrain } from './isCampRestrain';

/** The six constants that all hits are rolled with, as fractions. */
export const rollConstants = (tables: BattleTables) => ({
  lowestHit: tables.rate('BHit1'),
  baseHit: tables.rate('BHit2'),
  lowestCrit: tables.rate('BCritica1'),
  baseCrit: tables.rate('BCritica2'),
  baseParry: tables.rate('BParry1'),
  highestParry: tables.rate('BParry2'),
});

/**
 * Decides whether a hit lands, is critical and is parried. Always draws three random numbers, even if the hit misses or
 * `force` decides it.
 */
export function calculateAttackRate(
  attacker: BattleCreature,
  target: BattleCreature,
  force: { readonly hit?: boolean; readonly miss?: boolean } = {},
): BattleRateInfo {
  const { random, rolls, log } = attacker.logic;
  const hit = attacker.getRealAttrValue(Attr.HIT_PC) - target.getRealAttrValue(Attr.DODGE_PC);
  const crit = attacker.getRealAttrValue(Attr.CRITICAL_PC) - target.getRealAttrValue(Attr.RESIST_CRITICAL_PC);
  const parry = target.getRealAttrValue(Attr.ANTI_HURT_PASS_PC) - attacker.getRealAttrValue(Attr.HURT_PASS_PC);
  const hitChance = Math.max(rolls.baseHit + hit, rolls.lowestHit);
  const critChance = Math.max(rolls.baseCrit + crit, rolls.lowestCrit);
  const parryChance = Math.max(0, Math.min(parry + rolls.baseParry, rolls.highestParry) - rolls.baseParry);
  const isLucky = random.getRandom() <= hitChance;
  const isHit = force.hit || (isLucky && !force.miss);
  const isCrit = random.getRandom() <= critChance;
  const isParry = random.getRandom() <= parryChance;
  log.trace?.(
    '命中、暴击、格挡',
    attacker.grid,
    target.grid,
    hitChance,
    isHit,
    critChance,
    isCrit,
    parryChance,
    isParry,
  );
  const isRestrain = BattleConfig.isRoleGrid(attacker.grid) && isCampRestrain(attacker.camp, target.camp);
  return { isHit, isCrit, isParry, isRestrain };
}
