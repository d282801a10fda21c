/*
 * Draws a robed figure who holds a net with a star in it and points with his other hand, plus a
 * second star on his hat and a third on the ground. One helper computes the star's outline and
 * fits a face to it, so the three differ only in place, size, tilt and mood. The idle is a timed
 * list of poses rather than a swing; its first and last poses both have nod -2, so repeating it
 * causes no jump. The face field and the head's at share the point (286, 296) and must be moved
 * together.
 */
import { faceAt, skins } from '../../ink/face';
import { fist, pointing } from '../../ink/hands';
import { all, at, form, glow, line, type Part, patch } from '../../ink/marks';
import { boot } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Shared by the face, the gripping fist and the pointing hand, which lie in three separate limbs.
 */
const skin = skins.fair;
/**
 * The robe's colour in four limbs; the hat's band repeats the middle value as '#4a50b0'. The
 * constellation is passed to the chest as its on drawing and lists its six points twice, once for
 * the joining line and once for the dots, so shifting a star means editing both.
 */
const night = shades(0x98a2f0, 0x4a50b0, 0x1e2262);
/**
 * Each wide sleeve draws its lining first and the night cloth after it, leaving the lining visible
 * only where it extends past the cloth. The gold hems repeat the middle value as '#f2c94e'.
 */
const lining = shades(0xfff3b8, 0xf2c94e, 0xb58322);
/**
 * The hat is built in order: side wings, crown, then the brim that covers the lower ends of both.
 * The star on it comes last of all and so sits in front.
 */
const ink = shades(0x6c6f8c, 0x2b2d44, 0x121322);
/**
 * Used for the collar and the raised leg. The net's haze is a separate '#ffffff' patch and doesn't
 * follow this shade.
 */
const white = shades(0xffffff, 0xf4f1e8, 0xc4c6d6);
/**
 * The net's pole. Its hoop is the same oval drawn twice, 10 wide in dark and then 5 wide in this
 * shade's light value, leaving 2.5 of dark on either side. The star lies between the haze and the
 * mesh, which is what makes it look caught. The glow is placed outside the net's at, so it has to
 * be moved separately.
 */
const wood = shades(0xd9a469, 0x9a6436, 0x5f3b1e);
/**
 * Goes to faceAt as well as to the two side locks. The locks come after the face but before the
 * hat, so the brim hides their tops.
 */
const hair = shades(0x93a6dc, 0x3a5698, 0x1a2a58);
/**
 * Read by star when it is called, which first happens while the record is being built. The outline
 * and the features use their own brown strings, so they stay the same if this changes.
 */
const starlight = shades(0xfffbd0, 0xffd65a, 0xe09a2a);
/**
 * Three belt plaques, 68 apart. Their heights, 623, 632 and 621, follow the sag of the belt, so
 * reshaping the belt means adjusting them.
 */
const jade = shades(0xd8f2dc, 0x86c3a4, 0x3c7c62);

/** One of those that are missing, with what it thinks of it. */
const star = (x: number, y: number, size: number, turn: number, mood: string): Part =>
  at(
    x,
    y,
    { turn },
    form(
      starlight,
      Array.from({ length: 10 }, (_, index) => {
        // Ten steps of 36 degrees, starting straight up, alternate between full reach and 0.56 of
        // it. The count must stay even, or two tips would meet where the outline closes. At size
        // 36, index 0 gives 0,-36 and index 1, with a reach of 20.16, gives 12,-16.
        const [angle, reach] = [(index * Math.PI) / 5, index % 2 ? size * 0.56 : size];
        // Y grows downward, hence the minus before the cosine. Rounding also keeps the text
        // readable as coordinates: at index 5 the sine leaves a tiny remainder that would print
        // with an exponent, but becomes 0. Tips carry the ! used at corners in the other outlines;
        // the inner points go without.
        return `${Math.round(Math.sin(angle) * reach)},${Math.round(-Math.cos(angle) * reach)}${index % 2 ? '' : '!'}`;
      }).join(' '),
      { ink: 2.2, shade: size * 0.2, line: '#7a4a14' },
    ),
    at(0, size * 0.06, { scale: size / 36 }, line('#5a3410', mood, 3.4)),
  );

/**
 * Three strokes split by slashes: two arched eyes and a mouth that dips to 11. Moods are drawn for
 * a star of size 36 and scaled by size / 36, so the one on the ground, size 28, shrinks them to
 * about 0.78 and lowers them by 1.68.
 */
const GIGGLE = '-12,-4 -8,-8 -4,-4 / 4,-4 8,-8 12,-4 / -8,4 0,11 8,4';
/**
 * Here the mouth rises in the middle, from 9 to 5, which turns it into a frown. The netted star,
 * size 42, enlarges it by about 1.17. A new mood should stay within about 20 of the centre, where
 * the inner points of a size 36 star lie, or its strokes may run off the body.
 */
const CAUGHT = '-11,-6 -5,-4 / 11,-6 5,-4 / -6,9 0,5 6,9';

/** The southern dipper, after which he is named; the rings are what he can't find. */
const sky: Part = all(
  line('#ffe28a', '232,530! 268,506! 304,524! 304,564! 346,572! 374,536!', 3, 0.9),
  patch(
    '#ffe28a',
    [
      [232, 530],
      [268, 506],
      [304, 524],
      [304, 564],
      [346, 572],
      [374, 536],
    ]
      .map(([x, y]) => oval(x, y, 7))
      .join(''),
  ),
);

/** 陆斗南 counts the stars each night. Nine are missing; his master wanted another figure in the book. He looks for them himself, and one sits on his hat. */
export const ludounan: Hero = {
  face: [286, 296],
  // He counts, nods off, and begins again.
  idle: {
    moments: [
      [0, { nod: -2 }],
      [0.4, { offArm: 6, nod: -4 }],
      [0.8, { nod: -2 }],
      [1.2, { offArm: 6, nod: -4 }],
      [1.6, { nod: -2, breath: 0.5 }],
      [2.8, { nod: 13, lids: 1, offArm: -8, arm: -5, breath: 1 }],
      [3.5, { nod: 15, lids: 1, offArm: -9, arm: -6 }],
      [3.7, { nod: -6, y: 4 }, 'quadOut'],
      [4.4, { nod: -2 }],
    ],
  },
  limbs: [
    {
      name: 'hindLeg',
      joint: [340, 690],
      draw: all(at(446, 812, { turn: -38 }, boot(ink)), form(white, '336,680,90 372,724,64!', { shade: 12 })),
    },
    { name: 'frontLeg', joint: [256, 690], draw: at(262, 868, {}, boot(ink)) },
    {
      name: 'skirt',
      joint: [296, 620],
      draw: form(
        night,
        '192,604! 172,680 156,752! 186,770 222,754 258,774 296,756 334,774 370,752 410,762 442,734! 428,670 404,604!',
        {
          hem: '156,752! 186,770 222,754 258,774 296,756 334,774 370,752 410,762 442,734!',
          hemColor: '#f2c94e',
          hemWidth: 18,
          shade: '340,610 376,690 372,790 460,790 440,620',
          folds: '214,640 200,690 192,736 / 282,650 280,700 276,740 / 366,640 386,690 396,730',
          on: line(
            '#ffe28a',
            [
              [226, 706],
              [262, 676],
              [318, 712],
              [352, 672],
              [244, 648],
            ]
              .map(([x, y]) => oval(x, y, 8))
              .join(''),
            2.6,
          ),
        },
      ),
    },
    {
      name: 'chest',
      joint: [296, 620],
      draw: all(
        form(night, '250,388 208,408 186,480 180,560 196,622! 402,622! 418,560 414,480 390,406 344,386', {
          shade: '350,390 386,480 360,630 440,630 430,400',
          shine: '204,440 192,500 192,550 212,490',
          folds: '196,570 214,592 236,602 / 408,560 392,584 372,598',
          on: sky,
        }),
        form(white, '246,378! 296,398 346,374! 348,392 298,418 248,398', { ink: 2.2, shade: 5 }),
        form(ink, '186,596 240,618 356,618 412,592 414,620 356,646 240,646 188,626', { shade: 7 }),
        ...[
          [226, 623],
          [294, 632],
          [362, 621],
        ].map(([x, y]) => form(jade, oval(x, y, 17, 13), { ink: 2.2, shade: 5 })),
      ),
    },
    {
      name: 'hand',
      joint: [162, 354],
      guard: -4,
      draw: all(
        glow(0xffe58a, 78, 150, 96),
        at(
          110,
          344,
          { turn: -7 },
          form(wood, '-5,-216! 5,-216! 6,130! -6,130!', { ink: 2.2, shade: 3 }),
          patch('#ffffff', '-66,-232! -64,-170 -40,-130 -8,-118 24,-132 46,-170 50,-228!', 0.75),
          star(-8, -170, 42, 14, CAUGHT),
          line(
            '#5f6690',
            '-62,-214 -30,-150 6,-122 / -64,-190 -20,-196 44,-178 / -40,-220 10,-170 34,-150 / -8,-222 30,-190 44,-184 / 20,-224 -30,-170 -52,-156 / 46,-210 10,-160 -20,-126',
            2.4,
          ),
          line('#2a1f26', oval(-8, -230, 60, 16), 10),
          line('#d9a469', oval(-8, -230, 60, 16), 5),
        ),
        at(110, 344, { turn: -5, scale: 1.12 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [226, 424],
      guard: 20,
      draw: all(
        form(lining, '156,344! 126,400 112,452 122,482! 156,440', { shade: 6 }),
        form(night, '260,390 220,392 184,366 160,328! 158,376 144,424 122,484! 176,500 222,484 258,450', {
          hem: '160,328! 158,376 144,424 122,484!',
          hemColor: '#f2c94e',
          hemWidth: 14,
          shade: '262,420 210,450 150,470 120,500 240,510',
          folds: '234,406 200,400 178,384 / 238,430 200,446 168,440',
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [456, 350],
      draw: at(458, 350, { turn: 8, isMirrored: true, scale: 1.16 }, pointing(skin)),
    },
    {
      name: 'offArm',
      joint: [374, 424],
      guard: -18,
      draw: all(
        form(lining, '474,350! 504,404 510,460 496,492! 462,450', { shade: 6 }),
        form(
          night,
          '344,390 386,394 416,376 434,338! 454,352 476,346! 478,396 492,440 496,494! 430,502 380,486 348,452',
          {
            hem: '434,338! 454,352 476,346! 478,396 492,440 496,494!',
            hemColor: '#f2c94e',
            hemWidth: 14,
            shade: 15,
            folds: '370,408 404,404 430,384 / 370,430 410,448 450,440',
          },
        ),
      ),
    },
    {
      name: 'head',
      joint: [296, 376],
      draw: at(
        286,
        296,
        { turn: 4, scale: 1.06 },
        form(ink, '-40,-42! -104,-52! -124,-47! -124,-39! -104,-39! -40,-32!', { ink: 2.2, shade: 0 }),
        form(ink, '40,-42! 136,-42! 156,-34! 156,-26! 136,-28! 40,-32!', { ink: 2.2, shade: 0 }),
        faceAt(0, 0, {
          shape: 'heavy',
          skin,
          eyes: 'wide',
          iris: ['#3a4a8a', '#8fa6e8'],
          brows: 'dots',
          browColor: '#2c3f74',
          nose: 'long',
          mouth: 'whistle',
          age: 'worn',
          beard: 'goatee',
          hair,
          hasEar: true,
        }),
        form(hair, '-50,18! -56,-14 -50,-40! -34,-34 -40,-10!', { ink: 2, shade: 0 }),
        form(hair, '38,-36! 58,-36 58,-4 48,10! 44,-10', { ink: 2, shade: 0 }),
        form(ink, '-34,-60! -36,-100 -26,-108 0,-110 42,-106 50,-98 48,-56!', {
          shade: 11,
          shine: '-28,-80 -28,-98 -14,-102 -18,-88',
        }),
        form(ink, '-56,-26! -58,-60 -40,-76 0,-82 42,-76 60,-58 60,-22! 34,-40 0,-46 -34,-40', {
          shade: 11,
          hem: '-56,-28! -34,-42 0,-48 34,-42 60,-24!',
          hemColor: '#4a50b0',
          hemWidth: 8,
          shine: '-50,-44 -44,-62 -20,-70 -38,-56',
        }),
        star(108, -74, 36, 12, GIGGLE),
      ),
    },
  ],
  scene: all(
    star(492, 836, 28, -14, GIGGLE),
    form(shades(0xc9ced8, 0x8b93a8, 0x525a72), '500,868! 496,840 512,824 536,826 550,846 552,868!', { shade: 7 }),
  ),
};
