/*
 * Draws a palace hall at dawn with five camps on the field before it, and exports two smaller
 * pictures for use elsewhere: a tent of one's own and three soldiers. Each camp is drawn round an
 * origin on its ground line, then scaled and moved into place. Shared helpers supply its shadow
 * and flag, and one tent shape serves both a camp and the exported tent. The main picture is
 * painted from sky to hall to camps, with the figures over the camps and the tall spears last. It
 * uses x -40 to 680 and is moved 40 right as a whole.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '../ink/marks';
import { linen } from '../ink/stuffs';
import { oval, tenth } from '../shapes';
import { gold, type Shades, shades } from '../theme';

/**
 * The lower and wider of the two platforms; `stair` is the one on top of it.
 */
const step = shades(0xfff4d8, 0xcbb6b4, 0x7f6f92);
const stair = shades(0xfffaea, 0xdccbc4, 0x8f7fa0);
/**
 * The light strip down the middle of both platforms, from which the path over the field goes on.
 */
const marble = shades(0xfffdf2, 0xf1e8dc, 0xe3d3c6);
/**
 * The chair using this is drawn large and shrunk to 0.82 about the point (320, 292): 320 × 0.82 +
 * 57.6 = 320 and 292 × 0.82 + 52.6 = 292. So its feet stay on the floor; another scale needs
 * another offset.
 */
const seat = shades(0xd8573c, 0xa02c2c, 0x601c2c);
/**
 * Pillars and signboard of the hall, and also the tassels of the spears.
 */
const lacquer = shades(0xf08a5c, 0xb83c34, 0x6c2030);
const plinth = shades(0xfff6dc, 0xd3c6c0, 0xa897a4);
const beam = shades(0x3f8f88, 0x317476, 0x235a64);
/**
 * Both roofs of the hall.
 */
const tiles = shades(0x8a5fa0, 0x5a3f84, 0x33285c);
/**
 * The scholars' flag, and the plume of the first latecomer. The third shade is written out again
 * as the `dark` string passed to `standard`, as it is for green, scarlet, violet and amber, so a
 * change here has to be made there too.
 */
const azure = shades(0x8fd0f0, 0x3a7fb8, 0x1e4478);
/**
 * The middle and dark shades equal those of `azure`, which ties the book to its flag.
 */
const cover = shades(0x7cc0e8, 0x3a7fb8, 0x1e4478);
const pages = shades(0xfff8e0, 0xf0e2be, 0xe2cc9c);
/**
 * The ferrymen's flag, and flag and roof of one's own tent once there is enough.
 */
const green = shades(0xa8e0a0, 0x3f9a68, 0x1c5848);
const post = shades(0xd8a068, 0xa9754c, 0x7a4a30);
const hull = shades(0xecc088, 0xa86a3c, 0x5c3428);
/**
 * Flag, lid knob and door curtain of the cooks.
 */
const scarlet = shades(0xff9a78, 0xd0402f, 0x7c1c2a);
const steamer = shades(0xffe0a0, 0xd69a50, 0x8a5630);
const bamboo = shades(0xfff0c0, 0xe0a85c, 0x96602f);
const violet = shades(0xd8b8ff, 0x8456c0, 0x43287c);
const felt = shades(0xf4ecff, 0xc4b0e4, 0x7c68ac);
/**
 * Shares its middle and dark shades with `violet`, so roof and flag match.
 */
const dome = shades(0xb890ec, 0x8456c0, 0x43287c);
/**
 * Replaces `green` on one's own tent while something is still lacking.
 */
const pale = shades(0xe8ecf2, 0xa4b0c0, 0x68788c);
const snow = shades(0xffffff, 0xeef2ff, 0xb4bce4);
const drift = shades(0xffffff, 0xdcd8ed, 0xb9b2dc);
/**
 * Flag and roof of the monks, and the plume of the second latecomer.
 */
const amber = shades(0xffd890, 0xe8902c, 0x94481c);
const brick = shades(0xffe6c0, 0xd8a078, 0x8c5650);
const habit = shades(0xa8e0d8, 0x3f8f88, 0x1f5058);
const crown = shades(0x6a5468, 0x4c3c4e, 0x2f2434);
/**
 * The boy's seat and the legs of the stool that the last soldier carries.
 */
const timber = shades(0xf0b878, 0xc38c59, 0x96603a);
const jacket = shades(0xffd8a0, 0xd8863c, 0x8a4424);
const skin = shades(0xffe6c8, 0xf4cfaa, 0xeab88c);
const steel = shades(0xfff6dc, 0xa9b6c4, 0x4f6478);
const armour = shades(0x9cc0bc, 0x4a707c, 0x233e4e);
const helmet = shades(0xffffff, 0xa9c0c4, 0x4f6e7c);
const board = shades(0xffdca0, 0xdbaa72, 0xb87844);
const INK = '#2a1f26';

/** The one chair that all have come for. */
const chair: Part = at(
  57.6,
  52.6,
  { scale: 0.82 },
  form(
    seat,
    'M300 292V232C292 228 290 218 296 212C304 218 312 214 320 206C328 214 336 218 344 212C350 218 348 228 340 232V292H332V276H308V292z',
    { shade: 'M322 200h30v100h-30z' },
  ),
  form(gold, 'M294 262H346V274H294z', { shade: 0, ink: 2 }),
  form(gold, oval(320, 238, 9), { shade: 0, ink: 1.8 }),
);

/**
 * `x` is the left edge, not the middle; the foot sticks out 3 on either side. The four places used
 * in `hall` leave the widest gap, from 277 to 364, in the middle, so that the chair painted before
 * them stays in view.
 */
const pillar = (x: number): Part =>
  all(
    form(lacquer, `M${x} 214h13v82h-13z`, { shade: 0, ink: 2 }),
    form(plinth, `M${x - 3} 288h19v9h-19z`, { shade: 0, ink: 1.8 }),
  );

/**
 * Built from the ground up, as each later layer hides the edge of an earlier one: the pillars'
 * tops go under the beam, the beam's under the lower roof, and the upper roof hangs over the
 * signboard's top at y 140. Nearly everything is symmetrical about x 320, where the sun of `dawn`
 * also stands.
 */
const hall: Part = all(
  form(step, 'M168 320H472L486 344H154z', { shade: 'M360 310h140v40h-140z' }),
  form(stair, 'M194 296H446L458 320H182z', { shade: 'M360 290h140v40h-140z' }),
  form(marble, 'M284 296H356L372 344H268z', { shade: 0, ink: 2.2 }),
  line(INK, 'M280 308H360M277 320H363M273 332H367', 1.4, 0.6),
  fade('inside', [0xffeeb4, 0xfff9dc], 'M222 206h196v90h-196z'),
  patch('#c0702f', 'M222 206h196v22h-196z', 0.55),
  chair,
  ...[224, 264, 364, 404].map(pillar),
  form(beam, 'M214 202h212v14h-212z', { shade: 0, ink: 2.2 }),
  line(INK, 'M240 209H250M270 209H280M300 209H310M330 209H340M360 209H370M390 209H400', 1.4, 0.6),
  form(
    tiles,
    'M178 192C217.8 198 236 187 246 168H394C404 187 422.2 198 462 192C442.1 211 391 210 320 210C249 210 197.9 211 178 192z',
    {
      shade: 'M348.4 168H462V214H379.6z',
      shadeOpacity: 0.35,
      on: patch('#f0b85a', 'M178 192C249 208 391 208 462 192V214H178z'),
      folds:
        'M252 172Q246 191 215 206M266 172Q261 191 236 206M279 172Q276 191 257 206M293 172Q291 191 278 206M306 172Q305 191 299 206M320 172Q320 191 320 206M334 172Q335 191 341 206M347 172Q349 191 362 206M361 172Q364 191 383 206M374 172Q379 191 404 206M388 172Q394 191 425 206',
    },
  ),
  form(gold, 'M238 161h164l-5 9h-154z', { shade: 0, ink: 2 }),
  form(lacquer, 'M262 140h116v24h-116z', {
    shade: 0,
    on: patch('#ffe9a8', 'M272 146h96v18h-96z'),
    folds: 'M288 146V164M304 146V164M320 146V164M336 146V164M352 146V164',
    ink: 2.2,
  }),
  form(
    tiles,
    'M220 130C248 136 266 127 276 110H364C374 127 392 136 420 130C406 149 370 148 320 148C270 148 234 149 220 130z',
    {
      shade: 'M340 110H420V152H362z',
      shadeOpacity: 0.35,
      on: patch('#f0b85a', 'M220 130C270 146 370 146 420 130V152H220z'),
      folds:
        'M280 114Q274 130 246 144M290 114Q286 130 265 144M300 114Q297 130 283 144M310 114Q308 130 302 144M320 114Q320 130 320 144M330 114Q332 130 338 144M340 114Q343 130 357 144M350 114Q354 130 375 144M360 114Q366 130 394 144',
    },
  ),
  form(gold, 'M268 103h104l-5 9h-94z', { shade: 0, ink: 2 }),
  form(gold, 'M312 103C310 94 320 92 320 84C320 92 330 94 328 103z', { shade: 0, ink: 1.8 }),
);

/**
 * Starts 2 above the ground line and reaches 30 below it, whatever the width. The control points
 * at 1.3 times `half` make the sides bulge about 7 percent beyond it. In the path, the minus of -2
 * is also what separates it from the number before.
 */
const shadow = (half: number): Part =>
  patch(
    '#1f3a44',
    `M${-half}-2C${tenth(-1.3 * half)} 14 ${tenth(-0.6 * half)} 30 0 30C${tenth(0.6 * half)} 30 ${tenth(1.3 * half)} 14 ${half}-2z`,
    0.32,
  );

/** A host is known by its colour and the sign on its flag. */
const standard = (x: number, high: number, cloth: Shades, dark: string, sign: string): Part =>
  at(
    x,
    -high,
    {},
    cord('#c88a54', `M0 ${high}V0`, 3),
    form(cloth, 'M2 8C16 2 30 14 46 6C40 38 54 64 46 100L27 86L6 102C10 68-4 38 2 8z', {
      shade: 0,
      on: all(
        patch(dark, 'M34-2C26 38 44 64 34 108H60V-2z', 0.45),
        patch('#ffe2a0', 'M0 0H50V16C30 22 16 12 0 18z', 0.9),
      ),
      ink: 2.6,
    }),
    at(24, 52, { scale: 1.15 }, patch('#fff4cc', sign)),
    form(gold, 'M0-14l6 10l-6 10l-6-10z', { shade: 0, ink: 1.8 }),
  );

/** The academy camps in a book. */
const scholars: Part = at(
  78,
  342,
  { scale: 0.86 },
  shadow(74),
  standard(66, 138, azure, '#1e4478', 'M-12-8Q-6-12 0-8Q6-12 12-8V8Q6 4 0 8Q-6 4-12 8z'),
  form(cover, 'M-56 2L-8-82L62-92L100-16L44 4z', {
    shade: 'M80-60L110 0H50z',
    shadeOpacity: 0.35,
    on: patch('#ffffff', 'M-8-82L44 4L52 2L2-84z', 0.35),
    folds: 'M18-86L66-4M50-90L92-12',
    ink: 2.6,
  }),
  form(flat(0xfff3d2), 'M22-70L46-73L58-48L34-44z', { shade: 0, ink: 1.8 }),
  line(INK, 'M32-66L42-48', 1.4, 0.6),
  form(pages, 'M-56 2L-8-82L44 4H26L-8-50L-36 2z', { shade: 0, ink: 2.6 }),
  line(INK, 'M-48 2L-8-68L36 4M-42 2L-8-59L31 4', 1.4, 0.6),
  patch('#3a2440', 'M-33 2L-8-46L23 3z'),
  patch('#ffc870', 'M-20 2L-8-24L8 3z', 0.8),
);

/** The ferrymen turn their boat over, and are at home. */
const ferrymen: Part = at(
  560,
  338,
  { scale: 0.82 },
  shadow(80),
  standard(-106, 146, green, '#1c5848', 'M-14 0H14L8 8H-8zM-1-3V-13L9-3z'),
  patch('#2c2440', 'M-58-40h116v42h-116z'),
  patch('#ffc870', 'M-20 2V-34H18V2z', 0.75),
  form(post, 'M-62-40h9v42h-9z', { shade: 0, ink: 2 }),
  form(post, 'M50-40h9v42h-9z', { shade: 0, ink: 2 }),
  form(hull, 'M-92-44C-70-84-30-94 0-94C34-94 72-82 92-44C60-28-60-28-92-44z', {
    shade: 'M20-100C60-90 70-60 60-20H110V-100z',
    shadeOpacity: 0.35,
    on: patch('#3f9a68', 'M-92-46C-50-32 50-32 92-46V-20H-92z'),
    folds: 'M-80-58C-40-44 40-44 80-58M-60-74C-30-64 30-64 62-74',
    ink: 2.6,
  }),
  cord('#e2b078', 'M82 6L58-70', 4),
  form(flat(0xe2b078), 'M76-4C74 12 80 22 90 24C98 16 96 0 88-8z', { shade: 0, ink: 2 }),
);

/**
 * The steam is painted first so that the lid covers its lower end. Then come the lower basket, the
 * upper one and the lid: the belly of each hangs over the top edge of the one before, with y -24
 * below -30 for the baskets. Door and curtain go over the finished stack.
 */
const cooks: Part = at(
  146,
  448,
  { scale: 0.98 },
  shadow(70),
  standard(
    62,
    146,
    scarlet,
    '#7c1c2a',
    'M-13-2H13C12 8 6 11 0 11C-6 11-12 8-13-2zM-6-5C-10-9-3-11-6-15H-3C0-11-6-9-3-5zM4-5C0-9 7-11 4-15H7C10-11 4-9 7-5z',
  ),
  patch('#ffffff', 'M-12-100C-34-122 0-130-16-156C12-140-6-124 8-108C6-128 34-130 26-150C46-128 18-118 24-98z', 0.6),
  form(steamer, 'M-58-30H58V2C30 10-30 10-58 2z', {
    shade: 'M24-40h40v50h-40z',
    folds: 'M-58-18C-30-10 30-10 58-18',
    ink: 2.6,
  }),
  form(steamer, 'M-58-64H58V-32C30-24-30-24-58-32z', {
    shade: 'M24-70h40v50h-40z',
    folds: 'M-58-52C-30-44 30-44 58-52',
    ink: 2.6,
  }),
  form(bamboo, 'M-64-62C-56-92-26-100 0-100C26-100 56-92 64-62C34-52-34-52-64-62z', {
    shade: 'M20-104C44-90 44-70 36-50H70V-104z',
    folds: 'M-40-88C-10-74 20-66 44-60M40-88C10-74-20-66-44-60M-56-74C-30-66-10-60 0-56',
    ink: 2.6,
  }),
  form(scarlet, oval(0, -103, 10, 7), { shade: 0, ink: 2 }),
  form(flat(0x3a1c28), 'M-18 7V-30C-8-38 8-38 18-30V7z', { shade: 0, ink: 2.2 }),
  form(scarlet, 'M-20-32C-8-40 8-40 20-32L16-14C10-20 6-12 0-16C-6-12-10-20-16-14z', { shade: 0, ink: 2 }),
);

/**
 * Signs for the flag, drawn round (0, 0) and reaching about 15 to any side. `standard` enlarges
 * them by 1.15 and sets them at (24, 52) on the cloth, so a sign with another centre or size would
 * slip off it. The keys are also the values `ownTent` accepts.
 */
const NEEDS = {
  activity: 'M0-15C9-6 13 0 11 6C8 14-8 14-11 6C-12 1-7-1-6-7C-3-5-1-2 0 1C3-4 2-10 0-15z',
  members: `${oval(-7, -6, 5)}${oval(7, -6, 5)}M-15 11C-14 0-1 0 0 6C1 0 14 0 15 11z`,
} as const;

/**
 * The walls reach up to y -46 and the doorway to -44, while the scalloped roof comes down to
 * between -40 and -30. Painted last, it covers both upper edges. The light in the doorway does not
 * depend on the shades passed in, so a pale tent is lit as well.
 */
const yurt = (sides: Shades, roof: Shades): Part =>
  all(
    form(sides, 'M-62-4L-46-46H46L62-4C30 6-30 6-62-4z', { shade: 'M24-50h50v60h-50z', ink: 2.6 }),
    patch('#33204c', 'M-16 2L-4-44H6L16 2z'),
    patch('#ffc870', 'M-7 2L-1-26H3L8 2z', 0.75),
    form(roof, 'M-62-40C-34-60-12-84 0-104C12-84 34-60 62-40C46-30 34-44 20-34C8-28-8-28-20-34C-34-44-46-30-62-40z', {
      shade: 'M8-100L30-30H70V-100z',
      ink: 2.6,
    }),
  );

/** It snows there even now. */
const listeners: Part = at(
  508,
  450,
  { scale: 0.93 },
  shadow(68),
  standard(
    -108,
    140,
    violet,
    '#43287c',
    'M-2-13H2V13H-2zM-13-2V2H13V-2zM-9-11L-11-9L9 11L11 9zM9-11L11-9L-9 11L-11 9z',
  ),
  yurt(felt, dome),
  form(
    snow,
    'M0-110C14-94 30-76 46-60C40-48 30-60 24-54C18-44 10-58 2-56C-6-44-14-62-22-54C-30-46-38-52-44-60C-26-76-12-94 0-110z',
    { shade: 0, ink: 2.2 },
  ),
  form(drift, 'M-34-112C-42-126-26-134-16-127C-12-142 12-144 18-129C32-136 48-126 42-112C32-105-24-105-34-112z', {
    shade: 0,
    ink: 2.4,
  }),
  patch(
    '#ffffff',
    oval(-30, -92, 3.4) +
      oval(-46, -74, 3.4) +
      oval(32, -92, 3.4) +
      oval(50, -80, 3.4) +
      oval(-62, -54, 3) +
      oval(66, -58, 3) +
      oval(-70, -20, 3) +
      oval(74, -26, 3),
  ),
);

/** What a guild needs to take part: a tent with its sign, pale until there is enough of it. */
export const ownTent = (need: keyof typeof NEEDS, isEnough: boolean): Part =>
  all(
    shadow(68),
    isEnough ? standard(58, 146, green, '#1c5848', NEEDS[need]) : standard(58, 146, pale, '#5c6c80', NEEDS[need]),
    isEnough ? yurt(linen, green) : yurt(linen, pale),
  );

/**
 * The frame round `ownTent` in that part's own coordinates: x -84 to 116, y -172 to 24. The
 * flagpole of 146 with its tip reaches y -160, and the outer corners of the flag lie at x 104, so
 * a higher pole or a flag further out needs a larger frame.
 */
export const OWN_TENT = { left: -84, top: -172, width: 200, height: 196 };

/** There is no door. One knocks on the wall. */
const monks: Part = at(
  318,
  452,
  { scale: 0.88 },
  shadow(62),
  standard(26, 134, amber, '#94481c', `${oval(0, 0, 12)}M-5 0a5 5 0 1 1 10 0a5 5 0 1 1-10 0z`),
  form(brick, 'M-52-48h104v52h-104z', {
    shade: 'M20-50h40v60h-40z',
    folds:
      'M-52-35H52M-52-22H52M-52-9H52M-30-48V-35M0-48V-35M30-48V-35M-42-35V-22M-14-35V-22M16-35V-22M40-35V-22M-30-22V-9M30-22V-9M-42-9V4M-14-9V4M16-9V4M40-9V4',
    ink: 2.6,
  }),
  form(
    amber,
    'M-64-44C-40-58-24-74-18-88H18C24-74 40-58 64-44C48-38 40-46 32-42C20-36 12-46 0-42C-12-46-20-36-32-42C-40-46-48-38-64-44z',
    { shade: 'M10-90L30-36H70V-90z', folds: 'M-8-88L-24-46M8-88L24-46', ink: 2.6 },
  ),
  line(INK, 'M0-26V-22', 8),
  cord('#ffd25c', oval(0, -13, 9), 2),
);

/**
 * The fist must land on the wall of `monks`, which is a separate part. It comes to (326.6, 420.2),
 * while that wall spans x 272 to 364 and y 410 to 456, so moving one means moving the other. The
 * fist's outline is a dark oval of 4.4 under a skin-coloured one of 2.8.
 */
const knocking: Part = at(
  356,
  458,
  { scale: 1.05 },
  form(habit, 'M-7-25L-24-37L-29-31L-12-14z', { shade: 0, ink: 2 }),
  patch('#2a1f26', oval(-28, -36, 4.4)),
  patch('#f6cfa8', oval(-28, -36, 2.8)),
  form(habit, 'M-14 0C-15-20-10-31 0-31C10-31 15-20 14 0C6 3-6 3-14 0z', { shade: 0, ink: 2.2 }),
  line(INK, 'M-4-8V-1M5-12V-1', 1.4, 0.6),
  form(flat(0x3a2c3c), oval(0, -50, 4.6), { shade: 0, ink: 2 }),
  form(crown, oval(0, -39, 9.6), { shade: 0, ink: 2.2 }),
);

/**
 * The raised arm comes after head and hair because its end lies across the side of the head.
 */
const boy: Part = at(
  594,
  462,
  { scale: 1.05 },
  form(timber, 'M-12-12H12V-7H-12zM-10-7H-6V2H-10zM6-7H10V2H6z', { shade: 0, ink: 2 }),
  form(jacket, 'M-14-11C-15-27-9-35 0-35C9-35 15-27 14-11C6-8-6-8-14-11z', { shade: 0, ink: 2.2 }),
  form(skin, oval(0, -44, 10), { shade: 0, ink: 2.2 }),
  patch('#2a1f26', 'M-10-45C-10-58 10-58 10-45C6-50-4-52-10-45z'),
  patch('#2a1f26', oval(0, -57, 4.4)),
  line(INK, 'M-5-43q2 2 4 0M3-43q2 2 4 0M-2-37q2 2 4 0', 1.6),
  form(jacket, 'M-9-30L-20-38L-13-50L-8-47L-12-39L-4-31z', { shade: 0, ink: 2 }),
);

/**
 * The origin is the tip of the blade. The shaft runs to 860 below it, so even the highest spear,
 * with its tip at y 554, ends at 1414, past the ground's end at 1400. The blade is painted after
 * the tassel to cover where it is tied on.
 */
const spear = (x: number, top: number): Part =>
  at(
    x,
    top,
    {},
    line('#101f2b', 'M0 46V860', 9),
    line('#c98a5a', 'M-1 46V860', 2.6, 0.8),
    form(lacquer, 'M-8 48C-14 68-9 80-6 92L0 82L6 92C9 80 14 68 8 48z', { shade: 0, ink: 2 }),
    form(steel, 'M0 0C12 20 9 36 5 50H-5C-9 36-12 20 0 0z', { shade: 0, ink: 2 }),
    line(INK, 'M0 8V46', 1.4, 0.6),
  );

/**
 * Whatever is passed as `above` is painted last, in the soldier's own coordinates, where the
 * helmet's top is at y -10. That is how the stool comes to rest on it: its board lies between -16
 * and -7 with the legs pointing up. The body ends 160 × 0.86 = 137.6 below the origin, at y 1229.6
 * for the first latecomer, past the frame's lower edge at 1210, so its flat end is not seen.
 */
const soldier = (x: number, y: number, ...above: readonly Part[]): Part =>
  at(
    x,
    y,
    { scale: 0.86 },
    form(armour, 'M-42 160V60C-42 32-24 22 0 22C24 22 42 32 42 60V160z', { shade: 0 }),
    form(helmet, 'M-19 30C-24 4-14-10 0-10C14-10 24 4 19 30C10 36-10 36-19 30z', {
      shade: 'M6-14h20v50h-20z',
      shadeOpacity: 0.4,
      folds: 'M0-10V32M-20 18C-8 24 8 24 20 18',
    }),
    ...above,
  );

/**
 * The root is at y -9, just inside the helmet's top edge, and the feather bends to the right.
 */
const plume = (cloth: Shades): Part => form(cloth, 'M-3-9C-8-26 6-36 20-32C14-26 12-16 4-9z', { shade: 0, ink: 2.2 });

/** There is one chair in the hall, so this one brings a stool. */
const stool: Part = all(
  form(board, 'M-30-16H30V-7H-30z', { shade: 0, ink: 2.4 }),
  form(timber, 'M-26-16L-29-44H-21L-17-16zM26-16L29-44H21L17-16z', { shade: 0, ink: 2.2 }),
  cord('#e2a868', 'M-24-30H24', 2),
);

/** The last three to come. They stand by themselves, since their place is the lower edge of any screen. */
export const lateComers: Part = all(
  soldier(432, 1092, plume(azure)),
  soldier(504, 1096, plume(amber)),
  soldier(578, 1096, stool),
);

/** Reaches further down than any screen goes on below its buttons. */
export const LATE_COMERS = { left: 388, top: 1040, width: 232, height: 170 };

/**
 * `field` ends in the colour with which `dusk` begins, and the two overlap by one unit at y 699 to
 * 700, so no seam shows; change that colour in both. The last colour of `dusk` is given twice to
 * let the tone level out towards the bottom. The path fades from 0.85 to nothing, starting at y
 * 344 on the lower edge of the hall's steps.
 */
const dawn: Part = all(
  fade('sky', [0x3c4482, 0x7c66a4, 0xe79a94, 0xffdf9e], 'M-40 0H680V350H-40z'),
  patch('#ffe9b4', 'M320 250L-40 60V-20L120-20zM320 250L200-20H290zM320 250L380-20H470zM320 250L560-20H680V70z', 0.13),
  patch(
    '#ffe3c0',
    'M20 214C80 206 120 214 176 208C150 222 70 226 20 214zM680 226C590 216 540 228 486 220C520 238 600 240 680 236zM-40 118C60 108 110 122 190 112C150 130 60 132-40 128z',
    0.5,
  ),
  fade(
    'hills',
    [0xb5839c, 0xf3bd9a],
    'M-40 318C10 262 60 270 96 288C130 240 164 244 200 292C260 300 380 300 440 290C470 236 510 236 548 284C580 262 640 268 680 310V360H-40z',
  ),
  shine('sun', 0xfffbe0, 320, 238, 260, 260, 1),
  patch('#fffbe6', oval(320, 226, 84), 0.95),
  fade(
    'field',
    [0xf7d690, 0xa9aa6c, 0x5d8262, 0x3a665f, 0x2c555a],
    'M-40 330C120 316 240 322 320 320C420 320 540 314 680 330V700H-40z',
  ),
  fade('dusk', [0x2c555a, 0x244854, 0x1d3947, 0x172c3b, 0x172c3b], 'M-40 699H680V1400H-40z'),
  fade(
    'path',
    [
      [0xfff0b8, 0.85],
      [0xe6d08e, 0.4],
      [0xa8c090, 0.16],
      [0x8fb08a, 0],
    ],
    'M286 344H354C372 400 420 430 436 480C456 540 380 580 330 640C280 700 300 780 420 860C330 820 200 770 190 690C184 610 300 560 306 500C310 450 270 400 286 344z',
  ),
  patch(
    '#5a8a7c',
    'M-40 640C120 610 260 650 400 630C500 616 590 640 680 622V760C520 770 420 740 280 768C160 790 60 760-40 782z',
    0.12,
  ),
  patch(
    '#0f2432',
    'M-40 900C150 870 260 906 420 884C520 872 600 890 680 880V1010C480 1000 380 1030 240 1010C140 1000 60 1020-40 1010z',
    0.22,
  ),
  patch('#10212e', 'M-40 1060C60 1030 120 1050 200 1060C330 1076 470 1040 680 1052V1400H-40z', 0.7),
);

/** The hall of the war at dawn, and in front of it the five hosts. */
export const oneChair: Part = at(
  40,
  0,
  {},
  dawn,
  hall,
  scholars,
  ferrymen,
  cooks,
  listeners,
  monks,
  knocking,
  boy,
  spear(16, 594),
  spear(-4, 654),
  spear(628, 554),
  spear(648, 644),
);
