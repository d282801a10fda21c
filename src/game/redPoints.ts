import { RedPointPlayerInfo } from '#app/redPoints';
import { RedPointSmeltMedal } from '#features/activities/activity/badges/redPoints';
import { RedPointHuaDengStreet } from '#features/activities/activity/lanterns/redPoints';
import { RedPointArmorBook, RedPointGuiGuFreely } from '#features/activities/activity/passes/redPoints';
import { RedPointWishList } from '#features/activities/activity/wish/redPoints';
import { RedPointFateTravel } from '#features/activities/fateTravel/redPoints';
import { RedPointLunJianFeng } from '#features/arenas/arena/redPoints';
import { RedPointGodFight } from '#features/arenas/godFight/redPoints';
import { RedPointHonorHouse } from '#features/arenas/honorHouse/redPoints';
import { RedPointArenaLegend } from '#features/arenas/legendArena/redPoints';
import { RedPointAdventureNews } from '#features/bosses/adventureNews/redPoints';
import { RedPointDemonBoss } from '#features/bosses/demonBoss/redPoints';
import { RedPointEquipBoss } from '#features/bosses/equipBoss/redPoints';
import { RedPointPreachArea } from '#features/gear/preachArea/redPoints';
import { RedPointExerciseLand } from '#features/guild/exerciseLand/redPoints';
import { RedPointExorcism } from '#features/guild/exorcism/redPoints';
import { RedPointFactionMadal, RedPointXianZuBiYou } from '#features/guild/hall/redPoints';
import { RedPointKunLun } from '#features/guild/kunLun/redPoints';
import { RedPointLunjiantai } from '#features/guild/lunjiantai/redPoints';
import { RedPointShuiYueDongTian } from '#features/home/mansion/redPoints';
import { RedPointHomeSecret } from '#features/home/secretPlace/redPoints';
import { RedPointMiniGame } from '#features/miniGames/redPoints';
import { RedPointPrayHouse } from '#features/recruitment/prayHouse/redPoints';
import { RedPointRecruit } from '#features/recruitment/recruit/redPoints';
import { RedPointGmVip } from '#features/shop/gmVip/redPoints';
import { RedPointPrivilege } from '#features/shop/privilege/redPoints';
import { RedPointTotalRecharge } from '#features/shop/recharge/redPoints';
import { RedPointChat } from '#features/social/chat/redPoints';
import { RedPointFriend } from '#features/social/friend/redPoints';
import { RedPointMail } from '#features/social/mail/redPoints';
import { RedPointXianYuanBang } from '#features/social/rank/redPoints';
import { RedPointClimb } from '#features/towers/climb/redPoints';
import { RedpointOpenRecalim } from '#features/towers/reclaim/redPoints';
import { RedPointReturnRuins } from '#features/towers/returnRuins/redPoints';
import { RedPointXuanYuan } from '#features/towers/xuanYuan/redPoints';
import { RedPointDailyDeal } from '#features/welfare/gift/redPoints';
import { RedPointFund } from '#features/welfare/market/redPoints';
import { RedPointMission, RedPointOpenServerCelebration } from '#features/welfare/mission/redPoints';
import { RedPointNoviceSign } from '#features/welfare/noviceSign/redPoints';
import { RedPointNurturanceGift } from '#features/welfare/nurturanceGift/redPoints';
import { RedPointWelfareGatePass } from '#features/welfare/passes/redPoints';
import { RedPointSevenDayChallenge } from '#features/welfare/sevenDayChallenge/redPoints';
import { RedPointNormalSign } from '#features/welfare/sign/redPoints';
import { RedPointAnswer } from '#features/welfare/survey/redPoints';
import { RedPointRole, RedPointRoleEquip, RedPointRoleTalent, RedPointRoleUpQuality } from '#roles/redPoints';
import { RedPointEraSpace } from '#stage/era/redPoints';
import { RedPointBag } from '#ui/items/redPoints';

/** The checker of every red-point key, by the key's first part. Letter case counts. */
export const redPoints = {
  privilege: RedPointPrivilege,
  role: RedPointRole,
  preachArea: RedPointPreachArea,
  lunjianfeng: RedPointLunJianFeng,
  recruit: RedPointRecruit,
  xuanyuan: RedPointXuanYuan,
  arenaLegend: RedPointArenaLegend,
  roleUpQuality: RedPointRoleUpQuality,
  roleEquip: RedPointRoleEquip,
  adventureNews: RedPointAdventureNews,
  welfareFund: RedPointFund,
  welfareGatePass: RedPointWelfareGatePass,
  sevenDayChallenge: RedPointSevenDayChallenge,
  normalSign: RedPointNormalSign,
  demonBoss: RedPointDemonBoss,
  returnRuins: RedPointReturnRuins,
  redPointBag: RedPointBag,
  climb: RedPointClimb,
  fateTravel: RedPointFateTravel,
  redPointEra: RedPointEraSpace,
  totalRecharge: RedPointTotalRecharge,
  noviceSign: RedPointNoviceSign,
  nurturanceGift: RedPointNurturanceGift,
  mission: RedPointMission,
  friend: RedPointFriend,
  equipBoss: RedPointEquipBoss,
  roleTalent: RedPointRoleTalent,
  xianyuanbang: RedPointXianYuanBang,
  exerciseLand: RedPointExerciseLand,
  mail: RedPointMail,
  shuiyuedongtian: RedPointShuiYueDongTian,
  factionMadal: RedPointFactionMadal,
  guiGuFreely: RedPointGuiGuFreely,
  honorHouse: RedPointHonorHouse,
  smeltMedal: RedPointSmeltMedal,
  wishList: RedPointWishList,
  openRecalim: RedpointOpenRecalim,
  exorcism: RedPointExorcism,
  answer: RedPointAnswer,
  homeSecret: RedPointHomeSecret,
  kunlun: RedPointKunLun,
  lunjiantai: RedPointLunjiantai,
  armorBook: RedPointArmorBook,
  xianZuBiYou: RedPointXianZuBiYou,
  huaDengStreet: RedPointHuaDengStreet,
  prayHouse: RedPointPrayHouse,
  playerInfo: RedPointPlayerInfo,
  openServerCelebration: RedPointOpenServerCelebration,
  miniGame: RedPointMiniGame,
  redPointChat: RedPointChat,
  godfight: RedPointGodFight,
  gmVip: RedPointGmVip,
  dailyDeal: RedPointDailyDeal,
};
