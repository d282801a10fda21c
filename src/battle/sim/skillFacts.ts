/*
 * Turns a skill's table row, in which fields may be missing, into a read-only record with a value
 * for each field that battle code reads. The skill, its effects and its buff entries pass through
 * the same two helpers, one for targets and one for limits of use, so all three can be handed to
 * target selection alike. Rates in 1/10000 become fractions, and each effect gets its rule
 * attached. Kinds that have no rule are reported to the log while the record is still returned.
 */
import { numbersOf } from '#config/numbers';
import type { Row, tpl } from '#config/schema';
import {
  ECampType,
  EHiddenSpellType,
  EHurtMaxType,
  EOutlineType,
  ESkillEffectType,
  ESpecialNumType,
  ESpellTargetSexType,
  ESpellTargetType,
  ESpellType,
} from '#enums';
import { type BattleLog, consoleLog } from './BattleLog';
import type { SkillRow } from './BattleTables';
import { effectRules } from './effects';
import type { EffectRule } from './effects/EffectRule';
import type { InvokeSpellInfo } from './InvokeCounters';
import { passiveKinds } from './passiveKinds';
import { targetRules } from './targets/targetRules';

/** Whom a skill, an effect or a buff entry is for. */
export interface TargetFacts {
  /**
   * NONE on an effect or a buff entry means that it takes its targets from those already given to
   * it; for a skill itself it selects nobody.
   */
  readonly targetType: ESpellTargetType;
  /**
   * 0 means that the row does not say: the target rule's own count applies, or, with `targetType`
   * NONE, all the given fighters are looked at.
   */
  readonly targetNum: number;
  readonly campType: ECampType;
  readonly outlineType: EOutlineType;
  readonly targetSex: ESpellTargetSexType;
  /**
   * The meaning depends on `targetType`: buff ids for the kinds that look for a buff, a threshold
   * in 1/10000 as the first number for those that compare hit points.
   */
  readonly targetParams: readonly number[];
}

/** How often something may be used. */
export interface UseLimit {
  readonly specialNum: number;
  readonly specialRound: number;
  /** Counted for each target by itself. */
  readonly isSpecialGrid: boolean;
  /** Identifies it in the counters of uses. */
  readonly counted: InvokeSpellInfo;
}

export interface EffectFacts extends TargetFacts, UseLimit {
  readonly effectType: ESkillEffectType;
  /**
   * Undefined when the effect's kind has no rule, so callers must check it before use.
   */
  readonly rule: EffectRule | undefined;
  readonly value: number;
  /** `value` as a fraction. */
  readonly share: number;
  /**
   * A fraction: 2500 in the row becomes 0.25, and a missing rate becomes 0.
   */
  readonly rate: number;
  readonly params: readonly number[];
  readonly hurtMax: number;
  /**
   * Falls back to SELF_FORCE_PERCENT, not to a neutral kind, so it says nothing about whether the
   * row set a maximum.
   */
  readonly hurtMaxType: EHurtMaxType;
}

export interface BuffEntryFacts extends TargetFacts, UseLimit {
  readonly buffId: number;
  readonly rate: number;
  /** Stacks put on at once. */
  readonly params: number;
  readonly upperInit: number;
}

export interface SkillFacts extends TargetFacts, UseLimit {
  readonly id: number;
  readonly spellType: ESpellType;
  readonly hiddenType: EHiddenSpellType;
  readonly triggerParams: readonly number[];
  readonly triggerRate: number;
  readonly triggerRound: readonly number[];
  readonly triggerNeedBuffs: readonly number[];
  readonly isHurtSpell: boolean;
  readonly costAnger: number;
  /**
   * Both lists of attributes are the row's own, passed on without conversion: their numbers are
   * still in the table's units and must not be changed here.
   */
  readonly attrAdd: readonly Row<typeof tpl.SkillAttrAddInfo>[];
  readonly attrAddAbsolute: readonly Row<typeof tpl.AttributeInfo>[];
  readonly effects: readonly EffectFacts[];
  readonly buffs: readonly BuffEntryFacts[];
}

type TargetFields = Partial<TargetFacts>;
type LimitFields = { specialNum?: number; specialNumType?: ESpecialNumType; specialRound?: number };
/**
 * The ids that tell one counter of uses from another; the caller of `useLimit` decides which of
 * them apply.
 */
type Named = Pick<InvokeSpellInfo, 'spellId' | 'effectType' | 'buffId'>;

const targetFacts = (row: TargetFields): TargetFacts => ({
  targetType: row.targetType ?? ESpellTargetType.NONE,
  targetNum: row.targetNum ?? 0,
  campType: row.campType ?? ECampType.NONE,
  outlineType: row.outlineType ?? EOutlineType.NONE,
  targetSex: row.targetSex ?? ESpellTargetSexType.NONE,
  targetParams: row.targetParams ?? [],
});

/**
 * Splits one enum into two independent flags. ROUND_PER_TARGET sets both `isRound` and
 * `isSpecialGrid`, ROUND only the first, ONCE_PER_TARGET only the second, and other values or none
 * leave both false.
 */
function useLimit({ specialNum = 0, specialNumType, specialRound = 0 }: LimitFields, named: Named): UseLimit {
  const isRound = specialNumType === ESpecialNumType.ROUND || specialNumType === ESpecialNumType.ROUND_PER_TARGET;
  return {
    specialNum,
    specialRound,
    isSpecialGrid:
      specialNumType === ESpecialNumType.ONCE_PER_TARGET || specialNumType === ESpecialNumType.ROUND_PER_TARGET,
    counted: { ...named, isRound, specialRound },
  };
}

/**
 * The counter is named by skill and effect type, so two effects of one type within a skill differ
 * there only if their limits do.
 */
const effectFacts = (row: Row<typeof tpl.RoleSkillEffectInfo>, spellId: number): EffectFacts => ({
  ...targetFacts(row),
  ...useLimit(row, { spellId, effectType: row.type }),
  effectType: row.type ?? ESkillEffectType.NONE,
  rule: effectRules.get(row.type ?? ESkillEffectType.NONE),
  value: row.value ?? 0,
  share: (row.value ?? 0) / 10000,
  rate: (row.rate ?? 0) / 10000,
  params: numbersOf(row.params),
  hurtMax: row.hurtMax ?? 0,
  hurtMaxType: row.hurtMaxType ?? EHurtMaxType.SELF_FORCE_PERCENT,
});

/**
 * Named by the buff alone, without the skill: entries of different skills that put on the same
 * buff with the same limits get equal names.
 */
const buffEntryFacts = (row: Row<typeof tpl.RoleSkillBuffInfo>): BuffEntryFacts => ({
  ...targetFacts(row),
  ...useLimit(row, { buffId: row.buffId }),
  buffId: row.buffId ?? 0,
  rate: (row.rate ?? 0) / 10000,
  params: row.params ?? 0,
  upperInit: row.upperInit ?? 0,
});

/** Kinds without a rule are named here, once, and do nothing in battle. */
export function skillFacts(row: SkillRow, log: BattleLog = consoleLog): SkillFacts {
  const id = row.id ?? 0;
  const facts: SkillFacts = {
    ...targetFacts(row),
    ...useLimit(row, { spellId: id }),
    id,
    spellType: row.type ?? ESpellType.NONE,
    hiddenType: row.hiddenSpell ?? EHiddenSpellType.NONE,
    triggerParams: row.triggerParams ?? [],
    triggerRate: (row.triggerRate ?? 0) / 10000,
    triggerRound: row.triggerRound ?? [],
    triggerNeedBuffs: row.triggerNeedBuffs ?? [],
    isHurtSpell: row.isHurtSpell ?? false,
    costAnger: row.costAnger ?? 0,
    attrAdd: row.attrAdd ?? [],
    attrAddAbsolute: row.attrAddAbsolute ?? [],
    effects: (row.effects ?? []).map(effect => effectFacts(effect, id)),
    buffs: (row.buffs ?? []).map(buffEntryFacts),
  };
  if (!passiveKinds.has(facts.hiddenType)) log.warn(`技能${id}的触发类型没有规则:`, facts.hiddenType);
  for (const { effectType, rule } of facts.effects) if (!rule) log.warn(`技能${id}的效果类型没有规则:`, effectType);
  // The skill itself is checked along with its effects and buff entries. NONE is left out because
  // it is a valid choice that has no rule.
  for (const { targetType } of [facts, ...facts.effects, ...facts.buffs])
    if (targetType !== ESpellTargetType.NONE && !targetRules.has(targetType))
      log.warn(`技能${id}的目标类型没有规则:`, targetType);
  return facts;
}
