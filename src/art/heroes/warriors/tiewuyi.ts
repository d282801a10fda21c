/*
 * Builds the picture of a hero in spiked armour, with a hedgehog beside him, as data: an idle
 * sway, nine limbs with a joint and a drawing each, and a scene. The nails are computed, not drawn
 * by hand: each is a short tuple, one function turns it into a path, and another gathers a whole
 * set into two parts that the limbs spread among their plates. A nail's position counts from the
 * group it stands in, or from the picture if there is none. The face position repeats the origin
 * of the head group, 274 by 256, and must follow it.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, wave } from '../../ink/hands';
import { all, at, cord, fine, flat, form, line, type Part, patch } from '../../ink/marks';
import { boot, round } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Only the face and the two hands show skin; the arms and legs are cloth under iron, so a change
 * here does not touch them.
 */
const skin = skins.rosy;
/**
 * Where a plate has a hem, its points usually repeat part of the outline, as with 334,792 374,808
 * 416,790 on the hind leg, and both copies need the same edit. Place in the list matters for
 * nails: the chest has six before its plates, so their roots are hidden, and others after them,
 * which stand on the metal.
 */
const iron = shades(0xa9a4b4, 0x625c70, 0x2b2734);
/**
 * The two side panels of the skirt use this set and mirror each other around x 284, to within 2
 * units: 176 against 392, 144 against 424. The belt and the head of the mace share it.
 */
const dark = shades(0x8a8494, 0x4a4454, 0x201c28);
/**
 * Sleeves, trousers, under-skirt and scarf. The trousers are listed after the boots and before the
 * leg plates, so the iron covers the knee.
 */
const cloth = shades(0xe6a878, 0xb0683c, 0x66351e);
/**
 * Boots and the shaft of the mace. Both boots stand at y 868, the same height as the origin of the
 * hedgehog's group.
 */
const leather = shades(0x8d7468, 0x54403c, 0x2a1e20);
/**
 * The middle tone returns as the string #d8402f in the small heart above the hedgehog, which does
 * not follow a change made here.
 */
const apple = shades(0xff9a7c, 0xd8402f, 0x8c1f22);
/**
 * Used for the leaf on the apple and nothing else.
 */
const green = shades(0xc4e59a, 0x63a64a, 0x2b6238);
/**
 * The bun sits on a group of its own inside the head group, so it takes that tilt and scale as
 * well as its own. Its nail is listed first and reaches from y -22 to -42, while the bun ends at
 * -28, so about 14 units stick out on top.
 */
const bun = shades(0xffffff, 0xfaf1e0, 0xd2bf9f);
/**
 * Covers the spines alone; the hedgehog's face and paw use a flat tone that is entered twice in
 * the scene.
 */
const hedgehog = shades(0xc79a6c, 0x85583a, 0x4a2d20);

/**
 * The first two numbers are the foot of the nail. The turn is in degrees, clockwise from straight
 * up, so 90 points right and 180 down. Length may be left out, and spike then takes 40; it is
 * measured from the foot to the tip.
 */
type Nail = readonly [x: number, y: number, turn: number, long?: number];

/** One side of a nail, or both. */
const spike = ([x, y, turn, long = 40]: Nail, left: number): string => {
  // Math.cos and Math.sin expect radians, hence the factor of pi over 180. All four points of the
  // outline share this one pair.
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  // Turns an offset from the nail's foot into a point in the drawing. Since y grows downwards, the
  // tip has a negative down value. For the nail 140, 462 with turn 196 and length 32, the tip at
  // across 0, down -32 comes out as 131.2 and 492.8, rounded to "131 493", which is below and a
  // little left of the foot.
  const place = (across: number, down: number) =>
    [x + across * cos - down * sin, y + across * sin + down * cos].map(Math.round).join(' ');
  // The path goes from the left corner along a bowed base to the right corner, then to the tip and
  // back. A nail at 284, 700 with no turn and left at -11 gives M273 705Q284 712 295 705L284 660z.
  // With left at 2 just the first point changes, to 286 705, which leaves a sliver along the right
  // side.
  return `M${place(left, 5)}Q${place(0, 12)} ${place(11, 5)}L${place(0, -long)}z`;
};

/**
 * However many nails go in, two parts come out: one gold path with all the outlines joined, then
 * one dark path at 0.35 over their right sides. Each outline opens with M and closes with z, so
 * joining them is harmless. The result is an array, so callers must spread it. Inside this
 * function all is the list of nails and hides the imported all. The arrow functions are needed
 * too, as a bare map(spike) would pass the index as left.
 */
const nails = (...all: readonly Nail[]): Part[] => [
  form(gold, all.map(nail => spike(nail, -11)).join(''), { ink: 2, shade: 0 }),
  patch('#5a2318', all.map(nail => spike(nail, 2)).join(''), 0.35),
];

/** 铁无衣 tried on armour for a living until he welded the nails to its outside. All he wants now is a hug. */
export const tiewuyi: Hero = {
  face: [274, 256],
  idle: swinging(1.8, { arm: -3, offArm: -4 }, { arm: 7, offArm: 9, breath: 1, nod: -3, y: 2 }),
  limbs: [
    {
      name: 'hindLeg',
      joint: [344, 690],
      draw: all(
        at(374, 868, {}, boot(leather)),
        form(cloth, '340,660,110 360,720,100 374,756,74!', { shade: 16 }),
        form(iron, '332,716 372,706 414,716 416,790 374,808 334,792', { hem: '334,792 374,808 416,790', shade: 14 }),
        ...nails([374, 766, 0, 44]),
      ),
    },
    {
      name: 'frontLeg',
      joint: [222, 690],
      draw: all(
        at(194, 868, {}, boot(leather)),
        form(cloth, '228,660,110 206,720,100 194,756,74!', { shade: 16 }),
        form(iron, '152,716 194,706 236,716 236,792 194,808 152,790', { hem: '152,790 194,808 236,792', shade: 14 }),
        ...nails([192, 766, 0, 44]),
      ),
    },
    {
      name: 'skirt',
      joint: [284, 620],
      draw: all(
        form(cloth, '172,610! 152,680 136,732! 180,746 232,734 284,750 336,734 388,746 432,730! 416,680 398,610!', {
          shade: 16,
        }),
        form(dark, '176,606! 156,660 144,708! 190,724 240,722! 250,660 254,606!', {
          hem: '144,708! 190,724 240,722!',
          shade: 14,
        }),
        form(dark, '392,606! 412,660 424,706! 380,724 330,722! 320,660 316,606!', {
          hem: '424,706! 380,724 330,722!',
          shade: 14,
        }),
        form(iron, '246,606! 238,670 232,720! 284,742 336,720! 332,670 324,606!', {
          hem: '232,720! 284,742 336,720!',
          shade: 14,
        }),
        ...nails([190, 690, -14], [380, 690, 14], [284, 700, 0]),
      ),
    },
    {
      name: 'hand',
      joint: [116, 414],
      draw: all(
        at(
          76,
          398,
          { turn: 8 },
          form(leather, 'M-8-130H8L7 60H-7z', { ink: 2.2, shade: 4 }),
          ...nails(
            [0, -196, 0, 38],
            [-34, -182, -45, 36],
            [34, -182, 45, 36],
            [-44, -156, -92, 30],
            [44, -156, 92, 36],
            [-30, -126, -136, 30],
            [30, -126, 136, 30],
          ),
          form(dark, oval(0, -156, 46), { shade: 14, shine: oval(-16, -174, 10, 7) }),
          ...nails([-16, -156, -14, 26], [18, -142, 20, 26]),
          form(gold, 'M-12 54H12V68H-12z', { ink: 2, shade: 0 }),
        ),
        at(76, 398, { turn: 14, scale: 1.2 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [188, 396],
      draw: all(
        form(cloth, '210,400,92 180,440,90', { shade: 14 }),
        form(iron, '206,452,86 164,438,80 122,418,60!', {
          hem: '135,390! 109,446! / 160,398 148,432 150,472',
          hemWidth: 9,
          shade: 13,
          shine: '142,408 160,406 178,414 160,416',
        }),
        ...nails([140, 462, 196, 32], [166, 400, -14, 28]),
      ),
    },
    {
      name: 'offArm',
      joint: [380, 396],
      draw: all(
        form(cloth, '372,404,92 404,446,90', { shade: 14 }),
        form(iron, '398,456,84 438,452,82 466,408,60!', {
          hem: '442,390! 492,424! / 412,416 440,440 474,448',
          hemWidth: 9,
          shade: 13,
        }),
        ...nails([468, 458, 124, 32], [444, 486, 160, 30]),
      ),
    },
    {
      name: 'offHand',
      joint: [474, 396],
      draw: all(
        at(496, 348, { turn: 28, scale: 1.12 }, wave(skin)),
        form(cloth, '462,408,66! 478,388,58!', { ink: 2.2, shade: 4 }),
      ),
    },
    {
      name: 'chest',
      joint: [284, 620],
      draw: all(
        ...nails(
          [160, 352, -44, 50],
          [196, 326, -14, 50],
          [400, 350, 42, 54],
          [366, 326, 12, 50],
          [138, 386, -78, 44],
          [432, 390, 80, 44],
        ),
        form(iron, '206,340 176,396 160,480 164,560 184,620! 388,620! 410,560 412,480 396,396 362,340 284,330', {
          shade: '360,330 380,460 360,630 430,630 430,360',
          hem: '164,560 220,580 350,580 410,560',
          hemWidth: 6,
        }),
        form(iron, '206,340 178,392 162,470 162,520! 220,542 350,542 412,520! 410,470 394,392 362,340 284,330', {
          hem: '162,520! 220,542 350,542 412,520!',
          shade: '360,330 380,460 364,560 430,560 430,360',
          shine: '186,424 176,470 176,504 196,470',
        }),
        form(dark, '170,606 230,618 340,618 402,604 402,636 340,650 230,650 172,636', {
          hem: '172,636 230,650 340,650 402,636',
          shade: 8,
        }),
        ...nails(
          [224, 404, -20, 44],
          [342, 404, 20, 44],
          [206, 480, -30, 44],
          [284, 460, 0, 50],
          [360, 480, 30, 44],
          [226, 566, -22, 42],
          [284, 580, 0, 42],
          [342, 566, 22, 42],
        ),
        form(iron, '210,334 176,338 144,366 138,412 178,424 216,414 230,372', {
          hem: '138,412 178,424 216,414',
          shade: 14,
          shine: '154,380 166,356 188,346 172,366',
        }),
        form(iron, '358,334 394,338 426,366 434,412 394,424 354,414 340,372', {
          hem: '434,412 394,424 354,414',
          shade: 14,
        }),
        ...nails([180, 392, -26, 46], [394, 392, 26, 46]),
        // An apple on his nails: all that has met him so far.
        round(
          404,
          304,
          form(apple, '0,-26 -14,-32 -32,-18 -32,10 -14,30 0,26 14,30 32,10 32,-18 14,-32', {
            ink: 2.2,
            shade: 9,
            shine: oval(-16, -10, 6, 9),
          }),
          cord('#6b4630', '0,-24 4,-38', 3),
          form(green, '4,-34! 16,-48 34,-46! 24,-32', { ink: 2, shade: 0 }),
        ),
        form(cloth, '216,330 284,352 352,330 356,352 284,376 214,352', { shade: 6, folds: '224,346 284,364 344,346' }),
      ),
    },
    {
      name: 'head',
      joint: [280, 328],
      draw: at(
        274,
        256,
        { turn: 4, scale: 1.1 },
        ...nails([0, -88, 0, 58], [-36, -76, -30, 40], [38, -76, 30, 40], [-58, -46, -62, 36], [62, -46, 62, 40]),
        faceAt(0, 0, {
          shape: 'heavy',
          skin,
          eyes: 'round',
          iris: ['#4a3a2a', '#a8834c'],
          brows: 'worried',
          nose: 'button',
          mouth: 'smile',
          marks: ['scar'],
          blush: 1.5,
        }),
        form(iron, '46,-30! 70,-20 72,24 58,56 40,66! 34,44 44,20 44,-6!', {
          hem: '40,66! 34,44 44,20 44,-6!',
          hemWidth: 7,
          shade: 8,
        }),
        form(iron, '-52,-30! -64,-20 -66,16 -56,44! -46,36 -48,10 -44,-10!', {
          hem: '-56,44! -46,36 -48,10 -44,-10!',
          hemWidth: 7,
          shade: 4,
        }),
        form(iron, '-66,-12! -66,-54 -38,-88 0,-98 42,-88 70,-54 72,-10! 40,-30 0,-36 -38,-30', {
          hem: '-66,-12! -38,-30 0,-36 40,-30 72,-10!',
          shade: '24,-100 44,-60 44,0 90,0 90,-100',
          shine: '-50,-44 -36,-70 -8,-84 -24,-64',
          folds: '0,-96 -4,-70 0,-44',
        }),
        at(
          0,
          -116,
          { turn: -5 },
          ...nails([0, -22, 3, 20]),
          form(bun, '-34,12 -30,-12 -10,-28 10,-28 30,-12 34,12 0,20', {
            ink: 2.2,
            shade: 8,
            folds: '0,-26 -8,-14 / 2,-26 12,-14 / -4,-26 -22,-10 / 6,-26 26,-8',
          }),
        ),
      ),
    },
  ],
  scene: at(
    474,
    868,
    {},
    form(
      hedgehog,
      '-46,0! -50,-18! -42,-24 -56,-44! -36,-44 -38,-68! -18,-58 -10,-82! 4,-64 20,-76! 26,-56 46,-60! 42,-38 60,-34! 48,-18 58,-4! 40,0!',
      { shade: 8 },
    ),
    form(flat(0xf8e3c4), '-38,0 -62,-12 -74,-24 -58,-34 -40,-46 -20,-34 -14,-10 -22,0', { ink: 2.2, shade: 0 }),
    patch('#2a1f26', `${oval(-74, -24, 6, 5)}${oval(-46, -26, 3.4, 4.4)}`),
    line('#7c2a2c', '-60,-12 -50,-8 -42,-14', 2.4),
    fine(patch('#e2685c', oval(-36, -18, 6, 4), 0.5)),
    form(flat(0xf8e3c4), '-24,-16 -34,-22 -42,-34 -32,-38 -18,-26', { ink: 2, shade: 0 }),
    patch('#d8402f', 'M-80-58C-96-74-84-90-78-78C-72-90-60-74-76-58z'),
  ),
};
