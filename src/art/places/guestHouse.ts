/*
 * Paints the front of an inn at dusk, with lit windows between posts and a pair of oversized feet
 * sticking out of the middle one. Two small helpers turn a window's center into path text, and the
 * joined texts are filled or stroked in one go. Light, guests, bars and frames follow in that
 * order, which makes the guests dark shapes on the light and behind the bars. The feet are placed
 * after the posts and can also be used on their own.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

const wall = shades(0x7ca0b0, 0x4c6c84, 0x2c4058);
const wood = shades(0xc88c68, 0x74483c, 0x3c2430);
const tile = shades(0x94a8d0, 0x445c90, 0x202c54);
const skin = shades(0xffe8cc, 0xf4bc94, 0xb87c64);
const cloth = shades(0xf8a488, 0xc84c48, 0x701c34);
/**
 * A string, as patch and line get their colors here, whereas shades, fade and shine are given
 * numbers.
 */
const LIT = '#ffd87c';

/**
 * x is the center: the window at 82 runs from 36 to 128. The path is closed, so several can be
 * joined into one. Stroked 12 wide and then 7 wide, it keeps a dark edge of 2.5 on both sides.
 */
const frame = (x: number): string => `M${x - 46} 146h92v104h-92z`;
/**
 * The ends stop 4 short of the frame's line, and the 12 wide stroke drawn later reaches 6 inwards
 * and hides them. The window at 360 is left out of the list, as the feet need it open.
 */
const bars = (x: number): string => `M${x} 150V246M${x - 42} 184H${x + 42}`;

/** Who looks out, who reads, who is not to be disturbed. */
const guests = all(
  patch('#5c3038', 'M54 246C54 214 70 216 72 206C62 194 68 176 82 176C96 176 102 194 92 206C94 216 112 214 112 246z'),
  patch(
    '#5c3038',
    'M196 246C200 226 210 222 214 214C206 200 212 190 224 190C238 190 240 202 234 214C244 220 248 230 250 246zM236 226l30-8 4 16-30 8z',
  ),
  patch('#5c3038', 'M480 246V226H500V206H492L508 186L524 206H516V226H540V246z'),
);

/** The beds are for guests of the usual size. */
export const feet: Part = all(
  form(cloth, '-50,0! -48,-34 0,-44 48,-34 50,0!', { shade: 0, folds: '-24,-36 -26,-4 / 22,-36 24,-4' }),
  ...([-1, 1] as const).map(way =>
    at(
      way * 23,
      0,
      { isMirrored: way > 0, turn: way * 6 },
      form(skin, '-14,30 -16,8 -20,-16 -18,-36 0,-42 16,-34 16,-10 12,8 12,28 0,38', {
        shade: 5,
        ink: 2.6,
        folds: '-10,10 0,14 8,10',
      }),
      form(skin, `${oval(12, -42, 8)}${oval(0, -50, 6)}${oval(-9, -48, 5)}${oval(-17, -42, 4.5)}`, {
        shade: 0,
        ink: 2.4,
      }),
    ),
  ),
);

/** An inn for travelling swordsmen, at lamp-lighting. */
export const guestHouse: Part = all(
  fade('evening', [0x20345c, 0x4c7490], 'M0 0H720V130H0z'),
  form(wall, 'M-10 110H730V330H-10z', { shade: 0, ink: 3 }),
  patch(LIT, [82, 222, 360, 498, 638].map(frame).join('')),
  guests,
  line('#74483c', [82, 222, 498, 638].map(bars).join(''), 4),
  line('#2a1f26', [82, 222, 360, 498, 638].map(frame).join(''), 12),
  line('#a86c50', [82, 222, 360, 498, 638].map(frame).join(''), 7),
  shine('windows', 0xffd070, 360, 200, 400, 130, 0.35),
  form(
    wood,
    'M-10 280H730V300H-10zM146 120H160V330H146zM284 120H298V330H284zM422 120H436V330H422zM560 120H574V330H560z',
    { shade: 0, ink: 2.6 },
  ),
  form(tile, `M-10 84H730V128${each(25, () => 'q-15 16-30 0')}z`, {
    shade: 0,
    ink: 3,
    folds: each(24, index => `M${20 + index * 30} 84V126`),
  }),
  at(360, 252, {}, feet),
  fade('street', [0x8ca4a4, 0x44607c, 0x283c5c, 0x1c2a48, 0x18243e], 'M0 326H720V1386H0z'),
  shine('pavement', 0xffd070, 360, 350, 330, 50, 0.5),
);
