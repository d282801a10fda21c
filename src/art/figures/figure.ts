import type { SkeletonData } from '#engine';
import { hash } from '../chance';
import { creatureRig } from '../creatures/bestiary';
import { statureOf } from '../creatures/ids';
import { personRig } from './personRig';
import { figurePuppet } from './rig';

/** Whoever has this number for its pictures, person or creature: on the ground, looking to the left. */
export function figure(image: number): SkeletonData {
  const rig = creatureRig(image) ?? personRig(image);
  const pace = 0.82 + (hash(String(image)) % 40) / 100;
  return figurePuppet({ ...rig, scale: rig.scale * statureOf(image) }, pace);
}
