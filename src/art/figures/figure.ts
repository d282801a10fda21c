import type { SkeletonData } from '#engine';
import { hash } from '../chance';
import { creatureRig } from '../creatures/bestiary';
import { statureOf } from '../creatures/ids';
import { heroOf } from '../heroes';
import { fightRig, portraitRig } from '../heroes/heroRig';
import { personRig } from './personRig';
import { figurePuppet, type Rig } from './rig';

/** No two breathe in step. */
const paceOf = (image: number): number => 0.82 + (hash(String(image)) % 40) / 100;

const standing = (image: number, rig: Rig, sharpness?: number): SkeletonData =>
  figurePuppet({ ...rig, scale: rig.scale * statureOf(image) }, paceOf(image), sharpness);

/** Whoever has this number for its pictures, person or creature: on the ground, looking to the left. */
export async function figure(image: number): Promise<SkeletonData> {
  const hero = await heroOf(image);
  return standing(image, creatureRig(image) ?? (hero ? fightRig(hero) : personRig(image)));
}

/** The same as an illustration that breathes: with the proportions of a person, and every fold. */
export async function painting(image: number): Promise<SkeletonData> {
  const hero = await heroOf(image);
  return hero ? standing(image, portraitRig(hero), 2.8) : figure(image);
}
