import type { BattleHpLoss } from '#battle/sim/BattleActionInfo';
import { ESpellResultRemoveHpType } from '#battle/sim/wireEnums';

/** How a hit is seen: both fighters stand still for a moment, and the struck one is thrown back. */
export interface Blow {
  /** Seconds for which the one who strikes and the one who is struck stand still. */
  readonly hold: number;
  /** How far the struck one is thrown back. */
  readonly reach: number;
  /** A shield or a skill has taken all of it. */
  readonly isBlocked?: boolean;
}

const COMMON: Blow = { hold: 0.05, reach: 18 };
const CRITICAL: Blow = { hold: 0.08, reach: 30 };
const GREAT: Blow = { hold: 0.1, reach: 30 };
export const DEADLY: Blow = { hold: 0.11, reach: 30 };
const BLOCKED: Blow = { hold: 0.05, reach: 4, isBlocked: true };

export function blowOf({ hp, isCrit, type }: BattleHpLoss, isAlive: boolean): Blow {
  if (!isAlive) return DEADLY;
  if (hp === 0) return BLOCKED;
  if (type === ESpellResultRemoveHpType.SKILL) return GREAT;
  return isCrit ? CRITICAL : COMMON;
}
