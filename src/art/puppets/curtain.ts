import type { SkeletonAnimation, SkeletonData } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { cloud } from '../scenes/life';
import { moods } from '../scenes/moods';
import { document, linear, path } from '../svg';

/** Seconds until the clouds have met, how long they hide what lies behind them, and until they are gone. */
const [MET, PART, GONE] = [0.7, 1, 1.7];
const BEYOND = 900;

const { line, sky } = moods.spring;
const bank = document(
  900,
  260,
  cloud(0, 60, 1.7, 0xffffff, line) + cloud(560, 40, 1.5, 0xffffff, line) + cloud(300, 110, 1.4, 0xffffff, line),
);

/** From the back to the front, in turn from the left and from the right. */
const clouds = [640, 480, 320, 160, 0, -160, -320, -480, -640].map((y, index) => ({
  name: `cloud${index}`,
  x: index % 2 === 0 ? -60 : 60,
  y,
  picture: bank,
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
  events: [
    [MET, 'cx'],
    [PART, 'jiangli'],
    [GONE, 'xiaoshi'],
  ],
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
