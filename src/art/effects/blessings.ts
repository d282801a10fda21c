/*
 * Describes effects as data: when each takes hold, its sound, whether it stands behind the
 * fighter, and a function that builds its layers from a tint and a sign. Heights count from the
 * fighter's feet. `lands` is written by hand, and so are the shares and delays inside the layers,
 * so whoever changes one timing has to bring the others along. `satisfies` checks every entry as
 * an `Effect` and still keeps the exact keys, which the gallery uses to form paths.
 */
import type { Shades } from '../theme';
import { circle, type Effect, rising, scatter, shockwave } from './common';
import { burst, even, fall, linger, sway, through, within } from './curves';
import { after, CHEST, CROWN, type Layer, many } from './layers';
import { dome, glow, pillar, ring, spark, streak } from './lights';
import { bell, flame, petal, sign } from './things';

/** The middle of what shines behind a fighter. */
const HALO = 118;

/**
 * The width has four values, so it swells in the first third of the life, holds in the second and
 * narrows in the last. A width of 0.9 starts at 0.18 and ends at 0.54.
 */
const column = (tint: Shades, width: number, height: number): Layer => ({
  picture: pillar(tint),
  lasts: 0.9,
  y: -20,
  anchorY: 0,
  scaleX: through(0.2 * width, width, width, 0.6 * width),
  scaleY: burst(0.2, height),
  opacity: through(0, 0.8, 0.6, 0),
});

/** The outer petals are as much larger as `opening` says. */
function blossom(tint: Shades, size: number, opening: number): Layer[] {
  const picture = petal(tint);
  // The petals stand 27 degrees apart, from -81 to 81, and are listed from the outside in, with
  // the upright one last. They have opened after 0.6 of their life and then only fade.
  return [-3, 3, -2, 2, -1, 1, 0].map(place => ({
    picture,
    lasts: 1.1,
    y: -8,
    anchorY: 0.06,
    angle: within(0.6, burst(0, place * 27)),
    scale: within(0.6, burst(0.2, size + opening * Math.abs(place))),
    opacity: linger,
  }));
}

/** Effects that gather round a caster, or do a comrade good. */
export const blessings = {
  gather: {
    lands: 0.6,
    sound: 'whoosh',
    isBehind: true,
    layers(tint) {
      const picture = streak(tint);
      return [
        circle(tint, 1),
        { picture: glow(tint), lasts: 0.8, y: CHEST, scale: fall(0.4, 1.6), opacity: through(0, 0.5, 0.7, 0) },
        ...many(10, (index, chance) => {
          // 2.4 radians are about 137.5 degrees, so the ten streaks spread all round without
          // lining up. Each flies inwards from 130 to 20, and the added 180 degrees turn it
          // towards the chest.
          const turn = index * 2.4;
          return {
            picture,
            at: 0.35 * chance(),
            lasts: 0.3,
            x: fall(130 * Math.cos(turn), 20 * Math.cos(turn)),
            y: fall(CHEST + 130 * Math.sin(turn), CHEST + 20 * Math.sin(turn)),
            angle: (turn * 180) / Math.PI + 180,
            scale: 0.22,
            opacity: linger,
          };
        }),
      ];
    },
  },
  /** A sign larger than the caster rises behind its back. */
  emblem: {
    lands: 0.3,
    sound: 'strum',
    isBehind: true,
    // The sign has risen and grown after half its life, since `within` squeezes the whole curve
    // into that share. After that only `linger` changes it.
    layers: (tint, name) => [
      { picture: glow(tint), lasts: 0.95, y: HALO, scale: sway(2.5, 0.15, 2), opacity: linger },
      { picture: ring(tint), at: 0.15, lasts: 0.7, y: HALO, scale: burst(0.4, 1.25) },
      {
        picture: sign(name, tint),
        lasts: 0.95,
        y: within(0.5, burst(CHEST, HALO)),
        scale: within(0.5, burst(0.4, 1.45)),
        opacity: linger,
      },
    ],
  },
  heal: {
    lands: 0.2,
    sound: 'chime',
    isBehind: true,
    // Without a name the floating signs are left out, and `sign` isn't called at all.
    layers: (tint, name) => [
      shockwave(tint, 0.75),
      column(tint, 0.9, 0.7),
      ...rising(spark(tint), 6, 0.7),
      ...(name ? rising(sign(name, tint), 5, 0.34) : []),
    ],
  },
  /** The skill's sign sinks into the body. */
  bestow: {
    lands: 0.45,
    sound: 'chime',
    // Three equal stretches: the sign comes down to 170, hovers to 160, then drops to the chest.
    // The last one begins at 0.7 * 2/3, about 0.47, close to the shockwave at 0.45.
    layers: (tint, name) => [
      { picture: glow(tint), lasts: 0.5, y: burst(240, CROWN), scale: 0.8, opacity: through(0, 0.7, 0.5, 0) },
      {
        picture: sign(name, tint),
        lasts: 0.7,
        y: through(230, 170, 160, CHEST),
        scale: through(0.4, 0.6, 0.6, 0.3),
        opacity: linger,
      },
      ...after(0.45, [shockwave(tint, 0.8), ...scatter(spark(tint), 7, 80)]),
    ],
  },
  rouse: {
    lands: 0.15,
    sound: 'thud',
    isBehind: true,
    layers(tint, name) {
      const picture = streak(tint);
      return [
        shockwave(tint, 0.85),
        ...many(7, (index, chance) => ({
          picture,
          at: 0.35 * chance(),
          x: index * 15 - 45,
          y: even(20, 140),
          angle: 90,
          scale: 0.34,
          opacity: linger,
        })),
        { picture: sign(name, tint), lasts: 0.9, y: burst(CHEST, CROWN + 22), scale: 0.48, opacity: linger },
      ];
    },
  },
  lotus: {
    lands: 0.3,
    sound: 'chime',
    isBehind: true,
    // With an opening of 0.03 the petals stay nearly equal, from 0.72 in the middle to 0.81
    // outside.
    layers: tint => [
      shockwave(tint),
      column(tint, 1, 0.8),
      ...blossom(tint, 0.72, 0.03),
      ...after(0.2, rising(petal(tint), 6, 0.22)),
    ],
  },
  burningLotus: {
    lands: 0.3,
    sound: 'roar',
    // Here the outer petals are almost twice as large as the middle one: 0.44 + 3 * 0.13 = 0.83.
    layers: tint => [shockwave(tint, 0.9), ...after(0.1, rising(flame(tint), 7, 0.42)), ...blossom(tint, 0.44, 0.13)],
  },
  ward: {
    lands: 0.2,
    sound: 'glass',
    // The dome closes in from 1.6 to its own size during the first 0.4 of its life, then stands
    // still.
    layers: (tint, name) => [
      circle(tint, 1, 0.62),
      { picture: dome(tint), lasts: 1, y: CHEST, scale: within(0.4, burst(1.6, 1)), opacity: linger },
      { picture: sign(name, tint), lasts: 1, x: 30, y: CHEST, scale: burst(0.2, 0.55), opacity: linger },
    ],
  },
  bell: {
    lands: 0.25,
    sound: 'gong',
    // The bell falls for 0.23 of 1.1, about 0.25, which is when it lands and the first of three
    // shockwaves starts. `shockwave` sets no `at`, so the spread adds one to each copy.
    layers: tint => [
      {
        picture: bell(tint),
        lasts: 1.1,
        y: within(0.23, fall(260, 76)),
        // Until the bell is down its width stays at 0.95; from then on it trembles between 0.9 and
        // 1. The 0.23 must equal the share in `y`, or it would tremble in the air.
        scaleX: life => 0.95 + (life > 0.23 ? 0.05 * Math.sin(life * 38) : 0),
        opacity: through(0, 0.9, 0.7, 0.6, 0.5, 0),
      },
      ...[0.25, 0.42, 0.6].map(at => ({ ...shockwave(tint, 1.2), at })),
    ],
  },
  revive: {
    lands: 0.45,
    sound: 'chime',
    isBehind: true,
    // Always shows wings, whatever sign is asked for. `scaleX` is -side, so the wing on the right
    // is the mirrored one.
    layers(tint) {
      const picture = sign('wing', tint);
      return [
        circle(tint, 1.2, 0.8),
        column(tint, 1.3, 1.6),
        ...[-1, 1].map(side => ({
          picture,
          at: 0.25,
          lasts: 0.9,
          x: burst(0, side * 52),
          y: even(CHEST + 10, CHEST + 45),
          scale: burst(0.2, 0.7),
          scaleX: -side,
          opacity: linger,
        })),
        ...after(0.2, rising(spark(tint), 8, 0.8)),
      ];
    },
  },
} satisfies Record<string, Effect>;
