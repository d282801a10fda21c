import { fade, puddle, shine } from '#art/grounds/parts';
import { all, at, form, line, type Part, patch } from '#art/ink/marks';
import { each, oval } from '#art/shapes';
import { shades } from '#art/theme';

export const TRAIL = { width: 584, height: 660 } as const;

/** Where the day boxes stand on the trail, from its upper left corner; the last place is the final box's. */
export const STOPS = [
  [100, 560],
  [292, 572],
  [484, 540],
  [440, 376],
  [270, 380],
  [100, 340],
  [130, 160],
  [410, 128],
] as const;

const STEPS = 7;
const far = shades(0xfff4c8, 0xf4cc80, 0xd89858);
const middle = shades(0xffe4a4, 0xe4a85c, 0xb87444);
const near = shades(0xf4bc74, 0xc07c4c, 0x84503c);
const stone = shades(0xfff4dc, 0xd0a880, 0x7c5448);
const green = shades(0xb4dc94, 0x5c9c68, 0x28584c);
const felt = shades(0xf09a80, 0xc0443c, 0x661c28);

/** Whoever went first has left his footprints. */
const footprints = STOPS.slice(1)
  .map(([x, y], stop) => {
    const [fromX, fromY] = STOPS[stop];
    return each(STEPS, step => {
      const share = (step + 0.5) / STEPS;
      const side = step % 2 ? 5 : -5;
      return oval(fromX + (x - fromX) * share + side, fromY + (y - fromY) * share + 36 + side, 6, 3.5);
    });
  })
  .join('');

const rock = (x: number, y: number, scale: number): Part =>
  at(
    x,
    y,
    { scale },
    patch('#84503c', oval(6, 20, 70, 12), 0.4),
    form(stone, '-62,0! -54,22 -20,28 24,26 54,20 62,0! 30,-13 -30,-13', { shade: 6 }),
  );

/** It has found a hat. */
const cactus = (x: number, y: number, way: 1 | -1): Part =>
  at(
    x,
    y,
    { isMirrored: way < 0 },
    patch('#84503c', oval(4, 0, 28, 6), 0.4),
    form(green, '-10,0! -12,-60 0,-74 12,-60 11,-34! 24,-36 24,-54! 34,-54! 34,-24 11,-20! 10,0!', {
      shade: 5,
      folds: '0,-62 0,-6',
    }),
    form(felt, '-26,-62! -12,-68 -10,-86 10,-86 12,-68 26,-62! 12,-56 -12,-56', { shade: 4 }),
  );

/** Seven days through the desert, to a chest in the shade. */
export const trail: Part = all(
  fade('heat', [0x5cb8c8, 0xc0e8d4, 0xfff4c8], 'M0 0H584V260H0z'),
  shine('noon', 0xffffff, 240, 40, 200, 110, 0.9),
  form(far, '-20,150! 90,96 210,140 330,150 470,96 604,136! 604,420! -20,420!', { shade: 0, ink: 0 }),
  patch('#5cb8c0', puddle(420, 196, 132), 0.8),
  line('#ffffff', 'M340 194H400M440 202H500', 2.4, 0.7),
  form(middle, '-20,300! 120,238 260,300 420,268 604,320! 604,700! -20,700!', { shade: 0, ink: 0 }),
  line('#fff0b8', '-20,300 120,238 260,300 420,268 604,320', 4, 0.8),
  form(near, '-20,470! 140,452 300,500 460,440 604,470! 604,700! -20,700!', { shade: 0, ink: 0 }),
  line('#ffdc98', '-20,470 140,452 300,500 460,440 604,470', 4, 0.7),
  patch('#7c4838', footprints, 0.6),
  cactus(540, 260, 1),
  cactus(38, 470, -1),
  ...STOPS.map(([x, y], stop) => (stop < STOPS.length - 1 ? rock(x, y + 34, 1) : rock(x, y + 50, 1.5))),
);
