import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'destinyGrid',
  {
    [EWindowType.DESTINY_GRID]: fullWindow(() => import('./window/DestinyGridWindow')),
    [EWindowType.DESTINY_GRID_EQUIP_TIPS]: popup(() => import('./tips/DestinyGridEquipTipsWindow')),
    [EWindowType.DESTINY_GRID_SUIT_TIPS]: popup(() => import('./suits/DestinyGridSuitTipsWindow')),
    [EWindowType.DESTINY_GRID_LEVEL_UP]: fullWindow(() => import('./growth/DestinyGridLevelUpWindow')),
    [EWindowType.DESTINY_GRID_FAST_LEVEL_UP]: popup(() => import('./growth/DestinyGridFastLevelUpWindow')),
    [EWindowType.DESTINY_GRID_LEVEL_UP_RESULT]: popup(() => import('./growth/DestinyGridLevelUpResultWindow')),
  },
  () => import('./bundle'),
);
