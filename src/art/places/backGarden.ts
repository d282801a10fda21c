/*
 * Paints the garden from the sky down to the foot of the sheet, each part over the ones before it.
 * The leaves follow the tree and hide the ends of its branches, and the blossom follows the
 * leaves. The cabbages come in four rows, the far ones first, smaller and more numerous, so that
 * nearer rows overlap them. The scarecrow comes after all the beds, and the dew after the
 * scarecrow.
 */
import { billow, fade, mist, puddle, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const bark = shades(0xc8a0a0, 0x84606c, 0x443042);
const shadeLeaves = shades(0xb49ce0, 0x7c64b4, 0x443878);
const blossom = shades(0xf8e0ff, 0xc8a4ec, 0x8468bc);
const cabbage = shades(0xe0f8a8, 0x94c868, 0x3f804c);
const straw = shades(0xfff0b0, 0xe8c468, 0xa87c34);
const robe = shades(0xd4e4f4, 0x84a8cc, 0x3f5c88);
const patchwork = shades(0xf8b080, 0xd87850, 0x8a3c30);

/**
 * The heads stand 74 * `size` apart round x = 360. `count` has to shrink as `size` grows, or the
 * row would run off the sheet: 12 at 0.8 reach from 34 to 686, 7 at 1.5 from 27 to 693.
 */
const row = (y: number, size: number, count: number): Part => {
  const places = each(count, index => {
    // Subtracting half of `count - 1` centres the row for even counts, too: with 10 heads the
    // first lies 4.5 steps to the left, at 27.
    const x = Math.round(360 + (index - (count - 1) / 2) * 74 * size);
    const half = Math.round(24 * size);
    // The three curves add up to 2 * `half` across and 0 down, so a head ends on the line where it
    // began, and `z` closes it flat on the soil.
    return `M${x - half} ${y}q${-half * 0.3} ${-half} ${half * 0.5} ${-half * 1.1}q${half * 0.5} ${-half * 0.5} ${half} 0q${half * 0.8} ${half * 0.1} ${half * 0.5} ${half * 1.1}z`;
  });
  return all(
    patch('#5c4a3c', `M-10 ${y - 4}H730V${Math.round(y + 16 * size)}H-10z`, 0.5),
    form(cabbage, places, { shade: 0, ink: 2 }),
  );
};

/** It wears your old robe, and the birds take it for you. */
const scarecrow: Part = at(
  574,
  716,
  {},
  patch('#1c3c38', puddle(0, 2, 60), 0.5),
  cord('#a07850', 'M0 0V-210M-92-150H92', 9),
  form(straw, 'M-104-160L-84-162V-138L-104-136L-96-148zM104-160L84-162V-138L104-136L96-148z', { shade: 2, ink: 2 }),
  form(
    robe,
    '-86,-164! -30,-176 0,-170 30,-176 86,-164! 84,-126! 40,-128! 46,-40 54,-24! 0,-16 -54,-24! -46,-40 -40,-128! -84,-126!',
    {
      shade: 14,
      ink: 2.6,
      hem: 'M-12-172L6-120L0-20M12-172L-2-130',
      hemWidth: 6,
      folds: 'M-24-110L-30-36M24-110L32-40',
    },
  ),
  form(patchwork, 'M14-84L38-88L40-62L16-60z', { shade: 0, ink: 2 }),
  form(straw, 'M-26-196a26 26 0 1 0 52 0a26 26 0 1 0-52 0z', { shade: 7 }),
  line('#2a1f26', 'M-16-200l8 8M-8-200l-8 8M8-200l8 8M16-200l-8 8M-10-180q10 8 20 0', 3),
  form(straw, '-56,-208! -20,-222 0,-250! 20,-222 56,-208! 0,-202', {
    shade: 5,
    folds: 'M-10-236L-28-212M10-236L28-212',
  }),
  form(
    shades(0x8c94b0, 0x4c5474, 0x262c44),
    '-78,-152! -84,-172 -72,-186 -60,-182! -48,-178! -58,-172 -56,-158 -62,-152!',
    { shade: 2, ink: 2 },
  ),
  patch('#fff', 'M-66-181a2.500 2.500 0 1 0 .1 0z'),
);

/** The garden behind the cave, in the morning dew, with the great tree. */
export const backGarden: Part = all(
  fade('sky', [0x8cccd0, 0xc8ecd8, 0xfff4cc, 0xffe4b8], 'M0 0H720V520H0z'),
  shine('sun', 0xfffbe0, 130, 440, 300, 220, 0.95),
  ridge(0xa4d0b8, '-20,440! 80,396 200,420 330,384 470,420 600,390 740,430!', 0.9, 560),
  mist(0xffffff, 480, 60, 0.8),
  fade(
    'lawn',
    [0xc8e8a0, 0x8cc080, 0x5ca47c, 0x4c9078, 0x3f7c70, 0x2f6866, 0x24565a],
    '0,510! 160,494 360,504 560,492 720,510! 720,1386! 0,1386!',
  ),
  patch('#2c5c58', puddle(350, 596, 250), 0.32),
  at(
    340,
    0,
    {},
    form(
      bark,
      '-60,598! -20,560 0,480 -4,400 -80,330! -56,316 -10,350 0,290 26,290 30,350 84,312 106,330! 40,400 40,480 66,560 116,600! 70,590 50,606 20,592 -20,606',
      {
        shade: 18,
        ink: 3,
        folds: 'M10 570C20 500 14 440 6 390M34 560C30 500 34 460 38 420',
      },
    ),
  ),
  billow(
    shadeLeaves,
    '140,330,56 210,270,72 300,226,80 400,220,82 500,262,74 580,326,56 250,340,54 460,340,56 356,306,64',
    3,
  ),
  billow(blossom, '196,280,50 270,216,62 360,180,66 450,214,62 524,274,50 310,270,54 410,268,54', 2.6),
  row(640, 0.8, 12),
  row(712, 1, 10),
  row(804, 1.25, 8),
  row(908, 1.5, 7),
  // Sown this morning: the path through them lies at the foot of every screen.
  line(
    '#2c5c58',
    [1006, 1120, 1250].map((y, index) => `M-10 ${y}Q180 ${y - 10 - index * 2} 360 ${y}T730 ${y}`).join(''),
    14,
    0.28,
  ),
  line(
    '#c8ec98',
    each(27, index => {
      // Three rows of nine, 84 apart, each row 37 further right and 114 lower: index 10 is the
      // second of the second row, at 145, 1116. The ninth of the second and third rows falls at
      // 733 and 770, beyond the sheet's width of 720.
      const [x, y] = [24 + ((index % 9) * 84 + Math.floor(index / 9) * 37), 1002 + Math.floor(index / 9) * 114];
      // The stem ends 7 above the ground, and the first leaf leaves from there. The second `M`
      // goes back to that point for the leaf on the other side.
      return `M${x} ${y}v-7q-1-8-10-9M${x} ${y - 7}q1-8 10-9`;
    }),
    5,
    0.45,
  ),
  scarecrow,
  line(
    '#ffffff',
    each(26, index => `M${50 + ((index * 149) % 630)} ${620 + ((index * 71) % 170)}v.1`),
    6,
    0.9,
  ),
);
