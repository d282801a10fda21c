/*
 * Draws a night hall where a great bronze pot of soup, with two eyes, stands over a fire and has
 * small bowls along its rim. Parts are listed from back to front, so moving one in the list
 * changes what it covers. The tripod is drawn round its own origin and then put at 360,152, while
 * the bowls are placed in picture units, so moving the tripod leaves the bowls and firelight
 * behind.
 */
import { billow, fade, shine } from '../grounds/parts';
import { eye } from '../ink/beast';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * Legs and handles are painted before the body and rim, which cover the ends where they join.
 */
const bronze = shades(0xa8e0b8, 0x3f8c7c, 0x143c48);
/**
 * The ladle's shaft repeats the middle tone as '#b87444', so change both together.
 */
const wood = shades(0xf4c890, 0xb87444, 0x6e4228);
const china = shades(0xffffff, 0xe0ecf4, 0x8ca8c8);
const steam = shades(0xffffff, 0xe4f0e8, 0x9cc4bc);

/**
 * The rim is at y - 18 and 42 wide, the foot at y + 2. For bowl(172, 184) that gives x 151 to 193
 * and y 166 to 186, which the scene's shift of -26 lifts to 140 to 160. Centres nearer than 42
 * would make the rims overlap.
 */
const bowl = (x: number, y: number): Part =>
  all(
    form(
      china,
      `M${x - 21} ${y - 18}H${x + 21}C${x + 20} ${y - 4} ${x + 12} ${y} ${x + 8} ${y + 2}H${x - 8}C${x - 12} ${y} ${x - 20} ${y - 4} ${x - 21} ${y - 18}z`,
      { shade: 0, ink: 2.2 },
    ),
    line('#3f74b8', `M${x - 16} ${y - 10}H${x + 16}`, 3),
  );

/** All the world asks who will own it. It is soup. */
const tripod: Part = at(
  360,
  152,
  {},
  form(bronze, '-150,110! -176,220 -160,300! -118,300! -104,200 -84,130!', { shade: 12, ink: 3 }),
  form(bronze, '150,110! 176,220 160,300! 118,300! 104,200 84,130!', { shade: 12, ink: 3 }),
  form(bronze, 'M-160 6V-66C-160-82-96-82-96-66V0H-114V-56H-142V6zM160 6V-66C160-82 96-82 96-66V0H114V-56H142V6z', {
    shade: 6,
    ink: 3,
  }),
  form(bronze, '-206,4! -204,70 -170,140 -90,182 0,192 90,182 170,140 204,70 206,4!', {
    shade: 34,
    ink: 3,
    hem: 'M-206 30C-120 66 120 66 206 30',
    hemWidth: 5,
  }),
  form(bronze, oval(0, 4, 212, 34), { shade: 0, ink: 3 }),
  fade('soup', [0xffd888, 0xf09a4c], oval(0, 5, 190, 25)),
  patch('#fff4d0', `${oval(-90, 2, 26, 7)}${oval(70, 12, 30, 8)}${oval(10, -8, 22, 5)}`, 0.9),
  patch('#4f9c54', 'M-40 10h16v5h-16zM-10 16h14v5h-14zM110 0h14v5h-14zM-130 8h12v5h-12zM34 -2h12v4h-12z'),
  eye(-64, 80, 22, { iris: '#f0a83c', look: [0.1, -0.6] }),
  eye(64, 80, 22, { iris: '#f0a83c', look: [-0.1, -0.6] }),
  line(
    '#143c48',
    'M-104 60C-84 42-50 46-34 62M104 60C84 42 50 46 34 62M0 120C-13 133-13 144 0 146C13 144 13 133 0 120M-60 156C-20 172 20 172 60 156',
    6,
  ),
  cord('#b87444', 'M40 8L132-86', 11),
  form(wood, oval(140, -92, 15), { shade: 0 }),
);

/** A night hall with the tripod of all realms, over a low fire. */
export const soupTripod: Part = all(
  fade('hall', [0x0c1c28, 0x1c4048, 0x3c5c50, 0x1c3038], 'M0 0H720V480H0z'),
  line(
    '#0c1c28',
    each(5, index => `M${40 + index * 160} 0V470`),
    30,
    0.5,
  ),
  fade('floor', [0x6c4838, 0x38303a, 0x182430, 0x10202a, 0x0e1c26], 'M0 440H720V1386H0z'),
  shine('fire', 0xff8c3c, 360, 460, 380, 200, 0.8),
  shine('lamp', 0xffe0a0, 360, 150, 330, 130, 0.35),
  tripod,
  at(
    0,
    -26,
    {},
    billow(steam, '250,128,18 274,112,24 304,118,16 286,96,16 398,120,14 416,104,20 440,112,14', 0),
    bowl(172, 184),
    bowl(214, 198),
    bowl(258, 207),
    bowl(304, 212),
    bowl(552, 182),
  ),
  line('#ff9c4c', 'M250 470L300 452M330 474L392 450M420 470L474 454', 12),
);
