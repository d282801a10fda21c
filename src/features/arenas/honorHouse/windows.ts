import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('honorHouse', {
  [EWindowType.HONOR_HOUSE_MAIN]: fullWindow(() => import('./main/HonorHouseWindow')),
  [EWindowType.HONOR_HOUSE_PRIZE_PREVIEW]: popup(() => import('./main/HonorHousePrizePreviewWindow')),
  [EWindowType.HONOR_HOUSE_CHALLENGE]: fullWindow(() => import('./challenge/HonorHouseChallengeWindow')),
  [EWindowType.HONOR_HOUSE_READY_CHALLENGE]: fullWindow(() => import('./challenge/HonorHouseReadyChallengeWindow')),
  [EWindowType.HONOR_HOUSE_REPORT]: fullWindow(() => import('./reports/HonorHouseReportWindow')),
});
