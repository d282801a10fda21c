import { General } from '#app/General';
import { ServerFunctionOpen } from '#app/ServerFunctionOpen';
import { Session } from '#app/Session';
import { User } from '#app/User';
import { VxService } from '#app/VxService';
import { Battle } from '#battle/Battle';
import { Tploader } from '#config/Tploader';
import { Activity } from '#features/activities/activity/Activity';
import { ActivityGift } from '#features/activities/activity/ActivityGift';
import { ActivityTask } from '#features/activities/activity/ActivityTask';
import { ActivityV2 } from '#features/activities/activity/ActivityV2';
import { FateTravel } from '#features/activities/fateTravel/FateTravel';
import { Arena } from '#features/arenas/arena/Arena';
import { GodFight } from '#features/arenas/godFight/GodFight';
import { HeavenEarth } from '#features/arenas/heavenEarth/HeavenEarth';
import { HonorHouse } from '#features/arenas/honorHouse/HonorHouse';
import { LegendArena } from '#features/arenas/legendArena/LegendArena';
import { AdventureNews } from '#features/bosses/adventureNews/AdventureNews';
import { DemonBoss } from '#features/bosses/demonBoss/DemonBoss';
import { EquipBoss } from '#features/bosses/equipBoss/EquipBoss';
import { DestinyGrid } from '#features/gear/destinyGrid/DestinyGrid';
import { RoleEquip } from '#features/gear/equip/RoleEquip';
import { RoleWeapon } from '#features/gear/equip/RoleWeapon';
import { PreachArea } from '#features/gear/preachArea/PreachArea';
import { SkyBook } from '#features/gear/skyBook/SkyBook';
import { ExerciseLand } from '#features/guild/exerciseLand/ExerciseLand';
import { Exorcism } from '#features/guild/exorcism/Exorcism';
import { GuildWishV2 } from '#features/guild/hall/blessing/GuildWishV2';
import { Guild } from '#features/guild/hall/Guild';
import { KunLun } from '#features/guild/kunLun/KunLun';
import { Lunjiantai } from '#features/guild/lunjiantai/Lunjiantai';
import { Home } from '#features/home/mansion/Home';
import { Res } from '#features/home/mansion/Res';
import { SecretPlace } from '#features/home/secretPlace/SecretPlace';
import { League } from '#features/leagueWar/League';
import { LeagueHegemony } from '#features/leagueWar/LeagueHegemony';
import { FormationPelation } from '#features/miniGames/FormationPelation';
import { MiniGame } from '#features/miniGames/MiniGame';
import { MiniGameDogHead } from '#features/miniGames/MiniGameDogHead';
import { PersonRelation } from '#features/miniGames/PersonRelation';
import { Recruit } from '#features/recruitment/recruit/Recruit';
import { Privilege } from '#features/shop/privilege/Privilege';
import { Coupon } from '#features/shop/recharge/Coupon';
import { Exchange } from '#features/shop/recharge/Exchange';
import { FirstRecharge } from '#features/shop/recharge/FirstRecharge';
import { PayGift } from '#features/shop/recharge/PayGift';
import { Recharge } from '#features/shop/recharge/Recharge';
import { RecommendGift } from '#features/shop/recharge/RecommendGift';
import { Shop } from '#features/shop/shops/Shop';
import { Chat } from '#features/social/chat/Chat';
import { Friend } from '#features/social/friend/Friend';
import { Mail } from '#features/social/mail/Mail';
import { Rank } from '#features/social/rank/Rank';
import { Climb } from '#features/towers/climb/Climb';
import { EndlessTower } from '#features/towers/endlessTower/EndlessTower';
import { Reclaim } from '#features/towers/reclaim/Reclaim';
import { ReturnRuins } from '#features/towers/returnRuins/ReturnRuins';
import { XuanYuanTai } from '#features/towers/xuanYuan/XuanYuanTai';
import { Mission } from '#features/welfare/mission/Mission';
import { MonthFund } from '#features/welfare/monthFund/MonthFund';
import { MonthTask } from '#features/welfare/monthTask/MonthTask';
import { NoviceSign } from '#features/welfare/noviceSign/NoviceSign';
import { NurturanceGift } from '#features/welfare/nurturanceGift/NurturanceGift';
import { SevenDayChallenge } from '#features/welfare/sevenDayChallenge/SevenDayChallenge';
import { NormalSign } from '#features/welfare/sign/NormalSign';
import { Suvery } from '#features/welfare/survey/Suvery';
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
import { redPointHub } from '#ui/redpoint/redPointHub';
import { redPoints } from './redPoints';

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
  redPoint: redPointHub(redPoints),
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
