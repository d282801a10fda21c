import { burst, even, fall, linger, through } from '#art/effects/curves';
import { after, type Layer, many, once, skeletonOf } from '#art/effects/layers';
import { glow, ring, sigil, spark, star } from '#art/effects/lights';
import { tints } from '#art/effects/tints';
import type { Drawing } from '#engine';
import { ROW_FLASH } from '#roles/talents/effects';
import { talentPuppets } from '#roles/talents/puppets';
import { FUSION } from './effects';

const { gold, thunder } = tints;

/** Pieces on rays round the middle, each going from one distance to another. */
export const onRays = (picture: Drawing, count: number, from: number, to: number, lasts: number): Layer[] =>
  many(count, (index, chance) => {
    const turn = (2 * Math.PI * (index + chance())) / count;
    const reach = 0.7 + 0.3 * chance();
    const way = (share: number) => (from > to ? fall : burst)(from * reach * share, to * reach * share);
    return { picture, lasts, x: way(Math.cos(turn)), y: way(Math.sin(turn)), scale: reach, opacity: linger };
  });

/** Seconds until the light has gathered. */
const GATHER = 0.6;

const fusion = () =>
  skeletonOf({
    hecheng: once([
      { picture: sigil(thunder), lasts: GATHER + 0.1, angle: even(0, 200), scale: fall(1.7, 0.6), opacity: linger },
      ...onRays(spark(thunder), 12, 190, 0, GATHER),
      { picture: glow(gold), lasts: 2 * GATHER, scale: through(0.5, 2.6, 1.5), opacity: through(0, 1, 0) },
      ...after(GATHER, [
        { picture: star(gold), lasts: 0.35, scale: burst(0.5, 2) },
        { picture: ring(gold), lasts: 0.6, scale: burst(0.4, 2.2) },
        ...onRays(spark(gold), 14, 30, 220, 0.6),
      ]),
    ]),
  });

/** For the bundle of each kind of gear, which may be loaded without that of the roles. */
export const gearPuppets = { [FUSION]: fusion, [ROW_FLASH]: talentPuppets[ROW_FLASH] };
