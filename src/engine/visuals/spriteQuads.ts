import type { Border } from '../assets/Picture';
import type { Rect, Vec2 } from '../scene/geometry';

/** Four corners, one after the other around the quad: x and y in the node's space, u and v in the picture from its top left. */
export interface Quads {
  readonly positions: readonly number[];
  readonly uvs: readonly number[];
}

/** What counts of a picture: its size and its border. */
export interface Frame {
  readonly width: number;
  readonly height: number;
  readonly border?: Border;
}

export interface SpriteShape {
  readonly mode: 'simple' | 'sliced' | 'tiled' | 'filled';
  readonly fillType: 'horizontal' | 'vertical' | 'radial';
  readonly fillStart: number;
  readonly fillRange: number;
  readonly fillCenter: Vec2;
  readonly trim?: Border | undefined;
}

/** A stretch of one axis: where it lies, and the part of the picture that it shows. */
interface Stretch {
  readonly from: number;
  readonly to: number;
  readonly u: number;
  readonly v: number;
}

interface Corner {
  readonly x: number;
  readonly y: number;
  readonly u: number;
  readonly v: number;
}

/** The corners of a picture as a sprite shows it within a box. */
export function spriteQuads(box: Rect, { width, height, border }: Frame, fill: SpriteShape): Quads {
  const { mode, trim } = fill;
  if (mode === 'tiled') return pack([rectangle(whole(box.x, box.width, width), whole(box.y, box.height, height))]);
  let columns = slice(box.x, box.width, width, border?.left, border?.right);
  // The picture's own rows count from its top, the box's from its bottom.
  let rows = slice(box.y, box.height, height, border?.bottom, border?.top);
  if (trim) {
    columns = cut(columns, box.x + trim.left, box.x + box.width - trim.right);
    rows = cut(rows, box.y + trim.bottom, box.y + box.height - trim.top);
  }
  if (mode === 'filled' && fill.fillType === 'horizontal') columns = cut(columns, ...filled(box.x, box.width, fill));
  if (mode === 'filled' && fill.fillType === 'vertical') rows = cut(rows, ...filled(box.y, box.height, fill));
  const parts = rows.flatMap(row => columns.map(column => rectangle(column, row)));
  if (mode !== 'filled' || fill.fillType !== 'radial') return pack(parts);
  return pack(parts.flatMap(part => wedge(part, box, fill)));
}

const whole = (start: number, length: number, period: number): Stretch => ({
  from: start,
  to: start + length,
  u: 0,
  v: length / period,
});

/** The ends keep their size, the middle is stretched; in too small a box the ends shrink alike. */
function slice(start: number, length: number, size: number, before = 0, after = 0): Stretch[] {
  const scale = Math.min(1, length / (before + after || 1));
  const places = [start, start + before * scale, start + length - after * scale, start + length];
  const shares = [0, before / size, 1 - after / size, 1];
  const stretches: Stretch[] = [];
  for (let i = 0; i < 3; i++) {
    if (places[i + 1] > places[i]) {
      stretches.push({ from: places[i], to: places[i + 1], u: shares[i], v: shares[i + 1] });
    }
  }
  return stretches;
}

type Fill = Pick<SpriteShape, 'fillStart' | 'fillRange' | 'fillCenter'>;

function filled(start: number, length: number, { fillStart, fillRange }: Fill): [low: number, high: number] {
  const ends = [fillStart, fillStart + fillRange];
  return [start + length * Math.min(...ends), start + length * Math.max(...ends)];
}

function cut(stretches: readonly Stretch[], low: number, high: number): Stretch[] {
  return stretches.flatMap(({ from, to, u, v }) => {
    const left = Math.max(from, low);
    const right = Math.min(to, high);
    if (right <= left) return [];
    const at = (place: number) => u + ((place - from) / (to - from)) * (v - u);
    return { from: left, to: right, u: at(left), v: at(right) };
  });
}

const rectangle = (column: Stretch, row: Stretch): Corner[] => [
  { x: column.from, y: row.from, u: column.u, v: 1 - row.u },
  { x: column.to, y: row.from, u: column.v, v: 1 - row.u },
  { x: column.to, y: row.to, u: column.v, v: 1 - row.v },
  { x: column.from, y: row.to, u: column.u, v: 1 - row.v },
];

/** Keeps the part between two directions from the centre. More than half a turn takes two pieces. */
function wedge(corners: readonly Corner[], box: Rect, { fillStart, fillRange, fillCenter }: Fill): Corner[][] {
  const range = Math.min(Math.abs(fillRange), 1);
  const start = fillRange < 0 ? fillStart - range : fillStart;
  if (range === 1) return [[...corners]];
  const center = { x: box.x + fillCenter.x * box.width, y: box.y + fillCenter.y * box.height };
  return [
    [start, start + Math.min(range, 0.5)],
    [start + 0.5, start + range],
  ]
    .filter(([from, to]) => to > from)
    .map(([from, to]) => keepLeft(keepLeft(corners, center, from), center, to + 0.5))
    .filter(part => part.length > 2);
}

/** The part of a convex shape to the left of a line from the centre; `turn` is the line's direction in turns. */
function keepLeft(corners: readonly Corner[], center: Vec2, turn: number): Corner[] {
  const dx = Math.cos(turn * 2 * Math.PI);
  const dy = Math.sin(turn * 2 * Math.PI);
  const side = (corner: Corner) => dx * (corner.y - center.y) - dy * (corner.x - center.x);
  return corners.flatMap((corner, i) => {
    const next = corners[(i + 1) % corners.length];
    const a = side(corner);
    const b = side(next);
    const kept = a >= 0 ? [corner] : [];
    return a * b < 0 ? [...kept, between(corner, next, a / (a - b))] : kept;
  });
}

const between = (a: Corner, b: Corner, share: number): Corner => ({
  x: a.x + (b.x - a.x) * share,
  y: a.y + (b.y - a.y) * share,
  u: a.u + (b.u - a.u) * share,
  v: a.v + (b.v - a.v) * share,
});

/** Cuts convex shapes into quads. A triangle that remains repeats its last corner. */
function pack(shapes: readonly (readonly Corner[])[]): Quads {
  const positions: number[] = [];
  const uvs: number[] = [];
  for (const shape of shapes) {
    for (let i = 1; i < shape.length - 1; i += 2) {
      for (const { x, y, u, v } of [shape[0], shape[i], shape[i + 1], shape[Math.min(i + 2, shape.length - 1)]]) {
        positions.push(x, y);
        uvs.push(u, v);
      }
    }
  }
  return { positions, uvs };
}
