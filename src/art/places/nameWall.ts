/*
 * Draws a framed board for names with a crowd behind it and a bearded man looking over the top,
 * and as a second picture the lower edge of that board with boots and a tub. The two are separate
 * because the board runs on to y 1400 while its foot has to be placed by the caller. They share
 * the frame's x positions, 44 to 676, and the gilt line at 61 and 659, so a change of width has to
 * be made in both. In the first picture, crowd, brush and man are painted before the frame, which
 * cuts them off, and the fingers after it.
 */
import { fade, shine } from '../grounds/parts';
import { skins } from '../ink/face';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { felt, gourd, wood } from '../ink/stuffs';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';
import { PLACE } from './Place';

/**
 * Used for the frame, its lower beam and also the man's open mouth.
 */
const red = shades(0xc8603c, 0x8c3230, 0x581e2c);
const robe = shades(0x6a8cc0, 0x3f5a8c, 0x24345c);
/**
 * Head hair, beard and moustache.
 */
const hair = shades(0x8a5a40, 0x5a3428, 0x34201c);
/**
 * The shaft of the big brush.
 */
const steel = shades(0x8c98b0, 0x4c566e, 0x262c40);
const boots = shades(0xb0683c, 0x74402c, 0x40201f);
const INK = '#2a1f26';
/**
 * A plain colour for `line`; the imported `gold` is a set of shades for `form`.
 */
const GILT = '#e8bc62';

/**
 * One row of heads. If PLACE.width is 720, a gap of 27 gives 27 + 1 = 28 heads, the extra one
 * reaching past the right edge. The remainders shift heads by 0 to 4 sideways and 0 to 9 down in a
 * fixed pattern, so the row looks uneven but never changes. `color` has to match the top of the
 * block painted under the row, as '#8a416c' and '#552b58' do, or the heads come loose from the
 * bodies.
 */
const crowd = (color: string, y: number, gap: number, size: number): Part =>
  patch(
    color,
    each(Math.ceil(PLACE.width / gap) + 1, index =>
      oval(index * gap + ((index * 7) % 5), y + ((index * 5) % 4) * 3, size, size + 1),
    ),
  );

/**
 * The offsets of the cloth add up to 36 - 8 + 7 - 35 = 0, so the closing stroke runs straight
 * along the pole, from y 170 back to 152.
 */
const pennant = (x: number, cloth: string): Part =>
  all(line('#3c2048', `M${x} 204V152`, 3), patch(cloth, `M${x} 152c14-5 20 6 36 2l-8 9l7 9c-15 4-21-7-35-2z`));

/**
 * The shaft reaches to about y 280, but the frame painted later hides it from 218 down, so the
 * brush seems to stand behind the board.
 */
const brush: Part = at(
  653,
  180,
  { turn: 5, scale: 0.84 },
  form(steel, 'M-6 0H6V120H-6z', { shade: 0 }),
  form(gold, 'M-9-10H9L11 8H-11z', { shade: 0, ink: 2.2 }),
  form(felt, 'M-11-10C-26-30-14-58 2-82C6-60 26-34 11-10z', {
    shade: 0,
    on: patch('#a8b0cc', 'M-10-20C-16-36-6-52-2-62C-6-44-6-32-4-18z', 0.7),
  }),
);

/** His patience lifts his cap. */
const cap: Part = at(
  0,
  12,
  {},
  patch(
    '#ffffff',
    'M-58-74C-70-76-70-92-56-92C-52-102-34-100-32-90C-22-84 22-84 32-90C36-102 54-100 56-90C70-90 68-74 56-74C40-66-42-66-58-74z',
    0.95,
  ),
  line('#a8b4d0', 'M-50-78C-40-72-30-74-24-78M26-78C34-72 46-74 52-80', 2),
  form(felt, 'M-32-84C-32-108-16-116 0-116C18-116 32-108 32-84C16-78-16-78-32-84z', { shade: 6, folds: 'M0-114V-82' }),
  form(felt, 'M-34-90C-16-82 16-82 34-90V-80C16-72-16-72-34-80z', { shade: 0, ink: 2.2 }),
  form(gold, oval(0, -118, 6), { shade: 0, ink: 2 }),
);

/** 秦铁笔 was to copy the names, and has brought the wall. */
const keeper: Part = at(
  576,
  175,
  { scale: 0.76 },
  form(robe, 'M-88 74C-86 50-60 44-34 40H36C64 44 88 52 92 74z', { shade: 0, ink: 2.8 }),
  form(skins.brown, 'M44-10C58-18 66-4 60 10C56 20 48 20 43 14z', { shade: 0, folds: 'M50-4C56-4 56 4 52 9' }),
  form(skins.brown, 'M-48-14C-52 20-44 46-8 58C26 56 48 32 46-6C46-50-40-56-48-14z', {
    shade: 'M24-60C36-20 30 30 0 62H70V-60z',
    ink: 2.8,
    on: patch('#e0604a', oval(-34, 16, 9, 5.6) + oval(22, 16, 11, 5.6), 0.45),
  }),
  form(hair, 'M-50-12C-60-48-34-62 0-62C38-62 60-46 50 2C44-2 42-16 36-28C12-24-20-26-38-34C-44-28-48-20-50-12z', {
    shade: 0,
    ink: 2.8,
    folds: 'M-28-50C-10-56 10-56 26-48M32-28C36-36 36-44 32-50',
  }),
  form(hair, 'M-48 8C-52 40-36 72-6 78C30 74 52 44 48 4C42 8 40 18 32 24C20 26-24 28-34 24C-42 20-44 14-48 8z', {
    shade: 0,
    ink: 2.8,
    folds: 'M-34 38C-32 48-26 58-20 62M34 36C32 46 28 54 20 62',
  }),
  form(red, 'M-28 38C-20 34 6 34 14 38C12 54-24 54-28 38z', {
    shade: 0,
    ink: 2.2,
    on: patch('#ffffff', 'M-28 34H14V42H-28z'),
  }),
  form(hair, 'M-8 28C-18 24-34 28-38 42C-28 42-16 42-8 36C2 42 16 42 26 40C22 28 4 24-8 28z', { shade: 0 }),
  line(INK, 'M-12 10C-15 18-21 22-17 27C-12 31-4 30-1 26', 2.4),
  line(INK, 'M-40 6C-36-6-24-6-18 4M2 4C8-8 24-8 30 5', 4.6),
  line('#34201c', 'M-44-12C-38-20-26-20-18-14M2-16C10-24 26-22 34-12', 6.4),
  cap,
);

/** Four fingers over the upper edge. */
const hand = (x: number): Part =>
  all(
    ...[20, 25, 24, 21].map((long, finger) => {
      // Fingers are 11 wide and set 11.6 apart, so their outlines touch. For hand(484) they start
      // at 484, 495.6, 507.2 and 518.8. Starting at y 215, just above the frame, they lie across
      // its upper bar.
      const left = x + finger * 11.6;
      return form(skins.brown, `M${left} 215v${long}c0 8 11 8 11 0v-${long}c0-7-11-7-11 0z`, { shade: 0, ink: 2.2 });
    }),
  );

/**
 * Drawn for the upper left corner, reaching right and down from (x, y). `way` -1 mirrors it for
 * the upper right. A turn of 180 points it left and up, which is the lower right; the lower left
 * therefore needs both the turn and the mirroring.
 */
const corner = (x: number, y: number, way: 1 | -1, turn = 0): Part =>
  at(
    x,
    y,
    { turn, isMirrored: way < 0 },
    form(gold, 'M-2-2H58C60 8 52 14 44 14C40 20 30 18 28 22C22 24 20 30 22 34C18 38 14 44 14 52C10 60 4 60-2 58z', {
      shade: 0,
      ink: 2.2,
      folds: 'M8 8H40M8 8V40',
    }),
    patch('#7a4a18', oval(13, 13, 3.2)),
  );

/**
 * Just the height can be chosen: x is fixed between about 486 and 650, inside the right half of
 * the board.
 */
const cloud = (y: number): Part =>
  line(
    '#9adccc',
    `M486 ${y}c24 4 24-16 44-14c-6-26 26-34 34-14c4 16-16 18-15 6M564 ${y - 28}c4-30 46-26 44 2c-2 16-20 16-20 0M608 ${y - 20}c22-2 20 22 42 18M520 ${y}c30 6 70-6 100 2`,
    3.4,
    0.24,
  );

/** A board for names over the whole sheet, in a red frame; `nameWallFoot` ends it wherever the screen does. */
export const nameWall: Part = all(
  fade('dusk', [0x3c2c62, 0x7c4482, 0xd8706e, 0xffc07c, 0xffc07c], 'M0 0H720V420H0z'),
  shine('sun', 0xffd080, 560, 214, 190, 150),
  patch('#8a416c', 'M0 176H720V420H0z'),
  crowd('#8a416c', 172, 27, 13),
  fade('crowd', [0x552b58, 0x3a2048, 0x241a36, 0x241a36], 'M0 206H720V1386H0z'),
  crowd('#552b58', 200, 33, 16),
  pennant(102, '#f4b04a'),
  pennant(254, '#58b0a4'),
  pennant(392, '#d8503c'),
  brush,
  keeper,
  form(red, 'M44 224C44 220 46 218 50 218H670C674 218 676 220 676 224V1400H44z', {
    shade: 0,
    ink: 2.8,
    on: all(patch('#2c0c1c', 'M666 218H680V1400H666z', 0.45), patch('#ffb080', 'M46 220H674V224H46z', 0.7)),
  }),
  fade('board', [0x3d7c78, 0x2c6064, 0x204a54, 0x183a48, 0x183a48], 'M56 240H664V1400H56z'),
  patch('#0c2028', 'M56 240H664V252H56zM56 240H64V1400H56z', 0.45),
  line(INK, 'M56 1400V240H664V1400', 2.4),
  line(GILT, 'M61 1400V246H659V1400', 2, 0.75),
  line(
    '#0e2a34',
    'M100 420C220 410 340 430 640 414M74 540C240 552 420 530 480 544M270 700C370 690 460 706 644 698',
    2,
    0.35,
  ),
  line('#0e2a34', 'M80 866C260 858 420 880 640 862M120 1010C260 1020 400 1000 560 1012', 2, 0.35),
  cloud(438),
  cloud(868),
  corner(44, 218, 1),
  corner(676, 218, -1),
  hand(484),
  hand(626),
);

/**
 * The toe points left, and `way` -1 turns it to the right, so the pair stands with toes outwards.
 * The shaft begins at y 1016, just inside the beam that ends at 1018, which makes the legs seem to
 * go on behind the board.
 */
const boot = (x: number, way: 1 | -1): Part =>
  at(
    x,
    1062,
    { isMirrored: way < 0 },
    patch('#0e0a1c', oval(-6, 6, 54, 8), 0.5),
    form(boots, 'M-14-46H28L30-4C30 4 26 6 18 6H-44C-54 6-54-8-44-12C-30-16-18-22-14-46z', {
      shade: 'M12-50H40V10H2z',
      ink: 2.6,
      folds: 'M-30-14C-24-12-20-8-18-4',
    }),
    form(felt, 'M-52 0H30V8H-50C-54 8-54 2-52 0z', { shade: 0, ink: 2 }),
    line(GILT, 'M-14-36C0-32 16-32 28-36', 3),
  );

/**
 * The rim has the tub's own upper width of 62, and the dark surface inside it is 52, which leaves
 * an edge 10 wide. At x 44 with scale 0.86 the left side reaches about x -9 and is cut off by the
 * sheet.
 */
const inkTub: Part = at(
  44,
  1092,
  { scale: 0.86 },
  patch('#0e0a1c', oval(4, 40, 76, 10), 0.5),
  form(wood, 'M-62-44L-52 34C-30 46 30 46 52 34L62-44z', {
    shade: 'M16-50H70V50H6z',
    folds: 'M-36-30L-30 38M-10-26L-8 42M16-26L14 42M40-30L34 38',
  }),
  form(gold, 'M-61-14C-30 0 30 0 59-14L57 0C30 14-30 14-59 0z', { shade: 0, ink: 2 }),
  form(gourd, oval(0, -44, 62, 15), { shade: 0 }),
  form(felt, oval(0, -43, 52, 10.5), { shade: 0, ink: 1.8 }),
);

/** What can be seen of the foot. On a short phone the screen ends 120 above its lower edge. */
export const WALL_FOOT = { left: 0, top: 956, width: PLACE.width, height: 300 };

/** The lower edge of the wall, and whoever carries it. */
export const nameWallFoot: Part = all(
  fade('floor', [0x4a2c50, 0x2c1e3c, 0x1c1530], 'M0 1016H720V1400H0z'),
  line(
    '#1a1228',
    'M0 1058H720M0 1110H720M0 1172H720M136 1020L110 1058M290 1020L282 1058M444 1020L450 1058M596 1020L620 1058M190 1058L160 1110M370 1058V1110M546 1058L576 1110M110 1110L80 1152M280 1110L266 1152M460 1110L472 1152M630 1110L660 1152',
    2.2,
    0.6,
  ),
  patch('#140e24', 'M0 1016H720V1034C520 1050 200 1050 0 1034z', 0.5),
  form(red, 'M44 998H676V1012C676 1016 674 1018 670 1018H50C46 1018 44 1016 44 1012z', {
    shade: 0,
    ink: 2.6,
    on: patch('#2c0c1c', 'M44 998H676V1002H44z', 0.4),
  }),
  line(GILT, 'M61 992H659', 2, 0.75),
  corner(44, 1018, -1, 180),
  corner(676, 1018, 1, 180),
  boot(536, 1),
  boot(646, -1),
  inkTub,
);
