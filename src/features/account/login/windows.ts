import { EWindowStyle, EWindowType } from '#enums';
import { windowTable } from '#ui/kit/WindowTable';
import type { AgreementData } from './AgreementWindow';
import type { ServerListData } from './servers/ServerListWindow';

declare module '#ui/kit/WindowData' {
  interface WindowData {
    [EWindowType.AGREEMENT]: AgreementData;
    /** Called once there is an account. */
    [EWindowType.LOGIN_DEV_INPUT]: () => void;
    [EWindowType.SERVER_LIST]: ServerListData;
  }
}

export default windowTable('Login', () => import('./bundle'), {
  [EWindowType.AGREEMENT]: { path: 'AgreementWindow' },
  [EWindowType.LOGIN_DEV_INPUT]: { path: 'LoginDevInputWindow', style: EWindowStyle.POP },
  [EWindowType.SERVER_LIST]: { path: 'ServerListWindow' },
});
