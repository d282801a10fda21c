import { fixedRolesOf } from '#battle/rules/enemies';
import { EActivityType, EGuiGuFreelyGiftType } from '#enums';
import { countDeed } from '#server/rules/deeds';
import type { Hints } from '../Hints';

const actId = EActivityType.SMELT_MEDAL;
const VALLEY = EActivityType.GUI_GU_FREELY;

export const hints: Hints = {
  fair: {
    BuyActGift({ server }) {
      const [gift] = server.content.guiGuFreelyGiftTpl.getTplForTypeActId(VALLEY, EGuiGuFreelyGiftType.DAILY_GIFT);
      return { actId: VALLEY, id: gift.giftId() };
    },
    GgzhTreasureAwardReq: () => ({ actId: VALLEY }),
    GgzhChallengeReq({ server }) {
      const [trial] = server.content.guiGuFreelyFightTpl.getListForActivityId(VALLEY);
      return { actId: VALLEY, id: trial.id(), slots: [0, ...fixedRolesOf(trial.npcFix()).values()] };
    },
    GetLoginAwardReq: ({ server }) => ({
      actId,
      ids: [server.content.activityBadgeLoginGiftTpl.getRewardList(actId)[0].id()],
    }),
    GetWeekCardAwardReq: () => ({ actId: EActivityType.PRAY_HOUSE }),
    GetActTaskReward(player) {
      const [row] = player.server.content.guiGuFreelyTaskTpl.getListForActivityId(actId);
      countDeed(player, row.triggerType(), row.triggerValue());
      return { actId, ids: [row.taskId()] };
    },
  },
};
