import { goods } from '#core/text/rewards';
import { EActivityType } from '#enums';
import { Dice } from '#features/activities/activity/lanterns/rules';
import { rollDice } from '#server/features/activities/lanterns/board';
import { isOpenTo, runOfType } from '#server/features/activities/runs';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

/** The dice thrown. They lead from one star lamp to the next, so that no card is owed. */
const WALKED = [3, 4];
const SPARE = [goods(Dice.NORMAL, 12), goods(Dice.LUCKY, 2)];

/** Has walked far enough for the first award of the round, and has dice left. */
export const lanternStreet: Step = player => {
  const run = runOfType(player, EActivityType.WITCH_ADVENTURE);
  if (!run || !isOpenTo(player, run)) return;
  gain(player, [...SPARE, goods(Dice.LUCKY, WALKED.length)]);
  for (const face of WALKED) rollDice(player, run, face);
};
