import { EGuiGuFreelyGiftType, EWindowType } from '#enums';
import type { PaidLine } from '../line';
import { art } from './art';

const shared = {
  claimWindow: EWindowType.SMELT_MEDAL_UNLOCK,
  passWindow: EWindowType.SMELT_MEDAL_GIFT,
  picture: art.pass,
};

export const loginPass: PaidLine = {
  ...shared,
  giftType: EGuiGuFreelyGiftType.BADGE_LOGIN_PASS,
  pitch: 'smeltMedal.daysPitch',
};

export const trackPass: PaidLine = {
  ...shared,
  giftType: EGuiGuFreelyGiftType.BADGE_TRACK_PASS,
  pitch: 'smeltMedal.trackPitch',
};
