/*
 * Describes the effects of weapons as data, each with its landing time, sound and layer builder.
 * Blows come from the left, so what strikes usually starts at a negative x, and `flash` lights up
 * at x -50, the front of the body. Light, dust and debris often wait in `after` for the moment of
 * the hit. That delay, `lands` and the share in `within` are separate numbers that have to agree.
 * `hail` builds whole `layers` functions for arrows and swords, while the other entries write
 * their own.
 */
import { debris, type Effect, flash, scatter, shockwave } from './common';
import { burst, even, fall, linger, through, within } from './curves';
import { after, CHEST, HAND, HEART, many } from './layers';
import { crescent, glow, ring, spark, star, streak } from './lights';
import { arrow, brushStroke, bubble, cracks, puff, shard, sign, sword } from './things';
import { tints } from './tints';

const dust = () => {
  // The spread makes a copy with another base, so `tints.earth` keeps its own shade for the
  // shards.
  const picture = puff({ ...tints.earth, base: 0xdcc9a2 });
  return [-1, 1].map(way => ({
    picture,
    lasts: 0.55,
    x: burst(0, 70 * way),
    y: 14,
    scale: burst(0.3, 0.7),
    scaleX: way,
  }));
};

/** Missiles that come down aslant, one after the other, and stick in the ground round the body. */
function hail(draw: typeof arrow, spots: readonly number[], from: number, size: number, gap = 0.07): Effect['layers'] {
  // Returns a function in place of layers, because the tint is known only when the effect is
  // built. The spots and sizes are fixed beforehand.
  return tint => {
    const [picture, glint] = [draw(tint), spark(tint)];
    // A missile flies for half of its 0.6, so it sticks at 0.3 + index * gap, just when its glint
    // starts. It moves 0.36 sideways for each unit of its fall, a slope of about 70 degrees, which
    // is why the angle is -70. An arrow for spot 46 from 260 starts at x -47.6. The remainder by 3
    // ends the flights at heights 4, 14 and 24 in turn.
    return spots.flatMap((x, index) => [
      {
        picture,
        at: index * gap,
        lasts: 0.6,
        x: within(0.5, even(x - from * 0.36, x)),
        y: within(0.5, even(from, 4 + (index % 3) * 10)),
        angle: -70,
        anchorX: 0.9,
        scale: size,
      },
      { picture: glint, at: 0.3 + index * gap, lasts: 0.2, x, y: 14, scale: burst(0.5, 1.3) },
    ]);
  };
}

/** Effects of weapons. Behind whoever is struck there is a `burst`, too. */
export const blows = {
  /** Light that breaks out behind a body, which stands in front of it. */
  burst: {
    lands: 0,
    sound: 'thud',
    isBehind: true,
    layers: tint => [
      { picture: glow(tint), lasts: 0.34, y: CHEST, scale: burst(0.8, 1.3) },
      { picture: star(tint), lasts: 0.3, y: CHEST, angle: burst(-20, 0), scale: burst(0.5, 1.5) },
    ],
  },
  /** Air and dust behind whoever runs up. */
  dash: {
    lands: 0,
    sound: 'whoosh',
    isBehind: true,
    // Everything drifts to negative x, behind a fighter who runs to the right. The streaks lie at
    // heights 22, 54, 86 and 118, the dust at the feet.
    layers(tint) {
      const [air, dirt] = [streak(tint), puff({ ...tints.earth, base: 0xdcc9a2 })];
      return [
        ...many(4, index => ({
          picture: air,
          at: index * 0.015,
          lasts: 0.22,
          x: even(-40, -130),
          y: 22 + index * 32,
          scaleX: through(0.2, 0.8, 0.5),
          scaleY: 0.6,
          opacity: through(0, 0.9, 0),
        })),
        ...many(3, index => ({
          picture: dirt,
          at: index * 0.04,
          lasts: 0.32,
          x: even(-20, -150),
          y: 12,
          scale: burst(0.2, 0.42),
          opacity: through(0.9, 0.7, 0),
        })),
      ];
    },
  },
  /** Light at the hand that lets something fly. */
  loose: {
    lands: 0,
    sound: 'whoosh',
    layers(tint) {
      // Place and duration are shared so that ring and star stay together on the hand. The ring is
      // squeezed to 0.45 of its width and looks like a hoop seen from the side.
      const hand = { lasts: 0.2, x: HAND.x, y: HAND.y };
      return [
        { ...hand, picture: ring(tint), scale: burst(0.1, 0.42), scaleX: 0.45 },
        { ...hand, picture: star(tint), scale: burst(0.25, 0.6) },
      ];
    },
  },
  impact: {
    lands: 0,
    sound: 'thud',
    // The ring moves to the left, back towards where the blow came from.
    layers: tint => [
      { picture: ring(tint), lasts: 0.3, x: burst(-20, -48), y: CHEST, scale: burst(0.1, 0.6), scaleX: 0.35 },
      ...flash(tint, 1.2),
    ],
  },
  slash: {
    lands: 0.04,
    sound: 'blade',
    // The crescent swings through 70 degrees, from 50 to -20. The flash waits 0.04, the same as
    // `lands`.
    layers: tint => [
      {
        picture: crescent(tint),
        lasts: 0.3,
        x: burst(-66, -34),
        y: CHEST,
        angle: burst(50, -20),
        scale: burst(0.5, 0.85),
        scaleX: 0.6,
      },
      ...after(0.04, flash(tint, 0.7)),
    ],
  },
  cross: {
    lands: 0.04,
    sound: 'blade',
    // -42 and -138 mirror each other about the upright, so the streaks cross at the chest. The
    // flash comes with the second one, at 0.08.
    layers: tint => [
      ...[-42, -138].map((angle, index) => ({
        picture: streak(tint),
        at: index * 0.08,
        y: CHEST,
        angle,
        scaleX: burst(0.2, 0.85),
        scaleY: even(0.9, 0.2),
      })),
      ...after(0.08, flash(tint, 0.8)),
    ],
  },
  flurry: {
    lands: 0.04,
    sound: 'blade',
    layers(tint) {
      const picture = streak(tint);
      // Steps of 67 degrees give eight cuts with no two along the same line. They start 0.06 apart
      // and last 0.26, so about four overlap at a time.
      return many(8, (index, chance) => ({
        picture,
        at: index * 0.06,
        lasts: 0.26,
        x: 30 * chance() - 15,
        y: CHEST + 40 * chance() - 20,
        angle: index * 67,
        scaleX: burst(0.2, 0.85),
        scaleY: even(0.6, 0.1),
      }));
    },
  },
  claw: {
    lands: 0.04,
    sound: 'blade',
    layers(tint) {
      const picture = crescent(tint);
      const scratch = { picture, lasts: 0.35, angle: 25, scaleX: 0.24, scaleY: burst(0.2, 0.46) };
      // The scratches lie 20 apart, at x -32, -12 and 8, and end 6 higher from one to the next, so
      // that they slant like one paw.
      return [
        ...[-1, 0, 1].map(place => ({ ...scratch, x: place * 20 - 12, y: burst(CHEST + 30, HEART + place * 6) })),
        ...scatter(spark(tint), 6, 90),
      ];
    },
  },
  thrust: {
    lands: 0.04,
    sound: 'blade',
    // The streak stops at x -10 while the ring goes on to 40, as if the force came out at the
    // back.
    layers: tint => [
      { picture: streak(tint), lasts: 0.3, x: burst(-110, -10), y: CHEST, scaleX: 0.8, scaleY: even(1, 0.2) },
      { picture: ring(tint), lasts: 0.3, x: burst(0, 40), y: CHEST, scale: burst(0.1, 0.5), scaleX: 0.35 },
      ...flash(tint, 0.6),
    ],
  },
  /** From above, into the ground. */
  cleave: {
    lands: 0.08,
    sound: 'crash',
    // The crescent is still coming down when the ground breaks: at 0.08 it has lived a fifth of
    // its 0.4 and `burst` has covered about 59 percent of the way. Waiting for its end would make
    // the blow feel late.
    layers: tint => [
      {
        picture: crescent(tint),
        lasts: 0.4,
        x: burst(-60, -48),
        y: burst(220, 115),
        angle: burst(55, -8),
        scale: 1.25,
        scaleX: 0.7,
      },
      ...after(0.08, [
        { picture: cracks(tint), isOnGround: true, lasts: 0.9, scale: burst(0.4, 1.2) },
        shockwave(tint, 1.1),
        ...flash(tint, 1.3),
        ...debris(shard(tints.earth), 7, 0.22),
      ]),
    ],
  },
  /** As tall as a column of fighters. */
  sweep: {
    lands: 0.1,
    sound: 'whoosh',
    isBehind: true,
    layers(tint) {
      const picture = crescent(tint);
      // Each later crescent starts 0.05 after the one before, is smaller and stops 36 further
      // back: the first ends at x 30, the last at -42. They read as one sweep with a trail.
      return many(3, index => ({
        picture,
        at: index * 0.05,
        lasts: 0.45,
        x: burst(-110, 30 - index * 36),
        y: CHEST,
        angle: burst(30, -6),
        scaleX: 1.3 - index * 0.35,
        scaleY: 2.2 - index * 0.35,
        opacity: through(0.9, 0.75, 0.5, 0),
      }));
    },
  },
  /** Through a fighter and the one behind it. */
  pierce: {
    lands: 0.08,
    sound: 'whoosh',
    layers(tint) {
      const hoop = ring(tint);
      // The hoops open at x -60, 0 and 60, one after the other, and shrink from 0.8 to 0.5, so the
      // eye follows the shot through both bodies.
      return [
        { picture: streak(tint), lasts: 0.4, x: burst(-170, 10), y: CHEST, scaleX: 1.5, scaleY: even(1.4, 0.4) },
        ...many(3, index => ({
          picture: hoop,
          at: index * 0.05,
          x: index * 60 - 60,
          y: CHEST,
          scale: burst(0.2, 0.8 - index * 0.15),
          scaleX: 0.3,
        })),
      ];
    },
  },
  quake: {
    lands: 0.02,
    sound: 'crash',
    layers: tint => [
      { picture: cracks(tint), isOnGround: true, lasts: 0.9, scale: burst(0.3, 0.9) },
      shockwave(tint, 1.1),
      ...dust(),
      ...debris(shard(tints.earth), 6, 0.24),
    ],
  },
  /** The skill's sign falls from the sky, and lies on the body. */
  drop: {
    lands: 0.3,
    sound: 'crash',
    // A third of 0.9 is 0.3: the sign touches the body just as `after` lets out shockwave and
    // dust. A longer `lasts` needs a smaller share.
    layers: (tint, name) => [
      { picture: streak(tint), at: 0.08, lasts: 0.26, y: 230, angle: -90, scaleY: 1.6, opacity: through(0, 0.7, 0) },
      {
        picture: sign(name, tint),
        lasts: 0.9,
        y: within(1 / 3, fall(380, HEART)),
        scale: within(1 / 3, fall(1.2, 0.66)),
        opacity: linger,
      },
      ...after(0.3, [shockwave(tint, 0.9), ...dust(), ...scatter(spark(tint), 7, 100)]),
    ],
  },
  /** The skill's sign drives in from the side. */
  ram: {
    lands: 0.15,
    sound: 'crash',
    layers(tint, name) {
      const picture = sign(name, tint);
      // Index 2 is the sign itself: it starts first, stops at x -38 and is fully opaque. Index 1
      // and 0 are echoes that start 0.04 and 0.08 later, stop at -56 and -74 and reach only 2/3
      // and 1/3 opacity. The leading sign arrives at 0.25 * 0.6 = 0.15, when the ring breaks out.
      return [
        ...many(3, index => ({
          picture,
          at: (2 - index) * 0.04,
          lasts: 0.6,
          x: within(0.25, fall(-130, -38 - (2 - index) * 18)),
          y: HEART,
          scale: within(0.25, even(0.5, 0.72)),
          opacity: through(0, (index + 1) / 3, (index + 1) / 3, (index + 1) / 3, 0),
        })),
        ...after(0.15, [
          { picture: ring(tint), x: burst(20, 60), y: CHEST, scale: burst(0.3, 0.9), scaleX: 0.4 },
          ...scatter(spark(tint), 8, 130),
        ]),
      ];
    },
  },
  arrows: { lands: 0.3, sound: 'blade', layers: hail(arrow, [46, -50, 20, 58, -30], 260, 0.8) },
  swords: { lands: 0.3, sound: 'blade', layers: hail(sword, [52, -56, 24, -30], 230, 0.8) },
  /** As many swords as the sky holds, behind those whom they meet. */
  swordRain: {
    lands: 0.3,
    sound: 'blade',
    isBehind: true,
    layers: hail(sword, [-60, 20, 66, -20, 44, -74, 4, 74], 600, 1.4, 0.11),
  },
  /** One level stroke of a brush, behind the body like a line that it stands on. */
  stroke: {
    lands: 0.08,
    sound: 'whoosh',
    isBehind: true,
    // With the anchor at its left end, the growing `scaleX` draws the stroke from x -125 to the
    // right, as a brush would.
    layers: tint => [
      {
        picture: brushStroke(tint),
        lasts: 0.7,
        x: -125,
        y: CHEST - 8,
        anchorX: 0,
        angle: 6,
        scaleX: burst(0.1, 0.85),
        scaleY: 1.25,
      },
      ...after(0.08, scatter(bubble(tint), 8, 90, 0.55)),
    ],
  },
  /** Struck out with two strokes, from the chin to the feet. */
  strikeOut: {
    lands: 0.08,
    sound: 'whoosh',
    layers(tint) {
      // What both strokes share; only side, angle and time differ. -38 and -142 mirror each other,
      // so they cross. The second starts at 0.25 and lasts 0.65, so both end at 0.9. The bubbles
      // are ink whatever the tint.
      const stroke = { picture: brushStroke(tint), y: HEART + 38, anchorX: 0, scaleX: burst(0.1, 0.42), scaleY: 0.5 };
      return [
        { ...stroke, lasts: 0.9, x: -50, angle: -38 },
        { ...stroke, at: 0.25, lasts: 0.65, x: 50, angle: -142 },
        ...after(0.3, scatter(bubble(tints.ink), 9, 100, 0.55)),
      ];
    },
  },
} satisfies Record<string, Effect>;
