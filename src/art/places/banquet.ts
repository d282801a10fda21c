/*
 * Paints a banquet table under lanterns, with a mountain of buns and somebody climbing it. `hours`
 * holds the colours that depend on the time, and `banquet` puts them into a scene whose shapes
 * stay the same. The lanterns come before the ridge and the buns, so both may cover them; the
 * tablecloth comes after the buns and hides their feet.
 */
import { fade, many, ridge, shine } from '../grounds/parts';
import { all, at, form, glow, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { type Shades, shades } from '../theme';

/**
 * Colours only. `sky` and `floor` are the stops of a gradient, and their number is free: here four
 * and five.
 */
interface Light {
  readonly sky: readonly number[];
  readonly far: number;
  readonly cloth: Shades;
  readonly floor: readonly number[];
}

/** The guests sit down in the evening, and still sit there at night. */
const hours = {
  evening: {
    sky: [0x7c1840, 0xd04848, 0xfc9c54, 0xffd88c],
    far: 0xa83c50,
    cloth: shades(0xffd890, 0xe09c40, 0x9c5428),
    floor: [0xc85c4c, 0x7c2c40, 0x481c34, 0x301428, 0x281022],
  },
  night: {
    sky: [0x0e1c48, 0x2c4890, 0x7878bc, 0xf0a8a0],
    far: 0x3c4c90,
    cloth: shades(0xf8a088, 0xc84448, 0x701c38),
    floor: [0x7074b4, 0x3c4484, 0x242c5c, 0x181e44, 0x141a3a],
  },
} satisfies Record<string, Light>;

const dough = shades(0xffffff, 0xfcf0dc, 0xd8b49c);
const paper = shades(0xfff4c0, 0xffb850, 0xe06c34);

/**
 * The origin lies at the foot, in the middle. Buns are set 58 apart and are a little wider than
 * that, so neighbours touch.
 */
const bun = (x: number, y: number): Part =>
  at(
    x,
    y,
    {},
    form(dough, 'M-30 2C-40-20-22-36-4-42C0-48 4-48 6-42C24-36 40-20 30 2z', {
      shade: 0,
      folds: 'M-2-40C-12-34-18-26-20-18M2-40V-20M6-40C14-34 18-26 20-18',
    }),
  );

/**
 * Buns per layer, from the bottom up. Layers lie 42 apart, and one bun fewer shifts a layer by
 * half a step: the lowest has its first at 473, 600, the next at 502, 558. The climber's rope ends
 * at 574, 438, on the top bun at 560, 474, so it has to be moved along with any change here.
 */
const ROWS = [4, 3, 2, 1];

/** The first ascent without soy sauce. */
const climber: Part = at(
  636,
  528,
  {},
  line('#f4ecd0', 'M-4-30C-26-52-46-72-62-90', 3),
  form(shades(0xa0d8f0, 0x3c8cc0, 0x1c4c78), '-14,0! -16,-20 -4,-30 10,-22 12,0!', { shade: 0, ink: 2.2 }),
  form(shades(0xffe8cc, 0xf4c8a0, 0xc08a68), oval(-4, -38, 9), { shade: 0, ink: 2.2 }),
  form(shades(0xf8b088, 0xd05c40, 0x802c30), '6,-24! 22,-26 24,-4 12,-2!', { shade: 0, ink: 2.2 }),
  form(shades(0xffe8a8, 0xd8a850, 0x8a5a2c), '-18,-40! -4,-56! 12,-40!', { shade: 0, ink: 2.2 }),
  line('#2a1f26', 'M-10-20L-24-32M-10 0L-14 8M6 0L10 8', 4),
);

/** Slogans hang between them. */
const LANTERNS = [
  [90, 180, 0.6],
  [336, 150, 0.46],
  [470, 120, 0.34],
  [664, 136, 0.5],
  [412, 398, 0.36],
] as const;

export const banquet = (hour: keyof typeof hours): Part => {
  const { sky, far, cloth, floor } = hours[hour];
  return all(
    fade('sky', sky, 'M0 0H720V620H0z'),
    shine('west', 0xfff0c0, 420, 520, 380, 170, 0.7),
    ...LANTERNS.map(([x, y, scale]) =>
      at(
        x,
        y,
        { scale },
        glow(0xffc060, 0, 0, 90, 0.8),
        form(paper, 'M-22 44C-44 0-40-46 0-48C40-46 44 0 22 44z', { shade: 0, ink: 2.6 }),
        patch('#fff6d8', oval(0, 42, 21, 6)),
      ),
    ),
    ridge(far, '-20,520! 80,440 180,500 300,420 420,500 560,440 740,500!', 0.8, 640),
    many(ROWS.length, row => many(ROWS[row], index => bun(560 + (index - (ROWS[row] - 1) / 2) * 58, 600 - row * 42))),
    climber,
    // The floor goes on behind the scallops of the cloth.
    fade('floor', floor, 'M0 680H720V1386H0z'),
    form(cloth, `M-10 598H730V690${each(9, () => 'q-41 34-82 0')}z`, {
      shade: 0,
      ink: 3,
      folds: each(8, index => `M${64 + index * 82} 616V684`),
    }),
    line('#fff8e0', 'M0 606H720', 4, 0.6),
  );
};
