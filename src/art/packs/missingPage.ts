/*
 * Builds five packs from one scene: the shopkeeper behind his counter holds up an object, and a
 * hand stretches for it from below. Only the object and the colour of its glow differ; outOfReach
 * supplies the rest. The object passes through keeper, which puts it between his sleeve and his
 * fingers. Keeper, counter and hand share one group at scale 0.92, while the wall and the glow
 * stay outside it, in scene coordinates, so moving the group means moving the glow by hand.
 */
import { shine } from '../grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';
import { iron, wood } from '../things/parts';
import { staples } from '../things/staples';
import { keeperHead, robe, skin } from './keeper';
import type { Pack } from './Pack';

/**
 * For the customer's arm. Both people have the same skin, so this red against the purple robe is
 * what tells the two arms apart.
 */
const sleeve = shades(0xf0705a, 0xb83a30, 0x6e1c26);
/**
 * The handles have to follow the grid of the wall, as both use steps of 50 and 36 with separate
 * starting points. Index 11 gives x = 282 + 3 * 50 = 432 and y = 36 - 6 = 30, which is the middle
 * of the drawer between the lines at 412 and 462, 12 and 48.
 */
const drawers = shades(0xb87a48, 0x7a4a30, 0x462822);

/** On a tile of 112, like the things that are bought. */
const hammer: Part = all(
  form(wood, 'M50 40H62V104H50z', { shade: 4 }),
  form(iron, 'M22 14H82L92 24V44H22z', { shade: 'M60 10H96V48H60z', shadeOpacity: 0.35 }),
  line('#dfe8f4', 'M28 20H76', 3),
);

/** Smoke rises from three sticks. */
const sticks: Part = all(
  line('#fff6e0', 'M38 24C30 16 46 10 38 0M66 22C74 12 58 8 66-4', 3.4, 0.7),
  ...[
    [36, 34, -12],
    [54, 28, 0],
    [72, 34, 12],
  ].map(([x, top, lean]) =>
    all(cord('#b8442e', `M${x} ${top}L${56 + lean / 3} 100`, 4), patch('#ffb84a', oval(x, top, 4))),
  ),
);

/**
 * Each triple is a bubble's centre and radius in tile units. In his hand these shrink twice, by
 * 0.7 and 0.92, so a radius of 10 ends at about 6.4.
 */
const soap: Part = all(
  form(shades(0xffffff, 0xa8e4dc, 0x4c9aa0), 'M20 48C20 38 30 34 56 34S92 38 92 48V74C92 84 82 88 56 88S20 84 20 74z', {
    shade: 8,
  }),
  line('#ffffff', 'M30 46C40 41 56 41 66 42', 4),
  ...[
    [90, 34, 10],
    [70, 22, 7],
    [28, 28, 8],
  ].map(([x, y, size]) => form(flat(0xeafaf5), oval(x, y, size), { shade: 0, ink: 2 })),
);

/** Somebody's hand, from below. It lacks the width of a finger. */
const hand: Part = at(
  320,
  136,
  { turn: 9 },
  ...[
    [-13, -34, -8],
    [-4, -42, -3],
    [6, -40, 3],
    [15, -31, 9],
  ].map(([x, y, lean]) =>
    form(skin, `M${x - 5} 0L${x - 4.6 + lean / 3} ${y}c0-7 9-7 9.4 0L${x + 5} 0z`, { shade: 0, ink: 2 }),
  ),
  form(skin, 'M-20 26C-22 10-22-2-18-8C-8-13 10-13 20-7C22 4 20 14 18 26z', { shade: 5, ink: 2.2 }),
  form(skin, 'M-16 14C-26 8-34-2-36-12C-34-18-28-17-25-12C-22-6-16-2-10 0z', { shade: 0, ink: 2 }),
  form(sleeve, 'M-28 20C-10 26 10 26 27 19L36 80H-38z', {
    shade: 'M8 16C12 40 10 60 14 84H44V16z',
    shadeOpacity: 0.35,
    folds: 'M-14 32C-16 42-18 50-22 58M12 32C14 40 14 48 12 54',
    hem: 'M-28 20C-10 26 10 26 27 19',
    hemWidth: 8,
  }),
);

/**
 * Expects an object drawn on a tile of 112, which 0.7 brings to about 78. It goes in after the
 * cuff and before the fingers, so that they close over it. The robe runs down to 178, but the
 * counter, added later by outOfReach, covers it from 164.
 */
const keeper = (held: Part): Part =>
  all(
    form(robe, 'M388 178C386 144 402 126 430 119H474C504 126 520 144 522 178z', {
      shade: 'M484 114C492 138 484 158 490 182H540V114z',
      shadeOpacity: 0.35,
      folds: 'M492 138C488 148 489 158 494 168',
    }),
    form(flat(0xfbf1dc), 'M434 118L442 113L456 138L470 113L478 119L458 156z', { shade: 0, ink: 2 }),
    form(
      robe,
      'M436 124C412 122 396 108 384 84C380 74 374 64 366 54L346 68C352 92 364 120 384 142C402 158 424 160 440 150z',
      {
        shade: 'M346 70C356 100 376 132 406 142L440 140V170H340z',
        shadeOpacity: 0.35,
        folds: 'M384 96C378 100 374 106 372 112M404 118C398 122 394 128 393 134',
      },
    ),
    form(gold, 'M343 69L368 51L374 60L349 78z', { shade: 0, ink: 2 }),
    at(316, 0, { scale: 0.7, turn: -6 }, held),
    form(
      skin,
      'M350 66C342 60 336 50 338 42C342 38 347 40 350 44C350 38 356 36 359 42C363 38 368 42 366 48C369 52 369 56 367 60z',
      {
        shade: 0,
        folds: 'M350 45L353 52M359 43L360 51',
        ink: 2.2,
      },
    ),
    at(456, 76, { scale: 0.54 }, keeperHead(-1)),
  );

/** A wall of small drawers. One is open, and empty. */
const wall: Part = all(
  form(drawers, 'M-100-80H700V400H-100z', { shade: 0, ink: 0 }),
  line(
    '#3c2220',
    `${each(9, row => `M-100 ${row * 36 - 60}H700`)}${each(15, column => `M${12 + column * 50}-80V250`)}`,
    3,
    0.75,
  ),
  line(
    '#e0a860',
    each(40, index => `M${282 + (index % 8) * 50} ${Math.floor(index / 8) * 36 - 6}h10`),
    3.4,
    0.7,
  ),
);

/** The shopkeeper has what is missing, and holds it up. */
const outOfReach = (held: Part, light = 0xffd98a): Pack => ({
  sky: [0x2a1a1e, 0x4a2a26, 0x7a4630, 0x5a3428],
  dusk: 0x1e1216,
  place: all(wall, shine('held', light, 356, 52, 170, 130, 0.9)),
  thing: at(
    34,
    16,
    { scale: 0.92 },
    keeper(held),
    form(wood, 'M372 164H700V178H372z', { shade: 0, on: patch('#ffd9a0', 'M372 164H700V167H372z', 0.7) }),
    patch('#3a2020', 'M378 178H700V400H378z'),
    hand,
  ),
});

/**
 * Page, token and incense keep the default glow.
 */
export const missingPage = outOfReach(staples.skyPage);
export const missingToken = outOfReach(staples.summonsToken);
export const missingIncense = outOfReach(sticks);
/**
 * The hammer and the soap pass a glow of their own: orange here, pale green for the soap, close to
 * its middle tone.
 */
export const missingHammer = outOfReach(hammer, 0xffa860);
export const missingSoap = outOfReach(soap, 0xb8f0e4);
