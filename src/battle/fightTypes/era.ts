import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EFormationType, EWindowType } from '#enums';
import type { EraEvent } from '#stage/era/Era';
import { WindowKit } from '#ui/kit/WindowKit';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

interface EraFight {
  /** By slot; 0 where one has fallen. */
  readonly npcIds: readonly number[];
  /** Sent to begin the fight. Its `param` may ask for the result alone. */
  readonly event: EraEvent;
  readonly skip: boolean;
  readonly power: number;
}

export function setEraBattleParam(setUp: BattleCreateInfo, { npcIds, event, skip, power }: EraFight): void {
  setUp.formationTypeList = [EFormationType.Era];
  setUp.setBattleBgConfig();
  setUp.battleTitleName = Locale('era.title');
  setUp.setFormationByNpcIdList(EFormationType.Era, npcIds, power);
  setUp.isShowRoleBlood = true;
  setUp.isSkipBattle = skip;
  setUp.battleParam = { eraEvent: event };
}

export const era: FightType = {
  ground: '3',
  place: 'lampNight',
  music: 'xuzhangbeijing_zhandou',
  roles: filter => dal.era.getAllCanUseRoles(...filter),
  hasSpecialRoles: true,
  start({ battleParam }) {
    if (!battleParam?.eraEvent) return false;
    return dal.era.applyEraMapEventUpdate(battleParam.eraEvent);
  },
  leave: () => WindowKit.instance.HideWindowByType(EWindowType.EARS_SPACETIME_MMAIN_WINDOW),
  refresh() {
    WindowKit.instance.showMenuFrame(false);
    WindowKit.instance.CloseWindow(EWindowType.ERA_ENEMY_DETAIL);
    dal.era.evtEraUpdateBuff.trigger();
  },
};
