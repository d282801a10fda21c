import { each, oval } from '../shapes';
import { type Shades, shades } from '../theme';
import { all, at, flat, form, line, type Part, patch } from './marks';

// What is seen of giants alone: their fingers, teeth and tears are drawn one by one.

/** An open hand or foot with its palm to us. The wrist is at (0, 20) below; fingers of full length reach up to y = -145. */
export function paw(skin: Shades, long = 1): Part {
  const finger = (x: number, y: number, turn: number, length: number): Part => {
    const tip = -Math.round(length * long);
    return at(
      x,
      y,
      { turn },
      form(skin, `M-13 14V${tip}C-13 ${tip - 18} 13 ${tip - 18} 13 ${tip}V14z`, {
        shade: 'M4 20V-99H20V20z',
        on: patch(
          '#3c2430',
          `M-8 ${tip + 2}C-8 ${tip - 12} 8 ${tip - 12} 8 ${tip + 2}C4 ${tip - 3}-4 ${tip - 3}-8 ${tip + 2}z`,
        ),
        folds: `M-9 ${tip + 22}q9 5 18 0M-7 ${tip + 28}q7 4 14 0`,
      }),
    );
  };
  return all(
    finger(-34, -57, -8, 50),
    finger(-12, -65, -2, 62),
    finger(11, -63, 4, 58),
    finger(33, -53, 11, 42),
    form(
      skin,
      'M-40 20C-50-6-52-36-46-60C-36-72-26-70-22-68C-16-80-4-80 0-74C8-80 20-78 24-70C34-74 46-66 47-54C54-20 50 6 46 18C30 30-20 32-40 20z',
      { shade: 'M20-90C34-50 26 0 0 40H120V-90z', folds: 'M-22-62q3 16 0 30M0-68q3 18 1 34M23-64q0 16-3 28' },
    ),
  );
}

const IVORY = shades(0xfffdf2, 0xf6ead0, 0xc9b189);

/** A row of pointed teeth from one place to another, longer and shorter by turns; with a negative length they point upwards. */
export function fangs(left: number, top: number, right: number, bottom: number, count: number, long: number): Part {
  const [across, down] = [(right - left) / count, (bottom - top) / count];
  const tooth = (index: number) => {
    const [x, y] = [left + across * index, top + down * index].map(Math.round);
    const tip = long * (index % 2 ? 0.66 : 1);
    const side = `${Math.round(across * 0.1)} ${Math.round(tip * 0.7)} ${Math.round(across * 0.5)}`;
    return `M${x} ${y}q${side} ${Math.round(tip)}q${Math.round(across * 0.4)} ${Math.round(-tip * 0.3)} ${Math.round(across * 0.5)} ${Math.round(down - tip)}z`;
  };
  return form(IVORY, each(count, tooth), { ink: 2.2, shade: 0 });
}

/** An eye shut in pain; it lies on the open one. */
export const wince = (x: number, y: number, size: number, lid: Shades): Part =>
  at(
    x,
    y,
    { scale: size / 10 },
    form(lid, oval(0, 0, 12.5), { ink: 0, shade: 0 }),
    line('#2a1f26', '9,-7! -8,0! 9,7!', 34 / size),
  );

const WATER = shades(0xf2fbff, 0xa9d6ee, 0x5a94c0);

/** A drop that falls from above: sweat, a tear, rain. */
export const drop = (x: number, y: number, turn = 0, scale = 1, water: Shades = WATER): Part =>
  at(
    x,
    y,
    { turn, scale },
    form(water, 'M0-26C6-10 15-2 15 9C15 28-15 28-15 9C-15-2-6-10 0-26z', { ink: 2.2 / scale, shade: 5 }),
  );

/** Something hard has split along this line. */
export const crack = (places: string, width = 6): Part =>
  all(line('#fffdf2', `${places}`, width + 4, 0.35), line('#2a1f26', places, width));

/** A puff of steam, breath or dust, about `size` high. */
export const puff = (color: number, x: number, y: number, size: number): Part =>
  at(
    x,
    y,
    { scale: size / 36 },
    form(
      flat(color),
      'M-46 18C-64 14-62-10-42-12C-44-34-14-42-2-28C10-44 40-36 38-14C58-14 62 14 42 18C20 26-24 26-46 18z',
      {
        line: '#8d8590',
        ink: 80 / size,
        shade: 0,
      },
    ),
  );

const NEEDLES = shades(0xa9cf8a, 0x4c8358, 0x1f4440);

/** A pine on a mountainside, 100 high. */
export const pine = (x: number, y: number, scale = 1, needles: Shades = NEEDLES): Part =>
  at(
    x,
    y,
    { scale },
    form(needles, 'M0-100L18-70L10-70L28-42L18-42L38-10H7V4H-7V-10H-38L-18-42L-28-42L-10-70L-18-70z', {
      ink: 2.2 / scale,
      shade: 7,
    }),
  );

const [ROOF, WALL] = [shades(0x8ea6d2, 0x46609a, 0x233362), shades(0xfff4dc, 0xe8c9a0, 0xb07f5c)];

/** A small temple on a mountain, 140 high: whoever carries it is huge. */
export const temple = (x: number, y: number, turn = 0, scale = 1): Part =>
  at(
    x,
    y,
    { turn, scale },
    form(WALL, 'M-48 0V-54H48V0z', { ink: 2.4, shade: 10 }),
    patch('#8c3028', 'M-44-54H-36V0H-44zM36-54H44V0H36zM-12-40H12V0H-12z'),
    form(ROOF, 'M-78-50C-56-56-44-66-38-80H38C44-66 56-56 78-50L72-40H-72z', { ink: 2.4, shade: 7 }),
    form(WALL, 'M-26-80V-102H26V-80z', { ink: 2.4, shade: 6 }),
    form(ROOF, 'M-52-98C-34-104-16-118 0-140C16-118 34-104 52-98L46-90H-46z', { ink: 2.4, shade: 7 }),
  );
