import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('eternalPinnacle', {
  [EWindowType.ETERNAL_PINNACLE_MAIN]: fullWindow(() => import('./EternalPinnacleMainWindow')),
  [EWindowType.ETERNAL_PINNACLE_HONOR]: popup(() => import('./side/EtrnalPinnacleHonorWindow')),
  [EWindowType.ETERNAL_PINNACLE_REWARD_PREVIEW]: popup(() => import('./side/EternalPinnacleRaceRewardWindow')),
  [EWindowType.ETERNAL_PINNACLE_GUESSING_RECORD]: popup(() => import('./side/EternalPinnacleGuessingRecordWindow')),
  [EWindowType.ETERNAL_PINNACLE_SCHEDULING]: popup(() => import('./side/EternalPinnacleTotalFixtureListWindow')),
});
