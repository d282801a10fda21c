import type { BattleCreature } from './BattleCreature';
import type { InvokeSpellInfo } from './InvokeCounters';
import type { UseLimit } from './skillFacts';

/** A skill, an effect or a buff entry whose number of uses may be limited. */
export abstract class LimitedUse {
  constructor(
    readonly owner: BattleCreature,
    private readonly limit: UseLimit,
  ) {}

  /** Whether one more use is allowed: at all, or on the fighter at `targetGrid`. */
  checkInvokeCount(targetGrid = -1): boolean {
    const { specialNum, specialRound, isSpecialGrid } = this.limit;
    if (specialNum === 0 || isSpecialGrid !== targetGrid >= 0) return true;
    const { grid, logic } = this.owner;
    const { count, roundCD } = logic.hub.getInvokeSpellCountInfo(grid, this.counted(targetGrid));
    return count < specialNum && !(specialRound > 0 && roundCD > 0);
  }

  updateInvokeCount(targets: readonly BattleCreature[]): void {
    if (this.limit.specialNum === 0) return;
    const { grid, logic } = this.owner;
    const targetGrids = this.limit.isSpecialGrid ? targets.map(target => target.grid) : [-1];
    for (const targetGrid of targetGrids) logic.hub.updateInvokeSpellCountInfo(grid, this.counted(targetGrid));
  }

  private counted(targetGrid: number): InvokeSpellInfo {
    return targetGrid < 0 ? this.limit.counted : { ...this.limit.counted, targetGrid };
  }
}
