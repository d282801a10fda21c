import update from '#app/update/windows';
import battle from '#battle/windows';
import battleview from '#battleview/windows';
import login from '#features/account/login/windows';
import settings from '#features/account/settings/windows';
import activity from '#features/activities/activity/windows';
import wishList from '#features/activities/activity/wish/windows';
import fateTravel from '#features/activities/fateTravel/windows';
import arena from '#features/arenas/arena/windows';
import eternalPinnacle from '#features/arenas/eternalPinnacle/windows';
import godFight from '#features/arenas/godFight/windows';
import heavenEarth from '#features/arenas/heavenEarth/windows';
import honorHouse from '#features/arenas/honorHouse/windows';
import legendArena from '#features/arenas/legendArena/windows';
import adventureNews from '#features/bosses/adventureNews/windows';
import demonBoss from '#features/bosses/demonBoss/windows';
import equipBoss from '#features/bosses/equipBoss/windows';
import altar from '#features/gear/altar/windows';
import destinyGrid from '#features/gear/destinyGrid/windows';
import equip from '#features/gear/equip/windows';
import preachArea from '#features/gear/preachArea/windows';
import skyBook from '#features/gear/skyBook/windows';
import exerciseLand from '#features/guild/exerciseLand/windows';
import exorcism from '#features/guild/exorcism/windows';
import guild from '#features/guild/hall/windows';
import kunLun from '#features/guild/kunLun/windows';
import lunjiantai from '#features/guild/lunjiantai/windows';
import home from '#features/home/mansion/windows';
import secretPlace from '#features/home/secretPlace/windows';
import league from '#features/leagueWar/windows';
import formationRelation from '#features/miniGames/relation/formation/windows';
import personRelation from '#features/miniGames/relation/person/windows';
import miniGame from '#features/miniGames/windows';
import prayHouse from '#features/recruitment/prayHouse/windows';
import recruit from '#features/recruitment/recruit/windows';
import gmVip from '#features/shop/gmVip/windows';
import goldenHand from '#features/shop/goldenHand/windows';
import recharge from '#features/shop/recharge/windows';
import shop from '#features/shop/shops/windows';
import vip from '#features/shop/vip/windows';
import voucherCards from '#features/shop/voucherCards/windows';
import chat from '#features/social/chat/windows';
import friend from '#features/social/friend/windows';
import mail from '#features/social/mail/windows';
import rank from '#features/social/rank/windows';
import buffs from '#features/towers/buffs/windows';
import climb from '#features/towers/climb/windows';
import endlessTower from '#features/towers/endlessTower/windows';
import reclaim from '#features/towers/reclaim/windows';
import returnRuins from '#features/towers/returnRuins/windows';
import xuanYuan from '#features/towers/xuanYuan/windows';
import cards from '#features/welfare/cards/windows';
import createRoleReward from '#features/welfare/createRoleReward/windows';
import gift from '#features/welfare/gift/windows';
import growFunds from '#features/welfare/growFunds/windows';
import market from '#features/welfare/market/windows';
import mission from '#features/welfare/mission/windows';
import monthFund from '#features/welfare/monthFund/windows';
import monthTask from '#features/welfare/monthTask/windows';
import noviceSign from '#features/welfare/noviceSign/windows';
import nurturanceGift from '#features/welfare/nurturanceGift/windows';
import sevenDayChallenge from '#features/welfare/sevenDayChallenge/windows';
import sign from '#features/welfare/sign/windows';
import survey from '#features/welfare/survey/windows';
import roles from '#roles/windows';
import era from '#stage/era/windows';
import stage from '#stage/windows';
import items from '#ui/items/windows';
import landscapes from '#ui/main/landscapes/tables';
import main from '#ui/main/windows';

/** The windows of every feature. The compiler reads from here what each one is opened with. */
export const windows = [
  activity,
  wishList,
  adventureNews,
  arena,
  battle,
  battleview,
  buffs,
  chat,
  climb,
  demonBoss,
  destinyGrid,
  endlessTower,
  equip,
  equipBoss,
  era,
  exerciseLand,
  exorcism,
  fateTravel,
  friend,
  gift,
  gmVip,
  eternalPinnacle,
  godFight,
  goldenHand,
  guild,
  heavenEarth,
  home,
  secretPlace,
  honorHouse,
  items,
  kunLun,
  league,
  legendArena,
  login,
  lunjiantai,
  mail,
  main,
  miniGame,
  personRelation,
  formationRelation,
  mission,
  createRoleReward,
  cards,
  growFunds,
  market,
  monthFund,
  monthTask,
  nurturanceGift,
  prayHouse,
  preachArea,
  altar,
  rank,
  recharge,
  reclaim,
  recruit,
  returnRuins,
  roles,
  settings,
  sevenDayChallenge,
  shop,
  sign,
  noviceSign,
  skyBook,
  stage,
  survey,
  update,
  vip,
  voucherCards,
  xuanYuan,
  ...landscapes,
] as const;
