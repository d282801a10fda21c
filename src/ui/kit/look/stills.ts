import { billow } from '#art/grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '#art/ink/marks';
import { glimpse } from '#art/places/Place';
import { each, oval } from '#art/shapes';
import { shades } from '#art/theme';

// The drawings of `EmptyState`. Each stands on (0, 0), 220 wide and 160 high at most.

const wood = shades(0xe0a878, 0x9c6444, 0x5c3828);
const planks = shades(0xf4d8a4, 0xc89c64, 0x84603c);
const cane = shades(0xf0dca0, 0xc8a45c, 0x846838);
const tiles = shades(0x90c4b4, 0x4c8878, 0x28544c);
const sack = shades(0xfaf0d4, 0xdcc498, 0xa08460);
const paper = shades(0xffffff, 0xfbf3dc, 0xd0bc90);
const cloth = shades(0xf0a088, 0xc0503c, 0x7c2c24);
const stone = shades(0xf4f0e8, 0xc8c4c0, 0x888490);
const clay = shades(0xd89c80, 0x94543c, 0x542c24);
const ink = shades(0x74707c, 0x3c3844, 0x201c28);
const white = shades(0xffffff, 0xfbf6ea, 0xccc0bc);
const cloud = shades(0xffffff, 0xf4eee8, 0xc0b8cc);
const black = shades(0x6c6474, 0x3c3644, 0x201a28);
const bamboo = shades(0xdcec98, 0x94b854, 0x50783c);
const DARK = '#3a2a26';

const ground = (width: number): Part => patch('#4a3820', oval(0, 2, width, 8), 0.16);
const steam = (x: number, y: number): Part => line('#a89c8c', `M${x} ${y}q-7-9 0-18q7-9 0-18`, 3.4, 0.7);

/** A panda asleep on a cloud. It watches over whatever is still to come. */
const sleeper = at(
  0,
  -26,
  {},
  billow(cloud, '-88,8,22 -52,16,26 -8,18,28 38,18,27 78,12,24 100,4,14', 2.4),
  form(black, oval(-80, -76, 17) + oval(-8, -80, 17), { shade: 4 }),
  form(white, 'M-24-4C-34-70 18-98 62-90C106-80 116-34 102 0C70 8 6 8-24-4z', { shade: 13 }),
  form(black, 'M62 2C54-26 76-46 98-36C116-26 116-2 104 4C92 8 74 8 62 2z', { shade: 6 }),
  form(white, 'M-102-32C-104-68-76-88-44-88C-12-88 14-66 10-32C6-6-18 4-46 4C-76 4-98-6-102-32z', { shade: 10 }),
  at(-69, -38, { turn: 28 }, patch('#3c3644', oval(0, 0, 13, 17))),
  at(-23, -38, { turn: -28 }, patch('#3c3644', oval(0, 0, 13, 17))),
  line('#fbf6ea', 'M-77-38q8 7 15 0M-30-38q8 7 15 0', 3),
  patch('#3c3644', oval(-46, -23, 7, 5)),
  line('#3c3644', 'M-46-18q-5 7-12 4M-46-18q5 7 12 4', 2.4),
  patch('#e8948c', oval(-82, -20, 9, 5) + oval(-10, -20, 9, 5), 0.5),
  form(bamboo, 'M-40 2L54-22L58-10L-36 14z', { shade: 3 }),
  line('#50783c', 'M-12-5L-8 7M20-13L24-1', 2.4),
  form(black, 'M-12 6C-18-14 2-32 26-28C44-24 46-6 32 0C18 6 0 12-12 6z', { shade: 5 }),
  cord('#f3dca2', 'M20-112H36L20-96H36M50-134H72L50-112H72', 4),
);

/** The sack hangs there, and nothing is in it but a moth's lunch. */
const hook = all(
  form(planks, 'M-104-156H104V-130H-104z', { shade: 5, folds: 'M-84-142H-24M20-146H76' }),
  ...[-68, 0, 68].map(x =>
    all(form(wood, `M${x - 6}-146h12v24h-12z`, { shade: 3 }), form(wood, oval(x, -118, 9), { shade: 3 })),
  ),
  cord('#c0503c', 'M0-116L-17-88M0-116L17-88', 4),
  form(sack, 'M-25-92C-10-98 10-98 25-92C30-66 44-36 37-8C24 0 10-12 0-3C-12-12-24 2-38-7C-44-36-31-66-25-92z', {
    shade: 10,
    folds: 'M-11-84C-14-58-17-40-24-20M9-84C11-58 17-40 22-20',
  }),
  patch(DARK, oval(0, -92, 22, 5)),
  at(7, -44, { turn: 8 }, form(cloth, 'M-10-10H10V10H-10z', { shade: 0 })),
  line('#a08460', 'M46-34q18 10 26-8q6-14 14-16', 2.6, 0.7),
  at(
    90,
    -66,
    { turn: 20 },
    form(sack, `${oval(-9, -4, 10, 7)}${oval(9, -4, 10, 7)}`, { shade: 2 }),
    line(DARK, 'M0-10V6', 4),
  ),
);

/** The head of a pigeon, in the door of the dovecote. */
const pigeon = all(
  form(white, 'M-13 18C-15-2-8-11 1-11C10-11 15-2 13 18z', { shade: 4 }),
  line(DARK, 'M-8-1q3 3 6 0M4-1q3 3 6 0', 2.4),
  patch('#e09a3c', 'M-2 3H4L1 9z'),
);

/** Whoever has no letter to carry sleeps at home. */
const dovecote = all(
  ground(60),
  form(wood, 'M-9 4L-7-60H7L9 4z', { shade: 5 }),
  form(planks, 'M-56-58V-112H56V-58z', { shade: 8, folds: 'M0-112V-58M-50-64H50' }),
  ...[-27, 27].map(x =>
    all(
      patch('#84603c', oval(x, -85, 20)),
      form(flat(0x3a2a26), oval(x, -83, 16), { ink: 0, shade: 0, on: at(x, -83, {}, pigeon) }),
    ),
  ),
  form(wood, 'M-66-62H66V-54H-66z', { shade: 2 }),
  form(tiles, 'M-78-106C-46-118-18-136 0-160C18-136 46-118 78-106C46-100-46-100-78-106z', {
    shade: 9,
    folds: 'M-36-122L-44-104M0-150V-102M36-122L44-104',
  }),
  at(
    74,
    -26,
    { turn: 34 },
    form(paper, 'M0-22C12-12 12 8 0 22C-12 8-12-12 0-22z', { shade: 4 }),
    line('#a89c8c', 'M0-14V32', 2.6),
  ),
  line('#a89c8c', 'M56-66q18 6 10 20', 2.6, 0.6),
);

/** A pedlar's empty boat: he has sold out and gone to buy. */
const boat = all(
  cord('#9c6444', 'M88-30L100-136', 5),
  patch(DARK, 'M-46-34V-66C-46-100 46-100 46-66V-34z'),
  line('#f4d8a4', 'M-46-34V-66C-46-100 46-100 46-66V-34', 12),
  line('#84603c', 'M-53-34V-67C-53-110 53-110 53-67V-34M-39-34V-65C-39-91 39-91 39-65V-34', 3),
  form(planks, 'M-108-46C-70-28 70-28 108-50C102-18 78 0 42 2H-48C-82 0-102-16-108-46z', {
    shade: 10,
    folds: 'M-92-24C-50-12 50-12 94-28',
  }),
  line('#5c94a8', `M-112 6${each(7, () => 'q8-9 16 0q8 9 16 0')}`, 4, 0.8),
  line('#5c94a8', 'M-60 16q8-8 16 0q8 8 16 0M24 16q8-8 16 0q8 8 16 0', 3.4, 0.5),
);

/** A tea table and two cushions, ready for whoever comes. */
const seat = all(
  ground(104),
  ...[-88, 88].map(x => form(cloth, oval(x, -7, 26, 10), { shade: 4, folds: `M${x - 14}-9q14 6 28 0` })),
  form(wood, 'M-52-38h12v40h-12zM40-38h12v40h-12z', { shade: 3 }),
  form(wood, 'M-66-50H66V-36H-66z', { shade: 4 }),
  line('#94543c', 'M-44-76C-62-84-62-60-42-60', 6),
  form(clay, 'M-44-50C-54-84 4-84-4-50zM-8-68L14-82L16-74L-4-56z', { shade: 7 }),
  form(clay, oval(-24, -79, 7, 6), { shade: 2 }),
  form(paper, 'M26-68H54C54-54 48-50 40-50C32-50 26-54 26-68z', { shade: 5 }),
  steam(40, -76),
  steam(-24, -94),
);

/** Nobody has written yet. */
const scroll = all(
  ground(104),
  form(paper, 'M-80-118H80V-14H-80z', { shade: 0 }),
  line('#dcc498', 'M-48-104V-30M-16-104V-30M16-104V-30M48-104V-30', 2.6, 0.8),
  ...[-86, 86].map(x => form(wood, `M${x - 8}-128h16v124h-16z`, { shade: 5 })),
  ...[-86, 86].map(x => form(tiles, `M${x - 6}-138h12v10h-12zM${x - 6}-4h12v8h-12z`, { shade: 2 })),
  form(ink, 'M22-18H74L78 4H18z', { shade: 4 }),
  patch('#16121c', oval(48, -9, 17, 5)),
  cord('#c89c64', 'M-52-62L22-20', 7),
  form(ink, 'M20-27L46-10C34-6 22-8 14-16z', { shade: 2 }),
);

/** The first place is still free, and so are the others. */
const podium = all(
  ground(110),
  form(stone, 'M-106-62H-36V2H-106z', { shade: 7 }),
  form(stone, 'M36-44H106V2H36z', { shade: 7 }),
  form(stone, 'M-38-94H38V2H-38z', { shade: 8 }),
  form(cloth, 'M-46-104H46V-92H-46z', { shade: 3 }),
  line('#87602a', 'M-14-56H14M-84-36H-60M-88-24H-56M58-30H84M61-20H81M56-10H86', 5),
  patch('#7c9c5c', `${oval(-100, -62, 10, 4)}${oval(96, -44, 12, 4)}${oval(30, 1, 12, 4)}`),
  at(
    6,
    -124,
    { turn: -16 },
    form(tiles, 'M0 0C-20-20-30-4-18 4C-26 14-8 18 0 2C8 18 26 14 18 4C30-4 20-20 0 0z', { shade: 3 }),
    line(DARK, 'M0-8V10', 4),
  ),
);

/** Nothing has been brought home so far. */
const basket = all(
  ground(76),
  line('#84603c', 'M-66-66C-60-150 60-150 66-66', 11),
  line('#f0dca0', 'M-66-66C-60-150 60-150 66-66', 5),
  form(cane, 'M-80-66H80C78-24 62 2 40 4H-40C-62 2-78-24-80-66z', {
    shade: 12,
    folds: `M-76-44H76M-68-24H68M-54-8H54${each(6, index => `M${-56 + index * 22}-58L${-44 + index * 18} 0`)}`,
  }),
  form(cane, oval(0, -66, 82, 17), { shade: 0 }),
  patch(DARK, oval(0, -65, 70, 11)),
  at(
    26,
    -62,
    { turn: 60 },
    form(shades(0xc4dc94, 0x88ac54, 0x50783c), 'M0-16C9-8 9 6 0 14C-9 6-9-8 0-16z', { shade: 2 }),
  ),
);

/** All ways are open. */
const signpost = at(
  0,
  0,
  { scale: 0.88 },
  ground(54),
  form(wood, 'M-8 4V-150H8V4z', { shade: 5 }),
  form(planks, 'M-12-140H72L92-124L72-108H-12z', { shade: 4, folds: 'M4-124H58' }),
  form(planks, 'M12-100H-70L-90-85L-70-70H12z', { shade: 4, folds: 'M-56-85H-10' }),
  form(planks, 'M-12-62H54L72-48L54-34H-12z', { shade: 4, folds: 'M2-48H40' }),
  line('#7c9c5c', 'M-26 2L-34-16M-22 2V-20M26 2L34-14M22 2L20-18', 4),
  at(
    -2,
    -152,
    {},
    form(tiles, 'M-20 0C-22-16-8-24 4-20L14-12L4-8C4 0-6 4-20 0z', { shade: 3 }),
    patch(DARK, oval(2, -14, 2)),
  ),
);

/** A bowl set out for falling stars. */
const starBowl = all(
  ground(70),
  form(clay, 'M-34-10H34L44 4H-44z', { shade: 4 }),
  form(ink, 'M-72-58H72C68-24 44-8 0-8C-44-8-68-24-72-58z', { shade: 10, hem: 'M-72-58H72', hemWidth: 8 }),
  form(ink, oval(0, -58, 72, 15), { shade: 0, hem: true, hemWidth: 5 }),
  line('#f3dca2', 'M70-156L30-112M88-138L58-106', 4, 0.55),
  form(shades(0xfff6c8, 0xf3c860, 0xb07c28), 'M12-122L20-105L38-103L25-91L28-73L12-82L-4-73L-1-91L-14-103L4-105z', {
    shade: 4,
  }),
  line('#c89b4b', 'M-60-120v14M-67-113h14M-34-148v10M-39-143h10', 3.4, 0.8),
);

const stills = { sleeper, hook, dovecote, boat, seat, scroll, podium, basket, signpost, starBowl };
export type Still = keyof typeof stills;

export const drawStill = (still: Still) => glimpse(stills[still], { left: -120, top: -166, width: 240, height: 190 });
