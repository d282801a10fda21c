/*
 * Gathers the drawing functions of five modules into one table keyed by export name, from which
 * the valid names and their motions are typed. An export added to one of these modules becomes a
 * thing by itself, and one that doesn't fit the signature fails to compile.
 */
import type { Drawing } from '#engine';
import type { Palette } from '../palette';
import * as buildings from './buildings';
import * as nature from './nature';
import * as props from './props';
import * as trees from './trees';
import * as wonders from './wonders';

/** Everything that can stand on a map. Each is drawn in a land's colours, most in three variants. */
export const things = { ...trees, ...nature, ...props, ...buildings, ...wonders } satisfies Record<
  string,
  (palette: Palette, variant: number) => Drawing
>;

export type ThingName = keyof typeof things;

/**
 * Own keys only, so inherited names such as "toString" are refused.
 */
export const isThing = (name: unknown): name is ThingName => typeof name === 'string' && Object.hasOwn(things, name);

export type Motion = 'sway' | 'drift' | 'bob' | 'shimmer' | 'glow';

/**
 * A thing left out here has no motion, and `motionOf` returns undefined for it.
 */
const motions: Partial<Record<ThingName, Motion>> = {
  tree: 'sway',
  blossom: 'sway',
  willow: 'sway',
  bamboo: 'sway',
  reeds: 'sway',
  flag: 'sway',
  paperFolk: 'sway',
  cloud: 'drift',
  boat: 'bob',
  lotus: 'bob',
  ripple: 'shimmer',
  candles: 'glow',
  lampLight: 'glow',
};

export const motionOf = (thing: ThingName): Motion | undefined => motions[thing];
