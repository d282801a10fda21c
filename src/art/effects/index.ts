/*
 * Turns the path of a fight effect into a skeleton drawn in code. Badge paths are looked up first.
 * Any other path is cut into folder, kind, tint and sign: the folder picks a table of layer makers
 * and a way to play them, and skeletonOf builds one animation from the result. Blows, spells and
 * blessings play once, while missiles, states and weather loop with a round of their own.
 */
import { PathConfig } from '#core/PathConfig';
import type { SkeletonData } from '#engine';
import type { Shades } from '../theme';
import { castLight, jointTitle, killEmblem } from './badges';
import { blessings } from './blessings';
import { blows } from './blows';
import type { Effect } from './common';
import { type Layer, loop, once, PLAY, type Play, skeletonOf } from './layers';
import { MISSILE_ROUND, missiles } from './missiles';
import { FIGHT_EFFECTS } from './paths';
import { spells } from './spells';
import { STATE_ROUND, states } from './states';
import { type Tint, tints } from './tints';
import { WEATHER_ROUND, weather } from './weather';

/**
 * Where two tables share a key the later spread wins, so a kind needs a name that is unique across
 * all three.
 */
export const effects = { ...blows, ...spells, ...blessings } satisfies Record<string, Effect>;

export type EffectKind = keyof typeof effects;
export type MissileKind = keyof typeof missiles;
export type StateKind = keyof typeof states;
export type WeatherKind = keyof typeof weather;

type Kinds = Readonly<Record<string, (tint: Shades, sign: string) => Layer[]>>;

const layersOfEffects = Object.fromEntries(Object.entries(effects).map(([kind, { layers }]) => [kind, layers]));

const folders: Readonly<Record<string, readonly [Kinds, (layers: Layer[]) => Play]>> = {
  effect: [layersOfEffects, once],
  missile: [missiles, layers => loop(MISSILE_ROUND, layers)],
  buff: [states, layers => loop(STATE_ROUND, layers)],
  bg: [weather, layers => loop(WEATHER_ROUND, layers)],
};

const badges: Readonly<Record<string, () => SkeletonData>> = {
  [PathConfig.Spine_Kill_Label]: killEmblem,
  [PathConfig.Spine_JoinSkill_Icon]: castLight,
  [PathConfig.Spine_JoinSkill_Label]: jointTitle,
};

/** The skeleton of a path like "spine/fight/effect/drop-gold-fist"; nothing where the path names none. */
export function fightEffect(path: string): SkeletonData | undefined {
  if (badges[path]) return badges[path]();
  if (!path.startsWith(FIGHT_EFFECTS)) return undefined;
  const [folder, name = ''] = path.slice(FIGHT_EFFECTS.length).split('/');
  // "drop-gold-fist" gives drop, gold and fist; a bare "bolt" gives bolt in steel with no sign.
  // Pieces after the third are dropped.
  const [kind, tint = 'steel', sign = ''] = name.split('-');
  const [kinds, play] = folders[folder] ?? [];
  // An unknown folder has left kinds undefined, so it ends here too.
  if (!kinds?.[kind] || !(tint in tints)) return undefined;
  return skeletonOf({ [PLAY]: play(kinds[kind](tints[tint as Tint], sign)) });
}
