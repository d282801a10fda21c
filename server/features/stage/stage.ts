import { ExperienceService } from '#protocol/experience';
import { FightService } from '#protocol/fight';
import { TargetRewardService } from '#protocol/targetReward';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const stage = unbuilt(
  empty(FightService, 'GetStageMsg', 'GetHangUpMsg'),
  empty(ExperienceService, 'GetExperienceMsg', 'StageStars'),
  empty(TargetRewardService, 'GainTargetRewardMsg'),
);
