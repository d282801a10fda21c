import { burst, even, fall, linger, sway, through } from '#art/effects/curves';
import { after, type Layer, loop, many, once, skeletonOf } from '#art/effects/layers';
import { glow, ring, sigil, spark, star, streak } from '#art/effects/lights';
import { tints } from '#art/effects/tints';
import { ROW_FLASH, TalentEffect } from './effects';

const { gold } = tints;
const FULL_TURN = 2 * Math.PI;

/** Stars that circle a talent. */
const orbit = () =>
  skeletonOf({
    yueka: loop(6, [
      { picture: glow(gold), scale: 1.35, opacity: sway(0.5, 0.15, 3) },
      ...many(6, index => ({
        picture: spark(gold),
        x: sway(0, 62, 1, index / 6),
        y: sway(0, 62, 1, index / 6 + 0.25),
        scale: sway(0.45, 0.15, 4, index / 3),
      })),
    ]),
  });

/** Seconds until the stars have fallen into the socket. */
const GATHER = 0.35;

const inlay = () =>
  skeletonOf({
    xiangqian: once([
      { picture: sigil(gold), lasts: GATHER + 0.1, angle: even(0, 120), scale: fall(1.2, 0.4), opacity: linger },
      ...many(8, (index): Layer => {
        const turn = (FULL_TURN * index) / 8;
        const [x, y] = [fall(130 * Math.cos(turn), 0), fall(130 * Math.sin(turn), 0)];
        return { picture: spark(gold), lasts: GATHER, x, y, opacity: through(0, 1, 1) };
      }),
      ...after(GATHER, [
        { picture: star(gold), lasts: 0.3, scale: burst(0.3, 1.2) },
        { picture: ring(gold), lasts: 0.55, scale: burst(0.3, 1.2) },
      ]),
    ]),
  });

/** Light that runs along a row of this height. */
const sweep = (height: number) =>
  skeletonOf({
    animation: once([
      { picture: glow(gold), lasts: 0.7, scaleX: 4.2, scaleY: height / 110, opacity: through(0, 0.7, 0) },
      { picture: streak(gold), lasts: 0.55, x: even(-180, 160), opacity: linger },
    ]),
  });

export const talentPuppets = {
  [TalentEffect.GLOW]: orbit,
  [TalentEffect.INLAY]: inlay,
  [TalentEffect.ACTIVATED]: () => sweep(124),
  [ROW_FLASH]: () => sweep(46),
};
