import type { EAttributeType } from '#enums';
import type {
  ESpellResultAddHpType,
  ESpellResultAddMpType,
  ESpellResultRemoveHpType,
  ESpellResultRemoveMpType,
  ESpellResultType,
} from './wireEnums';

/** One cast of a skill, with everything that it did. Fighters are named by their grid. */
export interface BattleActionInfo {
  /** A basic attack carries the caster's role id. */
  readonly spellId: number;
  readonly casterPosIndex: number;
  readonly targetsPosIndex: readonly number[];
  readonly results: readonly BattleSpellResult[];
  readonly isUseAngerSpell: boolean;
  readonly isAngerSpellCost: boolean;
}

export interface BattleHpLoss {
  readonly type: ESpellResultRemoveHpType;
  /** May be more than the target had left. */
  readonly hp: number;
  readonly shieldValue: number;
  readonly isCrit: boolean;
  readonly isRestrain: boolean;
  readonly resistanceSpellId: number;
}

export interface BattleBuffState {
  readonly buffId: number;
  readonly num: number;
  readonly value: number;
}

/** One fact about one fighter; `type` says which of the optional members it carries. */
export interface BattleSpellResult {
  readonly type: ESpellResultType;
  readonly casterPosIndex: number;
  readonly targetPosIndex: number;
  readonly removeHP?: BattleHpLoss;
  readonly addHP?: { readonly type: ESpellResultAddHpType; readonly hp: number };
  readonly removeMP?: { readonly type: ESpellResultRemoveMpType; readonly mp: number };
  readonly addMP?: { readonly type: ESpellResultAddMpType; readonly mp: number };
  readonly buff?: BattleBuffState;
  readonly removeBuffIdList?: readonly number[];
}

/** A fighter's buffs after they were advanced or cleared, and what they did on that occasion. */
export interface BattleBuffUpdateInfo {
  readonly targetGrid: number;
  readonly buffs: readonly BattleBuffState[];
  readonly results: readonly BattleSpellResult[];
  readonly actions: readonly BattleActionInfo[];
}

/** Attributes that a passive skill grants a fighter when the battle opens. */
export interface BattleStartAttrInfo {
  readonly grid: number;
  readonly attrs: ReadonlyMap<EAttributeType, number>;
  readonly spellId: number;
}
