import { EFormationType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

/** The server fights with the saved line-up: here it is only set. */
export function setBattleConfigSlg(setUp: BattleCreateInfo): void {
  setUp.formationTypeList = [EFormationType.SLG];
  setUp.setBattleBgConfig();
  setUp.onlySaveFormation = true;
}

const hideMap = () => WindowKit.instance.HideWindowByType(EWindowType.SLG_MAIN);

export const leagueWar: FightType = {
  beforeResult: hideMap,
  leave: hideMap,
  refresh: () => WindowKit.instance.ShowWindowByType(EWindowType.SLG_MAIN),
};
