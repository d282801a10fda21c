import { burst, even, fall, linger, sway, through } from '#art/effects/curves';
import { after, type Layer, loop, many, once, skeletonOf } from '#art/effects/layers';
import { glow, lightning, pillar, ring, sigil, spark } from '#art/effects/lights';
import { tints } from '#art/effects/tints';
import { RiseEffect, STRIKE_SECONDS } from './effects';

const { gold, ice, jade, thunder } = tints;

/** Sparks that float up through a field of this size, one after the other. */
const motes = (tint: typeof gold, count: number, width: number, [from, to]: readonly number[]): Layer[] =>
  many(count, (index, chance) => ({
    picture: spark(tint),
    at: index / count,
    x: sway(width * (chance() - 0.5), 5, 1, chance()),
    y: even(from, to),
    scale: 0.35 + 0.35 * chance(),
    opacity: linger,
  }));

/** The trigrams turn by one eighth a round, which looks like a circle that never stops. */
const dais = () =>
  skeletonOf({
    loop: loop(5, [
      { picture: sigil(ice), isOnGround: true, scale: 1.05, angle: even(0, 45), opacity: 0.85 },
      { picture: pillar(ice), anchorY: 0.08, scaleX: 2, scaleY: 1.25, opacity: sway(0.3, 0.1, 2) },
      ...motes(ice, 9, 200, [0, 260]),
    ]),
  });

/** Three bolts of tribulation, then light from below. Its origin is the role's feet. */
const breakthrough = () =>
  skeletonOf({
    zengjia: once([
      ...[-70, 80, 0].map(
        (x, i): Layer => ({ picture: lightning(thunder), at: 0.13 * i, lasts: 0.28, x, anchorY: 0, scale: 1.5 }),
      ),
      ...many(12, (index): Layer => {
        const turn = (index * Math.PI) / 6;
        const [x, y] = [fall(280 * Math.cos(turn), 0), fall(170 + 280 * Math.sin(turn), 170)];
        return { picture: spark(gold), lasts: STRIKE_SECONDS, x, y, opacity: through(0, 1, 1) };
      }),
      ...after(STRIKE_SECONDS, [
        { picture: ring(gold), isOnGround: true, lasts: 0.9, scale: burst(0.3, 3.4) },
        { picture: pillar(gold), lasts: 1, anchorY: 0.06, scaleX: burst(0.4, 2.6), scaleY: burst(1, 3) },
        { picture: glow(gold), lasts: 0.6, y: 170, scale: burst(1, 6) },
        ...many(18, (index, chance) => ({
          picture: spark(gold),
          at: 0.4 * chance(),
          lasts: 1,
          x: 26 * (index - 8.5),
          y: burst(20, 260 + 260 * chance()),
          scale: 0.6 + 0.7 * chance(),
          opacity: linger,
        })),
      ]),
    ]),
  });

export const risePuppets = {
  [RiseEffect.DAIS]: dais,
  [RiseEffect.BREAKTHROUGH]: breakthrough,
  [RiseEffect.SERVES]: () => skeletonOf({ feishengtai_shangsheng_loop_gj: loop(1.6, motes(jade, 4, 96, [-46, 46])) }),
  [RiseEffect.READY]: () =>
    skeletonOf({
      loop: loop(1.4, [
        { picture: glow(gold), scaleX: 2.9, scaleY: 1.3, opacity: sway(0.8, 0.2) },
        ...motes(gold, 9, 230, [0, 70]),
      ]),
    }),
};
