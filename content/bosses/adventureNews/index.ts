import type { Feature } from '#content/compiler/Feature';
import { adventureNews, adventureNewsEvent } from './events';

/** Errands for those who stay at home. */
export const dispatch: Feature = { adventureNews, adventureNewsEvent };
