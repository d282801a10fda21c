import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { ERealmStatus } from '#server/realms';
import { WindowKit } from '#ui/kit/WindowKit';
import { handleAgreement } from './handleAgreement';

export const exhibits: Exhibits = {
  TitleScene: { open: () => WindowKit.instance.restart(), taps: ['LoginButton'], at: 4 },
  LOGIN_DEV_INPUT: () => WindowKit.instance.OpenWindow(EWindowType.LOGIN_DEV_INPUT, () => {}),
  AGREEMENT: () => handleAgreement(1),
  SERVER_LIST: {
    prepare: ({ server }) => {
      server.realms[1].status = ERealmStatus.FULL;
    },
    open: () => WindowKit.instance.OpenWindow(EWindowType.SETTING),
    taps: ['BtnServer'],
  },
};
