import type { Drawing, SkeletonAnimation, SkeletonData, SkeletonPart } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { chances } from '../chance';
import { moving, straightened } from '../tracks';
import { type Curve, flare } from './curves';

type Value = number | Curve;

/** One picture of an effect, and what becomes of it during its life. Later layers lie above earlier ones. */
export interface Layer {
  readonly picture: Drawing;
  /** Seconds until it appears. In a loop: the share of its life that it is ahead. */
  readonly at?: number;
  /** Seconds. In a loop every layer lives for one round. */
  readonly lasts?: number;
  readonly x?: Value;
  readonly y?: Value;
  readonly angle?: Value;
  readonly scale?: Value;
  readonly scaleX?: Value;
  readonly scaleY?: Value;
  readonly opacity?: Value;
  readonly anchorX?: number;
  readonly anchorY?: number;
  /** Lies flat, below all others. */
  readonly isOnGround?: boolean;
}

/** The name under which an effect plays. */
export const PLAY = 'play';
/** How far above the feet a fighter's chest and crown are, on the field. */
export const CHEST = 72;
export const CROWN = 146;
/** Where a sign lies on a body: its face above, and its numbers below, stay free. */
export const HEART = 66;
/** Where its hand is when it throws something. */
export const HAND = { x: 62, y: CHEST + 10 };

const LIFE = 0.4;
const STEPS = 24;
const SLANT = 0.42;

/** Many of a kind. `chance` gives numbers from 0 to 1, always the same ones. */
export function many(count: number, make: (index: number, chance: () => number) => Layer): Layer[] {
  const chance = chances(count * 7919);
  return Array.from({ length: count }, (_, index) => make(index, chance));
}

/** The same layers, some seconds later. */
export const after = (seconds: number, layers: readonly Layer[]): Layer[] =>
  layers.map(layer => ({ ...layer, at: (layer.at ?? 0) + seconds }));

const curveOf = (value: Value): Curve => (typeof value === 'number' ? () => value : value);

const product = (one: Value, other: Value): Value =>
  typeof one === 'number' && typeof other === 'number'
    ? one * other
    : life => curveOf(one)(life) * curveOf(other)(life);

function channelsOf({ x = 0, y = 0, angle = 0, scale = 1, scaleX = 1, scaleY = 1 }: Layer) {
  return { x, y, angle, scaleX: product(scale, scaleX), scaleY: product(scale, scaleY) };
}

/** Keys for a stretch of a life, laid over a stretch of time. */
function sampled(value: Value, [from, to]: readonly number[], [start, end]: readonly number[]): Key[] {
  const steps = typeof value === 'number' ? 1 : Math.max(Math.ceil(STEPS * (to - from)), 1);
  const keys = Array.from(
    { length: steps + 1 },
    (_, step): Key => [start + ((end - start) * step) / steps, curveOf(value)(from + ((to - from) * step) / steps)],
  );
  return straightened(keys);
}

type Tracks = Record<string, readonly Key[]>;

const tracksOf = (values: Record<string, Value>, keys: (value: Value) => Key[]): Tracks =>
  Object.fromEntries(Object.entries(values).map(([channel, value]) => [channel, keys(value)]));

function onceTracks(layer: Layer): Tracks {
  const { at = 0, lasts = LIFE, opacity = flare } = layer;
  const keys = (value: Value) => sampled(value, [0, 1], [at, at + lasts]);
  return { ...tracksOf(channelsOf(layer), keys), opacity: [[at, 0], ...keys(opacity), [at + lasts, 0]] };
}

function loopTracks(layer: Layer, seconds: number): Tracks {
  const { at = 0, opacity = 1 } = layer;
  const reborn = (1 - at) * seconds;
  return tracksOf({ ...channelsOf(layer), opacity }, value => [
    ...sampled(value, [at, 1], [0, reborn]),
    ...sampled(value, [0, at], [reborn, seconds]),
  ]);
}

/** Layers that play together, with the tracks of each. */
export interface Play {
  readonly length: number;
  readonly layers: readonly (readonly [Layer, Tracks])[];
}

export const once = (layers: readonly Layer[]): Play => ({
  length: Math.max(...layers.map(({ at = 0, lasts = LIFE }) => at + lasts)),
  layers: layers.map(layer => [layer, onceTracks(layer)]),
});

export const loop = (length: number, layers: readonly Layer[]): Play => ({
  length,
  layers: layers.map(layer => [layer, loopTracks(layer, length)]),
});

const partOf = (name: string, { picture, anchorX, anchorY, isOnGround }: Layer): SkeletonPart => ({
  name,
  picture,
  anchorX,
  anchorY,
  isWriting: picture.svg.includes('<text'),
  parent: isOnGround ? 'ground' : undefined,
});

/** A skeleton with an animation for each play, which hides the layers of the others. The first answers to any name. */
export function skeletonOf(plays: Readonly<Record<string, Play>>): SkeletonData {
  const all = Object.entries(plays).flatMap(([play, { layers }]) =>
    layers.map(([layer, tracks], index) => ({ play, name: `${play}${index}`, layer, tracks })),
  );
  const animationOf = (shown: string): SkeletonAnimation => ({
    length: plays[shown].length,
    tracks: moving(
      Object.fromEntries(
        all.flatMap(({ play, name, tracks }) =>
          Object.entries(play === shown ? tracks : { opacity: [[0, 0]] }).map(([to, keys]) => [`${name}.${to}`, keys]),
        ),
      ),
    ),
  });
  const animations = Object.keys(plays).map(name => [name, animationOf(name)] as const);
  return {
    parts: [{ name: 'ground', scaleY: SLANT }, ...all.map(({ name, layer }) => partOf(name, layer))],
    animations: { ...Object.fromEntries(animations), '*': animations[0][1] },
  };
}
