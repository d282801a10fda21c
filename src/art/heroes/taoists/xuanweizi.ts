/*
 * Builds the Hero record for 玄微子 from three small helpers and hand-drawn outlines. The ice in the
 * hem, the fan, the crown, the beard and the scene all comes from shard; the star pictures come
 * from constellation, which calls star for its points. The limbs are listed from back to front,
 * and here both arms come before the chest, so that the fur on the shoulders covers their upper
 * ends, while the hands come after it. The idle motion is written out in moments: x and nod flip
 * between 1 and -1 every 0.06, settle at 0.3, then one slow breath returns to the empty pose it
 * began with.
 */
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, fine, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { boot, collar, fluffy } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * One tone for the neck, both fists and the face. Each fist is followed by a fur cuff in the same
 * limb, which hides the place where the hand ends and the sleeve begins.
 */
const skin = skins.pale;
/**
 * Skirt, bodice and both arms. In 'skirt' seven icicles are listed before the robe and start at y
 * 792, slightly above its lower edge, so the cloth covers their roots. They are 26 and 40 high by
 * turns, which puts their tips at y 818 and 832. If the hem moves up, their roots come into view.
 */
const robe = shades(0xf0faff, 0x9cc8df, 0x44779c);
/**
 * Cloak, front panel and sash. Cloak and panel carry constellations through their 'on' option, and
 * the pale gold of the stars needs this darkness behind it to be seen. The collar repeats the
 * middle tone as '#2a3a6e', which has to be kept in step by hand.
 */
const night = shades(0x566cab, 0x2a3a6e, 0x131c40);
/**
 * Each outline filled with this set goes through fluffy first, which is what makes it look like
 * fur instead of cloth; the collar is the exception, as it takes the colours alone. The second
 * number given to fluffy goes with the size of the piece: 35 for the edge of the cloak, 20 for
 * shoulders and sleeve, 16 and 15 for the cuffs at the hands.
 */
const fur = shades(0xffffff, 0xf1f1ee, 0xc3cbd8);
/**
 * For the loose hair behind the neck, the lock beside the face and the hair on top. The lock ends
 * at (-46, 70), and the shard after it starts at (-47, 66) with a turn of 180, so a small icicle
 * hangs from its tip down to y 88. Whoever shortens the lock must move the icicle as well.
 */
const hair = shades(0xffffff, 0xdde6f0, 0x96aac4);
/**
 * Read by shard, so one change recolours all the ice. The path in shard sets some numbers side by
 * side and relies on the minus sign to part them: 44 high and 10 wide gives L-10 followed by about
 * -29. The height must therefore be above zero, or the two would run together into one number. The
 * fan calls it in pairs from the outside in, 127.5 high at 45 degrees, 135 at 30, 142.5 at 15, and
 * at last 150 upright, so that the middle piece lies on top.
 */
const ice = shades(0xffffff, 0xbfe6f6, 0x5ea9cf);
/**
 * A set of colours for boot, which draws both feet; the front one as it is, the hind one mirrored.
 * Both stand at y 868, the same line from which the ice in the scene grows. As the name is taken
 * here, the function shoe from the wear module could not be imported beside it without another
 * name.
 */
const shoe = shades(0x5f6fa0, 0x374574, 0x1b2446);
/**
 * Outline of the hair, needed because white hair over pale skin and fur has little contrast of its
 * own. The ice does not use it: shard brings its own blue line.
 */
const HAIR_LINE = '#46557a';

/** A piece of ice that grows from (0, 0), upwards. */
const shard = (high: number, wide: number, turn = 0, x = 0, y = 0): Part =>
  at(
    x,
    y,
    { turn },
    form(ice, `M${-wide * 0.4} 0L${-wide}${-high * 0.66}L0${-high}L${wide}${-high * 0.6}L${wide * 0.4} 0z`, {
      line: '#2f6288',
      ink: 2,
      shade: `M${wide * 0.2} 0V${-high * 1.1}H${wide * 2}V0z`,
      shine: `M${-wide * 0.6}${-high * 0.62}L${-wide * 0.1}${-high * 0.88}L${-wide * 0.2}${-high * 0.3}z`,
    }),
  );

/**
 * Four long points with a notch between each two. The points lie a full size from the middle, the
 * notches 0.3 of it along both axes, which gives the narrow waist. For (180, 780) with size 6 the
 * top is (180, 774), the next notch (181.8, 778.2) and the right point (186, 780). The place is
 * written straight into the path, so a star lies in the coordinates of whatever it is drawn on.
 */
const star = (x: number, y: number, size = 6): Part =>
  patch(
    '#ffe9a8',
    `M${x} ${y - size}L${x + size * 0.3} ${y - size * 0.3}L${x + size} ${y}L${x + size * 0.3} ${y + size * 0.3}L${x} ${y + size}L${x - size * 0.3} ${y + size * 0.3}L${x - size} ${y}L${x - size * 0.3} ${y - size * 0.3}z`,
  );

/**
 * Joins the places in the order given by an open line, then sets a star of size 9 on each, after
 * the line so that it covers the joints. [288, 480] and [280, 520] begin the path M288 480L280
 * 520. At least one place is needed, since an empty call would leave an M without coordinates, and
 * a visible line needs two. To close a figure, repeat its first place at the end.
 */
const constellation = (...stars: readonly (readonly [x: number, y: number])[]): Part =>
  all(
    line('#d9b866', `M${stars.map(place => place.join(' ')).join('L')}`, 1.6, 0.8),
    ...stars.map(([x, y]) => star(x, y, 9)),
  );

/** 玄微子 read in the stars on which night he would freeze. He came prepared: in furs, with a hand-warmer, and as the master of all ice. */
export const xuanweizi: Hero = {
  face: [286, 184],
  isPale: true,
  // Shivers, and pretends that he did not.
  idle: {
    moments: [
      [0, {}],
      [0.06, { x: 1, nod: 1 }],
      [0.12, { x: -1, nod: -1 }],
      [0.18, { x: 1, nod: 1 }],
      [0.24, { x: -1, nod: -1 }],
      [0.3, {}],
      [1.6, { breath: 1, arm: 4, nod: -2, flow: 2 }],
      [2.9, {}],
    ],
  },
  limbs: [
    {
      name: 'back',
      joint: [288, 290],
      draw: all(
        form(
          night,
          '226,282 176,340 138,450 104,590 78,720 62,808! 110,834 150,822 200,842 260,832 330,846 400,830 450,842 512,806! 486,700 456,570 426,440 396,340 350,282',
          {
            shade: '396,300 430,460 450,640 440,860 530,860 530,300',
            folds: '166,440 146,560 128,700 / 420,500 440,620 452,760',
            on: all(
              constellation([448, 770], [424, 730], [436, 680], [412, 640], [428, 590], [404, 540], [440, 520]),
              constellation([112, 780], [150, 740], [130, 690], [172, 650], [150, 590]),
              star(180, 780, 6),
              star(90, 740, 5),
              star(470, 700, 5),
              star(396, 790, 7),
              star(180, 540, 5),
            ),
          },
        ),
        form(
          fur,
          fluffy(
            '182,320 200,330 160,450 124,600 98,730 88,812 200,824 330,830 440,824 484,804 464,700 432,560 400,420 372,330 392,320 430,430 464,570 492,700 518,816 450,850 330,856 200,852 110,846 54,820 72,710 104,580 138,440',
            35,
          ),
          {
            shade: '380,300! 470,600! 470,840! 200,840! 200,900! 560,900! 560,300!',
            ink: 2.2,
          },
        ),
      ),
    },
    {
      name: 'tresses',
      joint: [290, 200],
      draw: form(hair, '240,150 226,220 218,290 240,320 340,320 360,290 346,220 338,150', {
        line: HAIR_LINE,
        shade: '250,180 290,260 330,180 360,330 220,330',
      }),
    },
    { name: 'hindLeg', joint: [330, 640], draw: at(338, 868, { isMirrored: true }, boot(shoe)) },
    { name: 'frontLeg', joint: [240, 640], draw: at(238, 868, {}, boot(shoe)) },
    {
      name: 'skirt',
      joint: [288, 440],
      draw: all(
        ...[214, 238, 264, 292, 320, 346, 368].map((x, index) => shard(index % 2 ? 40 : 26, 8, 180, x, 792)),
        form(
          robe,
          '238,434 230,520 216,640 202,796! 230,806 262,794 296,808 330,796 378,804! 366,640 350,520 338,434',
          {
            hem: '202,796! 230,806 262,794 296,808 330,796 378,804!',
            hemColor: '#ffffff',
            hemWidth: 16,
            shade: '320,440 340,600 340,820 400,820 380,440',
            shine: '232,540 222,640 214,740 230,640',
            folds: '246,460 240,560 228,700 / 256,470 254,600 246,760 / 328,470 340,590 346,740',
          },
        ),
        form(night, '270,440! 266,560 262,690! 290,722! 316,690! 312,560 306,440!', {
          hem: '268,440! 264,560 262,690! 290,722! 316,690! 314,560 308,440!',
          hemWidth: 7,
          on: constellation([288, 480], [280, 520], [298, 556], [282, 596], [290, 640]),
        }),
      ),
    },
    {
      name: 'offArm',
      joint: [356, 318],
      draw: form(robe, '330,290 388,306 430,364 452,430 440,476 400,480 368,440 352,400! 372,352! 362,342 330,350', {
        shade: 18,
        folds: '376,330 404,370 424,410 / 392,392 420,414 444,412 / 384,412 404,436 430,446',
        shine: '360,304 400,330 424,376 396,344',
      }),
    },
    {
      name: 'arm',
      joint: [226, 318],
      draw: all(
        form(flat(0x1b2750), '186,412 160,460 146,540 152,596! 180,520 194,440', { shade: 0 }),
        form(robe, '250,290 206,306 190,340 182,378! 190,440 180,520 152,600! 200,604 240,550 262,470 270,390', {
          shade: '256,360 226,450 208,530 160,610 240,600 280,400',
          shine: '214,312 200,336 194,366 210,340',
          folds: '238,340 214,376 200,390 / 242,380 224,430 212,460 / 236,430 218,490 196,550',
        }),
        form(fur, fluffy('176,372 196,380 206,440 194,524 160,606 142,596 172,520 184,440', 20), {
          ink: 2.2,
          shade: 6,
        }),
      ),
    },
    {
      name: 'chest',
      joint: [288, 440],
      draw: all(
        form(skin, '262,234 264,262 252,282 288,322! 326,282 312,262 312,230', {
          ink: 2,
          shade: 'M250 226H322V264C304 284 276 286 252 262z',
          shadeOpacity: 0.34,
        }),
        form(robe, '232,284 214,320 226,380 234,446! 342,446! 350,380 364,320 342,284 288,330!', {
          shade: '322,290 336,380 310,450 370,450 370,290',
          folds: '240,390 246,410 248,430',
        }),
        at(288, 304, { scale: 0.92 }, collar(fur, '#2a3a6e', 140)),
        form(night, '232,426 262,436 312,436 344,426 346,462 312,472 262,472 230,462', {
          hem: '232,430 262,440 312,440 344,430 / 230,458 262,468 312,468 346,458',
          hemWidth: 3.4,
        }),
        form(
          fur,
          fluffy(
            '246,246 260,284 288,314 314,284 330,244 370,262 402,300 404,350 356,364 316,352 286,370 254,352 220,364 174,350 178,300 208,264',
            20,
          ),
          {
            shade: 10,
            folds:
              '204,300 214,306 220,316 / 372,300 360,306 354,318 / 246,324 254,326 260,334 / 322,326 330,322 336,326',
          },
        ),
      ),
    },
    {
      name: 'offHand',
      joint: [358, 384],
      draw: all(
        glow(0xffb066, 292, 462, 70),
        cord('#c9572f', '294,388 290,410 292,432', 3),
        form(gold, oval(292, 464, 33, 30), {
          shade: 12,
          shine: '268,460 274,446 288,438 276,452',
          on: all(
            patch('#7a2f18', '266,452 292,446 318,452 316,470 292,476 268,470'),
            patch('#ff9a3c', '270,456 280,450 290,458 300,450 312,456 310,468 292,472 274,468'),
            line('#94601f', 'M276 440V480M292 440V480M308 440V480', 4),
          ),
        }),
        at(302, 372, { scale: 1.12 }, fist(skin)),
        form(fur, fluffy('350,352 370,348 382,376 374,414 352,412 344,380', 16), { ink: 2.2, shade: 6 }),
      ),
    },
    {
      name: 'hand',
      joint: [184, 398],
      guard: 12,
      draw: all(
        at(
          124,
          384,
          { turn: -12 },
          ...[-45, 45, -30, 30, -15, 15, 0].map(turn => shard(150 - Math.abs(turn) * 0.5, 19, turn, 0, -34)),
          form(gold, 'M-22-44C-8-58 8-58 22-44L10-20H-10z', { ink: 2, shade: 5 }),
          form(shades(0x6a5a8a, 0x3c3560, 0x1f1b38), 'M-6-24H6V56H-6z', { ink: 2, shade: 4 }),
          fine(line('#c9572f', 'M0 56C-6 66 6 74 0 90', 3.4)),
        ),
        at(124, 386, { scale: 1.1 }, fist(skin)),
        form(fur, fluffy('176,374 194,372 204,398 196,428 176,426 168,400', 15), { ink: 2.2, shade: 6 }),
      ),
    },
    {
      name: 'head',
      joint: [290, 246],
      draw: at(
        286,
        184,
        { turn: 5 },
        shard(44, 10, -24, -14, -88),
        shard(44, 10, 24, 16, -88),
        shard(62, 12, 0, 1, -88),
        form(gold, 'M-30-94C-12-100 14-100 32-94L28-68C12-76-10-76-26-68z', { ink: 2, shade: 5 }),
        faceAt(0, 0, {
          shape: 'long',
          skin,
          eyes: 'drowsy',
          iris: ['#2f5f8e', '#8fc8ea'],
          brows: 'straight',
          browColor: '#66769a',
          nose: 'long',
          mouth: 'thin',
          marks: ['drop'],
          hasEar: true,
        }),
        patch('#e2685c', oval(-16, 25, 8, 7), 0.45),
        form(hair, '-46,-14,8 -54,14,14 -52,46,12 -46,70,0', { line: HAIR_LINE, ink: 2, shade: 0 }),
        shard(22, 5, 180, -47, 66),
        form(hair, '-44,4! -54,-26 -42,-62 0,-79 42,-62 56,-26 50,8! 44,-8 40,-28 22,-47 -6,-52 -30,-43 -41,-22!', {
          line: HAIR_LINE,
          shade: '24,-80 40,-44 44,20 70,20 70,-80',
          shadeOpacity: 0.2,
          folds: '-32,-44 -26,-58 -12,-70 / -6,-53 -4,-64 0,-74 / 22,-48 20,-60 10,-72 / 40,-30 38,-46 24,-66',
        }),
      ),
    },
  ],
  scene: all(
    shard(90, 20, 14, 452, 868),
    shard(130, 24, -4, 420, 868),
    shard(70, 18, -22, 396, 868),
    shard(60, 16, -14, 128, 868),
    shard(84, 18, 8, 150, 868),
    line('#ffffff', '214,214 196,206 182,214 170,204 / 206,232 190,230 178,238', 5, 0.8),
  ),
};
