import { arc, burst, even, fall, linger, sway, through } from '#art/effects/curves';
import { after, type Layer, loop, many, once, skeletonOf } from '#art/effects/layers';
import { glow, ring, spark, star, streak } from '#art/effects/lights';
import { cracks, puff, shard, sign } from '#art/effects/things';
import { tints } from '#art/effects/tints';
import { BEAMS, beams } from '#art/puppets/light';
import type { Shades } from '#art/theme';
import { onRays } from '../../shared/puppets';
import { ForgeEffect } from './effects';

const { fire, gold, ice, ink, steel } = tints;
const SMOKE: Shades = { light: 0xb5b0aa, base: 0x6d6865, deep: 0x24201f };

/** Seconds that the hammer takes to come down. */
const SWING = 0.18;
const BLOWS = [0, 0.33, 0.66];

const blow = (): Layer[] => [
  {
    picture: sign('hammer', steel),
    lasts: SWING + 0.12,
    x: through(120, 100, 52, 64),
    y: through(110, 100, 48, 62),
    angle: through(10, 30, 105, 90),
    scale: 0.75,
    opacity: through(0, 1, 1, 1, 0.6),
  },
  ...after(SWING, [
    { picture: star(fire), lasts: 0.18, y: 20, scale: burst(0.3, 0.9) },
    ...many(7, (index, chance) => ({
      picture: spark(fire),
      lasts: 0.4,
      x: even(0, 60 * index - 180),
      y: arc(10, 40 + 80 * chance()),
      scale: even(0.6, 0.2),
    })),
  ]),
];

const attempt = () =>
  skeletonOf({
    1: once(BLOWS.flatMap(seconds => after(seconds, blow()))),
    2: once([
      { picture: beams(gold), lasts: 1, scale: burst(0.4, 1.3), angle: even(0, 720 / BEAMS), opacity: linger },
      { picture: ring(gold), lasts: 0.6, scale: burst(0.4, 2.2) },
      ...onRays(spark(gold), 16, 40, 240, 0.8),
    ]),
  });

/** No light at all: the metal cracks, flakes drop, and the fire coughs. */
const failure = () =>
  skeletonOf({
    tichu: once([
      { picture: cracks(ink), lasts: 0.9, scale: burst(0.2, 0.6), opacity: linger },
      ...many(7, (index, chance) => ({
        picture: puff(SMOKE),
        at: 0.2 * chance(),
        lasts: 0.9,
        x: burst(0, 36 * index - 108),
        y: even(-10, 70 + 80 * chance()),
        scale: even(0.4, 1.1),
        opacity: through(0, 0.9, 0.6, 0),
      })),
      ...many(6, (index, chance) => ({
        picture: shard(SMOKE),
        lasts: 0.7,
        x: even(0, 50 * index - 125),
        y: fall(10, -170),
        angle: even(0, 400 * (chance() - 0.5)),
        scale: 0.22,
      })),
    ]),
  });

const embers = () =>
  skeletonOf({
    animation: loop(4, [
      { picture: glow(fire), y: 20, scale: 3, opacity: sway(0.3, 0.12, 3) },
      ...many(12, (index, chance) => ({
        picture: spark(fire),
        at: chance(),
        x: sway(30 * index - 165, 14, 2, chance()),
        y: even(-70, 190),
        scale: 0.18 + 0.2 * chance(),
        opacity: linger,
      })),
    ]),
  });

const levelMark = () =>
  skeletonOf({
    animation: once([
      { picture: star(gold), lasts: 0.4, scale: burst(0.1, 0.5) },
      { picture: ring(gold), lasts: 0.6, scale: burst(0.05, 0.4) },
    ]),
  });

const sweep = (tint: Shades) =>
  once([
    { picture: glow(tint), lasts: 0.7, scaleX: 2, scaleY: 0.4, opacity: through(0, 0.8, 0) },
    { picture: streak(tint), lasts: 0.5, x: even(-70, 70), scale: 0.6, opacity: linger },
  ]);

const entry = () =>
  skeletonOf({
    blue: sweep(tints.water),
    purple: sweep(tints.thunder),
    yellow: sweep(gold),
    red: sweep(tints.blood),
    pink: sweep(tints.rose),
  });

const saved = () =>
  skeletonOf({
    shuaxin: once([
      { picture: glow(ice), lasts: 0.7, scale: burst(1, 2.4), opacity: through(0, 0.7, 0) },
      ...onRays(spark(ice), 10, 20, 150, 0.6),
    ]),
  });

export const forgePuppets = {
  [ForgeEffect.ATTEMPT]: attempt,
  [ForgeEffect.FAILURE]: failure,
  [ForgeEffect.EMBERS]: embers,
  [ForgeEffect.LEVEL_MARK]: levelMark,
  [ForgeEffect.ENTRY]: entry,
  [ForgeEffect.SAVED]: saved,
};
