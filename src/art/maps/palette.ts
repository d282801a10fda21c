/*
 * Turns the name of a land into the colours its pictures are painted with. The land's own row is
 * copied, then joined by its mood's light, a ground blended from both, and building materials
 * tinted by that light.
 */
import { type Mood, moods } from '../scenes/moods';
import { mix } from '../svg';
import { type Land, type LandName, lands } from './lands';

/** A land's colours, and those of what is built there as its light shows them. */
export interface Palette extends Land {
  readonly light: Mood;
  readonly isNight: boolean;
  readonly ground: number;
  readonly stone: number;
  readonly plaster: number;
  readonly wood: number;
  readonly lacquer: number;
  readonly gold: number;
}

export const FLAME = 0xffc85a;
export const SNOW = 0xfbfdff;

export function paletteOf(name: LandName): Palette {
  const land = lands[name];
  const light: Mood = moods[land.mood];
  const isNight = land.mood === 'night' || land.mood === 'fire';
  // Pulls a material towards the mood's first ink, by 30% at night and 6% otherwise.
  const lit = (color: number) => mix(color, light.ink[0], isNight ? 0.3 : 0.06);
  return {
    ...land,
    light,
    isNight,
    ground: mix(light.ground[0], land.soil, 0.72),
    stone: lit(0xc9c2b0),
    plaster: lit(0xf5ecd6),
    wood: lit(0x8f6440),
    lacquer: lit(0xb8432f),
    gold: 0xe6bb5e,
  };
}
