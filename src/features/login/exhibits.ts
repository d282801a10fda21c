import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

export const exhibits: Exhibits = {
  LOGIN_DEV_INPUT: () => WindowKit.instance.OpenWindow(EWindowType.LOGIN_DEV_INPUT, () => {}),
  SERVER_LIST: () => WindowKit.instance.OpenWindow(EWindowType.SERVER_LIST, { inGame: true }),
};
