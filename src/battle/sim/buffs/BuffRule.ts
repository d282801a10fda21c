import type { BattleBuffInfo } from '../BattleBuffInfo';
import type { BattleCreature } from '../BattleCreature';
import type { BattleSpell } from '../BattleSpell';
import type { Hit } from '../Hit';

/** What a kind of buff does. A kind whose work is done by the fighters or the loop has an empty rule. */
export interface BuffRule {
  /** Each time it acts on its carrier. */
  act?(buff: BattleBuffInfo, carrier: BattleCreature): void;
  /** The same, on a carrier that has fallen. */
  rise?(buff: BattleBuffInfo, carrier: BattleCreature): void;
  /** Its time has run out. */
  runOut?(buff: BattleBuffInfo, carrier: BattleCreature): void;
  /** Damage added to a hit on the carrier. */
  up?(buff: BattleBuffInfo, hit: Hit): number;
  /** Damage added to a hit by the carrier. */
  attackUp?(buff: BattleBuffInfo, hit: Hit): number;
  /** The carrier has been hit. */
  attackEnd?(buff: BattleBuffInfo, hit: Hit): void;
  /** All hits of the carrier's cast are done. */
  castEnd?(buff: BattleBuffInfo, cast: BattleSpell): void;
  /** What the shield can absorb, with what is left of the one that it renews. */
  shield?(buff: BattleBuffInfo, cast: BattleSpell, carried: number): number;
}
