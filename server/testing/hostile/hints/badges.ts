import { EActivityType, EBadgeActivityTaskType } from '#enums';
import type { Hints } from '../Hints';

const actId = EActivityType.SMELT_MEDAL;

export const hints: Hints = {
  fair: {
    GetBadgeLoginAwardReq: ({ server }) => ({
      actId,
      ids: [server.content.activityBadgeLoginGiftTpl.getRewardList(actId)[0].id()],
    }),
    GetBaiLianBadgeAwardReq({ server }) {
      const track = server.content.guiGuFreelyTaskTpl.getTaskListForTypeActivityId(
        actId,
        EBadgeActivityTaskType.SMELT_MEDAL,
      );
      return { actId, ids: [track[1].taskId()] };
    },
    BadgeShopExchangeReq: ({ server }) => ({
      actId,
      id: server.content.activityBadgeShopTpl.getRewardList(actId)[0].id(),
      num: 1,
    }),
  },
};
