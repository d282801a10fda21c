import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

function openFirstTalk() {
  const dialogList = dal.tploader.mysticalTpl.getTpl(1)?.postwarDialog()?.split(',');
  return WindowKit.instance.OpenWindow(EWindowType.POSTWAR_CHAT, { dialogList });
}

export const exhibits: Exhibits = { POSTWAR_CHAT: { open: openFirstTalk } };
