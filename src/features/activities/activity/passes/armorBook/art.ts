import { pictures } from '#art/lazy';
import { armoury } from '#art/places/armoury';
import { glimpse, place } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { at, each, onBothSides, oval, rounded, turned, wash } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { OFFER_PICTURE } from '#ui/items/lines';

const STEEL = { light: 0xeef4f8, base: 0x93a7b8, dark: 0x3d5064 };
const SHADE = 0x18232f;

const paints =
  `<defs>${linear('steel', [STEEL.light, STEEL.base, STEEL.dark])}` +
  linear('brass', [color.goldLight, color.gold, color.goldDeep]) +
  `${radial('gleam', [
    [color.white, 0.9],
    [color.azure, 0.4],
    [color.azure, 0],
  ])}</defs>`;

const steel = (d: string): string => path(d, `fill="url(#steel)" stroke="${css(STEEL.dark)}" stroke-width="1.2"`);
const brass = (d: string): string => path(d, `fill="url(#brass)" stroke="${css(color.goldDeep)}" stroke-width="1.2"`);

/** Rows of small plates, each lying over the one below. The middle of the top row is the origin. */
function scales(counts: readonly number[]): string {
  const plate = steel('M-6 0H6V10Q0 17-6 10z');
  const row = (count: number, y: number) => each(count, i => at(12 * (i - (count - 1) / 2), y, 1, plate));
  return counts
    .map((count, i) => row(count, 10 * i))
    .reverse()
    .join('');
}

const shoulder = turned(46, -38, -32, scales([3, 3, 3, 2]) + brass('M-21 2Q0-16 21 2Q0-4-21 2z'));

const helmet =
  wash('M0-92C-4-108 10-116 30-108C18-106 22-98 34-92C20-90 10-98 0-92z', color.cinnabar) +
  wash(rounded(-17, -68, 34, 26, 6), SHADE) +
  onBothSides(steel('M14-68H22L30-46Q20-42 13-48z')) +
  steel('M-22-66C-22-94 22-94 22-66z') +
  brass('M-24-70H24V-63H6L0-57L-6-63H-24z') +
  brass('M-3-86L0-99L3-86z');

/** A suit of scale armour. The middle of its breast is the origin. */
const suit =
  wash('M-44-38H44L62 62H-62z', color.cinnabarDeep) +
  at(0, 28, 1, scales([6, 7, 8])) +
  at(0, -38, 1, scales([6, 7, 7, 6, 6, 5])) +
  onBothSides(shoulder) +
  wash(rounded(-36, 21, 72, 11, 4), color.cinnabar) +
  brass(rounded(-9, 19, 18, 15, 4)) +
  brass(oval(0, -8, 16)) +
  steel(oval(0, -8, 11)) +
  wash('M-24-44Q0-34 24-44L20-34Q0-24-20-34z', color.cinnabar) +
  helmet;

const lines = [30, 46, 62, 78].map(x => wash(`M${x} ${4 - x / 22}h3l${x / 7} 20h-3z`, color.inkFaint, 0.6)).join('');

/** Lies open; the top of its spine is the origin. */
const book = onBothSides(
  wash('M0 12L96-2L122 36L0 44z', color.night) +
    wash('M0 10Q44-10 92-4L114 30Q52 24 0 40z', color.paperEdge) +
    wash('M0 6Q44-14 90-7L110 25Q52 18 0 36z', color.paper) +
    lines,
);

/** The armour rises from its book. */
const emblem = path(oval(0, 0, 118), 'fill="url(#gleam)"') + at(0, 62, 1, book) + suit;

export const art = pictures('ui/armorBook', {
  armoury: () => place(armoury),
  emblem: () => document(260, 230, paints + at(130, 118, 0.96, emblem)),
  offer: () => {
    const { width, height } = OFFER_PICTURE;
    const sight = glimpse(armoury, { left: 100, top: 216, ...OFFER_PICTURE });
    return framed(width, height, 0x282e4c, sight.svg, paints + at(380, 90, 0.72, emblem));
  },
});
