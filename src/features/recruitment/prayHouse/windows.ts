import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'prayHouse',
  {
    [EWindowType.PRAY_HOUSE_MAIN]: fullWindow(() => import('./PrayHouseMainWindow')),
    [EWindowType.PRAY_HOUSE_CARD]: popup(() => import('./pray/PrayHouseRecruitCardWindow')),
    [EWindowType.PRAY_HOUSE_REWARD_PREVIEW]: popup(() => import('./PrayHouseRewardPreviewWindow')),
    [EWindowType.PRAY_HOUSE_WEEK_CARD]: popup(() => import('#features/activities/activity/line/LinePassWindow')),
  },
  () => import('./bundle'),
);
