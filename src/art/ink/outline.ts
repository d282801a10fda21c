import { tenth } from '../shapes';

// Outlines are written as the places that they pass through: '228,276 196,284 132,300! 86,250'. A mark of exclamation
// makes a corner. With a third number, a width, the places are the middle of a limb: '108,214,18 110,250,24'. Whatever
// begins with a letter is path data, and stays as it is.

interface Place {
  readonly x: number;
  readonly y: number;
  readonly width?: number;
  readonly isCorner: boolean;
}

const places = (text: string): Place[] =>
  text
    .trim()
    .split(/\s+/)
    .map(place => {
      const [x, y, width] = place.replace('!', '').split(',').map(Number);
      return { x, y, width, isCorner: place.endsWith('!') };
    });

/** How long a handle is, in parts of its piece: so a ring of eight places is round. */
const REACH = 0.35;

/**
 * A curve in numbers: where it begins, then the two handles and the end of each piece, seen from the place where that
 * begins. So they are short.
 */
export interface Curve {
  readonly x: number;
  readonly y: number;
  readonly steps: readonly number[];
  readonly isClosed: boolean;
}

/** What an outline or a line stands for. Path data stays text. */
export type Shape = string | readonly Curve[];

/** The numbers of a step. */
export const STEP = 6;

/** A minus parts numbers as well as a blank. */
function textOf({ x, y, steps, isClosed }: Curve): string {
  let text = `M${x}${y < 0 ? '' : ' '}${y}`;
  for (const [index, value] of steps.entries()) {
    if (index % STEP === 0) text += 'c';
    else if (!(value < 0)) text += ' ';
    text += value;
  }
  return isClosed ? `${text}z` : text;
}

/** A shape as path data. */
export const written = (shape: Shape): string => (typeof shape === 'string' ? shape : shape.map(textOf).join(''));

/** The handle that leaves a place towards the next one, or arrives from there. */
function handle(before: Place | undefined, at: Place, next: Place): readonly [x: number, y: number] {
  const length = Math.hypot(next.x - at.x, next.y - at.y) * REACH;
  const from = at.isCorner || !before ? at : before;
  const [x, y] = [next.x - from.x, next.y - from.y];
  const across = Math.hypot(x, y) || 1;
  return [at.x + (x / across) * length, at.y + (y / across) * length];
}

function curve(all: readonly Place[], isClosed: boolean): Curve {
  const around = (index: number) => (isClosed ? all[(index + all.length) % all.length] : all[index]);
  const steps: number[] = [];
  for (let index = isClosed ? 0 : 1; index < all.length; index++) {
    const at = isClosed ? index : index - 1;
    const [from, to] = [around(at), around(at + 1)];
    const leaving = handle(around(at - 1), from, to);
    const arriving = handle(around(at + 2), to, from);
    const [left, top] = [tenth(from.x), tenth(from.y)];
    steps.push(tenth(leaving[0] - left), tenth(leaving[1] - top));
    steps.push(tenth(arriving[0] - left), tenth(arriving[1] - top));
    steps.push(tenth(tenth(to.x) - left), tenth(tenth(to.y) - top));
  }
  return { x: tenth(all[0].x), y: tenth(all[0].y), steps, isClosed };
}

/** Both sides of a limb, from its beginning to its end and back. An end with a corner is cut off straight. */
function limb(middle: readonly Place[]): Place[] {
  const last = middle.length - 1;
  const side = (way: 1 | -1) =>
    middle.map((place, index): Place => {
      const [before, next] = [middle[Math.max(index - 1, 0)], middle[Math.min(index + 1, last)]];
      const [x, y] = [next.x - before.x, next.y - before.y];
      const half = ((place.width ?? 0) / 2 / (Math.hypot(x, y) || 1)) * way;
      return { x: place.x - y * half, y: place.y + x * half, isCorner: place.isCorner };
    });
  const back = side(-1).reverse();
  // A limb that runs out has one point there, not two.
  const out = middle[last].width === 0 ? [{ ...middle[last], isCorner: true }] : [];
  return out.length > 0 ? [...side(1).slice(0, -1), ...out, ...back.slice(1)] : [...side(1), ...back];
}

const isPath = (outline: string): boolean => /^\s*[a-z]/i.test(outline);

/** The way round an outline. */
export function around(outline: string): Shape {
  if (isPath(outline)) return outline;
  const all = places(outline);
  return [curve(all[0].width === undefined ? all : limb(all), true)];
}

/** The way along a line; a stroke of the pen ends where "/" stands. */
export const along = (line: string): Shape =>
  isPath(line) ? line : line.split('/').map(stroke => curve(places(stroke), false));

export const closed = (outline: string): string => written(around(outline));
export const open = (line: string): string => written(along(line));
