/*
 * Draws a snowed-in stone lantern with a small fire spirit inside and a half-rolled contract at
 * its foot, and exports the scene as one pack. The spirit is drawn on a larger grid and brought
 * down to 0.41 to fit the lantern's window; shrine and contract are drawn directly in scene
 * coordinates. The mountains, the path and its lights belong to place, behind all of this. Those
 * lights shrink from 3 to 2 as the path climbs, and each hands shine a name made from its x alone,
 * so no two should share an x. The snowflakes are strokes 0.1 long, seen as dots because the line
 * is 2.8 wide.
 */
import { wickFlame, wickFringe } from '../creatures/wick';
import { shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { gold, shades } from '../theme';
import { paper, red } from '../things/parts';
import type { Pack } from './Pack';

const stone = shades(0xc9b6ae, 0x8a7688, 0x4a3f5e);
/**
 * The lit pane behind the spirit. It runs from 362 to 478, and the two posts, at 356 to 366 and
 * 474 to 484, are drawn later and cover its side edges.
 */
const fire = shades(0xfffbe0, 0xffe08a, 0xd8692a);
/**
 * A palette for the spirit's burning hair, whose outline comes from wickFlame. The fringe is a
 * separate patch with its own string colour, laid over the forehead after the face.
 */
const flame = shades(0xffd666, 0xf7992f, 0xd8432a);
const sleeve = shades(0xfffaf0, 0xf2e3d6, 0xe6cdbd);
/**
 * For the face alone. The hand that grips the seal has a flat colour of its own, 0xffe6cc, so a
 * change of complexion needs both.
 */
const skin = shades(0xfff0dc, 0xffe0c2, 0xeeb48c);
/**
 * The right post takes this where the left one takes gold. That agrees with the shade shapes on
 * the base, the sill and the roof, which all lie on the right.
 */
const bronze = shades(0xdfa944, 0x94601f, 0x5a3420);
const tiles = shades(0xa8463a, 0x7a2a34, 0x421a34);
/**
 * Here the first tone is the darkest, while the other palettes in these constants run from light
 * to dark. Don't sort it to match them.
 */
const snow = shades(0x3a3358, 0xb9a3bf, 0xa893b8);

/**
 * Outline for the pieces of the spirit that have no shade shape: both sleeves and the face. The
 * width allows for the scale of 0.41, at which 5 comes to about 2.05, close to the 2 to 2.4 used
 * on the lantern. The flame, the robe and the seal spell out the same ink and colour beside their
 * shade, so a new outline has to be changed there too.
 */
const bold = { shade: 0, ink: 5, line: '#6a1f1a' } as const;

/**
 * Works in the spirit's own grid, with the height fixed at 141, so only x is passed. The calls
 * with 100 and 139 put the eyes evenly about 119.5, near the middle of the face at 120. The white
 * glint is shifted 2.5 to the left in both, not mirrored, as if one light fell on them.
 */
const eye = (x: number): Part =>
  all(
    patch('#4a2416', oval(x, 141, 8, 11)),
    patch('#d9822b', oval(x, 146, 5, 4)),
    patch('#ffffff', oval(x - 2.5, 136, 3.4)),
  );

/** The spirit of the wick, with her seal. */
const wick: Part = at(
  371,
  50,
  { scale: 0.41 },
  form(flame, wickFlame, {
    shade: 'M150 30C176 80 176 120 150 180H210V30z',
    shadeOpacity: 0.35,
    ink: 5,
    line: '#6a1f1a',
  }),
  patch('#fff0b0', 'M122 40C122 60 146 70 144 98H96C94 76 112 64 122 40z', 0.9),
  form(red, 'M100 176H140C160 196 176 226 180 252Q120 266 60 252C64 226 80 196 100 176z', {
    shade: 'M140 170C156 200 156 230 146 262H190V170z',
    shadeOpacity: 0.35,
    ink: 5,
    line: '#6a1f1a',
  }),
  line('#fffaf0', 'M104 178L120 204L136 178', 8),
  line('#ffd76a', 'M88 214Q120 224 152 214', 9),
  form(sleeve, 'M100 182C78 188 54 206 54 228C64 242 84 238 98 216z', bold),
  form(sleeve, 'M140 182C158 186 172 180 186 168C202 188 196 214 148 212z', bold),
  form(red, 'M180 110H220V128H212V150H188V128H180z', {
    shade: 'M204 106H224V154H204z',
    shadeOpacity: 0.4,
    ink: 5,
    line: '#6a1f1a',
  }),
  form(flat(0xffe6cc), 'M184 172C178 162 180 150 186 146H210C216 150 216 164 206 172z', {
    shade: 0,
    ink: 4.5,
    line: '#6a1f1a',
  }),
  line('#6a1f1a', 'M192 150V160M201 150V160', 3.5),
  form(skin, 'M71 138C71 112 92 95 120 95C148 95 169 112 169 138C169 164 146 181 120 181C94 181 71 164 71 138z', bold),
  patch('#fbb040', wickFringe),
  line(
    '#6a1f1a',
    'M66 142C78 134 84 124 88 114C100 124 116 120 126 108L130 122C138 122 148 120 155 110C158 120 164 130 174 142',
    3.5,
  ),
  eye(100),
  eye(139),
  line('#4a2416', 'M88 128L108 132M131 132L150 126', 5),
  patch('#f2836b', oval(86, 158, 10, 6), 0.6),
  patch('#f2836b', oval(152, 158, 10, 6), 0.6),
  line('#6a1f1a', 'M110 164Q119 170 130 162', 4.5),
);

/**
 * The order makes the spirit stand inside. She comes after the pane and before the posts, the sill
 * and the roof. The sill hides the hem of her robe: its lowest point, 266 on her grid, lands at
 * about 50 + 0.41 * 266 = 159, between the sill's 150 and 168. The snow on the roof repeats the
 * upper edge of the tiles point for point, so a change to one curve must be made in the other.
 */
const shrine: Part = all(
  form(stone, 'M346 164H494L502 206H338z', {
    shade: 'M440 160H510V210H452z',
    shadeOpacity: 0.35,
    folds: 'M350 184H492M392 184L390 200M452 184L454 200',
    ink: 2.4,
  }),
  form(
    flat(0xfff8f0),
    'M332 168C334 160 344 158 354 160H486C498 158 508 162 508 169C502 175 494 169 484 171C474 177 464 170 452 171H388C376 176 366 169 356 172C346 176 334 175 332 168z',
    { shade: 0, on: patch('#8a6aa0', 'M440 150H512V180H450z', 0.35), ink: 2 },
  ),
  form(fire, 'M362 46H478V152H362z', {
    shade: 0,
    on: line('#b8501f', 'M362 70H478M382 46V70M402 46V70M438 46V70M458 46V70', 2.4, 0.6),
    ink: 2,
  }),
  wick,
  form(gold, 'M356 50H366V154H356z', { shade: 0, ink: 2.2 }),
  form(bronze, 'M474 50H484V154H474z', { shade: 0, ink: 2.2 }),
  form(gold, 'M346 150H494V158C486 160 484 164 480 168H360C356 164 354 160 346 158z', {
    shade: 'M440 150H496V170H430z',
    shadeOpacity: 0.35,
    on: patch('#fff8dc', 'M346 150H494V153H346z', 0.8),
    ink: 2.4,
  }),
  form(
    tiles,
    'M326 40C334 50 348 48 360 42C380 36 392 26 398 14H442C448 26 460 36 480 42C492 48 506 50 514 40C514 54 504 60 492 60H348C336 60 326 54 326 40z',
    {
      shade: 'M430 10C440 30 452 44 470 62H520V10z',
      shadeOpacity: 0.4,
      folds: 'M408 16C404 30 396 44 386 58M432 16C436 30 444 44 454 58',
      ink: 2.4,
    },
  ),
  form(
    flat(0xfff8f0),
    'M326 40C334 50 348 48 360 42C380 36 392 26 398 14H442C446 22 452 28 458 32C452 38 446 32 440 30C432 38 426 28 416 30C410 40 402 32 396 38C388 50 380 44 372 48C364 56 354 52 346 56C336 56 328 50 326 40z',
    { shade: 0, ink: 2 },
  ),
  form(gold, 'M408 14C406 4 434 4 432 14z', { shade: 0, ink: 2 }),
);

/** One seal, and most of it still rolled up. */
const contract: Part = all(
  patch('#3a2a55', oval(402, 196, 54, 7), 0.45),
  form(paper, 'M378 143C392 147 412 147 426 143V184H378z', {
    shade: 0,
    on: all(patch('#b5803e', 'M378 152H426V158H378z', 0.45), patch('#a8703e', 'M412 140H430V190H412z', 0.3)),
    ink: 2.2,
  }),
  line('#5a3a34', 'M419 160V168M411 160V170M403 160V166', 2.2, 0.8),
  form(flat(0xd8392c), 'M383 157H396V170H383z', { shade: 0, ink: 1.4, line: '#8a1e2a' }),
  line('#ffe9d2', 'M386.5 160.5H392.5V166.5H386.5z', 1.6),
  at(
    0,
    -6,
    {},
    form(paper, 'M364 178H440C446 182 446 196 440 200H364C358 196 358 182 364 178z', {
      shade: 'M420 176H450V204H420z',
      shadeOpacity: 0.3,
      ink: 2.2,
    }),
    form(flat(0xf6e6c4), 'M364 178C372 182 372 196 364 200C357 196 357 182 364 178z', { shade: 0, ink: 2 }),
    line('#8a5a3a', 'M364 184C367 187 367 192 364 194', 1.8),
  ),
);

/** A light on the path down the mountain. */
const mark = (x: number, y: number, size: number): Part =>
  all(
    shine(`mark${x}`, 0xffe9a8, x, y, size * 3.6, size * 3.6, 0.95),
    patch(
      '#fff3c4',
      `M${x - size} ${y + size * 1.7}v${-size * 2.6}l${size} ${-size * 1.3}l${size} ${size * 1.3}v${size * 2.6}z`,
    ),
  );

/** A stone lantern in the first snow. She has signed already. */
export const lampContract: Pack = {
  sky: [0x1c1730, 0x3a2546, 0x8a4a4e, 0x43294c],
  dusk: 0x171126,
  place: all(
    shine('lamp', 0xffd98a, 420, 96, 190, 150, 0.9),
    patch(
      '#4a2e52',
      'M250 170C290 130 300 96 322 88C344 92 350 120 372 134C420 120 470 76 500 44C516 30 526 34 538 52C548 66 556 74 570 80V180H250z',
      0.75,
    ),
    patch(
      '#e9d7e2',
      'M500 44C516 30 526 34 538 52C548 66 556 74 570 80V96C552 90 540 72 528 66C520 72 512 62 506 70C502 62 494 64 484 62zM322 88C344 92 350 120 372 134C356 128 346 116 336 114C330 106 322 110 312 102z',
      0.6,
    ),
    line('#f0c99a', 'M496 168C516 152 548 150 540 134C532 122 506 124 512 108C516 96 532 94 526 80', 2, 0.6),
    mark(540, 138, 3),
    mark(512, 112, 2.4),
    mark(527, 82, 2),
    form(snow, 'M-100 184C90 172 190 176 270 170C350 164 470 166 700 158V340H-100z', { shade: 0, ink: 2 }),
    patch('#4a3a66', 'M-100 196C120 186 240 192 360 194C440 190 520 184 700 176V340H-100z', 0.45),
  ),
  thing: all(
    shrine,
    contract,
    line(
      '#ffffff',
      'M515 13h0.1M301 101h0.1M371 9h0.1M311 6h0.1M329 80h0.1M520 58h0.1M337 56h0.1M318 73h0.1M544 6h0.1M549 92h0.1M490 86h0.1M338 129h0.1M450 10h0.1M525 113h0.1M540 8h0.1M475 17h0.1M336 56h0.1M304 68h0.1M506 96h0.1M512 70h0.1',
      2.8,
      0.75,
    ),
  ),
};
