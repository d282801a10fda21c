import { HubApi } from '#app/http/HubApi';
import { NEXT_STAGE } from '#battle/fightTypes/pve';
import type { BattleCreateInfo } from '#battle/setup/BattleCreateInfo';
import { dal } from '#core/dal';
import { firstTime } from '#core/storage/firstTime';
import { UserDefault } from '#core/storage/UserDefault';
import { EFightType, EFunctionOpenId } from '#enums';
import { isFunctionOpen, isOpenOrTell } from '#ui/kit/nav/functions';

const USED_KEY = 'FirstDouble_Speed';
const HINT_KEY = 'battle_speed2_spine_show';
const USUAL_SPEED_STAGE = 6;

export const isSpeedOpen = (setUp: BattleCreateInfo) =>
  setUp.speedUnconditional || isFunctionOpen(EFunctionOpenId.DOUBLE_SPEED);

export const shownSpeedIndex = (setUp: BattleCreateInfo): number =>
  Math.min(dal.general.speedIndex, setUp.maxSpeedIndex);

/** The fight follows at once; the server keeps the choice for later ones. */
export function savePace(choice: { speedIndex: number } | { isAuto: boolean }): void {
  const { general } = dal;
  Object.assign(general, choice);
  general.saveBattleSpeed();
  general.evtBattleSpeedAutoChanged.trigger();
}

/** After the highest speed comes the lowest. */
export function stepSpeed(setUp: BattleCreateInfo): void {
  if (!setUp.speedUnconditional && !isOpenOrTell(EFunctionOpenId.DOUBLE_SPEED)) return;
  reportFirstUse();
  const next = shownSpeedIndex(setUp) + 1;
  const isBeyond = next > setUp.maxSpeedIndex;
  if (isBeyond && !setUp.speedUnconditional) isOpenOrTell(EFunctionOpenId.TRIPLE_SPEED);
  savePace({ speedIndex: isBeyond ? 0 : next });
}

function reportFirstUse(): void {
  if (dal.battle.switches.isBattlePreviewMode || !firstTime(USED_KEY)) return;
  HubApi.reportJsonData({ eventName: 'FristDouble_Speed', data: '{}' });
}

/** At one stage of the campaign, a player who still fights at the first speed is shown the second. */
export function isSecondSpeedDue(setUp: BattleCreateInfo): boolean {
  const stage = dal.tploader.constantTpl.getConstantValue('speed2.stage') || USUAL_SPEED_STAGE;
  const isNextStage = setUp.fightType === EFightType.PVE && setUp.battleParam?.stageId === NEXT_STAGE;
  const isSlow = isSpeedOpen(setUp) && dal.general.speedIndex === 0;
  return !dal.battle.switches.isBattlePreviewMode && isNextStage && isSlow && dal.fight.nextStageId === stage;
}

/** Whether the button is to draw the eye. It never does again once the player has had a higher speed. */
export function checkSpeedHint(setUp: BattleCreateInfo): boolean {
  const key = HINT_KEY + dal.session.playerId;
  if (dal.battle.switches.isBattlePreviewMode || !isSpeedOpen(setUp) || UserDefault.getBooleanForKey(key)) return false;
  if (dal.general.speedIndex === 0) return true;
  UserDefault.setBooleanForKey(key, true);
  return false;
}
