import type { Feature } from '#content/compiler/Feature';
import { texts } from './texts';

/** The others on the road. */
export const people: Feature = { texts };
