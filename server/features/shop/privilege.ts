import { PrivilegeService } from '#protocol/privilege';
import { RecommendGiftService } from '#protocol/recommendGift';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const privilege = unbuilt(
  empty(PrivilegeService, 'LimitGiftInfoMsgV2', 'GetUserGrowFundMsg', 'GetUserGatePassMsg'),
  empty(RecommendGiftService, 'RecommendGiftInfo'),
);
