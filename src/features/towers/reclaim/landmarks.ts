import { pick } from '#art/chance';
import { billow, crimson, puddle } from '#art/grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '#art/ink/marks';
import { each, oval } from '#art/shapes';
import { shades } from '#art/theme';

// What stands on a piece of land. Its ground is 112 wide to each side of (0, 0).

export const INK = '#2a1f26';
export const wood = shades(0xe8c08c, 0xa8703f, 0x63402a);
export const rock = shades(0xe0dccc, 0x9c9488, 0x5a5158);
export const paper = shades(0xffffff, 0xfbf3e0, 0xd8c8a8);
export const leaf = shades(0xd4f0a0, 0x6cb058, 0x2f6c48);
export const lava = shades(0xffe08c, 0xf47c30, 0xb8342c);
const soil = shades(0xc89868, 0x8f603c, 0x543428);
const water = shades(0xeefcff, 0x7cc8e4, 0x3880a8);

/** The grass of the three worlds. */
const turfs = [
  shades(0xfbf0b8, 0xdcc478, 0x9a8448),
  shades(0xc8ece0, 0x80b8b0, 0x3f747c),
  shades(0xe4f8a8, 0xa0d070, 0x549058),
];

/** Loose from the plough; `on` lies on it. */
export const clod = (world: number, on: Part = all(), ink = 2.8): Part =>
  all(
    patch('#241c28', oval(5, 34, 122, 30), 0.28),
    form(soil, 'M-112 0C-110 26-84 40-54 42C-26 58 22 54 40 46C76 46 110 24 112 0z', { shade: 9, ink }),
    form(pick(turfs, world - 1), oval(0, 0, 112, 31), { shade: 0, ink, on }),
  );

export const eyes = (x: number, y: number, apart: number, size: number): Part =>
  all(
    form(flat(0xfffbe6), oval(x - apart, y, size) + oval(x + apart, y, size), { ink: 2, shade: 0 }),
    patch(INK, oval(x - apart + 1, y + 1, size / 2) + oval(x + apart + 1, y + 1, size / 2)),
  );

interface Land {
  /** Drawn on the ground itself. */
  readonly on?: Part;
  readonly stands: Part;
}

/** Whoever was in it has looked out, and prefers to wait. */
const eggBeach: Land = {
  on: all(
    patch('#7cc4cc', 'M-130-4C-80-14-44 4-22 13C6 22 34 14 60 24L50 50H-130z'),
    line('#ffffff', 'M-120-6C-78-14-44 4-22 13C6 22 34 14 60 24', 4),
  ),
  stands: all(
    cord('#a8703f', 'M-64 6L-54-92', 4),
    form(
      crimson,
      'M-112-70C-104-112-68-132-40-124C-14-118 0-94 2-66C-8-76-22-78-32-70C-42-82-58-84-68-74C-80-84-98-82-112-70z',
      {
        shade: 8,
        on: patch(
          '#fffdf2',
          'M-50-130C-78-112-88-92-84-76C-78-82-72-80-68-74C-66-92-60-112-50-130zM-46-130C-38-110-32-90-32-70C-26-76-16-78-8-72C-14-96-28-116-46-130z',
        ),
      },
    ),
    at(
      38,
      2,
      {},
      form(paper, 'M0-112C32-112 50-68 50-42C50-10 28 8 0 8C-28 8-50-10-50-42C-50-68-32-112 0-112z', {
        shade: 14,
        shine: 'M-22-90C-34-76-38-60-37-46C-28-54-20-72-12-92z',
      }),
      form(
        flat(0x3c2c38),
        '-34,-50! -22,-64! -10,-54! 2,-66! 16,-54! 30,-62! 35,-44! 20,-31! 6,-38! -8,-29! -22,-38!',
        {
          ink: 2.2,
          shade: 0,
        },
      ),
      eyes(0, -47, 11, 6.5),
      line(INK, 'M30-62L41-76M-22-38L-31-24L-22-12', 2.4),
    ),
  ),
};

const arm = (y: number, turn: number, long: number, isMirrored = false): Part =>
  at(
    0,
    y,
    { turn, isMirrored },
    form(wood, `M-13-11H${long}L${long + 17} 0L${long} 11H-13z`, { shade: 4 }),
    line('#63402a', `M2-3H${long - 8}M10 4H${long - 2}`, 2, 0.6),
  );

/** Every way is shown. */
const signpost: Land = {
  on: line('#fff8d8', 'M-110 6C-60 24 50 26 76 6C88-8 40-19 0-15C-34-11-26 3 0 3', 10, 0.85),
  stands: all(
    arm(-122, -84, 18),
    cord('#a8703f', 'M0 5V-122', 9),
    arm(-106, -9, 56),
    arm(-86, 11, 62, true),
    arm(-64, 15, 44),
    arm(-44, -16, 50, true),
    arm(-26, 42, 30),
  ),
};

const dough = shades(0xfff0e0, 0xdcb09c, 0x94646c);

const softRidge: Land = {
  on: patch('#94646c', puddle(-62, 12, 44) + puddle(46, 14, 44), 0.35),
  stands: all(
    form(dough, '-54,10,68! -58,-50,54 -32,-104,40 6,-112,30 26,-86,20 26,-62,8', { shade: 14 }),
    form(dough, '46,12,62! 50,-30,48 70,-66,32 96,-60,20 101,-38,7', { shade: 11 }),
    form(dough, '-4,18,36! -3,-12,30 13,-32,19 28,-20,7', { shade: 7 }),
    // Its owner went on without it.
    form(shades(0xe8a070, 0xb05c3c, 0x6c3028), 'M-96 20C-100 8-94-10-97-24L-76-26C-74-12-78 6-76 20z', { shade: 5 }),
    line('#fffdf2', 'M-95-18L-77-20', 4),
  ),
};

const fur = shades(0xfce0b0, 0xe09c60, 0x985038);

/** He has neither eyes nor mouth, and sees no use for a door. */
const doorless: Land = {
  on: patch('#985038', puddle(0, 10, 96), 0.3),
  stands: all(
    form(rock, 'M20-132H40V-92H20z', { shade: 4 }),
    billow(shades(0xffffff, 0xf8f0e4, 0xd8ccd0), '34,-146,9 48,-158,11', 2),
    ...[false, true].map(isMirrored =>
      at(
        0,
        0,
        { isMirrored },
        form(paper, 'M68-74C88-104 112-104 116-92C118-82 112-78 106-76C112-70 106-60 96-60C86-58 76-58 70-58z', {
          shade: 4,
        }),
        form(paper, 'M76-42C92-58 110-56 111-46C111-36 94-30 78-30z', { shade: 3 }),
      ),
    ),
    form(fur, [-52, -31, -10, 12, 33, 54].map(x => oval(x, 9, 12, 9)).join(''), { shade: 0 }),
    form(fur, 'M-74 0C-90-60-52-114 0-114C52-114 90-60 74 0C40 16-40 16-74 0z', {
      shade: 18,
      folds:
        'M-62-56q9 12 18 0M-34-78q9 12 18 0M-4-92q9 12 18 0M28-78q9 12 18 0M-50-24q9 12 18 0M-16-48q9 12 18 0M14-48q9 12 18 0M44-34q9 12 18 0M-4-14q9 12 18 0',
    }),
    form(crimson, 'M-26 15H26L34 27H-34z', { shade: 3, on: line('#f3dca2', 'M-24 20H24', 2.4) }),
  ),
};

/** Downhill is still news to it. */
const newRiver: Land = {
  on: patch('#3880a8', puddle(-52, 16, 54), 0.7),
  stands: all(
    form(leaf, 'M-98 6C-92-56-50-104 2-108C56-104 94-50 100 6C50 20-50 20-98 6z', { shade: 18 }),
    form(water, '-50,20,50! -14,-8,32 24,-34,26 -8,-66,20 6,-92,14 4,-112,9', { shade: 5, ink: 2.2 }),
    line('#ffffff', 'M-36 6q14-12 30-16M16-38q4-10-10-18M-2-74q-2-8 6-14', 3),
    at(
      14,
      -36,
      { turn: -24 },
      form(paper, 'M-24 0H24L13 15H-13z', { shade: 3 }),
      form(paper, 'M0 0V-27L17 0z', { shade: 4 }),
    ),
    form(crimson, 'M5-112V-140L30-131L8-122z', { shade: 3, ink: 2.2 }),
  ),
};

const boot: Part = form(crimson, 'M-10-22H10V0C10 7 6 10 0 10H-28C-29-1-18-6-10-6z', { shade: 4 });

/** It goes on foot. */
const rainFeet: Land = {
  on: all(
    patch('#4f8ca8', puddle(-36, 8, 34) + puddle(36, 11, 36)),
    line('#ffffff', puddle(-36, 8, 20) + puddle(36, 11, 22), 2.4, 0.8),
  ),
  stands: all(
    line('#4f8ca8', 'M-76-44l-8 24M-54-36l-6 18M58-42l-8 24M80-46l-6 18M4-36l-7 20', 4, 0.9),
    cord('#f0c8a0', 'M-24-56V-16M30-56V-14', 9),
    at(-24, 0, {}, boot),
    at(30, 3, {}, boot),
    billow(shades(0xffffff, 0xe0eef6, 0x94b4cc), '-52,-78,30 -16,-100,38 28,-94,34 62,-74,26 6,-68,34 -30,-64,28', 5),
    line(INK, 'M-26-84q8 8 16 0M14-84q8 8 16 0M-3-72q7 7 14 0', 3),
    patch('#e88a80', oval(-32, -72, 7, 4) + oval(36, -72, 7, 4), 0.6),
  ),
};

const flame: Part = all(
  form(lava, 'M-6 8C-48 2-58-40-30-70C-28-54-16-50-12-62C-10-90 14-104 10-128C42-104 62-56 44-22C36-2 16 10-6 8z', {
    shade: 10,
  }),
  patch('#fff0a0', 'M2 4C-26 0-32-30-12-50C-6-36 6-36 9-52C28-38 36-18 24-4C16 3 10 5 2 4z'),
);

/** Some of it has not found out yet which way to burn. */
const fireField: Land = {
  on: patch('#3c2c38', puddle(0, 4, 88), 0.45),
  stands: all(
    form(shades(0xa09490, 0x5c4c50, 0x2c2028), '-88,10! -84,-40! -72,-30! -62,-48! -54,11!', { shade: 6 }),
    form(shades(0xa09490, 0x5c4c50, 0x2c2028), '58,11! 62,-34! 74,-24! 86,-42! 92,8!', { shade: 6 }),
    at(-71, -26, { turn: 172, scale: 0.34 }, flame),
    at(82, -30, { turn: 78, scale: 0.3 }, flame),
    flame,
    patch(INK, oval(-5, -24, 4, 5.5) + oval(15, -24, 4, 5.5) + oval(5, -10, 4, 3)),
  ),
};

const bank: Part = all(
  form(rock, 'M-40 0L-36-50H34L42 2C20 12-20 12-40 0z', { shade: 8 }),
  form(leaf, 'M-42-48C-30-60 26-62 40-50L34-38L22-44L8-36L-8-43L-24-36z', { shade: 3 }),
);

/** The last one who tried was nearly there. */
const noBridge: Land = {
  on: all(
    patch('#5ca4c4', 'M-20-40H30C16-10 14 10 34 40H-34C-28 10-30-10-20-40z'),
    line('#ffffff', 'M-8-16q8-5 16 0M-12 6q8-5 16 0', 2.6),
  ),
  stands: all(
    at(66, 2, { scale: 1.06 }, bank, cord('#b8432f', 'M-18-56V-94M20-56V-94', 5)),
    form(shades(0x9ac0c8, 0x4f7c88, 0x2c4854), 'M28-98C42-106 50-116 66-116C84-116 92-106 106-98L98-88H36z', {
      shade: 5,
    }),
    at(-66, 6, {}, bank, cord('#c8905c', 'M-24-62Q30-68 66-84', 6), cord('#a8703f', 'M-18-54V-60M4-54V-62', 4)),
    form(shades(0xfff0b8, 0xe0b868, 0x9a7038), 'M-14 24L4 6L22 24C10 30-4 30-14 24z', { shade: 4 }),
  ),
};

const blade = (x: number, y: number, turn: number, isMirrored = false): Part =>
  at(
    x,
    y,
    { turn, isMirrored },
    form(leaf, 'M0 4C8-24 34-40 64-36C52-12 26 4 0 4z', { shade: 5, folds: 'M6-2C18-18 34-28 52-32' }),
  );

const NAME = 'M-20-38H20V-10H-20z';
const nameTag = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    line(INK, 'M0-60V-36', 2.2),
    form(paper, NAME, { shade: 3 }),
    line('#b8432f', 'M-11-29H11M-11-19H5', 3),
  );

/** The first in the queue took its shape from its name. */
const grassSign: Land = {
  stands: all(
    blade(-32, -104, -14),
    blade(-32, -104, 0, true),
    blade(38, -108, 4),
    blade(38, -108, -20, true),
    form(leaf, '-34,10,19! -36,-40,18 -32,-108,13', { shade: 5 }),
    form(leaf, '36,10,19! 33,-50,18 38,-112,13', { shade: 5 }),
    form(leaf, '-90,-56,12 -34,-64,18 34,-62,18 92,-72,11', { shade: 6 }),
    nameTag(0, 4, 4),
  ),
};

const pelt = shades(0xfce8b8, 0xe0ac60, 0x985c34);
const patchOfPelt = shades(0xd89860, 0x9c5c38, 0x5c3028);

/** It lay down to wait for its turn. */
const dogHill: Land = {
  on: patch('#985c34', puddle(10, 12, 100), 0.3),
  stands: all(
    cord('#a8703f', 'M34-80V-100', 5),
    billow(leaf, '34,-116,19 18,-106,14 51,-106,14', 5),
    form(pelt, 'M80-6C112-16 124-48 106-68C98-52 88-42 70-38z', { shade: 5 }),
    form(pelt, 'M-70 12C-84-30-50-80 2-84C54-86 98-44 100 9C60 24-30 24-70 12z', {
      shade: 16,
      on: patch('#9c5c38', oval(62, -44, 26, 20), 0.8),
    }),
    at(
      -58,
      -18,
      {},
      form(crimson, 'M-10 26C10 30 32 18 38 0L46 6C40 26 14 40-10 36z', { shade: 3 }),
      form(pelt, 'M-42 14C-56-14-34-46-4-46C26-46 42-18 33 9C20 28-26 30-42 14z', { shade: 9 }),
      form(patchOfPelt, 'M2-42C24-56 46-36 42-6C26-6 10-20 2-42z', { shade: 4 }),
      form(patchOfPelt, 'M-28-38C-46-42-58-20-52-2C-40-8-31-22-28-38z', { shade: 3 }),
      line(INK, 'M-31-6q7 7 14 0M-3-6q7 7 14 0M-12 12q-7 9-15 4M-12 12q7 9 15 4', 3),
      patch(INK, oval(-12, 8, 8, 5.5)),
    ),
  ),
};

const chick = (x: number, y: number): Part =>
  at(
    x,
    y,
    {},
    line(INK, 'M0-20q-2-10 5-14M0-20q4-8 11-8', 2.6),
    form(shades(0xfff8c0, 0xf8d458, 0xc08c2c), oval(0, 0, 21), { shade: 6 }),
    patch(INK, oval(-9, -5, 3) + oval(9, -5, 3)),
    form(lava, 'M-9 4L0-4L9 4L0 13z', { shade: 0, ink: 2 }),
  );

/** All of them were called at once. */
const nest: Land = {
  on: patch('#2f6c48', puddle(0, 10, 62), 0.4),
  stands: all(
    form(rock, 'M-42 10C-34-16-30-36-36-54H40C34-34 38-8 48 10C20 20-20 20-42 10z', {
      shade: 12,
      folds: 'M-16-40q-4 24-12 42M14-36q2 22 8 40',
    }),
    chick(-42, -86),
    chick(44, -86),
    chick(0, -94),
    form(wood, 'M-82-72C-60-82 60-84 84-72C80-44 46-28 0-28C-46-28-78-44-82-72z', { shade: 9 }),
    line('#63402a', 'M-78-64L-32-36M-44-76L4-32M0-78L48-38M42-76L72-52M-72-50L-8-76M-34-34L56-74', 2.6, 0.8),
  ),
};

/** Every third stroke is missing. */
const dashes = (count: number, x: number, y: number, dx: number, dy: number): string =>
  each(count, index => `M${x + index * dx} ${y + index * dy}l${dx / 2} ${dy / 2}`);

/** Nobody has thought of anything for here. */
const blank: Land = {
  stands: all(
    cord('#a8703f', 'M-46 14L-34-26M42 14L30-26', 6),
    form(paper, 'M-58-128H54V-20H-58z', { shade: 6, ink: 3 }),
    line('#c8443a', 'M-48-118H44V-30H-48z', 4),
    line('#c8443a', dashes(7, -2, -116, 0, 12) + dashes(7, -46, -74, 12.6, 0), 2.6, 0.8),
    line('#c8443a', dashes(7, -46, -116, 12.6, 12) + dashes(7, 42, -116, -12.6, 12), 1.8, 0.6),
    patch(INK, puddle(78, 14, 20), 0.9),
    at(
      78,
      4,
      { turn: 12 },
      cord('#b8432f', 'M0-14V-100', 7),
      form(flat(0x3c3440), 'M-9-18C-10-4-3 6 0 12C3 6 10-4 9-18z', { shade: 0 }),
    ),
  ),
};

/** Four in each world, in the order in which they are reclaimed. */
const lands: readonly (readonly Land[])[] = [
  [eggBeach, signpost, softRidge, doorless],
  [newRiver, rainFeet, fireField, noBridge],
  [grassSign, dogHill, nest, blank],
];

export function landmark(world: number, place: number): Part {
  const { on, stands } = pick(pick(lands, world - 1), place);
  return all(clod(world, on), stands);
}

/** What nobody has looked at yet lies behind it. */
export const firstMist: Part = billow(
  shades(0xffffff, 0xfdf6ee, 0xd4ccd8),
  '-96,6,30 -62,-14,36 -18,-24,42 30,-20,40 72,-8,34 102,10,26 -40,16,34 10,18,38 56,18,32',
  0,
);
