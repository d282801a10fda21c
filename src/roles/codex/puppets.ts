import { even, linger, sway } from '#art/effects/curves';
import { loop, many, skeletonOf } from '#art/effects/layers';
import { glow, spark } from '#art/effects/lights';
import { tints } from '#art/effects/tints';
import type { Shades } from '#art/theme';
import { BOOK_HINT } from './effects';

/** Light that rises from the foot of a card, and sparks on both sides of the face. */
const beckoning = (tint: Shades) =>
  loop(2.4, [
    { picture: glow(tint), y: -36, scaleX: 1.1, scaleY: 0.6, opacity: sway(0.6, 0.3) },
    ...many(6, (index, chance) => ({
      picture: spark(tint),
      at: chance(),
      x: (index % 2 ? 1 : -1) * (42 + 5 * chance()),
      y: even(-50, 80),
      scale: 0.4 + 0.2 * chance(),
      opacity: linger,
    })),
  ]);

export const codexPuppets = {
  [BOOK_HINT]: () => skeletonOf({ jihuo: beckoning(tints.gold), shengji: beckoning(tints.jade) }),
};
