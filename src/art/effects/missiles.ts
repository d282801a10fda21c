/*
 * Builds the layers of whatever flies between two fighters, around a point that the layers treat
 * as the missile's place: negative x lies behind it. Most kinds put their own picture over a
 * shared trail of sparks. The layers are played as a loop of MISSILE_ROUND seconds, so `at` is a
 * share of a life rather than a delay, and a value should end where it began unless its layer
 * fades or is meant to jump back.
 */
import type { Drawing } from '#engine';
import type { Shades } from '../theme';
import { even, sway } from './curves';
import { type Layer, many } from './layers';
import { crescent, ring, spark, streak } from './lights';
import { arrow, brushStroke, bubble, comet, flame, sign, sword, talisman } from './things';

/** Seconds of one round in flight. */
export const MISSILE_ROUND = 0.3;

function trail(tint: Shades): Layer[] {
  const picture = spark(tint);
  // Shares of 0, 0.2, 0.4 and so on spread the sparks along the trail, so that one is reborn every
  // 0.06 seconds. Each fades to 0 before it jumps back to the front.
  return [
    { picture: streak(tint), x: -38, scaleX: 0.27, scaleY: sway(0.8, 0.15), opacity: 0.7 },
    ...many(5, (index, chance) => ({
      picture,
      at: index / 5,
      x: even(-15, -110),
      y: even(0, 50 * chance() - 25),
      scale: even(1, 0.3),
      opacity: even(1, 0),
    })),
  ];
}

const pointed = (picture: Drawing, tint: Shades): Layer[] => [
  { picture: streak(tint), x: -70, scale: 0.55, opacity: 0.55 },
  { picture, x: -20, scale: 0.8 },
];

/**
 * A full turn ends at the angle it started from, which hides the seam of the loop.
 */
const spinning = (picture: Drawing, tint: Shades, scale: number): Layer[] => [
  ...trail(tint),
  { picture, angle: even(0, -360), scale },
];

/** What flies from one fighter to another, pointing to the right. */
export const missiles = {
  arrow: tint => pointed(arrow(tint), tint),
  sword: tint => pointed(sword(tint), tint),
  orb: tint => [...trail(tint), { picture: comet(tint), x: -25, scale: 0.85, scaleY: sway(1, 0.12) }],
  // The flame is drawn upright; a quarter turn to the left makes its tip trail behind.
  flame: tint => [...trail(tint), { picture: flame(tint), x: -15, angle: 90, scale: 0.7, scaleX: sway(1, 0.15) }],
  blade: tint => [...trail(tint), { picture: crescent(tint), scale: 0.5 }],
  /** Flung from a wet brush. */
  splash(tint) {
    const drop = bubble(tint);
    // The stroke is drawn running dry to the right, so the negative scaleX mirrors it and lets the
    // wet end lead.
    return [
      ...many(5, (index, chance) => ({
        picture: drop,
        at: index / 5,
        x: even(-10, -130),
        y: even(0, 50 * chance() - 25),
        scale: even(0.8, 0.3),
      })),
      { picture: brushStroke(tint), x: -25, scaleX: -0.34, scaleY: sway(0.5, 0.08) },
    ];
  },
  talisman: tint => [...trail(tint), { picture: talisman(tint), angle: sway(90, 14), scale: 0.6 }],
  note(tint) {
    const picture = ring(tint);
    // Rings 200 wide shrink to 28, as if seen almost from the edge, and their heights of 90, 70
    // and 50 taper off backwards.
    return many(3, index => ({ picture, x: -22 * index, scaleX: 0.14, scaleY: sway(0.45 - 0.1 * index, 0.04) }));
  },
  thrown: (tint, name) => spinning(sign(name, tint), tint, 0.42),
  /** The skill's sign flies without turning. */
  flier: (tint, name) => [...trail(tint), { picture: sign(name, tint), y: sway(0, 5), scale: 0.75 }],
} satisfies Record<string, (tint: Shades, sign: string) => Layer[]>;
