import { pick } from '#art/chance';
import { billow, crimson, puddle } from '#art/grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '#art/ink/marks';
import { each, oval } from '#art/shapes';
import { shades } from '#art/theme';
import { clod, eyes, INK, lava, leaf, paper, rock, wood } from './landmarks';

// The ten places on the way through a land, drawn as large as a landmark and shown half as large: their lines are bold.

const ink = 4;
const bone = shades(0xffffff, 0xf4e8cc, 0xb8a07c);
const straw = shades(0xfff0b8, 0xe0b868, 0x9a7038);

const sprout = (x: number, y: number): Part =>
  at(
    x,
    y,
    {},
    line('#2f6c48', 'M0 0V-20', 5),
    form(leaf, 'M0-18C-6-34-24-36-30-30C-26-18-12-14 0-18zM0-18C6-36 24-40 32-32C28-20 12-14 0-18z', {
      ink: 3,
      shade: 0,
    }),
  );

const field: Part = all(
  form(straw, 'M-17-92a17 17 0 1 0 34 0a17 17 0 1 0-34 0z', { ink, shade: 5 }),
  cord('#a8703f', 'M0 8V-74M-52-58H52', 6),
  form(crimson, '-44,-70! 44,-70! 34,-18! 14,-28! 0,-16! -16,-28! -34,-18!', { ink, shade: 8 }),
  form(straw, 'M-40-96C-16-106-6-118 0-130C6-118 16-106 40-96C18-88-18-88-40-96z', { ink, shade: 5 }),
  sprout(-74, 8),
  sprout(70, 6),
  sprout(-30, 22),
  sprout(36, 24),
);

const quarry: Part = all(
  form(rock, '-90,8! -84,-44! -50,-74! -14,-56! 14,-84! 62,-66! 92,8!', { ink, shade: 16 }),
  patch(
    '#f0b840',
    'M-60-40l12-10l10 12l-12 10zM-20-20l10-8l10 10l-10 9zM34-44l13-11l11 13l-13 11zM50-12l9-7l9 9l-9 8z',
  ),
  at(
    -10,
    -40,
    { turn: 28 },
    cord('#a8703f', 'M0 36V-62', 8),
    form(shades(0xffffff, 0xa8b4bc, 0x5c6870), 'M-50-44C-24-74 24-74 50-44C24-56-24-56-50-44z', { ink, shade: 4 }),
  ),
);

const mushroom: Part = all(
  form(paper, 'M-40 10C-32-16-32-36-36-56H38C34-34 36-12 46 10C18 20-18 20-40 10z', { ink, shade: 10 }),
  form(wood, 'M-14 15V-14C-14-34 16-34 16-14V15z', { ink, shade: 4 }),
  form(crimson, 'M-92-44C-88-100-44-130 2-130C50-130 92-98 96-44C54-30-50-30-92-44z', {
    ink,
    shade: 14,
    on: patch('#fffdf2', oval(-46, -76, 16, 14) + oval(4, -106, 15, 11) + oval(54, -72, 17, 14) + oval(4, -58, 12, 9)),
  }),
);

const cave: Part = all(
  form(rock, '-104,8! -94,-56 -44,-106 8,-112 64,-94 98,-44 106,8!', {
    ink,
    shade: 16,
    folds: 'M-60-70L-72-36M60-74L76-40',
  }),
  form(flat(0x2c2030), 'M-50 16C-54-38-28-68 2-68C34-68 58-36 54 16C20 24-20 24-50 16z', { ink, shade: 0 }),
  eyes(2, -24, 18, 11),
);

/** Whoever lives behind it has furnished with the former tenant. */
const skullGate: Part = all(
  ...[false, true].map(isMirrored =>
    at(0, 0, { isMirrored }, form(wood, 'M52-104C84-104 104-122 100-154C126-130 120-82 70-74z', { ink, shade: 7 })),
  ),
  form(
    bone,
    'M-76-22C-92-88-48-126 0-126C48-126 92-88 76-22L62 12L46-12L30 14L14-10L0 14L-14-10L-30 14L-46-12L-62 12z',
    {
      ink,
      shade: 14,
    },
  ),
  patch('#2c2030', `${oval(-33, -66, 20, 23)}${oval(33, -66, 20, 23)}M0-48L-9-30H9z`),
  patch('#f47c30', oval(-31, -62, 7) + oval(35, -62, 7)),
);

const spike = (x: number, turn: number, scale: number): Part =>
  at(
    x,
    8,
    { turn, scale },
    form(shades(0xffffff, 0x9ce0ec, 0x4894b8), '-18,4! -24,-74! 0,-118! 24,-76! 17,4!', {
      ink: ink / scale,
      shade: 9,
      folds: 'M0-114L-4 0',
    }),
  );

const crystals: Part = all(
  spike(-34, -24, 0.78),
  spike(44, 26, 0.84),
  spike(2, 3, 1.04),
  spike(-66, -46, 0.48),
  spike(76, 50, 0.44),
);

const treeHouse: Part = all(
  form(wood, 'M-20 14C-8-8-12-40-16-66H18C12-40 12-8 26 14C8 20-6 20-20 14z', { ink, shade: 7 }),
  billow(leaf, '-52,-74,34 -24,-104,38 26,-106,38 58,-76,34 0,-70,40', 7),
  form(paper, 'M-24-58V-88H26V-58z', { ink, shade: 4 }),
  patch('#5c3a34', 'M-8-58V-78H10V-58z'),
  form(crimson, 'M-36-84L1-112L38-84z', { ink, shade: 5 }),
  cord('#c8905c', 'M40 14L26-56M56 10L40-58M43-2H54M38-20H50M34-38H46', 3),
);

const rib = (x: number, size: number): Part =>
  at(
    x,
    6,
    { scale: size },
    form(bone, '-52,4,17! -66,-48,15 -42,-96,13 -6,-108,7', { ink: ink / size, shade: 5 }),
    form(bone, '52,4,17! 66,-48,15 42,-96,13 6,-108,7', { ink: ink / size, shade: 5 }),
  );

const ribs: Part = all(rib(-34, 0.7), rib(0, 0.92), rib(30, 1.1), sprout(6, 14));

const crater: Part = all(
  line('#ffe08c', 'M30-54L96-132M14-66L66-138M42-36L108-96', 9, 0.8),
  form(shades(0xc8a8b8, 0x74505c, 0x38242c), '-58,4! -64,-34 -30,-68 12,-66 50,-40 54,4!', { ink, shade: 12 }),
  line('#f47c30', 'M-44-20L-20-30L-8-12L14-26L40-16M-20-30L-12-52M14-26L20-46', 6),
  form(
    shades(0xc89868, 0x8f603c, 0x543428),
    'M-92 4C-70-12-58 0-40 2C-14 8 20 8 44 2C62-4 78-12 94 4C60 28-58 28-92 4z',
    { ink, shade: 6 },
  ),
);

/** It does not like to be climbed. */
const angryPeak: Part = all(
  form(lava, '-44,-110! -30,-132 -12,-126! 2,-154 18,-128! 34,-136 46,-110!', { ink, shade: 5 }),
  form(shades(0xe0b0a0, 0x94605c, 0x4c2c3c), '-110,10! -70,-58 -48,-114! -16,-104 16,-104 50,-114! 72,-56 112,10!', {
    ink,
    shade: 18,
  }),
  form(flat(0xffe880), 'M-52-62L-14-48C-18-34-46-36-52-62zM56-62L18-48C22-34 50-36 56-62z', { ink: 3, shade: 0 }),
  patch(INK, oval(-30, -47, 5) + oval(34, -47, 5)),
  form(lava, '-48,-18! -20,-28 24,-28 52,-18! 34,6 -30,6', { ink, shade: 0 }),
  patch(
    '#fffdf2',
    each(4, index => `M${-34 + index * 20} -24l8 14l9-14z`),
  ),
);

interface Site {
  readonly on?: Part;
  readonly stands: Part;
}

/** By a stage's picture number; the fifth and the tenth are the bosses'. */
const sites: readonly Site[] = [
  { on: line('#8f603c', 'M-110-8H110M-110 6H110M-110 20H110', 7, 0.6), stands: field },
  { stands: quarry },
  { stands: mushroom },
  { stands: cave },
  { on: patch('#2c2030', puddle(0, 8, 84), 0.5), stands: skullGate },
  { on: patch('#5cb4d0', puddle(0, 4, 98)), stands: crystals },
  { stands: treeHouse },
  { on: patch('#8f603c', puddle(0, 6, 92), 0.5), stands: ribs },
  { on: patch('#3c2430', puddle(0, 2, 100), 0.7), stands: crater },
  { on: patch('#f47c30', puddle(0, 14, 104), 0.6), stands: angryPeak },
];

export function site(world: number, number: number): Part {
  const { on, stands } = pick(sites, number - 1);
  return all(clod(world, on, ink), stands);
}
