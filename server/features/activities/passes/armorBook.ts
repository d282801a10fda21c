import { ForgeNotes } from '#content/activities/things';
import { EActivityType, EArmorBookTaskType, EGuiGuFreelyGiftType as Gift, SystemFunctionIdDefine } from '#enums';
import type { Feature } from '#server/frame/Feature';

/** A passport that pays in equipment. */
export const armorBook: Feature = {
  activity: {
    type: EActivityType.ARMOR_BOOK,
    functionId: SystemFunctionIdDefine.ARMOR_BOOK,
    tasks: { daily: EArmorBookTaskType.DAILY_TASK },
    gifts: [Gift.HIGH_PASSPORT, Gift.ARMOR_BOOK_GIFT, Gift.ARMOR_BOOK_EXP],
    passport: { notes: ForgeNotes, packs: Gift.ARMOR_BOOK_EXP },
  },
};
