/*
 * Builds the skeletons for the badges and titles of a fight. Lists of layers go through `once` or
 * `loop`, and `skeletonOf` stores each result under an animation name such as "s1" or "hdsf_ui".
 * Whoever plays a badge asks for it by that very string, so a renamed key must be renamed there
 * too. `sparks` and `orbit` supply layers that several animations spread into their lists.
 */
import type { SkeletonData } from '#engine';
import { burst, even, linger, sway, through } from './curves';
import { loop, many, once, skeletonOf } from './layers';
import { glow, ring, sigil, spark, star, streak } from './lights';
import { brushStroke, flame, sign } from './things';
import { tints } from './tints';

const { gold, blood, fire, ice } = tints;

/**
 * The full turn is shared out evenly: with 8 sparks and a reach of 36, index 2 flies straight up
 * to y 36. `burst` covers 15/16 of the way in the first half of the life.
 */
function sparks(count: number, reach: number) {
  const picture = spark(gold);
  return many(count, index => {
    const turn = (2 * Math.PI * index) / count;
    return {
      picture,
      lasts: 0.5,
      x: burst(0, reach * Math.cos(turn)),
      y: burst(0, reach * Math.sin(turn)),
      scale: even(1, 0.3),
    };
  });
}

/**
 * Both sways reach 48, but y starts a quarter round ahead, so together they draw a circle that
 * begins at the top.
 */
function orbit(picture: ReturnType<typeof spark>, count: number) {
  return many(count, index => ({ picture, at: index / count, x: sway(0, 48), y: sway(0, 48, 1, 0.25), scale: 0.7 }));
}

/** Behind the count of kills: "s2" is the stroke that it stands on, "s1" the flash when it has grown. */
export const killEmblem = (): SkeletonData =>
  skeletonOf({
    s1: once([{ picture: ring(gold), scale: burst(0.1, 0.3) }, ...sparks(8, 36)]),
    s2: once([
      {
        picture: brushStroke(blood),
        lasts: 1.1,
        x: -40,
        y: -4,
        anchorX: 0,
        angle: 6,
        scaleX: burst(0.03, 0.32),
        scaleY: 0.4,
        opacity: linger,
      },
      { picture: star(fire), lasts: 0.3, scale: burst(0.15, 0.46) },
    ]),
  });

/** Round the icon of a joint spell or a card: ready to be cast, the moment it becomes so, and waiting for its turn. */
export function castLight(): SkeletonData {
  const tongue = flame(fire);
  return skeletonOf({
    keshifang: loop(1.2, [
      ...many(10, index => {
        const turn = (2 * Math.PI * index) / 10;
        const [x, y] = [48 * Math.sin(turn), 48 * Math.cos(turn)];
        // 3 and 10 share no factor, so the ten starts are all different: 0, 0.3, 0.6, 0.9, 0.2 and
        // so on. Neighbouring flames therefore don't flare up in a row.
        return {
          picture: tongue,
          at: ((index * 3) % 10) / 10,
          x,
          y: even(y, y + 22),
          scale: through(0.1, 0.3, 0.1),
          opacity: linger,
        };
      }),
      { picture: ring(gold), scale: sway(0.54, 0.02) },
      ...orbit(spark(gold), 2),
    ]),
    bao: once([
      { picture: glow(gold), scale: burst(0.5, 1.6) },
      { picture: ring(gold), scale: burst(0.3, 0.95) },
      ...sparks(10, 90),
    ]),
    daishifang: loop(1.2, [{ picture: ring(ice), scale: 0.52, opacity: sway(0.75, 0.25) }, ...orbit(spark(ice), 4)]),
  });
}

/** The title between the two who cast a joint spell. */
export const jointTitle = (): SkeletonData =>
  skeletonOf({
    hdsf_ui: loop(2, [
      { picture: sigil(gold), angle: even(0, 45), scale: 1.05, opacity: 0.9 },
      { picture: brushStroke(blood), x: 20, scaleX: 1.4, scaleY: 1.9 },
      ...[...'合道'].map((word, index) => ({
        picture: sign(word, gold),
        x: index * 112 - 56,
        scale: sway(0.95, 0.03),
      })),
      { picture: streak(gold), x: even(-220, 220), y: -62, scaleY: 0.4, opacity: through(0, 1, 0) },
    ]),
  });
