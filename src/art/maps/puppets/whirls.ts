/*
 * Builds two skeletons, a gate and a rift, from the same turning disc and the same breathing glow.
 * `turning` drives both by part name, so each skeleton needs parts called `whirl` and `glow`. Each
 * lists its animation under '*' as well as under a name of its own.
 */
import type { Drawing, SkeletonAnimation, SkeletonData } from '#engine';
import { pulse } from '../../puppets/light';
import { cloud } from '../../scenes/life';
import { each, oval, wash } from '../../shapes';
import { document } from '../../svg';
import { color } from '../../theme';
import { darker, haze, lighter, line, moved, pole } from '../pen';

/**
 * Puts 0, 0 in the middle of the picture, so that a part turns about its own centre.
 */
const square = (size: number, drawing: string): Drawing => document(size, size, moved([size / 2, size / 2], drawing));

/** Arms of light that wind into the middle of a disc. */
function whirl(shade: number): Drawing {
  // Odd arms are lighter than even ones, so the pattern repeats after 120 degrees, not after 60.
  const arm = (index: number) =>
    `<g transform="rotate(${index * 60})">${wash('M0 0C22-6 40-34 14-72C58-44 44 8 0 0z', lighter(shade, index % 2 ? 0.75 : 0.35), 0.85)}</g>`;
  return square(160, wash(oval(0, 0, 74), shade, 0.85) + each(6, arm) + haze('core', oval(0, 0, 40), 0xffffff, 1));
}

const glow = (shade: number): Drawing => square(260, haze('glow', oval(0, 0, 128), lighter(shade, 0.5), 0.85));

/**
 * A turn of 120 degrees ends with each arm where one of the same shade began, so the loop closes
 * without a jump. With 60 degrees light and dark arms would swap.
 */
const turning = (length: number): SkeletonAnimation => ({
  length,
  tracks: {
    'whirl.angle': [
      [0, 0],
      [length, -120],
    ],
    'glow.opacity': pulse(length, 0.6, 1),
  },
});

/**
 * The ring must cover the rim of the disc behind it. That disc has a radius of 74 and is stretched
 * by `opening` to about 78 by 89, just inside the ring's middle line of 82 by 92. The stretch sits
 * on the parent, so the oval stays upright while the disc turns within it.
 */
const moonGate = (): Drawing =>
  square(
    280,
    pole(oval(0, 0, 82, 92), color.jadeLight, 13) +
      line(oval(0, 0, 82, 92), color.gold, 2.4) +
      cloud(-132, 56, 0.62, color.white, color.jade) +
      cloud(134, 64, 0.6, color.white, color.jade, true),
  );

/** The round gate of cloud that leads to the next map. */
export const portal = (): SkeletonData => ({
  width: 200,
  height: 210,
  parts: [
    { name: 'whole', scaleX: 0.85, scaleY: 0.85 },
    { name: 'glow', parent: 'whole', y: 96, picture: glow(color.azure), scaleX: 1.3, scaleY: 1.3 },
    { name: 'opening', parent: 'whole', y: 96, scaleX: 1.06, scaleY: 1.2 },
    { name: 'whirl', parent: 'opening', picture: whirl(color.azure) },
    { name: 'gate', parent: 'whole', y: 96, picture: moonGate() },
  ],
  animations: { '*': turning(2), stand: turning(2) },
});

/** A rift beside the road, around the node's place. */
export const vortex = (): SkeletonData => ({
  width: 100,
  height: 100,
  parts: [
    { name: 'glow', picture: glow(color.violet), scaleX: 0.6, scaleY: 0.6 },
    { name: 'whirl', picture: whirl(darker(color.violet, 0.3)), scaleX: 0.6, scaleY: 0.6 },
  ],
  animations: { '*': turning(1.4), animation: turning(1.4) },
});
