import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { FightType } from '../setup/FightType';

const hideMap = () => WindowKit.instance.HideWindowByType(EWindowType.SLG_MAIN);

export const leagueWar: FightType = {
  beforeResult: hideMap,
  leave: hideMap,
  refresh: () => WindowKit.instance.ShowWindowByType(EWindowType.SLG_MAIN),
};
