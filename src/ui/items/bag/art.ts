import type { Part } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse } from '#art/places/Place';
import { each, rounded } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { boxes } from '#art/things/boxes';
import { standing } from '#art/things/drawn';
import { skyBooks } from '#art/things/skyBooks';
import { wares } from '#art/things/wares';
import { UNPACKED, unpacked } from './unpacked';

const WIDTH = 584;
const HEIGHT = 168;
/** The edge of the shelf that things stand on. */
const SHELF = 142;

/** What a lamp keeper carries, each with its middle and its size. */
const belongings: readonly (readonly [Part, x: number, scale: number])[] = [
  [wares.lampOil, 56, 0.62],
  [skyBooks.skyBook.draw(2), 122, 0.6],
  [boxes.spiritGourd.draw(1), 196, 0.84],
  [boxes.keepersPack, 292, 1.2],
  [boxes.purse.draw(2), 388, 0.76],
  [boxes.trainingScrolls.draw(2), 460, 0.62],
  [boxes.treasureChest, 528, 0.66],
];

const onShelf = ([part, x, scale]: (typeof belongings)[number]) =>
  `<ellipse cx="${x}" cy="${SHELF}" rx="${42 * scale}" ry="${6 * scale}" fill="#000" fill-opacity=".35"/>` +
  standing(part, `at${x}`, x, SHELF, scale);

const lattice = each(19, bar => `M${22 + 30 * bar} 4V${SHELF}`);

export const art = pictures('ui/bag', {
  unpacked: () => glimpse(unpacked, { left: 0, top: 0, ...UNPACKED }),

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
        `${belongings.map(onShelf).join('')}</g>` +
        path(outline, `fill="none" stroke="${css(color.gold)}" stroke-width="3"`),
    );
  },
});
