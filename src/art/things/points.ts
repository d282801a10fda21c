/*
 * Turns a numeric kind into a drawing through one table of Parts and one lookup with a fallback.
 * The Parts are put together once, while the module loads, and nothing is painted until a Part is
 * called with a pen, as drawnFrame does with its frame. The small builders above the table return
 * path text or Parts. Being consts, they have to be declared before the table, because its entries
 * call them on the spot. The drawings share a square about 112 wide with its middle at 56, which
 * is why 56 turns up as the axis of so many shapes and turns.
 */
import { EHeadResType as Kind } from '#enums';
import { all, at, cord, line, type Part, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import {
  both,
  bronze,
  cloud,
  disc,
  flame,
  gleam,
  gold,
  iron,
  ivory,
  jade,
  leaf,
  littleFace,
  paper,
  red,
  rose,
  solid,
  spark,
  star,
  steel,
  stone,
  straw,
  tassel,
  teal,
  wood,
} from './parts';
import { staples } from './staples';

// What else is counted: strength, merits, points and the money of single modes, by its kind.

/** The ring left open round a hole. */
const ring = (x: number, y: number, wide: number, hole: number): string =>
  `${oval(x, y, wide)}M${x - hole} ${y}a${hole} ${hole} 0 1 1 ${2 * hole} 0a${hole} ${hole} 0 1 1 ${-2 * hole} 0z`;

/** A sole that went this way. */
const sole = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn, scale: 1.1 },
    solid(straw, 'M1-32C16-32 18-14 13-2C10 6 13 12 11 20C9 31-8 31-10 20C-11 10-11 6-14-6C-18-20-12-32 1-32z', {
      shade: 4,
    }),
    line('#8c6128', 'M-10-16H12M-9-6H9M-7 14H7', 2.4),
  );

/**
 * Drawn upright first, from the knob at 56,5 down to 56,40, and then turned round that lower end.
 * The pivot and the end of the cord are the same point, so the foot stays put whatever the turn,
 * and only the knob swings. With 38 and -38 the tips land about 22 to either side of the middle,
 * at a height of about 12. The drum skin in the guild entry is listed later and reaches up to y 36
 * in the middle, so it covers the spot at y 40 where the two sticks meet. Move the pivot and that
 * crossing comes into sight.
 */
const stick = (turn: number): Part =>
  tilted(turn, 56, 40, cord('#b97a48', 'M56 4V40', 5), disc(red, 56, 5, 7, 7, { ink: 2.2 }));

/**
 * The shaft runs from y 10 to y 98 and turns round 56,96, just above its foot, so flags with
 * different turns spread from one point like a fan. The hem follows the cloth but leaves out the
 * closing edge at x 58, because that side lies against the shaft. The turn has little room to the
 * right: the far corner 98,26 comes to about x 107 with a turn of 8 and to about 112 with 12,
 * which is the edge of the square. To the left there is more: with -34 the top of the shaft still
 * stands near x 8.
 */
const pennant = (turn: number, cloth: typeof red): Part =>
  tilted(
    turn,
    56,
    96,
    cord('#b97a48', 'M56 10V98', 5),
    solid(cloth, 'M58 13L98 26L84 34L96 46L58 54z', { shade: 5, hem: 'M58 13L98 26L84 34L96 46L58 54', hemWidth: 6 }),
  );

/**
 * Borrowed from the staples and not copied, so a change to that drawing shows here too. It is read
 * while this module loads, which means the staples have to be finished by then; an import that ran
 * in a circle would break it. The entry for the sky book uses the same Part twice, each time
 * shrunk to 0.8 with its own place and turn. That works because a Part is a function of the pen:
 * it can be called as often as wanted, and each call draws afresh.
 */
const page = staples.skyPage;

/**
 * Three pieces whose order counts. The bag starts at y 34 and the gathered cloth above it ends at
 * y 32, which leaves a gap of 2 between them. The golden cord comes last, lies at y 34 and is 5
 * wide, so it covers about 31.5 to 36.5 and closes that gap. Its ends at 40 and 72 reach 2 past
 * the neck on either side, which runs from 42 to 70. Whoever moves the neck or makes the cord
 * thinner has to check that the join stays hidden. This Part stays out of the table, since it
 * belongs to no kind.
 */
const purse = all(
  solid(wood, 'M42 34Q8 56 14 82Q20 100 56 100T98 82Q104 56 70 34z', { shade: 9 }),
  solid(wood, 'M36 12Q46 18 56 12Q66 18 76 12L70 32H42z', { shade: 0 }),
  cord('#f0c460', 'M40 34H72', 5),
);

export const points: Readonly<Record<number, Part>> = {
  /** Lent, given back, forgotten. */
  [Kind.FRIEND_RECRUIT]: all(
    cord('#b97a48', 'M56 50V88Q57 99 67 99Q76 98 75 89', 6),
    solid(red, 'M10 60C14 30 34 14 56 14S98 30 102 60Q90 50 79 59Q68 50 56 59Q44 50 33 59Q22 50 10 60z', { shade: 9 }),
    line('#7e1c1c', 'M56 15Q38 32 33 58M56 15V58M56 15Q74 32 79 58', 2),
    patch('#ffe4ea', 'M56 50C44 42 42 30 49 28C53 27 55 30 56 33C57 30 59 27 63 28C70 30 68 42 56 50z'),
    disc(gold, 56, 12, 4.5, 4.5, { ink: 2 }),
  ),

  /** Incense that asks. */
  [Kind.SELECT_CAMP]: all(
    cord('#ffffff', 'M56 41V37C56 28 71 27 71 17C70 7 50 5 44 14', 6),
    cord('#b97a48', 'M56 54V70', 4),
    disc(red, 56, 50, 5.5, 5.5, { shade: 0 }),
    both(cord('#dfa944', 'M24 70Q10 66 13 56', 5)),
    both(solid(bronze, 'M32 88L28 101H38L42 91z', { shade: 0 })),
    solid(bronze, 'M18 66H94V74H90Q88 95 56 95T22 74H18z', { shade: 9 }),
    gleam('M30 78Q33 86 43 89'),
  ),

  /** Small dots on strips of bamboo. */
  [Kind.VIP_SCORE]: all(
    ...[20, 38, 56, 74].map((x, index) =>
      all(
        solid(straw, `M${x} ${[20, 14, 18, 12][index]}H${x + 17}V${[94, 98, 92, 97][index]}H${x}z`, { shade: 4 }),
        patch('#c53a2c', oval(x + 8.5, [62, 50, 74, 38][index], 5)),
      ),
    ),
    cord('#c53a2c', 'M16 30Q56 34 96 28M16 84Q56 80 96 85', 3),
  ),

  [Kind.FACTION_LING_MU]: all(
    cord('#7cba55', 'M66 46Q68 30 62 18', 4),
    solid(leaf, 'M62 20C46 22 36 14 36 4C50 2 60 8 62 20zM64 26C68 12 82 8 94 12C92 24 78 32 64 26z', { shade: 0 }),
    solid(wood, 'M30 44H90Q101 48 101 69T90 94H30z', { shade: 10 }),
    line('#4a2818', 'M56 56H84M64 82H90', 2.4),
    disc(straw, 31, 69, 17, 25, { shade: 0 }),
    line('#8c6128', `${oval(31, 69, 10, 16)}${oval(31, 69, 4, 7)}`, 2.2),
  ),

  /** The founder denies having had any. */
  [Kind.FACTION_LING_YE]: all(
    cord('#b08a42', 'M40 72L32 99M56 76V100M70 72L80 99', 6),
    cord('#b08a42', 'M76 48Q92 48 89 60Q86 70 74 66', 5),
    both(cord('#b08a42', 'M43 38V22', 4)),
    both(disc(gold, 43, 19, 6, 5, { ink: 2.2 })),
    solid(
      bronze,
      'M9 28C22 26 28 36 38 37H72C82 36 92 28 104 26C100 40 88 48 80 50C79 68 70 78 55 78S32 68 31 51C22 48 12 40 9 28z',
      {
        shade: 8,
      },
    ),
    line('#52c596', 'M31 42Q54 47 80 42', 4),
    solid(jade, 'M15 46C19 54 23 58 23 64A8 8 0 0 1 7 64C7 58 12 54 15 46z', { shade: 3, ink: 2.2 }),
  ),

  /** Written with care: that is the rule. */
  [Kind.BOUNTY_ORDER]: all(
    tilted(-7, 50, 56, solid(paper, 'M18 18H78V96H18z'), solid(red, 'M18 18H34V96H18z', { shade: 0 })),
    line('#8a6a3a', 'M46 38L66 35M48 52L62 50', 3),
    tilted(
      38,
      70,
      54,
      solid(bronze, 'M65-2H75V58H65z', { shade: 3 }),
      solid(ivory, 'M64 58H76L77 72H63z', { shade: 0, ink: 2.2 }),
      solid(iron, 'M63 72H77Q78 86 70 98Q62 86 63 72z', { shade: 0 }),
    ),
  ),

  /** Pinned to the door by the challenger. */
  [Kind.CHALLENGE_RES]: all(
    tilted(9, 56, 60, solid(paper, 'M20 34H92V88H20z', { hem: true, hemColor: '#c53a2c', hemWidth: 9 })),
    solid(steel, 'M50 36H62V66L56 76L50 66z', { shade: 0 }),
    solid(gold, 'M34 28H78V37H34z', { shade: 3 }),
    solid(red, 'M50 10H62V28H50z', { shade: 3 }),
    disc(gold, 56, 8, 7, 7, { ink: 2.2 }),
    line('#8a6a3a', 'M56 78L47 86M56 78L66 84', 2.4),
  ),

  /** At this door nobody looks at faces. */
  [Kind.HONOR_TICKET]: all(
    disc(iron, 56, 11, 8, 8, { shade: 0 }),
    disc(iron, 56, 26, 24, 14, { shade: 0 }),
    solid(leaf, 'M12 100Q12 72 40 70H72Q100 72 100 100z', { shade: 8 }),
    solid(gold, 'M27 22H85V82H27z', { shade: 7 }),
    solid(paper, 'M34 29H78V75H34z', { shade: 0, ink: 2 }),
    star(56, 50, 15, red),
    both(disc(shades(0xfff1e4, 0xfbdcc6, 0xefbfa2), 26, 62, 8, 7, { shade: 0 })),
  ),

  /** Luck, sold by weight. */
  [Kind.FATE]: all(
    cord('#f0c460', 'M40 25V42', 3),
    cord('#b97a48', 'M12 30L100 16', 6),
    cord('#f0c460', 'M88 18V34', 3),
    solid(iron, 'M80 34H96L100 52H76z', { shade: 4 }),
    cloud(48, 94, 1.45, rose),
    line('#d0608a', 'M34 76C34 68 46 68 46 76C46 84 34 82 36 74', 3),
    spark(60, 64, 8, '#fffbe0'),
  ),

  /** Shines, and forgets at midnight. */
  [Kind.DAILY_ACTIVE]: all(
    ...Array.from({ length: 10 }, (_, index) =>
      tilted(index * 36, 56, 56, solid(gold, 'M46 30L56 6L66 30z', { shade: 0 })),
    ),
    disc(shades(0xfff6b0, 0xffc53a, 0xe07a1e), 56, 56, 30),
    littleFace(56, 52, 1.2),
  ),

  /** Remembers until Sunday. */
  [Kind.WEEKLY_ACTIVE]: all(
    solid(shades(0xfffbd8, 0xf6dc8c, 0xb98a3c), 'M66 8A46 46 0 1 0 102 76A40 40 0 0 1 66 8z', { shade: 7 }),
    line('#2a1f26', 'M26 58Q31 62 36 58', 2.6),
    star(84, 32, 14),
    cord('#f0c460', 'M84 46V56', 2),
    disc(red, 84, 60, 5, 5, { shade: 0, ink: 2 }),
  ),

  [Kind.CHUAN_DAO_PING_COIN]: all(
    tassel(56, 76, 28, red),
    cord('#c53a2c', 'M56 4V26', 4),
    solid(jade, ring(56, 50, 32, 11), { shade: 8 }),
    line('#e9fff2', 'M32 46Q35 30 50 26', 3),
    line('#16705a', 'M70 66Q78 60 78 50M36 60Q40 68 48 71', 2.2),
    disc(gold, 56, 12, 6, 6, { ink: 2.2 }),
  ),

  [Kind.XYJ_POWER]: all(
    solid(gold, 'M64 4L20 62H48L34 106L94 42H62L82 4z', { shade: 8 }),
    line('#fffbe0', 'M64 14L36 54', 3),
  ),

  /** Which dynasty is that? */
  [Kind.XYT_COIN]: all(
    solid(bronze, 'M46 6H66V30Q84 26 96 36Q88 60 96 100L74 96Q68 80 56 79T38 96L16 100Q24 60 16 36Q28 26 46 30z', {
      shade: 7,
      hem: true,
      hemColor: '#f4e2a0',
      hemWidth: 9,
    }),
    line('#5f4420', 'M56 38V68M34 46H46M34 58H46M40 46V72M66 46L78 58M78 46L66 58M72 58V72', 3),
    disc(iron, 56, 18, 4.5, 4.5, { shade: 0, ink: 1.8 }),
  ),

  /** Runs over, so somebody holds a bowl below. */
  [Kind.HE_DAO_JING_HUA]: all(
    solid(rose, 'M56 2C62 16 76 26 76 40A20 20 0 0 1 36 40C36 26 50 16 56 2z', { shade: 6 }),
    gleam('M43 42Q43 32 50 24', 3),
    solid(teal, 'M14 64H98Q96 92 70 96V101H42V96Q16 92 14 64z', { shade: 9 }),
    solid(
      rose,
      'M20 66C30 56 40 64 46 56C52 62 62 62 66 56C74 64 84 56 92 66V76Q88 82 85 74Q60 72 34 76Q30 92 26 80z',
      { shade: 0 },
    ),
  ),

  /** A hundred wisps, squeezed into one. They did not want to. */
  [Kind.HE_DAO_JING_YUAN]: all(
    both(solid(rose, 'M34 56L10 32L14 48L6 56L14 66L10 82z', { shade: 0 })),
    disc(rose, 56, 56, 30, 30, { shade: 8 }),
    line('#2a1f26', 'M40 44L51 50M72 44L61 50M48 70Q56 63 64 70', 3),
    patch('#2a1f26', oval(47, 54, 3, 3.6) + oval(65, 54, 3, 3.6)),
    gleam('M31 50Q34 36 46 31', 3),
  ),

  /** The gate that people nod at. */
  [Kind.FACTION_EXP]: all(
    both(solid(red, 'M24 48H34V100H24z', { shade: 4 })),
    both(solid(stone, 'M18 92H40V102H18z', { shade: 3 })),
    solid(red, 'M18 48H94V58H18z', { shade: 3 }),
    solid(gold, 'M42 32H70V52H42z', { shade: 3 }),
    solid(shades(0x8fd0c0, 0x3f8f86, 0x1c4a4c), 'M6 36Q22 32 30 16H82Q90 32 106 36L100 44H12z', { shade: 6 }),
    line('#c8f0e4', 'M38 20L34 34M56 20V32M74 20L78 34', 2.2),
    patch('#c53a2c', oval(56, 45, 4)),
  ),

  /** Shows whom you are waiting for. */
  [Kind.YIN_XIAN_LAMP]: all(
    cord('#b97a48', 'M12 100Q10 22 30 10Q50 2 62 16V28', 6),
    tassel(62, 84, 22, red),
    solid(shades(0xfffbd0, 0xffd866, 0xe88a2a), 'M46 36H78L90 58L78 82H46L34 58z', { shade: 6 }),
    patch('#a85a1e', 'M52 78Q52 64 62 63Q72 64 72 78z'),
    patch('#a85a1e', oval(62, 56, 6)),
    solid(gold, 'M42 28H82V37H42z', { shade: 2 }),
    solid(gold, 'M44 79H80V87H44z', { shade: 2 }),
  ),

  [Kind.SKY_BOOK_REFING]: all(at(-4, 20, { turn: -13, scale: 0.8 }, page), at(38, 10, { turn: 10, scale: 0.8 }, page)),

  /** Knife money. */
  [Kind.LUN_JIAN_COIN]: tilted(
    38,
    56,
    56,
    solid(bronze, ring(56, 102, 14, 6), { shade: 4 }),
    solid(bronze, 'M50 50H63V90H50z', { shade: 4 }),
    solid(bronze, 'M46 54Q52 24 42-2Q66-12 78 2Q76 34 66 54z', { shade: 7 }),
    line('#fff0b8', 'M52 4Q58 26 53 48', 3),
    line('#5f4420', 'M57 60V84', 2.4),
  ),

  /** Counted by footprints. */
  [Kind.PVE_ACTIVE]: all(sole(36, 68, -8), sole(76, 42, 10)),

  /** One for every thing that was none of your business. */
  [Kind.JI_YUAN_ACTIVE]: all(
    tassel(56, 84, 26, red),
    cord('#c53a2c', 'M56 2V16', 4),
    tilted(
      45,
      56,
      50,
      ...[
        [32, 26],
        [80, 26],
        [32, 74],
        [80, 74],
      ].map(([x, y]) => line('#2a1f26', oval(x, y, 8), 9)),
      ...[
        [32, 26],
        [80, 26],
        [32, 74],
        [80, 74],
      ].map(([x, y]) => line('#e05a44', oval(x, y, 8), 4.5)),
      solid(red, 'M32 26H80V74H32z', { shade: 6 }),
      line('#ffc9a8', 'M44 28V72M56 28V72M68 28V72M34 38H78M34 50H78M34 62H78', 2.4),
    ),
    disc(gold, 56, 50, 6, 6, { ink: 2 }),
  ),

  /** Guilds that hold together. */
  [Kind.LEAGUE_ACTIVE]: all(
    ...(
      [
        [36, 42, '#f0c460'],
        [76, 42, '#e05a44'],
        [56, 76, '#52c596'],
      ] as const
    ).map(([x, y, color]) => cord(color, oval(x, y, 20), 9)),
  ),

  /** Loud enough to wake a demon. */
  [Kind.GUILD_ACTIVE]: all(
    stick(-38),
    stick(38),
    solid(red, 'M20 50Q10 74 22 92Q56 108 90 92Q102 74 92 50z', { shade: 9 }),
    disc(ivory, 56, 50, 37, 14, { shade: 0 }),
    ...[24, 40, 56, 72, 88].map((x, index) =>
      disc(gold, x, [64, 69, 71, 69, 64][index], 3.6, 3.6, { shade: 0, ink: 1.8 }),
    ),
  ),

  /** A day at the furnace, and sparks stay on the coat. */
  [Kind.BADGE_POINTS]: all(
    solid(bronze, 'M56 14L94 35V77L56 100L18 77V35z', { shade: 8 }),
    solid(iron, 'M56 25L84 41V71L56 88L28 71V41z', { shade: 0, ink: 2 }),
    flame(56, 58, 21),
    spark(22, 18, 10, '#ffe27a'),
    spark(94, 14, 8, '#ffe27a'),
    spark(100, 96, 7, '#ffe27a'),
  ),

  /** Every step on the field counts, the wrong ones too. */
  [Kind.LEAGUE_MERIT]: all(
    solid(steel, 'M56 8Q76 20 98 18Q102 74 56 104Q10 74 14 18Q36 20 56 8z', { shade: 9, hem: true, hemWidth: 12 }),
    line('#c53a2c', 'M34 36L48 48L38 62L58 74L68 56L60 40', 4),
    line('#c53a2c', 'M68 28L82 42M82 28L68 42', 5),
  ),

  /** Swept floors and carried water. */
  [Kind.GUILD_MERIT]: all(
    tilted(
      28,
      56,
      56,
      cord('#b97a48', 'M74-8V54', 6),
      solid(straw, 'M66 52H82L90 92Q74 98 58 92z', { shade: 5 }),
      line('#8c6128', 'M70 60L66 90M78 60L82 90', 2),
    ),
    cord('#5f6a80', 'M16 60Q36 24 60 60', 4),
    solid(wood, 'M12 58H64L58 100H18z', { shade: 7 }),
    disc(teal, 38, 58, 26, 7, { shade: 0 }),
    line('#dfa944', 'M15 74H61M17 90H59', 4),
  ),

  /** A seal in the palm of a hand. It does not wash off. */
  [Kind.EXORCISM_SEAL]: all(
    solid(
      shades(0xfff1e4, 0xfbd4b4, 0xd9996e),
      'M34 100Q18 84 14 58Q14 48 22 50Q28 54 31 62L28 24Q30 14 38 22L43 46L45 12Q52 2 59 12L60 46L68 18Q76 10 81 20L76 50L84 36Q94 30 95 42Q92 74 78 100z',
      { shade: 7 },
    ),
    line('#c53a2c', `${oval(56, 72, 15)}M48 66H64M48 78H64M56 62V82`, 4),
  ),

  /** Half a tiger, and rust on it. */
  [Kind.RUST_HUNT]: all(
    cord('#8a5a2a', 'M92 56Q108 50 102 32Q98 22 90 28', 7),
    solid(bronze, 'M14 34L18 20L28 26H42L52 18L56 34Q58 42 70 42Q96 42 98 62V94H82L78 80H52L48 94H28V76Q12 70 12 50z', {
      shade: 8,
    }),
    line('#7a3a18', 'M66 46L62 60M78 46L76 62M90 52L88 64', 4),
    patch('#2a1f26', oval(25, 44, 3.4, 4) + oval(42, 44, 3.4, 4)),
    line('#2a1f26', 'M28 57Q34 61 40 57', 2.6),
    patch('#b4522a', oval(60, 72, 7, 5) + oval(90, 84, 5, 6), 0.8),
  ),

  /** One question, one lot. */
  [Kind.FATE_HUNT]: all(
    solid(straw, 'M66 4H82V52H66z', { shade: 3 }),
    solid(red, 'M66 4H82V18H66z', { shade: 0 }),
    tilted(-14, 46, 50, solid(straw, 'M38 22H50V56H38z', { shade: 3 })),
    solid(wood, 'M26 46H90L84 102H32z', { shade: 8 }),
    solid(gold, 'M24 44H92V55H24z', { shade: 2 }),
    line('#ffe08a', 'M50 70Q50 62 58 62T66 70Q66 76 58 78V84M58 92V93', 4.4),
  ),

  /** The words in there mind their manners when they see it. */
  [Kind.BOOK_HUNT]: all(
    cord('#c53a2c', 'M56 36Q26 26 40 10Q56-2 72 10Q86 26 56 36', 4),
    solid(paper, 'M56 42Q36 28 10 36V92Q36 84 56 98z', { shade: 0 }),
    solid(paper, 'M56 42Q76 28 102 36V92Q76 84 56 98z', { shade: 8 }),
    line('#8a6a3a', 'M20 50Q34 46 46 53M20 64Q34 60 46 67M66 53Q78 46 92 50', 3),
    patch('#2a1f26', oval(74, 68, 3, 4) + oval(88, 66, 3, 4)),
    line('#2a1f26', 'M77 78Q82 75 87 77', 2.4),
  ),

  /** Half of the sender is missing. */
  [Kind.SWORD_HUNT]: all(
    solid(stone, 'M10 74L26 60H100L86 74V98H10z', { shade: 0 }),
    solid(shades(0xd8d2c4, 0x9a9284, 0x5e574c), 'M10 74H86V98H10z', { shade: 5 }),
    tilted(
      64,
      56,
      46,
      solid(steel, 'M49-4L54 4L60-6L64 2V64H49z', { shade: 4 }),
      solid(gold, 'M40 62H73V71H40z', { shade: 2 }),
      solid(red, 'M51 71H62V92H51z', { shade: 2 }),
    ),
  ),

  /** The seal paste keeps for three years. So does the boasting. */
  [Kind.LEGEND_MEDAL]: all(
    at(
      78,
      40,
      { turn: 28 },
      solid(gold, 'M-10-36H10V-14H14V8H-14V-14H-10z', { shade: 4 }),
      patch('#c53a2c', 'M-14 2H14V9H-14z'),
    ),
    solid(ivory, 'M12 66H86Q90 96 74 100H24Q8 96 12 66z', { shade: 8 }),
    disc(red, 49, 66, 37, 13, { shade: 0 }),
    line('#ffb29c', 'M24 64Q34 58 48 57', 3),
    line('#3a6aa8', 'M22 86Q30 78 38 86T54 86T70 84', 3),
  ),

  [Kind.GOD_FIGHT_MERIT]: all(
    line('#2a1f26', oval(56, 36, 30), 10),
    line('#ffe08a', oval(56, 36, 30), 5.5),
    both(solid(rose, 'M40 92C16 92 6 76 8 60C26 58 40 70 46 88z', { shade: 0 })),
    both(solid(rose, 'M46 92C28 82 24 60 32 44C48 52 54 70 54 90z', { shade: 0 })),
    solid(rose, 'M56 94C42 82 42 54 56 38C70 54 70 82 56 94z', { shade: 5 }),
    both(solid(leaf, 'M56 100Q30 104 20 92Q40 86 56 94z', { shade: 0 })),
  ),

  /** The names have to be right. */
  [Kind.CHEER_FLAG]: all(pennant(-34, leaf), pennant(8, red)),

  /** Fished out. Nobody knows the year on it. */
  [Kind.RUINS_SILVER]: all(
    cord('#f0c460', 'M74 2V16', 2.4),
    line('#2a1f26', 'M74 18V46Q74 62 60 62Q48 62 48 50', 9),
    line('#cfd9e2', 'M74 18V46Q74 62 60 62Q48 62 48 50', 4.5),
    solid(steel, 'M10 62C20 52 30 60 36 68H74C80 60 92 52 102 62C98 84 84 98 56 98S14 84 10 62z', { shade: 8 }),
    cord('#3f9f6a', 'M24 66Q16 80 26 90M84 70Q94 82 84 92', 4),
    disc(shades(0xffe0d0, 0xf0906a, 0xa8482e), 58, 82, 8, 7, { shade: 0, ink: 2 }),
  ),
};

/** A kind without a drawing is a purse: nobody sees what is in it. */
export const pointsOf = (kind: number): Part => points[kind] ?? purse;
