import { dal } from '#core/dal';
import { EActivityType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { ActInfo } from '#protocol/actInfoV2';
import { MessageGuiGuFreely } from '#ui/kit/queue';
import { WindowKit } from '#ui/kit/WindowKit';

function open() {
  const id = EActivityType.GUI_GU_FREELY;
  const info = { ...new ActInfo(), id, showRole: dal.tploader.activity.getTpl(id).showRole() };
  return WindowKit.instance.OpenWindow(EWindowType.GUI_GU_FREELY_FIRST_OPEN, new MessageGuiGuFreely(info));
}

export const exhibits: Exhibits = { GUI_GU_FREELY_FIRST_OPEN: { open } };
