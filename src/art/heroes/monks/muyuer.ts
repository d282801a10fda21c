/*
 * Draws a small monk who beats a huge wooden fish while a lamp with a face looks on. Fish, cushion
 * and lamp all belong to the `back` limb, so they share one joint and there is no separate scene.
 * The idle motion is a written list of moments: the arm comes down at 0.3, 0.9 and 1.25 with the
 * same arm and blade angles, and the gaps of 0.6 and 0.35 make the beat uneven. The last moment
 * repeats the first pose, so keep those two equal or a repeated loop will jump.
 */
import { faceAt, skins } from '../../ink/face';
import { fist, spell } from '../../ink/hands';
import { all, at, cord, form, glow, line, type Part, patch } from '../../ink/marks';
import { straw, wood } from '../../ink/stuffs';
import { collar, foot, round, scalp } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Foot, neck, both hands, face and scalp read this one tone, so they stay alike across six limbs.
 */
const skin = skins.rosy;
/**
 * The robe in four pieces: skirt, chest and both sleeves. They overlap at the shoulders and the
 * belt, where a different tone in one of them would show at once.
 */
const ochre = shades(0xfff0b0, 0xefbb4c, 0xb0741f);
/**
 * Used on her collar and cuffs, but also for the head of the mallet and the eye of the fish, so
 * tinting her linen tints those too.
 */
const white = shades(0xffffff, 0xf6f0e0, 0xcdc3b4);
/**
 * Only the patch sewn on the skirt uses this palette directly. Its middle value is repeated as the
 * string #7a5038 in the skirt hem, the collar trim and the belt cords, and those do not follow a
 * change made here.
 */
const brown = shades(0xb58a68, 0x7a5038, 0x463024);
/**
 * Tail and body of the wooden fish. The dark value returns as the string #6a201f for the scales,
 * so change both together. Those are fifteen arcs in five rows of three, with every second row
 * moved 20 to the right: the first row starts at x 76, 116 and 156, the second at 96, 136 and 176.
 * Rows are 48 apart and each arc is 52 high, so neighbouring rows overlap by 4.
 */
const fish = shades(0xf0996a, 0xb8472f, 0x6a201f);
/**
 * Only for the cushion under the fish, which is drawn before the fish so that the round body rests
 * on it.
 */
const teal = shades(0x9cd0c8, 0x3f8588, 0x1c4650);
/**
 * Outer flame of the lamp. Its outline is set to a reddish brown through the `line` option, and
 * the pale core and the face are laid on top afterwards, so the face needs a light tone beneath it
 * to stay readable.
 */
const flame = shades(0xffe08a, 0xf59a34, 0xcf5a24);

/** The lamp from the stove. It has an ear for rhythm. */
const critic: Part = all(
  glow(0xffd27a, 0, -58, 84),
  form(flame, '0,-20 -24,-28 -32,-52 -20,-78 -4,-94 0,-116! 14,-94 28,-74 32,-48 22,-26', {
    ink: 2.2,
    line: '#b3481f',
    shade: 0,
  }),
  patch('#fff3c4', '0,-24 -16,-32 -20,-52 -8,-72 0,-84 12,-70 20,-50 14,-30'),
  line(
    '#5a2a1c',
    '-16,-62 -6,-56 / 16,-62 6,-56 / -12,-52 -8,-50 -4,-52 / 4,-52 8,-50 12,-52 / -7,-38 -3,-42 3,-38 7,-42',
    3,
  ),
  form(gold, '-40,-22! 0,-16 40,-22! 28,-4 12,0 14,14 -14,14 -12,0 -28,-4', { ink: 2.2, shade: 6 }),
);

/**
 * The origin is the place where the hand closes: the handle reaches 170 up and 60 down from it.
 * The head is centred at y -186 and reaches down to -153, so it hides the upper 17 of the handle
 * and must come after it. In the hand limb the mallet is turned by -16 and the fist is not, yet
 * both sit at (0, 0), so the handle stays in the grip at any angle. Moving the origin along the
 * handle would move the grip as well.
 */
const mallet: Part = all(
  form(wood, 'M-6-170H6V60H-6z', { ink: 2.2, shade: 3 }),
  form(white, oval(0, -186, 40, 33), { shade: 10, shine: oval(-14, -198, 10, 6) }),
  cord('#c23a2b', '-14,-158 0,-154 14,-158', 6),
);

/** 木鱼儿 has beaten the wooden fish on time for three years, while her brothers are away. Only the lamp listens. It says that the rhythm is off. */
export const muyuer: Hero = {
  face: [262, 322],
  // She keeps time as well as she can.
  idle: {
    moments: [
      [0, { arm: 4, blade: 30 }],
      [0.3, { arm: -27, blade: 122, nod: 4 }, 'quadIn'],
      [0.6, { arm: 2, blade: 50, nod: -1 }],
      [0.9, { arm: -27, blade: 122, nod: 4 }, 'quadIn'],
      [1.1, { arm: -8, blade: 80 }],
      [1.25, { arm: -27, blade: 122, nod: 5 }, 'quadIn'],
      [2.1, { arm: 14, blade: 20, breath: 1, nod: -3 }],
      [2.7, { arm: 4, blade: 30 }],
    ],
  },
  limbs: [
    {
      name: 'back',
      joint: [288, 860],
      draw: all(
        form(teal, '104,826 200,812 380,812 476,826 502,846 476,868! 104,868! 78,846', {
          shade: 9,
          hem: '80,840 200,828 380,828 500,840',
          hemWidth: 7,
          folds: '130,840 126,862 / 450,840 454,862',
        }),
        round(
          288,
          700,
          form(fish, '140,-70! 178,-130 216,-150 246,-214! 258,-160 254,-120! 240,-104 262,-88! 228,-50 180,-20!', {
            hem: true,
            hemWidth: 10,
            shade: 10,
            folds: '170,-90 206,-120 236,-160 / 180,-66 216,-90 240,-110',
          }),
          form(fish, '-196,0 -180,-76 -110,-124 0,-140 110,-122 178,-70 198,4 172,76 100,120 0,132 -106,122 -174,74', {
            shade: 30,
            shine: '-150,-60 -90,-106 0,-120 -70,-84 -120,-40',
            on: all(
              line('#e9bf5e', 'M60-150C30-60 30 40 70 140', 9),
              patch('#3a1216', '-220,6! -110,38 0,42 34,26 44,42 0,70 -110,68 -220,38!'),
              line(
                '#6a201f',
                [-96, -48, 0, 48, 96]
                  .flatMap((y, row) => [76, 116, 156].map(x => `M${x + (row % 2) * 20} ${y - 26}q34 26 0 52`))
                  .join(''),
                4,
              ),
            ),
          }),
          form(gold, oval(-122, -44, 36, 34), { ink: 2.2, shade: 6 }),
          form(white, oval(-124, -44, 24, 23), { ink: 2.2, shade: 0 }),
          patch('#2a1f26', oval(-130, -40, 11, 12)),
          line('#e9bf5e', 'M-170-84C-144-106-104-104-78-84', 7),
          at(150, -112, { scale: 0.94 }, critic),
        ),
      ),
    },
    { name: 'frontLeg', joint: [330, 620], draw: at(318, 784, { turn: 8 }, foot(skin, straw, 110)) },
    {
      name: 'skirt',
      joint: [290, 560],
      draw: form(
        ochre,
        '212,530! 186,566 176,612! 214,606 246,640! 262,686 296,712! 318,696 346,716! 372,700 396,660 420,652! 410,590 376,530!',
        {
          hem: '176,612! 214,606 246,640! 262,686 296,712! 318,696 346,716! 372,700 396,660 420,652!',
          hemColor: '#7a5038',
          hemWidth: 13,
          shade: '330,540 370,600 350,730 440,730 420,530',
          folds:
            '232,566 226,590 238,614 / 270,570 266,630 290,690 / 330,570 348,640 346,696 / 360,560 384,610 392,650',
          on: form(brown, '300,610! 334,606! 338,640! 304,644!', { ink: 1.8, shade: 0 }),
        },
      ),
    },
    {
      name: 'chest',
      joint: [280, 560],
      draw: all(
        form(skin, '246,372 244,396 230,408 272,450! 318,408 302,396 298,372', {
          ink: 2,
          shade: '246,384 270,400 300,384 306,420 244,410',
        }),
        form(ochre, '236,398 208,416 200,470 196,546! 366,546! 358,470 344,416 310,398 272,450!', {
          shade: '314,400 334,470 310,550 390,550 370,420',
          folds: '214,490 226,514 244,526 / 346,480 336,510 320,526',
        }),
        at(272, 404, { scale: 0.92 }, collar(white, '#7a5038', 140)),
        cord('#7a5038', '198,530 240,542 320,542 364,530', 11),
        cord('#7a5038', '250,544 240,580 246,604', 6),
        cord('#7a5038', '254,544 266,574 264,592', 6),
      ),
    },
    {
      name: 'offHand',
      joint: [366, 482],
      draw: at(372, 446, { scale: 1.06, isMirrored: true }, spell(skin)),
    },
    {
      name: 'offArm',
      joint: [326, 430],
      draw: all(
        form(ochre, '312,404 344,418 352,462! 376,470 402,458! 414,500 404,546 366,558 334,536 314,490', {
          shade: 12,
          folds: '336,440 346,480 362,512 / 384,486 386,516 376,534',
        }),
        form(white, '344,452 374,460 406,448 410,470 376,484 344,476', {
          ink: 2.2,
          shade: 6,
        }),
      ),
    },
    {
      name: 'hand',
      joint: [166, 440],
      draw: at(106, 428, {}, at(0, 0, { turn: -16 }, mallet), at(0, 0, { scale: 1.12 }, fist(skin))),
    },
    {
      name: 'arm',
      joint: [228, 430],
      draw: all(
        form(ochre, '252,400 214,408 188,424 176,420! 176,470! 206,488 240,474 260,430', {
          shade: 12,
          folds: '230,430 212,446 196,452',
        }),
        form(white, '156,408! 190,404! 198,440 192,482! 160,474! 152,440', {
          ink: 2.2,
          shade: 6,
          folds: '172,410 178,440 174,474',
        }),
      ),
    },
    {
      name: 'head',
      joint: [274, 386],
      draw: at(
        262,
        322,
        { turn: -6, scale: 1.22 },
        faceAt(0, 0, {
          shape: 'round',
          skin,
          eyes: 'round',
          iris: ['#5a3422', '#c98a4a'],
          brows: 'dots',
          browColor: '#4a3a3c',
          nose: 'button',
          mouth: 'shout',
          marks: ['drop'],
          blush: 1.4,
          hasEar: true,
        }),
        scalp(skin, 45, 77, 0.3),
      ),
    },
  ],
};
