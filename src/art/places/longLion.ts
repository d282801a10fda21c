/*
 * Composes a stone lion stretched over two pedestals, hung with medals and with a cat on its back,
 * in front of a pavilion at sunset. Shared pieces are built once when the module loads, each below
 * the pieces it uses, and are then placed by `at`. The order inside `longLion` is the depth:
 * court, pedestals, tail, far legs, trunk, near legs, medals, head, cat. The scenery is drawn from
 * x = -40 to 680, and both exports move it by 40 to fill 0 to 720. Without the animals it is also
 * exported as the ground for lists.
 */
import { billow, fade, shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { gold, shades } from '../theme';

/**
 * For the leaves in the upper left corner; `elm` has those on the right.
 */
const maple = shades(0xff9a5a, 0xd8452f, 0x8c1c30);
const elm = shades(0xffb860, 0xe8702c, 0xa03c20);
const pavilion = shades(0x8a4058, 0xa8505a, 0xd4785e);
/**
 * The pedestal's block. `slab`, its top plate, is lighter, which sets the edge apart from the
 * block below it.
 */
const plinth = shades(0xd8ecdf, 0x86aeb0, 0x46687a);
const slab = shades(0xeefaf0, 0x9cc4c0, 0x50788a);
/**
 * For the lion's tail, near legs and ears. The far legs have shades of their own.
 */
const limb = shades(0xe2f2ea, 0x8fbab8, 0x4a7482);
/**
 * The far legs' middle tone is the darkest one of `limb`, so they recede behind the near legs.
 * Change the two together.
 */
const far = shades(0x86aeb0, 0x4a7482, 0x34566a);
const trunk = shades(0xdcefe6, 0x93bdba, 0x56808e);
/**
 * For the thirteen locks round the face. They are darker than `face`, so its outline stands out
 * against them.
 */
const curl = shades(0xa8ccc8, 0x5f909a, 0x355a6e);
const face = shades(0xeefaf2, 0xa4cbc6, 0x5a8592);
const brow = shades(0x5f909a, 0x4a7584, 0x355a6e);
const nose = shades(0x86b0b0, 0x628c94, 0x3f6878);
const fur = shades(0xffd08a, 0xe8873c, 0xa04a24);
/**
 * The cat's tail, not the lion's. It runs from the lightest to the middle tone of `fur`, so it
 * stays visible where it lies across the body.
 */
const tail = shades(0xffd08a, 0xf4ac63, 0xe8873c);
/**
 * Colours the cat's whole head, as head and ears are one outline.
 */
const ear = shades(0xffe0a8, 0xf8bc7a, 0xf0984c);

/** A medal: the sign of what it is given for, on a ribbon of its own colour and length. */
const medal = (ribbon: number, long: number, disc: number, sign: string): Part =>
  all(
    form(flat(ribbon), `M-11-6H11L8 ${long}H-8z`, { shade: 0, ink: 2.2 }),
    line('#fff0c0', `M0-4V${long}`, 3, 0.7),
    at(
      0,
      long + 17,
      {},
      form(
        gold,
        'M0-23L6.9-16.6L16.3-16.3L16.6-6.9L23 0L16.6 6.9L16.3 16.3L6.9 16.6L0 23L-6.9 16.6L-16.3 16.3L-16.6 6.9L-23 0L-16.6-6.9L-16.3-16.3L-6.9-16.6z',
        { shade: 0 },
      ),
      form(flat(disc), oval(0, 0, 12.5), { shade: 0, ink: 2 }),
      line('#fff6d0', sign, 2.3),
    ),
  );

/**
 * The origin is the upper left corner of the block, not of the slab, which starts 8 further left
 * and 16 higher. Placed at y = 350, the slab has its top at 334, and the near paws, which end at
 * 337, overlap it by 3 and leave no gap. The slab reaches down to 1, over the block's edge, for
 * the same reason. The dark patch on the block runs past its right side, to 164 instead of 148,
 * and counts on `form` to keep it inside the outline.
 */
const pedestal: Part = all(
  patch('#3a1838', oval(82, 54, 92, 10), 0.4),
  form(plinth, 'M0 0H148L140 16V70H8V16z', {
    shade: 0,
    on: patch('#1f3a52', 'M98-10H164V80H108z', 0.34),
    folds: 'M8 17H140M24 30H104V60H24z',
    ink: 2.6,
  }),
  form(slab, 'M-8-16H156V1H-8z', { shade: 0, ink: 2.6 }),
);

/**
 * Each entry is x, y, turn, scale and colour. `as const` keeps the entries as tuples; without it,
 * their elements would be typed as a number or a string, and `falling` couldn't pass them on. The
 * last two, at y = 388 and 392, already lie on the court, in the gap between the pedestals.
 */
const LEAVES = [
  [160, 150, 20, 0.8, '#e8502f'],
  [204, 106, 60, 0.7, '#f08a3c'],
  [446, 118, 10, 0.8, '#f08a3c'],
  [392, 140, 80, 0.6, '#e8502f'],
  [24, 250, 40, 0.8, '#f08a3c'],
  [616, 240, 0, 0.8, '#e8502f'],
  [300, 388, 20, 0.8, '#ffb860'],
  [222, 392, 60, 0.6, '#e8502f'],
] as const;

/**
 * A finished part, unlike the function of this name in grounds/parts. The leaf is drawn round 0, 0
 * and reaches 12 to each side, so it turns and shrinks about its own middle: at a scale of 0.6 it
 * is about 14 wide. It has to stand above `forecourt`, which reads it while the module loads.
 */
const falling: Part = all(
  ...LEAVES.map(([x, y, turn, scale, color]) =>
    at(x, y, { turn, scale }, patch(color, 'M0-11L3-4L10-7L7 0L12 4L4 5L0 12L-4 5L-12 4L-7 0L-10-7L-3-4z')),
  ),
);

/** Round his head, from the right. */
const LOCKS = [
  [65, 16],
  [51, 43],
  [26, 61],
  [-5, 66],
  [-35, 56],
  [-57, 35],
  [-66, 7],
  [-60, -23],
  [-40, -46],
  [-11, -57],
  [21, -55],
  [48, -39],
  [63, -13],
] as const;

/**
 * Goes from back to front: sky, sun, hills, pavilion, court, branches, leaves. Sky and pavilion
 * reach below the court's upper edge, which curves between 357 and 372, so the court covers their
 * lower ends and no gap shows. The branches are the same path drawn twice, 17 wide in dark and
 * then 11 wide in a lighter tone, which leaves a rim of 3 on both sides; a change to one path
 * belongs in the other as well. The pavilion's middle is at 300, and at 340 once the exports have
 * moved it.
 */
const forecourt: Part = all(
  fade('sky', [0x6a3a66, 0xc45a5e, 0xf59a5c, 0xffd98a], 'M-40 0H680V430H-40z'),
  shine('sunset', 0xfff4c0, 300, 300, 300, 230, 0.95),
  patch('#c46a62', 'M-40 300C70 236 130 240 190 276C260 226 330 230 400 270C470 226 560 230 680 286V430H-40z', 0.55),
  form(
    pavilion,
    'M300 100C296 122 240 150 176 152C184 164 196 170 212 170V196C190 208 164 214 140 214C150 228 166 232 182 232V400H418V232C434 232 450 228 460 214C436 214 410 208 388 196V170C404 170 416 164 424 152C360 150 304 122 300 100z',
    {
      shade: 0,
      on: all(
        patch('#ffe2a0', 'M182 232H418V400H182zM212 170H388V196H212z', 0.62),
        patch('#5a2448', 'M330 90C350 130 400 150 440 150V410H360V170z', 0.28),
      ),
      ink: 2,
      line: '#6a2c4a',
    },
  ),
  line(
    '#6a2c4a',
    'M212 236V400M250 236V400M350 236V400M388 236V400M240 172V194M280 172V194M320 172V194M360 172V194M176 152C240 162 360 162 424 152M140 214C220 228 380 228 460 214',
    1.4,
    0.6,
  ),
  fade('court', [0xd88a68, 0x9a4a54, 0x4a2444, 0x2a1630, 0x1c1024], 'M-40 372C160 352 480 352 680 372V1410H-40z'),
  line('#2a1f26', 'M-50 250C30 210 50 180 60 130M690 250C600 200 596 170 580 110', 17),
  line('#6a3040', 'M-50 250C30 210 50 180 60 130M690 250C600 200 596 170 580 110', 11),
  billow(maple, '-30,110,48 70,92,46 118,104,34 -12,166,34 90,140,30'),
  billow(elm, '632,100,50 574,88,44 628,150,32'),
  falling,
);

/** They hang where there is room. */
const medals: Part = all(
  at(
    212,
    296,
    { turn: 4, scale: 1.13 },
    medal(0xc4382f, 14, 0xd8642f, 'M-7 4H7M-5 4A5 5 0 0 1 5 4M0-5V-7M-6-3L-7-5M6-3L7-5'),
  ),
  at(265, 304, { turn: -2, scale: 1.13 }, medal(0x4f6a8c, 22, 0x5a6474, 'M-8 5L-3-4L0 1L4-6L8 5z')),
  at(318, 306, { turn: 2, scale: 1.13 }, medal(0x7a5ab0, 14, 0x6a4aa0, 'M-6-6L6 6M6-6L-6 6')),
  at(
    371,
    300,
    { turn: -3, scale: 1.13 },
    medal(0x3a86b8, 24, 0x2f6aa0, 'M-6 0C-2-6 4-5 7 0C4 5-2 6-6 0zM-6 0L-9-4M-6 0L-9 4'),
  ),
  at(
    422,
    294,
    { turn: -5, scale: 1.13 },
    medal(0xe08aa0, 12, 0xc85a80, 'M0 6C-6 2-4-5 0-8C4-5 6 2 0 6M-2 5C-8 4-9 0-8-3M2 5C8 4 9 0 8-3'),
  ),
);

/**
 * The locks come first, so that the face covers their inner halves. Their spirals are one path,
 * drawn after the last lock, since neighbours overlap and would hide spirals drawn one by one: the
 * lock at 65, 16 starts its spiral at 57, 18. In each eye the order is white, pupil, gleam, lid.
 * The lid ends at y = -4 and the pupil begins at -6, so its top is cut off and he looks drowsy.
 * The two drops stand outside the head's group; turning or scaling the head doesn't move them.
 */
const lionHead: Part = all(
  at(
    498,
    184,
    { turn: 4, scale: 1.02 },
    ...LOCKS.map(([x, y]) => form(curl, oval(x, y, 21), { shade: 0, ink: 2.6 })),
    line('#27485c', LOCKS.map(([x, y]) => `M${x - 8} ${y + 2}a8 8 0 1 1 8 8a4.5 4.5 0 0 1-2-8`).join(''), 2, 0.8),
    form(limb, 'M-60-40C-64-66-34-70-32-42C-36-28-54-26-60-40z', {
      shade: 0,
      on: patch('#3f6272', 'M-52-40C-54-56-40-58-39-42C-42-34-49-34-52-40z', 0.8),
      ink: 2.6,
    }),
    form(limb, 'M36-40C32-66 62-70 64-42C60-28 42-26 36-40z', {
      shade: 0,
      on: patch('#3f6272', 'M44-40C42-56 56-58 57-42C54-34 47-34 44-40z', 0.8),
      ink: 2.6,
    }),
    form(
      face,
      'M0-56C34-58 56-34 56-4C56 14 52 22 46 32C38 52 20 58 0 58C-24 58-42 50-50 30C-58 18-60 10-58-8C-54-38-32-56 0-56z',
      { shade: 0, on: patch('#1f3a52', 'M30-60C50-20 46 30 10 64H70V-60z', 0.26), ink: 2.8 },
    ),
    form(
      brow,
      'M-52-22C-46-42-20-36-8-14C-14-8-20-10-26-14C-36-20-44-20-52-22zM46-24C42-44 18-38 4-14C10-8 18-10 24-14C32-20 40-22 46-24z',
      { shade: 0 },
    ),
    form(flat(0xfffdf0), 'M-41-4C-38-12-20-12-17-4C-20 8-38 8-41-4z', { shade: 0 }),
    patch('#2a1f26', 'M-37.4 0a5.4 6 0 1 0 10.8 0a5.4 6 0 1 0-10.8 0z'),
    patch('#ffffff', 'M-35.8-2a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0-3.6 0z'),
    form(flat(0x86aeb0), 'M-42-4C-39-14-19-14-16-4z', { shade: 0, ink: 2.2 }),
    form(flat(0xfffdf0), 'M10-4C13-12 33-12 36-4C33 8 13 8 10-4z', { shade: 0 }),
    patch('#2a1f26', 'M14.6 0a5.4 6 0 1 0 10.8 0a5.4 6 0 1 0-10.8 0z'),
    patch('#ffffff', 'M16.2-2a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0-3.6 0z'),
    form(flat(0x86aeb0), 'M9-4C12-14 34-14 37-4z', { shade: 0, ink: 2.2 }),
    line('#3f6272', 'M-40 12Q-30 16-21 11M14 11Q24 16 33 11', 2, 0.8),
    form(nose, 'M-18 12C-20 2-8 0-3 2C4 0 14 2 12 12C8 20-14 20-18 12z', { shade: 0 }),
    patch('#2a1f26', 'M-13 12a3 2.4 0 1 0 6 0a3 2.4 0 1 0-6 0zM2 12a3 2.4 0 1 0 6 0a3 2.4 0 1 0-6 0z'),
    form(
      flat(0x7a2c3a),
      'M-34 36C-24 24-12 26-3 26C8 26 20 24 30 36C24 38 18 34 12 36L8 46L2 36H-8L-14 46L-19 36C-24 34-30 38-34 36z',
      { shade: 0 },
    ),
    form(flat(0xfffdf0), 'M-18 35L-14 46L-8 35zM2 35L8 46L12 35z', { shade: 0, ink: 2 }),
    line('#2a1f26', 'M-3 18V26', 2.4),
  ),
  at(410, 128, { turn: 30 }, form(flat(0xd8f4f8), 'M0-12C8 0 8 9 0 9C-8 9-8 0 0-12z', { shade: 0, ink: 2 })),
  at(
    428,
    104,
    { turn: 30, scale: 0.8 },
    form(flat(0xd8f4f8), 'M0-12C8 0 8 9 0 9C-8 9-8 0 0-12z', { shade: 0, ink: 2 }),
  ),
);

/**
 * Set at 286, 232, where the lion's back dips, so it must come after the trunk to lie on it. The
 * tail and the head cover parts of the body, and the face is drawn over the head. The eyes are two
 * short arcs that sag in the middle, which makes them look closed.
 */
const cat: Part = at(
  286,
  232,
  {},
  form(fur, 'M-44 10C-50-14-20-30 8-26C38-24 52-8 46 8C30 16-30 18-44 10z', {
    shade: 0,
    on: patch('#6a2438', 'M6-30C24-14 20 6 4 20H60V-30z', 0.26),
    folds: 'M0-24L-4-12M14-24L12-12M28-19L24-8',
    ink: 2.6,
  }),
  form(tail, 'M46 4C58 12 30 20 0 17C-4 12 0 10 6 10C24 12 36 8 40 0z', { shade: 0 }),
  form(ear, 'M-52-2L-54-22L-42-14H-28L-18-24L-15-4C-16 10-50 12-52-2z', { shade: 0 }),
  line('#2a1f26', 'M-46-4q4 4 8 0M-30-4q4 4 8 0M-36 2l2 2l2-2', 2.2),
);

/** The other lion went away last year. This one guards both sides. */
export const longLion: Part = at(
  40,
  0,
  {},
  forecourt,
  at(30, 350, {}, pedestal),
  at(462, 350, {}, pedestal),
  form(
    limb,
    'M62 250C30 262 6 236 14 206C18 190 30 184 32 168C42 176 46 186 46 196C54 184 66 182 68 166C80 182 80 202 74 214C88 210 92 214 98 208C98 232 88 248 62 250z',
    {
      shade: 0,
      on: patch('#1f3a52', 'M60 160C74 190 60 230 40 262H110V160z', 0.3),
      folds: 'M40 214C40 232 50 240 64 240M62 206C58 216 62 226 72 230',
      ink: 2.6,
    },
  ),
  form(
    far,
    'M128 250C120 290 128 306 124 318C136 336 176 336 178 322C176 310 168 306 164 290L172 250zM566 236L580 300C578 308 586 312 592 322C594 336 548 336 546 322L534 250z',
    { shade: 0, ink: 2.6 },
  ),
  form(
    trunk,
    'M64 268C50 206 92 186 140 196C210 226 340 236 440 190C500 170 560 190 556 250C552 292 520 300 484 292C380 318 250 316 168 292C128 322 74 316 64 268z',
    {
      shade: 0,
      on: all(
        patch('#1f3a52', 'M60 300C150 286 180 264 240 276C330 292 420 288 520 250L570 230V340H60z', 0.32),
        patch(
          '#ffffff',
          'M96 204C110 194 130 196 146 204C210 232 330 242 420 208C330 250 200 246 140 214C122 206 108 204 96 204z',
          0.7,
        ),
      ),
      folds:
        'M168 292C180 276 178 252 160 236M214 242q12 22 4 40M272 252q8 20 0 34M330 252q4 18-6 34M388 240q0 20-10 34',
      ink: 2.8,
    },
  ),
  form(
    limb,
    'M74 246C60 276 66 300 52 312C40 318 36 334 44 337H112C120 334 116 322 110 316C118 300 140 290 138 256C130 220 90 216 74 246z',
    {
      shade: 0,
      on: patch('#1f3a52', 'M112 220C126 260 96 290 104 340H150V220z', 0.3),
      folds: 'M62 336V324M80 336V322M97 336V324M84 258C78 272 80 286 86 294',
      ink: 2.8,
    },
  ),
  form(
    limb,
    'M472 240C468 276 480 296 474 310C460 316 456 334 464 337H530C540 334 538 318 526 312C526 290 540 270 536 236z',
    {
      shade: 0,
      on: patch('#1f3a52', 'M508 230C520 270 500 300 512 340H550V230z', 0.3),
      folds: 'M482 336V324M499 336V322M515 336V324',
      ink: 2.8,
    },
  ),
  medals,
  lionHead,
  cat,
);

/** Where lists cover the ground. */
export const sunsetCourt: Part = at(40, 0, {}, forecourt);
