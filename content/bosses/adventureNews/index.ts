import type { Feature } from '#content/compiler/Feature';
import { adventureNews, adventureNewsEvent } from './events';
import { rule, texts } from './texts';

/** Errands for those who stay at home. */
export const dispatch: Feature = { adventureNews, adventureNewsEvent, rule, texts };
