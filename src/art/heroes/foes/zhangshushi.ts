/*
 * Draws a librarian as a `Hero`, floating before a book taller than she is. The book and the head
 * are made by functions with a flag, once for `draw` and once for `hurt`, and the object at the
 * end calls them as the module loads, so what they use has to be defined above it. The book is the
 * first limb and lies behind everything else; the sleeves follow the hands and cover the wrists.
 * The scene adds four rings as outlines, in the coordinates of the whole picture.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { jade, red } from '../../ink/stuffs';
import { collar, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, type Shades, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * The face, the throat, the open palm and the fist around the brush take it, so they stay alike.
 */
const skin = skins.ghost;
/**
 * Bodice, sleeves and the two side panels of the skirt. The panels are drawn after the long `veil`
 * layer, so they part over it and leave it showing in the middle and below.
 */
const robe = shades(0x86c8c4, 0x2f7c84, 0x10404e);
/**
 * The under-layer of the skirt and the collar. Its darkest tone is repeated as '#7fb0b4' for the
 * hem, and that hem follows the lower outline from 96,800 to 350,820 point for point.
 */
const veil = shades(0xeefaf6, 0xbfe0dc, 0x7fb0b4);
/**
 * Four forms use it, three loose strands and the hair around the face. The brows copy its middle
 * tone as '#2c5a58', since the face takes a plain colour there.
 */
const hair = shades(0x6c9a92, 0x2c5a58, 0x122e34);
/**
 * For the front of the big book only. The hem on it is a frame about 12 inside the edge, and its
 * last point repeats the first, 244,172, to close the loop.
 */
const cover = shades(0x7a86c0, 0x3a447c, 0x191f44);
/**
 * The pages of the big book, the open sheets in her hand and the tip of the brush. The pages reach
 * further right than the cover, to 544 against 522, and that strip is what shows of them.
 */
const paper = shades(0xfffef6, 0xf0ead6, 0xc2b896);
/**
 * A line darker than the hair itself, given to all four hair forms so that the strands stay
 * distinct where they cross.
 */
const HAIR_LINE = '#0e2226';

/** Whoever kept a book too long now keeps its place. */
const reader = (x: number, color: Shades, turn: number): Part =>
  at(
    x,
    150,
    { turn },
    form(color, '-21,-96! 21,-96! 21,60! -21,60!', { ink: 2.2, shade: 6 }),
    patch('#f7e0cc', oval(0, -62, 15, 17)),
    line('#2a1f26', oval(0, -62, 15, 17), 2.2),
    line('#2a1f26', 'M-8-64h4M5-64h4M-5-52q5-5 10 0', 2.6),
    patch('#2f2a36', 'M-16-64C-16-84 16-84 16-64C8-74-8-74-16-64z'),
  );

/**
 * The three readers come first, so pages and cover hide their lower parts. Each is placed at y =
 * 150 and reaches from 54 to 210, while the cover starts between y = 160 and 140; head and
 * shoulders stick out like bookmarks. Closed, the strap is one line drawn twice, 15 wide in brown
 * and 8 wide in gold, which gives it a dark border, and the lock is laid over it with the keyhole
 * last. Open, strap and lock give way to one cord hanging loose; cover, readers and the three gold
 * bands stay as they are.
 */
const book = (isOpen: boolean): Part =>
  all(
    reader(330, red, -6),
    reader(392, jade, 3),
    reader(452, gold, 9),
    form(paper, '250,168! 520,150! 544,820! 262,836!', { shade: 8, folds: '528,170 536,800 / 518,170 526,806' }),
    form(cover, '232,160! 500,140! 522,826! 246,846!', {
      shade: 26,
      hem: '244,172! 488,154! 508,814! 258,832! 244,172!',
      hemWidth: 7,
    }),
    ...[260, 480, 700].map(y => form(gold, `M238 ${y}L296 ${y - 4}V${y + 30}L240 ${y + 34}z`, { ink: 2.2, shade: 4 })),
    isOpen
      ? cord('#dfa944', '500,560 470,620 490,690 456,760', 11)
      : all(
          line('#94601f', '236,560 330,600 430,600 516,552', 15),
          line('#dfa944', '236,560 330,600 430,600 516,552', 8),
          form(gold, 'M436 590h56v58h-56z', { shade: 7 }),
          line('#94601f', 'M448 590v-16a16 16 0 0 1 32 0v16', 9),
          patch('#5a3a1a', 'M464 610a7 7 0 0 1 4 13l3 14h-14l3-14a7 7 0 0 1 4-13z'),
        ),
  );

/**
 * Placed at 232,282, just above the `face` point at 232,284, so shift both together. The strands
 * come before the face and stream out behind it; the fringe, the gold band and the spectacles come
 * after. The spectacles are a single path, and its numbers depend on each other: the right lens
 * starts at 15 - 14 = 1 and the left one ends at -26 + 12 = -14, so the bridge runs from 1 back by
 * 15, and the side piece starts at 15 + 14 = 29. Move a lens and those must change too. Hurt
 * changes only eyes, brows and mouth.
 */
const head = (isHurt: boolean): Part =>
  at(
    232,
    282,
    { scale: 1.18, turn: -4 },
    form(hair, '-18,-60,26 -46,-120,34 -12,-170,30 34,-150,28 22,-104,24', { line: HAIR_LINE, shade: 8 }),
    form(hair, '24,-60,34 76,-110,44 130,-96,36 160,-140,30 196,-150,0', {
      line: HAIR_LINE,
      shade: 10,
      folds: '50,-86 90,-104 130,-110',
    }),
    form(hair, '40,-30,30 96,-46,36 142,-20,30 190,-40,0', { line: HAIR_LINE, shade: 8 }),
    faceAt(0, 0, {
      shape: 'slender',
      skin,
      eyes: isHurt ? 'round' : 'stern',
      iris: ['#1e4a50', '#5fb0a8'],
      brows: isHurt ? 'worried' : 'proud',
      browColor: '#2c5a58',
      nose: 'small',
      mouth: isHurt ? 'grin' : 'thin',
      marks: ['drop'],
      blush: 0.3,
      hasEar: true,
    }),
    form(
      hair,
      '-44,14! -56,-16 -48,-54 -8,-76 36,-72 58,-44 60,-10 54,22! 46,4 42,-20 22,-40 -8,-54! -26,-38 -40,-18!',
      {
        line: HAIR_LINE,
        shade: '22,-80 44,-46 44,40 80,40 76,-80',
        folds: '-8,-52 -6,-64 / 20,-40 22,-60 8,-72',
      },
    ),
    form(gold, '-26,-66 2,-76 32,-66 30,-54 2,-62 -24,-54', { ink: 2, shade: 3 }),
    form(shades(0xf4fbfc, 0x8fd0d8, 0x3f8a98), oval(2, -68, 7), { ink: 2, shade: 0 }),
    // She reads what is small with them, and looks over them at whoever is late.
    line('#94601f', `${oval(15, 22, 14, 11)}${oval(-26, 22, 12, 10)}M1 20h-15M29 18L52 8`, 3),
  );

/** 掌书使 lends books below a lake: hold your breath. Who brings them back late stays, between the pages where he stopped. */
export const zhangshushi: Hero = {
  face: [232, 284],
  idle: swinging(3.2, { y: 4, flow: -5, offArm: -3 }, { y: 14, flow: 6, nod: -3, offArm: 5, breath: 1 }),
  limbs: [
    { name: 'back', joint: [390, 840], draw: book(false), hurt: book(true) },
    {
      name: 'skirt',
      joint: [240, 520],
      draw: all(
        form(
          veil,
          '196,510! 166,600 120,680 90,740 96,800! 150,780 190,800 220,850! 256,800 310,790 350,820! 352,740 320,640 290,510!',
          {
            hem: '96,800! 150,780 190,800 220,850! 256,800 310,790 350,820!',
            hemColor: '#7fb0b4',
            hemWidth: 10,
            shade: '256,510 290,640 290,860 380,860 340,600',
            folds: '200,600 170,700 160,760 / 240,620 230,720 226,800 / 276,620 300,700 310,760',
          },
        ),
        form(robe, '190,504! 150,600 92,680 46,716! 76,740 116,740 140,720! 190,640 226,560 244,504!', {
          hem: '46,716! 76,740 116,740 140,720!',
          shade: 14,
          folds: '190,560 150,640 100,700',
        }),
        form(robe, '236,504! 270,600 320,690 376,752! 400,720 400,680! 350,620 310,560 292,504!', {
          hem: '376,752! 400,720 400,680!',
          shade: 12,
          folds: '264,550 310,640 364,710',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [240, 516],
      draw: all(
        throat(skin, 240, 396),
        form(robe, '206,382 174,402 174,450 190,486 192,520! 292,520! 296,486 312,446 306,402 270,380 240,440!', {
          shade: '272,390 284,460 270,530 330,530 330,410',
          folds: '192,490 208,504 / 292,480 280,500',
        }),
        at(240, 396, {}, collar(veil, '#dfa944', 132)),
        form(gold, '184,496 240,510 300,494 300,524 240,540 186,526', { shade: 6 }),
      ),
    },
    {
      name: 'offHand',
      joint: [352, 526],
      draw: all(
        form(paper, '232,452! 268,462 300,456! 332,444 364,450! 368,500! 336,496 302,508! 268,514 236,504!', {
          shade: 6,
          ink: 2.2,
          folds: '244,470 290,474 / 246,484 290,488 / 312,468 354,462 / 312,482 354,476',
        }),
        at(304, 516, { scale: 1.02 }, palm(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [294, 414],
      draw: form(robe, '272,382 314,394 348,440 380,500 394,560 372,640! 330,620 310,570 336,504! 310,480 284,440', {
        hem: '372,640! 330,620 310,570 336,504!',
        shade: 16,
        folds: '312,430 346,480 356,520 / 356,500 366,560 356,600',
      }),
    },
    {
      name: 'hand',
      joint: [126, 452],
      draw: all(
        at(
          72,
          440,
          { turn: -10 },
          form(jade, 'M-6-130H6V60H-6z', { ink: 2.2, shade: 3 }),
          form(gold, 'M-10-140H10V-122H-10z', { ink: 2.2, shade: 3 }),
          form(paper, '-10,-140! -20,-166 -12,-190 2,-222! 14,-190 20,-166 10,-140!', {
            ink: 2.2,
            shade: 5,
            on: patch('#c23a2b', '-40,-176! -10,-164 10,-180 40,-166! 40,-240! -40,-240!'),
          }),
        ),
        at(72, 440, { scale: 1.04 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [186, 414],
      draw: form(robe, '208,382 172,394 150,430 122,430 104,436! 80,500 92,560 130,610! 170,580 196,520 212,450', {
        hem: '104,436! 80,500 92,560 130,610!',
        shade: 16,
        folds: '180,420 156,462 130,474 / 184,470 156,520 130,530',
      }),
    },
    { name: 'head', joint: [238, 354], draw: head(false), hurt: head(true) },
  ],
  scene: line('#bfe6ea', `${oval(60, 250, 12)}${oval(86, 210, 7)}${oval(50, 176, 16)}${oval(150, 90, 9)}`, 4, 0.9),
};
