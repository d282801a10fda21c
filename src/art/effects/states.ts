import type { Shades } from '../theme';
import { even, fall, linger, sway, through } from './curves';
import { CHEST, CROWN, type Layer, many } from './layers';
import { dome, eddy, glow, sigil, spark } from './lights';
import { bell, bubble, droplet, flame, puff, shard, sign, talisman, thorn } from './things';

/** Seconds of one round. */
export const STATE_ROUND = 1.6;

/** Pieces that are born round the body, one after the other, and float from one height to another. */
const drifting = (picture: Layer['picture'], count: number, size: number, from: number, to: number): Layer[] =>
  many(count, index => ({
    picture,
    at: index / count,
    x: sway(((index * 31) % 70) - 35, 4),
    y: even(from, to),
    scale: through(size * 0.5, size, size * 0.7),
    opacity: linger,
  }));

/** Pieces that go round a fighter, larger in front. */
const circling = (picture: Layer['picture'], size: number, height: number, radius: number): Layer[] =>
  many(3, index => ({
    picture,
    at: index / 3,
    x: sway(0, radius),
    y: sway(height, -radius / 4, 1, 0.25),
    scale: sway(size, size / 4, 1, 0.25),
  }));

/** What is seen on a fighter for as long as a buff lasts. Faces and bars stay free. */
export const states = {
  dizzy: tint => [
    { picture: eddy(tint), y: CROWN - 8, scale: 0.45, angle: sway(0, 8), opacity: 0.8 },
    ...circling(spark(tint), 0.8, CROWN - 6, 34),
  ],
  frozen(tint) {
    const picture = shard(tint);
    return [
      ...[-1, 1, 0, -2, 2].map(place => ({
        picture,
        x: place * 20,
        y: -12,
        anchorY: 0.05,
        angle: place * -9,
        scaleX: Math.abs(place) === 2 ? 0.6 : 1.15,
        scaleY: 1.05 - Math.abs(place) ** 2 * 0.15,
        opacity: Math.abs(place) === 2 ? 0.9 : 0.5,
      })),
      { picture: spark(tint), x: 18, y: 105, scale: through(0, 0, 1, 0) },
    ];
  },
  asleep(tint) {
    const picture = sign('Z', tint);
    return many(3, index => ({
      picture,
      at: index / 3,
      x: even(18, 54),
      y: even(CROWN - 45, CROWN + 5),
      scale: even(0.1, 0.3),
      opacity: linger,
    }));
  },
  gagged: tint => [{ picture: talisman(tint), x: 5, y: CHEST + 30, anchorY: 0.9, angle: sway(0, 9), scale: 0.48 }],
  burning: tint => [
    { picture: glow(tint), y: 35, opacity: sway(0.4, 0.15, 2) },
    ...drifting(flame(tint), 6, 0.42, 12, 70),
  ],
  poisoned: tint => [...drifting(puff(tint), 2, 0.42, 8, 40), ...drifting(bubble(tint), 5, 0.5, 30, CROWN - 20)],
  bleeding(tint) {
    const picture = droplet(tint);
    return many(3, index => ({
      picture,
      at: index / 3,
      x: index * 20 - 20,
      y: fall(CHEST, 0),
      scale: 0.55,
      opacity: linger,
    }));
  },
  shielded: tint => [{ picture: dome(tint), y: CHEST, scale: sway(1.05, 0.02), opacity: sway(0.8, 0.15) }],
  belled: tint => [{ picture: bell(tint), y: 84, scale: 1.02, opacity: sway(0.62, 0.12) }],
  thorny(tint) {
    const picture = thorn(tint);
    return [-2, 2, -1, 1].map(place => ({
      picture,
      x: place * 19,
      y: -8,
      anchorY: 0.05,
      angle: sway(place * -12, 4),
      scale: 0.2 + 0.11 * Math.abs(place),
      scaleX: Math.sign(place),
    }));
  },
  mending: tint => drifting(spark(tint), 4, 0.6, 15, CROWN - 25),
  /** The buff's sign hangs beside the head. */
  marked: (tint, name) => [{ picture: sign(name, tint), x: 40, y: sway(CROWN - 28, 4), scale: 0.27 }],
  /** The buff's signs go round the waist. */
  circled: (tint, name) => circling(sign(name, tint), 0.21, 47, 50),
  /** A circle turns under the feet. */
  charged: tint => [
    { picture: sigil(tint), isOnGround: true, angle: even(0, 45), scale: 0.52, opacity: sway(0.8, 0.2) },
  ],
} satisfies Record<string, (tint: Shades, sign: string) => Layer[]>;
