import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { starHill } from '#art/places/starHill';
import { framed } from '#art/scenes/banner';
import { at, onBothSides, oval, turned, wash } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { OFFER_PICTURE } from '#ui/items/lines';
import { BLOSSOM, slip, tree, writtenSlip } from './tree';

const STONE = { light: 0x9a8aa0, base: 0x5f506b, dark: 0x3a2d47, shadow: 0x140c28 };

const fading = (shade: number) => [[shade, 0] as const, [shade, 0.9] as const];

/** Wishes that wait in front of the gate. */
const heap = [-170, -140, -112, 108, 134, 166]
  .map((x, i) => turned(x, 170 + 8 * (i % 3), 180 + Math.sign(x) * (20 + 22 * (i % 3)), at(0, -24, 0.8, writtenSlip)))
  .join('');

/** A round gate with the light of the sky behind it. Its middle is the origin. */
const gate =
  `<defs>${radial('beyond', [color.goldLight, BLOSSOM.base, BLOSSOM.dark])}` +
  `${linear('stone', [STONE.light, STONE.base, STONE.dark])}</defs>` +
  wash(oval(0, 204, 208, 20), STONE.shadow, 0.6) +
  path(oval(0, 0, 186), 'fill="url(#stone)"') +
  path(oval(0, 0, 172), `fill="none" stroke="${css(STONE.dark)}" stroke-width="26" stroke-dasharray="2 52"`) +
  path(oval(0, 0, 158), `fill="url(#beyond)" stroke="${css(color.gold)}" stroke-width="3"`) +
  onBothSides(at(120, -128, 0.6, writtenSlip) + at(84, -158, 0.5, writtenSlip)) +
  heap +
  wash('M-190 160H190L204 184H-204z', STONE.light) +
  wash('M-204 184H204V204H-204z', STONE.dark);

export const art = pictures('ui/wish', {
  sky: () => place(starHill),
  tree: () => document(600, 640, at(300, 572, 1, tree)),
  /** Its foot is behind a counter. */
  crown: () => document(320, 200, at(160, 290, 0.52, tree)),
  pass: () => {
    const { width, height } = OFFER_PICTURE;
    const sight = glimpse(starHill, { left: 60, top: 470, ...OFFER_PICTURE });
    return framed(width, height, 0x241e4c, sight.svg, at(372, 162, 0.29, tree));
  },
  gate: () => document(420, 440, at(210, 210, 1, gate)),
  blankSlip: () => document(80, 210, at(40, 2, 2, slip)),
  writtenSlip: () => document(44, 126, at(22, 2, 1.2, writtenSlip)),
  /** Its head is at the right. */
  streak: (shade: number) =>
    document(
      200,
      20,
      `<defs>${linear('streak', fading(shade), 'x2="1" y2="0"')}</defs>` +
        path('M0 10L190 1Q208 10 190 19z', 'fill="url(#streak)"'),
    ),
});
