import type { tpl } from '#config/schema';
import type { HonorTargetPreviewRes } from '#protocol/honor';
import type { PlayerCard } from '#protocol/records';
import type { EraEvent } from '#stage/era/Era';

/** A row that only lists its enemies. */
export interface EnemyRow {
  npc(index: number): number | null;
  npcLength(): number;
}

/** What a fight type keeps for its start and its result. Each fills only its own fields. */
export interface BattleParam {
  /** Campaign: 0 is the next stage. */
  readonly stageId?: number;
  readonly climbId?: number;
  /** Platform: the node. */
  readonly layer?: number;
  readonly pos?: number;
  /** Honor house: the opponent. */
  readonly formation?: HonorTargetPreviewRes;
  readonly player?: PlayerCard;
  /** Arenas: the opponent, and the record that a revenge is for. */
  readonly playerId?: number;
  readonly recordId?: number;
  /** Goes with each line-up that is saved: the legend arena's grade. */
  readonly param?: number;
  /** The equipment boss, the tower's layer, or the seat. */
  readonly id?: number;
  /** Seats: the holder fights for its next level. */
  readonly levelUp?: boolean;
  readonly isPowerReach?: boolean;
  /** The stage's row; `instanceof` tells which kind. */
  readonly tplInfo?: tpl.GuiGuFreelyFightTpl | tpl.MysticalDictTpl | tpl.ReclaimStageDataTpl | EnemyRow;
  /** Era: the event of the enemy's object. */
  readonly eraEvent?: EraEvent;
  /** Ruins and platform: when the run ends. */
  readonly endTime?: number;
  /** Sword platform: the enemy's place. */
  readonly index?: number;
}
