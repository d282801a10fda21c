import type { BattleCreature } from '../BattleCreature';
import type { BattleEffectTpl } from '../BattleEffectTpl';
import type { BattleSpell } from '../BattleSpell';
import type { Hit } from '../Hit';

/** What a kind of effect does; most kinds do one of the three. */
export interface EffectRule {
  /** Hit points that it adds to a hit. */
  up?(hit: Hit, effect: BattleEffectTpl): number;
  /** What happens to each of its targets after the hits. */
  act?(target: BattleCreature, effect: BattleEffectTpl, cast: BattleSpell): void;
  /** What it leaves of damage that its owner is about to take. */
  before?(damage: number, effect: BattleEffectTpl): number;
}

export type EffectRules = readonly (readonly [type: number, rule: EffectRule])[];
