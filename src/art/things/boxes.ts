/*
 * Draws containers and presents, some of which change with a number. For those, grows gets the
 * highest number and a function that draws one step, counted from 1. The helper holding adds loose
 * pieces beside a container and starred adds stars above it, while scrolls, casket, pill case and
 * travel bundle call grows themselves and look up their layout in the tables below. The rest are
 * single drawings. Shapes are listed back to front, and a container usually comes after its
 * contents, so that its front hides their lower ends.
 */
import { all, at, cord, line, type Part, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import {
  coin,
  disc,
  gleam,
  gold,
  grows,
  iron,
  ivory,
  jade,
  leaf,
  night,
  paper,
  red,
  seal,
  solid,
  spark,
  star,
  steel,
  stone,
  straw,
  type Things,
  teal,
  wood,
} from './parts';

// What has something in it. A size more is one piece more, a star more is one star more.

const linen = shades(0xffffff, 0xf4eadc, 0xc4ac94);
const bottleGourd = shades(0xe8b088, 0xa3603a, 0x552c18);
/**
 * Shared by the round cake in the travel bundle and two of the pedlar's wares; a new tone changes
 * both drawings.
 */
const honey = shades(0xffe9a4, 0xe8a83c, 0x9c5c1a);
/**
 * Shared by the pill case and the incense case.
 */
const lacquer = shades(0xa8584a, 0x6c2624, 0x3a1214);
const wrapping = shades(0xffffff, 0xf2e9dc, 0xbfae9c);
const starlight = shades(0xffffff, 0xfff2b4, 0xf2bc4a);

/**
 * Has to agree with the tables that are read by size: spots, clusters, fans, luggage and the pill
 * sizes in heap all have four entries. With a fifth size, spots and luggage would merely run out
 * of pieces, but clusters and fans would give undefined and break the drawing.
 */
const sizes = 4;

/**
 * Places for the loose pieces, from the lower left up and round to the top. Since holding takes
 * the first ones, a piece keeps its place when another is added. Neighbours are some 23.5 to 25
 * units apart, so coins with a radius of 13 overlap slightly.
 */
const spots = [
  [24, 84],
  [19, 61],
  [25, 38],
  [43, 21],
] as const;

/** A thing at the lower right, the larger the more there is of it, and on its left what it holds. */
const holding = (thing: Part, piece: (x: number, y: number) => Part) =>
  grows(sizes, size =>
    all(
      at(101, 99, { scale: 0.77 + 0.045 * size }, at(-98, -98, {}, thing)),
      ...spots.slice(0, size).map(([x, y]) => piece(x, y)),
    ),
  );

/** Under an arch of one to five stars. */
const starred = (thing: Part) =>
  grows(5, stars =>
    all(
      thing,
      ...Array.from({ length: stars }, (_, index) => {
        // Steps from the middle of the row, so that any number of stars is centred. One star gives
        // 0, four give -1.5, -0.5, 0.5 and 1.5.
        const place = index - (stars - 1) / 2;
        // The square lowers both ends alike and bends the row into an arch. With five stars the
        // middle one is at (56, 19) and the outer ones are at (19, 29.4) and (93, 29.4).
        return star(56 + place * 18.5, 19 + place ** 2 * 2.6, 11.5, starlight);
      }),
    ),
  );

/**
 * Takes just x and y, so holding can use it as it is, whereas a coin needs a radius as well. The
 * shape is drawn round (0, 0) and then moved; it reaches 15 above that point and 14 below.
 */
const droplet = (x: number, y: number): Part =>
  at(
    x,
    y,
    {},
    solid(teal, 'M1-15C4-9 11-5 11 3A11 11 0 0 1-11 3C-11-3-7-5-6-10C-3-8-2-6-2-4C0-7 1-11 1-15z', {
      shade: 3,
      ink: 2.4,
    }),
    gleam('M-6 4Q-6 0-3-2', 2.2),
  );

/**
 * The gleam is measured in fractions of the radius, so it keeps its place on the upper left at
 * whatever size heap asks for.
 */
const pill = (x: number, y: number, size: number): Part =>
  all(
    disc(red, x, y, size),
    gleam(`M${x - size * 0.55} ${y}Q${x - size * 0.5} ${y - size * 0.5} ${x} ${y - size * 0.6}`),
  );

/** A pyramid of pills with this many rows. */
const heap = (rows: number): Part => {
  // The radius of a pill, smaller the more rows there are, so that the bottom row fits the opening
  // of the case, which is 88 wide. Three rows need 3 * 2 * 12.5 = 75, four need 83.2.
  const size = [19, 16, 12.5, 10.4][rows - 1];
  // Each row has one pill fewer than the one below and is shifted by one radius, so its pills sit
  // over the gaps. Rows rise by 1.66 radii instead of 2 because the pills sink into those gaps.
  // With three rows the bottom pills are at x 31, 56 and 81, y 65.5, and the single one on top is
  // at (56, 24). The heap rests on y 78, a little below the rim of the case, which is drawn over
  // it.
  return all(
    ...Array.from({ length: rows }, (_, row) =>
      Array.from({ length: rows - row }, (_, index) =>
        pill(56 + (index * 2 - (rows - row - 1)) * size, 78 - size - row * size * 1.66, size),
      ),
    ).flat(),
  );
};

/**
 * Here top is the y of the tip and half is half the width. The shoulders lie half below the tip,
 * which makes the slopes 45 degrees: for (56, 32, 13) they are at y 45, from x 43 to 69. The foot
 * at 74 is hidden by the casket, so top + half has to stay well above the casket's rim at 58.
 */
const crystal = (x: number, top: number, half: number): Part =>
  all(
    solid(jade, `M${x - half} 74V${top + half}L${x} ${top}L${x + half} ${top + half}V74z`, { shade: 5 }),
    line(
      '#e9fff2',
      `M${x - half + 1} ${top + half}L${x} ${top + half + 4}L${x + half - 1} ${top + half}M${x} ${top + half + 4}V72`,
      1.8,
    ),
  );

/**
 * One row for each size, as x, top and half for crystal. A row is an arrangement of its own and
 * does not extend the one before. The tallest crystal comes last in its row and is therefore drawn
 * in front. All of them stay between x 15 and 97, within the casket's rim.
 */
const clusters: readonly (readonly (readonly [x: number, top: number, half: number])[])[] = [
  [[56, 32, 13]],
  [
    [42, 40, 11],
    [66, 22, 13],
  ],
  [
    [30, 44, 10],
    [80, 36, 11],
    [55, 14, 13],
  ],
  [
    [24, 40, 9],
    [88, 40, 9],
    [44, 20, 11],
    [68, 8, 12],
  ],
];

/**
 * Turns and scales about (56, 84), near the foot of the scroll, so that several rolls spread like
 * a fan and cross low down. The rod is longer than the paper, by 10 above and 8 below, and is
 * drawn first so that only its ends show.
 */
const roll = (turn: number, scale: number): Part =>
  at(
    56,
    84,
    { turn, scale },
    solid(wood, 'M-5-84H5V12H-5z', { shade: 0 }),
    solid(paper, 'M-10-74H10V4H-10z', { shade: 5 }),
    solid(red, 'M-10-54H10V-43H-10z', { shade: 0, ink: 2.2 }),
  );

/**
 * One row for each size: first the scale, then a turn in degrees for each scroll. The rolls shrink
 * as they become more, from 1.04 to 0.9. The order of the turns is the order of drawing, so the
 * outer scrolls come first and the inner ones lie over them.
 */
const fans = [
  [1.04, 32],
  [1, -26, 26],
  [0.94, -35, 35, 0],
  [0.9, -39, 39, -13, 13],
];

/**
 * The point (x, y) is just above the middle of the knot. Both loops start from the same spot, and
 * the knot is drawn last to cover it. To enlarge a bow, draw it at (0, 0) inside a scaled at, as
 * gift does; otherwise its position would be scaled too.
 */
const bow = (x: number, y: number, color = red): Part =>
  at(
    x,
    y,
    {},
    solid(color, 'M0 2C-8-14-26-16-26-4C-26 6-10 8 0 2zM0 2C8-14 26-16 26-4C26 6 10 8 0 2z', { shade: 0 }),
    disc(color, 0, 2, 5.5, 5, { shade: 0, ink: 2.2 }),
  );

/** What a traveller takes along; half a pancake always. */
const luggage: readonly Part[] = [
  all(disc(honey, 26, 46, 15, 15, { shade: 4 }), patch('#9c5c1a', oval(20, 42, 2) + oval(28, 38, 2) + oval(22, 50, 2))),
  tilted(24, 74, 50, solid(teal, 'M66 8L74-2L82 8L80 52H68z', { shade: 4 }), line('#2a1f26', 'M74 2V48', 2)),
  tilted(
    -14,
    48,
    50,
    solid(paper, 'M42 8H56V54H42z', { shade: 4 }),
    solid(red, 'M42 18H56V25H42z', { shade: 0, ink: 2 }),
  ),
  all(solid(iron, 'M60 34C56 20 66 10 80 12C92 14 98 26 92 38z', { shade: 5 }), cord('#4f5a70', 'M92 18L104 10', 5)),
];

/**
 * The travel bundle draws this cloth after the luggage, so things stick out at the top while their
 * lower ends vanish behind it: the honey cake reaches down to y 61, well below the cloth's edge.
 * The luggage is reversed before drawing, which leaves the first item in front of those that
 * larger sizes add.
 */
const bundle = all(
  solid(linen, '14,76 20,54 42,44 70,44 92,54 98,76 88,96 56,99 24,96', {
    shade: 9,
    on: patch(
      '#d8402c',
      [
        [30, 64],
        [50, 74],
        [32, 86],
        [70, 64],
        [84, 76],
        [66, 90],
      ]
        .map(([x, y]) => oval(x, y, 3.6))
        .join(''),
    ),
  }),
  solid(linen, 'M54 50C40 46 32 36 34 26C46 28 54 36 58 48zM58 50C72 46 80 36 78 26C66 28 58 36 54 48z', { shade: 3 }),
  disc(linen, 56, 50, 8, 7, { shade: 3 }),
);

/**
 * The front of the smith's crate. Its upper edge at 56 hides the feet of the stones, which end at
 * 60, and the nails and grain lines are placed to fit this outline, so they have to move with it.
 */
const planks = 'M18 56H94V99H18z';

/**
 * Things given to holding are drawn at full size and shrunk about their lower right: their point
 * (98, 98) always lands on (101, 99), while the scale goes from 0.815 at size 1 to 0.95 at size 4.
 * Their foot should therefore be at y 98, as it is for purse and gourd, so that they keep standing
 * on the same line as they grow.
 */
export const boxes = {
  /** Its coins count themselves. */
  purse: holding(
    all(
      solid(red, 'M40 44C16 58 8 98 32 98H80C104 98 96 58 72 44z', { shade: 10 }),
      solid(red, 'M42 42L30 20L45 26L56 16L67 26L82 20L70 42z', { shade: 4 }),
      cord('#f0c460', 'M40 43Q56 49 72 43', 4),
      coin(56, 72, 14),
    ),
    (x, y) => coin(x, y, 13),
  ),

  spiritGourd: holding(
    all(
      solid(straw, 'M49 8H63V24H49z', { shade: 3 }),
      solid(bottleGourd, 'M48 20H64C78 24 82 44 70 54C92 62 98 90 78 98H34C14 90 20 62 42 54C30 44 34 24 48 20z', {
        shade: 9,
      }),
      cord('#c53a2c', 'M42 54Q56 60 70 54', 4),
      gleam('M28 80Q29 70 38 64', 3),
    ),
    droplet,
  ),

  /** Whoever reads one feels taller. */
  trainingScrolls: grows(sizes, size => {
    // Splits a row of fans into its scale and its turns. Size 3 gives 0.94 and the turns -35, 35
    // and 0.
    const [scale, ...turns] = fans[size - 1];
    // Several scrolls are tied with a bow just above the point where they cross. A single one gets
    // no bow and leans 32 degrees to the right, so it is moved 18 to the left; without that its
    // upper end would reach about x 102 and the picture would look lopsided.
    return size > 1 ? all(...turns.map(turn => roll(turn, scale)), bow(56, 72)) : at(-18, 0, {}, roll(turns[0], scale));
  }),

  /** Heavier than the jade in it. That is the custom. */
  jadeCasket: grows(sizes, size =>
    all(
      ...clusters[size - 1].map(([x, top, half]) => crystal(x, top, half)),
      solid(iron, 'M12 62H100L92 98H20z', { shade: 8 }),
      solid(gold, 'M9 58H103V69H9z', { shade: 3 }),
      solid(gold, 'M48 66H64V82L56 88L48 82z', { shade: 3 }),
      patch('#2a1f26', oval(56, 76, 3, 4)),
    ),
  ),

  /** The recipe hangs out. One can just read "no chillies". */
  pillCase: grows(sizes, size =>
    all(
      heap(size),
      solid(lacquer, 'M12 74H100L92 98H20z', { shade: 6, hem: 'M12 77H100', hemWidth: 6 }),
      solid(paper, 'M26 72H48V99L42 95L35 100L28 95z', { shade: 0, ink: 2.2 }),
      line('#2a1f26', 'M32 80H42M32 87H40', 2.4),
    ),
  ),

  travelBundle: grows(sizes, size => all(...luggage.slice(0, size).reverse(), bundle)),

  /** Fates that were written down wrongly; the office corrects nothing. */
  fateLetter: starred(
    all(
      solid(paper, 'M26 36H86V99H26z', { shade: 6 }),
      solid(red, 'M44 36H68V99H44z', { shade: 0, ink: 2 }),
      solid(ivory, 'M49 44H63V76H49z', { shade: 0, ink: 1.8 }),
      line('#2a1f26', 'M52 49L60 57M60 49L52 57M52 62L60 70M60 62L52 70', 2.4),
      seal(56, 86, 9, iron),
    ),
  ),

  /** Pastry, says the shopkeeper. It is a fate. */
  fateParcel: starred(
    all(
      solid(wrapping, 'M10 62L28 42H84L102 62L94 99H18z', { shade: 8, folds: 'M10 62H102M28 42L40 62M84 42L72 62' }),
      solid(red, 'M40 50H72L76 78H36z', { shade: 0, ink: 2.2 }),
      cord('#dfa944', 'M56 42V98M14 76H98', 3),
      bow(56, 74, straw),
    ),
  ),

  /** Shaken three times. What falls out does not count. */
  fateTube: starred(
    all(
      solid(leaf, 'M34 42H78V94Q56 104 34 94z', { shade: 8 }),
      line('#2f6a38', 'M34 62Q56 72 78 62M34 66Q56 76 78 66', 2.2),
      disc(leaf, 56, 42, 23, 8, { shade: 0 }),
      patch('#1e3d28', oval(56, 42, 17, 5)),
      line('#2a1f26', 'M22 52Q16 64 22 76M90 52Q96 64 90 76', 7),
      line('#ffffff', 'M22 52Q16 64 22 76M90 52Q96 64 90 76', 3.4),
      at(24, 89, { turn: -14 }, solid(ivory, 'M-10-10H10V10H-10z', { shade: 3 }), patch('#d2302a', oval(0, 0, 3.6))),
    ),
  ),

  /** What every lamp keeper leaves to the next, with a note on top. */
  keepersPack: all(
    cord('#7d4a2a', 'M42 40V98M96 40V98', 5),
    solid(straw, 'M44 42H94V92H44z', { shade: 8, folds: 'M44 56H94M44 68H94M44 80H94M58 44V92M70 44V92M82 44V92' }),
    solid(leaf, 'M8 42C14 16 46 4 72 8C92 12 102 28 104 44Q56 24 8 42z', {
      shade: 5,
      folds: 'M24 34Q40 16 66 14M50 28Q62 18 78 18',
    }),
    cord('#7d4a2a', 'M25 36V54', 2.6),
    disc(red, 25, 72, 15, 16, { shade: 4 }),
    line('#ffd27a', 'M25 58V86M17 60Q13 72 17 84M33 60Q37 72 33 84', 2),
    solid(gold, 'M18 53H32V59H18zM18 85H32V91H18z', { shade: 0, ink: 2 }),
    solid(paper, 'M58 48H82V74H58z', { shade: 0, ink: 2.2 }),
    line('#c53a2c', 'M70 60C62 50 60 64 70 60C80 50 80 64 70 60L64 70M70 60L76 70', 2.4),
  ),

  /** The smith is no talker. He has packed stones. */
  smithsGift: all(
    solid(stone, 'M12 60L16 36L30 28L44 38L48 60z', { shade: 5 }),
    solid(stone, 'M64 60L68 32L88 26L102 44L100 60z', { shade: 5 }),
    solid(iron, 'M34 60L36 26L50 10L70 18L78 40L74 60z', { shade: 6, folds: 'M50 12L56 30L76 40M56 30L42 50' }),
    solid(wood, planks, { shade: 7, folds: 'M18 70H94M18 85H94' }),
    solid(red, 'M50 56H62V99H50z', { shade: 0, ink: 2.2 }),
    patch('#f0c460', oval(24, 63, 2.2) + oval(88, 63, 2.2) + oval(24, 92, 2.2) + oval(88, 92, 2.2)),
    bow(56, 54),
  ),

  /** A trifle, says the teacher: a feather. What weighs lies below. */
  teachersGift: all(
    solid(iron, 'M12 80H100V98H12z', { shade: 4 }),
    gleam('M18 85H60', 2.4),
    solid(red, 'M24 46H88V80H24z', { shade: 7 }),
    solid(paper, 'M50 46H62V80H50z', { shade: 0, ink: 2.2 }),
    solid(ivory, 'M62 46C30 46 14 30 12 6C22 10 24 12 28 10C34 14 36 16 42 16C54 22 62 32 62 46z', { shade: 5 }),
    line('#2a1f26', 'M72 50Q40 42 18 14M30 26L30 16M42 35L44 22M28 36L20 28', 2),
  ),

  /** Pages of all nine books. They are counted. */
  pageChest: all(
    tilted(-20, 34, 60, solid(night, 'M20 22H48V66H20z', { shade: 4 }), spark(32, 36, 8), spark(42, 48, 5)),
    tilted(22, 80, 60, solid(night, 'M66 22H94V66H66z', { shade: 4 }), spark(82, 36, 8), spark(74, 48, 5)),
    solid(night, 'M40 8H64L74 18V66H40z', { shade: 4 }),
    line('#ffe08a', 'M50 24L62 32L54 44', 2.2),
    spark(50, 23, 7),
    spark(62, 32, 7),
    spark(54, 45, 7),
    solid(wood, 'M12 58H100V98H12z', { shade: 8, hem: true, hemWidth: 7 }),
    solid(gold, 'M46 58H66V76L56 84L46 76z', { shade: 3 }),
    patch('#2a1f26', oval(56, 69, 3.4, 4.6)),
  ),

  /** Two things from the left or the right. With three he could not walk. */
  pedlarsPole: all(
    line('#2a1f26', 'M26 30L14 66M26 30L42 66M86 30L70 66M86 30L98 66', 2.4),
    cord('#a5713c', 'M6 38Q56 4 106 38', 6),
    cord('#a5713c', 'M28 68V52', 3),
    solid(red, 'M28 50L16 50L16 38zM28 50L40 50L40 62z', { shade: 0, ink: 2 }),
    solid(teal, 'M28 50L28 38L40 38zM28 50L28 62L16 62z', { shade: 0, ink: 2 }),
    disc(honey, 76, 60, 8),
    disc(red, 92, 60, 8),
    disc(honey, 84, 50, 8),
    solid(straw, 'M8 64H48L43 96H13z', { shade: 6, folds: 'M10 74H46M12 85H44M20 64L22 96M36 64L34 96' }),
    solid(straw, 'M64 64H104L99 96H69z', { shade: 6, folds: 'M66 74H102M68 85H100M76 64L78 96M92 64L90 96' }),
  ),

  /** Four compartments, one for each school. The walls came later, and everybody knows why. */
  incenseCase: all(
    ...[
      [24, 26, '#c8442f'],
      [45, 14, '#f0c460'],
      [67, 20, '#5fb0de'],
      [88, 32, '#4a4660'],
    ].map(([x, top, color]) =>
      all(cord(`${color}`, `M${x} 70V${top}`, 7), patch('#ffdf8a', oval(Number(x), Number(top) + 1, 3.6))),
    ),
    solid(lacquer, 'M10 58H102V98H10z', { shade: 7, hem: true, hemWidth: 6 }),
    line('#2a1f26', 'M34.500 60V96M56 60V96M77.500 60V96', 7),
    line('#e9bf5e', 'M34.500 60V96M56 60V96M77.500 60V96', 3),
    solid(steel, 'M17 78L22 70H27L31 78L27 86H21z', { shade: 0, ink: 1.8 }),
    solid(gold, oval(45, 78, 7), { shade: 0, ink: 1.8 }),
    solid(ivory, 'M60 82C58 76 64 74 66 76C68 70 76 74 74 82z', { shade: 0, ink: 1.8 }),
    solid(paper, 'M83 70H96V86H83z', { shade: 0, ink: 1.8 }),
  ),

  /** Stands open. */
  treasureChest: all(
    solid(wood, 'M10 54L18 24Q56 8 94 24L102 54z', { shade: 0, hem: 'M10 54L18 24Q56 8 94 24L102 54', hemWidth: 9 }),
    patch('#2c1610', 'M20 54L26 32Q56 20 86 32L92 54z'),
    coin(34, 50, 12),
    coin(78, 50, 12),
    coin(56, 44, 15),
    solid(wood, 'M10 56H102V98H10z', { shade: 8, hem: true, hemWidth: 7 }),
    solid(gold, 'M46 56H66V74L56 82L46 74z', { shade: 3 }),
    patch('#2a1f26', oval(56, 67, 3.4, 4.6)),
  ),

  gift: all(
    solid(ivory, 'M18 52H94V98H18z', { shade: 8 }),
    solid(ivory, 'M12 38H100V56H12z', { shade: 5 }),
    solid(red, 'M48 38H64V98H48z', { shade: 0, ink: 2.2 }),
    at(56, 34, { scale: 1.35 }, bow(0, 0)),
  ),
} satisfies Things;
