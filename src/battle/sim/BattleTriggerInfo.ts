import type { BattleCreature } from './BattleCreature';
import type { BattleSpell } from './BattleSpell';

export enum EBattleSpellTriggerType {
  NORMAL_ATTACK = 1,
  USE_ANGER_SPELL = 2,
  USE_SPELL = 3,
  ACTION_BEFORE = 4,
  REMOVE_HP_LATER = 5,
  ADD_HP = 6,
  MP_CHANGE = 7,
}

/** What has just happened, and to whom. */
export interface BattleTriggerInfo {
  readonly triggerCaster: BattleCreature;
  readonly triggerSpell?: BattleSpell;
  readonly spellId?: number;
  /** Of a cast: its living targets. Of a hit, a healing or a change of anger: the one fighter concerned. */
  readonly targets: readonly BattleCreature[];
  readonly allTargets?: readonly BattleCreature[];
  readonly isPursuit?: boolean;
}

/** A buff has landed. */
export interface BattleBuffHitInfo {
  readonly caster: BattleCreature;
  readonly target: BattleCreature;
  readonly buffId: number;
  readonly triggerSpell?: BattleSpell;
}
