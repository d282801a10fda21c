import { all, at, cord, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import {
  disc,
  flame,
  gleam,
  gold,
  grows,
  ice,
  iron,
  ivory,
  jade,
  night,
  paper,
  plate,
  red,
  rose,
  solid,
  star,
  steam,
  steel,
  stone,
  straw,
  type Things,
  teal,
  wood,
} from './parts';

// Whoever was wished for is known by what they bring along.

const fur = shades(0xfff0d8, 0xe0b684, 0x98683c);

const petals = (color = rose): Part =>
  all(
    solid(color, 'M-28-2C-16-6-4 4 0 20C-16 22-28 12-28-2zM28-2C16-6 4 4 0 20C16 22 28 12 28-2z', { shade: 3 }),
    solid(color, 'M-16-16C-4-12 2 4 0 20C-12 18-20 2-16-16zM16-16C4-12-2 4 0 20C12 18 20 2 16-16z', { shade: 3 }),
    solid(color, 'M0-26C12-12 12 8 0 20C-12 8-12-12 0-26z', { shade: 3 }),
  );

/** Some 52 wide, round (0, 0); in the order in which their owners are listed. */
const belongings: readonly Part[] = [
  // Ten years of firewood, split with a sword.
  all(
    solid(wood, 'M-26 2H26V24H-26z', { shade: 4, folds: 'M-20 10H-6M8 16H20' }),
    disc(straw, -26, 13, 6, 11, { shade: 0 }),
    solid(steel, 'M-5 8V-8H5V8z', { shade: 0 }),
    solid(gold, 'M-14-14H14V-8H-14z', { shade: 0, ink: 2.2 }),
    solid(red, 'M-4-30H4V-14H-4z', { shade: 0, ink: 2.2 }),
  ),
  // A soldier of straw.
  all(
    cord('#93602f', 'M0 28V-10M-26 0H26', 4),
    solid(plate, 'M-14-6H14L18 18L10 14L4 22L-4 14L-12 20L-18 16z', { shade: 4 }),
    disc(straw, 0, -14, 11, 11),
    solid(iron, 'M-15-14C-14-28-6-30 0-32C6-30 14-28 15-14z', { shade: 3 }),
    patch('#2a1f26', oval(-4, -10, 1.8) + oval(4, -10, 1.8)),
  ),
  // A bow.
  all(
    line('#fffdf2', 'M-16-26V26', 2.4),
    cord('#93602f', 'M-16-28C4-20 18-10 18 0S4 20-16 28', 6),
    cord('#dfa944', 'M-26 0H24', 3),
    solid(steel, 'M20-7L32 0L20 7z', { shade: 0, ink: 2.2 }),
  ),
  // The bell that he has saved from a fire.
  all(
    line('#2a1f26', oval(0, -24, 6, 6), 8),
    line('#dfa944', oval(0, -24, 6, 6), 4),
    solid(gold, 'M0-20C16-20 18-4 20 12L26 22Q0 30-26 22L-20 12C-18-4-16-20 0-20z', {
      shade: 6,
      hem: 'M-26 21Q0 28 26 21',
      hemColor: '#fff0b8',
      hemWidth: 5,
    }),
    line('#94601f', 'M-16 2Q0 7 16 2', 2.6),
  ),
  // A lotus.
  petals(),
  // The lamp that warms her porridge.
  all(
    flame(0, -16, 14),
    solid(jade, 'M-26-4H26C24 12 12 18 8 18L14 26H-14L-8 18C-12 18-24 12-26-4z', { shade: 5 }),
    gleam('M-19 3Q-16 10-10 13', 2.2),
  ),
  // Her hair grew back as fire.
  all(flame(0, -6, 27), petals(shades(0xffb08a, 0xd8402c, 0x7e1c1c))),
  // A star under ice.
  all(
    solid(ice, 'M-22-12L-8-26H16L26-12V16L10 28H-16L-26 14z', { shade: 6 }),
    star(0, 2, 13),
    line('#ffffff', 'M-18-8L-8-19', 3),
  ),
  // Lightning.
  solid(ice, 'M4-32L-20 4H-5L-10 32L20-8H4L14-32z', { shade: 4 }),
  // A dog that was fed the elixir, 217 years ago.
  all(
    disc(fur, 0, 2, 20, 18),
    solid(wood, 'M-16-12C-28-18-32 0-26 12C-18 10-16 0-12-8zM16-12C28-18 32 0 26 12C18 10 16 0 12-8z', { shade: 0 }),
    patch('#ffffff', oval(0, 10, 10, 7)),
    patch('#2a1f26', oval(-8, -1, 2.4) + oval(8, -1, 2.4) + oval(0, 6, 4, 3)),
    line('#2a1f26', 'M-5 13Q0 16 5 13', 2),
    patch('#f08a8a', 'M-3 15H3V21Q0 24-3 21z'),
  ),
  // A last game.
  all(
    solid(straw, 'M-28 4L-12-10H28L14 4zM-28 4H14V14H-28zM14 4L28-10V0L14 14z', { shade: 0 }),
    solid(iron, 'M-14-6C-14-12 2-12 2-6S-14 0-14-6z', { shade: 0, ink: 2.2 }),
    disc(ivory, 10, -20, 11, 7, { shade: 0 }),
    solid(wood, 'M-24 14H-16V26H-24zM4 14H12V26H4z', { shade: 0, ink: 2.2 }),
  ),
  // What he says happens: the sky is coming down.
  all(solid(ivory, 'M-28-22H28V10H2L-12 26V10H-28z', { shade: 5 }), line('#c53a2c', 'M-18-12H18M-18-2H8', 4)),
  // A shelf whose books were lent out.
  all(
    solid(wood, 'M-24-28H24V28H-24z', { shade: 0 }),
    patch('#2c1610', 'M-17-21H17V-4H-17zM-17 3H17V21H-17z'),
    solid(paper, 'M-10 8L4 5L7 19L-7 21z', { shade: 0, ink: 2 }),
  ),
  // A halberd.
  at(
    0,
    0,
    { turn: -18 },
    cord('#93602f', 'M0 34V-14', 4),
    solid(steel, 'M0-38L7-24L4-12H-4L-7-24z', { shade: 3 }),
    solid(steel, 'M-4-16H-10C-22-16-24-4-18 6C-12 0-8 0-4 0z', { shade: 3 }),
    solid(red, 'M-7 2H7L5 16L0 12L-5 16z', { shade: 0, ink: 2.2 }),
  ),
  // Tea for whoever arrives in heaven, warmed up again.
  all(
    steam(-8, -12, 0.8),
    line('#2a1f26', oval(20, 2, 9, 8), 8),
    line('#f8f4ec', oval(20, 2, 9, 8), 4),
    solid(ivory, 'M-24-10H20C20 10 10 16-2 16S-24 10-24-10z', {
      shade: 5,
      hem: 'M-24-6H20',
      hemColor: '#5fb0de',
      hemWidth: 6,
    }),
    disc(teal, -2, 22, 26, 6),
  ),
  // One of nine that are missing.
  all(solid(night, 'M-26-14L0-24L26-14L22 24H-22z', { shade: 5 }), star(0, 0, 18)),
  // The flat crown of a small country.
  all(
    line('#2a1f26', 'M-22-12V10M-12-12V8M12-12V8M22-12V10', 2),
    ...[-22, -12, 12, 22].flatMap(x => [0, 9].map(y => disc(ivory, x, y, 4, 4, { ink: 1.8, shade: 0 }))),
    solid(gold, 'M-16-10H16V24Q0 30-16 24z', { shade: 5 }),
    disc(red, 0, 8, 5, 5, { ink: 2 }),
    solid(night, 'M-30-22H30L26-10H-26z', { shade: 0, hem: 'M-30-22H30', hemWidth: 6 }),
  ),
  // The imperial seal, on a jar of pickles.
  all(
    solid(stone, 'M-16-6H16C28 2 26 22 16 28H-16C-26 22-28 2-16-6z', { shade: 6 }),
    solid(jade, 'M-18-16H18V-5H-18z', { shade: 0 }),
    solid(jade, 'M-9-16C-12-28 12-28 9-16z', { shade: 2 }),
    line('#6a6258', 'M-22 8Q0 14 22 8', 2.6),
  ),
];

/** The name hangs beside it, with a heart. */
const nameSlip = at(
  90,
  12,
  { turn: -8 },
  cord('#c53a2c', 'M0-8V4', 2.6),
  solid(ivory, 'M-12 8L-6 2H6L12 8V58L0 50L-12 58z', { shade: 4 }),
  patch('#d8402c', 'M0 32C-12 24-8 14 0 18C8 14 12 24 0 32z'),
  line('#8a7a68', 'M0 38V44', 3),
);

export const callers = {
  /** For each who can be wished for, in the order of their numbers. */
  wishedCaller: grows(belongings.length, who => all(nameSlip, at(50, 60, { scale: 1.42 }, belongings[who - 1]))),
} satisfies Things;
