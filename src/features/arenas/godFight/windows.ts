import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('godFight', {
  [EWindowType.GODFIGHT_MAIN]: fullWindow(() => import('./main/GodFightMainWindow')),
  [EWindowType.GODFIGHT_BATTLE_INFO]: fullWindow(() => import('./record/GodFightBattleInfoWindow')),
  [EWindowType.GODFIGHT_GUESS_WINDOW]: popup(() => import('./guess/GodFightGuessWindow')),
  [EWindowType.GODFIGHT_GO_GUESS]: popup(() => import('./guess/GodFightGoGuessWindow')),
  [EWindowType.GODFIGHT_GUESS_SUCCESS]: popup(() => import('./guess/GodFightGuessSuccessWindow')),
  [EWindowType.GODFIGHT_MATCH_NOTICE]: popup(() => import('./notices/GodFightMatchNotice')),
  [EWindowType.GODFIGHT_POP_WINDOW]: popup(() => import('./notices/GodFightPopWindow')),
  [EWindowType.GODFIGHT_ADVERTISEMEN]: popup(() => import('./notices/GodFightAdvertisement')),
  [EWindowType.GODFIGHT_SEASON_REWARD]: fullWindow(() => import('./hall/GodFightSeasonRankWindow')),
  [EWindowType.GODFIGHT_REWARD_WINDOW]: popup(() => import('./prizes/GodFightRankPrizeWindow')),
  [EWindowType.GODFIGHT_HONOR_WINDOW]: popup(() => import('./prizes/GodFightSeasonHonorWindow')),
});
