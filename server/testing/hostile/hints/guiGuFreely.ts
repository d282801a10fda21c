import { EActivityType, EGuiGuFreelyGiftType as Gift } from '#enums';
import { notePurchase } from '#server/features/activities/parts/purchases';
import { allowRun } from '#server/features/activities/runs';
import type { Hints } from '../Hints';

const actId = EActivityType.GUI_GU_FREELY;

export const hints: Hints = {
  fair: {
    GetSuperAwardReq(player) {
      const giftsOf = (type: Gift) => player.server.content.guiGuFreelyGiftTpl.getTplForTypeActId(actId, type);
      for (const day of giftsOf(Gift.DAILY_GIFT)) notePurchase(player, allowRun(player, actId), day.giftId(), 1);
      return { actId, id: giftsOf(Gift.ALL_DAYS_GIFT)[0].giftId() };
    },
  },
};
