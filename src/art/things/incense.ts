/*
 * Draws the scents as still pictures, one entry for each name, put together once at loading.
 * Within an entry the pieces go from back to front, so their order decides what hides what.
 * `ember`, `stick` and `coil` hold the shapes that recur, and the rest is written out in place.
 * The index merges this table with the others, and there the key becomes the thing's name, from
 * which its picture number is reckoned: renaming a key gives the picture another number.
 */
import { all, cord, line, type Part, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import {
  disc,
  flame,
  gleam,
  gold,
  iron,
  ivory,
  jade,
  leaf,
  paper,
  red,
  rose,
  smoke,
  solid,
  stone,
  type Things,
  teal,
  wood,
} from './parts';

// Whoever is to come is called by a scent: each school by its own.

const ember = (x: number, y: number): Part =>
  all(disc(red, x, y, 5, 5, { shade: 0, ink: 2 }), patch('#ffe08a', oval(x, y, 2.6)));

/**
 * `foot` and `top` are heights, and as y grows downwards `top` is the smaller one: `stick(70, 56,
 * 26)` is 30 long. The ember is centred on the upper end and drawn after the cord, so it covers
 * the tip.
 */
const stick = (x: number, foot: number, top: number, color = '#b8643c'): Part =>
  all(cord(color, `M${x} ${foot}V${top}`, 4), ember(x, top));

/**
 * Colours the body in `burntTailIncense` and nothing else; its fins are plain red.
 */
const carp = shades(0xffe6a0, 0xf59a3c, 0xb04418);

/**
 * One ring seen from slightly above: an oval `half` wide to each side of x 56 and 0.3 of that
 * high. The dark stroke of 11 has to come before the red one of 6, which leaves 2.5 of it showing
 * on either side as an outline. The light line follows the front edge and grows with the ring.
 * `coil(84, 41)` spans x 15 to 97 and y 71.7 to 96.3, before the stroke's own width.
 */
const coil = (y: number, half: number): Part =>
  all(
    line('#2a1f26', oval(56, y, half, half * 0.3), 11),
    line('#b8382e', oval(56, y, half, half * 0.3), 6),
    line(
      '#ffb49a',
      `M${56 - half * 0.8} ${y + half * 0.16}Q56 ${y + half * 0.42} ${56 + half * 0.2} ${y + half * 0.29}`,
      1.8,
    ),
  );

/**
 * Feet of sticks are hidden by what is drawn after them. In `fourSeasIncense` each stick is tilted
 * about its own x at y 50, the height of the censer's edge, so it leaves the censer at the same
 * spot whatever its angle. In `prayerIncense` every second stick ends at 26 instead of 30, and the
 * middle one, x 56, is listed last to lie in front. `nineTurnIncense` goes from the widest ring to
 * the narrowest, so that each lies upon the one below; its ember at 20,91 sits on the widest ring
 * and has to move with it.
 */
export const incense = {
  /** For warriors: rust and horses. */
  ironHorseIncense: all(
    smoke('M70 22Q62 16 68 10T66 0'),
    stick(70, 56, 26),
    solid(red, 'M90 58C106 56 108 76 100 88C98 78 94 74 88 72z', { shade: 3 }),
    solid(
      iron,
      'M8 48L30 26L34 12L44 24C56 32 56 46 62 52H82C94 52 98 62 96 74L92 99H80L77 80H54L52 99H39L38 70L34 54L22 60L12 58z',
      {
        shade: 8,
      },
    ),
    line('#ff9a4a', 'M46 28C52 36 50 46 54 54', 3),
    solid(red, 'M56 50H84V66Q70 74 56 66z', { shade: 0, ink: 2.2 }),
    patch('#fff6d8', oval(29, 38, 3)),
    line('#fff6d8', 'M13 52L20 50', 2),
  ),

  /** For monks: hardly a scent at all. */
  plainLampIncense: all(
    smoke('M56 20V2', 2.6),
    stick(56, 64, 24),
    solid(rose, 'M56 40C72 52 74 72 56 88C38 72 40 52 56 40z', { shade: 4 }),
    cord('#b8643c', 'M56 40V24', 4),
    ember(56, 24),
    solid(rose, 'M10 58C28 56 42 66 52 88C30 92 12 80 10 58zM102 58C84 56 70 66 60 88C82 92 100 80 102 58z', {
      shade: 4,
    }),
    solid(rose, 'M28 46C42 50 54 66 56 88C38 86 26 68 28 46zM84 46C70 50 58 66 56 88C74 86 86 68 84 46z', { shade: 4 }),
    solid(jade, 'M18 86Q56 94 94 86Q88 99 56 99Q24 99 18 86z', { shade: 4 }),
  ),

  /** For taoists: its smoke falls. */
  fallingIncense: all(
    solid(stone, 'M30 98L40 72L34 60L50 44L52 32L64 24L78 34L76 50L90 62L84 74L100 98z', {
      shade: 9,
      folds: 'M80 40L70 56M88 66L76 80',
    }),
    solid(wood, 'M55 28L64 6L73 28Q64 34 55 28z', { shade: 3 }),
    patch('#ffb24a', 'M60 14L64 6L68 14z'),
    solid(
      ivory,
      'M60 26C44 22 38 38 42 50C44 62 28 62 30 74C20 74 8 82 12 92C14 100 24 99 32 99H78C88 99 90 88 80 86C66 86 58 80 62 68C66 56 54 54 58 42C60 34 64 32 60 26z',
      {
        shade: 6,
      },
    ),
    line('#8ab4d8', 'M50 36C46 46 54 52 50 62C46 72 48 80 56 88M22 90C20 84 28 82 32 86', 2.6),
  ),

  /** For scholars: a study, late at night. */
  inkIncense: all(
    smoke('M52 32C36 28 38 12 52 12C64 12 66 26 56 24C50 22 54 16 58 18', 4),
    solid(iron, 'M40 84L36 44L45 49L52 36L60 46L68 40L72 84z', { shade: 6 }),
    patch('#ff9a4a', 'M37 45L45 50L52 37L60 47L67 41L67 46L60 53L52 44L46 56L38 51z'),
    line('#e9bf5e', 'M48 62H62M48 72H62', 3.4),
    solid(stone, 'M10 82Q56 74 102 82L96 99H16z', { shade: 6 }),
    disc(iron, 56, 84, 28, 5, { shade: 0, ink: 2 }),
  ),

  /** For everybody: four scents in one censer, and no fight. */
  fourSeasIncense: all(
    tilted(-22, 42, 50, stick(42, 56, 18, '#c8442f')),
    tilted(-7, 52, 50, stick(52, 56, 10, '#e0a33c')),
    tilted(7, 60, 50, stick(60, 56, 10, '#5fb0de')),
    tilted(22, 70, 50, stick(70, 56, 18, '#3f9a78')),
    line('#2a1f26', 'M18 56V36H30V52M94 56V36H82V52', 10),
    line('#dfa944', 'M18 56V36H30V52M94 56V36H82V52', 5),
    solid(gold, 'M26 78L20 99H32L40 84zM86 78L92 99H80L72 84z', { shade: 3 }),
    solid(gold, 'M10 50H102L94 80Q56 98 18 80z', { shade: 9, hem: 'M10 53H102', hemColor: '#fff0b8', hemWidth: 6 }),
    line('#94601f', 'M34 68C34 62 44 62 44 68S54 74 54 68S64 62 64 68S74 74 76 68', 3),
  ),

  /** Half burnt. Whoever smells it remembers something unfinished. */
  burntTailIncense: all(
    flame(82, 24, 22),
    solid(carp, '10,74 20,54 40,42 62,38 76,22! 80,36 92,42! 80,52 74,72 56,88 30,92 14,86', {
      shade: 7,
      folds: 'M42 48Q52 58 46 70M54 44Q66 54 60 68M66 42Q76 50 72 60',
    }),
    patch('#3a2430', 'M76 22L80 36L92 42L84 48L78 40L72 42L70 30z'),
    solid(red, 'M36 44C40 28 54 26 62 38Q48 38 36 44z', { shade: 0, ink: 2.2 }),
    solid(red, 'M40 80L34 98L52 90z', { shade: 0, ink: 2.2 }),
    disc(ivory, 26, 66, 7, 7, { shade: 0, ink: 2 }),
    patch('#2a1f26', oval(25, 66, 3)),
    line('#2a1f26', 'M12 80Q18 82 22 78', 2.4),
  ),

  /** The smoke chooses its way. */
  prayerIncense: all(
    smoke('M40 26Q30 24 26 14L20 20M26 14L34 16', 3.4),
    smoke('M56 22V4L50 10M56 4L62 10', 3.4),
    smoke('M72 26Q82 24 86 14L78 16M86 14L92 20', 3.4),
    ...[40, 48, 64, 72, 56].map((x, index) => stick(x, 98, 30 - (index % 2) * 4)),
    solid(red, 'M32 50H80V88H32z', { shade: 7, hem: 'M32 53H80M32 85H80', hemWidth: 6 }),
    solid(paper, 'M56 58L67 69L56 80L45 69z', { shade: 0, ink: 2 }),
  ),

  /** The dragon denies everything. */
  dragonIncense: all(
    solid(leaf, '60,22! 84,16 104,30 100,44! 108,56 98,66! 102,82 88,88! 80,99 62,94! 60,60', { shade: 6 }),
    solid(gold, 'M58 26C56 10 70 2 86 4C78 10 76 18 74 30z', { shade: 3 }),
    solid(jade, '8,48 12,34 28,36 42,34 52,22 70,24 84,38 86,60 74,78 58,82! 44,74 26,72 12,66', { shade: 8 }),
    line('#2a1f26', 'M10 62Q34 54 54 66', 2.6),
    solid(ivory, 'M20 60L24 70L29 59zM38 60L42 68L46 61z', { shade: 0, ink: 1.8 }),
    disc(ivory, 54, 42, 9, 9, { shade: 0, ink: 2.2 }),
    patch('#2a1f26', oval(58, 42, 3.6, 4.6)),
    line('#2a1f26', 'M42 32L60 28', 4),
    patch('#16705a', oval(16, 46, 3, 2.4)),
    cord('#f0c460', 'M14 42Q2 34 8 18', 2.6),
    solid(teal, 'M33 72C36 80 42 84 42 90A9 9 0 0 1 24 90C24 84 30 80 33 72z', { shade: 3 }),
    gleam('M28 91Q28 87 31 85', 2),
  ),

  /** Its smoke takes nine turns. */
  nineTurnIncense: all(
    cord('#c53a2c', 'M56 22V2', 3),
    cord('#93602f', 'M56 20L14 84M56 20L98 84', 2),
    coil(84, 41),
    coil(67, 32),
    coil(51, 23),
    coil(36, 14),
    disc(red, 56, 23, 7, 6),
    ember(20, 91),
    smoke('M16 84Q4 78 10 70T8 56', 3),
  ),
} satisfies Things;
