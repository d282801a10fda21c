import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('arena', {
  [EWindowType.ARENA_CENTER]: fullWindow(() => import('./center/ArenaCenterView')),
  [EWindowType.LUN_JIAN_FENG]: fullWindow(() => import('./main/LunJianFengView')),
  [EWindowType.LUN_JIAN_FENG_CHALLENGE]: fullWindow(() => import('./challenge/LJFChallengeView')),
  [EWindowType.LUN_JIAN_FENG_PRIZE_PREVIEW]: popup(() => import('./main/LJFStagePrizeView')),
  [EWindowType.LUN_JIAN_FENG_REPORT]: fullWindow(() => import('./reports/LJFBattleReportView')),
});
