import { css, document, radial } from '#art/svg';
import type { Shades } from '#art/theme';
import type { Drawing, SkeletonAnimation } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';

export type Tracks = SkeletonAnimation['tracks'];

export const joined = (...tracks: readonly Tracks[]): Tracks => Object.assign({}, ...tracks);

/** Keys from times and values in turn, joined by straight lines. */
export const keys = (...numbers: number[]): Key[] =>
  numbers.flatMap((time, index): Key[] => (index % 2 === 0 ? [[time, numbers[index + 1]]] : []));

/** A move that starts fast and settles. */
export const settle = (from: number, to: number, end: number, begin = 0): Key[] => [
  [begin, from],
  [end, to, 'cubicOut'],
];

/** A move that gathers speed. */
export const rush = (from: number, to: number, end: number, begin = 0): Key[] => [
  [begin, from],
  [end, to, 'cubicIn'],
];

export const scaled = (part: string, track: readonly Key[]): Tracks => ({
  [`${part}.scaleX`]: track,
  [`${part}.scaleY`]: track,
});

/** Named points round a circle. */
export const around = (name: string, count: number, radius: number) =>
  Array.from({ length: count }, (_, index) => {
    const angle = (2 * Math.PI * (index + 0.3)) / count;
    return { name: `${name}${index}`, index, x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
  });

export const orb = ({ light, base }: Shades): Drawing =>
  document(
    200,
    200,
    `<defs>${radial('o', [0xffffff, [light, 0.85], [base, 0.35], [base, 0]])}</defs>` +
      '<circle cx="100" cy="100" r="100" fill="url(#o)"/>',
  );

/** The circle of a summoning, 400 wide. It looks the same after an eighth of a turn. */
export const seal = ({ light, base }: Shades): Drawing =>
  document(
    400,
    400,
    `<g fill="none" stroke="${css(light)}" stroke-width="2">` +
      `<circle cx="200" cy="200" r="188" stroke="${css(base)}" stroke-width="16" opacity=".4"/>` +
      '<circle cx="200" cy="200" r="190" stroke-width="3"/><circle cx="200" cy="200" r="160"/>' +
      '<circle cx="200" cy="200" r="175" stroke-width="12" stroke-dasharray="3 6 3 6 3 24.8"/>' +
      '<rect x="87" y="87" width="226" height="226"/>' +
      '<rect x="87" y="87" width="226" height="226" transform="rotate(45 200 200)"/>' +
      '<circle cx="200" cy="200" r="112"/></g>',
  );
