import { even, linger, sway } from '#art/effects/curves';
import { loop, many, skeletonOf } from '#art/effects/layers';
import { beams, only, spark } from '#art/puppets/light';
import { css, document, path } from '#art/svg';
import type { Shades } from '#art/theme';
import type { SkeletonAnimation, SkeletonData, SkeletonPart } from '#engine';
import { around, joined, keys, orb, rush, scaled, settle } from '../../recruit/art/motions';
import { pools } from '../pools';
import { BOWL, glazes, standingBowl } from './bowl';

export const BUNDLE = 'prayHouse';
export const BOWL_SKELETON = 'spine/ui/prayHouse/juqibaokai';
export const SMOKE_SKELETON = 'spine/ui/prayHouse/smoke';

/** The events of a bowl's animation: the ball is gone, and the reward may show. */
export const BowlEvent = { BALL_GONE: 'xiaoshi', REWARD: 'jiangli' } as const;

/** How far above the bowl's foot the ball hangs. */
export const BALL_HEIGHT = 330;

/** Seconds. */
const BURST = 1.3;
const REWARD = 1.9;
const LENGTH = 2;

const curl = ({ light }: Shades) =>
  document(
    40,
    80,
    path(
      'M20 76C4 60 34 48 24 30C18 20 6 18 10 8C14 2 24 6 20 12',
      `fill="none" stroke="${css(light)}" stroke-width="5" stroke-linecap="round" stroke-opacity=".8"`,
    ),
  );

/** Rises from a bowl that is chosen; each pool has its colour, under the name of its animation. */
export const smoke = (): SkeletonData => {
  const rising = (shades: Shades) =>
    many(5, (i, chance) => ({
      picture: curl(shades),
      at: i / 5,
      x: sway(0, 12, 1, chance()),
      y: even(10, 70),
      scale: even(0.4, 1),
      opacity: linger,
    }));
  return skeletonOf(Object.fromEntries(pools.map(({ animation }, i) => [animation, loop(3, rising(glazes[i]))])));
};

const wisps = (name: string) => around(`${name}Wisp`, 12, 340);
const sparks = (name: string) => around(`${name}Spark`, 14, 300);

function partsOf(name: string, index: number): SkeletonPart[] {
  const shades = glazes[index];
  const picture = document(2 * BOWL.width, 2 * BOWL.height, `<g transform="scale(2)">${standingBowl(index)}</g>`);
  return [
    { name },
    { name: `${name}Beams`, parent: name, y: BALL_HEIGHT, picture: beams(shades) },
    { name: `${name}Bowl`, parent: name, picture, anchorY: 0 },
    { name: `${name}Swirl`, parent: name, y: BALL_HEIGHT },
    ...wisps(name).map(wisp => ({
      name: wisp.name,
      parent: `${name}Swirl`,
      picture: curl(shades),
      angle: 30 * wisp.index - 80,
    })),
    ...sparks(name).map(one => ({ name: one.name, parent: `${name}Swirl`, picture: spark })),
    { name: `${name}Flash`, parent: name, y: BALL_HEIGHT, picture: orb(shades) },
  ];
}

function burning(name: string): SkeletonAnimation['tracks'] {
  const gathering = wisps(name).map(({ name: wisp, index, x, y }) => {
    const begin = 0.05 * ((index * 5) % 12);
    const end = begin + 0.7;
    return {
      [`${wisp}.x`]: rush(x, 0, end, begin),
      [`${wisp}.y`]: rush(y, 0, end, begin),
      [`${wisp}.opacity`]: keys(begin, 0, begin + 0.2, 1, end - 0.05, 1, end, 0),
    };
  });
  const scattering = sparks(name).map(({ name: one, x, y }) => ({
    [`${one}.x`]: settle(0, x, LENGTH, BURST),
    [`${one}.y`]: settle(0, y, LENGTH, BURST),
    [`${one}.opacity`]: keys(BURST, 0, BURST + 0.05, 1, LENGTH, 0.3),
  }));
  return joined(
    ...gathering,
    ...scattering,
    scaled(`${name}Beams`, settle(0.3, 2.6, LENGTH, BURST)),
    scaled(`${name}Flash`, settle(0.6, 5, LENGTH, BURST)),
    {
      [`${name}Swirl.angle`]: keys(0, 0, LENGTH, -120),
      [`${name}Bowl.angle`]: keys(0.6, 0, 0.75, 2, 0.9, -3, 1, 3, 1.1, -4, 1.2, 4, BURST, 0),
      [`${name}Beams.angle`]: keys(0, 0, LENGTH, 50),
      [`${name}Beams.opacity`]: keys(BURST, 0, BURST + 0.1, 1),
      [`${name}Flash.opacity`]: keys(BURST - 0.1, 0, BURST, 1, LENGTH, 0.2),
    },
  );
}

/** Smoke gathers above a bowl until the ball there bursts. */
export function burningBowl(): SkeletonData {
  const names = pools.map(({ animation }) => animation);
  const animationOf = (name: string): SkeletonAnimation => ({
    length: LENGTH,
    tracks: joined(only(name, names), burning(name)),
    events: [
      [BURST, BowlEvent.BALL_GONE],
      [REWARD, BowlEvent.REWARD],
    ],
  });
  return {
    parts: names.flatMap(partsOf),
    animations: Object.fromEntries(names.map(name => [name, animationOf(name)])),
  };
}
