import { HONOR_TEAMS } from '#battle/rules/teams';
import { EFormationType } from '#enums';
import { FIRST_SCORE } from '#features/arenas/arena/rules';
import { raid } from '#server/features/arenas/arena/duels';
import { peakList, setPoints } from '#server/features/arenas/arena/points';
import { noteRaider } from '#server/features/arenas/contest/raids';
import { savedLineUp, saveLineUp } from '#server/features/roles/lineUps';
import { LATE_STAGE, type Step } from '../Progress';

const POINTS_A_STAGE = 4;

/**
 * Has come some way up the peak and been attacked there. The campaign's line-up is also the first one of the honor
 * house.
 */
export const arenas: Step = (player, { stage }) => {
  if (stage < LATE_STAGE) return;
  setPoints(player, FIRST_SCORE + stage * POINTS_A_STAGE);
  const raider = noteRaider(player, peakList);
  if (raider) raid(raider, player);
  saveLineUp(player, { ...savedLineUp(player, EFormationType.MAIN), type: HONOR_TEAMS[0] });
};
