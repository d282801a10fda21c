import type { GlyphName } from '#art/glyphs';
import { glyphs } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { at, onBothSides, oval, wash } from '#art/shapes';
import { css, document, linear, mix, path } from '#art/svg';
import { color } from '#art/theme';
import { getQiZhiHuaWenColor } from '../rules/banner';

export const BANNER = { width: 120, height: 150, emblem: 58, emblemTop: 34 } as const;

const DARK = 0x1a1420;
const MIDDLE = BANNER.width / 2;

/** The cloth of each flag, hanging from (0, 0): a point, a swallow's tail, a round, three tongues, a bell, a fringe. */
const cloths = [
  'M-44 0H44V100L0 132-44 100z',
  'M-44 0H44V132L0 106-44 132z',
  'M-44 0H44V84C44 116 20 130 0 130S-44 116-44 84z',
  'M-44 0H44V112L30 128 15 108 0 134-15 108-30 128-44 112z',
  'M-38 0H38C38 40 44 84 52 116Q24 108 0 132Q-24 108-52 116C-44 84-38 40-38 0z',
  'M-44 0H44V116q-11 22-22 0q-11 22-22 0q-11 22-22 0q-11 22-22 0z',
];

// biome-ignore format: five a line, as the banner window shows them
const emblems: readonly GlyphName[] = [
  'lantern', 'crossedSwords', 'halberd', 'dragonHead', 'lotus',
  'yinYang', 'paperCrane', 'lion', 'flame', 'carps',
  'cloud', 'snowflake', 'boat', 'peaks', 'openBook',
  'moon', 'gourd', 'fox', 'umbrella', 'pagoda',
];

function flag(shape: number, colorIndex: number): string {
  const cloth = cloths[shape - 1];
  const dye = getQiZhiHuaWenColor(colorIndex - 1);
  const gold = `fill="${css(color.goldLight)}" stroke="${css(color.goldDeep)}" stroke-width="1.5"`;
  const tassel =
    path('M-53 0v26', `stroke="${css(color.cinnabar)}" stroke-width="2"`) + wash('M-53 20l4 18h-8z', color.cinnabar);
  return (
    `<defs>${linear('dye', [mix(dye, color.white, 0.16), dye, mix(dye, DARK, 0.34)])}</defs>` +
    path(cloth, `fill="url(#dye)" stroke="${css(mix(dye, DARK, 0.7))}" stroke-width="2.4" stroke-linejoin="round"`) +
    at(
      0,
      9,
      0.86,
      path(cloth, `fill="none" stroke="${css(color.goldLight)}" stroke-width="2" stroke-linejoin="round"`),
    ) +
    // A dark disc, on which an emblem of the flag's own colour still shows.
    wash(oval(0, 51, 34), mix(dye, DARK, 0.88)) +
    path('M-52-4H52v8H-52z', `fill="#6b4428" stroke="${css(DARK)}" stroke-width="1.4"`) +
    onBothSides(tassel + path(oval(-53, 0, 5.5), gold)) +
    path('M0-11l7 11-7 11-7-11z', gold)
  );
}

export const bannerArt = pictures('ui/faction/banner', {
  flag: (shape: number, colorIndex: number) =>
    document(BANNER.width, BANNER.height, at(MIDDLE, 12, 1, flag(shape, colorIndex))),
  /** White, to take a tint. */
  emblem: (emblem: number) => document(100, 100, at(6, 6, 0.88, wash(glyphs[emblems[emblem - 1]], color.white))),
});
