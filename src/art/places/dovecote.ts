/*
 * Shows a dovecote and a parcel carried by a bird above a near roof, painted from the sky
 * forwards. The near roof starts at y 340, exactly at the foot of the dovecote, and hides whatever
 * hangs below that line. Its 13 seams start on a parabola that rises from 892 at the sides to 858
 * in the middle, so they meet the curved ridge, whose middle lies at 860. The cat and the distant
 * roofs come from other scenes, and changes there show here too.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';
import { cat } from './lanternLake';
import { roofs } from './twoChairs';

/**
 * Serves the pigeons as well as the wings, body and label of the parcel bird.
 */
const plume = shades(0xffffff, 0xe4dcf0, 0x9c84b4);
const paper = shades(0xffe4b0, 0xd89c5c, 0x8c4c3c);
const wood = shades(0xf8b088, 0x9c4c44, 0x4c1c34);
/**
 * The ridge, its seams and the light edges of the near roof repeat the first two tones as strings,
 * which keeps both roofs alike.
 */
const roof = shades(0xf08c60, 0x7c2c48, 0x3c1434);

/**
 * The bird looks right as drawn, and a way of -1 mirrors it. The two at 250 and 306 on the ridge
 * get 1 and -1, so they face each other. The origin lies 8 above the lowest point of the belly,
 * before scaling.
 */
const pigeon = (x: number, y: number, size: number, way: 1 | -1): Part =>
  at(
    x,
    y,
    { scale: size, isMirrored: way < 0 },
    form(plume, '-34,6! -18,-14 0,-18 8,-34 20,-36 26,-26 20,-6 4,8 -14,8', { shade: 5, ink: 2.2 }),
    patch('#e88c3c', 'M25-30L34-25L25-23z'),
    patch('#2a1f26', oval(17, -28, 2.4)),
  );

/** Express, so it will take a while. */
const parcel: Part = at(
  262,
  186,
  { turn: -5, scale: 0.84 },
  form(plume, '-30,62! -92,34 -122,52 -106,64 -116,74 -92,80 -98,90 -40,86!', {
    shade: 5,
    ink: 2.4,
    folds: '-100,58 -60,66 / -98,74 -56,76',
  }),
  form(plume, '30,62! 92,34 122,52 106,64 116,74 92,80 98,90 40,86!', {
    shade: 5,
    ink: 2.4,
    folds: '100,58 60,66 / 98,74 56,76',
  }),
  form(plume, '-40,60! -44,84 -20,102 20,102 44,84 40,60!', { shade: 8, ink: 2.4 }),
  line('#e88c3c', 'M-14 100V116M-14 116L-22 122M-14 116L-6 122M14 100V116M14 116L6 122M14 116L22 122', 4),
  patch('#2a1f26', `${oval(-14, 74, 4)}${oval(14, 74, 4)}`),
  line('#2a1f26', 'M-24 64L-8 68M24 64L8 68', 3),
  form(flat(0xf0a048), 'M-7 80H7L0 91z', { shade: 0, ink: 2 }),
  form(paper, 'M-104-76H104V60H-104z', { shade: 20, ink: 3 }),
  cord('#c8383c', 'M-30-76V60M-104-12H104', 7),
  form(shades(0xf89878, 0xd04438, 0x8c2030), '-30,-76! -64,-104 -44,-116 -28,-82! -10,-114 10,-102 -24,-74!', {
    shade: 0,
  }),
  form(plume, 'M32-56H82V-24H32z', { shade: 0, ink: 2 }),
  line('#8c4c3c', 'M40-46H74M40-36H62', 3),
);

/**
 * The six holes stand in two rows of three: index 4 is column 1, row 1, and starts at -14,-126.
 * Rows begin at -72 and -126, the upper edges of the two ledges, so a moved ledge needs its row
 * and its pigeons moved as well.
 */
const cote: Part = at(
  566,
  340,
  {},
  form(wood, 'M-12 0V-60H12V0z', { shade: 6, ink: 2.6 }),
  form(wood, 'M-66-60V-176H66V-60z', { shade: 18, ink: 3 }),
  patch(
    '#2c0c24',
    each(6, index => `M${-52 + (index % 3) * 38} ${-72 - Math.floor(index / 3) * 54}v-22a14 14 0 0 1 28 0v22z`),
  ),
  form(wood, 'M-74-72H74V-65H-74zM-74-126H74V-119H-74z', { shade: 0, ink: 2 }),
  form(roof, '-88,-174! -44,-200 0,-250! 44,-200 88,-174! 0,-182', {
    shade: 12,
    ink: 3,
    folds: 'M0-246V-184M-6-240L-46-184M6-240L46-184',
  }),
  pigeon(0, -74, 0.7, -1),
  pigeon(-36, -128, 0.62, 1),
  pigeon(70, -74, 0.7, -1),
);

/** Above the roofs, on a red and still evening. */
export const dovecote: Part = all(
  fade('evening', [0x6c1838, 0xc83c3c, 0xf8843c, 0xffd078], 'M0 0H720V380H0z'),
  shine('west', 0xffe89c, 120, 330, 330, 130, 0.9),
  line('#ffb070', 'M60 120H220M300 104H400M420 160H500M80 250H130', 4, 0.5),
  patch('#c0443c', roofs(306, 76, 22)),
  patch('#8c2c40', roofs(332, 118, 34)),
  cote,
  parcel,
  fade('roof', [0x5c1c3c, 0x401434, 0x2c102a, 0x220c22], 'M0 340H720V1386H0z'),
  line('#f08c60', 'M0 341H720', 3, 0.6),
  line('#7c2c48', 'M0 900Q360 820 720 900', 22),
  line('#f08c60', 'M0 890Q360 810 720 890', 3, 0.7),
  line(
    '#7c2c48',
    each(
      13,
      index => `M${60 + index * 50} ${Math.round(892 - 34 * (1 - ((index - 6) / 6) ** 2))}L${-20 + index * 63} 1386`,
    ),
    5,
    0.35,
  ),
  pigeon(250, 848, 0.9, 1),
  pigeon(306, 840, 0.9, -1),
  pigeon(520, 854, 0.9, -1),
  /** The cat likes letters, too. */
  at(452, 996, { scale: 1.3 }, cat),
);
