import type { Drawing, SkeletonAnimation, SkeletonData } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { document, linear, path } from '../svg';
import { only } from './light';

const picture = (up: boolean): Drawing =>
  document(
    40,
    48,
    `<defs>${linear('a', up ? [0xbff0cf, 0x2f9a66] : [0xc23a28, 0xffc0ae])}</defs>` +
      path(
        'M20 2L38 24H28V46H12V24H2z',
        `fill="url(#a)" stroke="#20140c" stroke-width="2" stroke-linejoin="round"${up ? '' : ' transform="matrix(1 0 0 -1 0 48)"'}`,
      ),
  );

const move = (name: 'up' | 'down', way: number): SkeletonAnimation => ({
  length: 0.9,
  tracks: {
    ...only(name, ['up', 'down']),
    [`${name}.y`]: [
      [0, -way],
      [0.45, way, 'sineInOut'],
      [0.9, -way, 'sineInOut'],
    ] as readonly Key[],
  },
});

/** An arrow that rises or sinks. */
export const arrow = (): SkeletonData => ({
  width: 40,
  height: 60,
  parts: [
    { name: 'up', picture: picture(true) },
    { name: 'down', picture: picture(false) },
  ],
  animations: { '*': move('up', 6), up: move('up', 6), down: move('down', -6) },
});
