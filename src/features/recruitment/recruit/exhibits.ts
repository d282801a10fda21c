import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

const roleInfo = (roleId: number, isNew?: boolean) => () =>
  WindowKit.instance.OpenWindow(EWindowType.RECRUIT_ROLE_INFO, {
    config: dal.tploader.roleTpl.getRoleTpl(roleId)!,
    isNew,
  });

export const exhibits: Exhibits = {
  RECRUIT_ROLE_INFO: roleInfo(1021, true),
};
