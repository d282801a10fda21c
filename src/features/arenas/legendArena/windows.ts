import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('legendArena', {
  [EWindowType.ARENA_LEGEND]: fullWindow(() => import('./grades/ArenaLegendWindow')),
  [EWindowType.ARENA_LEGEND_JOIN]: popup(() => import('./join/ArenaLegendJoinWindow')),
  [EWindowType.ARENA_LEGEND_JOIN_TIPS]: popup(() => import('./join/ArenaLegendJoinTipsWindow')),
  [EWindowType.ARENA_LEGEND_NOTICE]: popup(() => import('./join/ArenaLegendNoticeWindow')),
  [EWindowType.ARENA_LEGEND_POINT_RACE]: fullWindow(() => import('./race/ArenaLegendPointRaceWindow')),
  [EWindowType.ARENA_LEGEND_CHALLENGE]: fullWindow(() => import('./challenge/ArenaLegendChallengeWindow')),
  [EWindowType.ARENA_LEGEND_RECORD]: fullWindow(() => import('./challenge/ArenaLegendRecordWindow')),
  [EWindowType.ARENA_LEGEND_TICKET]: popup(() => import('../shared/TicketWindow')),
  [EWindowType.ARENA_LEGEND_ACHIEVEMENT]: fullWindow(() => import('./prizes/ArenaLegendAchievementWindow')),
  [EWindowType.ARENA_LEGEND_RANK_REWARD]: popup(() => import('./prizes/ArenaLegendRankRewardWindow')),
  [EWindowType.ARENA_LEGEND_REWARD]: popup(() => import('./prizes/ArenaLegendRewardWindow')),
  [EWindowType.ARENA_LEGEND_RANK_UP]: popup(() => import('./prizes/ArenaLegendRankUpWindow')),
});
