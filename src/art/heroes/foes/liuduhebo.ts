/*
 * Builds the drawing of one foe as a `Hero`: parts hung on joints, an idle swing between two
 * poses, and a patch of colour under the feet. The exported object calls the drawing functions
 * while the module loads, so the palettes, `steps` and the functions must stand above it; a
 * `const` read before its line has run throws. The back and the head come from functions with a
 * flag, called once for `draw` and once for `hurt`. Hands come before their arms in the list, so
 * that the sleeves lie over the wrists.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { felt } from '../../ink/stuffs';
import { boardCrown, boot, collar, shaft, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Face, throat, palm and fist share this one, so bare skin matches from part to part. The three
 * numbers go from lightest to darkest, as in the other palettes here.
 */
const skin = shades(0xcfe6e0, 0x8cb8b4, 0x4f7e80);
/**
 * Skirt, chest and both sleeves use it. The wave line on the skirt repeats the first tone by hand
 * as '#84b4d4'. Each hem string repeats part of its own outline, point for point, so moving an
 * edge means changing both strings.
 */
const robe = shades(0x84b4d4, 0x35678f, 0x143454);
/**
 * The middle tone is written out again as '#e8f2f0' for the hems of the skirt and sleeves; change
 * them together or the trim no longer matches the collar.
 */
const foam = shades(0xfffffb, 0xe8f2f0, 0xb2c8ce);
/**
 * The darkest tone returns as '#668a90' in the whiskers, which are a cord and take a plain colour
 * string instead of a palette.
 */
const beard = shades(0xe4f0ee, 0xa8c4c4, 0x668a90);
/**
 * The ropes of the bridge copy the darkest tone as '#4c2e1c'. The two posts use the palette
 * itself, and their positions, 34,500 and 66,350, are also points of the first rope, so rope and
 * posts have to move together.
 */
const wood = shades(0xd09a68, 0x8c5a34, 0x4c2e1c);
const leather = shades(0x6a7a94, 0x34445c, 0x172030);
/**
 * Only the head of the weapon uses this. Its outline mirrors itself about x = 0, the line of the
 * shaft, and shaft and fist are both placed at 96,518 so the grip stays closed around it.
 */
const steel = shades(0xffffff, 0xcfe0ea, 0x7f9cb4);

/**
 * The outline is drawn around its own origin, roughly 98 wide and 27 high, so `at` can turn each
 * plank about its middle before it is set in place. For 72,650 with a turn of 6, the middle lands
 * on 72,650 and the tilt does not shift it.
 */
const plank = (x: number, y: number, turn: number): Part =>
  at(x, y, { turn }, form(wood, '-48,-12! 48,-14! 50,11! -46,13!', { ink: 2.2, shade: 0 }));

/** One half of the ferry's bridge. */
const half = (planks: readonly (readonly [x: number, y: number, turn: number])[]): Part =>
  all(
    cord('#4c2e1c', '44,660 34,500 66,350 140,236', 10),
    cord('#4c2e1c', '106,680 98,520 128,390 196,290', 10),
    ...planks.map(([x, y, turn]) => plank(x, y, turn)),
    ...[
      [34, 500],
      [66, 350],
    ].map(([x, y]) =>
      all(
        form(wood, `M${x - 9} ${y - 52}h18v60h-18z`, { ink: 2.2, shade: 4 }),
        form(gold, oval(x, y - 56, 11), { ink: 2, shade: 3 }),
      ),
    ),
  );

/**
 * Each entry is x, y and turn, listed from the bottom upwards: y falls from 650 to 308 while the
 * turn goes from 6 to -38 along the curve of the ropes. `bridge` picks planks by index, so
 * inserting or reordering entries changes which ones are missing.
 */
const steps = [
  [72, 650, 6],
  [68, 606, 3],
  [65, 562, 0],
  [68, 518, -5],
  [76, 474, -10],
  [88, 430, -15],
  [108, 386, -23],
  [128, 346, -30],
  [154, 308, -38],
] as const;

/**
 * Unhurt, the first half leaves out index 6, the plank at 108,386, and the mirrored half takes
 * indexes 0 to 6, so neither is whole. Hurt, the first keeps indexes 0, 3 and 6 and the other just
 * 0 and 1. Mirroring about an offset of 580 puts x = 72 at 580 - 72 = 508, which makes 290 the
 * middle line. Ropes and posts stay in both states, since `half` adds them whatever planks it
 * gets.
 */
const bridge = (isHurt: boolean): Part =>
  all(
    half(isHurt ? steps.filter((_, index) => index % 3 === 0) : steps.filter((_, index) => index !== 6)),
    at(580, 0, { isMirrored: true }, half(isHurt ? steps.slice(0, 2) : steps.slice(0, 7))),
  );

/**
 * Everything is laid out around 0,0 and then placed at 286,268, the same point as `face` in the
 * hero, so the two must move together. The back of the beard comes before the face and the crown
 * last, which settles what covers what. The crown sits inside the turned group, so turns add up:
 * -2 and -3 give -5 at rest, 5 and 15 give 20 when hurt, and it also drops from 6 to 10.
 */
const head = (isHurt: boolean): Part =>
  at(
    286,
    268,
    { scale: 1.2, turn: isHurt ? 5 : -2 },
    form(beard, '40,-30 62,-10 70,50 60,100 40,60', { line: '#4f6e74', shade: 6 }),
    faceAt(0, 0, {
      shape: 'heavy',
      skin,
      eyes: isHurt ? 'wide' : 'sly',
      iris: ['#7a5a14', '#e0b84c'],
      brows: isHurt ? 'worried' : 'angry',
      browColor: '#4f6e74',
      nose: 'flat',
      mouth: isHurt ? 'shout' : 'smirk',
      beard: 'long',
      hair: beard,
      blush: 0,
      hasEar: true,
    }),
    // The whiskers of a catfish.
    cord('#668a90', '-34,42 -70,46 -96,30 -120,44 / 30,40 66,48 92,34 116,52', 5),
    at(0, isHurt ? 10 : 6, { turn: isHurt ? 15 : -3, scale: 0.88 }, boardCrown(felt, foam)),
  );

/** 柳渡河伯 owns the ferry, and the bridge as well. So the bridge is always broken; he wears it, to be sure. */
export const liuduhebo: Hero = {
  face: [286, 268],
  idle: swinging(2.4, { flow: -3, offArm: -4 }, { flow: 4, breath: 1, offArm: 8, nod: -2 }),
  limbs: [
    { name: 'back', joint: [290, 560], draw: bridge(false), hurt: bridge(true) },
    { name: 'hindLeg', joint: [350, 700], draw: at(372, 868, {}, boot(leather)) },
    { name: 'frontLeg', joint: [230, 700], draw: at(232, 868, {}, boot(leather)) },
    {
      name: 'skirt',
      joint: [290, 600],
      draw: all(
        form(
          robe,
          '188,590! 170,700 144,806! 180,836 210,808 246,838 284,810 322,840 358,810 396,836 436,804! 414,700 392,590!',
          {
            hem: '144,806! 180,836 210,808 246,838 284,810 322,840 358,810 396,836 436,804!',
            hemColor: '#e8f2f0',
            hemWidth: 26,
            shade: '340,590 370,700 360,860 460,860 430,640',
            on: line(
              '#84b4d4',
              '150,740 180,724 206,744 236,726 264,746 294,728 322,748 352,730 380,750 410,732 440,748',
              7,
            ),
            folds: '220,630 206,690 200,720 / 350,630 366,690 372,720',
          },
        ),
        form(foam, '262,600! 254,680 260,760! 292,778 324,760! 328,680 318,600!', {
          ink: 2.2,
          shade: 7,
          hem: '254,680 260,760! 292,778 324,760! 328,680',
          hemWidth: 6,
        }),
      ),
    },
    {
      name: 'chest',
      joint: [290, 600],
      draw: all(
        throat(skin, 290, 384, 1.1),
        form(robe, '236,362 178,382 166,450 184,520 190,604! 392,604! 400,520 416,450 404,382 344,360 290,440!', {
          shade: '360,370 376,480 350,610 420,610 430,400',
          folds: '186,520 206,550 230,562 / 398,520 376,552 354,564',
        }),
        at(290, 384, { scale: 1.1 }, collar(foam, '#dfa944', 170)),
        form(gold, '182,574 290,594 400,574 402,606 290,628 182,606', { shade: 8, folds: '196,590 290,610 388,590' }),
        // A box for what a crossing costs, each step of it.
        form(wood, '244,606! 336,606! 330,672! 250,672!', { shade: 8, hem: true, hemWidth: 7 }),
        line('#2a1f26', '270,626 310,626', 6),
        ...[
          [262, 604],
          [292, 600],
          [318, 604],
        ].map(([x, y]) => form(gold, oval(x, y, 12, 11), { ink: 2, shade: 3 })),
      ),
    },
    {
      name: 'offHand',
      joint: [448, 536],
      draw: all(
        at(498, 528, { scale: 0.98, isMirrored: true }, palm(skin)),
        ...[
          [502, 520],
          [522, 518],
          [512, 508],
        ].map(([x, y]) => form(gold, oval(x, y, 15, 7), { ink: 2, shade: 3 })),
      ),
    },
    {
      name: 'offArm',
      joint: [370, 400],
      draw: form(robe, '344,362 396,376 426,430 446,490 466,512! 464,580 436,634 392,666! 372,590 358,500 346,430', {
        hem: '466,512! 464,580 436,634 392,666!',
        hemColor: '#e8f2f0',
        hemWidth: 16,
        shade: 18,
        folds: '390,420 410,480 430,520 / 376,480 396,540 408,580',
      }),
    },
    {
      name: 'hand',
      joint: [154, 530],
      draw: all(
        at(
          96,
          518,
          {},
          shaft(gold, -250, 350, 14),
          form(
            steel,
            '-7,-246! -40,-252 -50,-290 -46,-344! -32,-300 -10,-280 -12,-300 0,-376! 12,-300 10,-280 32,-300 46,-344! 50,-290 40,-252 7,-246!',
            { shade: 7 },
          ),
          form(gold, 'M-18-254H18V-238H-18z', { ink: 2.2, shade: 3 }),
        ),
        at(96, 518, { scale: 1.14 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [206, 400],
      draw: form(
        robe,
        '238,362 186,376 158,430 150,500 130,512! 108,570 116,630 146,678! 198,640 230,580 246,500 264,430',
        {
          hem: '130,512! 108,570 116,630 146,678!',
          hemColor: '#e8f2f0',
          hemWidth: 16,
          shade: '262,440 226,560 190,640 146,678 240,680 290,520',
          folds: '200,420 184,480 168,520 / 214,480 190,540 160,570',
        },
      ),
    },
    { name: 'head', joint: [290, 350], draw: head(false), hurt: head(true) },
  ],
  scene: patch('#8fc0d8', oval(290, 866, 250, 16), 0.45),
};
