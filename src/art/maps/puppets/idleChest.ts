/*
 * Draws a treasure chest in four states of fullness and builds the skeleton that shows one of them
 * at a time. Each filling is a complete picture of the chest, and the animation of the same name
 * shows that one while rays and a spark grow stronger with fullness. The keys of `fillings`
 * therefore name both parts and animations, and their order sets the brightness. The pictures hang
 * 60 above the pivot of `chest`, which puts the pivot at the feet of the chest, so `chest.scaleY`
 * stretches it upwards from the ground.
 */
import type { Drawing, SkeletonAnimation, SkeletonData } from '#engine';
import { chances } from '../../chance';
import { materials } from '../../emboss';
import { only, pulse, rays, spark } from '../../puppets/light';
import { each, oval, wash } from '../../shapes';
import { document } from '../../svg';
import { color } from '../../theme';
import { darker, haze, lighter, line, moved, rect, solid } from '../pen';

const LACQUER = 0xa83a2a;
const GOLD = 0xf0c35a;

const lid =
  solid('M-50-4L-56-44Q-54-66-36-66H36Q54-66 56-44L50-4z', LACQUER, 2) +
  solid('M-43-6L-47-42Q-46-54-34-54H34Q46-54 47-42L43-6z', darker(LACQUER, 0.5)) +
  line('M-55-44Q-53-64-36-64H36Q53-64 55-44', GOLD, 3) +
  solid('M-50-6h100l8 16H-58z', darker(LACQUER, 0.7));

const body =
  solid('M-58 8H58L53 54H-53z', LACQUER, 2) +
  wash('M-55 38H55L53 54H-53z', darker(LACQUER, 0.6), 0.35) +
  solid(
    `${rect(-61, 5, 122, 9)}M-55 38l18 16h-16zM55 38l-18 16h16z${rect(-50, 54, 16, 6)}${rect(34, 54, 16, 6)}`,
    GOLD,
  ) +
  line('M-40 28q8-10 16 0q-6 6-9 0M40 28q-8-10-16 0q6 6 9 0', GOLD, 2) +
  solid(oval(0, 24, 13), GOLD) +
  solid(oval(0, 24, 6), color.jade);

const coin = solid(oval(0, 0, 9, 7), GOLD, 1.2) + wash(rect(-2.5, -2, 5, 4), color.goldDeep);
const ingot = solid('M-17-9Q0 0 17-9Q14 8 0 8T-17-9z', GOLD, 1.2) + solid(oval(0, -6, 7, 6), lighter(GOLD, 0.4), 1.2);
const gem = solid('M0-12l9 8l-4 12h-10l-4-12z', 0x7fd0c0, 1.2) + wash('M0-11l-8 7l7 3z', color.white, 0.7);

/** Coins up to a height, with the better things on top. */
function heap(height: number, count: number): string {
  // Seeded from the count, so a filling gets the same heap each time it is drawn.
  const next = chances(count * 977);
  const treasure = (index: number) => {
    // Steps of 0.618 spread the pieces evenly without a visible pattern. The result runs from -1
    // to 1: index 0 gives -1, index 1 gives 0.236, which lands about 10 right of the middle.
    const across = ((index * 0.618) % 1) * 2 - 1;
    // The first factor keeps pieces under the curve of the mound, highest in the middle and 0 at
    // the ends. The second lowers later pieces, so those painted last lie in front of the higher
    // ones.
    const up = height * (1 - across * across) * (1 - index / count) * (0.8 + next() * 0.2);
    return moved(
      [across * 44, 4 - up],
      count > 10 && index % 7 === 3 ? ingot : count > 10 && index % 9 === 5 ? gem : coin,
    );
  };
  // The curve's control point is twice as high as the heap, because a quadratic curve reaches half
  // way to it: the mound's top lies exactly `height` above its base.
  return solid(`M-50 10Q0 ${10 - height * 2} 50 10z`, darker(GOLD, 0.15)) + each(count, treasure);
}

const spilled =
  moved([-66, 54], coin) +
  moved([-52, 62], coin) +
  moved([64, 56], ingot) +
  moved([42, 64], coin) +
  moved([-24, 64], gem) +
  moved([44, 12], coin);

/**
 * The order of painting is the depth: the lid stands behind, the heap rises before it, and the
 * body hides the heap's lower part. What is spilled `around` comes last, in front of the chest.
 */
const filled = (inside: string, around = ''): Drawing =>
  document(
    180,
    160,
    moved([90, 80], haze('shadow', oval(0, 58, 86, 20), color.nightDeep, 0.5) + lid + inside + body + around),
  );

/** From a few coins to more than it holds. */
const fillings: Readonly<Record<string, () => Drawing>> = {
  shao: () => filled(heap(4, 4)),
  duo: () => filled(heap(20, 16)),
  'man-xiangzi': () => filled(heap(42, 34)),
  man: () => filled(heap(54, 44), spilled),
};

const LENGTH = 2;

/** The fuller, the brighter. */
function showing(name: string, shine: number): SkeletonAnimation {
  // `shine` is 0, 1/3, 2/3 or 1. At 0 the rays and the spark stay invisible and the chest keeps
  // its size; at 1 the chest swells by 5%.
  return {
    length: LENGTH,
    tracks: {
      ...only(name, Object.keys(fillings)),
      'rays.opacity': pulse(LENGTH, shine * 0.6, shine),
      'rays.angle': [
        [0, 0],
        [LENGTH, 45],
      ],
      'spark.opacity': pulse(LENGTH, 0, shine),
      'chest.scaleY': pulse(LENGTH, 1, 1 + 0.05 * shine),
    },
  };
}

/** The chest that fills while the player is away, around the node's place. */
export const idleChest = (): SkeletonData => ({
  width: 150,
  height: 140,
  parts: [
    { name: 'rays', y: 20, scaleX: 1.4, scaleY: 1.4, picture: rays(materials.gold) },
    { name: 'chest', y: -60 },
    ...Object.entries(fillings).map(([name, draw]) => ({ name, parent: 'chest', y: 60, picture: draw() })),
    { name: 'spark', x: 26, y: 24, picture: spark },
  ],
  animations: Object.fromEntries(Object.keys(fillings).map((name, index) => [name, showing(name, index / 3)])),
});
