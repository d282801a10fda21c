import { firstId } from '#content/ids';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

/** The talk before the first stage. */
const chatList = [100, 101, 102, 103].map(line => firstId.stage + line);

export const exhibits: Exhibits = {
  DIALOG_CHAT: {
    open: () => WindowKit.instance.OpenWindow(EWindowType.DIALOG_CHAT, { chatList }),
    taps: ['BtnNext', 'BtnNext'],
  },
};
