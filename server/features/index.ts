import type { Feature } from '../frame/GameServer';
import { activity } from './activity';
import { adventureNews } from './adventureNews';
import { arena } from './arena';
import { battleSettings } from './battleSettings';
import { chat } from './chat';
import { climb } from './climb';
import { demonBoss } from './demonBoss';
import { destinyGrid } from './destinyGrid';
import { endlessTower } from './endlessTower';
import { equip } from './equip';
import { equipBoss } from './equipBoss';
import { era } from './era';
import { exerciseLand } from './exerciseLand';
import { exorcism } from './exorcism';
import { fateTravel } from './fateTravel';
import { friend } from './friend';
import { functions } from './functions';
import { gameNotices } from './gameNotices';
import { godFight } from './godFight';
import { goods } from './goods';
import { guide } from './guide';
import { guild } from './guild';
import { heavenEarth } from './heavenEarth';
import { home } from './home';
import { honorHouse } from './honorHouse';
import { kunLun } from './kunLun';
import { league } from './league';
import { legendArena } from './legendArena';
import { looks } from './looks';
import { lunjiantai } from './lunjiantai';
import { mail } from './mail';
import { miniGame } from './miniGame';
import { mission } from './mission';
import { monthFund } from './monthFund';
import { monthTask } from './monthTask';
import { nurturanceGift } from './nurturanceGift';
import { players } from './players';
import { preachArea } from './preachArea';
import { privilege } from './privilege';
import { profile } from './profile';
import { rank } from './rank';
import { recharge } from './recharge';
import { reclaim } from './reclaim';
import { recruit } from './recruit';
import { resources } from './resources';
import { returnRuins } from './returnRuins';
import { roles } from './roles';
import { session } from './session';
import { sevenDayChallenge } from './sevenDayChallenge';
import { shop } from './shop';
import { sign } from './sign';
import { skyBook } from './skyBook';
import { stage } from './stage';
import { survey } from './survey';
import { xuanYuan } from './xuanYuan';

/** In the order in which their states follow a login: the player's record comes first. */
export const features: readonly Feature[] = [
  session,
  functions,
  profile,
  looks,
  resources,
  goods,
  guide,
  gameNotices,
  battleSettings,
  players,
  mail,
  activity,
  adventureNews,
  arena,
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
  godFight,
  guild,
  heavenEarth,
  home,
  honorHouse,
  kunLun,
  league,
  legendArena,
  lunjiantai,
  miniGame,
  mission,
  monthFund,
  monthTask,
  nurturanceGift,
  preachArea,
  privilege,
  rank,
  recharge,
  reclaim,
  recruit,
  returnRuins,
  roles,
  sevenDayChallenge,
  shop,
  sign,
  skyBook,
  stage,
  survey,
  xuanYuan,
];
