import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.LiLian,
  {
    [EWindowType.STAGEMAPLEVEL]: popup(() => import('./tab/ChapterTitleWindow')),
    [EWindowType.HANG_UP_MAIN]: popup(() => import('./idle/HangUpMainWindow')),
    [EWindowType.FAST_HANG_UP]: popup(() => import('./idle/FastHangUpMainWindow')),
    [EWindowType.AUTO_FIGHT_DIALOG]: popup(() => import('./autoFight/AutoFightDialogWindow')),
    [EWindowType.AUTO_FIGHT_RESULT]: popup(() => import('./autoFight/AutoFightResultWindow')),
    [EWindowType.STAGE_INFO]: popup(() => import('./stageInfo/StageInfoWindow')),
    [EWindowType.STAGE_PASS]: popup(() => import('./stageInfo/StagePassWindow')),
    [EWindowType.STAGE_PASS_RANK]: popup(() => import('./stageInfo/StagePassRankWindow')),
    [EWindowType.StageReward]: popup(() => import('./chests/StageRewardWindow')),
    [EWindowType.STAGE_USERS]: popup(() => import('./rivals/StageUsersMainWindow')),
    [EWindowType.STAGE_USERS_POP]: popup(() => import('./rivals/StageUsersPopWindow')),
    [EWindowType.WORLD_STAGE_MAP]: fullWindow(() => import('./worldMap/WorldStageMapWindow')),
    [EWindowType.MAPSTAGE]: popup(() => import('./worldMap/MapStageInfoWindow')),
    [EWindowType.POSTWAR_CHAT]: popup(() => import('./talk/PostwarChatWindow')),
    [EWindowType.MYSTICAL_WINODW]: popup(() => import('./mystical/MysticalPopWindow')),
    [EWindowType.TRILIFE_CHALLENGE]: fullWindow(() => import('./trilife/TrilifeChallengWindow')),
    [EWindowType.TRILIFE_RANK_CHANGE]: popup(() => import('./trilife/TrilifeRankChangeWindow')),
  },
  () => import('./bundle'),
);
