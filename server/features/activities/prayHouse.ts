import { EActivityType, EGuiGuFreelyGiftType as Gift, SystemFunctionIdDefine } from '#enums';
import type { Feature } from '#server/frame/Feature';

/** Login days, tasks, gifts and a week card give incense. Burning it is a draw, which the recruitment answers. */
export const prayHouse: Feature = {
  activity: {
    type: EActivityType.PRAY_HOUSE,
    functionId: SystemFunctionIdDefine.PRAY_HOUSE,
    gifts: [Gift.PRAY_HOUSE_WEEK_CARD, Gift.PRAY_HOUSE_GIFT],
    loginDays: {},
    weekCard: { pass: Gift.PRAY_HOUSE_WEEK_CARD },
  },
};
