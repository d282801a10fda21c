import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { timestampMs } from '#core/time/serverTime';
import type { EFormationType } from '#enums';
import { TOURNAMENT_TEAMS } from '../rules/teams';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

/** At this stage of a tournament only the best copy of each role is offered. */
const WITHOUT_COPIES = 3;

/** The server fights the matches, so the teams are only saved. */
export function setGodFightConfigPvp(setUp: BattleCreateInfo, types: readonly EFormationType[], stage = 0): void {
  setUp.formationTypeList = types;
  setUp.setBattleBgConfig();
  setUp.battleTitleName = Locale('godFight.teamsTitle');
  setUp.onlySaveFormation = true;
  setUp.progress = stage;
}

export const godFight: FightType = {
  music: 'fight_boss',
  roles: (filter, { progress }) => dal.role.getRoleListEra(...filter, progress !== WITHOUT_COPIES),
  isStillThere: ({ progress }) => dal.godFight.teamsDeadline(dal.godFight.groupOf(progress)) > timestampMs(),
  setUpReplay: setUp => setGodFightConfigPvp(setUp, TOURNAMENT_TEAMS.slice(0, 1)),
};
