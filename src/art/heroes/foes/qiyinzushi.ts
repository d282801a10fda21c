/*
 * Draws a seated player with a game board as a `Hero`, with the two colours of the stones carried
 * through the whole figure. Palettes and drawing functions come first because the exported object
 * uses them as the module loads. The board is the limb named 'frontLeg': it follows the skirt and
 * chest in the list, so it lies in front of them, while the hands and sleeves come later and lie
 * over it. Board and head each have a resting and a hurt drawing made by one function with a flag.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { laid, spell } from '../../ink/hands';
import { all, at, form, line, type Part } from '../../ink/marks';
import { red } from '../../ink/stuffs';
import { collar, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.pale;
/**
 * Its middle tone is copied as '#e9e8ea' into the hems of the dark half of the skirt and the dark
 * sleeve, so each side is edged with the other's colour.
 */
const light = shades(0xffffff, 0xe9e8ea, 0xa6a6b8);
/**
 * Copied in the same way as '#343244' into the hems on the light side. The two halves of skirt and
 * chest share their middle edge, for instance 340,560 then 344,680 then 340,806 in the skirt; move
 * it in both outlines or a gap opens.
 */
const dark = shades(0x6c6a80, 0x343244, 0x16141f);
/**
 * Used by the hair behind the face, the hair over the brow and the beard, which are three separate
 * forms and match only because they share this and `HAIR_LINE`.
 */
const hair = shades(0xffffff, 0xeceef2, 0xb0b4c4);
/**
 * The front edge and the top of the board are separate forms that meet at about y = 10 to 12, and
 * both lie inside the group that tilts.
 */
const wood = shades(0xf4cc8c, 0xd0944c, 0x8a5424);
/**
 * The legs of the table stand outside the tilted group, so they stay upright with their feet at y
 * = 868 while the top tips over.
 */
const leg = shades(0xc08050, 0x7c4826, 0x432414);
const HAIR_LINE = '#6c7084';

/**
 * Half as high as it is wide, so a stone looks flat on a board seen at a slant: 21 gives 10.5, and
 * the 15 used for the bowl gives 7.5. The position is relative to the group around it. On the
 * board, whose origin is 246,650, a stone at 28,-46 lands at 274,604 while the board is level. The
 * nine resting stones lie between y = -46 and -2, on the top; four of the five upset ones are
 * above its far edge at -84, and the fifth, at x = -250, is off its left side.
 */
const stone = (x: number, y: number, color: typeof dark, wide = 21): Part =>
  form(color, oval(x, y, wide, wide * 0.5), { ink: 2.2, shade: 0 });

/** The last game has been open for three hundred years. */
const board = (isUpset: boolean): Part =>
  at(
    0,
    0,
    {},
    form(leg, '70,690! 120,690! 110,868! 78,868!', { shade: 6 }),
    form(leg, '370,690! 420,690! 414,868! 380,868!', { shade: 6 }),
    at(
      246,
      650,
      { turn: isUpset ? -13 : 0 },
      form(wood, '-216,10! 216,10! 214,62! -214,62!', { shade: 10 }),
      form(wood, '-160,-84! 160,-84! 220,12! -220,12!', {
        shade: 0,
        on: line(
          '#6a3c18',
          'M-172-66H172M-184-46H184M-196-24H196M-208-2H208M-120-84L-166 12M-72-84L-100 12M-24-84L-34 12M24-84L34 12M72-84L100 12M120-84L166 12',
          2.6,
          0.8,
        ),
      }),
      ...(isUpset
        ? [
            stone(-250, -60, dark),
            stone(-190, -130, light),
            stone(-60, -150, dark),
            stone(60, -120, light),
            stone(190, -110, dark),
          ]
        : [
            stone(-128, -46, dark),
            stone(-80, -46, light),
            stone(-32, -24, dark),
            stone(-86, -24, dark),
            stone(28, -46, light),
            stone(30, -24, light),
            stone(84, -4, dark),
            stone(-146, -2, light),
            stone(88, -46, dark),
          ]),
    ),
  );

/**
 * Drawn around 0,0 and placed at 326,282, close to the `face` point of the hero at 326,284, so
 * move both together. The order matters: long hair, face, hair over the brow, bowl, rim, and the
 * two stones last so that they show above the rim. The index picks their colour: 0 is falsy and
 * gives `dark`, 1 gives `light`. When hurt, the turn goes from -8 to 6 and carries bowl and stones
 * along; eyes, brows and mouth change too.
 */
const head = (isHurt: boolean): Part =>
  at(
    326,
    282,
    { scale: 1.26, turn: isHurt ? 6 : -8 },
    form(hair, '42,-40 66,-20 74,30 62,80 84,140! 50,120 40,60', {
      line: HAIR_LINE,
      shade: 8,
      folds: '56,0 60,50 60,100',
    }),
    faceAt(0, 0, {
      shape: 'gaunt',
      skin,
      eyes: isHurt ? 'wide' : 'fierce',
      iris: ['#7a2a1c', '#e08a4c'],
      brows: isHurt ? 'worried' : 'angry',
      browColor: '#d4d8e2',
      nose: 'hooked',
      mouth: isHurt ? 'shout' : 'frown',
      age: 'old',
      hasEar: true,
      blush: 0.3,
    }),
    form(hair, '-46,-2! -58,-26 -46,-60 -4,-76 40,-68 60,-36 56,8! 46,-16 26,-38 -4,-46 -30,-36!', {
      line: HAIR_LINE,
      shade: 0,
      folds: '-4,-48 -8,-62 / 26,-40 20,-56',
    }),
    // The bowl that the stones came in.
    form(dark, '-44,-58! -50,-84 -34,-108 40,-108 56,-84 50,-54! 4,-68', {
      shade: 10,
      shine: '-38,-70 -36,-90 -22,-98 -28,-78',
    }),
    form(gold, oval(3, -108, 38, 8), { ink: 2.2, shade: 0 }),
    ...[
      [-14, -112],
      [14, -114],
    ].map(([x, y], index) => stone(x, y, index ? light : dark, 15)),
  );

/**
 * This one is in the coordinates of the whole figure, not those of the head, so it neither scales
 * nor tilts with it and hangs the same in both states. It is listed before the head, whose chin
 * therefore covers its upper edge near y = 318 to 350. The hurt drawing has to name it again,
 * because that drawing is complete in itself.
 */
const beard: Part = form(
  hair,
  '284,318! 262,360 240,430 226,510 200,570 150,600! 210,606 250,590! 240,630 210,664! 280,640 320,580 350,500 370,420 372,350 368,316! 350,350 322,352 300,346',
  { line: HAIR_LINE, shade: 14, folds: '300,370 276,460 250,540 / 330,370 316,460 290,560 / 352,370 346,440 330,500' },
);

/** 棋瘾祖师 founded the school, and stayed at the board when he died. Beat him, and you may leave. */
export const qiyinzushi: Hero = {
  face: [326, 284],
  idle: swinging(3, { arm: 0, nod: 2 }, { arm: 9, nod: -3, breath: 1 }),
  limbs: [
    {
      name: 'back',
      joint: [340, 420],
      draw: all(
        form(dark, oval(180, 230, 142), { shade: 22, shine: oval(120, 160, 30, 20) }),
        form(light, oval(430, 300, 124), { shade: 18, shine: oval(390, 240, 24, 16) }),
      ),
    },
    {
      name: 'skirt',
      joint: [340, 866],
      draw: all(
        form(red, '220,868! 216,812 260,796 460,796 520,812 524,868!', { shade: 10, hem: '220,814 370,800 520,814' }),
        form(dark, '240,560! 200,680 190,800! 260,826 340,806! 344,680 340,560!', {
          hem: '190,800! 260,826 340,806!',
          hemColor: '#e9e8ea',
          hemWidth: 10,
          shade: 0,
          folds: '250,640 236,720 232,780',
        }),
        form(light, '340,560! 344,680 340,806! 430,828 520,800! 500,680 450,560!', {
          hem: '340,806! 430,828 520,800!',
          hemColor: '#343244',
          hemWidth: 10,
          shade: 18,
          folds: '420,640 450,720 462,780',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [340, 590],
      draw: all(
        throat(skin, 334, 404, 1.1),
        form(dark, '292,388 250,406 238,480 244,594! 342,594! 340,460!', {
          shade: 0,
          folds: '250,520 268,550 290,562',
        }),
        form(light, '372,384 420,404 444,480 446,594! 342,594! 340,460!', {
          shade: 16,
          folds: '440,520 420,552 396,566',
        }),
        at(336, 404, { scale: 1.05 }, collar(light, '#dfa944', 150)),
      ),
    },
    { name: 'frontLeg', joint: [246, 866], draw: board(false), hurt: board(true) },
    {
      name: 'offHand',
      joint: [440, 590],
      draw: at(424, 622, { scale: 1.06, turn: 8 }, laid(skin)),
    },
    {
      name: 'offArm',
      joint: [404, 420],
      draw: form(light, '382,386 428,406 462,470 484,540 470,600! 430,616 396,594! 400,520 392,450', {
        hem: '470,600! 430,616 396,594!',
        hemColor: '#343244',
        hemWidth: 12,
        shade: 16,
        folds: '420,450 444,510 450,560 / 412,500 424,550',
      }),
    },
    {
      name: 'hand',
      joint: [146, 448],
      draw: all(
        at(136, 452, { turn: 186, scale: 1.14 }, spell(skin)),
        form(light, oval(140, 540, 24, 12), { ink: 2.2, shade: 4 }),
      ),
    },
    {
      name: 'arm',
      joint: [272, 420],
      draw: form(
        dark,
        '296,388 246,400 190,410 130,410 104,436! 110,480 150,500 172,482! 196,560 240,560 274,500 290,440',
        {
          hem: '104,436! 110,480 150,500 172,482!',
          hemColor: '#e9e8ea',
          hemWidth: 10,
          shade: 14,
          folds: '240,420 200,440 160,446 / 256,450 226,480 200,486',
        },
      ),
    },
    { name: 'head', joint: [330, 368], draw: all(beard, head(false)), hurt: all(beard, head(true)) },
  ],
};
