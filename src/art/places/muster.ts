import { fade, many, mist, ridge, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { type Shades, shades } from '../theme';

const steels: readonly Shades[] = [
  shades(0xffffff, 0xa8b8c0, 0x506070),
  shades(0xfff0b8, 0xdca448, 0x8c5c28),
  shades(0xf0d0b8, 0xb07c5c, 0x603c34),
];
const plumes = ['#d84840', '#4c8cc0', '#5ca86c', '#9c60b0'];

/** It keeps its owner's place in the queue. He is having breakfast. */
const helmet = (x: number, y: number, index: number): Part =>
  at(
    x,
    y,
    { scale: 0.86 },
    patch('#3c2418', oval(4, 2, 34, 6), 0.35),
    patch(plumes[index % 4], '0,-38! -8,-56 8,-66 22,-58! 12,-52 6,-38!'),
    form(steels[index % 3], 'M-26 0C-32-30-18-44 0-44C18-44 32-30 26 0z', { shade: 0, ink: 2.6 }),
    line('#2a1f26', 'M-28-14H28M0-14V0', 3),
  );

/** The field where leagues report for war, on an autumn morning. */
export const muster: Part = all(
  fade('sky', [0xd8944c, 0xf8cc80, 0xfff0c0], 'M0 0H720V260H0z'),
  shine('morning', 0xfffbe0, 120, 200, 280, 130, 0.9),
  ridge(0xe0ac6c, '-20,210! 90,160 220,196 360,150 500,190 620,156 740,190!', 0.9, 280),
  mist(0xfff4d0, 226, 40, 0.6),
  fade('field', [0xf0c070, 0xb87844, 0x744838, 0x4c3030, 0x382428], 'M0 240H720V1386H0z'),
  line(
    '#744838',
    each(9, index => `M${360 + (index - 4) * 70} 250L${360 + (index - 4) * 360} 1386`),
    5,
    0.22,
  ),
  // Beside the tabs: on long phones the sheet hides the upper row.
  many(3, index => helmet(500 + index * 58, 1122, index)),
  many(4, index => helmet(442 + index * 58, 1226, index + 1)),
);
