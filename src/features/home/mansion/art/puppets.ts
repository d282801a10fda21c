import { burst, even, fall, linger, through } from '#art/effects/curves';
import { after, loop, many, once, skeletonOf } from '#art/effects/layers';
import { glow, lightning, ring, spark, star } from '#art/effects/lights';
import { tints } from '#art/effects/tints';
import type { Shades } from '#art/theme';
import { ROW_FLASH } from '#roles/talents/effects';
import { talentPuppets } from '#roles/talents/puppets';
import { HomeEffect } from './effects';

const { gold, leaf, thunder, water, rose } = tints;

/** Motes that rise round a tree or a hall. */
const motes = (tint: Shades) => () =>
  skeletonOf({
    lanshu: loop(
      4,
      many(4, (index, chance) => ({
        picture: spark(tint),
        at: index / 4,
        x: 160 * (chance() - 0.5),
        y: even(20, 170),
        scale: 0.7,
        opacity: through(0, 1, 0.8, 0),
      })),
    ),
  });

const tianlei = () =>
  skeletonOf({
    tianlei: once([
      { picture: glow(thunder), lasts: 1.2, y: 100, scale: through(2, 5, 4), opacity: through(0, 1, 0.6, 0) },
      ...many(5, (index, chance) => ({
        picture: lightning(thunder),
        at: 0.18 * index,
        lasts: 0.3,
        x: 260 * (chance() - 0.5),
        y: 140,
        scale: 1.4,
      })),
      ...after(0.9, [{ picture: ring(thunder), lasts: 0.5, scale: burst(0.5, 3.4), isOnGround: true }]),
    ]),
  });

/** A light that drops from the sky, and lies there until it is sent on. */
const arrival = () =>
  skeletonOf({
    down_blue: once([
      { picture: star(water), lasts: 0.7, y: fall(700, 0), angle: even(0, 360), opacity: 1 },
      ...after(0.7, [
        { picture: ring(water), lasts: 0.6, scale: burst(0.4, 3) },
        { picture: glow(water), lasts: 2.4, scale: through(3, 1.6, 2, 1), opacity: linger },
        { picture: star(water), lasts: 2.4, angle: even(0, 300), opacity: linger },
      ]),
    ]),
  });

const rise = () =>
  skeletonOf({
    shuaxin: once([
      { picture: glow(gold), lasts: 0.5, scale: burst(0.6, 1.6) },
      { picture: ring(gold), lasts: 0.5, scale: burst(0.3, 1) },
    ]),
  });

export const homePuppets = {
  [HomeEffect.BLUE_TREE]: motes(water),
  [HomeEffect.GREEN_TREE]: motes(leaf),
  [HomeEffect.YELLOW_TREE]: motes(gold),
  [HomeEffect.GROTTO]: motes(rose),
  [HomeEffect.THUNDER]: tianlei,
  [HomeEffect.ARRIVAL]: arrival,
  [HomeEffect.RISE]: rise,
  [ROW_FLASH]: talentPuppets[ROW_FLASH],
};
