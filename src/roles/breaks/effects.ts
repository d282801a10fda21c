import { scatter, shockwave } from '#art/effects/common';
import { burst, even, fall, linger, sway, through } from '#art/effects/curves';
import { after, CHEST, type Layer, loop, many, once, skeletonOf } from '#art/effects/layers';
import { dome, glow, pillar, ring, sigil, spark, star } from '#art/effects/lights';
import { shard, sign } from '#art/effects/things';
import { tints } from '#art/effects/tints';
import { BEAMS, beams } from '#art/puppets/light';
import { BREAKTHROUGH, RAYS, UNLOCK } from './effectPaths';

const { gold, ice, steel } = tints;

const RAYS_ROUND = 6;

/** Each wheel turns by one beam a round, so that the loop has no seam. */
const rays = () =>
  skeletonOf({
    animation: loop(RAYS_ROUND, [
      { picture: beams(gold), scale: 1.65, angle: even(0, -360 / BEAMS), opacity: 0.8 },
      { picture: beams(gold), scale: 1.1, angle: even(0, 360 / BEAMS), opacity: 0.6 },
      { picture: glow(gold), scale: 3, opacity: through(0.5, 0.8, 0.5) },
    ]),
  });

/** A shell closes in on the figure and bursts; then a circle turns at its feet. */
const breakthrough = () =>
  skeletonOf({
    open: once([
      { picture: dome(ice), y: 125, lasts: 0.3, scale: fall(2.4, 1.7), opacity: through(0, 1, 1) },
      ...after(0.3, [
        shockwave(gold, 2.6),
        {
          picture: pillar(gold),
          anchorY: 0.06,
          lasts: 0.8,
          scaleX: burst(0.5, 2.2),
          scaleY: burst(0.6, 2),
          opacity: through(0.9, 0.5, 0),
        },
        { picture: ring(gold), y: 125, lasts: 0.5, scale: burst(0.8, 3) },
        ...scatter(shard(ice), 14, 260, 0.4),
        ...scatter(spark(gold), 12, 200),
      ]),
    ]),
    idle: loop(3, [
      { picture: sigil(gold), isOnGround: true, scale: 1.2, opacity: through(0, 0.5, 0.5, 0), angle: even(0, 45) },
      ...many(10, (index, chance) => ({
        picture: spark(gold),
        at: chance(),
        x: sway(32 * index - 144, 8, 1, chance()),
        y: even(0, 260),
        scale: 0.35 + 0.35 * chance(),
        opacity: linger,
      })),
    ]),
  });

/** Pieces fly from a fighter's chest unless they are moved to the middle of an icon. */
const centred = ({ y, ...layer }: Layer): Layer => ({
  ...layer,
  y: life => (typeof y === 'function' ? y(life) : CHEST) - CHEST,
});

/** Chains rattle over the icon, and are blown off. */
const unlock = () =>
  skeletonOf({
    open: once([
      { picture: sign('chains', steel), lasts: 0.5, scale: 0.6, angle: sway(0, 12, 4), opacity: 1 },
      ...after(0.5, [
        { picture: star(gold), lasts: 0.3, scale: burst(0.3, 1.2) },
        { picture: ring(gold), lasts: 0.45, scale: burst(0.2, 0.9) },
        ...scatter(shard(steel), 8, 90, 0.18).map(centred),
      ]),
    ]),
  });

export const breakEffects = { [RAYS]: rays, [BREAKTHROUGH]: breakthrough, [UNLOCK]: unlock };
