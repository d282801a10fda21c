import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'wishList',
  {
    [EWindowType.WISH_LIST]: fullWindow(() => import('./WishListMainWindow')),
    [EWindowType.WISH_RECRUIT_CARD]: fullWindow(() => import('./reveal/WishListRecruitCardWindow')),
    [EWindowType.WISH_RECRUIT_SELECT]: popup(() => import('./draw/WishListRecruitSelectWindow')),
    [EWindowType.WISH_RECRUIT_REWARD]: popup(() => import('./draw/WishListRecruitRewardWindow')),
    [EWindowType.WISH_RECRUIT_TASK]: popup(() => import('./draw/WishListRecruitTaskWindow')),
    [EWindowType.WISH_RECRUIT_UNLOCK]: popup(() => import('../line/LineClaimWindow')),
    [EWindowType.WISH_RECRUIT_BUY_GIFT]: popup(() => import('../line/LinePassWindow')),
    [EWindowType.WISH_CHANGE_ROLE]: popup(() => import('./roleGifts/WishListChooseRoleView')),
    [EWindowType.WISH_BOSS_TASK]: popup(() => import('./boss/WishListBossTaskView')),
    [EWindowType.WISH_BOSS_RANK]: popup(() => import('./boss/WishBossRankDetailView')),
    [EWindowType.WISH_BOSS_RANK_REWARD]: popup(() => import('./boss/WishListRankView')),
  },
  () => import('./bundle'),
);
