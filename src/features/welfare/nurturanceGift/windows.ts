import { EGiftOpenControlSystemType, EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('nurturanceGift', {
  [EWindowType.YCGIFTS]: fullWindow(() => import('./YCGiftsWindow'), { gift: EGiftOpenControlSystemType.YC_GIFTS }),
  [EWindowType.RECRUIT_ROUNDS]: popup(() => import('./lines/RecruitCumulateRewardWindow')),
});
