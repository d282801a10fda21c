/*
 * Builds one hero's picture as data: a face position, an idle movement between two poses, ten
 * limbs with a joint and a drawing each, and a scene with bees and a small bear. The colour sets
 * are made once, when the module loads, and shared by limbs and scene. Two small helpers return a
 * scar or a bee as a finished part, placed by coordinates. Numbers inside an at group count from
 * that group's origin, the others from the whole picture. The face position repeats the origin of
 * the head group, 276 by 314, so both must move together.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, fine, flat, form, line, type Part, patch } from '../../ink/marks';
import { wood } from '../../ink/stuffs';
import { beads, fluffy } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * The three numbers run from light to dark, as in every set below. Face, hands and bare limbs
 * share this one, so they stay matched. The scars do not: scar has its own fixed stroke colour,
 * which a much darker skin would swallow.
 */
const skin = shades(0xf8d0a8, 0xdd9f70, 0xa86845);
/**
 * Besides the trim on wrists, boots, skirt and shoulders, this colours the muzzle and belly of the
 * bear in the scene. On the front leg the fur has a group of its own that repeats the boot's
 * origin and turn, 176 by 728 and 12 degrees; change one alone and the cuff slides off the boot.
 */
const fur = shades(0xc99a70, 0x82563a, 0x452b20);
/**
 * Boots, belt and the animal in the scene change together through this set. The hind boot's lowest
 * points lie at y 868, and the animal's group has its origin at the same height, which puts both
 * on one ground line.
 */
const bear = shades(0x9a7358, 0x5d3f30, 0x2f1f1c);
/**
 * Used for the skirt and for the binding on the axe. The binding runs from -244 to -166 along the
 * shaft and the inner edges of the blades from -238 to -172, so it covers the joins with 6 units
 * to spare at each end.
 */
const red = shades(0xff9a70, 0xd0482c, 0x84201c);
/**
 * The long tresses are a limb with a joint of their own and use picture coordinates, so the tilt
 * and scale of the head group do not reach them. The fringe and side lock sit inside that group
 * and do follow it.
 */
const hair = shades(0xff9a6c, 0xcc3f24, 0x74181a);
/**
 * The two blade outlines mirror each other across the shaft, x -8 to -112 against 8 to 112 at
 * equal heights. An edit to one needs the same edit in the other with the sign of x flipped; only
 * their shading differs.
 */
const stone = shades(0xf4f8fa, 0xb4c2cc, 0x66788a);
/**
 * The scene repeats the middle tone as a flat 0xf2ad32, so a new honey colour has to be entered
 * there too. The comb's cells are hexagons built from their centres, 22 wide and 25 high: the one
 * at 470, 402 starts at 470, 389 and reaches down to 414. Centres in a row are 30 apart, which
 * leaves 8 units of honey between neighbours, and the middle row is shifted by 15.
 */
const honey = shades(0xffe9a0, 0xf2ad32, 0xb56a16);
/**
 * Shared by the butt of the axe, the tooth on the beads, the belt plate and the bone in the hair.
 * The butt starts at y 80 because the shaft ends at 90, so the two overlap by 10 units.
 */
const bone = shades(0xfffef4, 0xeee6d2, 0xc4b8a2);
/**
 * Each of the three hair shapes passes this as its line option; a new lock needs it too, or its
 * outline will not match the rest.
 */
const HAIR_LINE = '#3a0d10';

/** Each scar has a name. */
const scar = (x: number, y: number, turn: number): Part =>
  at(x, y, { turn }, fine(line('#a04a34', 'M-20 0H20M-12-6V6M-2-6V6M8-6V6', 2.6)));

/**
 * Everything is drawn around the origin and at does the placing, so x and y mark the middle of the
 * body. The wings come first, and their lower ends at y -2 reach into a body that is 28 wide and
 * 18 high. The stripes run from -12 to 12, beyond the body's 9, so they span its full height. A
 * bee at 412, 372 covers x 398 to 426 before it is turned.
 */
const bee = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    patch('#ffffff', `${oval(-2, -11, 6, 9)}${oval(8, -10, 5, 8)}`, 0.85),
    form(honey, oval(0, 0, 14, 9), { ink: 2, shade: 0, on: line('#2a1f26', 'M-3-12V12M5-12V12', 4) }),
  );

/** 蛮山娘 wrestled a bear for its honey. The longest of her scars is called Carelessness, the latest Worth It. */
export const manshanniang: Hero = {
  face: [276, 314],
  idle: swinging(1.2, { arm: -4, y: -2, flow: -3 }, { arm: 6, y: 5, nod: -4, breath: 1, flow: 8 }),
  limbs: [
    {
      name: 'tresses',
      joint: [296, 270],
      draw: form(
        hair,
        '290,256! 330,196 396,180 460,206 516,180! 500,224 536,252! 494,262 520,312! 470,306 486,360! 436,340 430,390! 390,350 350,330 310,320!',
        {
          line: HAIR_LINE,
          shade: 20,
          folds: '330,230 390,214 460,232 / 340,260 400,256 470,284 / 350,290 400,300 440,326',
          shine: '336,210 390,196 440,210 390,210',
        },
      ),
    },
    {
      name: 'hand',
      joint: [132, 240],
      guard: 16,
      draw: at(
        132,
        184,
        { turn: 74 },
        form(wood, 'M-9-250H9L8 90H-8z', { ink: 2.2, shade: 4, folds: 'M-4-120L6-112M-6 30L6 38' }),
        form(stone, 'M-8-238C-40-250-70-262-84-292C-112-236-112-176-84-122C-70-150-40-164-8-172z', {
          shade: 'M-84-292C-64-240-64-180-84-122H0V-292z',
          shadeOpacity: 0.22,
        }),
        form(stone, 'M8-238C40-250 70-262 84-292C112-236 112-176 84-122C70-150 40-164 8-172z', {
          shade: 'M84-292C64-240 64-180 84-122H120V-292z',
          shadeOpacity: 0.34,
        }),
        line('#fffef8', 'M-88-276C-104-230-104-180-88-140M90-270C104-230 104-180 90-142', 2.4),
        form(red, 'M-14-244H14V-166H-14z', {
          ink: 2.2,
          shade: 5,
          folds: 'M-14-230L14-218M-14-210L14-198M-14-190L14-178',
        }),
        form(bone, '-8,80! -20,100 -12,114 0,106 12,114 20,100 8,80!', { ink: 2, shade: 3 }),
        at(0, 0, { scale: 1.14 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [214, 408],
      guard: 48,
      draw: all(
        form(skin, '226,412,82 156,378,78 130,320,68 128,240,50!', {
          shade: 14,
          folds: '190,378 170,380 158,366',
          shine: '150,392 126,350 122,310 136,350',
        }),
        scar(160, 372, 60),
        form(fur, fluffy('104,232 152,230 156,256 152,274 106,276 100,256', 15), { ink: 2.2, shade: 0 }),
      ),
    },
    {
      name: 'hindLeg',
      joint: [330, 590],
      draw: all(
        form(skin, '324,580,106 352,680,92 364,752,66!', { shade: 18, folds: '340,690 354,698 372,690' }),
        scar(364, 650, 20),
        form(bear, '338,740! 396,742! 392,800 398,840 392,868! 318,868! 298,858 306,840 330,826 340,790', {
          shade: 12,
        }),
        form(fur, fluffy('326,736 402,738 408,764 396,776 332,776 322,758', 17), { ink: 2.2, shade: 0 }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [262, 590],
      draw: all(
        form(skin, '272,580,110 184,624,98 168,690,74 176,740,56!', { shade: 18, folds: '150,650 166,662 186,652' }),
        at(
          176,
          728,
          { turn: 12 },
          form(bear, '-32,-20! 30,-20! 26,30 32,62 26,90! -44,90! -66,82 -58,62 -36,50 -28,20', { shade: 12 }),
        ),
        at(
          176,
          728,
          { turn: 12 },
          form(fur, fluffy('-40,-28 38,-26 44,0 32,12 -32,12 -44,-6', 17), { ink: 2.2, shade: 0 }),
        ),
      ),
    },
    {
      name: 'skirt',
      joint: [296, 556],
      draw: all(
        form(
          red,
          '232,548! 206,600 176,640! 214,650 236,690! 262,664 288,716! 318,676 346,712! 364,670 402,676! 386,610 356,548!',
          {
            shade: 16,
            folds: '250,570 234,610 210,640 / 290,570 292,630 288,690 / 330,570 346,620 352,680',
          },
        ),
        form(fur, fluffy('230,544 296,556 358,544 376,590 386,622 340,612 296,626 250,606 196,616 212,580', 22), {
          shade: 12,
          folds: '250,570 244,588 / 300,580 300,598 / 346,570 352,588',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [296, 556],
      draw: all(
        form(
          skin,
          '256,364 258,398 226,410 214,440 236,490 238,550! 352,550! 352,490 368,440 356,408 322,396 318,364',
          {
            shade: '320,360 334,420 326,550 390,550 390,400',
            folds: '292,500 294,530',
          },
        ),
        scar(268, 522, -20),
        form(fur, fluffy('220,420 262,432 312,412 346,392 366,412 366,450 354,492 296,504 238,494 222,452', 22), {
          shade: 14,
          folds: '250,456 262,462 266,474 / 320,446 326,458 324,470',
        }),
        beads('#49b3a6', 288, 384, 44, 42, 8, 10, 170),
        form(bone, '288,420! 278,436 284,460! 298,440 298,422!', { ink: 2, shade: 3 }),
        form(bear, '230,538 270,550 322,550 360,536 362,562 322,576 270,576 230,564', { shade: 7 }),
        form(bone, oval(294, 562, 15, 13), { ink: 2.2, shade: 4 }),
      ),
    },
    {
      name: 'offHand',
      joint: [420, 500],
      draw: all(
        form(honey, '436,476! 428,436 440,400 476,374 514,372 544,396 554,436 546,476! 514,484 470,484', { shade: 12 }),
        ...[
          [470, 402],
          [500, 402],
          [455, 428],
          [485, 428],
          [515, 428],
          [470, 454],
          [500, 454],
          [530, 454],
        ].map(([x, y]) => patch('#a85f14', `M${x} ${y - 13}l11 6v13l-11 6l-11-6v-13z`, 0.75)),
        form(honey, '506,470 526,470 526,510 520,534 512,512', { ink: 2, shade: 2 }),
        at(472, 494, { isMirrored: true, scale: 1.1 }, palm(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [352, 418],
      draw: all(
        form(skin, '344,426,84 382,492,78 424,506,52!', {
          shade: 14,
          folds: '372,460 384,474 400,474',
          shine: '360,408 382,450 384,470 366,444',
        }),
        scar(372, 446, 52),
        form(fur, fluffy('398,482 430,480 436,506 430,530 400,530 392,506', 15), { ink: 2.2, shade: 0 }),
      ),
    },
    {
      name: 'head',
      joint: [288, 378],
      draw: at(
        276,
        314,
        { turn: -4, scale: 1.06 },
        form(bone, '26,-84,10 66,-104,10 84,-112,16', { ink: 2, shade: 2 }),
        faceAt(0, 0, {
          shape: 'heart',
          skin,
          eyes: 'sly',
          iris: ['#6a3a1a', '#e0913a'],
          brows: 'angry',
          browColor: '#8a2a1c',
          nose: 'button',
          mouth: 'laugh',
          marks: ['flame', 'freckles'],
          hasEar: true,
        }),
        form(
          hair,
          '-46,14! -60,-16 -48,-56 -10,-82 40,-76 64,-40 56,12! 46,-6 42,-30! 30,-26 20,-46! 8,-34 -8,-50! -16,-30 -30,-34! -34,-16 -42,-6!',
          {
            line: HAIR_LINE,
            shade: '20,-80 42,-50 42,-20 60,20 76,-80',
            shadeOpacity: 0.3,
            shine: '-44,-34 -34,-56 -2,-70 -22,-54',
            folds: '-8,-52 0,-66 20,-76 / 20,-48 30,-62 40,-70 / -30,-36 -20,-56 6,-74',
          },
        ),
        form(hair, '-52,-2! -62,24 -50,62! -44,34 -42,2!', { line: HAIR_LINE, ink: 2, shade: 0 }),
        cord('#49b3a6', '40,-74 56,-62 62,-40', 8),
      ),
    },
  ],
  scene: all(
    bee(412, 372, -14),
    bee(530, 350, 16),
    line('#b56a16', '430,364 446,350 462,356 / 516,340 500,330', 2, 0.6),
    at(
      474,
      868,
      {},
      form(bear, '-44,0 -50,-50 -34,-92 0,-100 36,-92 50,-50 46,0', { shade: 14 }),
      form(bear, '-28,-80,30 -40,-130,30 -28,-160,26', { shade: 6 }),
      form(bear, '26,-80,30 46,-120,30 44,-150,26', { shade: 6 }),
      form(bear, oval(-28, -138, 13), { ink: 2.2, shade: 0 }),
      form(bear, oval(28, -138, 13), { ink: 2.2, shade: 0 }),
      form(bear, '-40,-104 -30,-138 0,-146 32,-138 42,-104 26,-80 0,-74 -26,-80', { shade: 10 }),
      form(fur, oval(-6, -94, 19, 14), { ink: 2, shade: 0 }),
      patch('#2a1f26', `${oval(-8, -101, 7, 5)}${oval(-24, -116, 4, 5)}${oval(12, -116, 4, 5)}`),
      line('#2a1f26', '-16,-90 -6,-86 4,-90', 2.4),
      form(flat(0xf2ad32), '2,-88 12,-92 16,-80 10,-70 4,-76', { ink: 1.6, shade: 0 }),
      form(fur, '-22,-10 -24,-50 0,-64 24,-50 22,-10 0,0', { ink: 2, shade: 6 }),
    ),
  ),
};
