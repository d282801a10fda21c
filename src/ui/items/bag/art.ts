import type { Look } from '#art/icons/itemKinds';
import { thing } from '#art/icons/items';
import { pictures } from '#art/lazy';
import { rounded } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';

const WIDTH = 584;
const HEIGHT = 168;
/** The edge of the shelf that things stand on. */
const SHELF = 142;

/** What a lamp keeper carries, each with its middle and its size. */
const belongings: readonly (readonly [Look, x: number, scale: number])[] = [
  [['jug', 'azure'], 58, 0.62],
  [['book', 'cinnabar'], 122, 0.56],
  [['gourd', 'gold'], 196, 0.84],
  [['knapsack', 'wood'], 292, 1.26],
  [['bag', 'jade'], 388, 0.76],
  [['scrollRoll', 'gold'], 460, 0.6],
  [['chest', 'violet'], 528, 0.62],
];

const standing = ([look, x, scale]: (typeof belongings)[number]) =>
  `<ellipse cx="${x}" cy="${SHELF}" rx="${42 * scale}" ry="${6 * scale}" fill="#000" fill-opacity=".35"/>` +
  `<g transform="translate(${x - 50 * scale} ${SHELF - 95 * scale}) scale(${scale})">${thing(look, `at${x}`)}</g>`;

const lattice = Array.from({ length: 19 }, (_, bar) => `M${22 + 30 * bar} 4V${SHELF}`).join('');

export const art = pictures('ui/bag', {
  /** A shelf by lamplight. */
  shelf: () => {
    const outline = rounded(2, 2, WIDTH - 4, HEIGHT - 4, 14);
    const light = radial('l', [
      [color.goldLight, 0.75],
      [color.gold, 0.25],
      [color.gold, 0],
    ]);
    return document(
      WIDTH,
      HEIGHT,
      `<defs>${linear('n', [color.nightDeep, color.jadeDeep])}${linear('w', [0xa87747, 0x6b4426, 0x4a2d18])}${light}` +
        `<clipPath id="c">${path(outline, '')}</clipPath></defs><g clip-path="url(#c)">` +
        path(outline, 'fill="url(#n)"') +
        path(
          `${lattice}M0 26H${WIDTH}M0 38H${WIDTH}`,
          `stroke="${css(color.gold)}" stroke-opacity=".16" stroke-width="3"`,
        ) +
        `<ellipse cx="${WIDTH / 2}" cy="92" rx="230" ry="120" fill="url(#l)"/>` +
        path(`M0 ${SHELF - 8}H${WIDTH}V${HEIGHT}H0z`, 'fill="url(#w)"') +
        path(`M0 ${SHELF + 8}H${WIDTH}`, 'stroke="#d9ac72" stroke-opacity=".6" stroke-width="2"') +
        `${belongings.map(standing).join('')}</g>` +
        path(outline, `fill="none" stroke="${css(color.gold)}" stroke-width="3"`),
    );
  },
});
