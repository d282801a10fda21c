import type { Feature } from '../../compiler/Feature';
import { normalSign } from './rounds';
import { texts } from './texts';

/** The daily sign-in: a gift a day, and a role at the end of each round. */
export const sign: Feature = { normalSign, texts };
