import { EGuiGuFreelyGiftType, EGuiGuFreelyTaskType, EWindowType } from '#enums';
import type { PassLook } from '../passport/PassLook';
import { art } from './art';

/** The keys of the window's tabs. */
export const Tab = { RECRUIT: '0', PASS: '1', SHOP: '2', TRIALS: '3', DAILY: '4' } as const;

/** Who hands out the day gifts, whoever the host is. */
export const KEEPER_OF_BOXES = 326;

export const valleyPassport: PassLook = {
  levelsText: 'gui.gu.tab.2',
  lists: EGuiGuFreelyTaskType,
  redPointKey: (actId, subTab) => `guiGuFreely-${actId}-tab2-subTab-${subTab}`,
  claim: {
    window: EWindowType.GUI_GU_FREELY_DRAW_PASSPORT,
    picture: art.offer,
    pitch: 'guiGu.passPitch',
    normalText: 'guiGu.normalLine',
    advancedText: 'guiGu.advancedLine',
  },
  exp: {
    window: EWindowType.GUI_GU_FREELY_BUY_EXP,
    title: 'guiGu.expTitle',
    giftType: EGuiGuFreelyGiftType.DISCOUNT_GIDT,
    isZeroSoldOut: true,
  },
};
