import type { SkeletonAnimation, SkeletonData, SkeletonPart } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { inked, type Part, reachOf } from '../ink/Pen';
import { document } from '../svg';
import { type Ground, type Mover, SHEET } from './Ground';

/** Seconds after which all movements begin anew. */
const ROUND = 24;
const [MIDDLE_X, MIDDLE_Y] = SHEET.middle;

/** A picture that is cut to what is drawn, turning round a place of the sheet. */
function cutOut(name: string, draw: Part, [x, y]: readonly [number, number]): SkeletonPart {
  const { x: left, y: top, width, height } = reachOf(draw);
  const box = [left, top, width, height].map(Math.round).join(' ');
  const svg = `<svg viewBox="${box}" preserveAspectRatio="none">${inked(draw)}</svg>`;
  return {
    name,
    x: x - MIDDLE_X,
    y: MIDDLE_Y - y,
    picture: document(Math.ceil(width), Math.ceil(height), svg),
    width,
    height,
    anchorX: (x - left) / width,
    anchorY: 1 - (y - top) / height,
  };
}

/** From 0 there and back, again and again. */
function swing(seconds: number, far: number, near = 0): Key[] {
  const keys: Key[] = [[0, near]];
  for (let time = 0; time < ROUND; time += seconds)
    keys.push([time + seconds / 2, far, 'sineInOut'], [time + seconds, near, 'sineInOut']);
  return keys;
}

function tracksOf(name: string, { seconds, turn = 0, x = 0, y = 0, fade = 0 }: Mover): SkeletonAnimation['tracks'] {
  return {
    ...(turn && { [`${name}.angle`]: swing(seconds, turn, -turn) }),
    ...(x && { [`${name}.x`]: swing(seconds, x) }),
    ...(y && { [`${name}.y`]: swing(seconds, y) }),
    ...(fade && { [`${name}.opacity`]: swing(seconds, 1 - fade, 1) }),
  };
}

const looping = (parts: readonly SkeletonPart[], tracks: SkeletonAnimation['tracks']): SkeletonData => ({
  parts,
  animations: { play: { length: ROUND, tracks } },
});

/** What moves behind the fighters; the node is their middle. */
export function behind({ life }: Ground): SkeletonData {
  const parts = life.map(({ draw, joint }, index) => cutOut(`thing${index}`, draw, joint));
  return looping(parts, Object.assign({}, ...life.map((mover, index) => tracksOf(`thing${index}`, mover))));
}

/** What stands in front of the fighters. */
export const before = ({ front }: Ground): SkeletonData =>
  looping(
    front.map((draw, index) => cutOut(`front${index}`, draw, SHEET.middle)),
    {},
  );
