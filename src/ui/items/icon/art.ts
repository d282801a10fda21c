import { pictures } from '#art/lazy';
import { rounded } from '#art/shapes';
import { css, document, linear, mix, path, radial } from '#art/svg';
import { lettering } from '#art/text';
import { color, qualityShades } from '#art/theme';

const dark = css(color.nightDeep);

const TICK = 'M13 25l8 8 15-17';
const SHARD = 'M6 9h8a4.5 4.5 0 1 1 8 0h7v7a4.5 4.5 0 1 0 0 8v7H6z';

/** What lies over the picture of an icon. */
export const art = pictures('ui/itemIcon', {
  /** Stands for a thing that no table knows. */
  unknown: () =>
    document(100, 100, lettering('?', { x: 50, y: 50, size: 72, fill: '#d9d6cf', edge: '#55524b', edgeWidth: 7 })),

  veil: () => document(112, 112, path(rounded(4, 4, 104, 104, 9), `fill="${dark}" fill-opacity=".58"`)),

  /** Lets a number be read on any picture. */
  foot: () =>
    document(
      96,
      32,
      `<defs>${linear('f', [
        [color.nightDeep, 0],
        [color.nightDeep, 0.6],
      ])}</defs>${path('M0 0h96v27a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5z', 'fill="url(#f)"')}`,
    ),

  tick: () =>
    document(
      48,
      48,
      `<defs>${radial('t', [0x8fdcae, 0x3f9a6c, color.jadeDeep], 'cy=".3" r=".8"')}</defs>` +
        `<circle cx="24" cy="24" r="21.5" fill="url(#t)" stroke="${css(color.goldLight)}" stroke-width="2.5"/>` +
        path(TICK, 'fill="none" stroke="#fffbe8" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"'),
    ),

  /** Tells a part from the whole. */
  shard: (quality: number) => {
    const { light, base, deep } = qualityShades(quality);
    return document(
      36,
      36,
      `<defs>${linear('s', [mix(light, color.white, 0.5), base])}</defs>` +
        path(SHARD, `fill="url(#s)" stroke="${css(mix(deep, 0, 0.5))}" stroke-width="2.4" stroke-linejoin="round"`),
    );
  },
});
