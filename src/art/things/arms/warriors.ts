import { all, at, cord, line, type Part, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import { cloud, disc, gleam, gold, ivory, littleFace, red, solid, steel, stone, straw, type Things } from '../parts';

// Weapons that belong to one hero each: those of the school of war.

const timber = shades(0xe8bc88, 0xa9713f, 0x603a20);
const silk = shades(0xc4e2ff, 0x5a94d0, 0x274e88);

/** Two of the six of a flake. */
const SNOW_ARMS = 'M0-12V12M-4-12L0-8L4-12M-4 12L0 8L4 12';

/** Its hilt is at (0, 0), its tip above. */
const sabre: Part = all(
  solid(steel, 'M-7-6C-9-34-6-56 8-82C14-54 11-28 7-6z', { shade: 4 }),
  line('#6d80a0', 'M0-14Q5-22 1-30T4-46T6-60', 2.2),
  solid(silk, 'M-4 0H4V24H-4z', { shade: 2 }),
  disc(gold, 0, -2, 13, 5),
  disc(gold, 0, 26, 5),
);

const beater = (x: number, from: number, face: Part): Part =>
  all(
    cord('#b97a48', `M${from} 74L${x} 26`, 5),
    disc(ivory, x, 24, 16),
    line('#c53a2c', `M${x - 13} 31Q${x} 40 ${x + 13} 31`, 4),
    face,
  );

export const warriors = {
  /** An axe made into a sword. It still leans towards the wood. */
  choppingSword: all(
    solid(timber, 'M20 76H94Q102 90 94 104H20z', { shade: 6, folds: 'M40 84H72M54 94H86' }),
    disc(straw, 20, 90, 10, 14, { shade: 0 }),
    line('#8c6128', oval(20, 90, 5, 8), 2),
    at(
      60,
      84,
      { turn: 12 },
      solid(steel, 'M-9 0V-10C-18-8-26-2-30 2C-34-14-34-30-30-44C-26-40-18-36-9-34V-48H11V0z', {
        shade: 6,
        shine: 'M-33-44H-24V4H-33z',
      }),
      solid(gold, 'M-17-56H19V-46H-17z', { shade: 3 }),
      solid(red, 'M-4-74H6V-56H-4z', { shade: 2 }),
      disc(gold, 1, -78, 6),
    ),
  ),

  /** A notch for each day that it held the gate. */
  tallyHalberd: at(
    58,
    60,
    { turn: 40 },
    solid(timber, 'M-6-26H6V56H-6z', { shade: 3 }),
    line('#fff0c8', 'M-4-2H4M-4 4H4M-4 10H4M-4 22H4M-4 28H4M-4 34H4M-4 46H4', 2),
    solid(steel, 'M-5-24C-26-18-42-34-40-58C-30-46-18-42-5-42z', { shade: 5 }),
    solid(steel, 'M5-40C14-42 22-38 26-28C20-28 14-26 5-24z', { shade: 2 }),
    solid(steel, 'M-7-42L0-72L7-42z', { shade: 3 }),
    solid(red, 'M-7-26H7L12-4L4-8L0-1L-5-8L-12-4z', { shade: 3 }),
  ),

  /** Half a poem on either. */
  unevenSabres: all(
    at(84, 84, { turn: -47, scale: 0.86 }, sabre),
    at(26, 84, { turn: 40, scale: 1.08 }, sabre),
    ...[0, 60, 120].map(turn => at(56, 94, { turn, scale: 0.9 }, cord('#bfe8ff', SNOW_ARMS, 1.6))),
  ),

  /** Two drumsticks. Only he can sleep on them. */
  nappingDrumsticks: all(
    solid(silk, 'M8 72Q6 60 20 64Q56 58 92 64Q106 60 104 72L106 94Q104 106 92 101Q56 107 20 101Q8 106 6 94z', {
      shade: 7,
      folds: 'M38 76Q56 84 74 76',
    }),
    beater(86, 34, all()),
    beater(26, 78, littleFace(26, 21, 0.7, true)),
  ),

  /** The thickest of a set. It has sewn half a city wall. */
  wallNeedle: all(
    solid(stone, 'M6 64H92V104H6z', { shade: 6 }),
    line('#6a6258', 'M6 77H92M6 90H92M28 64V77M58 64V77M42 77V90M74 77V90M22 90V104M56 90V104', 2),
    line('#2a1f26', 'M52 64L44 74L54 84L46 94L52 104', 3.4),
    line('#d2302a', 'M38 70L60 74M40 82L62 84M38 94L60 97', 3.4),
    at(
      62,
      52,
      { turn: 42 },
      solid(steel, 'M-5 6L-6-34C-6-50 6-50 6-34L5 6L0 28z', { shade: 4 }),
      patch('#2a1f26', oval(0, -35, 2.4, 6)),
    ),
    cord('#d2302a', 'M86 26Q60 2 34 16T14 44', 3),
  ),

  /** At every shot somebody over there asks who beats cotton. */
  cottonBow: all(
    cord('#a9713f', 'M34 10Q50 20 72 26Q98 38 98 56Q98 74 72 86Q50 92 34 102', 8),
    cord('#fff8e8', 'M34 10L28 56L34 102', 2),
    cord('#c53a2c', 'M97 46V66', 11),
    cloud(34, 74, 1.05),
    cloud(16, 30, 0.5),
    gleam('M48 20Q62 26 74 31', 2.4),
  ),
} satisfies Things;
