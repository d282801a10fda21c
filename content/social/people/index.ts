import type { Feature } from '#content/compiler/Feature';
import { faces } from './portraits';
import { texts } from './texts';

/** The others on the road. */
export const people: Feature = { role: faces, texts };
