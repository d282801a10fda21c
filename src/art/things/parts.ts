import { all, at, cord, form, type Look, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { gold, type Shades, shades } from '../theme';

// What several things on tiles are made of. A thing is drawn on 112 x 112 from the top left and fills 14 to 98; the number
// of a tile covers its lower right.

/** A thing that comes in grades: a purse by its size, a sword by its quality. The first grade is 1. */
export interface Growing {
  readonly grades: number;
  readonly draw: (grade: number) => Part;
}

export const grows = (grades: number, draw: (grade: number) => Part): Growing => ({ grades, draw });

export type Things = Readonly<Record<string, Part | Growing>>;

export { gold };
export const steel = shades(0xffffff, 0xb9c6d6, 0x66768e);
export const bronze = shades(0xf4e2a0, 0xb08a42, 0x5f4420);
export const paper = shades(0xfffdf2, 0xf3e4bf, 0xd0ad72);
export const red = shades(0xf0705a, 0xc53a2c, 0x7e1c1c);
export const jade = shades(0xd9fbe6, 0x52c596, 0x16705a);
export const teal = shades(0xd4fffa, 0x36c3cf, 0x0d6a8c);
export const wood = shades(0xb97a48, 0x7d4a2a, 0x4a2818);
export const night = shades(0x4b5fa8, 0x2a3675, 0x171c48);
export const ivory = shades(0xffffff, 0xf8f4ec, 0xd8c9b8);
export const plate = shades(0x7f93b8, 0x4d5f8c, 0x2b3560);
export const rose = shades(0xffeef4, 0xffb3c8, 0xd0608a);
export const violet = shades(0xe8d2ff, 0x9a62d8, 0x4f2490);

/** Any solid part of a thing, with the line and the shadow that suit a tile. */
export const solid = (color: Shades, outline: string, look: Look = {}): Part =>
  form(color, outline, { ink: 2.6, shade: 6, ...look });

/** A ball, a disc, a plate; `high` makes an oval of it. */
export const disc = (color: Shades, x: number, y: number, wide: number, high = wide, look: Look = {}): Part =>
  solid(color, oval(x, y, wide, high), { shade: wide / 4, ...look });

/** Where light runs along an edge. */
export const gleam = (along: string, width = 2.4): Part => line('#fffbe0', along, width);

/** A star with four points. */
export const spark = (x: number, y: number, size: number, color = '#fff3b0'): Part => {
  const inner = size * 0.3;
  return patch(
    color,
    `M${x} ${y - size}L${x + inner} ${y - inner}L${x + size} ${y}L${x + inner} ${y + inner}L${x} ${y + size}` +
      `L${x - inner} ${y + inner}L${x - size} ${y}L${x - inner} ${y - inner}z`,
  );
};

/** A coin with a square hole. */
export const coin = (x: number, y: number, size: number): Part =>
  at(
    x,
    y,
    { scale: size / 20 },
    solid(gold, oval(0, 0, 20), { shade: 'M12-14A18.400 18.400 0 0 1-12 14A23 23 0 0 0 12-14z', ink: 52 / size }),
    line('#8a5516', oval(0, 0, 15.2), 1.8),
    solid(wood, 'M-6-6H6V6H-6z', { ink: 1.8, shade: 0 }),
    gleam('M-17.200-2A17.400 17.400 0 0 1-2-17.200'),
  );

/** A seal of wax. */
export const seal = (x: number, y: number, size = 11, wax: Shades = red): Part =>
  at(
    x,
    y,
    { scale: size / 11 },
    solid(wax, oval(0, 0, 11), { shade: 3, ink: 2.2 }),
    line('#ffd9c4', 'M-5 1A6 6 0 0 1 0-6', 2.4),
  );

/** Hangs down from (x, y): a knot and its threads. */
export const tassel = (x: number, y: number, long = 26, thread: Shades = red, turn = 0): Part =>
  at(
    x,
    y,
    { turn },
    solid(thread, `M-3 4H3L8 ${long}L3 ${long - 3}L0 ${long + 1}L-4 ${long - 3}L-8 ${long}z`, { shade: 3, ink: 2.2 }),
    disc(gold, 0, 3, 4.5, 4.5, { ink: 2 }),
  );

/** A blossom with five petals. */
export const blossom = (x: number, y: number, size = 7, petal = rose): Part =>
  all(
    ...Array.from({ length: 5 }, (_, index) => {
      const angle = ((index * 72 - 90) * Math.PI) / 180;
      return disc(petal, x + Math.cos(angle) * size, y + Math.sin(angle) * size, size * 0.72, size * 0.72, {
        ink: 1.8,
        shade: 0,
      });
    }),
    patch('#ffe08a', oval(x, y, size * 0.6)),
  );

/** Two wisps of steam; (x, y) is the foot of the left one. */
export const steam = (x: number, y: number, high = 1): Part =>
  at(x, y, { scale: high }, cord('#ffffff', 'M0 0Q-6-6 0-12T0-23M20-1Q14-7 20-13T20-24', 4));

/** A flame that reaches this far above and below (x, y). */
export const flame = (x: number, y: number, size: number, fire = shades(0xffe27a, 0xff9a2e, 0xd8451e)): Part =>
  at(
    x,
    y,
    { scale: size / 13 },
    solid(fire, 'M0-14C3-8 10-4 10 4C10 10 5 13 0 13C-5 13-10 10-10 4C-10 0-8-3-6-6C-5-3-4-2-2-2C-1-6-2-10 0-14z', {
      ink: 26 / size,
      shade: 0,
    }),
    patch('#fff6b8', 'M0 0C3 3 6 5 5 8C3 12-3 12-5 8C-6 5-2 4 0 0z'),
  );

/** The same on the left and on the right. */
export const both = (part: Part): Part => all(part, at(112, 0, { isMirrored: true }, part));

export const leaf = shades(0xe2f7b0, 0x7cba55, 0x2f6a38);
export const iron = shades(0x9aa6ba, 0x4f5a70, 0x262c3e);
export const straw = shades(0xfbe6ae, 0xd9ad5c, 0x8c6128);
export const stone = shades(0xf0ece2, 0xb0a898, 0x6a6258);
export const azure = shades(0xe2f6ff, 0x6db8e4, 0x255f92);
export const ice = shades(0xffffff, 0xb8e6f8, 0x4a97c8);
export const crimson = shades(0xf79a7c, 0xc8442f, 0x7a2018);
export const blush = shades(0xfff6d8, 0xffb488, 0xdc4f64);
export const skin = shades(0xfff0e0, 0xf8d2b4, 0xd99a78);

/** A star with five points. */
export const star = (x: number, y: number, size: number, metal: Shades = gold): Part => {
  const points = Array.from({ length: 10 }, (_, index) => {
    const [angle, far] = [((index * 36 - 90) * Math.PI) / 180, index % 2 ? size * 0.52 : size];
    return `${(x + Math.cos(angle) * far).toFixed(1)} ${(y + Math.sin(angle) * far).toFixed(1)}`;
  });
  return solid(metal, `M${points.join('L')}z`, { shade: 0, ink: 2.2 });
};

/** A cloud with a flat foot, 60 wide; (x, y) is the middle of the foot. */
export const cloud = (x: number, y: number, scale = 1, color: Shades = ivory): Part =>
  at(
    x,
    y,
    { scale },
    solid(color, 'M-20 0C-34 0-33-17-21-17C-21-30-5-33 1-23C9-31 23-25 21-14C33-14 32 0 20 0z', {
      ink: 2.6 / scale,
      shade: 5,
    }),
  );

/** Smoke along a way of its own. */
export const smoke = (along: string, width = 4): Part => cord('#ffffff', along, width);

/** An hourglass, 54 high; (x, y) is its waist. */
export const hourglass = (x: number, y: number, frame: Shades, turn = 0): Part =>
  at(
    x,
    y,
    { turn },
    solid(ivory, 'M-14-18H14C14-6 4-4 4 0C4 4 14 6 14 18H-14C-14 6-4 4-4 0C-4-4-14-6-14-18z', { shade: 3 }),
    patch('#e0902c', 'M-8-8H8C5-4 2-3 0 0C-2-3-5-4-8-8zM-11 16C-8 9-3 8 0 6C3 8 8 9 11 16z'),
    solid(frame, 'M-20-27H20V-18H-20zM-20 18H20V27H-20z', { shade: 0 }),
  );

/** Two eyes and a mouth, 16 wide. */
export const littleFace = (x: number, y: number, scale = 1, isAsleep = false): Part =>
  at(
    x,
    y,
    { scale },
    isAsleep
      ? line('#2a1f26', 'M-12 0Q-8 4-4 0M4 0Q8 4 12 0', 2.4 / scale)
      : patch('#2a1f26', oval(-7, 0, 2.6, 3.4) + oval(7, 0, 2.6, 3.4)),
    line('#2a1f26', 'M-3 8Q0 11 3 8', 2 / scale),
    patch('#f58a8a', oval(-13, 6, 3.4, 2.4) + oval(13, 6, 3.4, 2.4), 0.7),
  );
