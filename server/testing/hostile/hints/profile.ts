import type { Hints } from '../Hints';

export const hints: Hints = { unanswered: ['RedTimeRequest'] };
