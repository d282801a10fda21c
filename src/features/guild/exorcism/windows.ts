import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('exorcism', {
  [EWindowType.EXORCISM_MAIN]: fullWindow(() => import('./main/ExorcismMainWindow')),
  [EWindowType.EXORCISM_CHALLENGE]: popup(() => import('./challenge/ExorcismChallengeWindow')),
  [EWindowType.EXORCISM_RANK]: popup(() => import('./ranks/ExorcismRankWindow')),
  [EWindowType.EXORCISM_DAMAGE_RANK]: popup(() => import('./ranks/ExorcismDamageRankWindow')),
  [EWindowType.EXORCISM_HARM_PRIZE]: popup(() => import('./prizes/ExorcismHarmPrizeWindow')),
  [EWindowType.EXORCISM_SHOP]: fullWindow(() => import('./shop/ExorcismShopWindow')),
});
