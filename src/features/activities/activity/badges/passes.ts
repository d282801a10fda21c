import { EGuiGuFreelyGiftType, EWindowType } from '#enums';
import type { PaidLine } from '../line';
import { art } from './art';

const shared = {
  claimWindow: EWindowType.SMELT_MEDAL_UNLOCK,
  passWindow: EWindowType.SMELT_MEDAL_GIFT,
  picture: art.pass,
};

export const loginPass: PaidLine = { ...shared, giftType: EGuiGuFreelyGiftType.TYPE5, pitch: 'smeltMedal.daysPitch' };

export const trackPass: PaidLine = { ...shared, giftType: EGuiGuFreelyGiftType.TYPE6, pitch: 'smeltMedal.trackPitch' };
