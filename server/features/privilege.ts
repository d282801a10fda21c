import { PrivilegeService } from '#protocol/privilege';
import { empty, unbuilt } from '../frame/unbuilt';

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
