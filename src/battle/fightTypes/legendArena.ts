import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import type { PlayerFormation } from '#protocol/general';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { BattleParam } from '../setup/BattleParam';
import type { FightType } from '../setup/FightType';

/** A grade of 0 or less is the one that the player has signed up for. Without an opponent the line-up is only saved. */
export function setBattleConfigLegendArena(
  setUp: BattleCreateInfo,
  grade = 0,
  isAttack = true,
  param?: Pick<BattleParam, 'playerId' | 'recordId' | 'param'>,
  skip = false,
  enemies?: { formations: readonly PlayerFormation[] },
): void {
  const fought = grade > 0 ? grade : (dal.legendArena.legendArenaInfo?.signUpGrade ?? 0);
  const teams = dal.tploader.legendArenaGradeTpl.getLegendArenaGradeTpl(fought)?.team() ?? 0;
  setUp.formationTypeList = dal.legendArena.GetFormationByType(fought, isAttack).slice(0, teams);
  setUp.setBattleBgConfig();
  setUp.battleTitleName = Locale(isAttack ? 'arenaCenter.legend' : 'peak.defenceTitle');
  // The line-up looks for an enemy team under the type of the own one.
  if (enemies) setUp.setFormationByMsg({ formations: enemies.formations.slice(0, teams) }, setUp.formationTypeList);
  setUp.battleParam = param;
  setUp.onlySaveFormation = param !== undefined && !param.playerId;
  setUp.isSkipBattle = skip;
  setUp.isHideMultiTab = true;
  setUp.isReplayAll = true;
}

export const legendArena: FightType = {
  isMatch: true,
  popsUpRewards: true,
  roles: (filter, { battleParam }) => dal.legendArena.getRoleInfoList(...filter, battleParam?.param ?? 0),
  isStillThere: ({ battleParam }) => !battleParam?.playerId || dal.legendArena.isRacingIn(battleParam.param),
  start({ battleParam, isSkipBattle }) {
    if (!battleParam?.playerId) return false;
    dal.legendArena.ChallengeLegendArenaRequest(battleParam.playerId, battleParam.recordId ?? 0, isSkipBattle);
    return true;
  },
  setUpReplay: setBattleConfigLegendArena,
  refresh: () => dal.legendArena.evtGetRefresh.trigger(),
};
