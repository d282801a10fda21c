/*
 * Paints a room where a visitor holds up burning incense and a long-nosed keeper, stretched out on
 * a cabinet, breathes in the smoke. Shadow garments with price tags hang behind them. The whole
 * scene sits in a group moved 40 to the right, so its local x runs from -40 to 680 where the
 * picture runs from 0 to 720. The wall and furniture come first, then the hall and the ledge over
 * their lower edge, then the two figures, and the side posts near the end.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { gold, shades } from '../theme';

/**
 * Three garments share these shades and replace the usual ink with a dark violet line, so they
 * look like shadows rather than cloth. They hang from y 104, the height of the cord, and the
 * second tilts against the other two.
 */
const shadow = shades(0x7a62b0, 0x4f3d86, 0x33265e);
/**
 * Tags and their strings are drawn outside the tilted garment groups, so they hang straight. They
 * start at y 184, 194 and 180 to avoid a stiff row; string, tag and red mark carry their own
 * numbers and have to be moved together.
 */
const tag = shades(0xfffdf2, 0xf8eacd, 0xf2d8a8);
/**
 * The posts are painted after both figures and frame the scene from the ledge down. They reach 6
 * past the picture on either side, which keeps their outer outline out of sight.
 */
const post = shades(0x9a6070, 0x6e4058, 0x3e2440);
const wood = shades(0xd89a78, 0x8e5058, 0x4a2844);
const gourd = shades(0xffd890, 0xe0903c, 0x8a4a24);
const book = shades(0xfffdf2, 0xf2d8a8, 0xc9a07a);
/**
 * The ledge spans y 260 to 276 and hides the seam where the hall begins at 262. A dark strip right
 * below it serves as its shadow.
 */
const ledge = shades(0xf0b890, 0xa8606c, 0x5c3058);
/**
 * Painted before the jacket, whose lower edge then covers the waist.
 */
const trousers = shades(0x5f7cb8, 0x34488c, 0x22285c);
/**
 * Shared by the visitor's body and the raised arm, which are separate shapes in different
 * coordinates. With unequal shades the arm would no longer seem to belong to him.
 */
const jacket = shades(0xffc070, 0xe8783c, 0x9a3a24);
/**
 * Both figures use it, for faces and hands, so a change here shows on visitor and keeper alike.
 */
const skin = shades(0xfff0dc, 0xf4c9a0, 0xc98a6a);
/**
 * The bowl goes in after the incense sticks and the golden rim after the bowl, which hides the
 * sticks' lower ends and makes them stand inside.
 */
const bronze = shades(0xa8e0c8, 0x4f9a8c, 0x22505c);
/**
 * The smoke is drawn first in keeper, so his head and sleeve lie over it. Its path starts by the
 * tips of the sticks and ends by his face; if either figure moves, the curve has to be drawn
 * again.
 */
const smoke = shades(0xffffff, 0xfff4f8, 0xffe8f0);
/**
 * Colours the keeper's topknot and hair, and also the first shape at the far end of his robe.
 */
const hair = shades(0xffffff, 0xdfe2f0, 0xa8a4c4);
const shoe = shades(0xffffff, 0xeceef6, 0xb4b0cc);
const sole = shades(0xf08a70, 0xc4382f, 0x7a1c28);
/**
 * Body and sleeve are two shapes in one palette. The sleeve comes after the sash and the body, so
 * it lies across them, and its own dark patch sets it off from the robe behind.
 */
const robe = shades(0xc8f4dc, 0x5fb09c, 0x24605c);
const sash = shades(0xffffff, 0xeef0f8, 0xb0a8cc);
/**
 * Redder than the skin, so the long nose stands out from the face it is painted over.
 */
const nose = shades(0xffe0c0, 0xf0a888, 0xc46a5c);
/**
 * The beard is the last shape in the head and covers part of the mouth, which leaves an opening
 * above the whiskers.
 */
const beard = shades(0xffffff, 0xeff0f8, 0xdfe2f0);

/** What heroes leave behind, with price tags. */
const wardrobe: Part = all(
  cord('#d8a060', 'M500 104H690', 5.4),
  at(
    525,
    104,
    { turn: 2, scale: 0.86 },
    form(
      shadow,
      'M-3 12L3 12L5 20C16 22 18 34 14 44L26 54L24 92L18 90L20 130L10 138L2 128L-8 138L-18 128L-16 90L-24 92L-26 54L-14 44C-18 34-16 22-5 20z',
      { shade: 0, ink: 2.2, line: '#1c1238' },
    ),
    cord('#ffd890', 'M0-6C8-8 8 2 0 4V12M-21 56L0 46L21 56', 3),
  ),
  at(
    568,
    104,
    { turn: -2, scale: 0.86 },
    form(
      shadow,
      'M-12 14H12V24L30 20V27L13 30C15 36 13 42 10 46L24 54L32 96L20 98L24 132L8 138L0 130L-10 138L-22 132L-18 98L-32 96L-24 54L-10 46C-13 42-15 36-13 30L-30 27V20L-12 24z',
      { shade: 0, ink: 2.2, line: '#1c1238' },
    ),
    patch(
      '#fff4c8',
      'M-9.6 35a3.6 4.4 0 1 0 7.2 0a3.6 4.4 0 1 0-7.2 0zM2.4 35a3.6 4.4 0 1 0 7.2 0a3.6 4.4 0 1 0-7.2 0z',
    ),
    patch(
      '#2a1f26',
      'M-9.200000000000001 35a1.8 2.4 0 1 0 3.6 0a1.8 2.4 0 1 0-3.6 0zM2.8 35a1.8 2.4 0 1 0 3.6 0a1.8 2.4 0 1 0-3.6 0z',
    ),
    cord('#ffd890', 'M0-6C8-8 8 2 0 4V12M-21 56L0 46L21 56', 3),
  ),
  at(
    611,
    104,
    { turn: 3, scale: 0.86 },
    form(
      shadow,
      'M0 10L30 32L14 34C15 40 13 44 10 46L24 54L28 92L18 94L24 134L10 128L0 138L-10 128L-22 136L-18 94L-28 92L-24 54L-10 46C-13 44-15 40-14 34L-30 32z',
      { shade: 0, ink: 2.2, line: '#1c1238' },
    ),
    cord('#ffd890', 'M0-6C8-8 8 2 0 4V12M-21 56L0 46L21 56', 3),
  ),
  line('#ffe8b0', 'M535 168V184', 2),
  form(tag, 'M527 184H543V202L535 207L527 202z', { shade: 0, ink: 2 }),
  line('#c4382f', 'M531 192C532 198 538 198 539 192z', 2),
  line('#ffe8b0', 'M578 178V194', 2),
  form(tag, 'M570 194H586V212L578 217L570 212z', { shade: 0, ink: 2 }),
  line('#c4382f', 'M574 202C575 208 581 208 582 202z', 2),
  line('#ffe8b0', 'M601 164V180', 2),
  form(tag, 'M593 180H609V198L601 203L593 198z', { shade: 0, ink: 2 }),
  line('#c4382f', 'M597 188C598 194 604 194 605 188z', 2),
);

/**
 * Gourd and book have their lower edge at y 216, exactly the top of the cabinet, and must move
 * with it. The cabinet itself reaches down to 270, but hall and ledge are painted later and cover
 * it from 260, so it seems to stand on the ledge. The keeper lies along the same top: his robe
 * ends at 208 and his group is lowered by 7, which brings it to 215. The cabinet has to be painted
 * before him.
 */
const cabinet: Part = all(
  form(wood, 'M306 216H470L476 232H300zM312 232H464V270H312z', {
    shade: 0,
    on: patch('#2b1f45', 'M420 210H490V280H430z', 0.34),
    folds: 'M330 242H400V264H330zM410 242H450V264H410z',
    ink: 2.6,
  }),
  form(gourd, 'M424 216C420 204 430 200 434 194C430 184 446 184 442 194C446 200 456 204 452 216z', { shade: 0 }),
  line('#c4382f', 'M432 196H444', 4),
  form(book, 'M330 216L334 206H372L376 216z', { shade: 0, ink: 2.2 }),
  line('#2a1f26', 'M340 211H366', 1.6, 0.6),
);

/**
 * Two kinds of coordinates meet here. Body and head are nested groups: the body stands at 92, 262,
 * and the head is placed 2, -104 from there, so it lands at 94, 158 and follows when the body
 * moves. The raised arm, the hand and the burner use the scene's own numbers and stay behind
 * unless they are moved too. The hand, a circle of radius 8 around 142, 174, goes in before the
 * burner, whose bowl overlaps it, so the fingers seem to hold it from behind. The sticks are
 * stroked twice, dark at 5 and red at 2.6, for a thin outline.
 */
const visitor: Part = all(
  patch('#2b1f45', oval(96, 262, 40, 5), 0.4),
  at(
    92,
    262,
    {},
    form(trousers, 'M-18-40L-20-6H-6L-2-30L4-6H18L14-42z', { shade: 0 }),
    form(flat(0x3a2a34), 'M-24-6C-26 4-2 2-6-8zM2-8C0 2 24 4 20-6z', { shade: 0, ink: 2.2 }),
    form(jacket, 'M-22-74C-20-88 18-88 20-74C26-56 26-44 28-32C14-24-18-24-30-32C-28-46-26-60-22-74z', {
      shade: 0,
      on: patch('#5a1c30', 'M6-90C16-60 10-40-2-20H40V-90z', 0.3),
      folds: 'M-12-70L-16-46M-2-50L-4-30',
      ink: 2.6,
    }),
    cord('#3f8074', 'M-27-50C-10-44 10-44 26-50', 4.6),
    at(
      2,
      -104,
      { turn: -8, scale: 0.96 },
      form(skin, 'M-30 0C-32-24-16-33 2-33C22-33 33-20 32 0C32 18 20 28 2 28C-16 28-30 18-30 0z', {
        shade: 0,
        on: patch('#b5654a', 'M-4-40C-24-20-18 20 4 34H-44V-40z', 0.2),
        ink: 2.6,
      }),
      form(
        flat(0x3a2438),
        'M-32 4C-38-24-18-38 2-37C26-37 36-20 33-8C20-10 8-18 4-24C-2-14-16-8-22-6C-24 2-28 4-32 4z',
        { shade: 0 },
      ),
      form(flat(0x3a2438), 'M-14-36C-22-52 4-56 6-38z', { shade: 0 }),
      line('#3f8074', 'M-14-36L5-38', 5),
      form(flat(0xfffdf6), 'M-4.6 2a6.6 8 0 1 0 13.2 0a6.6 8 0 1 0-13.2 0z', { shade: 0, ink: 2.2 }),
      form(flat(0xfffdf6), 'M17.4 0a5.6 8 0 1 0 11.2 0a5.6 8 0 1 0-11.2 0z', { shade: 0, ink: 2.2 }),
      patch(
        '#2a1f26',
        'M0.6000000000000001-1a3.4 4.6 0 1 0 6.8 0a3.4 4.6 0 1 0-6.8 0zM22-2a3 4.6 0 1 0 6 0a3 4.6 0 1 0-6 0z',
      ),
      line('#2a1f26', 'M-8-12L6-14M18-14L28-11', 2.6),
      form(flat(0x7a2c34), 'M11 17a4 5 0 1 0 8 0a4 5 0 1 0-8 0z', { shade: 0, ink: 2 }),
      patch('#f08a70', oval(-8, 13, 5.4, 3.6), 0.7),
    ),
  ),
  form(jacket, 'M96 196C106 184 120 178 134 172L140 184C132 194 118 206 106 212C96 212 92 204 96 196z', { shade: 0 }),
  form(skin, 'M134 174a8 8 0 1 0 16 0a8 8 0 1 0-16 0z', { shade: 0, ink: 2.2 }),
  at(
    160,
    160,
    {},
    line('#2a1f26', 'M-8-6L-10-34M2-6V-40M12-6L15-33', 5),
    line('#c4604a', 'M-8-6L-10-34M2-6V-40M12-6L15-33', 2.6),
    patch(
      '#ffd060',
      'M-13.2-35a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0zM-1.2000000000000002-41a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0zM11.8-34a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0z',
    ),
    form(bronze, 'M-24-8H28C30 12 18 20 2 20C-14 20-26 12-24-8z', {
      shade: 0,
      on: patch('#12304a', 'M8-12C14 0 8 14-4 24H34V-12z', 0.35),
      folds: 'M-14 4C-6 8 10 8 18 4',
      ink: 2.6,
    }),
    form(gold, 'M-28-12H32V-5H-28z', { shade: 0, ink: 2.2 }),
    line('#2a1f26', 'M-12 18L-16 27M16 18L20 27', 5),
  ),
);

/** He takes only this incense, and smells at it before. */
const keeper: Part = all(
  form(
    smoke,
    'M150 122C140 104 160 96 172 104C186 114 190 130 206 132C218 134 226 140 236 144C224 150 208 148 198 142C186 134 182 118 170 114C162 110 154 114 156 122zM164 116C168 92 190 88 204 100C216 110 222 126 240 138C226 136 212 126 204 114C194 102 178 100 172 118z',
    { shade: 0, ink: 2, line: '#b0607c' },
  ),
  patch('#2b1f45', oval(372, 212, 70, 5), 0.35),
  at(
    0,
    7,
    {},
    form(hair, 'M440 160L470 160C476 152 480 146 487 148C495 152 492 168 486 176C478 182 462 178 440 178z', {
      shade: 0,
    }),
    form(shoe, 'M440 136L474 132C478 122 482 112 490 113C498 116 498 132 492 144C484 152 468 152 440 154z', {
      shade: 0,
    }),
    form(sole, 'M484 146C492 142 500 148 498 158C498 174 494 190 486 190C480 190 482 180 484 172z', { shade: 0 }),
    form(
      robe,
      'M292 140C318 112 352 110 384 118C412 124 440 116 464 128C456 138 466 148 456 158C466 170 454 182 460 198C446 192 440 204 430 208C420 196 410 200 400 204C384 190 360 186 344 184C320 184 298 180 288 164z',
      {
        shade: 0,
        on: patch('#123a4a', 'M280 172C330 176 370 164 400 176C430 180 450 170 480 166V220H280z', 0.36),
        folds: 'M384 122C396 140 394 166 398 196M416 126C424 146 420 170 428 198M442 126C446 142 440 158 450 184',
        ink: 2.8,
      },
    ),
    line('#ffe8a8', 'M461 132C453 140 461 148 451 158C460 170 449 182 454 191', 4.4),
    cord('#e0704a', 'M352 116C362 134 362 162 352 184', 6.6),
    form(
      sash,
      'M258 160C262 190 286 204 318 202C306 208 300 210 292 210C312 218 334 214 346 206C338 196 326 186 312 180C300 172 294 164 290 154z',
      { shade: 0 },
    ),
    line('#2a1f26', 'M274 176C284 190 300 196 316 196', 1.4, 0.6),
    form(
      robe,
      'M312 142C330 146 332 168 318 184C312 196 296 200 288 192C282 184 284 172 290 168C296 158 300 142 312 142z',
      {
        shade: 0,
        on: patch('#123a4a', 'M318 140C320 166 308 184 290 200H340V140z', 0.28),
        folds: 'M312 156C312 168 306 178 298 184',
        ink: 2.6,
      },
    ),
    form(skin, 'M292 170C282 162 268 166 264 174C266 184 280 190 290 188C296 184 296 174 292 170z', {
      shade: 0,
      ink: 2.2,
    }),
    line('#2a1f26', 'M268 174L282 176M270 181L284 182', 1.4, 0.6),
    at(
      272,
      138,
      { turn: -10, scale: 1.02 },
      form(hair, 'M10-28a14 13 0 1 0 28 0a14 13 0 1 0-28 0z', { shade: 0 }),
      cord('#e8b850', 'M10-46L44-16', 3),
      form(skin, 'M-26-8C-24-28-8-34 6-33C24-32 34-18 33 0C32 18 20 28 2 28C-14 28-24 18-25 8z', {
        shade: 0,
        on: patch('#b5654a', 'M20-36C34-8 26 14 0 32H46V-36z', 0.28),
        ink: 2.6,
      }),
      form(
        hair,
        'M34 6C34-4 24-6 22 4C20 10 26 16 30 14C28 24 18 30 8 32C26 36 42 24 42 4C44-16 34-34 10-38C-8-38-20-32-24-20C-8-28 8-26 18-18C24-12 26-4 34 6z',
        { shade: 0 },
      ),
      line('#2a1f26', 'M-20-6Q-14-13-9-5M2-6Q9-14 16-5', 3),
      form(flat(0xffffff), 'M-24-14C-20-20-12-20-8-15C-14-15-18-13-24-14zM0-16C6-23 16-22 20-15C12-17 6-14 0-16z', {
        shade: 0,
        ink: 1.8,
      }),
      patch('#f08a80', oval(12, 6, 7, 4.6), 0.75),
      form(nose, 'M-10-8C-18-6-34-2-42 4C-48 10-42 18-34 16C-26 18-12 16-8 8z', { shade: 0, ink: 2.6 }),
      patch('#7a3038', 'M-41.6 11a3.6 2.6 0 1 0 7.2 0a3.6 2.6 0 1 0-7.2 0z'),
      form(flat(0x8a3040), 'M-16 18C-6 14 4 14 10 18C6 26-10 26-16 18z', { shade: 0, ink: 2.2 }),
      form(beard, 'M-22 16C-12 10-4 14 0 18C8 14 18 16 24 26C12 26 6 22 0 20C-8 24-18 24-22 16z', { shade: 0, ink: 2 }),
    ),
  ),
);

/** Where heroes are called down, in the smoke of incense. */
export const shadowWardrobe: Part = at(
  40,
  0,
  {},
  fade('wall', [0x4a2f66, 0x8a4a7c, 0xd8808a, 0xa85a84, 0x5a3670], 'M-40 0H680V420H-40z', 'x2="1" y2="0"'),
  shine('light', 0xffe8c0, 250, 170, 230, 150, 0.9),
  line('#6a3468', 'M120 60V262M200 60V262M280 60V262M360 60V262M440 60V262M100 130H470M100 206H470', 4, 0.22),
  wardrobe,
  cabinet,
  fade('hall', [0x5c3058, 0x4a2850, 0x3a2046, 0x2a1838, 0x1e122c], 'M-40 262H680V1410H-40z'),
  form(ledge, 'M-50 260H690V276H-50z', { shade: 0, ink: 2.6 }),
  patch('#1e122c', 'M-40 276H680V292H-40z', 0.4),
  visitor,
  keeper,
  form(post, 'M-46 276H14V1410H-46zM626 276H686V1410H626z', { shade: 0 }),
  line(
    '#f0b8d0',
    'M60 1130C120 1060 20 1010 90 940M560 1130C500 1070 610 1020 540 950M320 1140C380 1080 270 1040 320 980',
    9,
    0.1,
  ),
);
