import { activities } from './activity';
import { dispatch } from './adventureNews';
import { arenas } from './arena';
import { buffImmune, buffs, roleSkill, roleSpellAttribute } from './battle';
import { battleConstants } from './battle/constants';
import { bosses } from './boss';
import { climbing } from './climb';
import type { World } from './compiler/Feature';
import { destinyGrids } from './destinyGrid';
import { tower } from './endlessTower';
import { equip } from './equip';
import { era } from './era';
import { guilds } from './guild';
import { home } from './home';
import { items } from './items';
import { leagues } from './league';
import { main } from './main';
import { miniGames } from './miniGame';
import { ranks } from './rank';
import { reclaiming } from './reclaim';
import { recruiting } from './recruit';
import { ruins } from './returnRuins';
import { roles } from './roles';
import { shops } from './shop';
import { skyBook } from './skyBook';
import { stage } from './stage';
import { welfare } from './welfare';
import { xuanYuan } from './xuanYuan';

/** The folders of the sample world, in the order in which their rows stand in the files. */
export const world: World = {
  items,
  battle: { buff: buffs, buffImmune, roleSkill, roleSpellAttribute, constants: battleConstants },
  roles,
  stage,
  recruit: recruiting,
  main,
  equip,
  destinyGrid: destinyGrids,
  skyBook,
  climb: climbing,
  endlessTower: tower,
  returnRuins: ruins,
  xuanYuan,
  reclaim: reclaiming,
  era,
  boss: bosses,
  adventureNews: dispatch,
  arena: arenas,
  rank: ranks,
  guild: guilds,
  league: leagues,
  shop: shops,
  welfare,
  activity: activities,
  home,
  miniGame: miniGames,
};
