/*
 * Provides a smithy in two moods, warm with the stove lit and cold in moonlight, and an anvil on
 * its stump to be placed separately. Both rooms are stacked from back to front, and their walls
 * reach slightly below the start of the floor so that no gap shows. In the cold room one running
 * index lays the upright joints of the wall: its remainder by 8 is the row, its quotient the
 * column, and odd rows are shifted by 50. Index 9 thus gives row 1, column 1, at x = 50 + 160 =
 * 210 and y = 130 + 54 = 184.
 */
import { fade, falling, shine } from '../grounds/parts';
import { eye } from '../ink/beast';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';

/**
 * Colours the chimney, the body and the ledge of the stove alike, so that they read as one piece;
 * the dark mouth of the stove has a flat colour of its own.
 */
const clay = shades(0xe0935c, 0xb0653e, 0x5a2e26);
/**
 * Used well beyond the room: for the window frame, a handle, the bucket, the ceiling beam and also
 * the exported stump. On the stump the side starts at -136 and the pale top, an ellipse round
 * -138, is drawn last to cover that edge.
 */
const wood = shades(0xc07440, 0x7a4a32, 0x3f2823);
/**
 * Shared by two of the hanging tools, the band round the stump and the body of the anvil. The
 * anvil's foot ends at -134, inside the stump's top ellipse, which spans -156 to -120. That is why
 * anvil draws the stump first and then stands on it.
 */
const steel = shades(0x9fb0b8, 0x56636e, 0x2b303c);
/**
 * Three of these sit on the blade at -98, -48 and 0. Their turn follows from the index, -10, -1
 * and 8 degrees, but their scale comes from a list of three, so another position needs another
 * scale with it.
 */
const potato = shades(0xb05a7a, 0x7d2f52, 0x44182f);

/** The blade of a famous hero. It has never been of more use. */
const skewer: Part = at(
  196,
  452,
  { turn: -12 },
  form(shades(0xfffdf2, 0xc9dcd8, 0x7ba39f), 'M-118-5L-134 0L-118 5H40V-5z', { shade: 0, ink: 2 }),
  form(gold, 'M40-16C48-12 48 12 40 16H50C56 8 56-8 50-16zM96-8C108-8 108 8 96 8z', { shade: 2, ink: 2 }),
  form(shades(0x6fa894, 0x2f5f54, 0x173a34), 'M52-5H96V5H52z', { shade: 2, ink: 2 }),
  ...[-98, -48, 0].map((x, index) =>
    at(
      x,
      0,
      { turn: index * 9 - 10, scale: [0.9, 1.12, 0.95][index] },
      form(potato, 'M-27 3C-27-8-12-18 6-17C18-16 27-6 28 0C22 12 6 18-8 16C-20 14-27 8-27 3z', {
        shade: 6,
        shine: 'M-18-4C-12-12-2-14 9-13C0-9-8-7-18-4z',
      }),
      line('#ffcf57', 'M-8 10L-2-3M3 11L9-2M13 8L18-1', 4.4),
    ),
  ),
);

/**
 * All coordinates inside are local and shrink by 0.86 before the shift, the skewer's included: its
 * origin (196, 452) ends up near (221, 337) in the room. The order hides the joints. The chimney
 * runs down to 250 and the body, whose top is at 214, covers its foot; the ledge at 500 closes off
 * the lower end of the fire; the skewer comes last and so lies in front of the flames. The mouth
 * spans 72 to 252 and the fire 92 to 232, both centred on 162, which leaves a rim of 20 on each
 * side.
 */
const stove: Part = at(
  52,
  -52,
  { scale: 0.86 },
  form(clay, 'M78 250L90-10H178L190 250z', { shade: 16, folds: 'M84 150H184M82 190H186' }),
  form(clay, 'M-60 640V340C-20 250 50 214 132 214C222 214 272 284 276 380C280 470 274 560 268 640z', {
    ink: 3,
    shade: 'M276 300C240 420 250 540 210 660H300V300z',
    shadeOpacity: 0.4,
    on: line('#ffd3a0', 'M16 330C36 266 84 240 132 238', 7, 0.5),
    folds: 'M-20 560H272M-20 600H268',
  }),
  form(
    gold,
    'M58 250C30 236 18 206 24 178C40 206 62 212 88 222zM208 250C238 238 252 208 246 178C230 206 206 212 180 222z',
  ),
  patch(
    '#6b2f22',
    'M64 312C72 276 118 274 138 306C112 294 90 298 64 312zM256 312C248 276 206 274 186 306C210 294 232 298 256 312z',
  ),
  eye(104, 322, 15, { white: '#ffe9a0', look: [0.35, 0.3] }),
  eye(218, 322, 15, { white: '#ffe9a0', look: [-0.35, 0.3] }),
  form(flat(0x8c4a30), 'M72 508V426C72 370 110 338 162 338C214 338 252 370 252 426V508z', {
    shade: 0,
    folds:
      'M72 470H92M76 410L96 418M98 366L112 382M140 342L146 358M186 342L180 358M228 366L214 382M250 410L229 418M252 470H232',
  }),
  form(shades(0xffe08a, 0xf58b2c, 0xa8321a), 'M92 500V428C92 384 122 356 162 356C202 356 232 384 232 428V500z', {
    shade: 0,
    on: all(
      patch(
        '#ffb13d',
        'M92 500C98 452 116 470 118 420C136 446 138 410 150 384C168 420 176 400 184 430C196 412 206 450 214 440C226 466 230 480 232 500z',
      ),
      patch(
        '#fff0ae',
        'M106 500C112 474 126 480 130 450C144 470 150 446 158 424C170 452 178 446 184 468C198 462 206 484 212 500z',
      ),
    ),
  }),
  form(
    flat(0xf3dca2),
    'M96 500C90 478 98 466 106 456C112 472 114 486 112 500zM228 500C234 478 226 466 218 456C212 472 210 486 212 500z',
    {
      shade: 0,
      ink: 2,
    },
  ),
  form(clay, 'M60 500H264V522H60z', { shade: 3, on: line('#ffe0b0', 'M64 504H260', 4, 0.8) }),
  skewer,
);

/**
 * Hides the browser's global window within this module. The view outside belongs to the pane, and
 * its hills run from 330 to 660, wider than the pane's 344 to 640, so their ends never show. The
 * frame follows and overlaps the pane by 6 on the left and right and by 2 at the sill, which
 * covers the pane's unlined edges. The jar stands on the sill at 394 and has to come after it.
 */
const window: Part = all(
  form(flat(0x1b3842), 'M344 150H640V396H344z', {
    shade: 0,
    ink: 0,
    on: all(
      fade('night', [0x12262f, 0x23474f, 0x6a9a92], 'M344 150H640V396H344z'),
      patch('#4f8082', '330,420! 372,300 398,226 424,296 452,340 480,280 520,206 556,262 590,320 660,380! 660,420!'),
      patch('#2c5459', '330,420! 390,356 440,352 500,380 560,330 610,322 660,350! 660,420!'),
      patch('#17303a', 'M556 338L580 318L604 338V352H556z'),
      patch('#ffd27a', 'M566 340h8v8h-8zM584 340h8v8h-8z'),
      line('#cfe6e0', falling(5, 34, [350, 120, 660, 380], [-9, 32]), 1.8, 0.5),
    ),
  }),
  form(wood, 'M332 142H350V404H332zM634 142H652V404H634zM322 394H662V414H322z', { shade: 4 }),
  line('#ffd79a', 'M326 398H656', 2.5, 0.6),
  form(shades(0x8fd0b4, 0x3f7d68, 0x1f4a40), 'M566 394C552 380 552 360 566 352H600C614 360 614 380 600 394z', {
    shade: 6,
  }),
  form(flat(0xb8432f), 'M562 344H604V354H562z', { shade: 0, ink: 2 }),
);

/**
 * The three cords start at 146, exactly the lower edge of the ceiling beam in smithy, so beam and
 * cords must move together. Each cord ends where its tool begins or 2 further down, and the tools
 * are drawn after the cords to hide those ends. They hang across the window, between x = 396 and
 * 556, so smithy has to list them after it.
 */
const tools: Part = all(
  line('#2a1f26', 'M404 146V164M470 146V160M536 146V172', 3),
  form(
    steel,
    'M396 164C382 188 388 214 398 236H402C398 214 398 196 404 180C410 196 410 214 406 236H410C420 214 426 188 412 164z',
    { shade: 3, ink: 2 },
  ),
  form(wood, 'M465 158H475V226H465z', { shade: 2, ink: 2 }),
  form(steel, 'M446 222H494V248H446z', { shade: 4, ink: 2 }),
  form(shades(0xffd08a, 0xb9803f, 0x6a4420), 'M530 170H542V200C562 210 562 242 536 244C510 242 510 210 530 200z', {
    shade: 5,
    ink: 2,
  }),
);

/** The roof has leaked since the smith said that he would see to it. */
const leak: Part = all(
  patch(
    '#d8f0ea',
    'M602 440C609 452 610 460 602 464C594 460 595 452 602 440zM602 196C608 206 608 212 602 215C596 212 596 206 602 196z',
  ),
  patch('#1c1217', '536,574 602,562 668,574 602,588', 0.45),
  form(wood, 'M548 484L560 574C578 584 626 584 644 574L656 484z', {
    ink: 3,
    shade: 12,
    folds: 'M578 520L582 576M626 520L622 576',
  }),
  form(gold, 'M551 508C578 520 626 520 653 508L651 522C626 534 578 534 553 522z', { shade: 3, ink: 2 }),
  form(shades(0x9adcd4, 0x2f6f74, 0x1b444c), 'M546 484a56 13 0 1 0 112 0a56 13 0 1 0-112 0z', {
    shade: 0,
    on: line('#cfe6e0', 'M578 485a24 5 0 1 0 48 0a24 5 0 1 0-48 0z', 2),
  }),
);

/** A smithy in deep night. It rains outside, and a little inside. */
export const smithy: Part = all(
  fade('wall', [0x2e1d1e, 0x6a3d2c, 0x7c4a33], 'M0 0H720V452H0z'),
  line(
    '#2a1719',
    each(6, index => `M0 ${190 + index * 46}H720`),
    2,
    0.4,
  ),
  window,
  fade('floor', [0xa9683f, 0x74452f, 0x3d2726, 0x241a20, 0x1c1419], 'M0 450H720V1386H0z'),
  line(
    '#2f1c1f',
    `M0 520H720M0 620H720M0 770H720${each(7, index => `M${360 + (index - 3) * 120} 450L${360 + (index - 3) * 330} 900`)}`,
    2,
    0.35,
  ),
  shine('hearth', 0xffc064, 230, 560, 400, 110, 0.7),
  form(wood, 'M-10 96H730V146H-10z', {
    shade: 0,
    folds: 'M240 112C300 108 340 116 420 112M460 130C520 126 560 132 630 128M250 134C280 131 300 136 340 134',
  }),
  line('#ffc98a', 'M0 142H460', 2.5, 0.7),
  tools,
  stove,
  shine('fire', 0xffc064, 200, 330, 260, 220, 0.5),
  leak,
  form(shades(0x7a4a32, 0x3a2420, 0x1c1419), 'M664 90H740V1400H664z', {
    shade: 0,
    on: line('#e08a4a', 'M667 90V900', 4, 0.6),
  }),
);

/** The same smithy when the stove is out: a weapon and its owner have all the light. */
export const coldSmithy: Part = all(
  fade('wall', [0x0c1424, 0x182842, 0x2c4464, 0x34506c], 'M0 0H720V560H0z'),
  line(
    '#0c1424',
    each(8, index => `M0 ${130 + index * 54}H720`) +
      each(40, index => `M${(index % 2) * 50 + Math.floor(index / 8) * 160} ${130 + (index % 8) * 54}v54`),
    3,
    0.35,
  ),
  shine('moonlight', 0xa8dcf4, 470, 300, 340, 270, 0.62),
  fade(
    'beam',
    [
      [0xd0f0ff, 0.3],
      [0xd0f0ff, 0],
    ],
    'M560 92H720L560 640H250z',
  ),
  fade('floor', [0x3c4c64, 0x2c364e, 0x1c2438, 0x141a2c], 'M0 556H720V1386H0z'),
  line('#0c1424', 'M0 612H720M0 700H720M300 556L200 900M420 556L470 900M180 556L20 800M560 556L740 860', 3, 0.4),
  shine('pool', 0xb8e4f8, 470, 690, 210, 64, 0.5),
  shine('embers', 0xff9850, 200, 560, 250, 90, 0.6),
  shine('warmth', 0xffa860, 200, 420, 190, 200, 0.34),
  form(shades(0x4c5c74, 0x202c44, 0x101828), 'M-10 88H730V122H-10z', { shade: 0, ink: 3 }),
);

/** As high as the anvil's own, 284 wide. Its top is the ellipse round (0, -138). */
export const stump: Part = all(
  patch('#1c1217', oval(0, -4, 158, 26), 0.5),
  form(wood, 'M-128-136L-146-2C-100 18 100 18 142-2L128-136z', {
    ink: 3,
    shade: 22,
    folds: 'M-96-116L-104 4M-50-110L-54 8M56-110L62 8M96-114L106 2',
  }),
  form(steel, 'M-134-88C-80-70 84-70 134-88L137-64C84-44-80-44-138-64z', { shade: 4 }),
  form(shades(0xf0c890, 0xd39a5f, 0x8a5634), 'M-128-138a128 18 0 1 0 256 0a128 18 0 1 0-256 0z', { shade: 0, ink: 3 }),
);

/** It stands on (0, 0); its face lies 290 higher. */
export const anvil: Part = all(
  stump,
  form(
    steel,
    'M-208-282C-166-271-120-271-74-273H175V-238H122C94-234 78-219 74-199C72-179 87-168 118-161V-134H-116V-161C-85-168-70-179-72-201C-76-223-92-236-116-240C-153-244-186-258-208-282z',
    {
      ink: 3,
      shade: 20,
      on: line(
        '#ff9d4a',
        'M-204-278C-182-254-150-242-114-238C-88-233-72-222-70-200C-68-180-84-168-113-160V-136',
        9,
        0.85,
      ),
    },
  ),
  form(
    shades(0xffe0a6, 0xc4c4b8, 0x8fb0b6),
    'M-208-282C-166-297-114-306-66-306H149L175-273H-74C-120-271-166-271-208-282z',
    { ink: 3, shade: 0, on: line('#fffbe8', 'M-62-300H142', 4, 0.8) },
  ),
);
