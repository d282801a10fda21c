import { ESpellTargetType as Type } from '#enums';
import { BattleConfig } from '../BattleConfig';
import type { BattleCreature } from '../BattleCreature';
import type { TargetFacts } from '../skillFacts';
import { getLiveCreatureList } from './BattleAttackTargetUtils';
import { checkCampOutlineSexTarget } from './checkCampOutlineSexTarget';
import { targetRules } from './targetRules';

// biome-ignore format: a long family reads better in rows
const selfTargets: ReadonlySet<Type> = new Set([
  Type.MY_RANDOM, Type.MY_MIN_CURRENT_HP, Type.MY_ALL, Type.MYSELF, Type.MY_COLUMN_OTHER, Type.MY_ROW_OTHER,
  Type.MY_MAX_INTERNAL, Type.MY_MIN_INTERNAL, Type.MY_ROW, Type.MY_COLUMN, Type.MY_LOW_BLOOD, Type.MY_WITH_BUFF,
  Type.MY_BEHIND, Type.MY_BLOOD_BELOW, Type.MY_MAX_BLOOD_LIMIT, Type.MY_MAX_POWER, Type.MY_MIN_POWER,
  Type.MY_COLUMN_FRONT, Type.MY_COLUMN_BACK, Type.MY_ALL_OTHER, Type.MY_COLUMN_FRONT_FIXED, Type.MY_COLUMN_BACK_FIXED,
  Type.MY_MIN_SPELL, Type.MY_RANDOM_OTHER,
]);

export const isSelfTarget = (type: Type): boolean => selfTargets.has(type);
export const isAllTarget = (type: Type): boolean => type === Type.ALL;

/** Whom an effect or a buff entry is for: its own choice, or else as many of `given` as it takes. */
export function selectAmong(
  given: readonly BattleCreature[],
  caster: BattleCreature,
  facts: TargetFacts,
  isFallen = false,
): BattleCreature[] {
  if (facts.targetType !== Type.NONE) return selectTargets(caster, facts, isFallen);
  const looked = facts.targetNum > 0 ? given.slice(0, facts.targetNum) : given;
  return looked.filter(target => checkCampOutlineSexTarget(caster, target, facts));
}

/** The fighters that a skill, an effect or a buff entry is for, in order; fallen ones when asked for. */
export function selectTargets(caster: BattleCreature, facts: TargetFacts, isFallen = false): BattleCreature[] {
  const { targetType } = facts;
  const rule = targetRules.get(targetType);
  if (!rule) return [];
  const fighters = getLiveCreatureList(caster, isSelfTarget(targetType), isAllTarget(targetType), isFallen).filter(
    fighter => checkCampOutlineSexTarget(caster, fighter, facts),
  );
  if (fighters.length === 0) return fighters;
  const count = facts.targetNum || rule.count;
  if (isAllTarget(targetType)) return fighters.slice(0, count);
  const places = rule.choose({
    caster,
    fighters,
    live: fighters.map(fighter => fighter.index),
    order: BattleConfig.Normal_AttackRoleRow[caster.row],
    count,
    params: facts.targetParams,
  });
  return places.slice(0, count).map(place => fighters.find(fighter => fighter.index === place)!);
}
