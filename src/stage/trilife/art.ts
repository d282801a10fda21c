import { pictures } from '#art/lazy';
import { inlaid } from '#art/maps/emblems';
import { meadow } from '#art/maps/landscape';
import { FLAME, paletteOf } from '#art/maps/palette';
import { darker, haze, line, moved, solid } from '#art/maps/pen';
import { oval, wash } from '#art/shapes';
import { color } from '#art/theme';

const ROCK = 0x8d9aa8;
const STAR = 'M0-14l4 9l10 1l-8 7l3 10l-9-6l-9 6l3-10l-8-7l10-1z';

/** Three stars are cut into it, one for each life. */
const stone =
  haze('glow', oval(0, -84, 130, 110), FLAME, 0.55) +
  solid('M-62 0L-54-96L-30-156L14-172L46-128L60-60L66 0Q0 16-62 0z', ROCK, 2) +
  wash('M14-172L46-128L60-60L66 0Q46 7 30 7L32-90z', darker(ROCK, 0.6), 0.3) +
  line('M-58-34Q0-14 62-36', color.cinnabar, 6) +
  [-134, -98, -62].map(y => moved([-6, y], solid(STAR, color.goldLight, 1.2), 1.2)).join('');

export const trilifeArt = pictures('ui/trilife', {
  stone: () =>
    meadow(
      'night',
      paletteOf('sunkenLibrary').ground,
      { width: 584, height: 230 },
      moved([40, 196], inlaid('sunkenLibrary', 'pine', 0), 0.6) +
        moved([150, 208], stone) +
        moved([244, 214], inlaid('sunkenLibrary', 'candles', 1), 0.6),
    ),
});
