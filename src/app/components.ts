import { General } from '#app/General';
import { ServerFunctionOpen } from '#app/ServerFunctionOpen';
import { Session } from '#app/Session';
import { User } from '#app/User';
import { VxService } from '#app/VxService';
import { Battle } from '#battle/Battle';
import { Tploader } from '#config/Tploader';
import { Activity } from '#features/activity/Activity';
import { ActivityGift } from '#features/activity/ActivityGift';
import { ActivityTask } from '#features/activity/ActivityTask';
import { ActivityV2 } from '#features/activity/ActivityV2';
import { AdventureNews } from '#features/adventureNews/AdventureNews';
import { Arena } from '#features/arena/Arena';
import { Chat } from '#features/chat/Chat';
import { Climb } from '#features/climb/Climb';
import { DemonBoss } from '#features/demonBoss/DemonBoss';
import { DestinyGrid } from '#features/destinyGrid/DestinyGrid';
import { EndlessTower } from '#features/endlessTower/EndlessTower';
import { RoleEquip } from '#features/equip/RoleEquip';
import { RoleWeapon } from '#features/equip/RoleWeapon';
import { EquipBoss } from '#features/equipBoss/EquipBoss';
import { ExerciseLand } from '#features/exerciseLand/ExerciseLand';
import { Exorcism } from '#features/exorcism/Exorcism';
import { FateTravel } from '#features/fateTravel/FateTravel';
import { Friend } from '#features/friend/Friend';
import { GodFight } from '#features/godFight/GodFight';
import { Guild } from '#features/guild/Guild';
import { GuildWishV2 } from '#features/guild/GuildWishV2';
import { HeavenEarth } from '#features/heavenEarth/HeavenEarth';
import { Home } from '#features/home/Home';
import { Res } from '#features/home/Res';
import { SecretPlace } from '#features/home/SecretPlace';
import { HonorHouse } from '#features/honorHouse/HonorHouse';
import { KunLun } from '#features/kunLun/KunLun';
import { League } from '#features/league/League';
import { LeagueHegemony } from '#features/league/LeagueHegemony';
import { LegendArena } from '#features/legendArena/LegendArena';
import { Lunjiantai } from '#features/lunjiantai/Lunjiantai';
import { Mail } from '#features/mail/Mail';
import { FormationPelation } from '#features/miniGame/FormationPelation';
import { MiniGame } from '#features/miniGame/MiniGame';
import { MiniGameDogHead } from '#features/miniGame/MiniGameDogHead';
import { PersonRelation } from '#features/miniGame/PersonRelation';
import { Mission } from '#features/mission/Mission';
import { MonthFund } from '#features/monthFund/MonthFund';
import { MonthTask } from '#features/monthTask/MonthTask';
import { NurturanceGift } from '#features/nurturanceGift/NurturanceGift';
import { PreachArea } from '#features/preachArea/PreachArea';
import { Privilege } from '#features/privilege/Privilege';
import { Rank } from '#features/rank/Rank';
import { Coupon } from '#features/recharge/Coupon';
import { Exchange } from '#features/recharge/Exchange';
import { FirstRecharge } from '#features/recharge/FirstRecharge';
import { PayGift } from '#features/recharge/PayGift';
import { Recharge } from '#features/recharge/Recharge';
import { RecommendGift } from '#features/recharge/RecommendGift';
import { Reclaim } from '#features/reclaim/Reclaim';
import { Recruit } from '#features/recruit/Recruit';
import { ReturnRuins } from '#features/returnRuins/ReturnRuins';
import { SevenDayChallenge } from '#features/sevenDayChallenge/SevenDayChallenge';
import { Shop } from '#features/shop/Shop';
import { NormalSign } from '#features/sign/NormalSign';
import { NoviceSign } from '#features/sign/NoviceSign';
import { SkyBook } from '#features/skyBook/SkyBook';
import { Suvery } from '#features/survey/Suvery';
import { XuanYuanTai } from '#features/xuanYuan/XuanYuanTai';
import { Attribute } from '#roles/Attribute';
import { Role } from '#roles/Role';
import { AutoFightServices } from '#stage/AutoFightServices';
import { Era } from '#stage/era/Era';
import { Fight } from '#stage/Fight';
import { StageMap } from '#stage/StageMap';
import { TargetRewards } from '#stage/TargetRewards';
import { Guide } from '#ui/guide/Guide';
import { Goods } from '#ui/items/Goods';
import { MQ } from '#ui/kit/queue/MQ';
import { PopServices } from '#ui/kit/queue/PopServices';
import { TypeMQ } from '#ui/kit/queue/TypeMQ';
import { RedPoint } from '#ui/redpoint/RedPoint';

/** Every model component of the hub, in the order of creation: each may rely on those before it. */
export const components = {
  tploader: Tploader,
  mq: MQ,
  typeMQ: TypeMQ,
  session: Session,
  user: User,
  general: General,
  goods: Goods,
  mail: Mail,
  role: Role,
  mission: Mission,
  friend: Friend,
  chat: Chat,
  stageMap: StageMap,
  attribute: Attribute,
  shop: Shop,
  roleEquip: RoleEquip,
  rank: Rank,
  fight: Fight,
  battle: Battle,
  climb: Climb,
  guild: Guild,
  targetRewards: TargetRewards,
  privilege: Privilege,
  recharge: Recharge,
  recruit: Recruit,
  preachArea: PreachArea,
  guildWishV2: GuildWishV2,
  arena: Arena,
  legendArena: LegendArena,
  xuanYuan: XuanYuanTai,
  redPoint: RedPoint,
  demonBoss: DemonBoss,
  godFight: GodFight,
  equipBoss: EquipBoss,
  exerciseLand: ExerciseLand,
  kunLun: KunLun,
  destinyGrid: DestinyGrid,
  era: Era,
  adventureNews: AdventureNews,
  sevenDayChallenge: SevenDayChallenge,
  monthFund: MonthFund,
  miniGameDogHead: MiniGameDogHead,
  skyBook: SkyBook,
  fateTravel: FateTravel,
  monthTask: MonthTask,
  returnRuins: ReturnRuins,
  payGift: PayGift,
  normalSign: NormalSign,
  nurturanceGift: NurturanceGift,
  noviceSign: NoviceSign,
  roleWeapon: RoleWeapon,
  home: Home,
  miniGame: MiniGame,
  recommendGift: RecommendGift,
  guide: Guide,
  serverFunction: ServerFunctionOpen,
  exchange: Exchange,
  res: Res,
  activityV2: ActivityV2,
  activityTask: ActivityTask,
  activityGift: ActivityGift,
  activity: Activity,
  vxService: VxService,
  heavenEarth: HeavenEarth,
  honorHouse: HonorHouse,
  exorcism: Exorcism,
  reclaim: Reclaim,
  secretPlace: SecretPlace,
  lunjiantai: Lunjiantai,
  suvery: Suvery,
  personRelation: PersonRelation,
  formationRelation: FormationPelation,
  firstRecharge: FirstRecharge,
  endlessTower: EndlessTower,
  popService: PopServices,
  autoFightService: AutoFightServices,
  league: League,
  leagueHegemony: LeagueHegemony,
  coupon: Coupon,
};

export type Components = { readonly [Member in keyof typeof components]: InstanceType<(typeof components)[Member]> };
