import update from '#app/update/windows';
import battle from '#battle/windows';
import battleview from '#battleview/windows';
import activity from '#features/activity/windows';
import adventureNews from '#features/adventureNews/windows';
import arena from '#features/arena/windows';
import chat from '#features/chat/windows';
import climb from '#features/climb/windows';
import demonBoss from '#features/demonBoss/windows';
import destinyGrid from '#features/destinyGrid/windows';
import endlessTower from '#features/endlessTower/windows';
import equip from '#features/equip/windows';
import equipBoss from '#features/equipBoss/windows';
import exerciseLand from '#features/exerciseLand/windows';
import exorcism from '#features/exorcism/windows';
import fateTravel from '#features/fateTravel/windows';
import friend from '#features/friend/windows';
import gift from '#features/gift/windows';
import godFight from '#features/godFight/windows';
import guild from '#features/guild/windows';
import heavenEarth from '#features/heavenEarth/windows';
import home from '#features/home/windows';
import honorHouse from '#features/honorHouse/windows';
import kunLun from '#features/kunLun/windows';
import league from '#features/league/windows';
import legendArena from '#features/legendArena/windows';
import login from '#features/login/windows';
import lunjiantai from '#features/lunjiantai/windows';
import mail from '#features/mail/windows';
import miniGame from '#features/miniGame/windows';
import mission from '#features/mission/windows';
import monthFund from '#features/monthFund/windows';
import monthTask from '#features/monthTask/windows';
import nurturanceGift from '#features/nurturanceGift/windows';
import prayHouse from '#features/prayHouse/windows';
import preachArea from '#features/preachArea/windows';
import privilege from '#features/privilege/windows';
import rank from '#features/rank/windows';
import recharge from '#features/recharge/windows';
import reclaim from '#features/reclaim/windows';
import recruit from '#features/recruit/windows';
import returnRuins from '#features/returnRuins/windows';
import settings from '#features/settings/windows';
import sevenDayChallenge from '#features/sevenDayChallenge/windows';
import shop from '#features/shop/windows';
import sign from '#features/sign/windows';
import skyBook from '#features/skyBook/windows';
import survey from '#features/survey/windows';
import xuanYuan from '#features/xuanYuan/windows';
import roles from '#roles/windows';
import stage from '#stage/windows';
import items from '#ui/items/windows';
import type { WindowTable } from '#ui/kit/WindowTable';
import main from '#ui/main/windows';

/** The windows of every feature. */
export const windows: readonly WindowTable[] = [
  activity,
  adventureNews,
  arena,
  battle,
  battleview,
  chat,
  climb,
  demonBoss,
  destinyGrid,
  endlessTower,
  equip,
  equipBoss,
  exerciseLand,
  exorcism,
  fateTravel,
  friend,
  gift,
  godFight,
  guild,
  heavenEarth,
  home,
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
  mission,
  monthFund,
  monthTask,
  nurturanceGift,
  prayHouse,
  preachArea,
  privilege,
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
  skyBook,
  stage,
  survey,
  update,
  xuanYuan,
];
