import type { Feature } from '../compiler/Feature';
import { texts } from './texts';

/** Login, settings, channels and the download of resources. */
export const account: Feature = { texts };
