import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.MENU_FRAME,
  {
    [EWindowType.GAME_NOTICE_VIEW]: popup(() => import('./notices/NoticeWindow')),
    [EWindowType.DIALOG_CHAT]: fullWindow(() => import('./story/DialogChatWindow')),
    [EWindowType.PLAYER_INFO]: fullWindow(() => import('./profile/card/PlayerInfoWindow')),
    [EWindowType.PLAYER_CHANGE_NAME]: popup(() => import('./profile/names/PlayerChangeNameWindow')),
    [EWindowType.PLAYER_CHANGE_SIGN]: popup(() => import('./profile/names/PlayerChangeSignWindow')),
    [EWindowType.PLAYER_HEAD]: popup(() => import('./profile/heads/PlayerSelectHeadWindow')),
    [EWindowType.PLAYER_TITLE_LIST]: fullWindow(() => import('./profile/titles/PlayerTitleListWindow')),
    [EWindowType.PLAYER_PERSONALIZES]: fullWindow(() => import('./profile/personalise/PlayerPersonalizesWindow')),
    [EWindowType.SYSTEMOPEN_WINDOW]: popup(() => import('./systemOpen/SystemOpenWindow')),
  },
  () => import('./bundle'),
);
