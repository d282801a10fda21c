/*
 * Draws an old seamstress as a `Hero`, with a quilt of two halves behind her, a needle in one hand
 * and a lantern in the other. The quilt and the head are built twice by functions with a flag, for
 * `draw` and for `hurt`; the needle is one fixed drawing. All of it is made as the module loads,
 * so palettes, `seam` and the helpers must come before the exported object. The list of limbs
 * starts with the quilt and ends with the head, and each hand precedes its sleeve so that the cuff
 * covers the wrist.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, form, glow, line, type Part, patch } from '../../ink/marks';
import { linen } from '../../ink/stuffs';
import { collar, shoe, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.tan;
/**
 * Robe, sleeves and both layers of the hood use this, so the hood reads as one piece although the
 * face is drawn between its layers.
 */
const dusk = shades(0xb6a4d8, 0x6a5698, 0x32285a);
/**
 * Fills the left half of the quilt and, again, one small patch on the apron, so the apron follows
 * when the quilt is recoloured.
 */
const day = shades(0xcdeefc, 0x86c4e4, 0x4a84b4);
/**
 * The right half of the quilt and a second apron patch. Moon and stars are drawn on top in their
 * own pale colour, which needs this to stay dark.
 */
const night = shades(0x5a6ab0, 0x28326c, 0x10163a);
const hair = shades(0xffffff, 0xe2e4e8, 0xa6abb6);
/**
 * The needle alone uses it. Its eye is a separate dark patch laid over the steel, not a hole in
 * the outline.
 */
const steel = shades(0xffffff, 0xd2dce6, 0x7e90a6);
const slipper = shades(0x6d5a62, 0x3c2c36, 0x1c1218);
/**
 * One colour for the stitches, for the loose ends of a ripped seam and for the thread through the
 * needle, so they all read as the same thread.
 */
const THREAD = '#c23a2b';

/**
 * Gives a path with four points, not a drawing. The tips lie `size` away from the centre and the
 * notches 0.3 of that along both axes: for 390,340 and 13 the top tip is 390,327 and the next
 * notch 393.9,336.1. Each string starts with M and ends with z, so several can be joined with +
 * into one path and filled by a single `patch`, as the night half does with six.
 */
const star = (x: number, y: number, size: number): string =>
  `M${x} ${y - size}L${x + size * 0.3} ${y - size * 0.3}L${x + size} ${y}L${x + size * 0.3} ${y + size * 0.3}L${x} ${y + size}L${x - size * 0.3} ${y + size * 0.3}L${x - size} ${y}L${x - size * 0.3} ${y - size * 0.3}z`;

/**
 * The edge both halves share, from top to bottom. Both outlines insert it in this same direction,
 * so the halves meet without a gap. When ripped, the day half keeps it and the night half takes an
 * edge of its own further right: 344 against 300 at the top and 360 against 296 at the bottom, a
 * gap of 36 to 64. The stitches run from x = 278 to 320 and so cross it along its whole length,
 * where x stays between 294 and 304. The first cross, for y = 270, spans 270 to 284; ripped, two
 * thin loose threads replace all ten.
 */
const seam = '300,250! 296,350! 304,450! 294,560! 302,680! 296,860!';

/** Yesterday, and tomorrow sewn to it. */
const quilt = (isRipped: boolean): Part =>
  all(
    form(day, `150,300 200,210 300,180! ${seam} 180,872! 96,846 40,860! 60,700 80,500!`, {
      shade: 0,
      on: all(
        patch('#fff0a8', oval(130, 440, 52)),
        line(
          '#ffd860',
          'M130 366v-26M130 540v-26M204 440h26M56 440h-26M182 388l18-18M78 388l-18-18M182 492l18 18M78 492l-18 18',
          8,
        ),
        patch(
          '#ffffff',
          'M90 640a26 26 0 0 1 50-8a22 22 0 0 1 40 10a16 16 0 0 1-4 32H96a18 18 0 0 1-6-34zM150 760a20 20 0 0 1 40-4a17 17 0 0 1 26 14a12 12 0 0 1-4 22h-60a14 14 0 0 1-2-32z',
        ),
      ),
      folds: '190,300 160,400 / 110,580 96,700 90,800 / 220,600 210,720 200,820',
    }),
    form(
      night,
      `${isRipped ? '344,240! 352,350! 340,450! 356,560! 344,680! 360,860!' : seam} 420,872! 500,848 556,862! 540,700 520,500! 452,300 400,210 300,180!`,
      {
        shade: 0,
        on: all(
          patch('#fff6d0', 'M470 380a54 54 0 1 0 30 96a42 42 0 1 1-30-96z'),
          patch(
            '#fff6d0',
            star(390, 340, 13) +
              star(400, 590, 16) +
              star(500, 580, 11) +
              star(460, 690, 15) +
              star(396, 760, 12) +
              star(516, 780, 14),
          ),
        ),
        folds: '410,300 440,400 / 490,620 504,720 510,810',
      },
    ),
    isRipped
      ? line(THREAD, 'M300 400q24 10 40 0M300 620q20 14 48 0', 3)
      : line(
          THREAD,
          [270, 330, 390, 450, 510, 570, 630, 690, 750, 810]
            .map(y => `M278 ${y}L320 ${y + 14}M320 ${y}L278 ${y + 14}`)
            .join(''),
          5,
        ),
  );

/**
 * The point is up at y = -400 and the eye at y = 306, with the origin in between where the hand
 * holds it. The thread starts at 0,306, the centre of the eye, so those two move together. It is
 * placed at 110,512 with a turn of 4, and the fist is drawn afterwards at 108,546 so that the
 * fingers close over the steel.
 */
const needle = all(
  form(steel, '0,-400! 9,-300 13,-60 14,280 12,340 0,356 -12,340 -14,280 -13,-60 -9,-300', {
    shade: 8,
    shine: '-8,-200 -9,200 -5,200 -4,-200',
  }),
  patch('#3a4254', oval(0, 306, 5, 24)),
  line(THREAD, '0,306 30,330 70,300 110,340 160,330', 4),
);

/**
 * The hood is in two parts: the back comes before the face, the front after the face and hair, and
 * its hem repeats the inner edge of the front outline, from 52,40 round to -50,40. Merging the
 * parts would either hide the face or leave it lying on top of the cloth. Unlike the quilt,
 * nothing here moves when hurt; position, scale and turn stay, and just eyes, brows and mouth
 * differ. The origin lands on 296,352, the same point as `face` in the hero.
 */
const head = (isHurt: boolean): Part =>
  at(
    296,
    352,
    { scale: 1.24, turn: -6 },
    form(dusk, '-46,-10! -62,-40 -48,-78 0,-98 50,-80 70,-36 68,40 78,110! 40,126 0,100! -30,120 -70,104! -56,40', {
      shade: 12,
      folds: '56,10 60,50 62,90',
    }),
    faceAt(0, 0, {
      shape: 'soft',
      skin,
      eyes: isHurt ? 'wide' : 'drowsy',
      iris: ['#3a2e6a', '#9a88d0'],
      brows: isHurt ? 'worried' : 'arched',
      browColor: '#c4c8d2',
      nose: 'hooked',
      mouth: isHurt ? 'whistle' : 'thin',
      age: 'old',
      marks: ['mole'],
      hasEar: true,
    }),
    form(hair, '-46,-2! -54,-24 -40,-54 2,-66 42,-52 56,-20 54,8! 44,-18 24,-38 -4,-48 -28,-36!', {
      line: '#6b6670',
      shade: 0,
      folds: '-4,-50 -8,-60 / 26,-40 20,-54',
    }),
    form(dusk, '-58,58! -60,-4 -56,-50 -2,-90 54,-56 66,-4 66,66! 52,40 48,-16 40,-42 2,-68 -38,-48 -50,-8 -50,40!', {
      hem: '52,40 48,-16 40,-42 2,-68 -38,-48 -50,-8 -50,40',
      hemWidth: 7,
      shade: 8,
    }),
    form(gold, 'M-2-96a10 10 0 1 0 .1 0z', { ink: 2, shade: 3 }),
  );

/** 三更婆婆 sews yesterday to tomorrow, with small stitches. The day between is hers. */
export const sangengpopo: Hero = {
  face: [296, 352],
  idle: swinging(2.2, { blade: -3, arm: -2, flow: -2 }, { blade: 4, arm: 5, nod: 4, flow: 3, breath: 1 }),
  limbs: [
    { name: 'back', joint: [300, 240], draw: quilt(false), hurt: quilt(true) },
    { name: 'hindLeg', joint: [340, 760], draw: at(350, 868, {}, shoe(slipper, linen, 70)) },
    { name: 'frontLeg', joint: [266, 760], draw: at(256, 868, {}, shoe(slipper, linen, 70)) },
    {
      name: 'skirt',
      joint: [306, 640],
      draw: all(
        form(dusk, '240,630! 218,720 200,812! 242,830 284,812 328,832 370,814 408,826! 394,720 376,630!', {
          hem: '200,812! 242,830 284,812 328,832 370,814 408,826!',
          shade: '340,630 364,730 360,840 430,840 410,660',
          folds: '246,700 236,750 230,796 / 364,700 376,750 378,796',
        }),
        form(linen, '262,640! 250,710 248,776! 290,790 332,778! 332,710 324,640!', { ink: 2.2, shade: 7 }),
        form(day, 'M262 690H286V716H262z', { ink: 1.8, shade: 0 }),
        form(night, 'M290 720H316V746H290z', { ink: 1.8, shade: 0 }),
        form(gold, 'M292 680H312V702H292z', { ink: 1.8, shade: 0 }),
      ),
    },
    {
      name: 'chest',
      joint: [306, 640],
      draw: all(
        throat(skin, 300, 464),
        form(dusk, '266,450 230,470 222,550 232,644! 384,644! 394,550 384,470 342,444 304,510!', {
          shade: '346,450 368,540 350,650 410,650 410,490',
          folds: '236,580 256,604 276,612',
        }),
        at(300, 464, {}, collar(linen, '#dfa944', 160)),
        form(gold, '226,618 306,634 388,618 390,644 306,660 226,644', { shade: 6 }),
      ),
    },
    {
      name: 'hand',
      joint: [166, 560],
      draw: all(at(110, 512, { turn: 4 }, needle), at(108, 546, { scale: 1.1 }, fist(skin))),
    },
    {
      name: 'arm',
      joint: [250, 490],
      draw: form(dusk, '270,452 228,466 204,510 180,544 140,540! 124,590 134,640 162,676! 206,650 238,600 260,530', {
        hem: '140,540! 124,590 134,640 162,676!',
        shade: '262,520 226,600 162,676 240,680 290,560',
        folds: '236,500 212,546 184,562 / 240,540 212,586 176,600',
      }),
    },
    {
      name: 'offHand',
      joint: [424, 560],
      draw: all(
        glow(0xffd070, 474, 650, 70),
        line('#2a1f26', 'M474 560V600', 4),
        form(
          shades(0xfff6cc, 0xffcf6a, 0xe0843a),
          '450,610! 430,640 430,670 450,700! 498,700! 518,670 518,640 498,610!',
          { shade: 8, folds: '462,612 452,654 462,698 / 486,612 496,654 486,698' },
        ),
        form(gold, 'M446 600H502V612H446zM448 698H500V710H448z', { ink: 2.2, shade: 0 }),
        at(474, 548, { isMirrored: true, scale: 1.06 }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [358, 490],
      draw: form(dusk, '342,448 386,464 410,510 430,536 446,536! 460,590 444,640 412,672! 380,620 360,560 346,500', {
        hem: '446,536! 460,590 444,640 412,672!',
        shade: 14,
        folds: '384,500 404,544 422,560 / 374,540 396,590 410,606',
      }),
    },
    { name: 'head', joint: [300, 436], draw: head(false), hurt: head(true) },
  ],
};
