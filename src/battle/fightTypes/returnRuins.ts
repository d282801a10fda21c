import { dal } from '#core/dal';
import { EFormationType } from '#enums';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

const endTime = () => dal.returnRuins.returnRuinsInfoData?.time;

/** `bossSlot` counts from 0. */
export function setBattleReturnRuins(
  setUp: BattleCreateInfo,
  npcIds: readonly number[],
  bossSlot: number,
  skip = false,
): void {
  const type = EFormationType.RETURN_RUINS;
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.battleParam = { endTime: endTime() };
  setUp.isShowRoleBlood = true;
  setUp.isSkipBattle = skip;
  setUp.bossIdxMap.set(type, bossSlot);
  setUp.setFormationByNpcIdList(type, npcIds);
}

export const returnRuins: FightType = {
  ground: 4,
  roles: filter => dal.returnRuins.getSurvieRoleInfo(...filter),
  hasSpecialRoles: true,
  isStillThere: ({ battleParam }) => battleParam?.endTime === endTime(),
  start: ({ isSkipBattle }) => dal.returnRuins.onApplyReturnRuinsStartFight(isSkipBattle),
  refresh: () => dal.returnRuins.evtBattleClosed.trigger(),
};
