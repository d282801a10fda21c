/*
 * Shows a cat and a mouse on two cane chairs with a shared cup between them, on a roof terrace in
 * the afterglow. One chair is drawn for both: the friend is handed in and painted after the seat
 * but before the armrest, which therefore passes in front. The right chair is the same drawing
 * mirrored, so both friends are drawn looking right and still end up face to face. The lost wool
 * is painted before the furniture and runs behind it. In roofs the widths of one house add up to
 * exactly one step, so neighbours touch.
 */
import { fade, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * Serves the chairs and the table top. The armrest repeats the middle colour as a text value, so
 * it has to follow any change made here.
 */
const cane = shades(0xffe4b0, 0xd8945c, 0x7c4048);
/**
 * Used for the seat cushion of both chairs and again for the lower of the two cushions the mouse
 * brings along.
 */
const silk = shades(0xa4e0d4, 0x3c9494, 0x1c4c64);
/**
 * The tail repeats the middle colour and the stripes the darkest one as text values, since cord
 * and line are given a plain colour here. Change them together, or the tail will no longer match
 * the body.
 */
const ginger = shades(0xffe0a0, 0xf0984c, 0xa85038);
const grey = shades(0xf4f0fc, 0xb4acc8, 0x6c6490);
/**
 * For the cup alone; the table under it is cane.
 */
const china = shades(0xffffff, 0xf0e8f4, 0xa894c0);

/** By day they do not know each other. */
const cat: Part = at(
  12,
  -88,
  { scale: 0.94 },
  cord('#f0984c', 'M-26-8C-52-8-44 24-62 26', 7),
  form(ginger, '-30,2! -34,-30 -20,-56 12,-56 26,-30 30,2!', { shade: 7, ink: 2.6 }),
  form(ginger, '-30,-66! -30,-104! -14,-92 12,-92 28,-104! 30,-66! 16,-46 -14,-46', { shade: 5, ink: 2.6 }),
  line('#a85038', 'M-4-92V-84M3-92V-84M-28-28H-16M-30-18H-18', 3.4),
  line('#2a1f26', 'M-14-70Q-8-78-2-70M10-70Q16-78 22-70M0-59Q4-55 7-59Q10-55 14-59', 3),
  line('#ffffff', 'M-18-60L-34-56M26-60L42-56', 2.4, 0.9),
);

/**
 * The mouse is smaller than the cat, so two extra cushions, 16 and 14 high, lift it: its body ends
 * at -26 where that of the cat ends at 2. The origin is the same as for the cat, close to the top
 * of the seat cushion, so either friend fits into chair. The nose points right here and turns left
 * when the chair is mirrored.
 */
const mouse: Part = at(
  12,
  -88,
  {},
  form(silk, 'M-34-14H38V2H-34z', { shade: 0, ink: 2.2 }),
  form(shades(0xf8b0a0, 0xc85468, 0x702848), 'M-28-28H32V-14H-28z', { shade: 0, ink: 2.2 }),
  cord('#d89cb0', 'M-18-32C-40-34-40-8-54-10', 4),
  form(grey, '-22,-26! -22,-48 -4,-60 16,-52 24,-26!', { shade: 5, ink: 2.4 }),
  form(grey, `${oval(-16, -86, 15)}${oval(12, -90, 14)}`, { shade: 0, ink: 2.4 }),
  patch('#f0b0c0', `${oval(-16, -86, 8)}${oval(12, -90, 7)}`),
  form(grey, '-20,-66 -10,-82 12,-82 26,-70 40,-60 24,-50 -8,-50', { shade: 4, ink: 2.4 }),
  patch('#2a1f26', `${oval(12, -69, 3.4)}${oval(39, -61, 4)}`),
  line('#2a1f26', 'M20-56Q26-54 30-58', 2.4),
);

/** Its back is at the left. */
const chair = (friend: Part): Part =>
  all(
    patch('#241a44', oval(18, 4, 84, 11), 0.5),
    cord('#b87450', 'M-44 0L-40-66M48 0L46-60M-24-4L-22-62M66-4L62-62', 8),
    form(cane, '-44,-62! -64,-150 -52,-168 -34,-164 -26,-70!', {
      shade: 0,
      ink: 2.6,
      folds: 'M-56-138L-36-136M-52-116L-33-114M-48-94L-30-92',
    }),
    form(cane, 'M-48-74H68V-58H-48z', { shade: 0, ink: 2.6 }),
    form(silk, '-40,-74! -36,-90 52,-90 60,-74!', { shade: 0, ink: 2.4 }),
    friend,
    cord('#d8945c', 'M-46-110C-10-118 20-114 44-112C54-110 54-96 52-76', 6),
  );

/** Two friends, two straws. */
const cup: Part = at(
  360,
  284,
  {},
  patch('#241a44', oval(0, 4, 66, 9), 0.5),
  cord('#b87450', 'M-34 0L-24-44M34 0L24-44', 7),
  form(cane, oval(0, -48, 56, 13), { shade: 0, ink: 2.6 }),
  line('#f8785c', 'M-4-80C-10-104-26-108-40-112', 4.6),
  line('#5cc0b8', 'M6-80C12-106 28-110 42-114', 4.6),
  form(china, '-24,-88! 24,-88! 20,-58 10,-50 -10,-50 -20,-58', { shade: 5 }),
  line('#7c5cb4', 'M-20-74C-10-68-6-80 0-74C6-68 10-80 20-74', 3),
);

/** She was knitting him something. It has got away. */
const wool: Part = all(
  line(
    '#1a1432',
    'M150 322C120 420 300 440 430 520C570 606 560 700 390 742C210 786 150 860 280 926C350 960 440 940 500 934',
    9,
    0.5,
  ),
  line(
    '#f0705c',
    'M150 316C120 414 300 434 430 514C570 600 560 694 390 736C210 780 150 854 280 920C350 954 440 934 500 928',
    5,
  ),
  patch('#1a1432', oval(540, 944, 58, 10), 0.6),
  form(shades(0xffb49c, 0xe85c54, 0x8c2c40), oval(538, 900, 44), { shade: 9, ink: 2.6 }),
  line(
    '#8c2c40',
    'M502 884Q534 862 572 880M496 902Q536 880 580 900M504 922Q538 902 574 918M520 866Q508 900 528 940M548 858Q536 900 556 938',
    2.6,
    0.8,
  ),
  cord('#e8c89c', 'M520 872L584 814M566 870L506 812', 5),
);

/** Roofs in the distance, with curved eaves. */
export const roofs = (y: number, step: number, high: number): string =>
  each(
    Math.ceil(760 / step),
    index =>
      `M${index * step - 30} ${y + 60}V${y}q${step * 0.22}-4 ${step * 0.34}-${high + (index % 3) * 7}h${step * 0.32}q${step * 0.12} ${high} ${step * 0.34} ${high + (index % 3) * 7}v60z`,
  );

/** A roof with a view, in the afterglow. */
export const twoChairs: Part = all(
  fade('afterglow', [0x2a2c6c, 0x6c4c9c, 0xd878a0, 0xffc4a0], 'M0 0H720V280H0z'),
  shine('last', 0xffe8b8, 360, 260, 300, 110, 0.8),
  patch('#ffffff', 'M336 122l3 8 8 3-8 3-3 8-3-8-8-3 8-3zM560 138l2 5 5 2-5 2-2 5-2-5-5-2 5-2z', 0.9),
  line('#f0a0b8', 'M40 176H160M230 150H330M480 184H640M560 168H600', 4, 0.5),
  ridge(0xa8648c, '-20,232! 120,206 260,226 420,204 580,224 740,206!', 0.8, 290),
  patch('#6c3c74', roofs(250, 92, 20)),
  fade('terrace', [0x7c5090, 0x4c3470, 0x302654, 0x241c44, 0x1e183a], 'M0 268H720V1386H0z'),
  line('#a878b0', 'M0 268H720', 4, 0.8),
  line(
    '#1a1432',
    each(7, index => `M0 ${330 + index * (60 + index * 16)}H720`),
    3,
    0.5,
  ),
  wool,
  at(206, 290, {}, chair(cat)),
  at(514, 290, { isMirrored: true }, chair(mouse)),
  cup,
);
