import type { Feature } from '../compiler/Feature';
import { attribute } from './attributes';
import { item } from './items';
import { resourceType } from './resources';
import { texts } from './texts';

/** What a player owns and what a role is worth: the things that every other folder names. */
export const items: Feature = { attribute, item, resourceType, texts };
