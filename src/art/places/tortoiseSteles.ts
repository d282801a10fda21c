/*
 * Draws three inscribed stones, carried by tortoises on plinths, and as a separate drawing the
 * evening scene behind them. Small parts are built around an origin of their own, then moved,
 * scaled and layered, and what is listed later lies over what came before. The stones are
 * therefore listed first, so that the saddles cover their feet and the head of the middle tortoise
 * passes in front of the left stone. evenStones already carries a shift of 40 to the right and
 * steles does not, so the two line up only if steles is moved by the same 40.
 */
import { chances } from '../chance';
import { fade, shine } from '../grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval, tenth } from '../shapes';
import { gold, type Shades, shades } from '../theme';

const stone = shades(0xdfead2, 0x6fa09c, 0x2a5c6a);
const sandstone = shades(0xfff3cc, 0xf4d69c, 0xd09c68);
const base = shades(0xd9e0cc, 0x6c979a, 0x2c5a68);
const ledge = shades(0xfff6dc, 0xb9c4b4, 0x567a80);
const hide = shades(0xf4ead6, 0x9fb0ac, 0x4a6a74);
const shell = shades(0xe9dfc4, 0x6f9a92, 0x2c5a68);
/**
 * The saddle on the left takes its metal from here, but the rim of the plinth below it is a colour
 * of its own in steles, so a new metal means a change in both places.
 */
const silver = shades(0xfffbe8, 0xd2d2c4, 0x8499a0);
const bubble = shades(0xffffff, 0xbfe8e4, 0x6fb0b8);
const copper = shades(0xffd8b0, 0xc88a5c, 0x7c4a34);
const husk = shades(0xf0dfb0, 0xcab78e, 0xa58f6c);
const heap = shades(0xe8d6a8, 0xa08a64, 0x4c5a58);
const bristles = shades(0xffe0a0, 0xd69a50, 0x8a5630);
const INK = '#2a1f26';

const COLUMNS = 4;
/**
 * Rows are 7 apart and begin at 16, so the last one lies at 198. The panel of the shorter stones
 * ends at 210, which leaves room for one more row but not for two.
 */
const ROWS = 27;

/** Who won, and against whom. Nobody has read it to the end. */
function writing(half: number): string {
  // One number is drawn for each cell, the blank ones included, so a change to the grid also
  // changes which dash gets which number.
  const chance = chances(half);
  return each(COLUMNS * ROWS, index => {
    // Cells are counted along the row first: index 9 is column 1 of row 2.
    const [column, row] = [index % COLUMNS, Math.floor(index / COLUMNS)];
    const long = chance() * 14 - 5;
    // A dash shorter than 1 is left out, which makes the gaps in the text: a draw of 0.4 gives 0.6
    // and no mark, a draw of 0.5 gives a dash of 2. Taking off 1.5 centres the four columns on the
    // stone; for a half of 66 they lie near -44, -15, 15 and 44.
    return long < 1 ? '' : `M${tenth((column - 1.5) * half * 0.44 - long / 2)} ${row * 7 + 16}h${tenth(long)}`;
  });
}

/** A stone for a name, on (0, 0). */
function stele(half: number, high: number): Part {
  const [panel, knob] = [half - 14, tenth(half * 0.42)];
  // One scroll is written once and multiplied by -1 or 1, so both sides stay mirror images. The y
  // values can follow directly because their minus sign also separates the numbers.
  const [left, right] = [-1, 1].map(
    way =>
      `M${12 * way}-34C${22 * way}-48 ${36 * way}-44 ${34 * way}-34C${32 * way}-26 ${22 * way}-28 ${24 * way}-34` +
      `M${(half - 8) * way}-6C${(half - 12) * way}-22 ${44 * way}-18 ${40 * way}-26`,
  );
  // The outline runs downwards to y = high, and this shift lifts it by the same amount. The origin
  // is then the middle of the foot, so callers can place the stone on a saddle whatever its
  // height.
  return at(
    0,
    -high,
    {},
    form(
      stone,
      `M${-half} ${high}V0C${-half - 8}-16 ${-half - 4}-32 ${14 - half}-32C${20 - half}-52 ${44 - half}-54 ${-knob}-48` +
        `C${-half * 0.2}-68 ${half * 0.2}-68 ${knob}-48C${half - 44}-54 ${half - 20}-52 ${half - 14}-32C${half + 4}-32 ${half + 8}-16 ${half} 0V${high}z`,
      { shade: `M${half / 2}-76H${half + 20}V${high}H${half * 0.62}z`, ink: 2.6 },
    ),
    form(sandstone, `M${-panel} ${high - 6}V6C${16 - panel}-18 ${panel - 16}-18 ${panel} 6V${high - 6}z`, {
      shade: 0,
      ink: 2,
    }),
    line('#8a5a3c', writing(half), 2.6, 0.26),
    line(INK, left + right, 2, 0.75),
    form(gold, oval(0, -36, 8), { shade: 0, ink: 2 }),
  );
}

/**
 * Distance between the edge of the name plate and the coloured line inside it.
 */
const RIM = 5;

/** Below a tortoise, with a plate for the name. */
function plinth(x: number, top: number, half: number, high: number, rim: string): Part {
  // Moves all four sides inwards by the same inset. With a half of 82 and a height of 88 the plate
  // spans -70 to 70 and 18 to 78, and the rim, 5 further in, -65 to 65 and 23 to 73.
  const plate = (inset: number) => {
    const [across, down] = [half - 12 - inset, high - 10 - inset];
    return `M${-across} ${18 + inset}H${across}V${down}H${-across}z`;
  };
  // The origin is the middle of the upper edge. The ledge reaches 7 above and below it and so
  // hides the seam at the top of the base.
  return at(
    x,
    top,
    {},
    form(base, `M${-half} 0H${half}L${half + 6} ${high}H${-half - 6}z`, {
      shade: `M${half * 0.6} 0H${half + 8}V${high}H${half * 0.6}z`,
      ink: 2.6,
    }),
    form(ledge, `M${-half - 8}-7H${half + 8}V7H${-half - 8}z`, { shade: 0 }),
    form(flat(0x183c50), plate(0), { shade: 0, ink: 2 }),
    line(rim, plate(RIM), 1.8),
  );
}

/**
 * Shared by all three tortoises. It is painted before the shell, which covers the upper ends of
 * the legs.
 */
const feet: Part = all(
  form(hide, 'M-84-24H-40L-36 2H-88zM40-24H84L88 2H36z', { shade: 0 }),
  line(INK, 'M-71-6V1M-53-6V1M53-6V1M71-6V1', 1.4, 0.6),
);

/**
 * Head and tail come in from outside and go under the shell, so their inner ends need no careful
 * finish. The saddle reaches up to -72, which at a scale of 0.74 is about 53 above the origin:
 * that is where the foot of an outer stone has to be.
 */
const tortoise = (saddle: Shades, ...head: readonly Part[]): Part =>
  all(
    patch('#0e2a3e', oval(0, 4, 128, 14), 0.35),
    ...head,
    feet,
    form(shell, 'M-104-18C-104-48-84-64-62-64H62C84-64 104-48 104-18C60-8-60-8-104-18z', {
      shade: 'M30-70L70 0H120V-70z',
      shadeOpacity: 0.35,
      folds: 'M-66-62L-50-34L-84-18M-50-34H-16L0-62M-16-34L0-13L16-34H50L66-62M50-34L84-18M0-62L16-34',
      ink: 2.6,
    }),
    form(saddle, 'M-74-72H74C82-72 82-58 74-58H-74C-82-58-82-72-74-72z', { shade: 0 }),
  );

/**
 * For the tortoises that look left. The sleeping one looks right and brings a mirrored tail of its
 * own.
 */
const tail: Part = form(hide, 'M98-12C124-14 136-4 146 2C126 4 110 4 92-2z', { shade: 0, ink: 2.4 });

/** A tortoise that eats what is thrown on the floor of the stands. */
const eating: Part = all(
  tail,
  form(hide, 'M-70-34C-92-40-100-40-116-46L-122-20C-112-6-104-4-70-4z', { shade: 0, ink: 2.4 }),
  form(hide, 'M-104-58C-116-70-142-66-152-48C-162-40-160-26-146-24C-128-20-106-22-102-36z', { shade: 0, ink: 2.4 }),
  patch('#fffdf0', oval(-134, -47, 6.4)),
  patch('#2a1f26', oval(-131, -50, 3)),
  line(INK, 'M-144-56L-126-57M-158-32Q-144-36-130-34', 2.2),
);

/**
 * The head of the eating one, lifted by 24, with the pupil moved to the front of the eye. The neck
 * still begins at the same two points under the shell.
 */
const watching: Part = all(
  tail,
  form(hide, 'M-70-34C-92-40-100-64-116-70L-122-44C-112-30-104-4-70-4z', { shade: 0, ink: 2.4 }),
  form(hide, 'M-104-82C-116-94-142-90-152-72C-162-64-160-50-146-48C-128-44-106-46-102-60z', { shade: 0, ink: 2.4 }),
  patch('#fffdf0', oval(-134, -71, 6.4)),
  patch('#2a1f26', oval(-136, -71, 3)),
  line(INK, 'M-144-80L-126-81M-158-56Q-144-52-130-58', 2.2),
);

/**
 * Turned to the right, so that the two outer tortoises both look away from the middle.
 */
const sleeping: Part = all(
  form(hide, 'M-98-12C-124-14-136-4-146 2C-126 4-110 4-92-2z', { shade: 0, ink: 2.4 }),
  form(hide, 'M70-34C92-40 100-10 116-16L122 10C112 24 104-4 70-4z', { shade: 0, ink: 2.4 }),
  form(hide, 'M104-28C116-40 142-36 152-18C162-10 160 4 146 6C128 10 106 8 102-6z', { shade: 0, ink: 2.4 }),
  form(bubble, oval(150, -42, 13), { shade: 0, ink: 2 }),
  line(INK, 'M142-14q-6 5-12 0M156-2q-10 3-20 1', 2.2),
);

/** What the sweeper will find in the evening: what was cracked while the others fought. */
const shells: Part = all(
  form(husk, 'M-6 714C4 690 18 676 34 684C48 690 56 706 62 716z', { shade: 0, ink: 2.2 }),
  line(INK, 'M8 708q5-5 10 0M24 698q5-5 10 0M36 708q5-5 10 0', 1.4, 0.6),
  ...[
    [22, 630, 40],
    [36, 646, -30],
    [14, 656, 80],
    [30, 672, 10],
  ].map(([x, y, turn]) =>
    at(
      x,
      y,
      { turn },
      form(flat(0xfff3d0), 'M0-8C5-4 6 4 0 8C-6 4-5-4 0-8z', { shade: 0, ink: 2 }),
      line(INK, 'M0-4V4', 1.4, 0.6),
    ),
  ),
);

/** It takes a whole day to sweep them up. */
function scattered(): string {
  const chance = chances(9);
  return each(60, index => {
    // Takes two draws for each scrap, x before y, and swapping them would scatter everything anew.
    // Two draws of 0.5 give 320 and 1030.
    const [x, y] = [Math.round(chance() * 700 - 30), Math.round(750 + chance() * 560)];
    // The four little curves take turns and are relative, so each begins at the point just chosen.
    return `M${x} ${y}${['q4 2 3 7', 'q-1 5-5 5', 'q4-2 7 3', 'q1-5 6-4'][index % 4]}`;
  });
}

/** It leans where the sweeper has given up for today. */
const broom: Part = at(
  571,
  782,
  { scale: 0.62 },
  form(heap, 'M-86 10C-70-26-40-30-26-50C-10-66 20-62 30-44C60-36 80-10 96 10z', { shade: 0, ink: 2.4 }),
  line(
    INK,
    'M-50-8q6-6 12 0M-24-24q6-6 12 0M-6-46q6-6 12 0M14-20q6-6 12 0M36-8q6-6 12 0M-20-4q6-6 12 0M8 0q6-6 12 0M34-28q6-6 12 0',
    2.2,
    0.7,
  ),
  cord('#d8a068', 'M18-30L66-170', 5),
  form(bristles, 'M12-52L36-44C40-20 40 0 36 12H-22C-10-8 4-30 12-52z', { shade: 0, ink: 2.4 }),
  line(INK, 'M18-44L-6 8M24-42L10 8M30-40L24 8', 1.4, 0.6),
);

/** Where the first three stand, with their feet on the saddles, and where their names are. */
export const STELES = { left: -10, top: 190, width: 660, height: 604 };

/** Tortoises carry the champions. They have carried heavier ones. */
export const steles: Part = all(
  at(320, 500, {}, stele(82, 230)),
  at(124, 569, {}, stele(66, 216)),
  at(516, 569, {}, stele(66, 216)),
  plinth(124, 626, 82, 88, '#d2d8d0'),
  at(124, 620, { scale: 0.74 }, tortoise(silver, eating)),
  plinth(516, 626, 82, 88, '#d08f60'),
  at(516, 620, { scale: 0.74 }, tortoise(copper, sleeping)),
  plinth(320, 568, 92, 128, '#f0c060'),
  at(320, 562, { scale: 0.9 }, tortoise(gold, watching)),
  shells,
  broom,
);

/** Above the clouds, on the evening after the last fight. */
export const evenStones: Part = at(
  40,
  0,
  {},
  fade('sky', [0x1b5470, 0x3f93a0, 0xa9d6bc, 0xfbe6ae, 0xffd296], 'M-40 0H680V560H-40z'),
  shine('sun', 0xfff6d0, 70, 250, 330, 330, 0.95),
  patch('#fff4cc', 'M-40 190L680-40V40L-40 230zM-40 250L680 120V260L-40 276zM-40 290L680 380V520L-40 310z', 0.13),
  fade(
    'far',
    [0xfff3d0, 0xd9dcc0, 0x8fb8b0, 0x5b93a0],
    'M-40 420C0 372 60 380 90 402C110 356 176 352 200 392C230 372 268 380 280 404C320 360 380 364 400 400C430 372 480 376 496 402C520 356 590 352 612 392C640 384 670 388 680 400V640H-40z',
  ),
  fade(
    'near',
    [0xf2ecd2, 0xa9c8bc, 0x5f96a0],
    'M-40 520C20 470 90 480 120 510C160 470 220 476 240 512C300 486 350 490 380 516C420 470 490 474 510 512C560 480 630 484 680 510V700H-40z',
  ),
  fade('floor', [0x4f8c94, 0x2a6072, 0x1d4a60, 0x173c52, 0x122f44], 'M-40 602C120 584 520 584 680 602V1400H-40z'),
  patch(
    '#8fc8c4',
    'M60 604L-130 1400H30L150 600zM250 598L160 1400H340L318 598zM390 598L500 1400H690L470 600zM560 604L790 1400H860L640 606z',
    0.07,
  ),
  line(
    '#0e2a3e',
    'M-40 690C160 674 480 674 680 690M-40 840C160 824 480 824 680 840M-40 1010C160 994 480 994 680 1010',
    2,
    0.3,
  ),
  shine('honour', 0xfff2b8, 320, 348, 172, 207, 0.85),
  line('#cfe6d4', scattered(), 2.6, 0.3),
);
