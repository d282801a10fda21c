import { TILE, tileOutline } from '#art/interface/tile';
import { pictures } from '#art/lazy';
import { css, document, linear, mix, path, radial } from '#art/svg';
import { lettering } from '#art/text';
import { color, qualityShades } from '#art/theme';

type TileForm = Parameters<typeof tileOutline>;

const dark = css(color.nightDeep);

const TICK = 'M13 25l8 8 15-17';
const SHARD = 'M6 9h8a4.5 4.5 0 1 1 8 0h7v7a4.5 4.5 0 1 0 0 8v7H6z';

/** What lies over the picture of an icon. */
export const art = pictures('ui/itemIcon', {
  /** Stands for a thing that no table knows. */
  unknown: () =>
    document(100, 100, lettering('?', { x: 50, y: 50, size: 72, fill: '#d9d6cf', edge: '#55524b', edgeWidth: 7 })),

  veil: (...tile: TileForm) => document(TILE, TILE, path(tileOutline(...tile), `fill="${dark}" fill-opacity=".5"`)),

  /** Runs round what was picked, in a colour that no tile has, and cuts through nothing that is written on it. */
  chosen: (...tile: TileForm) => {
    const outline = tileOutline(...tile);
    return document(
      136,
      136,
      `<g transform="translate(5.8 5.8) scale(1.11)">${path(outline, 'fill="none" stroke="#fffbe8" stroke-width="10" stroke-linejoin="round"')}` +
        `${path(outline, `fill="none" stroke="${css(color.cinnabar)}" stroke-width="5" stroke-linejoin="round"`)}</g>`,
    );
  },

  /** The silhouette of whoever will wear a frame. */
  sitter: () =>
    document(
      64,
      64,
      path('M0 0H64V64H0z', 'fill="#33405e"') +
        path('M32 12A12 12 0 0 1 39 34Q54 38 57 64H7Q10 38 25 34A12 12 0 0 1 32 12z', 'fill="#8c9cc0"'),
    ),

  /** Under a lock, which would be lost on gold. */
  disc: () =>
    document(
      48,
      48,
      `<circle cx="24" cy="24" r="21.5" fill="${dark}" stroke="${css(color.goldLight)}" stroke-width="2.5"/>`,
    ),

  tick: () =>
    document(
      48,
      48,
      `<defs>${radial('t', [0x8fdcae, 0x3f9a6c, color.jadeDeep], 'cy=".3" r=".8"')}</defs>` +
        `<circle cx="24" cy="24" r="21.5" fill="url(#t)" stroke="${css(color.goldLight)}" stroke-width="2.5"/>` +
        path(TICK, 'fill="none" stroke="#fffbe8" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"'),
    ),

  /** A piece of a jigsaw, which tells the pieces of a thing from the thing itself. */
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
