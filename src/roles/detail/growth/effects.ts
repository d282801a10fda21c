import { rising, shockwave } from '#art/effects/common';
import { burst, even, linger, through } from '#art/effects/curves';
import { loop, many, once, skeletonOf } from '#art/effects/layers';
import { glow, pillar, ring, spark, streak } from '#art/effects/lights';
import { tints } from '#art/effects/tints';
import { rounded } from '#art/shapes';
import { css, document, path } from '#art/svg';
import { BUTTON_GLOW, LEVEL_UP, POWER_SWEEP } from './effectPaths';

const { gold, jade } = tints;

/** Light rises from the ground and hoops climb the figure. Faint, since a held button lays several over each other. */
const levelUp = () =>
  skeletonOf({
    animation: once([
      shockwave(gold, 1.1),
      {
        picture: pillar(gold),
        anchorY: 0.06,
        lasts: 0.6,
        scaleX: burst(0.6, 1.5),
        scaleY: burst(0.3, 1.15),
        opacity: through(0.55, 0.35, 0),
      },
      ...many(2, index => ({
        picture: ring(index === 0 ? gold : jade),
        at: 0.12 * index,
        lasts: 0.55,
        y: burst(10, 220),
        scale: even(0.9, 0.5),
        scaleY: 0.25,
        opacity: through(0.8, 0.6, 0),
      })),
      ...rising(spark(gold), 8, 0.6),
    ]),
  });

/** A gleam runs over the number. */
const powerSweep = () =>
  skeletonOf({
    saoguang: once([
      { picture: glow(gold), lasts: 0.4, scaleX: 2, scaleY: 0.5, opacity: through(0.7, 0) },
      { picture: streak(gold), lasts: 0.4, x: even(-90, 90), y: -18, scale: 0.45, opacity: linger },
      { picture: spark(gold), at: 0.25, lasts: 0.3, x: 100, y: 14, angle: even(0, 90), scale: burst(0.4, 1.1) },
    ]),
  });

const haze = () =>
  document(
    260,
    124,
    '<filter id="b"><feGaussianBlur stdDeviation="7"/></filter>' +
      path(rounded(24, 24, 212, 76, 24), `fill="${css(gold.base)}" filter="url(#b)"`),
  );

const buttonGlow = () => skeletonOf({ animation: loop(1.6, [{ picture: haze(), opacity: through(0.35, 1, 0.35) }]) });

export const levelEffects = { [LEVEL_UP]: levelUp, [POWER_SWEEP]: powerSweep, [BUTTON_GLOW]: buttonGlow };
