import { RecruitService } from '#protocol/recruit';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const recruit = unbuilt(
  empty(
    RecruitService,
    'GetRecruitMsg',
    'GetRecruitAchievementMsg',
    'GetRecruitWishBlessingMsg',
    'GetRecruitFloorNumMsg',
  ),
);
