import type { Feature } from '../compiler/Feature';
import { payTexts } from './payTexts';
import { packTitles } from './prices';

/** The words of all that costs money. */
export const purchases: Feature = { texts: { ...payTexts, ...packTitles } };
