import type { Drawing, SkeletonAnimation, SkeletonData } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { each } from '../shapes';
import { css, document, linear, path } from '../svg';
import { color } from '../theme';
import { only, pulse, spark } from './light';

/** The ground is seen at this slant. */
const SLANT = 0.45;
const ENTRY = 0.7;
const ROUND = 8;

const light = css(color.goldLight);

const around = (count: number, d: string): string =>
  each(count, index => path(d, `transform="rotate(${(index * 360) / count} 70 70)"`));

const ring = (marks: string): Drawing =>
  document(
    140,
    140,
    `<circle cx="70" cy="70" r="58" fill="none" stroke="${css(color.gold)}" stroke-width="8" stroke-opacity=".35"/>` +
      `<circle cx="70" cy="70" r="58" fill="none" stroke="${light}" stroke-width="2.5"/><g fill="#fffbe6">${marks}</g>`,
  );

const beads = ring(around(4, 'M70 6l5 6-5 6-5-6z'));
const petals = ring(around(12, 'M70 0q8 10 0 22q-8-12 0-22z'));

const beam = document(
  110,
  190,
  `<defs>${linear('b', [
    [color.goldLight, 0],
    [color.goldLight, 0.55],
    [color.white, 0.9],
  ])}</defs><g fill="url(#b)">${path('M8 0h94v172q-47 34-94 0z', 'opacity=".6"')}${path('M34 0h42v184H34z', '')}</g>`,
);

const fromTo = (from: number, to: number): readonly Key[] => [
  [0, from],
  [ENTRY, to, 'cubicOut'],
];

const flare: readonly Key[] = [
  [0, 0],
  [0.08, 1],
  [ENTRY, 0, 'quadIn'],
];

const ground = { name: 'ground', scaleY: SLANT };

/** A ring that spreads where a role lands. */
const landing = (): SkeletonData => ({
  parts: [ground, { name: 'ring', parent: 'ground', picture: petals }],
  animations: {
    '*': {
      length: ENTRY,
      tracks: { 'ring.scaleX': fromTo(0.3, 1.4), 'ring.scaleY': fromTo(0.3, 1.4), 'ring.opacity': flare },
    },
  },
});

const sparks = [-38, -14, 12, 36].map((x, index) => ({
  name: `spark${index}`,
  x,
  y: 12 + 34 * (index % 2),
  picture: spark,
}));

/** The light in which a role comes down into the line-up. */
const descent = (): SkeletonData => ({
  parts: [{ name: 'beam', picture: beam, anchorY: 0.08 }, ...sparks],
  animations: {
    '*': {
      length: ENTRY,
      tracks: {
        'beam.scaleX': fromTo(1.1, 0.35),
        'beam.opacity': flare,
        ...Object.fromEntries(
          sparks.flatMap(({ name }) => [
            [`${name}.y`, fromTo(0, 100)],
            [`${name}.opacity`, flare],
          ]),
        ),
      },
    },
  },
});

const spin: readonly Key[] = [
  [0, 0],
  [ROUND, -180],
];

const turning = (shown: 'beads' | 'petals'): SkeletonAnimation => ({
  length: ROUND,
  tracks: {
    ...only(shown, ['beads', 'petals']),
    'beads.angle': spin,
    'petals.angle': spin,
    'ground.opacity': pulse(ROUND, 0.7, 1),
  },
});

/** Turns below a role's feet; the upper grade of a colour has the richer one. */
const qualityRing = (): SkeletonData => ({
  parts: [
    ground,
    { name: 'beads', parent: 'ground', picture: beads },
    { name: 'petals', parent: 'ground', picture: petals },
  ],
  animations: { pz01: turning('beads'), pz02: turning('petals') },
});

export const lineUpPuppets: Readonly<Record<string, () => SkeletonData>> = {
  'spine/ui/buzhen_chuchang_down': landing,
  'spine/ui/buzhen_chuchang_up': descent,
  'spine/ui/buzhen/pinzhi_jiaodi': qualityRing,
};
