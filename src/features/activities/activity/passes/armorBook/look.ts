import { EArmorBookTaskType, EGuiGuFreelyGiftType, EWindowType } from '#enums';
import type { PassLook } from '../passport/PassLook';
import { art } from './art';

export const bookPassport: PassLook = {
  levelsText: 'armor.book.tab.2.sub.1',
  lists: EArmorBookTaskType,
  redPointKey: (actId, subTab) => `armorBook-${actId}-tab3-subTab-${subTab}`,
  claim: {
    window: EWindowType.ARMOR_BOOK_UNLOCk,
    picture: art.offer,
    pitch: 'armor.book.text.2',
    normalText: 'armor.book.passport.unlock.normal',
    advancedText: 'armor.book.passport.unlock.advance',
    nothingText: 'ErrorCode.5906',
  },
  exp: {
    window: EWindowType.ARMOR_BOOK_GIFT,
    title: 'armorBook.expTitle',
    giftType: EGuiGuFreelyGiftType.ARMOR_BOOK_EXP,
  },
};
