/*
 * Draws a walled training yard in two states: one with all its straw men and a crane, the other
 * with the sleeper alone. Both scenes start from the same yard and end with the same sleeper, so a
 * change to either shows in both. The straw men are put together from a shared torso, hand and
 * head, each drawn round its own origin, and then turned, scaled and placed. Shadows are separate
 * ovals painted after the yard and before the figures, so moving a figure means moving its shadow
 * too, and the sleeper's is written in both scenes.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * These tones run from dark to light, the other way round from the sets below.
 */
const roofs = shades(0x4f9a9c, 0x5fa8a2, 0x8fc4ae);
/**
 * Shared by the single legs of the four straw men and the post under the crane. In the straw men
 * it starts at y 20 and is painted before the torso, whose ragged hem hides its upper end.
 */
const pole = shades(0xd89a64, 0x8e5438, 0x4a2830);
const straw = shades(0xfff0a8, 0xecb548, 0xa8692c);
/**
 * Fills the round load at the end of the runaway's stick. What he wears on his head has a flat
 * blue of its own.
 */
const cap = shades(0xf07a55, 0xc4382f, 0x7a1c28);
/**
 * Covers the shared head and also the runaway's, which is a plain circle without a face, since he
 * is drawn at 0.4 of full size.
 */
const sack = shades(0xfffaea, 0xf2dcae, 0xc79a6c);
const wall = shades(0xffeec2, 0xf0c88c, 0xcf9460);
/**
 * The coping lies from y 214 to 240 and is painted after the hall and the flags, so it hides the
 * hall's foot at 236 and the flagpoles' ends at 232.
 */
const tiles = shades(0x7fb8b4, 0x3f7f84, 0x1f4c5a);
/**
 * The two fences stand at -16 and 656. After the scene's shift of 40 that is 24 and 696, each 24
 * units from its side of the picture.
 */
const post = shades(0xc88a58, 0x8a4a38, 0x4a2428);
/**
 * Five windings of 64 units, one every 190: index 2 starts at 500 + 380 = 880 and its first strand
 * at 893. They stick out 3 units on either side of the post, and the last ends at 1324, above the
 * post's foot at 1410.
 */
const rope = shades(0xd8a060, 0xa8683c, 0x6e3c2c);
/**
 * Fills the crane's far wing, which comes before the body so that the body covers its root.
 */
const wing = shades(0xffffff, 0xe4ecec, 0x8fa8b8);
/**
 * Fills the body and the near wing. That wing is listed after the body and the neck, so it lies
 * over both.
 */
const plumage = shades(0xffffff, 0xeef2ee, 0xa8bcc8);
/**
 * The tail of the one-legged man's headband; the band itself is a flat red and has to be changed
 * separately.
 */
const knot = shades(0xf07a55, 0xcc5240, 0xa82a2c);
/**
 * Listed after the sweeper's eyes and brows, inside the same turned group as his head, so it tilts
 * with him.
 */
const hat = shades(0xffe9a0, 0xd89a44, 0x8a5228);
/**
 * The pale ball is painted after the cap to cover its tip, and the pale band after that to cover
 * its lower edge.
 */
const nightcap = shades(0xa890d8, 0x6a5aa0, 0x3a3068);

/**
 * The wrist is at the origin and the fingers point down, so a turn of 170, as for the sweeper's
 * upper hand, points them nearly straight up. The red cord comes last and hides where the straw
 * begins. Figures list their hands after the arms, so that the hand covers the arm's end.
 */
const hand: Part = all(
  form(straw, 'M-9-4L-17 22L-10 19L-6 28L0 20L6 28L10 19L17 22L9-4z', { shade: 0 }),
  line('#2a1f26', 'M-4 4L-7 18M4 4L7 18', 1.4, 0.6),
  cord('#b5432f', 'M-9 0C-3 3 3 3 9 0', 4.4),
);
/**
 * The waist is at y 4 and reaches 25 to either side. Each straw man draws his own belt between
 * just those two points, from -25,4 to 25,4, in his own colour, so changing the waist means
 * changing four belts. The shoulders are at y -42, where the arms start a little lower, at about
 * -30.
 */
const torso: Part = form(
  straw,
  'M-28-42C-38-22-33-6-25 4L-36 38L-25 33L-18 44L-9 36L0 46L9 36L18 44L25 33L36 38L25 4C33-6 38-22 28-42C10-50-10-50-28-42z',
  {
    shade: 0,
    on: patch('#8a4a24', 'M10-60C22-20 10 6 24 60H60V-60z', 0.32),
    folds: 'M-18-34L-15-6M-4-36L-4-4M12-34L11-8M-16 14L-22 32M-2 14V34M13 14L18 32',
    ink: 2.6,
  },
);
/**
 * Has no face: each user adds eyes and mouth after it, in units measured from the middle of the
 * sack. The straw ruff is painted first, so the sack covers its upper part and the ends hang out
 * below. With the head placed at -70 the ruff reaches down to -35, past the torso's upper edge,
 * and so hides the neck.
 */
const head: Part = all(
  form(straw, 'M-14 20L-24 32L-12 30L-4 37L4 30L14 35L24 28L14 20z', { shade: 0, ink: 2.2 }),
  form(sack, 'M0-26C18-26 28-15 28 1C28 17 16 26 0 26C-16 26-28 17-28 1C-28-15-18-26 0-26z', {
    shade: 0,
    on: patch('#a5624a', 'M14-30C24-8 20 18 2 30H40V-30z', 0.3),
    ink: 2.6,
  }),
);

/** At each side of the rows, wound with rope. */
const fence = (x: number): Part =>
  at(
    x,
    0,
    {},
    form(post, 'M-32 470C-12 458 12 458 32 470V1410H-32z', { shade: 0, ink: 2.6 }),
    form(
      rope,
      each(5, index => `M-35 ${500 + 190 * index}h70v64h-70z`),
      {
        shade: 0,
        folds: each(5, index => [13, 29, 45, 59].map(down => `M-35 ${500 + 190 * index + down}l70-5`).join('')),
      },
    ),
  );

/**
 * One outline holds both storeys and their roofs. The pale patch inside it turns two strips into
 * walls, x 180 to 300 and x 134 to 346, and these numbers repeat the straight parts of the
 * outline, so they must change with it. The ink has a soft green-blue of its own in place of the
 * dark lines used nearer by.
 */
const hall: Part = all(
  form(
    roofs,
    'M240 92L246 104C262 124 286 132 318 134L312 146H300V176C318 186 340 190 366 190L358 206H346V236H134V206H122L114 190C140 190 162 186 180 176V146H168L162 134C194 132 218 124 234 104z',
    {
      shade: 0,
      on: all(
        patch('#2f6f80', 'M240 80L252 120C280 140 300 140 322 138V170C340 190 360 192 380 196V250H262z', 0.3),
        patch('#f4e2b0', 'M180 146H300V176H180zM134 206H346V240H134z', 0.42),
      ),
      ink: 2,
      line: '#2f6672',
    },
  ),
  line(
    '#2f6672',
    'M196 150V174M220 150V174M260 150V174M284 150V174M166 208V236M206 208V236M274 208V236M314 208V236M162 134C200 142 280 142 318 134M114 190C160 204 320 204 366 190',
    1.4,
    0.6,
  ),
);

/**
 * The second flag is the first moved 206 to the right, from x 146 to x 352, with another colour.
 * Each cloth starts at the x of its pole and is painted after it.
 */
const flags: Part = all(
  cord('#8e5438', 'M146 232V120', 3),
  form(flat(0xc4382f), 'M146 124C158 116 164 132 182 124L176 144L182 162C166 168 158 154 146 162z', {
    shade: 0,
    ink: 2.2,
  }),
  cord('#8e5438', 'M352 232V120', 3),
  form(flat(0xd88a34), 'M352 124C364 116 370 132 388 124L382 144L388 162C372 168 364 154 352 162z', {
    shade: 0,
    ink: 2.2,
  }),
);

/** The ninth. He has left in a hurry. */
const runaway: Part = all(
  line('#fff8d8', 'M394 204q4-34 22-18q8-34 26-18', 3, 0.95),
  at(
    470,
    142,
    { turn: 10, scale: 0.4 },
    cord('#e3a944', 'M-20-26L-46-44M20-26L44-20', 13),
    form(pole, 'M-6 20H6V80L0 85L-6 80z', { shade: 0, ink: 2.6 }),
    torso,
    cord('#c4382f', 'M-25 4C-9 11 9 11 25 4', 8),
    cord('#a86a40', 'M20-8L76-62', 5),
    form(cap, 'M56-72a26 22 0 1 0 52 0a26 22 0 1 0-52 0z', { shade: 0, ink: 5 }),
    at(
      0,
      -70,
      {},
      form(sack, 'M-27 0a27 27 0 1 0 54 0a27 27 0 1 0-54 0z', { shade: 0, ink: 4 }),
      form(flat(0x4f6fa8), 'M-30-8C-24-40 24-40 30-8z', { shade: 0, ink: 4 }),
    ),
  ),
);

/** The sparring partner. It cannot keep up. */
const crane: Part = all(
  form(pole, 'M411 342V376C417 383 439 383 445 376V342z', { shade: 0, ink: 2.6 }),
  form(flat(0xf0bc84), 'M411 342a17 7 0 1 0 34 0a17 7 0 1 0-34 0z', { shade: 0 }),
  at(
    428,
    340,
    { scale: 0.96 },
    cord('#5a5a68', 'M2-2L6-30L0-58', 3.4),
    line('#2a1f26', 'M2-2L-12 1M2-2L14 1M2-2L4 3', 4),
    cord('#5a5a68', 'M10-56L22-38L0-34', 3.4),
    form(wing, 'M4-90C22-104 30-142 58-150C84-152 96-126 94-92L84-102L80-86L70-100L64-84L56-98C48-92 38-82 20-72z', {
      shade: 0,
      on: patch('#2a2a3c', 'M64-156C84-150 110-120 100-80H50L58-108C72-116 74-136 64-156z', 0.95),
      ink: 2.6,
    }),
    form(flat(0x2e2e42), 'M22-86C46-84 52-66 60-50C50-54 46-50 44-44C34-50 20-50 10-54z', { shade: 0 }),
    form(plumage, 'M-24-92C-20-112 10-108 26-88C36-70 22-50 0-50C-18-50-28-70-24-92z', {
      shade: 0,
      on: patch('#7088a0', 'M6-110C16-80 4-60-16-48H44V-110z', 0.3),
      ink: 2.6,
    }),
    cord('#3a3a50', 'M-14-84C-34-104-4-124-18-148', 12),
    line('#8a8aa4', 'M-20-92C-30-106-8-118-16-140', 2.4, 0.8),
    form(
      plumage,
      'M-8-84C-30-96-32-134-58-146C-84-150-98-124-98-90L-88-100L-82-84L-74-98L-66-82L-58-94C-50-84-34-72-18-68z',
      {
        shade: 0,
        on: patch('#2a2a3c', 'M-64-156C-84-150-112-120-104-76H-52L-60-106C-74-114-76-134-64-156z', 0.95),
        ink: 2.6,
      },
    ),
    form(shades(0xffffff, 0xeff4f4, 0xdfe8e8), 'M-32-156a14 13 0 1 0 28 0a14 13 0 1 0-28 0z', { shade: 0, ink: 2.6 }),
    form(shades(0xd8cc90, 0xb1ab70, 0x8a8a50), 'M-30-160L-60-150L-30-150z', { shade: 0, ink: 2.2 }),
    patch('#d8372c', 'M-28-164C-24-174-10-174-6-164C-14-160-22-160-28-164z'),
    patch('#ffffff', oval(-21, -156, 3.6, 4)),
    patch('#2a1f26', oval(-22.5, -156, 2.2, 2.8)),
    line('#2a1f26', 'M-27-162L-17-160', 2.4),
    form(flat(0xbfe8f0), 'M4-176C10-166 8-160 3-160C-2-160-2-168 4-176z', { shade: 0, ink: 1.8 }),
    line('#fff8e0', 'M-26-20q-6 6 0 12M30-20q6 6 0 12', 3),
  ),
);

/** He stands on one leg for a living. */
const oneLegged: Part = at(
  250,
  283,
  { scale: 0.98 },
  cord('#e3a944', 'M-22-30L-54-84L-80-78M22-30L54-86L80-80', 17),
  line('#ffe79a', 'M-28-34L-56-82M22-38L50-86', 4, 0.8),
  at(-84, -76, { turn: 22, scale: 0.95 }, hand),
  at(84, -78, { turn: -22, scale: 0.95 }, hand),
  form(pole, 'M-6 20H6V92L0 97L-6 92z', { shade: 0, ink: 2.6 }),
  torso,
  cord('#c4382f', 'M-25 4C-9 11 9 11 25 4', 8),
  at(
    2,
    -70,
    { turn: 4 },
    head,
    line('#2a1f26', 'M-2-4q6-6 12 0M-20-4q5-6 11 0M-8 11C-2 17 6 16 11 10', 2.8),
    patch('#f0906a', oval(-20, 8, 5, 3.4), 0.7),
    patch('#f0906a', oval(16, 8, 5, 3.4), 0.7),
    form(flat(0xc4382f), 'M-29-8C-24-16 24-16 29-8L27-18C10-26-10-26-27-18z', { shade: 0 }),
    form(knot, 'M24-16C40-24 52-16 60-26C62-10 44-4 28-8z', { shade: 0 }),
    line('#2a1f26', 'M-10-26L-16-40M-2-27V-44M6-26L14-40', 5),
    line('#f0bc50', 'M-10-26L-16-40M-2-27V-44M6-26L14-40', 2.6),
  ),
);

/** The sweeper. What he sweeps up has fallen out of him. */
const sweeper: Part = all(
  at(
    124,
    334,
    { turn: -5 },
    cord('#a86a40', 'M52-84L-46 78', 5.4),
    cord('#e3a944', 'M24-30L50-14L32-44', 16),
    form(pole, 'M-6 20H6V94L0 99L-6 94z', { shade: 0, ink: 2.6 }),
    torso,
    cord('#3f7f9c', 'M-25 4C-9 11 9 11 25 4', 8),
    form(flat(0x6a3424), 'M-10 18L6 16L10 30L2 26L-4 34z', { shade: 0, ink: 2 }),
    line('#2a1f26', 'M2 30L10 44M-4 32L-8 50M6 28L18 38', 5),
    line('#f4c050', 'M2 30L10 44M-4 32L-8 50M6 28L18 38', 2.8),
    cord('#e3a944', 'M-24-30L-48-4L-14 22', 16),
    line('#ffe79a', 'M-28-30L-48-6', 4, 0.8),
    at(-16, 20, { turn: -70, scale: 0.72 }, hand),
    at(32, -44, { turn: 170, scale: 0.72 }, hand),
    at(
      -2,
      -70,
      { turn: -8 },
      head,
      patch('#2a1f26', oval(-16, -2, 3.2, 4)),
      patch('#2a1f26', oval(6, -2, 3.2, 4)),
      line('#2a1f26', 'M-24-12L-12-10M2-10L14-13M-12 13C-6 8 2 8 7 12', 2.8),
      form(hat, 'M-42-12C-20-20 20-20 42-12L6-42C2-46-2-46-6-42z', {
        shade: 0,
        on: patch('#7a3a20', 'M4-50L14-10H50V-50z', 0.3),
        folds: 'M-6-38L-22-18M0-40V-18M8-38L22-18',
        ink: 2.6,
      }),
    ),
    form(straw, 'M-38 62L-54 60L-84 100L-70 98L-66 106L-56 98L-48 106L-40 98L-30 102L-32 72z', { shade: 0, ink: 2.6 }),
    line('#2a1f26', 'M-48 72L-68 94M-42 74L-54 96M-36 76L-42 94', 1.4, 0.6),
    cord('#b5432f', 'M-54 66L-33 74', 4),
  ),
  form(straw, 'M4 436L10 420L18 426L24 408L32 418L40 406L46 420L56 414L58 426L68 436z', { shade: 0 }),
  line('#2a1f26', 'M20 432L24 418M34 432L36 416M48 432L46 424', 1.4, 0.6),
  line('#2a1f26', 'M150 418l12-5M170 430l12 3M190 412l9 6M206 428l12-4M140 436l10 4M176 400l8-7M228 436l10 3', 5),
  line('#f4c050', 'M150 418l12-5M170 430l12 3M190 412l9 6M206 428l12-4M140 436l10 4M176 400l8-7M228 436l10 3', 2.8),
);

/**
 * His arms come before the torso and hang behind it. The head turns by -20 inside a body turned by
 * 14, so it ends up 6 degrees the other way from upright. The eyes are curves that sag, which
 * makes them look shut; the one-legged man's rise instead. Everything on the head sits in one
 * group, so it nods as a whole.
 */
const sleeper: Part = at(
  556,
  380,
  { turn: 14, scale: 0.8 },
  cord('#e3a944', 'M-24-30L-44 4L-38 30M24-30L42 4L38 30', 16),
  at(-38, 28, { turn: 6, scale: 0.8 }, hand),
  at(38, 28, { turn: -10, scale: 0.8 }, hand),
  form(pole, 'M-6 20H6V76L0 81L-6 76z', { shade: 0, ink: 2.6 }),
  torso,
  cord('#6a5aa0', 'M-25 4C-9 11 9 11 25 4', 8),
  at(
    -4,
    -66,
    { turn: -20 },
    head,
    line('#2a1f26', 'M-20-2q5 5 11 0M2-2q6 5 12 0', 2.8),
    form(flat(0x7a3028), 'M-9 13a6 5 0 1 0 12 0a6 5 0 1 0-12 0z', { shade: 0, ink: 2.2 }),
    form(flat(0xd8f4f4), 'M-31 18a11 11 0 1 0 22 0a11 11 0 1 0-22 0z', { shade: 0, ink: 1.8 }),
    patch('#ffffff', 'M-26 14a3 3 0 1 0 6 0a3 3 0 1 0-6 0z'),
    form(nightcap, 'M-28-8C-28-40 10-46 34-28C52-16 56 6 50 22C44 8 36-2 27-6C10-14-12-14-28-8z', {
      shade: 0,
      on: patch('#2a1f45', 'M10-50C24-30 30-10 50 26H70V-50z', 0.3),
      ink: 2.6,
    }),
    form(flat(0xfff4d4), 'M42 26a8 8 0 1 0 16 0a8 8 0 1 0-16 0z', { shade: 0 }),
    form(flat(0xfff4d4), 'M-29-4C-14-14 12-14 28-4L27-13C12-22-14-22-29-13z', { shade: 0 }),
  ),
);

/**
 * Drawn round its own origin so that the yard can use it twice, once at full size and once at 0.8.
 */
const cloud: Part = patch(
  '#e8f6e0',
  'M-60 14C-76 0-50-14-34-8C-26-28 6-28 14-10C30-20 52-8 46 4C66 2 74 14 60 18H-50z',
  0.5,
);

/**
 * Works from back to front: sky, hills, hall, wall, then sand. The wall goes down to 420, well
 * below the sand's edge near 350, so no gap opens between them. The 35 tile lines run from x -53
 * to 661 in steps of 21, and the next would fall at 682, outside the view. The 14 faint bands in
 * the sand are 62 apart; the first begins at y 590 and bows up to about 537 in the middle.
 */
const yard: Part = all(
  fade('sky', [0x3f8f98, 0x7fc3bb, 0xdcebc0, 0xffe6ac], 'M-40 0H680V460H-40z'),
  shine('sunrise', 0xfff6c8, 330, 250, 250, 200, 0.95),
  at(70, 112, {}, cloud),
  at(420, 100, { scale: 0.8 }, cloud),
  patch(
    '#8fbfae',
    'M-40 236C60 176 110 168 164 206C210 146 262 150 310 204C350 176 390 150 440 142C500 134 560 168 680 190V300H-40z',
    0.75,
  ),
  patch('#5f9f8c', 'M300 300C370 210 420 178 490 174C560 172 600 190 680 214V300z', 0.85),
  hall,
  flags,
  form(wall, 'M-50 238H690V420H-50z', { shade: 0, ink: 2.6 }),
  patch('#8a4a30', 'M-50 238H690V258H-50z', 0.28),
  form(tiles, 'M-50 214H690L684 240H-44z', { shade: 0, ink: 2.6 }),
  line(
    '#173a46',
    each(35, index => `M${21 * index - 53} 217l-1 21`),
    2.4,
    0.6,
  ),
  cord('#5f9f9c', 'M-50 212H690', 6),
  fade(
    'sand',
    [0xffe0a0, 0xe8a866, 0xa85a3c, 0x6e3430, 0x4a2228, 0x38191f],
    'M-50 356C160 342 480 342 690 356V1410H-50z',
  ),
  patch('#9a5234', 'M-50 356C160 342 480 342 690 356V372C480 358 160 358-50 372z', 0.3),
  line(
    '#a0603a',
    'M60 452C200 404 440 404 580 452M-50 500C160 420 480 420 690 500M-50 392C200 366 440 366 690 392',
    3.4,
    0.35,
  ),
  line(
    '#f0a070',
    each(
      14,
      index => `M-60 ${590 + 62 * index}C180 ${520 + 62 * index} 460 ${520 + 62 * index} 700 ${590 + 62 * index}`,
    ),
    4,
    0.13,
  ),
  fence(-16),
  fence(656),
);

/** A yard of sand on a bright morning, where the straw men practise. */
export const strawYard: Part = at(
  40,
  0,
  {},
  yard,
  runaway,
  patch('#7a3426', oval(144, 430, 60, 8), 0.4),
  patch('#7a3426', oval(264, 379, 46, 8), 0.4),
  patch('#7a3426', oval(440, 378, 40, 8), 0.4),
  patch('#7a3426', oval(578, 436, 50, 8), 0.4),
  crane,
  oneLegged,
  sweeper,
  sleeper,
);

/** What an opponent sees of it: the others have left, but for one. */
export const emptyYard: Part = at(40, 0, {}, yard, patch('#7a3426', oval(578, 436, 50, 8), 0.4), sleeper);
