import { growUntil } from '#server/people/computerRun';
import type { Step } from '../Progress';

/** Stages by which the realm's best are ahead. */
const LEAD = 3;

/** The others have not stood still meanwhile: there is company at the player's stage, and somebody to catch up with. */
export const people: Step = (player, { stage }) => growUntil(player, stage + LEAD);
