import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'skyBook',
  {
    [EWindowType.SKY_BOOK_LIST]: fullWindow(() => import('./SkyBookShowWindow')),
    [EWindowType.SKY_BOOK_TIPS]: popup(() => import('./SkyBookTiipsWindow')),
    [EWindowType.SKY_BOOK_STORY]: popup(() => import('./SkyBookBgStoryWindow')),
    [EWindowType.SKY_BOOK_MAIN]: fullWindow(() => import('./SkyBookMainWindow')),
    [EWindowType.SKY_BOOK_LEVEL_UP_RESULT]: popup(() => import('./SkyBookLevelUpResultWindow')),
  },
  () => import('./bundle'),
);
