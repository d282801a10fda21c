import type { BattleSpellResult } from '#battle/sim/BattleActionInfo';
import { ESpellResultAddHpType, ESpellResultType } from '#battle/sim/wireEnums';
import type { BattleWindow } from '../scene/BattleWindow';
import type { BattleRoleItem } from './BattleRoleItem';
import { blowOf } from './blows';

/** Shows one result on its fighter, and returns that fighter. Whether it has fallen is checked later. */
export function showResult(
  window: BattleWindow,
  result: BattleSpellResult,
  notDelay = false,
): BattleRoleItem | undefined {
  const item = window.battleRolePanel.getRoleItem(result.targetPosIndex);
  if (!item) {
    console.warn('找不到结果目标', result.targetPosIndex);
    return undefined;
  }
  item.roleInfo.applyResult(result);
  window.battleDamagePanel.playBattleDamageLabel(item, result, notDelay);
  switch (result.type) {
    case ESpellResultType.REMOVE_HP:
      item.updateHp();
      if (result.removeHP) item.flinch(blowOf(result.removeHP, item.roleInfo.isAlive));
      break;
    case ESpellResultType.ADD_HP:
      item.updateHp();
      if (result.addHP?.type === ESpellResultAddHpType.REVIVE) item.checkRoleAliveState();
      break;
    case ESpellResultType.REMOVE_MP:
    case ESpellResultType.ADD_MP:
      item.updateAnger();
      break;
    case ESpellResultType.MISS:
      item.dodge();
      break;
    case ESpellResultType.ADD_BUFF:
      if (result.buff) item.addBuffInfo(result.buff);
      break;
    case ESpellResultType.REMOVE_BUFF:
      item.removeBuffList(result.removeBuffIdList ?? []);
      break;
  }
  return item;
}

export function showResults(window: BattleWindow, results: readonly BattleSpellResult[]): void {
  for (const result of results) showResult(window, result);
}
