import type { Feature } from '../frame/Feature';
import { collectibleReward } from './account/collectibleReward';
import { functions } from './account/functions';
import { session } from './account/session';
import { activity } from './activities/activity';
import { badges } from './activities/badges';
import { fateTravel } from './activities/fateTravel';
import { lanternStreet } from './activities/lanterns/lanternStreet';
import { armorBook } from './activities/passes/armorBook';
import { guiGuFreely } from './activities/passes/guiGuFreely';
import { prayHouse } from './activities/prayHouse';
import { wishList } from './activities/wish/wishList';
import { arena } from './arenas/arena/arena';
import { fightCenter } from './arenas/contest/fightCenter';
import { godFight } from './arenas/godFight/godFight';
import { heavenEarth } from './arenas/heavenEarth/heavenEarth';
import { honorHouse } from './arenas/honorHouse/honorHouse';
import { legendArena } from './arenas/legendArena/legendArena';
import { battleSettings } from './battle/battleSettings';
import { fights } from './battle/fights';
import { adventureNews } from './bosses/adventureNews/adventureNews';
import { demonBoss } from './bosses/demonBoss/demonBoss';
import { equipBoss } from './bosses/equipBoss/equipBoss';
import { altar } from './gear/altar/altar';
import { destinyGrid } from './gear/destinyGrid/destinyGrid';
import { equip } from './gear/equip/equip';
import { preachArea } from './gear/preachArea/preachArea';
import { skyBook } from './gear/skyBook';
import { guildBlessing } from './guild/blessing';
import { exerciseLand } from './guild/exerciseLand/exerciseLand';
import { exorcism } from './guild/exorcism/exorcism';
import { guildFollowers } from './guild/followers';
import { guild } from './guild/hall/hall';
import { kunLun } from './guild/kunLun/kunLun';
import { lunjiantai } from './guild/lunjiantai/lunjiantai';
import { guildMedals } from './guild/medals/medals';
import { home } from './home/mansion/home';
import { resonance } from './home/secretPlace/resonance';
import { secretPlace } from './home/secretPlace/secretPlace';
import { goods } from './items/goods';
import { resources } from './items/resources';
import { leagueCamp } from './leagueWar/camp';
import { warMatch } from './leagueWar/match/warMatch';
import { war, warSeason } from './leagueWar/season/warSeason';
import { gameNotices } from './main/gameNotices';
import { guide } from './main/guide';
import { looks } from './main/looks';
import { profile } from './main/profile';
import { miniGame } from './miniGames/miniGame';
import { recruit } from './recruitment/recruit';
import { roles } from './roles/roles';
import { cards } from './shop/cards';
import { coupon } from './shop/coupon';
import { firstGifts } from './shop/firstGifts';
import { giftCodes } from './shop/giftCodes';
import { gmVip } from './shop/gmVip';
import { goldenHand } from './shop/goldenHand';
import { payGifts } from './shop/payGifts';
import { recharge } from './shop/recharge';
import { shop } from './shop/shops';
import { storeGifts } from './shop/storeGifts';
import { vip } from './shop/vip';
import { chat } from './social/chat/chat';
import { friend } from './social/friend/friend';
import { mail } from './social/mail';
import { players } from './social/players';
import { rank } from './social/rank/rank';
import { autoFight } from './stage/autoFight';
import { era } from './stage/era/era';
import { mystical } from './stage/mystical';
import { stage } from './stage/stage';
import { trilife } from './stage/trilife';
import { climb } from './towers/climb/climb';
import { endlessTower } from './towers/endlessTower/endlessTower';
import { reclaim } from './towers/reclaim/reclaim';
import { returnRuins } from './towers/returnRuins/returnRuins';
import { xuanYuan } from './towers/xuanYuan/xuanYuan';
import { createRoleReward } from './welfare/createRoleReward';
import { growFunds } from './welfare/growFunds';
import { limitGifts } from './welfare/limitGifts';
import { mission } from './welfare/mission';
import { monthFund } from './welfare/monthFund';
import { monthTask } from './welfare/monthTask';
import { noviceSign } from './welfare/noviceSign';
import { nurturanceGift } from './welfare/nurturanceGift/nurturanceGift';
import { passes } from './welfare/passes';
import { recommendGifts } from './welfare/recommendGifts';
import { sevenDayChallenge } from './welfare/sevenDayChallenge/sevenDayChallenge';
import { sign } from './welfare/sign';
import { survey } from './welfare/survey';

/**
 * By their names, in the order in which their states are sent after a login or a reconnect. The player's record comes
 * first, then what the player owns: open screens of other features show it as soon as they hear their own news.
 */
export const features: Readonly<Record<string, Feature>> = {
  session,
  collectibleReward,
  functions,
  vip,
  profile,
  looks,
  resources,
  goods,
  roles,
  equip,
  destinyGrid,
  skyBook,
  preachArea,
  guide,
  gameNotices,
  battleSettings,
  fights,
  players,
  mail,
  adventureNews,
  arena,
  cards,
  chat,
  climb,
  demonBoss,
  endlessTower,
  equipBoss,
  era,
  exerciseLand,
  exorcism,
  fateTravel,
  friend,
  gmVip,
  godFight,
  goldenHand,
  guild,
  guildBlessing,
  guildFollowers,
  guildMedals,
  heavenEarth,
  home,
  honorHouse,
  fightCenter,
  kunLun,
  leagueCamp,
  war,
  warMatch,
  warSeason,
  legendArena,
  lunjiantai,
  miniGame,
  mission,
  createRoleReward,
  monthFund,
  growFunds,
  passes,
  monthTask,
  noviceSign,
  nurturanceGift,
  limitGifts,
  recommendGifts,
  altar,
  rank,
  recharge,
  coupon,
  firstGifts,
  giftCodes,
  payGifts,
  storeGifts,
  reclaim,
  recruit,
  returnRuins,
  secretPlace,
  resonance,
  shop,
  sign,
  stage,
  autoFight,
  mystical,
  trilife,
  survey,
  xuanYuan,
  badges,
  prayHouse,
  guiGuFreely,
  wishList,
  armorBook,
  lanternStreet,
  // The client asks whether their functions are open as it hears of these, so what opens functions stands above.
  sevenDayChallenge,
  activity,
};
