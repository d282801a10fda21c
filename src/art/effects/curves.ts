/** A value over the life of something, which runs from 0 to 1. */
export type Curve = (life: number) => number;

export const even =
  (from: number, to: number): Curve =>
  life =>
    from + (to - from) * life;

/** Sudden, then slower and slower. */
export const burst =
  (from: number, to: number): Curve =>
  life =>
    to + (from - to) * (1 - life) ** 4;

/** Faster and faster. */
export const fall =
  (from: number, to: number): Curve =>
  life =>
    from + (to - from) * life ** 2;

/** Thrown up, and back on the ground at the end. */
export const arc =
  (ground: number, height: number): Curve =>
  life =>
    ground + 4 * height * life * (1 - life);

export const sway =
  (middle: number, reach: number, rounds = 1, start = 0): Curve =>
  life =>
    middle + reach * Math.sin(2 * Math.PI * (rounds * life + start));

/** Through the values at even distances. */
export const through =
  (...values: number[]): Curve =>
  life => {
    const place = Math.min(life * (values.length - 1), values.length - 1 - 1e-9);
    const index = Math.floor(place);
    return even(values[index], values[index + 1])(place - index);
  };

/** A curve that is over after a share of the life, and stays there. */
export const within =
  (share: number, curve: Curve): Curve =>
  life =>
    curve(Math.min(life / share, 1));

/** There at once, gone slowly. */
export const flare = through(1, 1, 0.8, 0);
/** Comes, stays and goes. */
export const linger = through(0, 1, 1, 1, 1, 0.7, 0);
