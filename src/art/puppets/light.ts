import type { Drawing, SkeletonAnimation } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { each } from '../shapes';
import { css, document, path, radial } from '../svg';
import type { Shades } from '../theme';

type Tracks = SkeletonAnimation['tracks'];

/** Shows one of several parts and hides the others. */
export const only = (shown: string, names: readonly string[]): Tracks =>
  Object.fromEntries(names.map(name => [`${name}.opacity`, [[0, name === shown ? 1 : 0]]])) as Tracks;

export const pulse = (length: number, low: number, high: number): readonly Key[] => [
  [0, low],
  [length / 2, high, 'sineInOut'],
  [length, low, 'sineInOut'],
];

export const rays = ({ light, base }: Shades): Drawing =>
  document(
    160,
    160,
    `<defs>${radial('g', [
      [light, 0.95],
      [base, 0.4],
      [base, 0],
    ])}</defs><circle cx="80" cy="80" r="78" fill="url(#g)"/><g fill="${css(light)}" fill-opacity=".55">` +
      `${[0, 45, 90, 135, 180, 225, 270, 315].map(turn => path('M77 80L80 4l3 76z', `transform="rotate(${turn} 80 80)"`)).join('')}</g>`,
  );

export const BEAMS = 12;

/** A wheel of light, 400 wide. */
export function beams({ light, base }: Pick<Shades, 'light' | 'base'>): Drawing {
  const beam = (index: number) => path('M200 200L180 0h40z', `transform="rotate(${(360 * index) / BEAMS} 200 200)"`);
  const glow = [
    [light, 0.9],
    [base, 0.35],
    [base, 0],
  ] as const;
  return document(
    400,
    400,
    `<defs>${radial('b', glow, 'gradientUnits="userSpaceOnUse" cx="200" cy="200" r="200"')}</defs>` +
      `<circle cx="200" cy="200" r="200" fill="url(#b)" opacity=".5"/>` +
      `<g fill="url(#b)">${each(BEAMS, beam)}</g>`,
  );
}

export const spark: Drawing = document(
  30,
  30,
  path('M15 0L18 12 30 15 18 18 15 30 12 18 0 15 12 12z', 'fill="#fffbe6" stroke="#f0b945" stroke-opacity=".6"'),
);
