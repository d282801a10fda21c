import { all, at, cord, line, type Part, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { type Shades, shades } from '../theme';
import {
  azure,
  blush,
  cloud,
  coin,
  crimson,
  disc,
  gleam,
  gold,
  iron,
  ivory,
  jade,
  leaf,
  paper,
  red,
  skin,
  solid,
  steel,
  type Things,
  tassel,
  wood,
} from './parts';

// What is shown at a gate, hung up, or pressed on paper.

const plum = shades(0xb8a4d8, 0x5d4a8c, 0x2c2050);

/** A seal is known by what sits on it; that stands on (0, 0). */
const stamp = (block: Shades, knob: Part): Part =>
  all(
    solid(block, 'M20 66L34 52H98V84L84 98H20z', { shade: 0 }),
    patch('#ffffff', 'M22 66L35 54H95L83 66z', 0.45),
    patch('#2b1f45', 'M84 66L97 53V83L84 96z', 0.3),
    patch('#d8402c', 'M21 89H84L97 76V83L84 97H21z'),
    line('#2a1f26', 'M20 66H84V98M84 66L98 52', 2.2),
    at(60, 62, {}, knob),
  );

const roof = (y: number, half: number): Part =>
  solid(
    gold,
    `M${56 - half} ${y - 3}Q${56 - half * 0.6} ${y - 2} ${56 - half * 0.4} ${y - 10}H${56 + half * 0.4}Q${56 + half * 0.6} ${y - 2} ${56 + half} ${y - 3}L${50 + half} ${y + 4}H${62 - half}z`,
    { shade: 0 },
  );

export const tokens = {
  /** The watchman of the endless tower knows it. */
  towerToken: all(
    cord('#c53a2c', 'M56 16V4', 3),
    tassel(56, 86, 24, jade),
    solid(red, 'M42 24H70V40H42zM35 46H77V64H35zM28 70H84V88H28z', { shade: 4 }),
    roof(24, 26),
    roof(46, 36),
    roof(70, 46),
    patch('#33222b', 'M48 87V81Q56 72 64 81V87z'),
    patch('#ffe08a', 'M44 52H52V59H44zM60 52H68V59H60zM52 29H60V35H52z'),
    disc(gold, 56, 9, 5, 5, { shade: 0 }),
  ),

  /** Three coins for the river. It also argues. */
  ferrySign: all(
    solid(wood, 'M10 12H20V100H10z', { shade: 3 }),
    solid(wood, 'M6 20H100V29H6z', { shade: 3 }),
    line('#2a1f26', 'M40 29V42M86 29V42', 3),
    solid(shades(0xe0b07a, 0xa8703e, 0x5f3818), 'M26 40H102V86L94 80L88 88L80 82H26z', {
      shade: 7,
      folds: 'M30 46H60M70 78H76',
    }),
    coin(42, 56, 9),
    coin(64, 56, 9),
    coin(86, 56, 9),
    line('#bfe8ff', 'M32 74Q38 68 44 74T56 74T68 74T80 74', 3.4),
  ),

  /** Presses down on a charter for one portion more. */
  offeringSeal: stamp(
    plum,
    all(
      solid(wood, 'M-22 0L-16-9H16L22 0z', { shade: 0 }),
      solid(blush, 'M0-44C10-48 22-38 20-26C18-14 8-9 0-8C-8-9-18-14-20-26C-22-38-10-48 0-44z', { shade: 5 }),
      line('#c9485c', 'M0-43Q-4-30 0-18', 2.2),
      solid(leaf, 'M0-44C6-56 18-58 26-52C20-44 10-42 0-44z', { shade: 0, ink: 2.2 }),
    ),
  ),

  /** Mends what is missing in a book of the sky, with stones of five colours. */
  skyMendingSeal: stamp(
    jade,
    all(
      solid(red, 'M-30 0L-26-16L-12-20L-2-10L-4 0z', { shade: 3 }),
      solid(azure, 'M30 0L28-14L14-20L0-12L2 0z', { shade: 3 }),
      solid(ivory, 'M-22-17L-14-32L2-34L6-18L-4-10L-12-19z', { shade: 3 }),
      solid(gold, 'M4-14L4-32L18-34L24-18L14-19z', { shade: 3 }),
      solid(plum, 'M-8-33L-2-48L12-46L14-34L2-32z', { shade: 3 }),
    ),
  ),

  /** Stays on the back of a hand, whatever the soap. */
  peopleSeal: stamp(
    ivory,
    all(
      solid(wood, 'M9-32V-50H17V-24z', { shade: 0, ink: 2.2 }),
      solid(paper, 'M-17 0V-20H17V0z', { shade: 4 }),
      solid(red, 'M-28-16L-4-42H4L28-16z', { shade: 5 }),
      patch('#33222b', 'M-5 0V-12H5V0z'),
    ),
  ),

  /** On a sleeve it pulls upwards. */
  cloudSeal: stamp(gold, all(cord('#c53a2c', 'M0 0Q-6-8 0-16', 3), cloud(0, -14, 1))),

  /** Where it was pressed only its owner knows. */
  demonSeal: stamp(
    iron,
    all(
      solid(ivory, 'M-14-28C-28-30-30-44-26-54C-20-46-14-42-6-40zM14-28C28-30 30-44 26-54C20-46 14-42 6-40z', {
        shade: 3,
      }),
      solid(crimson, '-22,0! -22,-24 -12,-40 0,-44 12,-40 22,-24 22,0!', { shade: 6 }),
      patch('#ffe08a', 'M-15-26L-3-20L-5-14Q-13-16-15-26zM15-26L3-20L5-14Q13-16 15-26z'),
      line('#ffe08a', 'M-11-8L-6-4L-2-8L2-4L6-8L11-4', 2.6),
    ),
  ),

  /** Turned upside down: whoever looks into it comes out as somebody else, and the other winks first. */
  winkingMirror: all(
    tassel(56, 78, 26),
    ...Array.from({ length: 8 }, (_, index) => {
      const angle = (index * Math.PI) / 4 + Math.PI / 8;
      return disc(gold, 56 + Math.cos(angle) * 28, 46 + Math.sin(angle) * 28, 14, 14, { shade: 0 });
    }),
    patch('#dfa944', oval(56, 46, 33)),
    disc(steel, 56, 46, 27, 27, { shade: 0, ink: 2.2 }),
    solid(skin, '40,40 42,56 56,66 70,56 72,40! 56,30', { shade: 0, ink: 2 }),
    solid(iron, 'M37 54C32 30 44 24 56 24S80 30 75 42Q60 42 54 34Q48 42 42 42z', { shade: 0, ink: 2 }),
    patch('#2a1f26', oval(49, 49, 2.6, 3.6)),
    line('#2a1f26', 'M59 49L67 48M59 49L66 52M50 58Q56 62 62 57', 2.2),
    gleam('M26 32Q31 22 42 18', 3),
  ),

  /** Nobody has looked behind the fan yet. */
  wishedFor: tilted(
    -6,
    56,
    56,
    disc(iron, 40, 17, 10, 9),
    disc(iron, 72, 17, 10, 9),
    solid(skin, '28,46 36,26 56,20 76,26 84,46 56,70', { shade: 0 }),
    solid(iron, 'M26 54C20 30 38 14 56 14S92 30 86 54C82 40 74 32 62 30Q56 36 50 30C38 32 30 40 26 54z', { shade: 4 }),
    line('#2a1f26', 'M38 46Q44 39 50 46M62 46Q68 39 74 46', 3),
    cord('#a5713c', 'M56 82V106', 5),
    disc(paper, 56, 74, 32, 24, { shade: 6, hem: true, hemColor: '#c53a2c', hemWidth: 7 }),
    patch('#d8402c', 'M56 90C36 76 44 62 56 69C68 62 76 76 56 90z'),
  ),
} satisfies Things;
