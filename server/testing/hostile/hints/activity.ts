import { EActivityType } from '#enums';
import { countDeed } from '#server/rules/deeds';
import type { Hints } from '../Hints';

const actId = EActivityType.SMELT_MEDAL;

export const hints: Hints = {
  fair: {
    GetLoginAwardReq: ({ server }) => ({
      actId,
      ids: [server.content.activityBadgeLoginGiftTpl.getRewardList(actId)[0].id()],
    }),
    GetActTaskReward(player) {
      const [row] = player.server.content.guiGuFreelyTaskTpl.getListForActivityId(actId);
      countDeed(player, row.triggerType(), row.triggerValue());
      return { actId, ids: [row.taskId()] };
    },
  },
  outOfReach: ['BuyActGift', 'GetWeekCardAwardReq'],
};
