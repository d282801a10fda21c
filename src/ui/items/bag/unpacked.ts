import { all, at, cord, flat, form, glow, line, type Part, patch } from '#art/ink/marks';
import { each, oval } from '#art/shapes';
import { shades } from '#art/theme';

const cane = shades(0xf4dca4, 0xcaa460, 0x846438);
const straw = shades(0xfff0bc, 0xe4c070, 0xa07a3c);
const wool = shades(0x8cc0b4, 0x4c8478, 0x28544c);
const silk = shades(0xf0a088, 0xc0503c, 0x7c2c24);
const wood = shades(0xe0a878, 0x9c6444, 0x5c3828);
const fur = shades(0xd8ccc4, 0xa89890, 0x6c5c5c);
const crust = shades(0xf8d890, 0xd89c4c, 0x945c2c);
const DARK = '#3a2a26';

export const UNPACKED = { width: 560, height: 296 } as const;

/** Light enough to be lifted with one hand. */
const trunk: Part = all(
  form(cane, 'M-92-96L-80-176H80L92-96z', {
    shade: 10,
    folds: `M-88-116H88M-85-136H85M-82-156H82${each(7, index => `M${-66 + index * 22}-172L${-75 + index * 25}-98`)}`,
  }),
  form(flat(0x3a2a26), 'M-98-98H98V-78H-98z', { shade: 0 }),
  form(cane, 'M-100-84H100L92 4H-92z', {
    shade: 12,
    folds: `M-98-62H98M-96-40H96M-94-18H94${each(9, index => `M${-80 + index * 20}-80L${-74 + index * 18.5} 0`)}`,
  }),
  form(wood, 'M-104-92H104V-78H-104z', { shade: 3 }),
  cord('#c0503c', 'M-56-76L-52 2M56-76L52 2', 7),
);

const lantern: Part = all(
  glow(0xffc860, 0, -32, 72, 0.7),
  cord('#9c6444', 'M-10-60C-12-82 12-82 10-60', 3),
  form(shades(0xfff0b0, 0xf4b450, 0xc46c30), 'M-18-56H18C36-44 36-18 18-6H-18C-36-18-36-44-18-56z', {
    shade: 5,
    folds: 'M-8-54C-16-40-16-22-8-8M8-54C16-40 16-22 8-8',
  }),
  form(wood, 'M-20-62H20V-54H-20zM-20-8H20V0H-20z', { shade: 2 }),
);

const umbrella: Part = all(
  cord('#9c6444', 'M0 2V-176', 5),
  form(silk, 'M0-164C14-120 18-70 13-26L0-18L-13-26C-18-70-14-120 0-164z', {
    shade: 6,
    folds: 'M0-156V-22M-6-120L-8-30M6-120L8-30',
  }),
  cord('#f3dca2', 'M-16-62H16', 4),
);

const hat: Part = form(straw, 'M-76 0L-6-62C-2-66 2-66 6-62L76 0C42 14-42 14-76 0z', {
  shade: 9,
  folds: `M-50-20Q0-6 50-20M-28-40Q0-32 28-40${each(7, index => `M0-60L${-60 + index * 20} ${index % 6 ? 6 : 1}`)}`,
});

const blanket: Part = all(
  form(wool, 'M-72-52H66V4H-72C-90 4-90-52-72-52z', { shade: 9, folds: 'M-60-38H50M-64-18H54' }),
  form(wool, oval(66, -24, 17, 28), { shade: 0 }),
  line('#28544c', 'M66-42C78-38 78-12 66-10C56-12 56-32 66-32C72-30 72-20 66-20', 3),
  cord('#f3dca2', 'M-38-52C-46-36-46-12-38 4M22-52C14-36 14-12 22 4', 5),
);

/** The crumbs of all journeys belong to it. */
const mouse: Part = all(
  line('#8c7468', 'M-26-4C-46-2-48-20-62-14', 4),
  form(fur, 'M-28 2C-36-24-14-38 8-34C26-34 38-20 44-10C40-2 32 2 24 2z', { shade: 6 }),
  form(fur, `${oval(10, -36, 10)}`, { shade: 3 }),
  patch('#e8a89c', oval(11, -35, 5)),
  patch(DARK, `${oval(28, -18, 3)}${oval(44, -10, 3)}`),
  line(DARK, 'M36-8l12 6M36-6l8 9', 1.6, 0.7),
  at(58, -2, {}, form(crust, 'M-12 4C-16-10 4-18 14-8L8-2L14 4z', { shade: 3 })),
);

/** Drawn below the few things of a beginner: the gear for the road, and a mouse that checks it. */
export const unpacked: Part = at(
  UNPACKED.width / 2,
  UNPACKED.height - 16,
  {},
  patch('#4a3820', oval(0, 0, 264, 13), 0.14),
  at(-214, 0, { turn: 17 }, umbrella),
  at(-80, 0, {}, trunk),
  at(-112, -174, {}, lantern),
  at(94, 0, {}, blanket),
  at(98, -50, { turn: -4, scale: 0.9 }, hat),
  at(196, 0, {}, mouse),
);
