import type { BattleSpellResult } from '#battle/sim/BattleActionInfo';
import { type CommandType, NumOperatorType, NumSelectType } from '../display/BattleStepDisplayEnum';
import { BBaseStep, numberList } from './BBaseStep';
import { changesHp, keyOf } from './hits';

const tests: Record<NumOperatorType, (count: number, list: readonly number[]) => boolean> = {
  [NumOperatorType.EQUAL]: (count, list) => list.includes(count),
  [NumOperatorType.NOT_EQUAL]: (count, list) => !list.includes(count),
  [NumOperatorType.LESS]: (count, [limit]) => count < limit,
  [NumOperatorType.LESS_EQUAL]: (count, [limit]) => count <= limit,
  [NumOperatorType.GREATER]: (count, [limit]) => count > limit,
  [NumOperatorType.GREATER_EQUAL]: (count, [limit]) => count >= limit,
};

function mostHitsOnOne(results: readonly BattleSpellResult[]): number {
  const keys = results.filter(changesHp).map(keyOf);
  return Math.max(0, ...keys.map(key => keys.filter(other => other === key).length));
}

/** Lets its branch play only when a count meets a condition. */
export class BNumSelectStep extends BBaseStep<CommandType.NUM_SELECT> {
  protected onExecute(): void {
    const { numSelectType, numOperatorType = NumOperatorType.EQUAL, numSelectList } = this.props;
    const count =
      numSelectType === NumSelectType.DAMAGE_NUM
        ? mostHitsOnOne(this.group.actionInfo?.results ?? [])
        : this.targetsRoleItemList.length;
    if (tests[numOperatorType](count, numberList(numSelectList))) this.complete();
    else this.destroyStep();
  }
}
