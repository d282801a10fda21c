import type { Player } from '../frame/Player';
import { record } from '../owned/record';
import type { Progress, Step } from './Progress';
import { arenas } from './steps/arenas';
import { badges } from './steps/badges';
import { bag } from './steps/bag';
import { bosses } from './steps/bosses';
import { climb } from './steps/climb';
import { endlessTower } from './steps/endlessTower';
import { equip } from './steps/equip';
import { era } from './steps/era';
import { exerciseLand } from './steps/exerciseLand';
import { exorcism } from './steps/exorcism';
import { fateTravel } from './steps/fateTravel';
import { funds } from './steps/funds';
import { godFight } from './steps/godFight';
import { grids } from './steps/grids';
import { guide } from './steps/guide';
import { guild } from './steps/guild';
import { guildMerits } from './steps/guildMerits';
import { items } from './steps/items';
import { lanternStreet } from './steps/lanternStreet';
import { legendArena } from './steps/legendArena';
import { lineUps } from './steps/lineUps';
import { looks } from './steps/looks';
import { lunjiantai } from './steps/lunjiantai';
import { mansion } from './steps/mansion';
import { miniGame } from './steps/miniGame';
import { nurturanceGift } from './steps/nurturanceGift';
import { passports } from './steps/passports';
import { people } from './steps/people';
import { prayHouse } from './steps/prayHouse';
import { preachArea } from './steps/preachArea';
import { rank } from './steps/rank';
import { reclaim } from './steps/reclaim';
import { recruit } from './steps/recruit';
import { returnRuins } from './steps/returnRuins';
import { roleBreak } from './steps/roleBreak';
import { roleGrowth } from './steps/roleGrowth';
import { roles } from './steps/roles';
import { secretPlace } from './steps/secretPlace';
import { shops } from './steps/shops';
import { sign } from './steps/sign';
import { social } from './steps/social';
import { stage } from './steps/stage';
import { store } from './steps/store';
import { tasks } from './steps/tasks';
import { wishList } from './steps/wishList';
import { xuanYuan } from './steps/xuanYuan';

/** A step stands below those whose results it needs. */
// biome-ignore format: one step a line, since every feature adds one
const steps: readonly Step[] = [
  people,
  stage,
  guide,
  items,
  bag,
  roles,
  roleBreak,
  roleGrowth,
  equip,
  grids,
  preachArea,
  lineUps,
  looks,
  recruit,
  sign,
  era,
  miniGame,
  store,
  climb,
  reclaim,
  endlessTower,
  returnRuins,
  xuanYuan,
  arenas,
  legendArena,
  godFight,
  secretPlace,
  mansion,
  bosses,
  shops,
  tasks,
  funds,
  nurturanceGift,
  guild,
  guildMerits,
  exorcism,
  lunjiantai,
  exerciseLand,
  badges,
  fateTravel,
  prayHouse,
  passports,
  wishList,
  lanternStreet,
  social,
  rank,
];

/** Brings a player who has just been made as far as that. */
export function advance(player: Player, progress: Progress): void {
  // The server knows a player by the record, which is made when it is first asked for.
  record(player);
  for (const step of steps) step(player, progress);
}
