import type { TableSet } from '#config/TableSet';
import { EAttributeType as Attr } from '#enums';
import { type Sums, WHOLE } from './sums';

/** The rate that raises each basic attribute. */
const RAISED_BY: { readonly [Id in Attr]?: Attr } = {
  [Attr.BLOOD]: Attr.BLOOD_PERCE_PERCENT,
  [Attr.FORCE]: Attr.FORCE_PERCE_PERCENT,
  [Attr.DEFENCE]: Attr.DEFENCE_PERCE_PERCENT,
  [Attr.AGILITY]: Attr.AGILITY_PERCE_PERCENT,
};

/** The three attributes that make the power, each with the rates that strengthen it and what those are divided by. */
const PARTS: readonly (readonly [Attr, readonly (readonly [rate: Attr, divisor: number])[]])[] = [
  [
    Attr.BLOOD,
    [
      [Attr.ANTI_HURT_PASS_PC, 3],
      [Attr.DODGE_PC, 1],
      [Attr.RESIST_CRITICAL_PC, 3],
      [Attr.FINAL_HURT_REDUCE_PC, 1],
      [Attr.CRITICAL_HURT_REDUCE_PC, 3],
    ],
  ],
  [
    Attr.FORCE,
    [
      [Attr.CRITICAL_PC, 1],
      [Attr.CRITICAL_HURT_ADD_PC, 3],
      [Attr.HIT_PC, 1],
      [Attr.FINAL_HURT_ADD_PC, 2],
      [Attr.BASIC_ATTACK_HURT_ADD_PC, 2],
      [Attr.MAIN_SKILL_HURT_ADD_PC, 2],
      [Attr.OVER_TIME_HURT_ADD_PC, 2],
      [Attr.HURT_PASS_PC, 3],
    ],
  ],
  [Attr.DEFENCE, [[Attr.OVER_TIME_HURT_REDUCE_PC, 1]]],
];

function raised(sums: Sums, id: Attr, value: number): number {
  const rate = sums.get(RAISED_BY[id] ?? Attr.NONE) ?? 0;
  return value + (value * rate) / WHOLE;
}

/** As screens show it: raised by its rate, and rounded. */
export const shownValue = (sums: Sums, id: Attr): number => Math.round(raised(sums, id, sums.get(id) ?? 0));

/** As the power counts it: not rounded, and a rate of 15 % as 0.15. */
export function realValue(tables: TableSet, sums: Sums, id: Attr): number {
  const value = sums.get(id) ?? 0;
  return raised(sums, id, value && tables.attributeTpl.getAttributeTpl(id).percent() ? value / WHOLE : value);
}

export function powerOf(tables: TableSet, sums: Sums): number {
  let power = 0;
  for (const [id, rates] of PARTS) {
    const factor = rates.reduce((sum, [rate, divisor]) => sum + realValue(tables, sums, rate) / divisor, 1);
    power += realValue(tables, sums, id) * (tables.attributeTpl.getAttributeTpl(id).power() / WHOLE) * factor;
  }
  return Math.floor(power);
}
