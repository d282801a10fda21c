import type { Row, tpl } from '#config/schema';
import { type EAttributeType, EBuffLastType, EBuffType } from '#enums';
import type { BattleLog } from './BattleLog';
import { buffRules } from './buffs';
import type { BuffRule } from './buffs/BuffRule';
import { numbersOf } from './numbersOf';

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
  readonly attributes: readonly AttributeGain[];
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

export type AttributeGain = readonly [type: EAttributeType, value: number];

const isAttributeBuff = (type: EBuffType) => type === EBuffType.TYPE_201 || type === EBuffType.TYPE_212;

/** `attribute_amount` joined by `|`. */
const attributesOf = (text: string): AttributeGain[] =>
  text.split('|').map(gain => {
    const [type, value] = gain.split('_').map(Number);
    return [type, value];
  });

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
    attributes: isAttributeBuff(buffType) && row.value ? attributesOf(row.value) : [],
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
