import type { EHomeBuildID, EHomeRafflePlunderType } from '#enums';
import { enumOf, int32, int64, list, message, service, text } from './wire';

export class HomeBuildState extends message({
  /** The place on the map; the main building's is 0. */
  index: int32,
  buildId: enumOf<EHomeBuildID>(),
  /** Below 0 while the place is locked. */
  lv: int32,
  /** Stored and not collected yet. */
  num: int64,
}) {}

export class HomeSubSkillInfo extends message({ skillId: int32, lv: int32 }) {}

export class HomeSkillState extends message({
  skillId: int32,
  power: int64,
  /** A missing skill is not open yet. */
  subSkill: list(HomeSubSkillInfo),
}) {}

export class HomeRaffleState extends message({
  /** The rate of one raffle, 1 to 3; 0 until it is set. */
  costNum: int32,
  raffleAwardId: int32,
}) {}

export class HomeAchievementState extends message({
  ids: list(int32),
  buildProgress: int32,
  raffleCost: int32,
}) {}

export class HomePlunderReward extends message({
  index: int32,
  /** As a reward text. */
  reward: text,
  name: text,
  useIcon: int32,
  useFrame: int32,
  level: int32,
}) {}

export class HomePlunderInfo extends message({
  type: enumOf<EHomeRafflePlunderType>(),
  costNum: int32,
  /** The homes to choose from, or the marks in one home. */
  rewards: list(HomePlunderReward),
}) {}

export class HomeInfo extends message({
  /** Level of the main building. */
  mainLevel: int32,
  builds: list(HomeBuildState),
  skills: list(HomeSkillState),
  raffleInfo: HomeRaffleState,
  homeAchievementInfo: HomeAchievementState,
  /** One that was drawn and is not taken yet. */
  plunder: HomePlunderInfo,
}) {}

export class GetBuildStorageReward extends message({
  /** -1 collects from every building. */
  index: int32,
}) {}

export class DoHomeRaffleResult extends message({
  configId: int32,
  /** As a reward text. */
  rewards: text,
  plunder: HomePlunderInfo,
}) {}

/** All families that the player has. */
class HomeSkills extends message({ skills: list(HomeSkillState) }) {}

export class HomeService extends service('HomeService', {
  send: {
    OpenHome: [20481, {}, 'repeatable'],
    GetBuildStorageReward: [20482, GetBuildStorageReward],
    UpHomeBuildLv: [20483, { index: int32 }],
    GetHomeAchievementReward: [20484, { ids: list(int32) }],
    UpHomeSkillLv: [20486, { skillId: int32, step: int32 }],
    RestHomeSkill: [20487, { skillId: int32 }],
    SetHomeRaffleCostNum: [20488, { costNum: int32 }],
    DoHomeRaffle: [20489, {}],
    HomeSelectRafflePlunderReward: [20491, { indexes: list(int32) }],
  },
  on: {
    HomeInfo: [20481, HomeInfo],
    GetBuildStorageRewardResult: [20482, { builds: list(HomeBuildState) }],
    UpHomeBuildLvResult: [20483, { mainLevel: int32, builds: list(HomeBuildState) }],
    GetHomeAchievementRewardResult: [20484, HomeAchievementState],
    UpdateAchievement: [20485, HomeAchievementState],
    UpHomeSkillLvResult: [20486, HomeSkills],
    RestHomeSkillResult: [20487, HomeSkills],
    SetHomeRaffleCostNumResult: [20488, HomeRaffleState],
    DoHomeRaffleResult: [20489, DoHomeRaffleResult],
    HomeSkillUnlock: [20490, HomeSkills],
    HomeSelectRafflePlunderRewardResult: [20491, HomeRaffleState],
  },
}) {}
