import { campLook } from '#art/camps';
import { emboss } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { all, at } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { leaningRange, ledge, mountainSide, peak, prop, summit, summitHall } from '#art/places/leaningMountain';
import { glimpse, place } from '#art/places/Place';
import { type Shades, shades } from '#art/theme';
import { mountains } from '#battle/rules/mountains';
import { EClimbType } from '#enums';

export const PEAK = { width: 280, height: 300 };
export const SUMMIT = { width: 440, height: 350 };

interface Look {
  readonly rock: Shades;
  /** What stands on a camp's mountain. */
  readonly sign?: GlyphName;
}

const looks: Readonly<Record<number, Look>> = {
  [EClimbType.BUZHOU]: { rock: shades(0xe8d8b4, 0x8c98a8, 0x40506c) },
  [EClimbType.WARRIOR]: { rock: shades(0xf0b098, 0xb05848, 0x5a2630), sign: 'halberd' },
  [EClimbType.ZEN]: { rock: shades(0xffdc98, 0xc48c48, 0x6a4428), sign: 'bell' },
  [EClimbType.TAOISM]: { rock: shades(0xd8ecf8, 0x7ca0c0, 0x36567c), sign: 'gourd' },
  [EClimbType.CONFUCIANIST]: { rock: shades(0xc4ecc8, 0x5fa084, 0x2a5a50), sign: 'brush' },
};

/** The main one is as high as the picture; a camp's leaves room for its sign. */
function mountain(type: EClimbType) {
  const { rock, sign } = looks[type];
  if (!sign) return peak(rock, all(prop, summitHall));
  return all(
    at(10, 20, { scale: 0.93 }, peak(rock, all())),
    at(157, 14, { scale: 0.56 }, () => emboss(sign, campLook(mountains[type][1]))),
  );
}

export const art = pictures('ui/climb', {
  range: () => place(leaningRange),
  peak: (type: EClimbType) => glimpse(mountain(type), { left: 0, top: 0, ...PEAK }),
  side: (type: EClimbType) => place(mountainSide(looks[type].rock)),
  summit: (type: EClimbType) => glimpse(summit(looks[type].rock), { left: 0, top: 0, ...SUMMIT }),
  /** What a layer's keeper stands on, with the stairs to the next one. */
  ledge: (type: EClimbType) => glimpse(ledge(looks[type].rock), { left: 0, top: -10, width: 200, height: 262 }),
});
