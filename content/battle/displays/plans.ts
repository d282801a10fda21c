import type { MotionName } from '#art/figures/poses';
import type { Effect, Missile } from './commands';
import type { Plan } from './staging';

type More = Partial<Plan> & {
  /** A second effect on each target. */
  readonly and?: Effect;
};

/** A skill gathers light of its own colour, unless it has another omen. */
function plan(motion: MotionName, strike: Effect, { and, ...more }: More): Plan {
  return { motion, strike: and ? [strike, and] : [strike], omen: ['gather', strike[1]], ...more };
}

/** Runs up to the target and strikes. */
export const rush = (motion: MotionName, strike: Effect, more: More = {}): Plan =>
  plan(motion, strike, { approach: 'target', ...more });

/** Steps between the sides and hits a whole column. */
export const sweep = (motion: MotionName, across: Effect, strike: Effect, more: More = {}): Plan =>
  plan(motion, strike, { approach: 'centre', across, ...more });

export const shot = (missile: Missile, strike: Effect, more: More = {}): Plan =>
  plan('cast', strike, { missile, ...more });

export const volley = (missile: Missile, strike: Effect, more: More = {}): Plan =>
  shot(missile, strike, { hits: [0, 0.14, 0.28], ...more });

/** Calls something down on the targets, or up from the ground. */
export const conjure = (strike: Effect, more: More = {}): Plan => plan('skill', strike, more);

export const blessing = (strike: Effect, more: More = {}): Plan => plan('bless', strike, more);
