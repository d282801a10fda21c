/*
 * Draws a clerk with a huge upright brush in one hand and a tall written sheet standing beside
 * him. Sheet and head are built by functions of a flag and appear twice in the hero, once for draw
 * and once for hurt; the other limbs are the same in both states. The sheet is first in the limb
 * list, so body and hands lie over it, and each hand comes before its sleeve. The drawings are put
 * together once, as the module loads, so the constants and functions must be declared above the
 * hero.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, laid } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { felt, leather, linen, wood } from '../../ink/stuffs';
import { boot, collar, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.fair;
/**
 * Colours skirt, chest and both sleeves. The pale trim on skirt and cuffs is not taken from here
 * but typed as '#f1ece0' in three places, which have to change together.
 */
const robe = shades(0xd8a0c0, 0x8a4474, 0x46203e);
/**
 * Goes to the front hair and, through faceAt, to the face with its goatee. The brows do not follow
 * it: their colour is the separate literal '#6b6e7c'.
 */
const hair = shades(0xdadde2, 0x949aa6, 0x5a606e);
/**
 * The standing sheet and the oval roll at its foot share this palette, so they read as one piece
 * of paper.
 */
const paper = shades(0xfffef6, 0xf3e9d0, 0xc6b48c);
/**
 * One red for the dot in the book, the tip and drops of the brush and the edge of the apron, so
 * the mark on the page matches the ink he carries. It is a single colour string, not a palette,
 * because it goes to patch and hemColor.
 */
const RED = '#c23a2b';

/**
 * Turns [x, y, long] into a stroke from x, y straight down by long, and joins them into one path,
 * so a single line call sets width and opacity for the whole page: [360, 480, 60] becomes M360
 * 480v60 and ends at y 540. An empty list gives an empty string. The numbers in lives depend on
 * each other: at x 432 one stroke runs from 500 to 620 and the next starts at 660, and the red
 * dot, radius 20 around 640, fills just that gap.
 */
const lines = (places: readonly (readonly [x: number, y: number, long: number])[]): string =>
  places.map(([x, y, long]) => `M${x} ${y}v${long}`).join('');

/** The book of lives; one of them is not as it was meant. */
const lives = (isTorn: boolean): Part =>
  all(
    form(paper, '330,868! 330,560 380,330 470,200! 548,240! 480,360 452,560 460,868!', {
      shade: 18,
      on: all(
        line(
          '#5a4a50',
          lines([
            [360, 480, 60],
            [384, 440, 110],
            [408, 400, 130],
            [430, 380, 90],
            [360, 570, 200],
            [384, 580, 190],
            [408, 560, 210],
            [432, 500, 120],
            [432, 660, 160],
          ]),
          7,
          0.55,
        ),
        patch(RED, oval(432, 640, 20), 0.9),
      ),
    }),
    form(wood, '452,196! 468,168! 562,226! 548,252!', { ink: 2.2, shade: 4 }),
    isTorn
      ? form(
          shades(0x5a4a50, 0x3c3038, 0x201820),
          '320,660! 350,640! 380,676! 410,640! 440,672! 470,646! 470,700! 440,716! 410,690! 380,722! 350,690! 320,706!',
          { ink: 2, shade: 0 },
        )
      : all(),
    form(paper, oval(396, 846, 78, 26), { shade: 8, folds: `${oval(396, 846, 50, 15)}` }),
  );

/** The fisherman's. It was no larger than a dot, that mistake. */
const catchOfTheDay: Part = all(
  cord('#93602f', '30,-98 90,-150 150,-160', 5),
  line('#5a3a1a', 'M150-160V-106', 2.4),
  form(gold, '122,-66! 116,-100! 134,-84 150,-108! 166,-84 184,-100! 178,-66! 150,-60', { ink: 2.2, shade: 4 }),
);

/**
 * Rod, line and fish come first, so the crown of the hat, drawn later, covers the lower end of the
 * rod at 30, -98. They sit inside the head's group and turn with it: from -4 to 10 is a swing of
 * 14 degrees, and the fish goes along rather than hanging plumb. The side flaps of the hat lie
 * behind the face while crown and brim lie over the hair, which is why the hat is in several
 * pieces. The hero's face point, 248 and 264, has to follow if the position here changes.
 */
const head = (isHurt: boolean): Part =>
  at(
    248,
    262,
    { scale: 1.22, turn: isHurt ? 10 : -4 },
    catchOfTheDay,
    form(felt, '36,-56! 100,-74 150,-66 148,-48 100,-48 42,-40!', { shade: 5 }),
    form(felt, '-34,-56! -100,-64 -146,-44 -142,-30 -98,-42 -38,-42!', { shade: 5 }),
    faceAt(0, 0, {
      shape: 'long',
      skin,
      eyes: isHurt ? 'round' : 'sly',
      brows: isHurt ? 'worried' : 'straight',
      browColor: '#6b6e7c',
      nose: 'hooked',
      mouth: isHurt ? 'frown' : 'wry',
      age: 'worn',
      beard: 'goatee',
      hair,
      marks: ['smudge'],
      hasEar: true,
    }),
    form(hair, '-45,-6! -56,-28 -44,-62 -2,-79 40,-70 59,-38 57,4! 47,-18 30,-38 -2,-46 -30,-39! -41,-22', {
      line: '#5a5e6c',
      shade: 0,
    }),
    form(felt, '-22,-74 -16,-114 10,-126 42,-114 50,-68', { shade: 8 }),
    form(felt, '-56,-26! -54,-58 -24,-82 14,-86 50,-70 63,-20! 32,-42 -16,-46', {
      shade: 8,
      shine: '-42,-46 -32,-62 -10,-72 -26,-58',
    }),
    form(gold, '-16,-66! 8,-66! 8,-46! -16,-46!', { ink: 2, shade: 3 }),
  );

/** 错命书吏 once wrote a stroke too many in the book of lives. Since then a fisherman wakes up emperor each morning, and he looks for the spot. */
export const cuomingshuli: Hero = {
  face: [248, 264],
  idle: swinging(2, { blade: -5, nod: -2 }, { blade: 6, nod: 5, breath: 1, offArm: 4 }),
  limbs: [
    { name: 'back', joint: [400, 866], draw: lives(false), hurt: lives(true) },
    { name: 'hindLeg', joint: [290, 700], draw: at(302, 868, {}, boot(leather)) },
    { name: 'frontLeg', joint: [206, 700], draw: at(194, 868, {}, boot(leather)) },
    {
      name: 'skirt',
      joint: [246, 560],
      draw: all(
        form(robe, '178,548! 156,660 136,790! 180,808 222,792 266,810 310,794 352,806! 336,670 316,548!', {
          hem: '136,790! 180,808 222,792 266,810 310,794 352,806!',
          hemColor: '#f1ece0',
          hemWidth: 18,
          shade: '280,548 304,670 300,820 380,820 350,600',
          folds: '200,620 186,700 176,760 / 250,680 250,730 252,770 / 292,630 306,710 310,760',
        }),
        form(linen, '216,556! 208,640 206,716! 240,728 272,716! 270,640 262,556!', {
          ink: 2.2,
          shade: 6,
          hem: '206,716! 240,728 272,716!',
          hemColor: RED,
          hemWidth: 7,
        }),
      ),
    },
    {
      name: 'chest',
      joint: [246, 560],
      draw: all(
        throat(skin, 252, 378, 1.05),
        form(robe, '208,362 170,380 160,440 176,500 180,564! 320,564! 326,500 340,440 332,380 294,360 252,424!', {
          shade: '300,366 314,460 290,570 350,570 354,390',
          folds: '178,500 196,526 212,536 / 324,490 306,520 298,536',
        }),
        at(252, 378, {}, collar(linen, '#dfa944', 160)),
        form(felt, '172,536 246,552 328,536 330,566 246,582 172,566', { shade: 6 }),
        form(gold, '228,544! 266,544! 268,580! 226,580!', { ink: 2.2, shade: 4 }),
      ),
    },
    {
      name: 'hand',
      joint: [136, 500],
      draw: all(
        at(
          80,
          488,
          { turn: -5 },
          form(wood, 'M-10-180H10V330H-10z', { shade: 6, shine: 'M-7-170H-3V320H-7z' }),
          form(gold, 'M-17-206H17V-172H-17z', { ink: 2.2, shade: 5 }),
          form(linen, '-17,-204! -46,-250 -40,-310 0,-400! 42,-310 46,-250 17,-204!', {
            shade: 10,
            folds: '-10,-214 -22,-260 / 10,-214 20,-260',
            on: patch(RED, '-80,-270! -30,-248 -6,-284 20,-250 80,-276! 80,-420! -80,-420!'),
          }),
          patch(RED, 'M-46-230c-7 12-7 20 0 20s7-8 0-20zM-58-180c-6 10-6 17 0 17s6-7 0-17z'),
        ),
        at(80, 488, { scale: 1.14 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [192, 398],
      draw: form(robe, '212,364 170,376 148,426 138,476 110,480! 92,540 102,600 132,646! 176,606 206,540 222,450', {
        hem: '110,480! 92,540 102,600 132,646!',
        hemColor: '#f1ece0',
        hemWidth: 14,
        shade: '224,440 194,550 132,646 220,640 250,500',
        folds: '184,420 166,470 146,494 / 194,470 170,530 142,552',
      }),
    },
    { name: 'offHand', joint: [344, 560], draw: at(350, 606, { turn: -4 }, laid(skin)) },
    {
      name: 'offArm',
      joint: [314, 398],
      draw: form(robe, '296,362 338,378 362,430 380,500 378,566! 350,600 318,596 296,574! 304,510 306,440', {
        hem: '378,566! 350,600 318,596 296,574!',
        hemColor: '#f1ece0',
        hemWidth: 14,
        shade: 16,
        folds: '330,420 350,480 350,540 / 322,470 330,520 326,560',
      }),
    },
    { name: 'head', joint: [254, 340], draw: head(false), hurt: head(true) },
  ],
};
