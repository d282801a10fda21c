import { line } from '#art/maps/pen';
import { at, onBothSides, oval, plaque, rounded, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';
import { edged, glow, lantern, NIGHT, paints, star } from './parts';

export const STRIP = { width: 584, height: 136 };

const stripOutline = plaque(2, 2, STRIP.width - 4, STRIP.height - 4, 12);

export const marks = {
  strip: () =>
    document(STRIP.width, STRIP.height, wash(stripOutline, NIGHT.deep, 0.86) + line(stripOutline, color.gold, 2)),
  star: () => document(44, 44, at(22, 23, 1, star)),
  /** Lets the piece stand out from the stalls. */
  halo: () => document(130, 150, paints + glow(65, 75, 65, 75)),
  /** The slot of a final award that is not chosen yet. */
  choose: () =>
    document(
      68,
      68,
      edged(rounded(2, 2, 64, 64, 10), color.cinnabarDeep, color.goldLight, 2) +
        line('M34 13v26M21 26h26', color.goldLight, 5),
    ),
  faceMark: () => document(132, 132, edged(rounded(3, 3, 126, 126, 28), color.cinnabarLight, color.cinnabar, 4)),
  /** Where the chosen award is shown. */
  showcase: () =>
    document(
      440,
      170,
      paints +
        glow(220, 88, 130, 82) +
        edged(rounded(172, 41, 96, 96, 12), color.paperDeep, color.gold, 2) +
        wash(oval(220, 89, 30), color.paper) +
        at(220, 89, 1, star) +
        onBothSides(line('M70 0v50', color.gold, 2) + at(70, 78, 1.8, lantern), 440),
    ),
} satisfies Record<string, () => Drawing>;
