import { ActInfoV2Service } from '#protocol/actInfoV2';
import { AdventureNewsService } from '#protocol/adventureNews';
import { ClimbService } from '#protocol/climb';
import { CouponService } from '#protocol/coupon';
import { DestinyGridService } from '#protocol/destinyGrid';
import { ExperienceService } from '#protocol/experience';
import { FateTravelService } from '#protocol/fateTravel';
import { FightService } from '#protocol/fight';
import { FirstPayGiftService } from '#protocol/firstPayGift';
import { GodFightV1Service } from '#protocol/godFightV1';
import { MiniGameService } from '#protocol/miniGame';
import { MissionService } from '#protocol/mission';
import { MonthFundService } from '#protocol/monthFund';
import { MonthTaskService } from '#protocol/monthTask';
import { NoviceSignService } from '#protocol/noviceSign';
import { NurturanceGiftService } from '#protocol/nurturanceGift';
import { PayGiftService } from '#protocol/payGift';
import { PrivilegeService } from '#protocol/privilege';
import { RechargeService } from '#protocol/recharge';
import { RecommendGiftService } from '#protocol/recommendGift';
import { RecruitService } from '#protocol/recruit';
import { ReturnRuinsService } from '#protocol/returnRuins';
import { RoleService } from '#protocol/role';
import { RoleEquipService } from '#protocol/roleEquip';
import { RoleWeaponService } from '#protocol/roleWeapon';
import { SevenDayChallengeService } from '#protocol/sevenDayChallenge';
import { SignService } from '#protocol/sign';
import { SurveyService } from '#protocol/survey';
import { TargetRewardService } from '#protocol/targetReward';
import { UserService } from '#protocol/user';
import type { ServiceClass } from '#protocol/wire';
import type { Feature } from '../frame/GameServer';

type Heard<Service> = Service extends ServiceClass<infer _, infer Messages> ? keyof Messages : never;

const empty = <Service extends object>(of: Service, ...names: Heard<Service>[]) => ({ of, names });

/**
 * States that the client waits for after a login and that no feature answers for yet: each comes empty. Whoever writes
 * the feature takes its line out.
 */
const states = [
  empty(UserService, 'UserPowerUpdate'),
  empty(RoleService, 'GetRoleMsg', 'GetFormationMsg', 'GetRoleBooksMsg'),
  empty(RoleEquipService, 'GetRoleEquipMsg'),
  empty(RoleWeaponService, 'RoleWeaponInfoList'),
  empty(DestinyGridService, 'GetDestinyGridMsg'),
  empty(FightService, 'GetStageMsg', 'GetHangUpMsg'),
  empty(ExperienceService, 'GetExperienceMsg', 'StageStars'),
  empty(
    RecruitService,
    'GetRecruitMsg',
    'GetRecruitAchievementMsg',
    'GetRecruitWishBlessingMsg',
    'GetRecruitFloorNumMsg',
  ),
  empty(TargetRewardService, 'GainTargetRewardMsg'),
  empty(ClimbService, 'GetClimbMsg'),
  empty(ReturnRuinsService, 'ReturnRuinsInfo'),
  empty(AdventureNewsService, 'GetAdventureNewsMsg'),
  empty(GodFightV1Service, 'GodFightInfoV1'),
  empty(ActInfoV2Service, 'GetActInfoResult'),
  empty(FateTravelService, 'FateTravelInfoMsg'),
  empty(SurveyService, 'SurveyResponse'),
  empty(MiniGameService, 'MiniGameInfo'),
  empty(MissionService, 'PushAllTaskInfo', 'LimitTimeTaskResp'),
  empty(SignService, 'SignInfo'),
  empty(NoviceSignService, 'NoviceSignInfo'),
  empty(MonthFundService, 'GetMonthFundMsg'),
  empty(MonthTaskService, 'MonthTaskInfo'),
  empty(SevenDayChallengeService, 'SevenDayChallengeInfo'),
  empty(NurturanceGiftService, 'IntegralGiftInfo', 'DaliyGiftInfo'),
  empty(RechargeService, 'RechargeInfo', 'GetContractMsg'),
  empty(
    PrivilegeService,
    'LimitGiftInfoMsgV2',
    'GetWeekMonthGiftMsg',
    'GetUserGrowFundMsg',
    'GetUserGatePassMsg',
    'GmVipResponse',
  ),
  empty(PayGiftService, 'PayGiftInfo'),
  empty(FirstPayGiftService, 'FirstPayGiftMsg'),
  empty(RecommendGiftService, 'RecommendGiftInfo'),
  empty(CouponService, 'CouponInfo'),
];

export const notYet: Feature = player => () => {
  for (const { of, names } of states) {
    const service = player.service(of) as unknown as Readonly<Record<string, (message: object) => void>>;
    for (const name of names) service[name]({});
  }
};
