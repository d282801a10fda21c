import { billow, each, fade, ridge, scattered, slab } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { type Shades, shades } from '../theme';

const plaster = shades(0xfffdf4, 0xf8e4cc, 0xd8a890);
const tile = shades(0x8fc4b4, 0x3f8078, 0x1f4850);
const blossom = shades(0xfff0f4, 0xffb8cc, 0xe07898);
const fur = shades(0xffffff, 0xf4ecdc, 0xb8a498);
const horn = shades(0xf0dcb0, 0xb89468, 0x6c4c3c);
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

/** For tomorrow's lists. She has seen them already. */
const paste: Part = at(
  548,
  584,
  {},
  patch('#5c3040', 'M-70 4a74 14 0 1 0 148 0a74 14 0 1 0-148 0z', 0.35),
  form(shades(0xffffff, 0xf8e8c8, 0xc8a07c), 'M18-8L74-24L82-4L26 12z', { shade: 3, ink: 2.4 }),
  form(shades(0xf8a08c, 0xd04c48, 0x7c1c30), 'M22-20L70-34L78-16L30-2z', { shade: 3, ink: 2.4 }),
  form(shades(0xe8c090, 0xa87450, 0x5c3c34), '-48,-46! 8,-46! 0,6 -40,6!', {
    shade: 7,
    ink: 2.6,
    folds: 'M-46-30H6M-43-10H3',
  }),
  form(shades(0xffffff, 0xfff8e8, 0xd8c8a8), 'M-50-46C-50-56 10-56 10-46C10-38-50-38-50-46z', { shade: 0, ink: 2.4 }),
  cord('#b07450', 'M-14-46L14-112', 6),
  form(shades(0xfff0c0, 0xd8a860, 0x8c6038), 'M2-106L24-98L14-70L-10-80z', { shade: 3, ink: 2.2 }),
);

/** A market wall on a gusty forenoon in spring. */
export const marketWall: Part = all(
  fade('sky', [0x5cb0d0, 0xa8dce0, 0xf0f8dc], 'M0 0H720V200H0z'),
  ridge(0x9cd0bc, '-20,150! 100,110 240,146 360,116 520,150 640,112 740,140!', 0.9, 200),
  billow(blossom, '60,140,40 104,116,44 160,136,40 206,156,26 560,150,30 604,118,42 654,132,46 700,150,30'),
  form(plaster, 'M-10 180H730V456H-10z', { shade: 0, ink: 3 }),
  patch('#c87c60', 'M-10 420H730V456H-10z', 0.35),
  form(tile, `M-10 192V164H730V192${each(24, () => 'q-15 15-30 0')}z`, {
    shade: 0,
    ink: 2.6,
    folds: each(23, index => `M${20 + index * 30} 166V190`),
  }),
  list(300, 222, 112, 150, 0, 10),
  patch('#c03c34', 'M340 244a14 14 0 1 0 28 0a14 14 0 1 0-28 0z'),
  list(434, 214, 72, 176, 1, 16),
  list(532, 228, 66, 116, 2, 22),
  list(616, 216, 62, 150, 0, 18),
  list(66, 216, 74, 96, 1, 12),
  list(214, 212, 66, 166, 2, -14),
  // The sun has bleached them: whoever stands before the wall stands out.
  patch('#fdeedc', 'M-10 209H730V420H-10z', 0.58),
  goat,
  fade('street', [0xf0c8a0, 0xc88c74, 0x8c5458, 0x583444, 0x402838], 'M0 452H720V1386H0z'),
  scattered(0x6c3c44, 0.18, [
    slab(110, 520, 70),
    slab(300, 498, 60),
    slab(470, 530, 76),
    slab(640, 500, 60),
    slab(220, 580, 90),
    slab(570, 596, 96),
  ]),
  patch('#f4ecd0', 'M196 524l16-5 5 11-14 5zM232 548l12 3-4 10-13-4zM176 556l14-8 6 10-12 7zM262 520l10-6 6 8-9 6z'),
  paste,
  patch(
    '#ffb8cc',
    each(22, index => `M${50 + ((index * 197) % 610)} ${104 + ((index * 71) % 400)}q7-8 13 0q-6 7-13 0z`),
    0.95,
  ),
  line('#ffffff', 'M180 118C250 106 290 130 350 112C366 108 364 94 352 98M440 130C500 120 530 138 580 126', 3, 0.8),
);
