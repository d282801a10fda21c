/*
 * Builds the pictures of talismans, letters, cards and notes on the 112 x 112 tile. Most of them
 * are fixed stacks of shapes, put together when the module loads, with later shapes lying over
 * earlier ones. `recommendation` is the exception: it is a `Growing`, and its picture is made by
 * `portrait` when a grade is asked for, so code that walks through `papers` must be ready for both
 * forms. Shapes that appear twice, the card and the voucher, are made once above and placed by the
 * entries that use them.
 */
import { all, at, cord, line, type Part, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import {
  coin,
  crimson,
  disc,
  flame,
  gleam,
  gold,
  grows,
  hourglass,
  iron,
  ivory,
  jade,
  paper,
  red,
  seal,
  skin,
  solid,
  star,
  steel,
  straw,
  type Things,
  wood,
} from './parts';

// Talismans, letters and notes.

const yellow = shades(0xfff8c4, 0xf9d966, 0xd09a2c);
/**
 * Covers the bookmark's coat, the practice notes and the wine ledger. The kite's blue marks are a
 * `patch`, which takes one plain colour, so they repeat the middle shade as '#3f6ea4' by hand. A
 * change to that shade here does not reach the kite; both places have to be changed if the blues
 * are to stay alike.
 */
const navy = shades(0x8fb4dc, 0x3f6ea4, 0x1d3b66);

/** A hanging scroll for the portrait of whoever will be recommended. */
const portrait = (isGilded: boolean): Part =>
  all(
    cord('#c53a2c', 'M36 28L56 10L76 28', 3),
    solid(isGilded ? jade : paper, 'M28 28H84V92H28z', isGilded ? { hem: 'M28 28V92M84 28V92', hemWidth: 12 } : {}),
    solid(ivory, 'M38 38H74V82H38z', { shade: 0, ink: 2 }),
    patch('#b9b2c4', `${oval(56, 53, 9, 10)}M40 82C40 71 47 67 56 67S72 71 72 82z`),
    ...[28, 92].map(y =>
      all(
        solid(wood, `M20 ${y - 5}H92V${y + 5}H20z`, { shade: 3 }),
        disc(isGilded ? gold : iron, 18, y, isGilded ? 7 : 5),
        disc(isGilded ? gold : iron, 94, y, isGilded ? 7 : 5),
      ),
    ),
    isGilded ? all(star(56, 15, 14), star(29, 17, 10), star(83, 17, 10)) : all(),
  );

/**
 * A playing-card shape whose middle sits at (x, 58). `on` is drawn in the card's own coordinates,
 * with (0, 0) in the middle, and turns along with it; coming last, it lies on top. The red card is
 * 44 by 76 and the ivory field 26 by 52, which leaves a border of 9 at the sides and 12 above and
 * below. Nothing here trims `on` to the card: the sword of `twoCallers` starts at -50 and so
 * sticks out 12 beyond the upper edge at -38.
 */
const card = (turn: number, x: number, on: Part): Part =>
  at(
    x,
    58,
    { turn },
    solid(red, 'M-22-38H22V38H-22z', { hem: true, hemWidth: 6 }),
    solid(ivory, 'M-13-26H13V26H-13z', { shade: 0, ink: 2 }),
    on,
  );

/**
 * An outline of 88 by 44 with its middle at (56, 58) and a round notch in each short side. The
 * notches run from y 50 to 66, a distance of 16, which is exactly twice the radius of 8, so each
 * arc is a half circle. A longer gap would make SVG enlarge the radius, and a shorter one would
 * flatten the notch. The sweep flag 0 bends both arcs inwards, to x 92 on the right and x 20 on
 * the left; with 1 they would become bulges.
 */
const ticket = 'M12 36H100V50A8 8 0 0 0 100 66V80H12V66A8 8 0 0 0 12 50z';
/**
 * Shared by two entries, which only place it differently: `voucher` tilts it by -10,
 * `briefVoucher` by 8 and then moves it down by 14 to make room for the hourglass. A change here
 * shows in both. Inside `papers` the bare name still means this constant, since a key of an object
 * literal is not a variable. The coin of size 15 is scaled by 0.75 and draws its outline 52 / 15
 * wide, so the line ends up 2.6 wide, the same as the default in `solid`.
 */
const voucher = all(
  solid(jade, ticket, { hem: true, hemWidth: 6, shade: 5 }),
  line('#e9fff2', 'M72 42V74', 2.6),
  line('#e9fff2', 'M80 50H92M80 58H92M80 66H92', 2.4),
  coin(44, 58, 15),
);

/**
 * The sticks of `fortuneSticks` are rows of turn, x and top, each tilted about (x, 70). They come
 * before the wooden cup, which hides their feet at y 60, and the upright one is last and so in
 * front. `recommendation` has two grades: 1 calls `portrait(false)`, paper with iron knobs of 5,
 * and 2 calls `portrait(true)`, jade with gold knobs of 7 and three stars. Outlined strokes are
 * the same line drawn twice, the dark one wider: 8 under 4 leaves an edge of 2 on both sides, so
 * the two paths must stay nearly alike.
 */
export const papers = {
  /** It opens one eye, no wider than a crack. */
  heavenTalisman: tilted(
    -8,
    56,
    56,
    flame(44, 92, 15),
    flame(66, 90, 18),
    solid(yellow, 'M34 10H78V84L70 80L62 88L54 80L46 88L34 82z', { shade: 6 }),
    solid(red, 'M34 10H78V22H34z', { shade: 0 }),
    line('#c53a2c', 'M56 24V32M42 30L46 36M70 30L66 36', 3),
    solid(ivory, 'M38 47Q56 34 74 47Q56 60 38 47z', { shade: 0 }),
    patch('#2a1f26', oval(56, 47, 4, 7)),
    line('#c53a2c', 'M44 64H68L46 72H66', 3),
  ),

  /** Flies out and comes back with somebody's troubles. */
  errandKite: all(
    cord('#f0705a', 'M66 62C70 82 46 80 40 92C38 98 30 98 26 94', 2.6),
    at(
      54,
      46,
      { turn: -32 },
      solid(
        crimson,
        'M0-38C9-38 12-30 10-22C26-34 46-30 56-10C40-14 24-8 13 6L28 46L4 26H-4L-28 46L-13 6C-24-8-40-14-56-10C-46-30-26-34-10-22C-12-30-9-38 0-38z',
        {
          shade: 5,
        },
      ),
      patch('#fff8e6', 'M0-14C10-14 10 8 0 16C-10 8-10-14 0-14z'),
      patch('#3f6ea4', `${oval(0, -2, 5, 6)}M22-20L40-16L28-8zM-22-20L-40-16L-28-8z`),
      patch('#fff8e6', oval(-4, -29, 2.6) + oval(4, -29, 2.6)),
    ),
  ),

  /** Eighteen, and none of them a bad one: somebody else has drawn those. */
  fortuneSticks: all(
    ...[
      [-24, 46, 30],
      [-11, 50, 22],
      [24, 66, 30],
      [12, 62, 20],
      [0, 56, 2],
    ].map(([turn, x, top]) =>
      tilted(
        turn,
        x,
        70,
        solid(paper, `M${x - 4} 60V${top + 4}Q${x} ${top - 2} ${x + 4} ${top + 4}V60z`, { shade: 0, ink: 2.2 }),
        line('#c53a2c', `M${x} ${top + 5}V${top + 12}`, 4),
      ),
    ),
    solid(wood, 'M30 50Q56 60 82 50V94Q56 104 30 94z', { shade: 9 }),
    line('#2a1f26', 'M30 58Q56 68 82 58M30 88Q56 98 82 88', 8),
    line('#e9bf5e', 'M31 58Q56 68 81 58M31 88Q56 98 81 88', 4),
    solid(red, 'M56 66L64 77L56 88L48 77z', { shade: 0, ink: 2 }),
  ),

  /** Was once somebody who queued for a book. He is asleep. */
  sleepyBookmark: tilted(
    9,
    56,
    56,
    cord('#c53a2c', 'M56 16Q40-2 28 14V26', 3),
    solid(red, 'M23 26H33L36 50L28 46L20 50z', { shade: 0, ink: 2.2 }),
    solid(paper, 'M34 52Q56 44 78 52V102L56 90L34 102z', { shade: 6 }),
    solid(navy, 'M34 52Q46 47 56 60Q66 47 78 52V78H34z', { shade: 5 }),
    line('#fff8e6', 'M56 60V78', 2.4),
    disc(paper, 56, 36, 20, 18, { shade: 4 }),
    solid(iron, 'M34 32C34 14 46 10 56 10S78 14 78 32Q56 20 34 32z', { shade: 0 }),
    line('#2a1f26', 'M43 38Q47 42 51 38M60 38Q64 42 68 38M53 46H58', 2.4),
    disc(shades(0xffffff, 0xd6f0ff, 0x8cc4e4), 80, 34, 9, 10, { shade: 0, ink: 2 }),
    gleam('M76 33Q76 29 80 28', 2),
  ),

  /** Open it before witnesses, it says. Inside is nobody yet. */
  ghostValleyCard: tilted(
    -6,
    56,
    56,
    solid(straw, 'M16 50L56 12L96 50z', { shade: 0 }),
    solid(shades(0x6a5a8c, 0x35284f, 0x1c1430), 'M16 50H96V76H16z', { shade: 0 }),
    patch('#c9ffe8', oval(46, 58, 5, 6.5) + oval(66, 58, 5, 6.5)),
    patch('#2a1f26', oval(45, 59, 2.2, 3) + oval(65, 59, 2.2, 3)),
    solid(straw, 'M16 50L56 80L96 50V98H16z', { shade: 6 }),
    line('#8c6128', 'M18 96L46 74M94 96L66 74', 2.4),
  ),

  /** The ink takes three days to dry; until then any name will do. */
  renameCard: all(
    solid(paper, 'M10 36L50 26V90L10 98z', { shade: 0 }),
    solid(paper, 'M50 26L94 38V98L50 90z', { shade: 7 }),
    line('#6a6258', 'M22 48L38 44M24 60L36 57M22 72L38 69M30 46V82', 4),
    line('#c53a2c', 'M16 82L44 44', 5),
    patch('#2a1f26', 'M60 52L80 57V64L74 62V78C74 84 68 84 68 78V61L60 59z'),
    patch('#2a1f26', oval(71, 88, 3.4, 4.6)),
    at(
      80,
      40,
      { turn: 36 },
      solid(wood, 'M-4-40H4V-6H-4z', { shade: 2 }),
      solid(gold, 'M-6-8H6V-2H-6z', { shade: 0, ink: 2 }),
      solid(iron, 'M-6-2H6C8 8 2 12 0 20C-2 12-8 8-6-2z', { shade: 0 }),
    ),
  ),

  /** "It hurts here", says every margin. */
  practiceNotes: all(
    solid(navy, 'M8 34Q34 26 56 36Q78 26 104 34V98Q78 90 56 99Q34 90 8 98z', { shade: 0 }),
    solid(paper, 'M14 28Q38 20 56 32V92Q38 82 14 90z', { shade: 0 }),
    solid(paper, 'M98 28Q74 20 56 32V92Q74 82 98 90z', { shade: 6 }),
    patch('#2a1f26', `${oval(34, 42, 6.4)}M34 50C42 50 44 58 43 66L50 74Q34 80 18 74L25 66C24 58 26 50 34 50z`),
    patch('#d8402c', 'M40 52L44 58L50 56L48 62L54 65L47 67L47 74L42 69L36 72L38 66L32 63L39 61z'),
    line('#8a7a68', 'M66 42Q76 38 88 40M66 52Q76 48 88 50M66 74Q76 70 82 71', 3),
    line('#d8402c', 'M68 64L72 58L76 64L80 58L84 64L88 58', 3),
  ),

  /** One list, one portion. It says so at the very bottom. */
  allowanceList: all(
    solid(paper, 'M26 18H84V84C84 94 78 98 70 98H20C28 96 26 90 26 84z', { shade: 7 }),
    solid(straw, 'M20 98C10 98 10 86 20 86H66C60 90 62 98 70 98z', { shade: 0 }),
    solid(wood, 'M18 10H92V22H18z', { shade: 3 }),
    disc(gold, 18, 16, 6),
    disc(gold, 93, 16, 6),
    disc(shades(0xfff0e0, 0xff9f8a, 0xd8506a), 40, 36, 7, 7, { ink: 2, shade: 0 }),
    coin(40, 54, 7.5),
    disc(jade, 40, 72, 7, 6, { ink: 2, shade: 0 }),
    line('#8a7a68', 'M54 36H68M54 54H68M54 72H68', 3),
    line('#d8402c', 'M72 35L75 39L80 30M72 53L75 57L80 48', 3),
  ),

  /** The third volume. The writing floats, and the jug is the reason. */
  wineLedger: all(
    tilted(
      10,
      64,
      54,
      solid(paper, 'M42 20H98V92H42z', { shade: 0 }),
      solid(navy, 'M36 14H92V86H36z', { shade: 7 }),
      line('#fff6d8', 'M82 15V85M82 28H92M82 44H92M82 60H92M82 74H92', 2.2),
      solid(ivory, 'M48 22H72V54H48z', { shade: 0, ink: 2 }),
      line('#2a1f26', 'M54 28V40Q58 46 54 50M62 28Q68 32 62 36T66 44T60 50', 2.6),
    ),
    solid(wood, 'M22 56H44L42 64C56 70 58 90 50 99H16C8 90 10 70 24 64z', { shade: 7 }),
    solid(red, 'M18 58Q20 44 33 42Q46 44 48 58Q40 54 33 60Q26 54 18 58z', { shade: 3 }),
    solid(ivory, 'M33 72L43 82L33 92L23 82z', { shade: 0, ink: 2 }),
  ),

  /** One wonder, one line. */
  travelNotes: all(
    solid(paper, 'M10 36L32 24L56 36L80 24L102 36V92L80 80L56 92L32 80L10 92z', { shade: 0 }),
    patch('#6a4a2a', 'M32 24L56 36V92L32 80zM80 24L102 36V92L80 80z', 0.2),
    line('#2a1f26', 'M32 24V80M56 36V92M80 24V80', 2),
    solid(jade, 'M62 50L72 34L80 46L86 40L96 56L80 46z', { shade: 0, ink: 2 }),
    line('#4f9cc4', 'M16 50Q22 44 28 48T44 52', 3.4),
    patch('#7d4a2a', oval(22, 74, 3.4, 4.6) + oval(32, 66, 3.4, 4.6) + oval(44, 70, 3.4, 4.6) + oval(54, 62, 3.4, 4.6)),
    line('#d8402c', 'M66 60L78 70M78 58L66 72', 5),
  ),

  /** Drawn by: the head. Paid by: the head. It has no hand to hold it. */
  generalsPaySlip: all(
    solid(red, 'M56 18C50 8 58 0 70 2C84 4 92 14 92 26C82 16 68 14 62 22z', { shade: 3 }),
    solid(skin, 'M32 44H80V62Q78 76 56 76T32 62z', { shade: 0 }),
    patch('#2a1f26', `${oval(46, 54, 3, 4)}${oval(66, 54, 3, 4)}M38 46L52 50L51 46L39 42zM74 46L60 50L61 46L73 42z`),
    solid(paper, 'M38 68H74V98L68 95L62 100L56 95L50 100L44 95L38 98z', { shade: 4 }),
    line('#2a1f26', 'M36 66Q46 60 56 64Q66 60 76 66Q66 72 56 68Q46 72 36 66z', 3),
    coin(56, 83, 8),
    solid(iron, 'M24 46C22 26 38 16 56 16S90 26 88 46L92 74L80 70L78 46Q56 34 34 46L32 70L20 74z', {
      shade: 7,
      hem: 'M24 46Q56 24 88 46',
      hemWidth: 6,
    }),
    gleam('M32 36Q36 26 46 22', 3),
  ),

  /** Where the hammer fell too hard, and where not hard enough. */
  forgeNotes: all(
    solid(paper, 'M32 30H96V98H32z', { shade: 0 }),
    solid(wood, 'M26 24H90V92H26z', { shade: 7, hem: true, hemWidth: 5 }),
    solid(steel, 'M50 46L58 52H68L76 46L84 54L80 80H46L42 54z', { shade: 5, ink: 2.2 }),
    line('#2a1f26', 'M62 58L58 66L66 68L62 76', 2.2),
    at(
      38,
      32,
      { turn: -42 },
      solid(straw, 'M-4 4H4V46H-4z', { shade: 2 }),
      solid(iron, 'M-22-12H16L22-6V6H-22z', { shade: 5 }),
      gleam('M-17-7H10', 2.4),
    ),
  ),

  /** Write a name into it, and its owner comes. 1 for somebody good, 2 for somebody better. */
  recommendation: grows(2, grade => portrait(grade > 1)),

  /** A swordsman and a monk. There is one room. */
  twoCallers: all(
    card(
      13,
      74,
      all(
        line('#2a1f26', oval(0, -4, 11, 13), 6.4),
        line('#b9742c', oval(0, -4, 11, 13), 3.4),
        solid(red, 'M-4 9H4L5 24L0 20L-5 24z', { shade: 0, ink: 1.8 }),
      ),
    ),
    card(
      -13,
      38,
      all(
        solid(steel, 'M0-50L6-40V6H-6V-40z', { shade: 3 }),
        solid(gold, 'M-13 6H13V12H-13z', { shade: 0, ink: 2 }),
        solid(wood, 'M-4 12H4V24H-4z', { shade: 0, ink: 2 }),
      ),
    ),
  ),

  /** Worth one yuan. */
  voucher: tilted(-10, 56, 56, voucher),
  /** Worth one yuan as long as the sand runs. */
  briefVoucher: all(at(0, 14, {}, tilted(8, 56, 56, voucher)), hourglass(32, 34, red, -10)),

  /** Somebody has been let in with it before. */
  oldTicket: tilted(
    12,
    56,
    56,
    solid(straw, 'M12 34H70L64 42L72 50L64 58L74 66L66 74L72 82H12V66A8 8 0 0 0 12 50z', { shade: 5 }),
    solid(straw, 'M84 32L102 36L100 80L82 84L76 76L84 66L76 58L84 50L76 42z', { shade: 4 }),
    line('#8c6128', 'M20 40H58M20 76H60', 2.2),
    solid(red, 'M40 46L48 58L40 70L32 58z', { shade: 0, ink: 2 }),
    patch('#3a3048', oval(57, 60, 4)),
  ),

  /** Somebody was waiting at the top of the tower for the post. */
  towerLetter: all(
    solid(ivory, 'M30 10H74L84 20V76H30z', { shade: 5 }),
    solid(paper, 'M74 10V20H84z', { shade: 0, ink: 2 }),
    line('#8a7a68', 'M40 22H64M40 32H74M40 42H60', 3),
    solid(paper, 'M14 46L56 72L98 46V98H14z', { shade: 6 }),
    line('#9a7440', 'M16 96L44 68M96 96L68 68', 2.2),
    seal(56, 72, 11),
  ),
} satisfies Things;
