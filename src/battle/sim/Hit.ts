import type { BattleSpellResult } from './BattleActionInfo';
import type { BattleCreature } from './BattleCreature';
import type { BattleSpell } from './BattleSpell';

export interface BattleRateInfo {
  readonly isHit: boolean;
  readonly isCrit: boolean;
  readonly isParry: boolean;
  readonly isRestrain: boolean;
}

export interface BattleDamageInfo extends BattleRateInfo {
  readonly damage: number;
  /** Hit points that the attacker steals. */
  readonly leech: number;
}

/** One target struck by one cast. */
export interface Hit {
  readonly caster: BattleCreature;
  readonly target: BattleCreature;
  readonly cast: BattleSpell;
  readonly damageInfo: BattleDamageInfo;
}

/** Collects the results of a cast or a buff, to report what it did. */
export interface ResultReceiver {
  appendResult(result: BattleSpellResult): void;
  /** Set when it is a cast, so that passives know what set them off. */
  readonly asSpell?: BattleSpell;
}
