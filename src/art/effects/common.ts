import type { Drawing } from '#engine';
import type { SkillSound } from '../sounds/effects';
import type { Shades } from '../theme';
import { arc, burst, even, linger, sway, through } from './curves';
import { CHEST, HEART, type Layer, many } from './layers';
import { ring, sigil, spark, star } from './lights';

/** Something that plays once. Its origin is a fighter's feet, and what has a direction goes to the right. */
export interface Effect {
  /** Seconds until it strikes or takes hold. */
  readonly lands: number;
  readonly sound: SkillSound;
  /** Stands behind the fighter, as a halo. */
  readonly isBehind?: boolean;
  /** `sign` is a glyph's name or a character, for those that show one. */
  layers(tint: Shades, sign: string): Layer[];
}

/** Pieces that fly apart from the chest, or from a ring round it: `start` is its share of their way. */
export const scatter = (picture: Drawing, count: number, reach: number, size = 1, start = 0): Layer[] =>
  many(count, (index, chance) => {
    const turn = (2 * Math.PI * (index + chance())) / count;
    const far = reach * (0.6 + 0.4 * chance());
    return {
      picture,
      lasts: 0.35 + 0.25 * chance(),
      x: burst(start * far * Math.cos(turn), far * Math.cos(turn)),
      y: burst(CHEST + start * far * Math.sin(turn), CHEST + far * Math.sin(turn)),
      angle: (turn * 180) / Math.PI + 90,
      scale: even(size, size * 0.3),
    };
  });

/** Pieces that are thrown up from the ground. */
export const debris = (picture: Drawing, count: number, size: number): Layer[] =>
  many(count, (index, chance) => ({
    picture,
    lasts: 0.5 + 0.2 * chance(),
    x: even(0, 190 * ((index + 0.5) / count - 0.5)),
    y: arc(8, 40 + 70 * chance()),
    angle: even(0, 500 * (chance() - 0.5)),
    scale: size * (0.6 + 0.4 * chance()),
  }));

/** Pieces that float up round the body. */
export const rising = (picture: Drawing, count: number, size: number): Layer[] =>
  many(count, (index, chance) => ({
    picture,
    at: 0.4 * chance(),
    lasts: 0.7,
    x: sway(100 * ((index + 0.5) / count - 0.5), 7, 1, chance()),
    y: even(10 + 30 * chance(), 110 + 50 * chance()),
    scale: size * (0.6 + 0.4 * chance()),
    opacity: linger,
  }));

/** Where a weapon meets the body: at its front. The light of the hit breaks out behind it. */
export const flash = (tint: Shades, size = 1): Layer[] => [
  { picture: star(tint), lasts: 0.16, x: -50, y: HEART, scale: burst(0.15 * size, 0.42 * size) },
  ...scatter(spark(tint), 7, 105 * size, 0.9, 0.65),
];

export const shockwave = (tint: Shades, size = 1): Layer => ({
  picture: ring(tint),
  isOnGround: true,
  lasts: 0.55,
  scale: burst(0.2, size),
  opacity: through(1, 0.8, 0),
});

export const circle = (tint: Shades, lasts: number, size = 0.7): Layer => ({
  picture: sigil(tint),
  isOnGround: true,
  lasts,
  angle: even(0, 90),
  scale: burst(size / 2, size),
  opacity: linger,
});
