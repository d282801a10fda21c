/*
 * Collects the drawings of materials under fixed names, most of them one finished Part each. Only
 * the broken gear differs: it is a family of drawings, built by a callback that gets a number and
 * picks both the metal and the picture on it. The ingots and the places are drawn round their own
 * zero point and moved into position by whoever uses them, while the other drawings are written
 * straight into the square of about 112. The greenish bronze here is a local one for the gear, so
 * the name must not be imported from the parts as well.
 */
import { all, at, cord, line, type Part, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import {
  cloud,
  disc,
  flame,
  gleam,
  gold,
  grows,
  ice,
  iron,
  ivory,
  jade,
  leaf,
  night,
  red,
  solid,
  spark,
  star,
  steel,
  stone,
  straw,
  type Things,
  wood,
} from './parts';

// What is broken, ground, forged and built with.

const bronze = shades(0xd8f0d4, 0x6f9f86, 0x2f5648);

/**
 * Everything is drawn round 0,0 and only then moved, so x and y name the left part of the upper
 * front edge and not the middle. The outline reaches from -28 to 27 across and from -10 to 22
 * down: an ingot at 56,50 fills 28 to 83 and 40 to 72. To stay inside the square, x has to lie
 * between 28 and 85, a little less with the ink. The solid comes first, then the pale top face,
 * then the dark edges, and the glowing streaks last, since each of them would vanish under the
 * solid.
 */
const ingot = (x: number, y: number): Part =>
  at(
    x,
    y,
    {},
    solid(iron, 'M-22 0L-13-10H22L27 12L19 22H-28z', { shade: 0 }),
    patch('#ffffff', 'M-20 0L-12-8H20L14 0z', 0.3),
    line('#2a1f26', 'M-22 0H14L19 22M14 0L22-10', 2),
    line('#ff9a4a', 'M-22 7Q-12 3-4 8T12 8M-24 14Q-12 10-4 15T14 15', 2),
  );

/**
 * The order is part of the meaning: the gear takes the entry at its number minus one, so number 1
 * is the iron pass and number 6 the gate of heaven. A new place belongs at the end. Put in the
 * middle, it would give every later number another picture, and the metal, which goes by odd and
 * even, would no longer match its old place. Keep each drawing within about 28 of zero: the gear
 * sets it at 40,42 and enlarges it 1.26 times, so the roof of the gate, from -28 to 28, spans
 * about x 5 to 75.
 */
const places: readonly Part[] = [
  // The iron pass.
  all(
    solid(stone, 'M-20-18H-11V-10H-5V-18H5V-10H11V-18H20V20H-20z', { shade: 5 }),
    solid(wood, 'M-8 20V8Q0-2 8 8V20z', { shade: 0, ink: 2.2 }),
  ),
  // The snow abyss.
  all(
    solid(ice, 'M-8 20L-22-4L-16-12L-2 10z', { shade: 4 }),
    solid(ice, 'M8 20L22-8L14-14L0 8z', { shade: 4 }),
    solid(ice, 'M-8 22L-9-14L0-28L9-14L8 22z', { shade: 5 }),
  ),
  // The candle temple.
  all(
    solid(red, 'M-11-4Q0-10 11-4V22H-11z', { shade: 4 }),
    solid(ivory, 'M-13-5Q0-13 13-5V4Q9 9 6 3Q2 14-3 5Q-8 9-13 3z', { shade: 0, ink: 2.2 }),
    flame(0, -18, 11),
  ),
  // The sunken library: a fish with a page.
  all(
    solid(ice, 'M-24 2C-16-14 4-16 14-3L26-13L24 2L26 16L14 8C4 18-16 18-24 2z', { shade: 5 }),
    patch('#2a1f26', oval(-13, 0, 2.6)),
    line('#2a1f26', 'M-5-9Q0 1-5 11', 2),
  ),
  // The raft market.
  all(
    cord('#7d4a2a', 'M0 20V-28', 4),
    solid(straw, 'M3-26Q28-14 22 8L3 10z', { shade: 4 }),
    solid(wood, 'M-24 12H24V22H-24z', { shade: 3 }),
    line('#2a1f26', 'M-10 12V22M8 12V22', 2),
  ),
  // The gate of heaven.
  all(
    cloud(0, 22, 0.86),
    solid(red, 'M-16 14V-6H-9V14zM9 14V-6H16V14z', { shade: 0, ink: 2.2 }),
    solid(gold, 'M-28-14Q-14-12 0-24Q14-12 28-14Q24-4 18-4H-18Q-24-4-28-14z', { shade: 3 }),
  ),
];

/**
 * The gear's callback counts from 1, and 0 would find no place. Number 4 is even, so it gets
 * bronze and places[3], the fish; number 5 gets iron and the raft. The length of the list sets how
 * many there are, so the two cannot drift apart. Elsewhere the order of pieces does the work: the
 * sword comes before the ingots, which hide the end of its blade, and the bucket comes after the
 * sand, so only the heap above its rim shows. Lines drawn twice, dark 8 and then bright 4, keep a
 * rim of 2. The closing satisfies checks the shape but keeps the exact names.
 */
export const quarry = {
  /** Old weapons made it, and one is not quite molten. */
  refinedIron: all(
    tilted(
      14,
      62,
      40,
      solid(steel, 'M57 34H67V54H57z', { shade: 3 }),
      solid(gold, 'M46 26Q62 32 78 26V34Q62 40 46 34z', { shade: 0 }),
      solid(red, 'M58 8H66V27H58z', { shade: 2 }),
      disc(gold, 62, 7, 5.5),
    ),
    ingot(56, 50),
    ingot(36, 74),
    ingot(78, 74),
  ),

  /** Grinds knives, and whoever grinds them. */
  whetstone: all(
    solid(stone, 'M12 66L30 50H100L98 82L80 98H14z', { shade: 0 }),
    patch('#ffffff', 'M14 66Q48 78 80 66L98 51H31z', 0.5),
    patch('#3a3048', 'M80 68L99 51L97 81L80 97z', 0.35),
    line('#2a1f26', 'M12 66Q48 79 80 66L80 98M80 66L100 50', 2.2),
    tilted(
      -24,
      50,
      46,
      solid(steel, 'M8 34H70V58Q34 62 12 56Q6 46 8 34z', { shade: 0 }),
      patch('#ffffff', 'M9 50Q34 57 69 52V57Q34 61 12 55z', 0.8),
      solid(wood, 'M70 36H98Q102 41 98 47H70z', { shade: 3 }),
      patch('#f0c460', oval(78, 41.5, 2) + oval(90, 41.5, 2)),
    ),
  ),

  /** Washes out what a smith has written in. */
  washingSand: all(
    cord('#7d4a2a', 'M66 44L88 12', 6),
    solid(ivory, 'M56 30L78 44L70 56L50 42z', { shade: 3, folds: 'M60 36L54 44M66 40L60 48M72 44L66 52' }),
    solid(straw, '18,56! 30,46 42,36 56,42 70,48 94,56! 56,66', { shade: 5 }),
    solid(wood, 'M14 54H98L90 98H22z', { shade: 9, folds: 'M32 58L36 96M56 58V96M80 58L76 96' }),
    line('#2a1f26', 'M15 64Q56 74 97 64M20 86Q56 96 92 86', 8),
    line('#e9bf5e', 'M16 64Q56 74 96 64M21 86Q56 96 91 86', 4),
    disc(ivory, 24, 34, 9, 9, { shade: 0, ink: 2 }),
    disc(ivory, 38, 18, 6, 6, { shade: 0, ink: 2 }),
    disc(ivory, 20, 14, 4, 4, { shade: 0, ink: 2 }),
    line('#8ac8e8', 'M19 34Q20 29 24 28', 2.2),
  ),

  /** Ladled out of the river of heaven, with the ladle that hangs there. */
  starSand: all(
    cord('#dfa944', 'M66 54C80 52 84 30 100 12', 7),
    solid(steel, 'M12 56H72C72 82 60 98 42 98S12 82 12 56z', { shade: 9 }),
    solid(night, '12,56! 22,42 40,36 60,42 72,56! 42,64', { shade: 0 }),
    spark(28, 52, 6),
    spark(44, 46, 7),
    spark(57, 54, 5),
    gleam('M20 70Q24 84 34 90', 3),
    star(24, 26, 10),
    star(50, 18, 8),
    star(12, 44, 6),
  ),

  /** Struck, it wakes a sleeping blade. */
  chimeStone: all(
    cord('#c53a2c', 'M56 44L44 22Q56 2 68 22L56 44', 3.4),
    solid(jade, 'M10 72L50 32H62L102 62L92 82L58 58L24 90z', { shade: 7 }),
    line('#e9fff2', 'M19 72L52 40H60L92 64', 2.4),
    patch('#2a1f26', oval(56, 46, 4.4)),
    cord('#7d4a2a', 'M40 94L74 82', 4.6),
    disc(red, 36, 95, 8, 7),
    line('#2a1f26', 'M8 52Q12 42 22 38M20 60Q22 54 28 50', 7),
    line('#fff0a8', 'M8 52Q12 42 22 38M20 60Q22 54 28 50', 3.4),
  ),

  /** Weighs words. Its own weight it never gets quite right. */
  steelyardWeight: all(
    cord('#a5713c', 'M10 34L102 12', 6),
    line('#fff0b8', 'M30 27V33M42 24V30M76 16V22M88 13V19', 2.2),
    cord('#c53a2c', 'M56 24L46 42M56 24L66 42', 3),
    line('#2a1f26', oval(56, 46, 8, 7), 8),
    line('#8e9ab0', oval(56, 46, 8, 7), 4),
    solid(iron, 'M44 52H68L72 62C90 68 96 84 90 98H22C16 84 22 68 40 62z', { shade: 9 }),
    line('#e9bf5e', 'M40 62H72M24 88H88', 3.4),
    gleam('M28 82Q30 72 40 69', 3),
  ),

  /** Stays wherever it was told to. */
  obedientStone: all(
    cord('#c53a2c', 'M80 60C104 58 104 30 86 22C74 18 70 30 78 34', 4),
    solid(stone, '12,86 14,62 26,42 46,32 68,38 88,56 98,80 88,97 24,98', {
      shade: 10,
      hem: '14,72 40,78 70,74 98,64',
      hemColor: '#c53a2c',
      hemWidth: 11,
    }),
    line('#2a1f26', 'M13 66Q42 74 92 57M14 79Q50 88 98 72', 2),
    line('#2a1f26', 'M28 54Q33 59 38 54M50 52Q55 57 60 52M40 62Q44 65 48 61', 2.6),
    disc(gold, 44, 84, 9, 9, { shade: 3 }),
    line('#2a1f26', 'M38 84H50M44 84V90', 2),
  ),

  /** Lightning has had its turn with it. */
  lightningWood: all(
    solid(
      wood,
      'M30 98L36 62L14 42L20 32L38 42L34 16L48 26L54 10L64 24L72 14L74 42L90 26L98 34L78 60L84 98Q56 104 30 98z',
      {
        shade: 9,
        folds: 'M40 90L44 70M74 92L70 72M42 38L44 50',
      },
    ),
    solid(shades(0xfffbe0, 0xffdf6a, 0xf0a020), 'M58 18L44 56H55L46 92L72 48H60L68 18z', { shade: 0, ink: 2.2 }),
    at(92, 32, { turn: 30 }, solid(leaf, 'M0 0C-10-8-8-20 2-24C10-16 10-6 0 0z', { shade: 3, ink: 2.2 })),
    at(18, 38, { turn: -40 }, solid(leaf, 'M0 0C-8-6-6-16 2-20C8-12 8-4 0 0z', { shade: 3, ink: 2.2 })),
  ),

  /** Something of a set. The place that lost it is still to be seen, from the iron pass to the gate of heaven. */
  brokenGear: grows(places.length, place =>
    all(
      solid(
        place % 2 ? iron : bronze,
        'M30 34L62 26L68 38L80 28L98 40V66L84 64L92 86L72 80L62 98L50 84L30 96L28 76L14 70z',
        {
          shade: 8,
          hem: 'M62 26L68 38L80 28L98 40V66',
          hemWidth: 8,
        },
      ),
      line('#2a1f26', 'M74 58L68 70L78 76L70 86', 2.4),
      patch('#f0c460', oval(90, 64, 3) + oval(84, 82, 3) + oval(46, 86, 3)),
      at(40, 42, { scale: 1.26 }, places[place - 1]),
    ),
  ),

  /** One more than the stairs have. */
  spareStep: all(
    solid(stone, 'M10 70L30 54H56V38L70 26H102V78L84 98H10z', { shade: 0 }),
    patch('#ffffff', 'M12 70L31 56H56V70zM58 38L71 28H100L86 38z', 0.5),
    patch('#3a3048', 'M86 39L101 27V77L86 96z', 0.35),
    line('#2a1f26', 'M10 70H56V38H86V98M86 38L102 26M56 70L60 66', 2.4),
    solid(leaf, 'M10 70H32Q30 80 26 74Q22 84 18 76Q14 82 10 78z', { shade: 0, ink: 2 }),
    patch('#6a6258', oval(74, 62, 6, 9) + oval(74, 78, 5, 4)),
  ),
} satisfies Things;
