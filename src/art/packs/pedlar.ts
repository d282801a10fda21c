/*
 * Paints a market stall at dusk as one pack, with the far bank, water and boat in place and the
 * stall itself in thing. The parts of thing run from back to front: donkey, pedlar, counter,
 * awning, lantern, basket. Much depends on that order, since the counter hides the pedlar below y
 * 162 and the lantern hangs in front of the awning. Some parts are drawn in picture coordinates,
 * others in their own and then placed with at, so check which applies before moving a number.
 * Twigs hang from y 0, and their length also sets the leaves: 44 gives floor(44 / 9) = 4.
 */
import { shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch, tilted } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';
import { paper, red, wood } from '../things/parts';
import type { Pack } from './Pack';

/**
 * Ears and body of the donkey. The whole animal is placed with a shift of 4 downwards, so a y of
 * 84 in its paths ends up at 88 in the picture.
 */
const fur = shades(0xa99c98, 0x857880, 0x5b4e5e);
/**
 * Body first, then collar and sash, then both sleeves over them. The dark opening of the left
 * sleeve has a flat colour of its own and does not follow these shades.
 */
const robe = shades(0x5fb0a4, 0x2f7d7c, 0x1c4a56);
/**
 * Face, ear and both hands. The face and the left hand get their shadow from a brown patch at 0.35
 * in place of a shade path, so that tint stays as it is when these colours change.
 */
const skin = shades(0xffd9b0, 0xf0b183, 0xc97f58);
/**
 * The path of the nose is left open on purpose of the outline: SVG closes the fill by itself but
 * not the stroke, so no line crosses the bridge from (0, 14) back to (-12, 6).
 */
const nose = shades(0xffb894, 0xf39977, 0xe87a5a);
/**
 * The cloth starts at y 176, just where the counter board ends, so both have to move together or a
 * gap opens between them.
 */
const cloth = shades(0xb5342e, 0x7e1f2a, 0x4a1426);
/**
 * The jar on the counter. Its rim at y 142 is covered by a red lid, listed later, that runs from x
 * 344 to 364 and so reaches about 3 past the rim on both sides.
 */
const celadon = shades(0x9ed3b4, 0x4f9a84, 0x25545a);
/**
 * The lower of two stacked parcels, y 148 to 163. The violet one rests on it with its bottom at
 * 148, and both ribbons start at x 400 so that they read as one.
 */
const parcel = shades(0xe6c48a, 0xcda264, 0xb5803e);
/**
 * Shared by the upper parcel on the counter and the narrow rolled shape in the basket, so a change
 * shows in both places.
 */
const violet = shades(0x8f74b8, 0x7459a1, 0x5a3f8a);
const awningRed = shades(0xe2503c, 0xb52f2e, 0x7a1d2a);
/**
 * Colours the lantern's body but not its glow. The glow is a separate shine near (344, 70), listed
 * before donkey and pedlar so that it lies behind them; move it along with the lantern.
 */
const light = shades(0xfff6c8, 0xffcf5e, 0xf07a32);
/**
 * The red string sits at y 131, where the outline draws in to 262 and 274 at y 132. Reshape the
 * gourd and the string has to follow its waist.
 */
const gourd = shades(0xffcf7a, 0xdc8a34, 0x8e4a24);
/**
 * The contents are listed before the basket and end at y 152, so the weave from 148 and the rim
 * from 144 to 153 hide their lower ends. The basket has its own scale: a rim corner at (218, 144)
 * lands near (256, 158), beside the counter.
 */
const wicker = shades(0xd9a560, 0x9a6234, 0x54302a);

/**
 * A half-closed eye, built round x at a fixed height. White and pupil come first, then a lid that
 * arches from y 90 up to 81 and so hides the whole upper half of the white, whose top is at 82.4.
 * The dark line at 90 finishes the lid's edge. The lid is 18 wide, so two eyes need at least that
 * distance; 498 and 527 leave 11 between them.
 */
const lidded = (x: number): Part =>
  all(
    patch('#fff8ea', oval(x, 90, 7.4, 7.6)),
    patch('#2a1f26', oval(x - 1.5, 92, 4, 5)),
    patch('#7d7079', `M${x - 9} 90C${x - 8} 78 ${x + 8} 78 ${x + 9} 90z`),
    line('#2a1f26', `M${x - 9} 90H${x + 9}`),
  );

/**
 * The tip of the paper at (464, 74) lies over the end of the red string, which the donkey draws
 * first and stops at (464, 76). The tag belongs to the donkey's parts and takes its shift of 4 as
 * well, so string and tag stay together.
 */
const priceTag: Part = tilted(
  -5,
  464,
  78,
  form(paper, 'M454 82L464 74L475 82V112H454z', { shade: 0, ink: 2.2 }),
  patch('#2a1f26', oval(464.5, 81, 2)),
  patch('#c8382c', 'M458 90H471V103H458z'),
  line('#fff3dc', 'M461.5 93.5H467.5V99.5H461.5z', 1.6),
);

/** Half price in the morning, when he does not want to get up. */
const donkey: Part = at(
  0,
  4,
  {},
  form(fur, 'M496 72C478 74 462 68 454 54C466 44 486 46 504 58z', {
    shade: 0,
    on: patch('#d9a193', 'M490 68C476 68 466 63 461 55C470 50 484 52 494 59z', 0.9),
    ink: 2.4,
  }),
  form(fur, 'M526 58C540 42 556 38 570 42C570 58 556 72 534 74z', {
    shade: 0,
    on: patch('#d9a193', 'M534 62C544 50 556 46 566 47C564 58 552 66 538 69z', 0.9),
    ink: 2.4,
  }),
  form(
    fur,
    'M486 84C486 62 500 54 514 54C530 54 543 64 543 84C543 102 537 114 537 132C537 150 526 158 512 158C498 158 489 150 489 132C489 114 486 102 486 84z',
    {
      shade: 'M528 50C534 80 522 110 530 160H560V50z',
      shadeOpacity: 0.35,
      on: patch('#efe4d6', 'M486 116C496 108 528 108 540 116V162H484z'),
      ink: 2.4,
    },
  ),
  patch('#2a1f26', 'M505 62C498 48 506 38 514 34C512 40 520 42 524 38C530 48 528 58 522 66C516 72 510 72 505 62z'),
  lidded(498),
  lidded(527),
  patch('#2a1f26', oval(505, 130, 3, 4.4) + oval(520, 130, 3, 4.4)),
  line('#2a1f26', 'M499 146C508 142 518 142 526 147', 2.2),
  line('#c8382c', 'M462 56C460 64 464 70 464 76'),
  priceTag,
);

/**
 * Drawn round its own origin and then placed at (400, 76) with scale 0.56, so line widths here
 * look large beside those elsewhere. The mouth's path appears twice: first as the dark filling,
 * then as a line over the teeth to tidy their edges. Change both together. The left eye has white
 * and pupil while the right one is a single arc, which makes the wink. The turban comes last and
 * covers the forehead and the roots of its own loose ends.
 */
const head: Part = at(
  400,
  76,
  { scale: 0.56 },
  form(skin, 'M-48 -12C-52 22 -46 42 -28 56C-16 64 2 64 14 57C36 46 46 26 48 -4C48 -40 -46 -44 -48 -12z', {
    shade: 0,
    on: patch('#b5654a', 'M22 -30C34 10 24 40 6 66H60V-30z', 0.35),
    ink: 4,
  }),
  form(skin, oval(49, 12, 9, 13), { shade: 0, ink: 3.6 }),
  patch('#ee7a5c', oval(-32, 26, 11, 7), 0.55),
  patch('#ee7a5c', oval(28, 24, 12, 7), 0.55),
  patch('#7c1f22', 'M-34 34C-14 42 8 42 26 28C26 50 8 60 -8 59C-22 57 -32 48 -34 34z'),
  patch('#fffaf0', 'M-33 35C-14 43 8 42 25 30C25 36 23 40 21 43C4 52 -18 51 -30 44z'),
  patch('#f2b73c', 'M-6 41L3 41L3 49L-6 49.5z'),
  line('#2a1f26', 'M-34 34C-14 42 8 42 26 28C26 50 8 60 -8 59C-22 57 -32 48 -34 34z', 3.4),
  patch('#3a2630', 'M-9 30C-22 24 -38 28 -50 42C-38 40 -22 42 -9 36C6 40 24 36 38 40C30 24 10 22 -5 30z'),
  form(nose, 'M-12 6C-22 14 -24 28 -12 30C-2 32 4 24 0 14', { shade: 0, ink: 3 }),
  patch('#fffaf0', oval(-28, 4, 8, 9)),
  patch('#3a2018', oval(-30, 5, 5, 6.5)),
  patch('#ffffff', oval(-32, 2, 1.8, 2)),
  line('#2a1f26', 'M-39 2C-34 -7 -23 -7 -18 0', 4.4),
  line('#2a1f26', 'M6 6C12 -4 26 -4 33 5', 4.8),
  line('#2a1f26', 'M-42 -14C-36 -22 -26 -22 -18 -16M6 -18C14 -26 28 -24 36 -13', 6),
  form(gold, 'M50 -22C66 -28 80 -20 92 -26C86 -12 74 -4 52 -10zM50 -16C62 -8 72 6 86 8C74 16 58 10 46 -6z', {
    shade: 0,
    ink: 3.6,
  }),
  form(gold, 'M-54 -14C-60 -58 -24 -80 4 -76C38 -72 60 -46 54 -8C30 -26 -26 -32 -54 -14z', {
    shade: 'M20 -80C34 -56 32 -36 26 -16H70V-80z',
    shadeOpacity: 0.4,
    on: patch('#fff6d6', 'M-40 -30C-38 -52 -20 -64 -4 -66C-20 -54 -28 -42 -30 -28z', 0.8),
    folds: 'M44 -18C34 -34 22 -48 4 -58M48 -24C44 -40 36 -52 26 -60',
    ink: 4,
  }),
);

/**
 * The neck and collar come before the head, so the chin, which reaches about y 112, covers the top
 * of the neck at 108. The left hand is listed before the red bundle, which therefore rests on the
 * palm, and the knot and its yellow middle follow the bundle. The robe goes down to 176, but the
 * counter, drawn afterwards, hides everything below 162.
 */
const pedlar: Part = all(
  form(robe, 'M352 176C350 146 356 124 382 117L420 117C446 122 458 140 460 176z', {
    shade: 'M430 112C436 136 426 160 432 180H470V112z',
    shadeOpacity: 0.4,
    folds: 'M372 136C376 148 374 158 368 168M440 138C436 148 436 158 440 168',
    ink: 2.4,
  }),
  patch('#b8704c', 'M388 108H416V124L402 134L388 122z'),
  form(flat(0xfbf1dc), 'M380 116L390 112L404 132L416 112L426 117L406 156z', { shade: 0, ink: 2 }),
  line('#c8382c', 'M354 164C384 170 430 170 458 164', 9),
  form(robe, 'M426 120C448 122 462 134 470 148L462 172C446 174 432 166 426 156z', {
    shade: 'M440 176C452 166 460 156 466 142L480 160L460 180z',
    shadeOpacity: 0.4,
    folds: 'M436 134C444 142 448 150 448 160',
    ink: 2.4,
  }),
  form(robe, 'M378 118C358 120 338 126 322 136C318 146 322 158 330 164C350 166 372 158 386 146z', {
    shade: 'M318 158C344 158 366 150 388 138V170H318z',
    shadeOpacity: 0.35,
    folds: 'M372 126C366 136 358 142 346 146M380 132C376 142 370 148 362 152',
    ink: 2.4,
  }),
  form(flat(0x153a46), 'M326 134C318 142 320 158 331 165C337 156 334 142 326 134z', { shade: 0, ink: 2 }),
  form(
    skin,
    'M334 142C326 136 318 136 310 135C298 132 284 126 274 127C270 130 274 134 280 136C276 137 276 141 282 143C282 146 288 149 294 150C304 156 318 158 334 156z',
    {
      shade: 0,
      on: patch('#b5654a', 'M280 146C300 150 318 150 340 146V166H280z', 0.35),
      folds: 'M280 136L296 141M282 143L297 146',
      ink: 2.2,
    },
  ),
  form(red, 'M272 130C268 112 276 98 292 96C308 94 322 100 324 116C325 126 320 132 314 134C300 138 282 136 272 130z', {
    shade: 'M306 90C316 108 312 126 304 140H330V90z',
    shadeOpacity: 0.4,
    on: patch('#ffb39c', 'M276 112C280 102 286 99 293 98C284 104 280 110 279 118z', 0.8),
    folds: 'M292 100C284 106 280 116 281 126M304 101C312 108 314 118 311 128',
    ink: 2.4,
  }),
  form(red, 'M296 98C286 98 276 92 274 82C286 80 296 86 299 94C302 84 312 78 324 80C322 92 310 98 300 98z', {
    shade: 0,
    ink: 2,
  }),
  form(flat(0xffd76a), oval(298, 97, 5, 4.4), { shade: 0, ink: 2 }),
  head,
  form(
    skin,
    'M462 150C456 142 458 132 466 130L474 130C476 124 484 120 490 122C492 126 486 130 484 134C488 142 484 152 476 154z',
    { shade: 0, folds: 'M464 137H474M463 143H474', ink: 2 },
  ),
);

/**
 * Board and cloth first, then the goods that stand on the board. The golden wave is one curve with
 * 17 repeats: 18 steps of 16 lead from x 276 to 564, which leaves 4 free at both ends of the
 * cloth. Each t mirrors the curve before it, so the wave swings down and up by turns. A wider
 * cloth needs more repeats.
 */
const counter: Part = all(
  form(wood, 'M262 162H568V176H262z', { shade: 0, on: patch('#ffe2a6', 'M262 162H568V165H262z', 0.8), ink: 2.4 }),
  form(cloth, 'M272 176H568V210H272z', { shade: 0, on: patch('#3a0e20', 'M272 176H568V181H272z', 0.55), ink: 2.4 }),
  line('#e8b04e', `M276 190q8 10 16 0${'t16 0'.repeat(17)}`),
  form(celadon, 'M346 164C338 156 338 146 347 142H361C370 146 370 156 362 164z', {
    shade: 'M360 138C364 148 360 158 354 168H374V138z',
    shadeOpacity: 0.4,
    ink: 2,
  }),
  form(red, 'M344 143C346 136 362 136 364 143z', { shade: 0, ink: 2 }),
  form(parcel, 'M384 148H424V163H384z', {
    shade: 'M408 148H424V163H408z',
    shadeOpacity: 0.35,
    on: patch('#c8382c', 'M400 148H406V163H400z'),
    ink: 2,
  }),
  form(violet, 'M389 136H418V148H389z', {
    shade: 'M406 136H418V148H406z',
    shadeOpacity: 0.4,
    on: patch('#ffd76a', 'M400 136H405V148H400z'),
    ink: 2,
  }),
);

/**
 * The hem is drawn from right to left: nine scallops of 32.4 go from x 568 to 276.4, and z closes
 * the slanted left side up to 292. The stripes cover every second scallop. The first runs from
 * 308.6 to 341 at the bottom, and the next ones follow at 64.9, about two scallops; at the top the
 * step is 61.3, because the roof is narrower there. They end at y 40, past the lowest point of the
 * hem at 36, so that no red shows below them.
 */
const awning: Part = all(
  form(awningRed, `M292 0H568V24${'c0 16-32.4 16-32.4 0'.repeat(9)}z`, {
    shade: 'M420 -2H568V44H440z',
    on: all(
      patch(
        '#f6e3bd',
        each(4, index => `M${323 + index * 61.3} -2h31L${341 + index * 64.9} 40h-32.4z`),
      ),
      patch('#5a1a20', 'M276 20H568V26H276z', 0.35),
    ),
  }),
);

/**
 * The cord starts at y 24, the height of the awning's hem, and ends inside the body. The gold caps
 * come after the body and cover its top at 38 and its bottom at 74. The tassel starts at 76, where
 * the lower cap ends.
 */
const lantern: Part = all(
  line('#2a1f26', 'M334 24V40', 2),
  form(light, 'M334 38C350 38 356 46 356 56S350 74 334 74S312 66 312 56S318 38 334 38z', {
    shade: 0,
    folds: 'M326 40C320 50 320 62 326 72M342 40C348 50 348 62 342 72',
    ink: 2.4,
  }),
  form(gold, 'M325 35H343V41H325zM325 71H343V76H325z', { shade: 0, ink: 1.8 }),
  line('#c8382c', 'M334 76V84M331 84V94M334 84V97M337 84V94', 2),
);

/** Umbrellas, scrolls, a gourd: whatever somebody will need tonight. */
const basket: Part = at(
  108,
  60,
  { scale: 0.68 },
  form(paper, 'M236 152L228 116L238 112L250 152z', {
    shade: 0,
    on: patch('#c8382c', 'M228 122L240 118L242 124L230 128z'),
    ink: 2,
  }),
  form(violet, 'M250 152C250 136 248 124 252 112C254 106 262 106 263 112C266 124 262 138 262 152z', {
    shade: 0,
    folds: 'M256 116V150',
    ink: 2,
  }),
  form(
    gourd,
    'M262 152C254 148 254 136 262 132C258 126 262 118 268 118C274 118 278 126 274 132C284 136 284 148 276 152z',
    { shade: 'M272 116C280 134 274 146 268 154H288V116z', shadeOpacity: 0.35, ink: 2 },
  ),
  line('#c8382c', 'M262 131H274', 3),
  form(wicker, 'M222 148H290L282 204H230z', {
    shade: 'M268 146H294V206H262z',
    shadeOpacity: 0.35,
    on: line('#5a3226', 'M222 160H290M222 172H290M222 184H290M238 148L242 204M254 148V204M272 148L268 204', 2, 0.7),
    ink: 2.4,
  }),
  form(wood, 'M218 144H294V153H218z', { shade: 0, ink: 2.2 }),
);

/** A willow twig that hangs into the picture. */
const twig = (x: number, long: number): Part =>
  all(
    line('#4a2b33', `M${x} 0c4 ${long / 3}-2 ${long * 0.7} 2 ${long}`, 2),
    patch(
      '#5a343a',
      each(Math.floor(long / 9), index =>
        index % 2 ? `M${x} ${index * 8 + 2}q5 3 6.5 11q-6-3-6.5-11z` : `M${x} ${index * 8 + 2}q-5 3-6.5 11q6-3 6.5-11z`,
      ),
    ),
  );

/** A stall by the river at dusk. The donkey is for sale, too. */
export const pedlarStall: Pack = {
  sky: [0x2b1c30, 0x5c2f3c, 0xb3573d, 0xe79a55],
  dusk: 0x24141f,
  place: all(
    patch('#6a3a44', 'M60 132C96 104 120 96 146 108C176 84 206 78 238 100C262 92 300 96 330 120V200H60z', 0.55),
    patch('#4a2a3a', 'M0 146H330V200H0z'),
    line('#c9785a', 'M150 158h44M206 166h52M120 172h30M230 154h26', 1.6, 0.5),
    line('#ffcf7a', 'M96 141v0.1M112 139v0.1M196 140v0.1M208 138v0.1M222 140v0.1M240 139v0.1M252 140v0.1', 3.4, 0.9),
    line('#ffb65a', 'M96 149v5M112 149v7M196 149v4M208 149v6M240 149v5', 2, 0.45),
    at(
      -6,
      35,
      {},
      patch('#2b1a28', 'M136 148C146 156 174 156 186 147L182 158C170 163 150 163 140 158z'),
      patch('#3c2532', 'M148 148C150 138 172 138 174 148z'),
    ),
  ),
  thing: all(
    shine('ferry', 0xffe09a, 136, 178, 12, 12, 0.6),
    patch('#ffe6a8', oval(136, 178.5, 2, 2.6)),
    twig(22, 44),
    twig(46, 32),
    twig(72, 20),
    twig(236, 38),
    twig(256, 24),
    patch('#56272c', 'M306 0H560V170H306z'),
    shine('lantern', 0xffcf7a, 344, 70, 150, 110, 0.85),
    form(wood, 'M306 10H313V163H306z', { shade: 0, ink: 2 }),
    donkey,
    pedlar,
    counter,
    awning,
    lantern,
    basket,
  ),
};
