import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'Login',
  {
    [EWindowType.AGREEMENT]: fullWindow(() => import('./AgreementWindow')),
    [EWindowType.LOGIN_DEV_INPUT]: popup(() => import('./LoginDevInputWindow')),
    [EWindowType.SERVER_LIST]: fullWindow(() => import('./servers/ServerListWindow')),
    [EWindowType.SERVER_NOTICE]: popup(() => import('#ui/main/notices/GameNotivceWindow')),
  },
  () => import('./bundle'),
);
