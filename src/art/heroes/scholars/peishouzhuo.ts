/*
 * Builds one hero as data: a face point, an idle motion and a list of limbs, each with a joint and
 * a drawing. The limbs share the palettes, and the bookcase is put together once at load for the
 * hand limb to place. The face point repeats the 310,282 at which the head is placed, so both must
 * move together. The idle sinks the head to nod 10 with lids at 1, jerks it to -3 within 0.2, and
 * ends on the empty pose it began with.
 */
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, flat, form, line, type Part, patch } from '../../ink/marks';
import { paper } from '../../ink/stuffs';
import { boot } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.rosy;
/**
 * Tones run from light to dark, as in the palettes below. The middle one is written again as
 * '#5a9fcb' on the belt disc and the crown, so a new robe colour has to be carried there by hand.
 */
const robe = shades(0xb2dcf2, 0x5a9fcb, 0x275a88);
const linen = shades(0xfffefa, 0xeef0ee, 0xb6c2cc);
/**
 * The middle tone is also spelled out as '#2f4a72' in the skirt hem and as flat(0x2f4a72) inside
 * both sleeves. Change them together, or hem and linings no longer match the boots and sash.
 */
const navy = shades(0x6a86ac, 0x2f4a72, 0x15243e);
const hair = shades(0xffffff, 0xd5dae0, 0x8a94a4);
const wood = shades(0xd6986a, 0x95582f, 0x522c18);
/**
 * Body, head and paws of the cat. Its tail is a cord, which takes a single colour and repeats the
 * middle tone.
 */
const ginger = shades(0xffd9a0, 0xe8933c, 0xa0521c);
/**
 * White hair needs an outline of its own. This one is darker than the darkest hair tone, 0x8a94a4,
 * so beard and moustache keep an edge against each other.
 */
const HAIR_LINE = '#5d6676';

const BOARD = 12;
/**
 * Clear size of one opening, without the planks around it. The slips, the cobweb and the cat are
 * placed with fixed numbers that fit it: the slips start at -164, -68 and 28, the tops of the
 * first three rows. A new size means placing them anew.
 */
const [WIDE, HIGH] = [52, 84];

/** Two columns of four empty shelves; one sees through them. The fist holds the right post. */
const shelf = (): string => {
  // x = 0 is the middle of the right post, so the case can be placed by the point where it is
  // gripped. Left of it lie two openings and two and a half planks: -104 - 30 = -134.
  const [left, top] = [-2 * WIDE - 2.5 * BOARD, -176];
  // The other half plank makes the width 6 + 134 = 140, or two openings and three planks. Four
  // openings and five planks go down: -176 + 336 + 60 = 220.
  const [right, bottom] = [BOARD / 2, top + 4 * HIGH + 5 * BOARD];
  // Each step adds an opening and a plank, so x starts at -122 and -58, and y at -164, -68, 28 and
  // 124. The last row ends at 208, one plank above the bottom.
  const holes = [0, 1].flatMap(column =>
    [0, 1, 2, 3].map(
      row =>
        `M${left + BOARD + column * (WIDE + BOARD)} ${top + BOARD + row * (HIGH + BOARD)}v${HIGH}h${WIDE}v${-HIGH}z`,
    ),
  );
  // The outer edge runs clockwise on the screen and the holes run the other way, so under the
  // nonzero fill rule of SVG paths they stay open. A hole turned round would fill with wood.
  return `M${left} ${top}H${right}V${bottom}H${left}z${holes.join('')}`;
};

/** A slip that stands in place of a book, and tells who has it. */
const slip = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    form(paper, '-11,0! 11,0! 11,42! -11,42!', { ink: 1.8, shade: 4, folds: '-3,8! -3,32! / 4,8! 4,24!' }),
  );

/**
 * Built while the module loads, so shelf, slip and the palettes must be declared above it. It is
 * placed at 152,500 like the fist, with the gripped post running from y 324 to 720. A bold pen
 * shifts the case by -110 but not the fist; the post then spans 214 to 610 and still passes
 * through 500. The cat sits at 708, which is 500 + 208, the floor of the lowest row.
 */
const bookcase: Part = all(
  at(
    152,
    500,
    {},
    form(wood, shelf(), { shade: 0, ink: 2.2 }),
    form(wood, '-146,-192! 18,-192! 10,-172! -138,-172!', {
      ink: 2.2,
      shade: 4,
      hem: '-146,-190! 18,-190!',
      hemWidth: 5,
    }),
    slip(-98, -164, 3),
    slip(-32, -68, -4),
    slip(-104, 28, -3),
    line('#ffffff', 'M-5-164L-64-108M-6-130L-34-164M-6-148Q-16-150-20-163M-5-132Q-28-132-40-163', 1.8, 0.85),
  ),
  // One shelf is taken.
  at(
    114,
    708,
    {},
    cord('#e8933c', '18,-8 38,2 34,28 42,40', 8),
    form(ginger, '-30,0 -28,-34 -6,-54 20,-46 30,-20 28,0!', {
      shade: 8,
      folds: '4,-52 2,-40 / 16,-46 12,-36 / 26,-34 20,-28',
    }),
    form(ginger, '-40,-26! -42,-54! -28,-44 -12,-44 0,-56! 0,-26 -6,-10 -20,-5 -34,-10', { shade: 5 }),
    line('#5c2610', 'M-33-26q5 5 10 0M-16-26q5 5 10 0M-22-17l2 3l3-3M-24-42v8M-16-42v8', 2.4),
    form(ginger, '-34,-6 -20,-10 -8,-4 -12,4 -28,4', { ink: 2, shade: 0 }),
  ),
);

/** 裴守拙 guards a library whose books were all borrowed a hundred years ago. He knows that they will come back; the cat likes it so. */
export const peishouzhuo: Hero = {
  face: [310, 282],
  idle: {
    moments: [
      [0, {}],
      [1.4, { breath: 1, nod: 3, offArm: 2 }],
      [2.6, { nod: 8, lids: 1, offArm: -2 }],
      [3.4, { nod: 10, lids: 1 }],
      [3.6, { nod: -3, breath: 0.6 }, 'quadOut'],
      [4.4, {}],
    ],
  },
  limbs: [
    { name: 'hindLeg', joint: [350, 700], draw: at(366, 868, {}, boot(navy)) },
    { name: 'frontLeg', joint: [270, 700], draw: at(264, 868, {}, boot(navy)) },
    {
      name: 'skirt',
      joint: [312, 580],
      draw: all(
        form(
          robe,
          '212,570! 206,660 196,740 190,808! 228,822 272,806 316,824 360,808 426,818! 428,740 420,650 408,570!',
          {
            hem: '190,808! 228,822 272,806 316,824 360,808 426,818!',
            hemColor: '#2f4a72',
            hemWidth: 30,
            shade: '370,570 390,700 376,840 450,840 440,600',
            folds: '238,620 230,710 222,786 / 300,640 298,720 294,790 / 366,620 380,710 384,790',
          },
        ),
        form(linen, '292,592! 326,592! 330,700 322,716 306,726 290,712!', { ink: 2.2, shade: 7 }),
      ),
    },
    {
      name: 'chest',
      joint: [312, 580],
      draw: all(
        form(robe, '262,366 222,384 206,440 196,510 206,588! 414,588! 424,510 414,440 398,384 356,364', {
          shade: '370,370 392,470 370,600 440,600 440,380',
          folds: '224,470 232,510 228,548 / 396,470 390,510 394,548',
        }),
        form(linen, '258,366 262,410 300,470 318,452 286,410 278,362', { ink: 1.8, shade: 0 }),
        form(linen, '362,366 352,430 290,520 272,512 326,430 340,362', { ink: 1.8, shade: 5 }),
        form(navy, '200,560 250,578 370,578 420,558 420,590 370,608 250,608 200,592', {
          hem: '200,564 250,582 370,582 420,562 / 200,588 250,604 370,604 420,586',
          hemWidth: 4,
          shade: 8,
        }),
        form(gold, oval(308, 594, 17, 18), { ink: 2.2, shade: 5 }),
        patch('#5a9fcb', oval(308, 594, 8, 9)),
      ),
    },
    {
      name: 'offHand',
      joint: [428, 524],
      draw: all(
        form(navy, '300,454! 340,466 366,460 396,450 428,444! 432,506! 400,512 368,522 340,526 304,518!', {
          ink: 2.2,
          shade: 6,
        }),
        form(paper, '306,446! 340,452 366,456! 368,516! 340,514 308,510!', {
          ink: 2,
          shade: 5,
          folds: '314,460! 356,466! / 314,472! 350,477! / 314,484! 358,490! / 314,496! 346,500!',
        }),
        form(paper, '366,456! 394,440 424,436! 426,498! 396,502 368,516!', {
          ink: 2,
          shade: 5,
          folds: '376,464! 416,448! / 376,476! 410,463! / 376,488! 418,472!',
        }),
        at(376, 530, { scale: 1.08 }, palm(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [386, 402],
      draw: all(
        form(flat(0x2f4a72), '430,500! 416,560 430,620 462,650! 470,580 460,530', { shade: 0 }),
        form(
          robe,
          '360,368 398,374 432,410 466,470 486,540 488,610 464,654! 440,620 426,560 432,496! 400,480 374,430',
          {
            hem: '464,654! 440,620 426,560 432,496!',
            hemColor: '#eef0ee',
            hemWidth: 14,
            shade: 16,
            shine: '394,380 426,414 446,450 414,420',
            folds: '400,416 428,460 440,490 / 452,500 462,550 456,600',
          },
        ),
      ),
    },
    {
      name: 'hand',
      joint: [208, 512],
      draw: all(
        // He can't swing what stands on the ground.
        pen => at(0, pen.isBold ? -110 : 0, {}, bookcase)(pen),
        at(152, 500, { turn: 3, scale: 1.16 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [238, 404],
      draw: all(
        form(flat(0x2f4a72), '200,478! 184,540 196,610 220,640! 232,560 222,510', { shade: 0 }),
        form(robe, '272,368 234,376 210,410 198,478! 200,540 208,600 222,644! 262,610 286,540 292,460 290,400', {
          hem: '198,478! 200,540 208,600 222,644!',
          hemColor: '#eef0ee',
          hemWidth: 14,
          shade: '280,430 268,530 236,590 220,650 300,650 310,430',
          shine: '234,382 218,420 212,456 230,420',
          folds: '250,410 228,450 216,476 / 262,470 246,520 222,540 / 264,520 250,570 230,600',
        }),
      ),
    },
    {
      name: 'head',
      joint: [312, 356],
      draw: at(
        310,
        282,
        { turn: -2 },
        faceAt(0, 0, {
          shape: 'round',
          skin,
          eyes: 'kind',
          brows: 'bushy',
          browColor: '#e9edf2',
          nose: 'flat',
          mouth: 'smile',
          age: 'old',
          blush: 1.5,
          hasEar: true,
        }),
        form(
          hair,
          '-50,10 -62,50 -56,96 -34,130 -10,156! 18,132 44,100 58,56 48,4! 42,26 26,38 8,34 -8,36 -26,35 -40,38 -48,26',
          {
            line: HAIR_LINE,
            shade: '20,40 34,80 10,180 90,180 80,0 48,0',
            folds: '-42,60 -36,100 -22,130 / -18,70 -16,116 -10,150 / 8,70 8,110 0,144 / 34,54 30,94 14,124',
          },
        ),
        patch('#8c3029', '-20,42 -8,40 6,42 -6,52'),
        form(hair, '-8,33 -22,31 -34,42 -50,64 -40,66 -22,56 -8,41 6,56 24,66 36,62 22,40 6,31', {
          line: HAIR_LINE,
          ink: 2,
          shade: 0,
        }),
        form(hair, '-47,0! -58,-28 -46,-62 0,-76 46,-62 62,-28 56,10! 48,0 44,-20! 26,-40 -6,-46 -32,-38! -43,-18', {
          line: HAIR_LINE,
          shade: '22,-76 42,-40 46,20 80,20 70,-80',
          folds: '-30,-38 -24,-56 -8,-70 / -4,-46 -2,-60 4,-72 / 26,-40 22,-58 14,-70',
        }),
        form(hair, '-18,-70 -24,-90 -8,-106 14,-104 24,-88 18,-70', { line: HAIR_LINE, shade: 6 }),
        form(gold, '-28,-68! -26,-86 -12,-80 0,-98 12,-80 26,-86 28,-68! 0,-62', { ink: 2, shade: 4 }),
        patch('#5a9fcb', oval(0, -76, 5)),
        // The brush that notes who laughed.
        form(wood, 'M34-8L96-44L99-38L38-1z', { ink: 2, shade: 0 }),
        form(flat(0x2b2838), '96,-46! 110,-62 128,-62! 118,-46 100,-36!', { ink: 1.8, shade: 0 }),
      ),
    },
  ],
};
