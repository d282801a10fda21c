import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'adventureNews',
  {
    [EWindowType.ADVENTURE_NEWS]: fullWindow(() => import('./board/AdventureNewsWindow')),
    [EWindowType.ADVENTURE_NEWS_TASK]: popup(() => import('./task/AdventureNewsTaskWindow')),
    [EWindowType.ADVENTURE_NEWS_ROLE_SELECT]: popup(() => import('./task/AdventureNewsRoleSelectWindow')),
    [EWindowType.ADVENTURE_NEWS_SELECT]: popup(() => import('./settings/AdventureNewsSelectWindow')),
    [EWindowType.ADVENTURE_NEWS_LEVELUP]: popup(() => import('./levels/AdventureNewsLevelUpWindow')),
    [EWindowType.ADVENTURE_NEWS_RATE]: popup(() => import('./levels/AdventureNewsRateWindow')),
  },
  () => import('./bundle'),
);
