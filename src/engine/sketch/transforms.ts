/*
 * Turns the transform, viewBox and preserveAspectRatio attributes of SVG into matrices for the
 * sketch reader. Each step becomes a matrix that is combined onto the coordinates around it, and
 * the second matrix given to combine acts on a point first.
 */
import { combine, identity, type Matrix, type Size } from '../scene/geometry';
import { NotSketchable } from './Sketch';
import { type Attributes, numbersOf, wordOf } from './tags';

const STEP = /(\w+)\(([^)]*)\)/g;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Stretches first, and moves then. */
export const placing = (tx: number, ty: number, a = 1, d = 1): Matrix => ({ a, b: 0, c: 0, d, tx, ty });

function rotate(degrees: number, x = 0, y = 0): Matrix {
  const cos = Math.cos(radians(degrees));
  const sin = Math.sin(radians(degrees));
  // Moves the pivot to the origin, turns, and moves it back, so the point (x, y) stays where it
  // is.
  return combine({ a: cos, b: sin, c: -sin, d: cos, tx: x, ty: y }, placing(-x, -y));
}

const steps: Readonly<Record<string, (...values: number[]) => Matrix>> = {
  translate: (x, y = 0) => placing(x, y),
  scale: (x, y = x) => placing(0, 0, x, y),
  rotate,
  skewX: degrees => ({ ...identity(), c: Math.tan(radians(degrees)) }),
  skewY: degrees => ({ ...identity(), b: Math.tan(radians(degrees)) }),
  matrix: (a, b, c, d, tx, ty) => ({ a, b, c, d, tx, ty }),
};

/** Applies an SVG `transform` to the coordinates around it. */
export function transformed(outer: Matrix, transform = ''): Matrix {
  let matrix = outer;
  // Read from left to right, the last step acts first: with "translate(10 0) scale(2)" x = 3
  // becomes 6, then 16.
  for (const [, name, values] of transform.matchAll(STEP)) {
    // A plain lookup would also find inherited names such as toString.
    if (!Object.hasOwn(steps, name)) throw new NotSketchable(`the transform ${name}`);
    matrix = combine(matrix, steps[name](...numbersOf(values)));
  }
  return matrix;
}

/** Brings the view box of a document into its size. */
export function viewing({ viewBox, preserveAspectRatio }: Attributes, size: Size): Matrix {
  if (viewBox === undefined) return identity();
  const [x, y, width, height] = numbersOf(viewBox);
  const fit = wordOf(preserveAspectRatio, ['xMidYMid meet', 'xMidYMid slice', 'none']);
  const both = [size.width / width, size.height / height];
  const even = fit === 'xMidYMid meet' ? Math.min(...both) : Math.max(...both);
  const [across, down] = fit === 'none' ? both : [even, even];
  // Lays the middle of the view box on the middle of the size. A box "0 0 50 50" in 200 by 100 has
  // the ratios 4 and 2; "meet" takes 2, which gives tx = 100 - 25 * 2 = 50 and ty = 0.
  return placing(size.width / 2 - (x + width / 2) * across, size.height / 2 - (y + height / 2) * down, across, down);
}
