/*
 * Paints a hall seen from its porch, in a morning and an evening colouring, with a bronze cauldron
 * full of umbrellas inside. One function draws sky, distant roofs and floor, then whatever the
 * caller puts inside, and the two columns last, so that they stand in front of everything.
 */
import { fade, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, type Shades, shades } from '../theme';

/**
 * `satisfies` checks each entry against this type yet keeps the keys, so `greatHall` accepts just
 * the names listed in `halls`.
 */
interface Hall {
  readonly sky: readonly number[];
  readonly lacquer: Shades;
  readonly floor: readonly number[];
  /**
   * Has to be `#` and six hex digits: the roofs use the text, but the ridge gets the number parsed
   * from it after the first character is cut off.
   */
  readonly far: string;
}

/** A guild has its breakfast, a league its supper. */
const halls = {
  guild: {
    sky: [0xffd894, 0xffecc0, 0xfff8e0],
    lacquer: shades(0xf08c68, 0xb8382f, 0x641c28),
    floor: [0xe8a078, 0x7c3a3c, 0x54262f, 0x3c1c2a, 0x341824],
    far: '#d8a47c',
  },
  league: {
    sky: [0x2c3c84, 0x6c78b8, 0xd8b0b8],
    lacquer: shades(0x8ca8e8, 0x3c549c, 0x1c2858),
    floor: [0x8c94c4, 0x404c80, 0x2c3464, 0x1e2448, 0x181c3c],
    far: '#4c5c9c',
  },
} satisfies Record<string, Hall>;

const bronze = shades(0xc8e8b8, 0x5c9478, 0x1f4c50);
const oils: readonly Shades[] = [
  shades(0xf8a888, 0xd04c3c, 0x802430),
  shades(0xfff0b0, 0xe8b44c, 0x98642c),
  shades(0xb0e0f0, 0x4890b8, 0x1f4c74),
  shades(0xe0c0f0, 0x9460b4, 0x4c2c6c),
];

/** Rolled up, with its handle above. */
const umbrella = (x: number, top: number, turn: number, oil: number): Part =>
  at(
    x,
    top,
    { turn },
    cord('#a8683c', 'M0 60V10C0-8 18-8 18 6', 6),
    form(oils[oil], '-4,26! 4,26! 13,60 15,110! -15,110! -13,60', {
      shade: 0,
      ink: 2.4,
      folds: 'M-4 34L-7 104M4 34L7 104',
    }),
  );

/** A treasure of the house for nine hundred years, and handy when it rains. */
const cauldron: Part = at(
  334,
  164,
  {},
  umbrella(-54, -74, -16, 0),
  umbrella(-26, -82, -6, 1),
  umbrella(6, -78, 4, 2),
  umbrella(34, -84, 12, 3),
  umbrella(62, -68, 22, 0),
  form(bronze, '-88,0! -92,40 -66,86 0,100 66,86 92,40 88,0!', {
    shade: 18,
    ink: 3,
    hem: 'M-92 26C-40 40 40 40 92 26',
    hemWidth: 5,
  }),
  form(bronze, 'M-98-8H98V6H-98z', { shade: 0, ink: 3 }),
  form(bronze, '-88,10! -116,8 -116,40 -90,42! -92,34! -106,32 -106,18 -88,18!', { shade: 0 }),
  form(bronze, '88,10! 116,8 116,40 90,42! 92,34! 106,32 106,18 88,18!', { shade: 0 }),
  form(bronze, 'M-60 84L-70 130H-46L-38 94zM60 84L70 130H46L38 94z', { shade: 0, ink: 3 }),
);

/**
 * `x` is the middle of the shaft. The two columns stand at 62 and 658, which add up to 720, so
 * they mirror each other across the picture.
 */
const column = (x: number, lacquer: Shades): Part =>
  all(
    form(lacquer, `M${x - 26} 0H${x + 26}V1386H${x - 26}z`, { shade: 20, ink: 3 }),
    form(gold, `M${x - 32} 128H${x + 32}V140H${x - 32}z`, { shade: 0, ink: 2.4 }),
  );

const porch = ({ sky, lacquer, floor, far }: Hall, ...inside: readonly Part[]): Part =>
  all(
    fade('sky', sky, 'M0 0H720V240H0z'),
    shine('early', 0xffffff, 200, 170, 260, 110, 0.7),
    ridge(Number.parseInt(far.slice(1), 16), '-20,190! 100,160 220,184 360,150 500,180 640,156 740,180!', 0.5, 240),
    patch(far, 'M470 240V176H620V240zM452 180L486 146H604L638 180zM566 150V118H588V150z'),
    line('#ffffff', 'M576 114C560 104 592 98 578 86C566 76 596 70 584 58M588 112C610 104 596 92 616 86', 7, 0.8),
    fade('floor', floor, 'M0 228H720V1386H0z'),
    line(
      '#ffffff',
      each(4, index => `M0 ${250 + index * index * 26}H720`),
      2.4,
      0.16,
    ),
    ...inside,
    column(62, lacquer),
    column(658, lacquer),
  );

/**
 * The cauldron's feet end at 164 + 130 = 294, within the shadow centred on 292; keep them
 * together, as both exports use this group.
 */
const standing = all(patch('#2a1f26', oval(334, 292, 120, 14), 0.3), cauldron);

/**
 * The beam follows the cauldron because it has to hide the upper ends of the umbrella handles,
 * which rise above its lower edge at 104.
 */
export const guildPorch: Part = porch(
  halls.guild,
  standing,
  form(halls.guild.lacquer, 'M-10 0H730V104H-10z', { shade: 0, ink: 3 }),
);

/** Where cards leave only the top free: the cauldron stands far back, so that it is fully visible. */
export const greatHall = (of: keyof typeof halls): Part => porch(halls[of], at(296, 66, { scale: 0.4 }, standing));
