/*
 * Draws two views of one market wall in spring: one with lists of names and a goat in front of it,
 * the other with a round gate that looks out on hills and blossom. Both share the tiled eaves and
 * the street, so a change there shows in each. The eaves end at y = 192 in both views; their
 * argument sets how far up the tiles go, 164 for the first view and 80 for the second. Petals are
 * spread by remainders instead of chance, so a given index has a fixed place.
 */
import { billow, fade, ridge, scattered, shine, slab } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { type Shades, shades } from '../theme';

/**
 * Seen paler than it is here, because `marketWall` lays a translucent light patch over the wall
 * and its lists.
 */
const plaster = shades(0xfffdf4, 0xf8e4cc, 0xd8a890);
const tile = shades(0x8fc4b4, 0x3f8078, 0x1f4850);
/**
 * The loose petals repeat the middle tone as '#ffb8cc', so change both. Their places come from
 * index * 197 and index * 71: in `marketWall` petal 0 is at 50, 104, petal 1 at 247, 175 and petal
 * 2 at 444, 246. As 197 and 610 have no common divisor, no two of them share an x.
 */
const blossom = shades(0xfff0f4, 0xffb8cc, 0xe07898);
const fur = shades(0xffffff, 0xf4ecdc, 0xb8a498);
const horn = shades(0xf0dcb0, 0xb89468, 0x6c4c3c);
/**
 * `list` picks one by its index, 0 to 2. The order matters: paper 1 is the dark red one, and
 * `list` tests for that number to write on it in a light colour. The writing follows the paper's
 * size. A height of 150 gives 124 / 13, so 9 lines, and with a lift of 10 the last one is moved 7
 * to the right, along with the slanting paper.
 */
const papers: readonly Shades[] = [
  shades(0xfff8d8, 0xffdc84, 0xd8a044),
  shades(0xf89878, 0xd04438, 0x8c2030),
  shades(0xffffff, 0xf4ecd0, 0xccb088),
];

/** A list of names, best first. The wind plays with its foot. */
const list = (x: number, top: number, wide: number, high: number, paper: number, lift: number): Part =>
  all(
    form(
      papers[paper],
      `M${x} ${top}h${wide}l${lift} ${high}q${-wide * 0.4} ${-14} ${-wide * 0.6} 2t${-wide * 0.4} -4z`,
      { shade: 0, ink: 2.2 },
    ),
    line(
      paper === 1 ? '#ffe0a0' : '#8c5040',
      each(
        Math.floor((high - 26) / 13),
        index =>
          `M${x + 10 + Math.round((lift * index * 13) / high)} ${top + 18 + index * 13}h${wide - 20 - (index % 3) * 8}`,
      ),
      3.4,
      0.75,
    ),
    patch('#2a1f26', `M${x + wide / 2 - 4} ${top + 2}h8v8h-8z`),
  );

/** Whoever stands last does not stand there for long. */
const goat: Part = at(
  128,
  476,
  {},
  form(fur, 'M-52 0V-50H-38V0zM-28 0V-46H-14V0zM10 0V-46H24V0zM30 0V-54H44V0z', { shade: 0 }),
  patch('#5a4040', 'M-53-9H-37V1H-53zM-29-9H-13V1H-29zM9-9H25V1H9zM29-9H45V1H29z'),
  form(fur, '-58,-82! -82,-104 -72,-110 -48,-92!', { shade: 0 }),
  form(fur, '-62,-44 -68,-72 -50,-92 0,-94 40,-90 52,-62 38,-40 0,-34 -40,-34', {
    shade: 10,
    folds: 'M-40-56C-30-48-24-48-16-56M0-52C10-44 16-44 24-52',
  }),
  form(fur, '14,-80! 30,-122 48,-142 68,-140 98,-118 100,-104 80,-102 66,-98 54,-62!', { shade: 6 }),
  form(horn, 'M54-138C46-166 24-172 10-160C28-160 38-150 42-132z', { shade: 0, folds: 'M30-162L28-152M42-154L36-146' }),
  form(fur, '46,-130! 22,-128 22,-116 48,-118!', { shade: 0 }),
  form(fur, 'M76-102L70-76L88-102z', { shade: 0 }),
  patch('#2a1f26', 'M66-128h10v5h-10z'),
  patch('#f4ecd0', 'M92-116L118-128L112-112L124-104L96-100z'),
);

/**
 * Begins at 452, while the wall reaches down to 456, so the street covers the wall's lower edge.
 */
const street = fade('street', [0xf0c8a0, 0xc88c74, 0x8c5458, 0x583444, 0x402838], 'M0 452H720V1386H0z');

/**
 * Six slabs near the wall, each with x, y and width. They go on top of `street` in `marketWall`;
 * the gate's view leaves them out.
 */
const paving = scattered(0x6c3c44, 0.18, [
  slab(110, 520, 70),
  slab(300, 498, 60),
  slab(470, 530, 76),
  slab(640, 500, 60),
  slab(220, 580, 90),
  slab(570, 596, 96),
]);

/** The wall's top, with tiles that reach up to `top`. */
const eaves = (top: number): Part =>
  form(tile, `M-10 192V${top}H730V192${each(24, () => 'q-15 15-30 0')}z`, {
    shade: 0,
    ink: 2.6,
    folds: each(23, index => `M${20 + index * 30} ${top + 2}V190`),
  });

/** A market wall on a gusty forenoon in spring. */
export const marketWall: Part = all(
  fade('sky', [0x5cb0d0, 0xa8dce0, 0xf0f8dc], 'M0 0H720V200H0z'),
  ridge(0x9cd0bc, '-20,150! 100,110 240,146 360,116 520,150 640,112 740,140!', 0.9, 200),
  billow(blossom, '60,140,40 104,116,44 160,136,40 206,156,26 560,150,30 604,118,42 654,132,46 700,150,30'),
  form(plaster, 'M-10 180H730V456H-10z', { shade: 0, ink: 3 }),
  patch('#c87c60', 'M-10 420H730V456H-10z', 0.35),
  eaves(164),
  list(300, 222, 112, 150, 0, 10),
  patch('#c03c34', 'M340 244a14 14 0 1 0 28 0a14 14 0 1 0-28 0z'),
  list(434, 214, 72, 176, 1, 16),
  list(532, 228, 66, 116, 2, 22),
  list(616, 216, 62, 150, 0, 18),
  list(66, 216, 74, 96, 1, 12),
  list(214, 212, 66, 166, 2, -14),
  // The sun has bleached them: whoever stands in front of the wall stands out.
  patch('#fdeedc', 'M-10 209H730V420H-10z', 0.36),
  goat,
  street,
  paving,
  patch('#f4ecd0', 'M196 524l16-5 5 11-14 5zM232 548l12 3-4 10-13-4zM176 556l14-8 6 10-12 7zM262 520l10-6 6 8-9 6z'),
  patch(
    '#ffb8cc',
    each(22, index => `M${50 + ((index * 197) % 610)} ${104 + ((index * 71) % 400)}q7-8 13 0q-6 7-13 0z`),
    0.95,
  ),
  line('#ffffff', 'M180 118C250 106 290 130 350 112C366 108 364 94 352 98M440 130C500 120 530 138 580 126', 3, 0.8),
);

/**
 * A circle from y = 202 to 450, used both for the opening and for its frame. The frame is this
 * path drawn three times, 20, 15 and 3 wide: the second leaves a dark rim of 2.5 on either side,
 * and the third is a groove in the middle. It comes after the view, whose cut edge it covers. The
 * outermost stroke begins at 192, just where the eaves end.
 */
const GATE = oval(360, 326, 124);

/** The gate in the same wall. Three winners stand in front of it, so it holds nothing but spring. */
export const moonGate: Part = all(
  fade('wall', [0xf8e8d4, 0xfff8ec, 0xf8e0c8, 0xe8bca4], 'M0 0H720V456H0z'),
  patch(
    '#6c4c64',
    `${oval(120, 300, 90, 34)}${oval(60, 350, 70, 26)}${oval(610, 286, 96, 34)}${oval(664, 340, 60, 24)}`,
    0.06,
  ),
  form(shades(0xfff8dc, 0xa8dce4, 0x68b4cc), GATE, {
    shade: 0,
    ink: 0,
    on: all(
      shine('spring', 0xfffce4, 360, 300, 170, 130, 1),
      ridge(0xa4d4c4, '180,380! 240,340 300,360 360,320 430,356 490,330 540,370!', 0.9, 500),
      ridge(0x7cb8a4, '180,420! 260,390 340,410 430,384 540,420!', 0.9, 500),
      billow(blossom, '246,262,34 276,232,30 252,300,24 476,256,34 450,230,26 484,298,22', 0),
    ),
  }),
  line('#2a1f26', GATE, 20),
  line('#c4d4c4', GATE, 15),
  line('#8cac9c', GATE, 3),
  eaves(80),
  patch('#c87c60', 'M-10 424H730V456H-10z', 0.3),
  street,
  patch(
    '#ffb8cc',
    each(20, index => `M${50 + ((index * 197) % 610)} ${214 + ((index * 71) % 330)}q7-8 13 0q-6 7-13 0z`),
    0.9,
  ),
);
