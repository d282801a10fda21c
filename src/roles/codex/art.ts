import { pictures } from '#art/lazy';
import { rounded } from '#art/shapes';
import { css, document, linear, mix, path, radial } from '#art/svg';
import { color, qualityShades } from '#art/theme';
import type { EGeniusType, EQualityType } from '#enums';
import { gradeShades } from '../views/grades';

export const SHELF_WIDTH = 574;

const LEAF = 'M250 22C210 6 110 6 20 16V204C110 194 210 194 250 210z';
const MIRRORED = 'transform="matrix(-1 0 0 1 500 0)"';

/** The left page, with the edges of those below it and ruled columns. */
const page =
  path(LEAF, `transform="translate(-7 6)" fill="${css(color.paperEdge)}" stroke="${css(color.goldDeep)}"`) +
  path(LEAF, `fill="url(#p)" stroke="${css(color.goldDeep)}" stroke-width="1.5"`) +
  path(
    [44, 74, 104, 134, 164, 194, 224].map(x => `M${x} 26v160`).join(''),
    `stroke="${css(color.cinnabar)}" stroke-opacity=".2"`,
  );

export const art = pictures('ui/codex', {
  /** A stroke of colour that runs out into hills. */
  section: (genius: EGeniusType) => {
    const { base, deep } = gradeShades(genius);
    const wash = linear('w', [mix(base, deep, 0.6), [base, 0.75], [base, 0.1]], 'x2="1" y2="0"');
    return document(
      SHELF_WIDTH,
      48,
      `<defs>${wash}</defs>${path(`M0 24L14 4H${SHELF_WIDTH}V44H14z`, 'fill="url(#w)"')}` +
        path(
          `M330 44l40-20 26 10 44-26 40 24 30-12 ${SHELF_WIDTH - 510} 24z`,
          `fill="${css(deep)}" fill-opacity=".25"`,
        ) +
        path(`M14 44H${SHELF_WIDTH}`, `stroke="${css(color.gold)}" stroke-width="2"`),
    );
  },

  /** Falls on a card from above. */
  light: (quality: EQualityType) => {
    const { light } = qualityShades(quality);
    const beam = radial(
      'l',
      [
        [light, 0.75],
        [light, 0],
      ],
      'cy="0" r=".8"',
    );
    return document(126, 70, `<defs>${beam}</defs><rect width="126" height="70" rx="6" fill="url(#l)"/>`);
  },

  /** Hangs out of a book at its side: three characters, one below the other. */
  bookmark: () =>
    document(
      28,
      80,
      path(
        'M3 2H25V76L14 66L3 76z',
        `fill="${css(color.cinnabar)}" stroke="${css(color.paper)}" stroke-width="2" stroke-linejoin="round"`,
      ),
    ),

  openBook: () =>
    document(
      500,
      226,
      `<defs>${linear('p', [color.paper, 0xfffaee, color.paper, color.paperEdge], 'x2="1" y2="0"')}</defs>` +
        path(
          rounded(3, 22, 494, 200, 8),
          `fill="${css(color.jadeDeep)}" stroke="${css(color.nightDeep)}" stroke-width="2"`,
        ) +
        `${page}<g ${MIRRORED}>${page}</g>`,
    ),
});
