import type { Player } from '../frame/Player';
import { record } from '../owned/record';
import type { Progress, Step } from './Progress';
import { bag } from './steps/bag';
import { guide } from './steps/guide';
import { items } from './steps/items';
import { lineUps } from './steps/lineUps';
import { looks } from './steps/looks';
import { people } from './steps/people';
import { recruit } from './steps/recruit';
import { roleBreak } from './steps/roleBreak';
import { roleGrowth } from './steps/roleGrowth';
import { roles } from './steps/roles';
import { sign } from './steps/sign';
import { stage } from './steps/stage';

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
  lineUps,
  looks,
  recruit,
  sign,
];

/** Brings a player who has just been made as far as that. */
export function advance(player: Player, progress: Progress): void {
  // The server knows a player by the record, which is made when it is first asked for.
  record(player);
  for (const step of steps) step(player, progress);
}
