import { materials } from '#art/emboss';
import { BEAMS, beams, only, pulse, spark } from '#art/puppets/light';
import { document, linear, mix, path, radial } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing, SkeletonAnimation, SkeletonData } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';

/** Paths of the popups' skeletons in the bundle "items". */
export const GainEffect = { BAND: 'spine/ui/gain/band', RAYS: 'spine/ui/gain/rays', SPARKS: 'spine/ui/gain/sparks' };

/** "duan" holds one row of rewards, "chang" two. */
export const BAND_HEIGHT = { duan: 265, chang: 420 };

const WIDTH = 900;
const ACROSS = 'x2="1" y2="0"';

/** A gradient along the band that fades at both ends, which show on a wide screen. */
const faded = (tint: number, opacity: number) =>
  [0, 1, 1, 1, 1, 1, 1, 0].map(share => [tint, share * opacity] as const);

const HILLS = 'M0 0l90-30 60 14 90-52 70 40 50-14 90 30 80-38 60 20 80-48 90 50 50-12 90 40z';

function silk(height: number): Drawing {
  const rim = (y: number, thickness: number) => path(`M0 ${y}h${WIDTH}v${thickness}H0z`, 'fill="url(#g)"');
  return document(
    WIDTH,
    height,
    `<defs>${linear('s', faded(mix(color.night, color.jadeDeep, 0.3), 0.96), ACROSS)}${linear('g', faded(color.gold, 1), ACROSS)}` +
      `${linear('h', faded(color.jade, 0.13), ACROSS)}${radial('l', [
        [color.goldLight, 0.26],
        [color.goldLight, 0],
      ])}</defs>` +
      `<rect width="${WIDTH}" height="${height}" fill="url(#s)"/>` +
      `<ellipse cx="${WIDTH / 2}" cy="${height / 2}" rx="360" ry="${height / 2}" fill="url(#l)"/>` +
      path(HILLS, `transform="translate(0 ${height - 10})" fill="url(#h)"`) +
      [rim(0, 4), rim(9, 1.2), rim(height - 10, 1.2), rim(height - 4, 4)].join(''),
  );
}

const bands = Object.keys(BAND_HEIGHT);

const opening = (seconds: number): readonly Key[] => [
  [0, 0.05],
  [seconds, 1, 'backOut'],
];

const band = (): SkeletonData => ({
  parts: Object.entries(BAND_HEIGHT).map(([name, height]) => ({ name, picture: silk(height) })),
  animations: Object.fromEntries(
    bands.flatMap(name => [
      [name, { length: 0.25, tracks: { ...only(name, bands), [`${name}.scaleY`]: opening(0.25) } }],
      [`${name}_loop`, { length: 1, tracks: only(name, bands) }],
    ]),
  ),
});

const turning = (degrees: number): SkeletonAnimation => ({
  length: 3,
  tracks: {
    'rays.angle': [
      [0, 0],
      [3, degrees],
    ],
  },
});

const rays = (): SkeletonData => ({
  parts: [{ name: 'rays', picture: beams(materials.gold) }],
  animations: {
    open: { length: 0.4, tracks: { 'rays.scaleX': opening(0.4), 'rays.scaleY': opening(0.4) } },
    loop_up: turning(360 / BEAMS),
    loop_down: turning(-360 / BEAMS),
  },
});

const twinkles = [
  { name: 'a', x: -60, y: 40 },
  { name: 'b', x: 10, y: 110 },
  { name: 'c', x: 70, y: 20 },
  { name: 'd', x: -20, y: 170 },
];

const sparks = (): SkeletonData => ({
  parts: twinkles.map(place => ({ ...place, picture: spark })),
  animations: {
    '*': {
      length: 1.8,
      tracks: Object.fromEntries(twinkles.map(({ name }, i) => [`${name}.opacity`, pulse(1.8, i % 2, 1 - (i % 2))])),
    },
  },
});

export const puppets = { [GainEffect.BAND]: band, [GainEffect.RAYS]: rays, [GainEffect.SPARKS]: sparks };
