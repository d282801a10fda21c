import type { SkeletonAnimation, SkeletonData } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { cloud } from '../scenes/life';
import { moods } from '../scenes/moods';
import { document, linear, path } from '../svg';

/** Seconds until the clouds have met, how long they hide what lies behind them, and until they are gone. */
const [MET, PART, GONE] = [0.7, 1, 1.7];
const BEYOND = 900;

const { line, sky } = moods.spring;
const bank = (...places: readonly (readonly [x: number, y: number, scale: number])[]) =>
  document(1100, 300, places.map(([x, y, scale]) => cloud(x, y, scale, 0xffffff, line)).join(''));

/** No two that follow each other look alike. */
const banks = [
  bank([-30, 70, 2.1], [760, 40, 1.9], [430, 130, 1.3]),
  bank([90, 120, 1.4], [330, 40, 2.3], [860, 110, 1.5]),
  bank([-60, 60, 1.5], [560, 70, 2.2], [240, 140, 1.6]),
];

/** From the back to the front, in turn from the left and from the right. */
const clouds = [640, 480, 320, 160, 0, -160, -320, -480, -640].map((y, index) => ({
  name: `cloud${index}`,
  x: index % 2 === 0 ? -60 : 60,
  y,
  picture: banks[index % banks.length],
}));

const slide = (from: number): readonly Key[] => [
  [0, from],
  [MET, 0, 'cubicOut'],
  [PART, 0],
  [GONE, from, 'cubicIn'],
];

const close: SkeletonAnimation = {
  length: GONE,
  tracks: {
    'veil.opacity': [
      [0, 0],
      [MET, 1, 'quadIn'],
      [PART, 1],
      [GONE, 0, 'quadOut'],
    ],
    ...Object.fromEntries(clouds.map(({ name, x }) => [`${name}.x`, slide(x < 0 ? -BEYOND : BEYOND)])),
  },
  events: [[MET, 'cx']],
};

/** Clouds that close over the whole screen and open again. */
export const curtain = (): SkeletonData => ({
  width: 640,
  height: 1136,
  parts: [
    {
      name: 'veil',
      picture: document(8, 128, `<defs>${linear('s', sky)}</defs>${path('M0 0h8v128H0z', 'fill="url(#s)"')}`),
      width: 2000,
      height: 2000,
    },
    ...clouds,
  ],
  animations: { '*': close },
});
