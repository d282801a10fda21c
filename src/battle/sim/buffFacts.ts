import { numberGroups, numbersOf } from '#config/numbers';
import type { Row, tpl } from '#config/schema';
import { type EAttributeType, EBuffLastType, EBuffType } from '#enums';
import type { BattleLog } from './BattleLog';
import { buffRules } from './buffs';
import type { BuffRule } from './buffs/BuffRule';

export interface BuffFacts {
  readonly buffId: number;
  readonly buffType: EBuffType;
  readonly rule: BuffRule | undefined;
  readonly lastType: EBuffLastType;
  readonly lastNum: number;
  readonly round: number;
  readonly gainType: number;
  readonly valueInt: number;
  /** `valueInt` as a fraction. */
  readonly share: number;
  readonly attributes: ReadonlyMap<EAttributeType, number>;
  readonly paramsList: readonly number[];
  readonly goodBuff: boolean;
  readonly isRepeat: boolean;
  readonly isNotReplace: boolean;
  readonly isNotConflict: boolean;
  readonly isNotClean: boolean;
  readonly upperLimit: number;
  readonly immune: EBuffType;
  /** The attribute that protects from this buff. */
  readonly protection: EAttributeType;
}

const isAttributeBuff = (type: EBuffType) =>
  type === EBuffType.PROPERTY_CHANGE || type === EBuffType.PROPERTY_CHANGE_IF_LOW_HP;

/** Reads the value of an attribute buff: `attribute_amount` joined by `|`. */
export const parseSpellAttrs = (text: string): Map<EAttributeType, number> =>
  new Map(numberGroups(text) as [EAttributeType, number][]);

/** Some attribute buffs hold only while their carrier stands below a share of its hit points. */
export const isBuffEffective = ({ buffType, paramsList }: BuffFacts, hpPercent: number): boolean =>
  buffType !== EBuffType.PROPERTY_CHANGE_IF_LOW_HP || hpPercent * 10000 < paramsList[0];

export function buffFacts(row: Row<typeof tpl.BuffTpl>, protection: EAttributeType, log: BattleLog): BuffFacts {
  const buffType = row.type ?? EBuffType.NONE;
  const rule = buffRules.get(buffType);
  if (!rule) log.warn(`buff ${row.buffId}的类型没有规则:`, buffType);
  const valueInt = isAttributeBuff(buffType) ? 0 : Number(row.value ?? 0);
  return {
    buffId: row.buffId ?? 0,
    buffType,
    rule,
    lastType: row.lastType ?? EBuffLastType.NONE,
    lastNum: row.lastNum ?? 0,
    round: row.round ?? 0,
    gainType: row.gainType ?? 0,
    valueInt,
    share: valueInt / 10000,
    attributes: isAttributeBuff(buffType) && row.value ? parseSpellAttrs(row.value) : new Map(),
    paramsList: numbersOf(row.params),
    goodBuff: row.goodBuff ?? false,
    isRepeat: row.isRepeat ?? false,
    isNotReplace: row.isNotReplace ?? false,
    isNotConflict: row.isNotConflict ?? false,
    isNotClean: row.isNotClean ?? false,
    upperLimit: row.upperLimit ?? 0,
    immune: row.immune ?? EBuffType.NONE,
    protection,
  };
}
