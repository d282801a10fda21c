import { EActivityType, EGuiGuFreelyGiftType as Gift, SystemFunctionIdDefine } from '#enums';
import type { Feature } from '#server/frame/Feature';

/** Login days, tasks, gifts and a week card give incense. Burning it is a draw, which the recruitment answers. */
export const prayHouse: Feature = {
  activity: {
    type: EActivityType.PRAY_HOUSE,
    functionId: SystemFunctionIdDefine.PRAY_HOUSE,
    gifts: [Gift.TYPE17, Gift.TYPE18],
    loginDays: {},
    weekCard: { pass: Gift.TYPE17 },
  },
};
