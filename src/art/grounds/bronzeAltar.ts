/*
 * Composes a Ground whose still scene, moving parts and dark corners are separate lists of shapes.
 * The altar is written in picture coordinates round x 360, while cauldrons and dust are small
 * shapes that at moves and scales. Back goes from the sky to the cauldrons, so whatever stands
 * nearer is listed later. The flames over the cauldrons belong to life, where they can fade on
 * their own, and they repeat the cauldrons' x values 92 and 628 by hand. The front cauldron is a
 * flat copy with its own outline and does not follow changes to the bronze one.
 */
import { all, at, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, many, mist, ridge, scattered, shine, slab } from './parts';

/**
 * Shared by all three terraces. The front scrollwork repeats the darkest tone as '#7a4c26'.
 */
const earth = shades(0xf6cf84, 0xc98f45, 0x7a4c26);
/**
 * Serves the cauldrons and the cart alike. The cart's wheels are a line, which takes a colour as
 * text, so they repeat the darkest tone as '#274a40'.
 */
const bronze = shades(0xb8dcb8, 0x5f8f74, 0x274a40);
const night = 0x3a2018;

/**
 * The legs end at y 0, so foot is the ground line and x the middle. The lip comes last because it
 * spans -70 to -60 and so hides both the lower ends of the handles at -66 and the top edge of the
 * body at -64. At foot 726 and size 0.95 the lip lies at about y 660 to 669, and the flames in
 * life, which end at 664, seem to rise out of it. A new foot or size needs new flame heights.
 */
const cauldron = (x: number, foot: number, size: number): Part =>
  at(
    x,
    foot,
    { scale: size },
    form(bronze, '-54,-64! 54,-64! 60,-34 40,-14 -40,-14 -60,-34', {
      shade: 14,
      ink: 2,
      folds: 'M-46-48H46M-30-48V-30H-18V-42M30-48V-30H18V-42M-6-48V-30H6V-42',
    }),
    form(bronze, 'M-40-20L-46 0H-32L-24-16zM40-20L46 0H32L24-16zM-58-66V-86H-44V-66zM58-66V-86H44V-66z', {
      shade: 3,
      ink: 2,
    }),
    form(bronze, 'M-64-70H64V-60H-64z', { shade: 2, ink: 2 }),
  );

/** Three terraces of yellow earth, and on top the compass cart. Its figure points at itself. */
const altar: Part = all(
  ...[0, 1, 2].map(index => {
    // Half the width at the base, and the y of the base. The step of 58 equals the height of a
    // terrace, so each stands exactly on the one below: the first goes from 694 up to 636, where
    // the second begins. The first is 240 to each side at its top and the second 196 at its base,
    // which leaves a ledge of 44. Change one 58 and the other must follow, or gaps open.
    const [half, y] = [262 - index * 66, 694 - index * 58];
    return form(earth, `M${360 - half} ${y}L${360 - half + 22} ${y - 58}H${360 + half - 22}L${360 + half} ${y}z`, {
      shade: 24,
      ink: 2,
      folds: `M${360 - half + 60} ${y - 20}h90M${360 + half - 170} ${y - 34}h80`,
    });
  }),
  form(shades(0xffe9b8, 0xe0b06a, 0x9a6a3a), 'M322 694L336 522H384L398 694z', {
    shade: 8,
    ink: 1.8,
    folds: 'M324 670H396M326 646H394M328 622H392M331 598H389M333 574H387M335 550H385',
  }),
  form(bronze, 'M316 500H404V514H316z', { shade: 2, ink: 2 }),
  line('#274a40', 'M336 494a20 20 0 1 0 .1 0zM384 494a20 20 0 1 0 .1 0z', 6),
  form(bronze, '344,500! 346,452 352,430 368,430 374,452 376,500!', { shade: 7, ink: 2, folds: 'M348 470H372' }),
  form(bronze, 'M360 398a17 18 0 1 0 .1 0z', { shade: 5, ink: 2 }),
  form(bronze, '374,446,9! 402,434,8 392,414,7 372,412,5!', { shade: 2, ink: 1.8 }),
);

/**
 * Drawn round its own middle, 160 to each side before scaling. At x 120 and size 1.2 it reaches
 * from -72 to 312, so a cloud may start beyond the picture's edge.
 */
const dust = (x: number, y: number, size: number): Part =>
  at(x, y, { scale: size }, patch('#f9dca0', '-160,0 -90,-18 -20,-10 60,-24 160,-4 90,14 0,8 -80,18', 0.6));

/** 轩辕台: a terrace of yellow earth, bronze cauldrons, and a compass that has an opinion. */
export const bronzeAltar: Ground = {
  back: all(
    fade('sky', [0x9a5a48, 0xd98a4c, 0xf6bf6a, 0xffe2a0, 0xffe2a0]),
    shine('sun', 0xfff0c0, 360, 420, 260, 260, 0.95),
    patch('#fff2c8', 'M360 320a96 96 0 1 0 .1 0z', 0.75),
    ridge(0xe0a45c, '-20,560! 90,540! 130,500! 250,500! 290,550! 440,550! 480,490! 610,490! 650,540! 740,540!', 0.85),
    mist(0xffe0a0, 580, 80, 0.7),
    floor([0xf6cf88, 0xdba25e, 0xa86e42, 0x55342c]),
    scattered(0x8a5430, 0.24, lying(31, 34, slab)),
    lane(0xffe9b0),
    altar,
    cauldron(92, 726, 0.95),
    cauldron(628, 726, 0.95),
  ),
  life: [
    {
      draw: all(dust(120, 560, 1.2), dust(560, 610, 1.5), dust(300, 520, 0.8)),
      joint: [360, 560],
      seconds: 12,
      x: 120,
      fade: 0.5,
    },
    {
      draw: all(
        ...[92, 628].map(x =>
          all(
            glow(0xffa040, x, 644, 60, 0.8),
            patch('#ffc860', `M${x} 602C${x + 16} 626 ${x + 22} 650 ${x} 664C${x - 22} 650 ${x - 14} 628 ${x} 602z`),
          ),
        ),
      ),
      joint: [360, 664],
      seconds: 2,
      fade: 0.25,
    },
  ],
  front: [
    all(
      patch(css(night), 'M0 0H120V20H104V46H120V66H60V230L0 260z'),
      line('#7a4c26', 'M8 90H52M8 110H40V130H18V120', 5),
    ),
    all(
      patch(css(night), 'M720 0H600V20H616V46H600V66H660V230L720 260z'),
      line('#7a4c26', 'M712 90H668M712 110H680V130H702V120', 5),
    ),
    at(
      64,
      1338,
      { scale: 1.25 },
      patch(css(night), '-54,-64! 54,-64! 60,-34 40,-14 -40,-14 -60,-34'),
      patch(css(night), 'M-40-20L-46 0H-32L-24-16zM40-20L46 0H32L24-16zM-58-66V-90H-44V-66zM58-66V-90H44V-66z'),
    ),
    all(
      form(flat(night), 'M640 1340V1180H656V1340zM704 1340V1180H720V1340zM628 1196H720V1212H628z', {
        shade: 0,
        ink: 0,
      }),
      many(3, index => patch(css(night), `M${646 + index * 26} 1212h18l4 52h-26z`)),
    ),
  ],
};
