import { burst, even, linger, through } from '#art/effects/curves';
import { after, once, skeletonOf } from '#art/effects/layers';
import { glow, ring, sigil, star } from '#art/effects/lights';
import { tints } from '#art/effects/tints';

/** Each a path and its animation. */
export const RAISED = ['spine/ui/faction/kuosan', 'kuosan'] as const;
export const UNSEALED = ['spine/ui/faction/jiesuo', 'duanweijiangdi'] as const;

const { gold, jade } = tints;

const raised = () =>
  skeletonOf({
    kuosan: once([
      { picture: glow(gold), lasts: 0.5, scale: through(1, 2.4, 2), opacity: through(0, 0.7, 0) },
      { picture: ring(gold), lasts: 0.5, scale: burst(0.5, 2.6), opacity: linger },
    ]),
  });

const unsealed = () =>
  skeletonOf({
    duanweijiangdi: once([
      { picture: sigil(jade), lasts: 0.6, angle: even(0, 120), scale: burst(0.4, 0.9), opacity: linger },
      ...after(0.3, [{ picture: star(jade), lasts: 0.35, scale: burst(0.4, 1.4) }]),
    ]),
  });

export const blessingPuppets = { [RAISED[0]]: raised, [UNSEALED[0]]: unsealed };
