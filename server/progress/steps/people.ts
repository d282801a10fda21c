import { growUntil } from '#server/people/computerRun';
import type { Step } from '../Progress';

/** Stages by which the realm's best are ahead. */
const LEAD = 3;

/**
 * Has the realm's computer-run players grow, too: there is company at the player's stage, and somebody to catch up
 * with.
 */
export const people: Step = (player, { stage }) => growUntil(player, stage + LEAD);
