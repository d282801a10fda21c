/*
 * Paints land, water, ways and paving on patches whose four corners are covered or not, as the
 * bits of shape tell. From those bits region makes one outline, and bands stacks it in several
 * reaches and colours from the lists of land, water and way; court works by quarters instead. A
 * list has to go from the greatest reach to the smallest, because each band is painted over the
 * one before.
 */
import { chances } from '../../chance';
import { each, wash } from '../../shapes';
import { mix } from '../../svg';
import type { Palette } from '../palette';
import { darker, iso, lighter, line, lowered, moved, type Point, polygon, xy } from '../pen';
import { Corner } from '../sheets';

/** The corners of a patch, in the order of their bits. */
const corners: readonly Point[] = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
];

/** How far curves reach into the patch, for each variant: flat, round, full. */
const fullness = [0.36, 0.55, 0.72];

/** Each band reaches this much further over the patch's edges than the one below, so that no seam shows. */
const BLEED = 0.012;

/**
 * Shifts the patch by one cell, so that corner [1, 1] falls on the tile's origin and [0, 0] a
 * whole cell before it on both axes.
 */
const onScreen = ([a, b]: Point): Point => iso(a - 1, b - 1);

/**
 * The part of a patch around the corners in `shape`. It crosses an edge squarely at `reach` from the corner that
 * belongs to it, so it always meets its neighbour.
 */
function region(shape: number, reach: number, bleed: number, full: number): string {
  const has = (index: number) => (shape & (1 << (index % 4))) !== 0;
  const beyond = (value: number) => (value === 0 ? -bleed : value === 1 ? 1 + bleed : value);
  const outside = ([a, b]: Point) => xy(onScreen([beyond(a), beyond(b)]));
  // Measures from the corner that belongs: with just corner 0 set and a reach of 0.6, edge 0 is
  // crossed at [0.6, 0] and edge 3 at [0, 0.6].
  const crossing = (edge: number): Point => {
    const [[a, b], [toA, toB]] = [corners[edge % 4], corners[(edge + 1) % 4]];
    const share = has(edge) ? reach : 1 - reach;
    return [a + (toA - a) * share, b + (toB - b) * share];
  };
  // A control point leaves its edge at a right angle: from [0.6, 0] towards [0, 0.6] with a full
  // of 0.55 it is [0.6, 0.33].
  const inwards = ([a, b]: Point, [toA, toB]: Point) =>
    xy(onScreen(a === 0 || a === 1 ? [a + (toA - a) * full, b] : [a, b + (toB - b) * full]));
  const first = [0, 1, 2, 3].find(has) ?? 0;
  let d = `M${outside(corners[first])}`;
  let exit: Point = corners[first];
  // Walks once round from a corner that belongs. A curve waits until the walk enters the shape
  // again, since it needs the exit as well; two opposite corners thus become one piece through the
  // middle.
  for (let edge = first; edge < first + 4; edge++) {
    const point = crossing(edge);
    if (has(edge) && !has(edge + 1)) {
      exit = point;
      d += `L${outside(point)}L${xy(onScreen(point))}`;
    } else if (!has(edge) && has(edge + 1)) {
      d += `C${inwards(exit, point)} ${inwards(point, exit)} ${xy(onScreen(point))}L${outside(point)}`;
    }
    if (has(edge + 1)) d += `L${outside(corners[(edge + 1) % 4])}`;
  }
  return `${d}z`;
}

type Band = readonly [reach: number, color: number];

/** Bands of colour from the outside in. */
function bands(shape: number, full: number, list: readonly Band[]): string {
  if (shape === 0) return '';
  const drawn = shape === Corner.ALL ? list.slice(-1) : list;
  // A full patch skips the outer bands, which would be hidden, but the last keeps its place in the
  // count: as the fourth of four it still gets a bleed of 0.048, as it does in a partial patch.
  const first = list.length - drawn.length;
  return drawn
    .map(([reach, color], index) => wash(region(shape, reach, BLEED * (first + index + 1), full), color))
    .join('');
}

/**
 * Above 1 the control points overshoot, which pulls the curve into the angle: round a single
 * corner with a reach of 0.6, its middle lies near 0.59 on both axes.
 */
const SQUARE = 1.3;

export function land({ ground, cover, rock }: Palette, shape: number, variant: number): string {
  if (shape === 0) return '';
  const full = cover === 'planks' ? SQUARE : fullness[variant];
  const turf = cover === 'snow' ? mix(ground, rock, 0.35) : darker(ground, 0.3);
  const lip = (down: number, color: number) => moved([0, down], wash(region(shape, 0.6, 0, full), color));
  return (
    (shape === Corner.ALL ? '' : lip(11, darker(turf, 0.5)) + lip(9, turf)) +
    bands(shape, full, [
      [0.61, darker(turf, 0.25)],
      [0.585, lighter(ground, 0.3)],
      [0.5, lighter(ground, 0.12)],
      [0.4, ground],
    ])
  );
}

export function water({ ground, water: color, road }: Palette, shape: number, variant: number): string {
  return bands(shape, fullness[variant], [
    [0.62, mix(ground, road, 0.6)],
    [0.5, darker(mix(ground, color, 0.5), 0.4)],
    [0.47, lighter(color, 0.62)],
    [0.41, lighter(color, 0.3)],
    [0.27, lighter(color, 0.13)],
    [0.12, color],
  ]);
}

export function way({ ground, road, cover, gold }: Palette, shape: number, variant: number): string {
  if (cover === 'planks') {
    return bands(shape, fullness[1], [
      [0.36, darker(road, 0.45)],
      [0.34, gold],
      [0.29, road],
    ]);
  }
  return bands(shape, fullness[variant], [
    [0.47, darker(ground, 0.07)],
    [0.41, darker(mix(ground, road, 0.6), 0.22)],
    [0.385, mix(ground, road, 0.72)],
    [0.3, road],
  ]);
}

/** Slabs, four to a cell. */
export function court({ ground, stone }: Palette, shape: number, variant: number): string {
  const color = mix(stone, ground, 0.25);
  const next = chances(shape * 7 + variant + 3);
  const quarter = (index: number) => {
    if (!(shape & (1 << index))) return '';
    const [a, b] = corners[index].map(value => value / 2);
    // A negative inset enlarges the slab: -0.01 gives 0.52 for a quarter of 0.5, so the dark beds
    // overlap, while 0.025 gives a face of 0.45 and joints of 0.05.
    const slab = (inset: number): Point[] =>
      corners.map(([right, down]) =>
        onScreen([a + inset + right * (0.5 - 2 * inset), b + inset + down * (0.5 - 2 * inset)]),
      );
    const face = slab(0.025);
    return (
      wash(polygon(...slab(-0.01)), darker(color, 0.2)) +
      wash(polygon(...face), lighter(color, next() * 0.3)) +
      line(`M${xy(lowered(face[3], 1))}L${xy(lowered(face[0], 1))}`, lighter(color, 0.5), 1, 0.6)
    );
  };
  return each(4, quarter);
}
