import type { Rig } from '../figures/rig';
import type { Body } from './Body';
import { mayBeCreature } from './ids';

/** Nothing for the number of a person. All creatures come with the first of them. */
export const creatureOf = async (image: number): Promise<(Rig & Body) | undefined> =>
  mayBeCreature(image) ? (await import('./bestiary')).creatureRig(image) : undefined;
