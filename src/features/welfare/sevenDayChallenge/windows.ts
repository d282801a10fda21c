import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('sevenDayChallenge', {
  [EWindowType.SEVEN_DAY_MAIN]: fullWindow(() => import('./SevenDayMainWindow')),
  [EWindowType.SEVEN_DAY_TAB]: fullWindow(() => import('./SevenDayTabWindow')),
  [EWindowType.SEVEN_FIRST_OPEN]: popup(() => import('./SevenDayChallengePopup')),
});
