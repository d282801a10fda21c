import { between, distance } from '#engine/scene/geometry';
import { css } from '../svg';
import type { Shades } from '../theme';
import { brushed, lengthOf, likeness, type Stroke } from './brush';

// Folds of cloth and strands of hair, seen from near.

const shifted = (stroke: Stroke, x: number, y: number): Stroke => stroke.map(at => ({ x: at.x + x, y: at.y + y }));

/** Beyond this distance two strokes have nothing to do with each other. */
const APART = 80;

/** Strokes between those that run side by side, at a share of the way from one to the next. */
function amid(strokes: readonly Stroke[], share: number): Stroke[] {
  return strokes.slice(1).flatMap((next, index) => {
    const stroke = strokes[index];
    const isBeside = likeness(stroke, next) > 0.8 && stroke.every((place, at) => distance(place, next[at]) < APART);
    return isBeside ? [stroke.map((place, at) => between(place, next[at], share))] : [];
  });
}

const depth = (length: number): number => Math.min(14, 3 + length * 0.11);

/** A hollow on one side of each fold, which gets deeper towards it, and a ridge on the other that catches a little light. */
export function creases(folds: readonly Stroke[], light: number, shadow: number): string {
  const aside = (share: number) =>
    folds.map(fold => shifted(fold, depth(lengthOf(fold)) * share, depth(lengthOf(fold)) * share * 0.5));
  const band = (share: number, color: number, opacity: number, width: number) =>
    brushed(aside(share), { color: css(color), opacity, width: length => depth(length) * width, pressure: 'pressed' });
  return band(0.42, shadow, 0.1, 1.2) + band(0.22, shadow, 0.13, 0.6) + band(-0.36, light, 0.15, 0.7);
}

/** A stroke beside another one, nearer to it if it is short. It is also moved along, so that no row ends in a line. */
function beside(stroke: Stroke, across: number): Stroke {
  const [from, to] = [stroke[0], stroke[stroke.length - 1]];
  const long = lengthOf(stroke);
  const by = across / Math.max(long, 110);
  const along = across / 80;
  const [x, y] = [to.x - from.x, to.y - from.y];
  return shifted(stroke, y * by + x * along, y * along - x * by);
}

type Strand = readonly [place: number, tone: keyof Shades, width: number, opacity: number];

const strandsAmid: readonly Strand[] = [
  [0.5, 'light', 3, 0.5],
  [0.3, 'deep', 1.6, 0.7],
  [0.7, 'deep', 1.8, 0.7],
];
const strandsBeside: readonly Strand[] = [
  [-7, 'light', 1.6, 0.45],
  [-13, 'deep', 1.8, 0.6],
  [8, 'light', 1.3, 0.4],
  [15, 'deep', 1.6, 0.6],
];

/** Hair between and beside the strokes that were drawn. */
export function strands(strokes: readonly Stroke[], shades: Shades): string {
  const drawn = (of: readonly Stroke[], [, tone, width, opacity]: Strand) =>
    brushed(of, { color: css(shades[tone]), opacity, width: () => width });
  return [
    ...strandsAmid.map(strand => drawn(amid(strokes, strand[0]), strand)),
    ...strandsBeside.map(strand =>
      drawn(
        strokes.map(stroke => beside(stroke, strand[0])),
        strand,
      ),
    ),
  ].join('');
}
