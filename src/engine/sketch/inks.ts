import { apply, around, clamp, identity, type Matrix, parseColor, type Size, type Vec2 } from '../scene/geometry';
import { pathPoints } from './pathPoints';
import { type Ink, NotSketchable, type Stop } from './Sketch';
import { allowOnly, numberOf, type Tag, wordOf } from './tags';
import { placing } from './transforms';

const COLOR = /^#(?:[0-9a-f]{3}){1,2}$/i;

/**
 * Whether an ink is white, as those of a mask must be: other colours would count by their brightness, which a canvas
 * cannot do.
 */
export const isWhite = (ink: Ink): boolean =>
  ink.kind === 'plain'
    ? parseColor(ink.color) === 0xffffff
    : ink.stops.every(([, color]) => color.startsWith('rgba(255,255,255,'));

export function colorOf(text: string): string {
  if (!COLOR.test(text)) throw new NotSketchable(`the colour "${text}"`);
  return text;
}

/** A gradient as it lies over a path. One that follows the path's box shows nothing where that box is flat. */
export function gradientOver(path: string, tag: Tag, view: Size): Ink | undefined {
  const followsBox = wordOf(tag.attributes.gradientUnits, ['objectBoundingBox', 'userSpaceOnUse']) !== 'userSpaceOnUse';
  const space = followsBox ? boxSpace(path) : identity();
  if (!(space.a > 0 && space.d > 0)) return undefined;
  const stops = tag.children.map(stopOf);
  const { width, height } = followsBox ? { width: 1, height: 1 } : view;
  const read = (name: string, fallback: number) => numberOf(tag.attributes[name], fallback);
  if (wordOf(tag.name, ['linearGradient', 'radialGradient']) === 'radialGradient') {
    allowOnly(tag, ['gradientUnits', 'cx', 'cy', 'r']);
    const radius = read('r', Math.hypot(width, height) / Math.SQRT2 / 2);
    if (radius <= 0) throw new NotSketchable('a gradient without a radius');
    return { kind: 'radial', stops, center: { x: read('cx', width / 2), y: read('cy', height / 2) }, radius, space };
  }
  allowOnly(tag, ['gradientUnits', 'x1', 'y1', 'x2', 'y2']);
  const ends = stretched({ x: read('x1', 0), y: read('y1', 0) }, { x: read('x2', width), y: read('y2', 0) }, space);
  return { kind: 'linear', stops, ...ends };
}

function boxSpace(path: string): Matrix {
  const { x, y, width, height } = around(pathPoints(path));
  return placing(x, y, width, height);
}

/**
 * The ends of a linear gradient in a stretched space. Stretching slants its lines of equal colour, but a canvas draws
 * them at right angles to the gradient: so the gradient is turned until they fit.
 */
function stretched(start: Vec2, end: Vec2, space: Matrix): { from: Vec2; to: Vec2 } {
  const [across, down] = [end.x - start.x, end.y - start.y];
  if (across === 0 && down === 0) throw new NotSketchable('a gradient without a length');
  const square = { x: across / space.a, y: down / space.d };
  const reach = (across ** 2 + down ** 2) / (square.x ** 2 + square.y ** 2);
  const from = apply(space, start);
  return { from, to: { x: from.x + square.x * reach, y: from.y + square.y * reach } };
}

function stopOf(tag: Tag): Stop {
  allowOnly(tag, ['offset', 'stop-color', 'stop-opacity']);
  const { offset, 'stop-color': color = '#000', 'stop-opacity': opacity } = tag.attributes;
  const rgb = parseColor(colorOf(color));
  return [
    clamp(numberOf(offset, 0), 0, 1),
    `rgba(${rgb >> 16},${(rgb >> 8) & 255},${rgb & 255},${numberOf(opacity, 1)})`,
  ];
}
