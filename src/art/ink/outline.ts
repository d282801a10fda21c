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

const tenth = (value: number): number => Math.round(value * 10) / 10;
/** Seen from the place where a piece begins, numbers are short, and a minus parts them as well as a blank. */
const written = (...values: readonly number[]): string => values.map(tenth).join(' ').replaceAll(' -', '-');

/** The handle that leaves a place towards the next one, or arrives from there. */
function handle(before: Place | undefined, at: Place, next: Place): readonly [x: number, y: number] {
  const length = Math.hypot(next.x - at.x, next.y - at.y) * REACH;
  const from = at.isCorner || !before ? at : before;
  const [x, y] = [next.x - from.x, next.y - from.y];
  const across = Math.hypot(x, y) || 1;
  return [at.x + (x / across) * length, at.y + (y / across) * length];
}

function curve(all: readonly Place[], isClosed: boolean): string {
  const around = (index: number) => (isClosed ? all[(index + all.length) % all.length] : all[index]);
  const pieces = all.slice(isClosed ? 0 : 1).map((_, index) => {
    const [from, to] = [around(index), around(index + 1)];
    const leaving = handle(around(index - 1), from, to);
    const arriving = handle(around(index + 2), to, from);
    const [left, top] = [tenth(from.x), tenth(from.y)];
    const end = [tenth(to.x), tenth(to.y)] as const;
    return `c${written(...[leaving, arriving, end].flatMap(([x, y]) => [x - left, y - top]))}`;
  });
  return `M${written(all[0].x, all[0].y)}${pieces.join('')}${isClosed ? 'z' : ''}`;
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

/** The path round an outline. */
export function closed(outline: string): string {
  if (isPath(outline)) return outline;
  const all = places(outline);
  return curve(all[0].width === undefined ? all : limb(all), true);
}

/** The path along a line; a stroke of the pen ends where "/" stands. */
export const open = (line: string): string =>
  isPath(line)
    ? line
    : line
        .split('/')
        .map(stroke => curve(places(stroke), false))
        .join('');
