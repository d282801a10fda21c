import { shine } from '#art/grounds/parts';
import { all, at, form, line, type Part, patch } from '#art/ink/marks';
import { each, oval } from '#art/shapes';
import { gold, shades } from '#art/theme';

// The two ways that begin at the great tree. Each stands on (0, 0).

const wood = shades(0xf0c090, 0xa87050, 0x5c3838);
const tiles = shades(0x94c4b8, 0x4c8484, 0x284c58);
const path = shades(0xf8ecc8, 0xe0c898, 0xa88c6c);
const leaf = shades(0xe8ffc0, 0x84d08c, 0x2f8470);
const white = shades(0xffffff, 0xfcf0ec, 0xd8c0c0);
const pink = shades(0xffc0d0, 0xe4809c, 0x9c405c);
const green = shades(0x94c878, 0x5c9c54, 0x2f6444);

const radish: Part = all(
  form(green, 'M0-50C-12-56-20-70-16-80C-6-78 0-66 1-54C4-68 12-80 24-80C24-68 14-54 2-50z', { shade: 0, ink: 2.2 }),
  form(white, '-4,-2! -24,-14 -20,-42 2,-52 24,-42 28,-14 8,-2!', { shade: 4, ink: 2.4 }),
  form(pink, '-20,-40! 2,-52 24,-40! 12,-34 -8,-34', { shade: 0, ink: 0 }),
  patch('#2a1f26', oval(-8, -24, 3, 4) + oval(8, -24, 3, 4)),
  line('#2a1f26', 'M-4-15q4 3 8 0', 2.2),
);

/** Somebody small holds the gate open, and would rather not be seen. */
export const gardenGate: Part = all(
  patch('#1c4c48', oval(0, 4, 104, 16), 0.35),
  form(path, '-40,-4! 40,-4! 58,22 96,44! -30,44! -24,20', { shade: 0, ink: 2.2 }),
  form(
    wood,
    'M-100 2V-58l8-10 8 10V2zM84 2V-58l8-10 8 10V2zM-84-44H-52V-32H-84zM-84-20H-52V-8H-84zM52-44H84V-32H52zM52-20H84V-8H52z',
    {
      shade: 0,
      ink: 2.4,
    },
  ),
  at(22, 0, {}, radish),
  form(wood, 'M-50 2V-104H-40L-4-92V10L-40 2z', { shade: 8, ink: 2.6, folds: 'M-30-98V4M-18-94V6' }),
  form(wood, 'M-60 2V-110H-44V2zM44 2V-110H60V2z', { shade: 3, ink: 2.6 }),
  form(tiles, 'M-92-108C-70-114-54-130-46-146H46C54-130 70-114 92-108L86-96H-86z', {
    shade: 8,
    ink: 2.8,
    folds: 'M-32-142L-48-100M-10-142L-14-100M12-142L16-100M34-142L50-100',
  }),
);

/** One leaf of the tree that has begun to shine. */
export const litLeaf: Part = all(
  shine('leaf', 0xfff8b0, 0, -70, 110, 100, 0.95),
  line('#6b4a58', 'M-4-166C-10-150 6-146 0-130', 5),
  form(leaf, '0,-136! 40,-104 46,-62 0,4! -46,-62 -40,-104', {
    shade: 10,
    ink: 3,
    shine: '-24,-96 -10,-112 -6,-90 -20,-70',
  }),
  line('#fffbd8', 'M0-120V-20M0-50L-26-72M0-50L26-72M0-78L-24-98M0-78L24-98M0-26L-16-42M0-26L16-42', 4, 0.95),
  form(
    gold,
    each(3, index => oval(-58 + index * 58, index === 1 ? -158 : -128, 5)),
    { shade: 0, ink: 1.6 },
  ),
);

const board = shades(0xa8704c, 0x80503c, 0x5a3430);

/** A plank from the old barn, on which a way has its name. */
export const signboard: Part = all(
  patch('#1c3c38', '-136,-36! 140,-36! 142,52! -132,52!', 0.3),
  form(board, '-140,-44! -60,-47 40,-43 140,-46! 137,0 140,44! 50,47 -60,43 -140,46! -137,0', {
    shade: 6,
    ink: 3,
    hem: true,
    hemColor: '#c8945c',
    hemWidth: 6,
    folds: 'M-120-20H20M-10 2H124M-124 24H60',
  }),
  patch('#f0d8a0', oval(-127, -33, 3.4) + oval(127, -33, 3.4) + oval(-127, 33, 3.4) + oval(127, 33, 3.4)),
);

const MARCHERS = [0, 1, 2, 3, 4, 5];

/** The radishes take a walk, the eldest first. */
export const march: Part = all(
  form(
    path,
    '-450,-14! -330,-8 -200,-22 0,-12 180,-24 330,-10 450,-18! 450,16! 330,24 160,12 0,24 -180,12 -330,26 -450,18!',
    { shade: 0, ink: 0 },
  ),
  patch('#1c4c48', MARCHERS.map(index => oval(-228 + index * 92, 4 + (index % 2) * 6, 32, 6)).join(''), 0.4),
  ...MARCHERS.map(index =>
    at(
      -228 + index * 92,
      index % 2 ? 4 : -4,
      { turn: index % 2 ? 7 : -7, scale: index === 0 ? 1.16 : 0.86 },
      line('#8a5c54', index % 2 ? 'M-10-6l-10 10M12-6l4 12' : 'M-10-6l-2 12M12-6l-8 10', 6),
      radish,
    ),
  ),
);
