import { burst, even, fall, linger, sway, through } from '#art/effects/curves';
import { type Layer, loop, many, once, skeletonOf } from '#art/effects/layers';
import { beams, rays, spark } from '#art/puppets/light';
import { oval, wash } from '#art/shapes';
import { css, document, path } from '#art/svg';
import { color, type Shades } from '#art/theme';
import type { SkeletonData } from '#engine';
import { orb } from '#features/recruitment/recruit/art/motions';
import { BLOSSOM } from './tree';

export const Puppet = {
  PETALS: 'spine/ui/wish/petals',
  STAR: 'spine/ui/wish/star',
  LIGHT: 'spine/ui/wish/light',
} as const;

/** Seconds in which light gathers in a great card. */
export const GATHERING = 0.9;

const BLUE: Shades = { light: 0xdff1ff, base: 0x6fb4f0, deep: 0x2f5f9a };
const PURPLE: Shades = { light: 0xf9dcff, base: 0xd637dd, deep: 0x7a1f8f };
const GOLD: Shades = { light: color.goldLight, base: color.gold, deep: color.goldDeep };

const petal = document(
  18,
  14,
  wash('M1 7Q6-2 17 3L14 7L17 11Q6 16 1 7z', BLOSSOM.light) + wash(oval(5, 7, 3, 2), BLOSSOM.base),
);
const ring = document(
  120,
  120,
  path(oval(60, 60, 56), `fill="none" stroke="${css(color.goldLight)}" stroke-width="4"`),
);

/** Drift down from the tree's crown. */
export const petals = (): SkeletonData =>
  skeletonOf({
    fall: loop(
      8,
      many(16, (i, chance) => ({
        picture: petal,
        at: i / 16,
        x: sway(520 * (chance() - 0.5), 26, 2, chance()),
        y: even(140, -260),
        angle: even(0, 720 * (chance() - 0.5)),
        opacity: linger,
      })),
    ),
  });

/** Pictures that fly between the middle and a circle round it. */
const radiating = (count: number, layer: (x: number, y: number) => Layer): Layer[] =>
  many(count, (i, chance) => {
    const angle = (2 * Math.PI * i) / count;
    const far = 0.7 + 0.3 * chance();
    return layer(far * Math.cos(angle), far * Math.sin(angle));
  });

const glowing = (shades: Shades, size: number): Layer[] => [
  { picture: orb(shades), scale: sway(size, 0.08) },
  ...many(5, (i, chance) => ({
    picture: spark,
    at: i / 5,
    x: 90 * (chance() - 0.5),
    y: even(-30, 70),
    scale: through(0.2, 0.7, 0.2),
    opacity: linger,
  })),
];

/** What shines round a wish that is still covered. */
export const fallingStar = (): SkeletonData =>
  skeletonOf({
    daiji_lan: loop(1.2, glowing(BLUE, 0.75)),
    daiji_zi: loop(1.2, [{ picture: rays(PURPLE), scale: 1.3, angle: even(0, 45) }, ...glowing(PURPLE, 0.9)]),
  });

/** A card opens with "huode"; before that, a great one draws light in with "hecheng". */
export const wishLight = (): SkeletonData =>
  skeletonOf({
    huode: once([
      { picture: orb(GOLD), scale: burst(0.5, 1.3), lasts: 0.35 },
      { picture: ring, scale: burst(0.5, 1.5), lasts: 0.45 },
      ...radiating(9, (x, y) => ({
        picture: petal,
        x: burst(0, 110 * x),
        y: burst(0, 110 * y),
        angle: even(0, 300 * x),
        lasts: 0.7,
      })),
    ]),
    hecheng: once([
      { picture: beams(PURPLE), scale: fall(0.4, 1.6), angle: even(0, 60), opacity: linger, lasts: GATHERING + 0.3 },
      { picture: ring, scale: fall(3.4, 0.4), opacity: even(0, 1), lasts: GATHERING },
      ...radiating(14, (x, y) => ({
        picture: spark,
        x: fall(230 * x, 0),
        y: fall(230 * y, 0),
        opacity: linger,
        lasts: GATHERING,
      })),
      { picture: orb(GOLD), scale: burst(1, 3.2), at: GATHERING - 0.05, lasts: 0.5 },
    ]),
  });
