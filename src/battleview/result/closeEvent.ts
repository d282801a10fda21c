import { NEXT_STAGE } from '#battle/fightTypes/pve';
import { dal } from '#core/dal';
import { EFightType } from '#enums';
import { GainRewardWindow } from '#ui/items/gain/GainRewardWindow';
import type { ShownResult } from './ShownResult';

/**
 * Returns what to do once the battle of a result is closed. Call this before closing it, while the battle can still be
 * asked.
 */
export function closeEventOf({ fightType, isWin, battleCreateInfo }: ShownResult): () => void {
  const { stageId, climbId = 0 } = battleCreateInfo.battleParam ?? {};
  return () => {
    if (fightType === EFightType.PVE && isWin && stageId === NEXT_STAGE) GainRewardWindow.show(undefined, true);
    if (fightType === EFightType.MYSTICAL && isWin) dal.general.eventUpdateMysticalResult.trigger();
    if (fightType === EFightType.CLIMB && climbId > 0) dal.climb.evtClimbResultPostwar.trigger(climbId, isWin);
  };
}
