/*
 * Draws a snow spirit as a `Hero` who floats: there are no leg limbs, the skirt ends in a bank of
 * snow, and the idle swing moves y between 6 and 20. Most of the drawing is written directly in
 * the limbs, with `icicles` as the one helper, called by both sleeves. The tresses are first in
 * the list and so fall behind the body, while the head is last. Only 'offHand' has a hurt drawing:
 * the palm stays and the hat it held is gone.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { palm, pointing } from '../../ink/hands';
import { all, at, cord, form, type Part } from '../../ink/marks';
import { red } from '../../ink/stuffs';
import { collar, fluffy, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Face, throat and both hands share it. It is nearly as pale as the hair and the ice, so the
 * outlines do much of the work of keeping them apart.
 */
const skin = shades(0xffffff, 0xe2eef8, 0xa4bcd4);
/**
 * Skirt, bodice and sleeves. Its darkest tone is copied as '#4f86b0' into the collar, so change
 * the two together. The hems of the sleeves repeat the cuff points of their outlines and have to
 * follow when a cuff is moved.
 */
const robe = shades(0xeaf8ff, 0xa2cfe8, 0x4f86b0);
/**
 * Used for the icicles, the collar, the sash, the snow at the foot of the skirt and the spikes on
 * the head. Icicles and spikes also share the line colour '#3f6a90', which is written out in both
 * places.
 */
const ice = shades(0xffffff, 0xcdeaf6, 0x7cb4d4);
/**
 * The two tresses and the hair around the face are separate forms in different limbs, and the
 * tresses hang from their own joint at 310,200. The shared palette makes them look like one head
 * of hair.
 */
const hair = shades(0xffffff, 0xe6eef8, 0xa8bcd4);
/**
 * Brim and bobble of the hat in her hand; its crown is `red`. All three come before the palm, so
 * the hand lies over the hat. The hurt palm repeats the same position, scale and mirroring,
 * because otherwise the hand would jump when the hat disappears.
 */
const fur = shades(0xd8b48c, 0x9a6c44, 0x5a3a22);
/**
 * Passed as `line` to all three hair forms; without it in one of them, the tresses and the hair at
 * the face would be outlined differently.
 */
const HAIR_LINE = '#6a84a4';

/**
 * Each place gives a triangle 18 wide at the top that hangs down by `long`: 152,486 with 54 runs
 * from 143,486 to the tip at 152,540 and back up to 161,486. The places are chosen to lie along
 * the lower edge of a sleeve, such as the stretch from 140,470 to 204,492, and the sleeve is drawn
 * after them, so it covers the tops where they overlap. If the outline of a sleeve changes, these
 * numbers need to follow it. An empty list simply draws nothing.
 */
const icicles = (places: readonly (readonly [x: number, y: number, long: number])[]): Part =>
  all(
    ...places.map(([x, y, long]) =>
      form(ice, `${x - 9},${y}! ${x},${y + long}! ${x + 9},${y}!`, { ink: 2, shade: 0, line: '#3f6a90' }),
    ),
  );

/** 雪魅 shows lost travellers the way: always the cold one. She keeps their hats. */
export const xuemei: Hero = {
  face: [296, 236],
  idle: swinging(2.8, { y: 6, flow: -6, offArm: -3 }, { y: 20, flow: 8, nod: -3, offArm: 5, breath: 1 }),
  limbs: [
    {
      name: 'tresses',
      joint: [310, 200],
      draw: all(
        form(hair, '300,170,60 390,180,80 460,240,66 500,330,40 548,372,0', {
          line: HAIR_LINE,
          shade: 14,
          folds: '340,170 410,190 470,270 / 330,190 400,220 450,300',
        }),
        form(hair, '310,220,60 376,280,66 400,370,50 450,440,0', {
          line: HAIR_LINE,
          shade: 12,
          folds: '340,250 380,320 400,380',
        }),
      ),
    },
    {
      name: 'skirt',
      joint: [290, 480],
      draw: all(
        form(
          robe,
          '242,470! 214,560 200,650 220,740 280,800 360,826 440,812! 380,790 350,750 360,700 372,640 362,560 336,470!',
          {
            shade: '310,480 330,600 310,700 360,800 460,830 420,600',
            folds: '250,540 236,640 256,720 / 300,560 300,660 316,740 / 336,560 346,640 336,700',
            on: cord('#ffffff', '190,690 260,730 330,720 400,680 / 210,760 290,790 380,790', 6),
          },
        ),
        form(ice, fluffy('150,852 190,812 270,800 360,816 440,806 470,850 400,872 220,872', 34), {
          line: '#5f8ab0',
          shade: 10,
        }),
      ),
    },
    {
      name: 'chest',
      joint: [290, 480],
      draw: all(
        throat(skin, 294, 342),
        form(robe, '260,330 228,348 226,400 240,440 242,490! 338,490! 342,440 356,400 354,348 324,326 294,384!', {
          shade: '326,330 336,400 316,490 370,490 372,350',
          folds: '242,440 256,460 / 340,430 326,456',
        }),
        at(294, 342, {}, collar(ice, '#4f86b0', 140)),
        form(ice, '236,462 290,476 344,462 344,490 290,504 236,490', { shade: 6 }),
      ),
    },
    {
      name: 'hand',
      joint: [134, 386],
      draw: at(130, 388, { turn: -92, scale: 1.2 }, pointing(skin)),
    },
    {
      name: 'arm',
      joint: [246, 362],
      draw: all(
        icicles([
          [152, 486, 54],
          [180, 500, 76],
          [210, 490, 50],
        ]),
        form(robe, '264,332 222,344 172,358 132,366! 126,420 140,470 166,504! 204,492 238,450 262,400', {
          hem: '132,366! 126,420 140,470 166,504!',
          hemColor: '#ffffff',
          hemWidth: 14,
          shade: '262,380 230,440 166,504 240,510 290,420',
          folds: '226,366 190,380 160,384 / 230,390 200,420 170,430',
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [420, 486],
      draw: all(
        form(red, '420,440! 424,404 460,386 500,402 508,440!', { shade: 8 }),
        form(fur, fluffy('408,454 416,430 464,424 514,430 520,456 464,462', 18), { shade: 5 }),
        form(fur, oval(464, 386, 12), { ink: 2.2, shade: 3 }),
        at(472, 476, { scale: 1.06, isMirrored: true }, palm(skin)),
      ),
      hurt: at(472, 476, { scale: 1.06, isMirrored: true }, palm(skin)),
    },
    {
      name: 'offArm',
      joint: [342, 362],
      draw: all(
        icicles([
          [372, 592, 50],
          [398, 586, 72],
        ]),
        form(robe, '326,330 364,344 388,396 410,450 436,470! 440,530 416,580 376,600! 356,530 342,460 332,390', {
          hem: '436,470! 440,530 416,580 376,600!',
          hemColor: '#ffffff',
          hemWidth: 14,
          shade: 16,
          folds: '360,390 386,450 404,490 / 356,440 374,500 384,540',
        }),
      ),
    },
    {
      name: 'head',
      joint: [300, 300],
      draw: at(
        296,
        236,
        { scale: 1.08, turn: -5 },
        faceAt(0, 0, {
          shape: 'heart',
          skin,
          eyes: 'sly',
          iris: ['#2f6a9a', '#8fd0f0'],
          brows: 'proud',
          browColor: '#8aa4c0',
          nose: 'small',
          mouth: 'smirk',
          marks: ['drop'],
          blush: 0.6,
          hasEar: true,
        }),
        form(
          hair,
          '-46,44! -60,0 -50,-52 -8,-77 34,-73 59,-42 62,2 54,40! 47,8 40,-16 18,-36 -8,-53! -26,-38 -40,-16 -43,14',
          {
            line: HAIR_LINE,
            shade: '22,-80 44,-46 46,40 80,40 76,-80',
            folds: '-8,-54 -6,-66 / 20,-38 22,-58 8,-72 / -28,-38 -30,-56',
          },
        ),
        form(ice, '-40,-56! -38,-92! -24,-70! -12,-112! 2,-76! 18,-118! 26,-72! 46,-90! 46,-50! 4,-70', {
          line: '#3f6a90',
          ink: 2.2,
          shade: 6,
        }),
      ),
    },
  ],
};
