import { EGiftOpenControlSystemType, EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

const offered = { gift: EGiftOpenControlSystemType.FATE_TRAVEL };

export default windowTable('fateTravel', {
  [EWindowType.FATE_TRAVEL_MAIN]: fullWindow(() => import('./FateTravelMainWindow'), offered),
  [EWindowType.FATE_TRAVEL_PREVIER]: popup(() => import('./prizes/FateTravelStepPrizeWindow')),
  [EWindowType.FATE_TRAVEL_ADVANCE]: popup(() => import('./prizes/FateTravelUpgradePrizeWindow')),
  [EWindowType.FATE_TRAVEL_AWARD_PREVIEW]: popup(() => import('./prizes/FateTravelAwardPreviewWindow'), offered),
});
