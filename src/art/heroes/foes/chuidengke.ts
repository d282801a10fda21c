/*
 * Draws a pale, white-haired man with a fan before a bent rod on which nine lamps hang, and
 * exports him as a Hero. Mind the flag: lamps takes areLit, so draw gets lamps(false), with the
 * lamps out, and hurt gets lamps(true), with them burning. Lamps and head differ between the
 * states; the other limbs have one drawing. The limb list goes from back to front: loose hair
 * first, then the rod, the legs and the robe, and each hand ahead of its sleeve, so that the cuff
 * covers the wrist.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, form, glow, line, type Part, patch } from '../../ink/marks';
import { collar, shoe, throat } from '../../ink/wear';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.pale;
const robe = shades(0xfdfbf6, 0xdcdcdc, 0x8f93a4);
/**
 * The middle tone is typed again as '#4c566a' for the painted strip on the fan, which does not
 * follow a change made here.
 */
const coat = shades(0x8e98aa, 0x4c566a, 0x212836);
const linen = shades(0xffffff, 0xf3efe8, 0xc4c2cc);
const hair = shades(0xffffff, 0xdfe2e8, 0x9aa0b2);
/**
 * The dark tone is repeated as '#35221c' in the strings of the lamps, so rod and strings match
 * only while both are kept equal.
 */
const pole = shades(0xb08a70, 0x6a4a3c, 0x35221c);
/**
 * Serves both the body of a lamp that is out and the lower part of the fan, so a change for one
 * alters the other.
 */
const dark = shades(0x6a6876, 0x3a3846, 0x1c1a26);
/**
 * Takes the place of dark in the same lamp outline when the lamp burns.
 */
const lit = shades(0xfff6cc, 0xffcf6a, 0xe0843a);
const paper = shades(0xfffef8, 0xf2ece0, 0xc4baa8);
/**
 * Outline colour for the three pale hair shapes: knot, front hair and tresses. They are spread
 * over two limbs and have to look like one head of hair.
 */
const HAIR_LINE = '#6b6e80';

/**
 * The point x, y lies inside the body, which reaches from 16 above it to 34 below; the string
 * starts 60 above. A burning lamp gets a glow, laid down before the body so that it shines from
 * behind. One that is out gets a wisp instead, two curves of 24 each, climbing from 34 above to 82
 * above. In lamps the rod is drawn last and crosses the strings near their tops: the lamp at 234,
 * 84 has its string begin at y 24, and the rod passes 226, 34. Move a lamp and it leaves the rod.
 */
const lamp = (x: number, y: number, isLit: boolean): Part =>
  at(
    x,
    y,
    {},
    line('#35221c', 'M0-60V-22', 3),
    isLit ? glow(0xffc860, 0, 8, 42) : line('#f4f2f2', 'M2-34q-13-12 0-24q12-10-2-24', 3.5, 0.75),
    form(isLit ? lit : dark, '-11,-16! -24,-2 -24,20 -11,34! 11,34! 24,20 24,-2 11,-16!', { ink: 2.2, shade: 0 }),
    form(gold, 'M-13-24H13V-14H-13zM-12 33H12V40H-12z', { ink: 2, shade: 0 }),
  );

/** All nine of the road, on one bent rod; he lit them himself. */
const lamps = (areLit: boolean): Part =>
  all(
    ...[
      [32, 500],
      [30, 366],
      [68, 246],
      [142, 142],
      [234, 84],
      [360, 88],
      [456, 154],
      [522, 262],
      [534, 388],
    ].map(([x, y]) => lamp(x, y, areLit)),
    form(
      pole,
      '290,420,15 470,470,15 550,400,14 546,270,13 470,110,12 366,34,11 290,16,10 226,34,10 136,92,10 58,200,9 22,320,8 32,450,6',
      { ink: 2.2, shade: 4 },
    ),
  );

/**
 * A constant, as it looks the same in both states. Its origin is where the ribs meet, and the hand
 * limb puts fan and fist at the same 112, 458, the fist last, so the grip covers the pivot. The
 * painted strip runs from -130 to 130 while the paper stops at -118 and 114, so it counts on form
 * trimming what is given as on. The red disc is one arc of radius 9 that ends .1 beside its start:
 * SVG drops an arc whose ends coincide, so a plain 0 there would draw nothing.
 */
const fan: Part = all(
  form(paper, '0,8! -118,-92 -82,-146 -4,-170 76,-148 114,-94!', {
    shade: 0,
    folds: '0,0 -84,-138 / 0,0 -44,-158 / 0,0 -4,-164 / 0,0 38,-158 / 0,0 78,-140',
    on: all(
      patch('#4c566a', '-130,-70! -80,-112 -56,-84 -28,-130 4,-90 30,-110 60,-78 130,-100! 90,-40! -90,-40!', 0.55),
      patch('#c2483a', 'M40-138a9 9 0 1 0 .1 0z'),
    ),
  }),
  form(dark, '0,14! -56,-38 -40,-62 0,-74 38,-62 54,-38!', {
    ink: 2.2,
    shade: 0,
    folds: '0,4 -26,-64 / 0,4 0,-70 / 0,4 26,-64',
  }),
);

/**
 * Both states share the position, which is also the hero's face point, 290 and 212, but the turn
 * goes from -3 to 3, so the head tips by 6 degrees about that point. The knot comes before the
 * face and the front hair after it, which lets the hairline lie over the forehead. The dark band
 * comes last, since it has to wrap the foot of the knot. Even at rest the brows are the worried
 * ones; the hurt drawing arches them.
 */
const head = (isHurt: boolean): Part =>
  at(
    290,
    212,
    { scale: 1.14, turn: isHurt ? 3 : -3 },
    form(hair, '-6,-66 -20,-88 -6,-106 16,-104 26,-86 18,-66', { line: HAIR_LINE, shade: 6 }),
    form(coat, '20,-78! 60,-84 92,-66 118,-76! 100,-50 66,-56 20,-66!', { ink: 2.2, shade: 4 }),
    faceAt(0, 0, {
      shape: 'slender',
      skin,
      eyes: isHurt ? 'wide' : 'drowsy',
      iris: ['#4a4456', '#a09ab0'],
      brows: isHurt ? 'arched' : 'worried',
      browColor: '#a4a8b8',
      nose: 'long',
      mouth: isHurt ? 'whistle' : 'wry',
      age: 'tired',
      marks: ['flame'],
      blush: 0.4,
      hasEar: true,
    }),
    form(
      hair,
      '-44,40! -58,0 -50,-52 -8,-77 34,-73 59,-42 62,8 56,56! 47,12 40,-16 18,-36 -8,-53! -26,-38 -40,-16 -42,8',
      {
        line: HAIR_LINE,
        shade: '22,-80 44,-46 46,60 80,60 76,-80',
        folds: '-8,-54 -6,-66 / 20,-38 22,-58 8,-72 / -28,-38 -30,-56',
      },
    ),
    form(coat, '-14,-82! 24,-80! 20,-66! -10,-68!', { ink: 2.2, shade: 3 }),
  );

/** 吹灯客 kept the lamps first. He put out all nine, politely, one after the other, and dusts your shoulder before he begins. */
export const chuidengke: Hero = {
  face: [290, 212],
  idle: swinging(3.6, { blade: -5, flow: -3 }, { blade: 6, flow: 5, nod: 4, breath: 1 }),
  limbs: [
    {
      name: 'tresses',
      joint: [296, 276],
      draw: form(hair, '256,220 246,330 236,430 226,540! 262,520 286,552! 310,522 350,556! 356,430 346,320 336,220', {
        line: HAIR_LINE,
        shade: 18,
        folds: '262,360 256,440 252,500 / 330,360 338,440 338,510',
      }),
    },
    { name: 'back', joint: [290, 346], draw: lamps(false), hurt: lamps(true) },
    { name: 'hindLeg', joint: [330, 700], draw: at(340, 868, {}, shoe(coat, linen, 60)) },
    { name: 'frontLeg', joint: [256, 700], draw: at(244, 868, {}, shoe(coat, linen, 60)) },
    {
      name: 'skirt',
      joint: [290, 490],
      draw: all(
        form(
          robe,
          '246,480! 222,620 196,740 178,828! 226,844 270,826 314,846 358,828 402,840! 384,730 358,610 338,480!',
          {
            shade: '320,490 346,640 340,870 430,870 400,620',
            on: patch('#3a4254', '150,760! 200,730 240,770 280,720 330,766 370,730 420,760! 430,880! 150,880!', 0.6),
            folds: '246,600 232,700 222,760 / 292,640 292,720 296,780 / 336,620 350,710 354,770',
          },
        ),
        form(coat, '242,476! 204,600 164,720 136,800! 170,820 206,818! 232,700 256,590 274,476!', {
          hem: '206,818! 232,700 256,590 274,476!',
          hemColor: '#c9ccd6',
          hemWidth: 7,
          shade: 12,
          folds: '236,560 210,660 180,760',
        }),
        form(coat, '310,476! 334,590 362,710 390,822! 424,812 450,792! 420,690 380,590 344,476!', {
          hem: '310,476! 334,590 362,710 390,822!',
          hemColor: '#c9ccd6',
          hemWidth: 7,
          shade: 14,
          folds: '340,560 372,660 404,760',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [290, 490],
      draw: all(
        throat(skin, 292, 324),
        form(coat, '252,308 212,324 206,380 226,434 236,496! 350,496! 358,434 376,380 370,324 334,306 292,366!', {
          shade: '340,310 352,400 330,500 390,500 390,330',
          folds: '230,440 244,460 250,480 / 354,440 342,460 336,480',
        }),
        at(292, 324, {}, collar(linen, '#c9ccd6', 160)),
        form(linen, '232,470 290,484 354,470 354,500 290,514 232,500', { shade: 7 }),
      ),
    },
    { name: 'offHand', joint: [432, 580], draw: at(482, 572, { turn: 6, isMirrored: true }, palm(skin)) },
    {
      name: 'offArm',
      joint: [352, 340],
      draw: form(
        coat,
        '338,308 372,318 396,380 414,460 430,540 450,570! 448,640 420,690 382,718! 362,620 350,520 338,400',
        {
          hem: '450,570! 448,640 420,690 382,718!',
          hemColor: '#c9ccd6',
          hemWidth: 12,
          shade: 16,
          folds: '366,380 388,480 410,560 / 364,460 380,560 392,620',
        },
      ),
    },
    { name: 'hand', joint: [168, 470], draw: all(at(112, 458, { turn: -8 }, fan), at(112, 458, {}, fist(skin))) },
    {
      name: 'arm',
      joint: [232, 340],
      draw: form(
        coat,
        '250,308 212,320 192,370 176,440 148,448! 128,510 134,580 162,640! 202,600 232,530 248,450 262,380',
        {
          hem: '148,448! 128,510 134,580 162,640!',
          hemColor: '#c9ccd6',
          hemWidth: 12,
          shade: '262,380 236,500 196,590 162,640 230,640 290,460',
          folds: '224,370 206,430 180,466 / 232,430 208,490 176,520',
        },
      ),
    },
    { name: 'head', joint: [294, 280], draw: head(false), hurt: head(true) },
  ],
};
