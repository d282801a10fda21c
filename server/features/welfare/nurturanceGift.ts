import { MissionService } from '#protocol/mission';
import { NurturanceGiftService } from '#protocol/nurturanceGift';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const nurturanceGift = unbuilt(
  empty(NurturanceGiftService, 'IntegralGiftInfo', 'DaliyGiftInfo'),
  empty(MissionService, 'LimitTimeTaskResp'),
);
