import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { FightType } from '../setup/FightType';

export const era: FightType = {
  ground: '3',
  music: 'xuzhangbeijing_zhandou',
  roles: filter => dal.era.getAllCanUseRoles(...filter),
  hasSpecialRoles: true,
  leave: () => WindowKit.instance.HideWindowByType(EWindowType.EARS_SPACETIME_MMAIN_WINDOW),
  refresh() {
    WindowKit.instance.showMenuFrame(false);
    WindowKit.instance.CloseWindow(EWindowType.ERA_ENEMY_DETAIL);
    dal.era.evtEraUpdateBuff.trigger();
  },
};
