import { eraStage } from '#content/stage/era/journey';
import { EFunctionOpenId } from '#enums';
import { approach } from '#server/features/stage/era/approach';
import { carryOut } from '#server/features/stage/era/events';
import { finish } from '#server/features/stage/era/finish';
import { endRun, startRun } from '#server/features/stage/era/run';
import { passMysticalLevel } from '#server/features/stage/mystical';
import { feedStars } from '#server/features/stage/trilife';
import type { Player } from '#server/frame/Player';
import { isOpen } from '#server/rules/opening';
import { LATE_STAGE, type Step } from '../Progress';

const MYSTICAL_LEVELS = 2;

/** Half of the first station's boxes: just enough to open the second. */
function exploreFirstStation(player: Player): void {
  startRun(player, eraStage(1));
  for (const name of ['fight_1', 'fight_3']) finish(player, approach(player, name)!);
  for (const name of ['box_1', 'box_2', 'box_3', 'box_4']) carryOut(player, approach(player, name)!.id);
  endRun(player, eraStage(1));
}

/** Stands in the ranking by stars; late in the game, has begun with the mystical realm and the era. */
export const era: Step = (player, { stage }) => {
  feedStars(player);
  if (stage < LATE_STAGE) return;
  for (let level = 1; level <= MYSTICAL_LEVELS; level++) passMysticalLevel(player, level);
  if (isOpen(player, EFunctionOpenId.ERA)) exploreFirstStation(player);
};
