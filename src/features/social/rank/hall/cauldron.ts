import { fade, shine } from '#art/grounds/parts';
import { all, at, form, line, type Part, patch } from '#art/ink/marks';
import { each, oval } from '#art/shapes';
import { shades } from '#art/theme';

const bronze = shades(0xa8e0b8, 0x3f8c7c, 0x143c48);
const leaf = shades(0xc8f0a0, 0x6cb06c, 0x2f7058);
const dough = shades(0xfffaf0, 0xf8e4c0, 0xc89c6c);

/** So much of a turn, as a place on a circle. */
const onCircle = (share: number, radius: number): readonly [x: number, y: number] => [
  Math.round(radius * Math.sin(2 * Math.PI * share)),
  Math.round(-radius * Math.cos(2 * Math.PI * share)),
];

const studs = each(24, index => oval(...onCircle((index + 0.5) / 24, 291), 6));

const dumpling = (share: number, turn: number): Part => {
  const [x, y] = onCircle(share, 246);
  return at(
    x,
    y,
    { turn },
    form(dough, '-25,8! -20,-12 0,-20 20,-12 25,8! 0,14', {
      shade: 5,
      ink: 2.4,
      folds: 'M-12-14L-9-2M0-18V-4M12-14L9-2',
    }),
  );
};

const onions = each(16, index => {
  const [x, y] = onCircle((index * 0.382) % 1, 120 + ((index * 53) % 136));
  return `${oval(x, y, 8, 6)}${oval(x, y, 4, 3)}`;
});

/** The soup that all the world is after. In the middle floats a leaf that carries a person. */
export const cauldron: Part = all(
  form(bronze, 'M-318-46H-286V46H-318zM286-46H318V46H286z', { shade: 5, ink: 3 }),
  form(bronze, oval(0, 0, 306), { shade: 0, ink: 3.4 }),
  patch('#d8f4c8', studs, 0.7),
  form(bronze, oval(0, 0, 278), { shade: 0, ink: 3 }),
  fade('soup', [0x7c3c24, 0xa45c30, 0x8c4828], oval(0, 0, 270)),
  shine('shallow', 0xffc46c, 0, 10, 230, 210, 0.8),
  line(
    '#ffe0a0',
    each(4, index => `M${-190 + 34 * index} ${-150 + 96 * index}q40-16 84 0t84 0`),
    4,
    0.35,
  ),
  patch('#5ca45c', onions, 0.85),
  dumpling(0.02, -8),
  dumpling(0.455, 12),
  dumpling(0.56, -14),
  at(
    0,
    148,
    {},
    form(leaf, 'M-82-62C-74-96 74-96 82-62C76-28 24-30 8-30L0-48L-10-30C-30-30-76-30-82-62z', {
      shade: 6,
      ink: 2.6,
      folds: 'M0-58L-60-72M0-58L-56-46M0-58L56-72M0-58L58-46M0-58V-84',
    }),
  ),
);

/** Flagstones by a low fire, seen from above. */
export const hallFloor: Part = all(
  fade('floor', [0x12282e, 0x1c3c42, 0x18343a, 0x0e2028]),
  line(
    '#0a181e',
    each(10, index => `M0 ${16 + index * 150}H720`) + each(5, index => `M${60 + index * 150} 0V1386`),
    5,
    0.6,
  ),
  patch(
    '#2c5058',
    each(40, index => {
      const [x, y] = [60 + (index % 4) * 150, 16 + Math.floor(index / 4) * 150];
      return `M${x + 75} ${y + 52}l23 23l-23 23l-23-23z`;
    }),
    0.6,
  ),
  shine('fire', 0xf08c4c, 360, 520, 420, 460, 0.5),
);
