import type { SkeletonAnimation } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';

type Tracks = Readonly<Record<string, readonly Key[]>>;

/** What a channel is when nothing moves it. */
const atRest = (track: string): number => (/\.(x|y|angle)$/.test(track) ? 0 : 1);

/**
 * The tracks that move something. Most joints of a figure stand still in most of its motions: those tracks would be most
 * of what it takes in memory.
 */
export const moving = (tracks: Tracks): SkeletonAnimation['tracks'] =>
  Object.fromEntries(
    Object.entries(tracks).flatMap(([track, keys]) => {
      const [first] = keys;
      const isStill = keys.every(([, value]) => value === first[1]);
      if (isStill && first[1] === atRest(track)) return [];
      return [[track, isStill ? [first] : keys]];
    }),
  );

/** How far a curve may leave its keys, as a share of its reach. */
const TOLERANCE = 0.004;

/** A sampled curve without the keys that lie on a straight line between others. */
export function straightened(keys: readonly Key[]): Key[] {
  // Most channels of an effect stand still.
  if (keys.length < 3) return [...keys];
  const values = keys.map(([, value]) => value);
  const most = (Math.max(...values) - Math.min(...values)) * TOLERANCE;
  const isStraight = (from: number, to: number) => {
    const [[start, first], [end, last]] = [keys[from], keys[to]];
    const at = (time: number) => first + ((last - first) * (time - start)) / (end - start || 1);
    return keys.slice(from + 1, to).every(([time, value]) => Math.abs(value - at(time)) <= most);
  };
  const kept = [keys[0]];
  let from = 0;
  for (let to = 2; to < keys.length; to++) {
    if (isStraight(from, to)) continue;
    from = to - 1;
    kept.push(keys[from]);
  }
  return [...kept, keys[keys.length - 1]];
}
