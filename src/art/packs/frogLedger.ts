/*
 * Draws a frog with a brush beside an open ledger as a night scene, and exports the scene as one
 * pack. The ledger and the frog are each drawn round an origin of their own and carry their own
 * offset, so either can be shifted as a whole by two numbers. The moon, window bars and desk go
 * into place; the two subjects go into thing, ledger before frog, since his hand reaches over the
 * page. Within a part the pieces run from back to front. Colours are numbers for shades, flat,
 * shine, sky and dusk, but strings for patch and line.
 */
import { shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch, tilted } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';
import { paper, wood } from '../things/parts';
import type { Pack } from './Pack';

/**
 * His writing hand is listed last, after the brush, so that the fingers close over the handle.
 * Both pupils are shifted 4 to the left of their eyes (-30 and 24 for eyes at -26 and 28), which
 * turns his look towards the book.
 */
const skin = shades(0xd8f08c, 0x7cba4e, 0x34703c);
/**
 * Stone, then the pool of ink, then the body: this order makes him sit in the ink and not behind
 * it.
 */
const stone = shades(0x8c84a4, 0x4c4668, 0x262240);
/**
 * The lines of writing start 5 further left with each row, as the page widens downwards: row 2
 * starts at -82, -12. The strokes on the right page stand 9 apart and lean more each time: day 3
 * starts at 41, -33 and drifts 2.4 over its fall of 17.
 */
const cover = shades(0xb084d0, 0x6c4490, 0x3a2258);

/** A week's page, with a stroke for each day, and a blot for the seventh. */
const ledger: Part = at(
  372,
  150,
  {},
  patch('#1a1030', oval(4, 24, 112, 9), 0.5),
  form(cover, 'M-104 12L-78-44H82L108 12L104 24H-100z', { shade: 0 }),
  form(paper, 'M-96 10C-66 0-30 0 2 14L2-40C-24-54-54-54-74-46z', {
    shade: 'M-20-54C-12-40-8-14 2 16V-54z',
    shadeOpacity: 0.24,
  }),
  form(paper, 'M100 10C70 0 34 0 2 14L2-40C28-54 58-54 78-46z', { shade: 0 }),
  line('#b08a5c', 'M-90 13C-62 5-28 5 2 18C32 5 66 5 94 13', 2),
  line(
    '#b0a0b8',
    each(
      4,
      row =>
        `M${-72 - row * 5} ${row * 11 - 34}C${-50 - row * 2} ${row * 11 - 41}-22 ${row * 11 - 42}-6 ${row * 11 - 34}`,
    ),
    1.8,
    0.8,
  ),
  line(
    '#3a2a50',
    each(4, day => `M${14 + day * 9} ${-30 - day}l${day * 0.8} 17`),
    4,
  ),
  patch('#c8382c', 'M14-6L30-9L33 3L16 5z'),
);

/** He lives in the inkstone, and keeps the books in return. */
const frog: Part = at(
  478,
  118,
  {},
  form(stone, 'M-54 40C-58 22-50 14-40 14H44C56 14 62 24 58 40C54 56-50 56-54 40z', {
    shade: 'M20 8C30 30 24 46 14 60H66V8z',
    shadeOpacity: 0.4,
    ink: 2.4,
  }),
  form(flat(0x14102a), oval(2, 24, 44, 9), { shade: 0, ink: 2 }),
  form(skin, 'M-32 26C-40-2-30-22-6-26H10C34-22 44-2 36 26C20 34-16 34-32 26z', {
    shade: 'M18-30C36-10 30 14 20 34H50V-30z',
    shadeOpacity: 0.3,
  }),
  form(flat(0xf4f6cc), 'M-22 26C-26 8-16-4 0-4C16-4 24 8 20 27C8 32-12 32-22 26z', { shade: 0, ink: 0 }),
  form(skin, 'M-40-34C-48-56-28-66-16-56C-6-60 8-60 18-56C30-66 50-56 42-34C40-16 20-10 1-10C-20-10-38-16-40-34z', {
    shade: 'M24-62C38-44 30-22 14-8H54V-62z',
    shadeOpacity: 0.26,
  }),
  ...[-26, 28].map(x =>
    all(
      form(flat(0xfffaf0), oval(x, -50, 11), { shade: 0, ink: 2.2 }),
      patch('#2a1f26', oval(x - 4, -46, 4.6, 5.6)),
      patch('#ffffff', oval(x - 5.5, -48, 1.6)),
    ),
  ),
  line('#2a1f26', 'M-28-26C-12-17 14-17 30-27', 2.8),
  patch('#f08a6a', `${oval(-28, -30, 6, 4)}${oval(32, -31, 6, 4)}`, 0.6),
  patch('#2a1f26', `${oval(-2, -36, 1.6)}${oval(5, -36, 1.6)}`),
  form(shades(0x5a4868, 0x35283f, 0x1d1626), 'M-14-58L-12-76H16L18-58C8-54-4-54-14-58z', { shade: 5, ink: 2.2 }),
  form(gold, 'M-15-57C-5-53 9-53 19-57L18-63C8-59-4-59-14-63z', { shade: 0, ink: 1.8 }),
  tilted(
    14,
    -56,
    -3,
    form(wood, 'M-59-42H-53V8H-59z', { shade: 2, ink: 2 }),
    form(gold, 'M-61 6H-51V12H-61z', { shade: 0, ink: 1.8 }),
    form(flat(0x2a2040), 'M-61 12H-51C-49 19-53 24-56 30C-59 24-63 19-61 12z', { shade: 0, ink: 2 }),
  ),
  form(skin, 'M-26 4C-36-4-46-10-54-10C-62-14-64-6-58-4C-64-2-62 5-56 4C-58 10-50 12-46 8C-40 12-32 16-26 16z', {
    shade: 0,
    ink: 2.2,
  }),
);

/** A desk at the window, late on a Sunday. */
export const frogLedger: Pack = {
  sky: [0x241a3c, 0x46346c, 0x8a64a8, 0x5c4488],
  dusk: 0x171028,
  place: all(
    shine('moon', 0xf0d8ff, 430, 70, 200, 150, 0.85),
    patch('#fff0d8', 'M334 17a24 24 0 1 0 18 36a20 20 0 1 1-18-36z', 0.9),
    line('#2c2048', 'M270-80V164M390-80V164M510-80V164M-100 20H700M-100 92H700', 5, 0.45),
    form(wood, 'M-100 166H700V400H-100z', { shade: 0, ink: 2, on: patch('#ffdca8', 'M-100 166H700V169H-100z', 0.6) }),
  ),
  thing: all(ledger, frog),
};
