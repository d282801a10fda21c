import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('noviceSign', {
  [EWindowType.NOVICE_SIGN]: popup(() => import('./NoviceSignWindow')),
  [EWindowType.TOMORROW_PRIZE]: popup(() => import('./TomorrowPrizeWindow')),
  [EWindowType.HUNDRED_DRAWS]: fullWindow(() => import('./HundredDrawsWindow')),
});
