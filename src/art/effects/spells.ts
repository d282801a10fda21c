/*
 * Describes the spells that strike an enemy: for each kind the second at which it lands, its
 * sound, and a function that makes its layers from a tint and a sign. The layers play once, so
 * `at` and `lasts` are seconds, and a layer without them starts at once and lives for the default
 * 0.4. Order in a list is depth, later above earlier. The times are tuned by hand to `lands`, so a
 * change to one of them calls for a look at the others.
 */
import type { Drawing } from '#engine';
import { circle, debris, type Effect, flash, rising, scatter, shockwave } from './common';
import { burst, even, fall, linger, sway, through, within } from './curves';
import { after, CHEST, HEART, type Layer, many } from './layers';
import { eddy, glow, lightning, ring, spark, streak } from './lights';
import { breaker, bubble, cracks, droplet, flame, puff, shard, sign, talisman, thorn } from './things';
import { tints } from './tints';

/** A crown of spikes that shoot out of the ground. It opens outwards, with the body in its middle. */
const spikes = (picture: Drawing): Layer[] =>
  [-2, 2, -1, 1, 0].map((place, index) => ({
    picture,
    at: index * 0.03,
    lasts: 0.85,
    x: place * 22,
    y: -10,
    anchorY: 0.05,
    angle: place * -17,
    scaleX: place < 0 ? -0.7 : 0.7,
    scaleY: within(0.4, burst(0.1, 0.36 + Math.abs(place) * 0.15)),
    opacity: through(0.9, 0.9, 0.9, 0.9, 0),
  }));

/** What the elements and the written word do to an enemy. */
export const spells = {
  bolt: {
    lands: 0.2,
    sound: 'thunder',
    isBehind: true,
    layers(tint) {
      // The cloud takes its light and deep shades from ink and only its middle from the tint, so
      // it stays dark whatever the colour of the bolt.
      const [picture, cloud] = [lightning(tint), puff({ ...tints.ink, base: tint.deep })];
      // The dip to 0.3 between two full values makes the bolt flicker. Its picture is 420 high,
      // which at 0.72 puts its top about 290 above the ground, just where the clouds hang.
      const strike = { picture, lasts: 0.3, anchorY: 0.02, scaleY: 0.72, opacity: through(1, 1, 0.3, 1, 0) };
      // The clouds gather from the first moment and the bolt follows at 0.2, when the spell lands.
      // The mirrored second bolt comes at 0.2 + 0.14 = 0.34. The clouds are listed last so that
      // they cover the upper ends of both.
      return [
        ...after(0.2, [
          strike,
          { ...strike, at: 0.14, scaleX: -1 },
          { picture: cracks(tint), isOnGround: true, lasts: 0.6, scale: 0.75 },
          shockwave(tint, 0.8),
          { picture: glow(tint), lasts: 0.4, y: CHEST, scale: burst(0.8, 1.8) },
          ...flash(tint, 1.1),
        ]),
        ...[-1, 1].map(way => ({
          picture: cloud,
          lasts: 0.6,
          x: burst(way * 60, way * 22),
          y: 290,
          scale: 0.7,
          scaleX: way,
          opacity: linger,
        })),
      ];
    },
  },
  fire: {
    lands: 0.08,
    sound: 'roar',
    isBehind: true,
    layers(tint) {
      const picture = flame(tint);
      // The remainder scatters the flames without chance: x runs -60, -23, 14, 51, -32 and so on,
      // so neighbours in time are apart in space. The last flame starts at 0.36 and is gone at
      // 0.86.
      return [
        shockwave(tint, 0.9),
        { picture: glow(tint), lasts: 0.8, y: CHEST, scale: 1.8, opacity: linger },
        ...many(9, (index, chance) => ({
          picture,
          at: index * 0.045,
          lasts: 0.5,
          x: ((index * 37) % 120) - 60,
          y: fall(-10, 50 + 40 * chance()),
          anchorY: 0.05,
          scale: through(0.3, 1.05, 0.85, 0.3),
          scaleX: index % 2 ? 1 : -1,
        })),
        ...rising(spark(tint), 6, 0.6),
      ];
    },
  },
  ice: {
    lands: 0.1,
    sound: 'glass',
    // The splinters fly at 0.6, while the spikes, which live for 0.85 seconds each, are still
    // standing.
    layers: tint => [
      { picture: sign('snowflake', tint), isOnGround: true, lasts: 1, scale: burst(0.4, 1.1), opacity: linger },
      ...spikes(shard(tint)),
      ...after(0.6, scatter(shard(tint), 8, 110, 0.25)),
    ],
  },
  thorns: {
    lands: 0.1,
    sound: 'knock',
    // Cracks and debris are always of earth; the tint colours the thorns alone.
    layers: tint => [
      { picture: cracks(tints.earth), isOnGround: true, lasts: 0.9, scale: 0.75 },
      ...spikes(thorn(tint)),
      ...debris(shard(tints.earth), 5, 0.15),
    ],
  },
  fumes: {
    lands: 0.15,
    sound: 'roar',
    layers(tint, name) {
      const picture = puff(tint);
      // Puffs leave to the right and left by turns, between 36 and 58 from the middle, and each
      // starts 8 higher than the one before. The rising pieces need two scales because a sign is
      // drawn 160 wide and a bubble only 32.
      return [
        ...many(6, (index, chance) => ({
          picture,
          at: index * 0.05,
          lasts: 0.8,
          x: burst(0, (index % 2 ? 1 : -1) * (36 + 22 * chance())),
          y: even(6 + index * 8, 22 + index * 10),
          scale: burst(0.3, 0.6),
          opacity: through(0, 0.85, 0.8, 0.5, 0),
        })),
        ...rising(name ? sign(name, tint) : bubble(tint), 5, name ? 0.36 : 0.7),
      ];
    },
  },
  /** As high as the chest: faces stay free. */
  wave: {
    lands: 0.22,
    sound: 'roar',
    layers(tint) {
      const picture = breaker(tint);
      // Both crests share this base. The foot is sunk 14 below the ground, and 190 * 0.54 is about
      // 103, so the water stays well under a crown at 146. Raise y or scaleY and it will reach the
      // faces.
      const crest = { picture, lasts: 0.65, y: -14, anchorY: 0.05, opacity: linger };
      // The second crest is smaller and starts 0.12 later; being listed after the first, it rolls
      // in front of it.
      return [
        { ...crest, x: even(-100, 30), scaleX: 0.7, scaleY: through(0.2, 0.5, 0.54, 0.2) },
        { ...crest, at: 0.12, x: even(-110, 0), scaleX: 0.5, scaleY: through(0.1, 0.3, 0.36, 0.1) },
        ...after(0.25, [shockwave(tint), ...debris(droplet(tint), 8, 0.7)]),
      ];
    },
  },
  rain: {
    lands: 0.25,
    sound: 'whoosh',
    isBehind: true,
    layers(tint) {
      const [picture, ripple] = [streak(tint), ring(tint)];
      // Ripples begin at 0.25, about when the first drop ends its fall of 0.28 seconds, and the
      // cloud comes last to hide where the drops appear.
      return [
        ...many(12, (index, chance) => {
          // Where the drop comes down, from -55 to 55. It is drawn once and used for both ends of
          // the fall: 30 sideways on 200 down is a slope of about 82 degrees, which the angle of
          // the streak repeats. Change the one with the other.
          const x = 110 * chance() - 55;
          return {
            picture,
            at: index * 0.05,
            lasts: 0.28,
            x: even(x - 30, x),
            y: even(220, 20),
            angle: -82,
            scale: 0.26,
          };
        }),
        ...[-30, 26, 0].map((x, index) => ({
          picture: ripple,
          isOnGround: true,
          at: 0.25 + index * 0.15,
          x,
          scale: burst(0.1, 0.45),
        })),
        { picture: puff(tint), lasts: 1, y: 215, scale: 1.15, opacity: linger },
      ];
    },
  },
  whirl: {
    lands: 0.12,
    sound: 'whoosh',
    isBehind: true,
    layers(tint, name) {
      const picture = eddy(tint);
      // The eddies form a funnel: from the lowest to the highest the final scale grows from 0.45
      // to 1.05 and the final height from 16 to 160. Each sways a fifth of a round apart from the
      // next, so the column writhes instead of moving as one piece.
      return [
        ...many(5, index => ({
          picture,
          at: index * 0.04,
          lasts: 0.8,
          x: sway(0, 12, 3, index / 5),
          y: even(index * 26, 16 + index * 36),
          angle: sway(0, 9, 3, index / 4),
          scale: burst(0.2, 0.45 + index * 0.15),
          opacity: through(0, 0.9, 0.8, 0.8, 0.6, 0),
        })),
        ...rising(name ? sign(name, tint) : spark(tint), 6, name ? 0.26 : 0.7),
      ];
    },
  },
  /** Rings of sound, with their sign in the middle. */
  sound: {
    lands: 0.05,
    sound: 'gong',
    layers(tint, name) {
      const picture = ring(tint);
      // Each ring grows from 30 to 190 wide. The last starts at 0.28 and ends at 0.78, so a sign
      // that lasts 0.8 stays until the rings are gone.
      const rings = many(3, index => ({
        picture,
        at: index * 0.14,
        lasts: 0.5,
        y: HEART,
        scale: even(0.15, 0.95),
        opacity: through(0.9, 0.6, 0),
      }));
      // The sign is optional here; without one the rings are the whole effect.
      if (!name) return rings;
      return [
        ...rings,
        { picture: sign(name, tint), lasts: 0.8, y: HEART, scale: sway(0.6, 0.07, 3), opacity: linger },
      ];
    },
  },
  /** The skill's sign is stamped on the body. */
  seal: {
    lands: 0.2,
    sound: 'knock',
    // The sign shrinks from 2 to 0.68 during the first 0.22 of its 0.9 seconds, which is 0.2
    // seconds: the moment when the spell lands and the sparks scatter. There is no fallback
    // picture, so a look of this kind has to name a sign.
    layers: (tint, name) => [
      circle(tint, 0.9, 0.55),
      ...after(0.2, scatter(spark(tint), 8, 100)),
      { picture: sign(name, tint), lasts: 0.9, y: HEART, scale: within(0.22, fall(2, 0.68)), opacity: linger },
    ],
  },
  /** Slips of paper close in, and burn. */
  talismans: {
    lands: 0.4,
    sound: 'knock',
    layers(tint) {
      const picture = talisman(tint);
      return [
        circle(tint, 0.9, 0.6),
        ...many(5, index => {
          // Slip 0 starts straight above the body and the others follow clockwise, 72 degrees
          // apart.
          const turn = (2 * Math.PI * index) / 5;
          // Every slip arrives after 0.42 * 0.95 = 0.4 seconds, together with the flash. They
          // start on a circle of 115 and end on an oval of 46 by 26, while each makes a quarter
          // turn so that its long side finally points outwards. The top slip, for one, comes down
          // from 181 to 86.
          return {
            picture,
            lasts: 0.95,
            x: within(0.42, fall(115 * Math.sin(turn), 46 * Math.sin(turn))),
            y: within(0.42, fall(HEART + 115 * Math.cos(turn), HEART - 6 + 26 * Math.cos(turn))),
            angle: within(0.42, even(90 - index * 72, -index * 72)),
            scale: 0.5,
            opacity: linger,
          };
        }),
        ...after(0.4, flash(tint, 0.7)),
      ];
    },
  },
  /** Many small signs burst from the body. */
  shower: {
    lands: 0.04,
    sound: 'strum',
    // Like the seal, this needs a sign in its look, since nothing else is drawn in its place.
    layers: (tint, name) => [...flash(tint, 0.7), ...scatter(sign(name, tint), 9, 125, 0.42, 0.4)],
  },
} satisfies Record<string, Effect>;
