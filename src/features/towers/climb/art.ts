import type { Part } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { leaningRange, ledge, mountainSide, summit } from '#art/places/leaningMountain';
import { glimpse, place } from '#art/places/Place';
import { type Shades, shades } from '#art/theme';
import { EClimbType } from '#enums';
import { bentSpire } from './peaks/bentSpire';
import { bookCliff } from './peaks/bookCliff';
import { brokenHalberd } from './peaks/brokenHalberd';
import { doorlessArch } from './peaks/doorlessArch';
import { rowedIsle } from './peaks/rowedIsle';

export const PEAK = { width: 280, height: 300 };
export const SUMMIT = { width: 440, height: 350 };

/** The look of a mountain: of the pictures inside it, and of the one that stands for it among the others. */
interface Look {
  readonly rock: Shades;
  readonly peak: Part;
}

const looks: Readonly<Record<number, Look>> = {
  [EClimbType.BUZHOU]: { rock: shades(0xe8d8b4, 0x8c98a8, 0x40506c), peak: bentSpire },
  [EClimbType.WARRIOR]: { rock: shades(0xf0b098, 0xb05848, 0x5a2630), peak: brokenHalberd },
  [EClimbType.ZEN]: { rock: shades(0xffdc98, 0xc48c48, 0x6a4428), peak: doorlessArch },
  [EClimbType.TAOISM]: { rock: shades(0xd8ecf8, 0x7ca0c0, 0x36567c), peak: rowedIsle },
  [EClimbType.CONFUCIANIST]: { rock: shades(0xc4ecc8, 0x5fa084, 0x2a5a50), peak: bookCliff },
};

export const art = pictures('ui/climb', {
  range: () => place(leaningRange),
  peak: (type: EClimbType) => glimpse(looks[type].peak, { left: 0, top: 0, ...PEAK }),
  side: (type: EClimbType) => place(mountainSide(looks[type].rock)),
  summit: (type: EClimbType) => glimpse(summit(looks[type].rock), { left: 0, top: 0, ...SUMMIT }),
  /** What a layer's keeper stands on, with the stairs to the next one. */
  ledge: (type: EClimbType) => glimpse(ledge(looks[type].rock), { left: 0, top: -10, width: 200, height: 262 }),
});
