export interface Vec2 {
  readonly x: number;
  readonly y: number;
}

export interface Size {
  readonly width: number;
  readonly height: number;
}

/** `x` and `y` are the bottom left corner. */
export interface Rect extends Vec2, Size {}

/** 0xRRGGBB; transparency is a matter of opacity. */
export type Color = number;

export const inRect = (rect: Rect, point: Vec2) =>
  point.x >= rect.x && point.x <= rect.x + rect.width && point.y >= rect.y && point.y <= rect.y + rect.height;

/** How far a point lies beside a rectangle, sideways and upright; 0 for each way in which it does not. */
export const beside = ({ x, y, width, height }: Rect, point: Vec2): Vec2 => ({
  x: Math.max(x - point.x, point.x - x - width, 0),
  y: Math.max(y - point.y, point.y - y - height, 0),
});

export const distance = (one: Vec2, other: Vec2) => Math.hypot(one.x - other.x, one.y - other.y);

/** The point that lies this share of the way from one to the other. */
export const between = (from: Vec2, to: Vec2, share: number): Vec2 => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
});

/** The smallest rectangle that holds all points. */
export function around(points: readonly Vec2[]): Rect {
  let [left, low] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  let [right, high] = [Number.NEGATIVE_INFINITY, Number.NEGATIVE_INFINITY];
  for (const { x, y } of points) {
    left = Math.min(left, x);
    right = Math.max(right, x);
    low = Math.min(low, y);
    high = Math.max(high, y);
  }
  return { x: left, y: low, width: right - left, height: high - low };
}

export const cornersOf = ({ x, y, width, height }: Rect): Vec2[] => [
  { x, y },
  { x: x + width, y },
  { x, y: y + height },
  { x: x + width, y: y + height },
];

export const contains = (outer: Rect, inner: Rect) =>
  inner.x >= outer.x &&
  inner.y >= outer.y &&
  inner.x + inner.width <= outer.x + outer.width &&
  inner.y + inner.height <= outer.y + outer.height;

/** What two rectangles share; without area where they do not meet. */
export function overlap(a: Rect, b: Rect): Rect {
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  const width = Math.max(Math.min(a.x + a.width, b.x + b.width) - x, 0);
  const height = Math.max(Math.min(a.y + a.height, b.y + b.height) - y, 0);
  return { x, y, width, height };
}

export const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** "#ffcc00", "ffcc00" or "fc0" as a colour; anything else gives the fallback. */
export function parseColor(text: string, fallback: Color = 0x000000): Color {
  const digits = text.replace(/^#/, '');
  const full = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits.slice(0, 6);
  return /^[0-9a-f]{6}$/i.test(full) ? Number.parseInt(full, 16) : fallback;
}

/** A 2D transformation: x' = a x + c y + tx, y' = b x + d y + ty. */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export const identity = (): Matrix => ({ a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 });

/** First `inner`, then `outer`. */
export const combine = (outer: Matrix, inner: Matrix): Matrix => ({
  a: outer.a * inner.a + outer.c * inner.b,
  b: outer.b * inner.a + outer.d * inner.b,
  c: outer.a * inner.c + outer.c * inner.d,
  d: outer.b * inner.c + outer.d * inner.d,
  tx: outer.a * inner.tx + outer.c * inner.ty + outer.tx,
  ty: outer.b * inner.tx + outer.d * inner.ty + outer.ty,
});

export const apply = (m: Matrix, p: Vec2): Vec2 => ({
  x: m.a * p.x + m.c * p.y + m.tx,
  y: m.b * p.x + m.d * p.y + m.ty,
});

/** Where a point came from; a matrix that flattens everything to a line has no such place and gives the origin. */
export function applyInverse(m: Matrix, p: Vec2): Vec2 {
  const determinant = m.a * m.d - m.b * m.c;
  if (determinant === 0) return { x: 0, y: 0 };
  const x = p.x - m.tx;
  const y = p.y - m.ty;
  return { x: (m.d * x - m.c * y) / determinant, y: (m.a * y - m.b * x) / determinant };
}
