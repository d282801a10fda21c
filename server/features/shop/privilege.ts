import { PrivilegeService } from '#protocol/privilege';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const privilege = unbuilt(
  empty(
    PrivilegeService,
    'LimitGiftInfoMsgV2',
    'GetWeekMonthGiftMsg',
    'GetUserGrowFundMsg',
    'GetUserGatePassMsg',
    'GmVipResponse',
  ),
);
