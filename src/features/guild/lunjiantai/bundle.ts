import { burst } from '#art/effects/curves';
import { after, once, skeletonOf } from '#art/effects/layers';
import { crescent, ring, star } from '#art/effects/lights';
import { tints } from '#art/effects/tints';
import { STRIKE } from './field/effects';

const { gold, thunder } = tints;

/** Two cuts that cross, and a flash where they meet. */
const strike = () =>
  skeletonOf({
    animation: once([
      { picture: crescent(thunder), lasts: 0.3, angle: 40, scale: burst(0.5, 1.3) },
      { picture: crescent(gold), at: 0.15, lasts: 0.3, angle: 140, scale: burst(0.5, 1.3) },
      ...after(0.3, [
        { picture: star(gold), lasts: 0.3, scale: burst(0.5, 1.6) },
        { picture: ring(gold), lasts: 0.4, scale: burst(0.3, 1.6) },
      ]),
    ]),
  });

export default { puppets: { [STRIKE]: strike } };
