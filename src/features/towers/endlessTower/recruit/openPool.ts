import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { WindowKit } from '#ui/kit/WindowKit';
import { EEndlessType } from '../rules';

export interface PoolData {
  readonly endlessType: EEndlessType;
}

/** When the tower's pool has its next round. */
export function towerRoundText(isText = false): string {
  const tower = dal.endlessTower;
  const { nextRecruitLevel, isTowerRoundDue } = tower.endlessTowerInfo;
  if (isTowerRoundDue) return Locale('endlessTower.recruit.tips.due');
  if (nextRecruitLevel === 0) return Locale('endlessTower.recruit.tips.done');
  const layer = tower.getEndlessTowerLayerName(nextRecruitLevel, 0, { isText, isHideLayer: true });
  return Locale('endlessTower.recruit.tips.target1') + layer + Locale('endlessTower.recruit.tips.target2');
}

export function tellNoTicket(): void {
  WindowKit.instance.OpenWindow(EWindowType.ENDLESS_TOWER_RECRUIT_TIPS, {
    tipsStr: Locale('endlessTower.recruit.tips.lack'),
    btnStr: Locale('endlessTower.recruit.tips.gain'),
  });
}

/** Goes on with a pool's round or begins one; or says what is missing. */
export function openPool(endlessType: EEndlessType): void {
  if (dal.endlessTower.hasRound(endlessType)) {
    WindowKit.instance.OpenWindow(EWindowType.ENDLESS_TOWER_RECRUIT, { endlessType });
  } else if (endlessType === EEndlessType.TOWER) {
    Alert.show(towerRoundText(true));
  } else {
    tellNoTicket();
  }
}
