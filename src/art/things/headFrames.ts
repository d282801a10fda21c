/*
 * Composes ornaments for a portrait's edge out of small drawing pieces and hands them out by
 * number. The helpers give one motif each, placed by coordinates, and the `frames` table stacks
 * them with `all`, where what comes later lies over what came before. The table is built once,
 * when the module loads, so every helper written as a `const` has to stand above it. `headFrame`
 * then looks a number up and passes the piece to `drawnFrame`, while `headFrames` lists the
 * numbers. Coordinates lie round the centre 56,56, with y growing downwards.
 */
import type { Drawing } from '#engine';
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
  paper,
  red,
  rose,
  solid,
  star,
  steel,
  stone,
  straw,
  tassel,
  teal,
  wood,
} from './parts';
import { drawnFrame, onCorners, plainFrames, rim } from './plainFrames';

// What players wear round their portrait. Each is made of what its name says; the middle stays open for the face.

const bamboo = shades(0xe4f4a8, 0x9cc052, 0x4f7a2a);
/**
 * Three colours from light to dark. Frame 18 takes them too, for its three small discs, so a
 * change here shows in more than frame 6.
 */
const ice = shades(0xffffff, 0xc4ecfa, 0x5fa4cc);
/**
 * Shared by the rim and ground of 17, the soil under each `sprout`, the prints in 14 and the disc
 * in 1501.
 */
const mud = shades(0xc89a6a, 0x8a5a34, 0x4a2c18);
const weed = shades(0xa8e0a0, 0x3f9f6a, 0x1a5a44);

/** The same thing at places like '10,20 40,60'. */
const each = (places: string, draw: (x: number, y: number, index: number) => Part): Part =>
  all(
    ...places.split(' ').map((place, index) => {
      // Places are parted by exactly one space: a second one would yield an empty place, with x 0
      // and y undefined. `index` counts the places in written order, and callers use it to pick
      // from a list beside them: in '8,30 5,54' with [158, 172], the leaf at 8,30 is turned by 158
      // and the one at 5,54 by 172.
      const [x, y] = place.split(',').map(Number);
      return draw(x, y, index);
    }),
  );

/**
 * The path starts at the leaf's root, 0,0, and its tip is 24 above, so turning leaves the root at
 * x,y. A turn of 0 stands upright, 186 hangs almost straight down, and a scale of 1.1 makes it
 * 26.4 long.
 */
const leafAt = (x: number, y: number, turn: number, color = leaf, scale = 1): Part =>
  at(x, y, { turn, scale }, solid(color, 'M0 0C-6-8-5-18 0-24C5-18 6-8 0 0z', { shade: 0, ink: 2 }));

/**
 * Drawn lying, 62 to each side of its middle, and then turned. `pole(56, 105, 0)` runs from x -6
 * to 118; `pole(7, 56, 90)` does the same from top to bottom, so the ends cross at the corners.
 * The joints repeat bamboo's darkest shade as text, and have to be changed along with it.
 */
const pole = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    solid(bamboo, 'M-62-5.500H62V5.500H-62z', { shade: 3, ink: 2.2 }),
    line('#4f7a2a', 'M-40-5V5M-12-5V5M16-5V5M42-5V5', 3),
  );

/**
 * Goes from back to front: the body, from y 18 to 42, covers the lower end of the cord and the top
 * of the tassel, and the gold cap comes last to hide where cord and body meet. With x at 12 the
 * body spans -1 to 25.
 */
const lantern = (x: number): Part =>
  all(
    cord('#f0c460', `M${x} 4V18`, 2),
    tassel(x, 42, 18),
    disc(red, x, 30, 13, 12, { shade: 3, ink: 2.2 }),
    line('#ffb27a', `M${x} 20V41M${x - 6} 21Q${x - 10} 30 ${x - 6} 40M${x + 6} 21Q${x + 10} 30 ${x + 6} 40`, 1.8),
    solid(gold, `M${x - 6} 16H${x + 6}V21H${x - 6}z`, { shade: 0, ink: 2 }),
  );

/**
 * Stands point up, from y -5 down to the knob at 108. The guard starts at 77 although the steel
 * ends at 78, so that no gap shows between them; the guard is the widest part, 11 to each side of
 * x.
 */
const blade = (x: number): Part =>
  all(
    solid(steel, `M${x} -5L${x + 6} 6V78H${x - 6}V6z`, { shade: 3, ink: 2.2 }),
    line('#66768e', `M${x} 8V74`, 1.6),
    solid(gold, `M${x - 11} 77H${x + 11}V84H${x - 11}z`, { shade: 0, ink: 2.2 }),
    solid(red, `M${x - 4} 84H${x + 4}V104H${x - 4}z`, { shade: 0, ink: 2.2 }),
    disc(gold, x, 108, 5.5, 5.5, { ink: 2 }),
  );

/**
 * x,y is the middle of the opening, not of the bowl. T mirrors the curve before it, so the left
 * side follows from the right one. The pale oval goes on last, over the straight upper edge.
 * `bowl(12, 100)` spans x -2 to 26 and ends at y 114.
 */
const bowl = (x: number, y: number): Part =>
  all(
    solid(jade, `M${x - 14} ${y}H${x + 14}Q${x + 12} ${y + 14} ${x} ${y + 14}T${x - 14} ${y}z`, { shade: 3, ink: 2.2 }),
    disc(ivory, x, y, 14, 4, { shade: 0, ink: 2 }),
  );

/**
 * The soil comes after the leaves, to cover the point where their roots meet.
 */
const sprout = (x: number, y: number): Part =>
  all(leafAt(x, y, -42), leafAt(x, y, 42), disc(mud, x, y + 2, 8, 4, { shade: 0, ink: 2 }));

/**
 * The foot is fixed at y 114, and only tip and width vary; the white cap keeps its size. Its
 * widest points lie 9 from the middle, 16 below the tip, so the slope has to be wider than that
 * there: `peak(94, 74, 24)` has 24 * 16 / 40 = 9.6, just enough. A steeper peak would let the
 * white stick out.
 */
const peak = (x: number, top: number, half: number): Part =>
  all(
    solid(stone, `M${x - half} 114L${x} ${top}L${x + half} 114z`, { shade: 5, ink: 2.2 }),
    patch(
      '#ffffff',
      `M${x} ${top + 2}L${x + 9} ${top + 16}L${x + 3} ${top + 13}L${x} ${top + 19}L${x - 4} ${top + 13}L${x - 9} ${top + 16}z`,
    ),
  );

/** By the number of a frame; everybody has the plain ones. */
const frames: Readonly<Record<number, Part>> = {
  /** Buds in spring. */
  2: all(
    cord('#8d6a3a', 'M6 106Q-1 56 8 8Q56-2 104 7Q112 56 105 105Q56 113 6 106', 5.5),
    each('14,8 32,5 52,4', (x, y, index) => leafAt(x, y, [168, 186, 176][index], leaf, 1.1)),
    each('8,30 5,54', (x, y, index) => leafAt(x, y, [158, 172][index])),
    each('106,84 94,108 74,110', (x, y, index) => leafAt(x, y, [-20, -62, -84][index], bamboo)),
    disc(rose, 98, 8, 5, 5, { shade: 0, ink: 2 }),
  ),

  /** Keep it dry. */
  3: all(
    rim(paper, '#d0ad72'),
    onCorners(solid(paper, 'M-2-2H32L-2 32z', { shade: 0, ink: 2.2, folds: 'M-2-2L15 15' })),
    at(
      94,
      16,
      {},
      solid(ivory, 'M-26 2L-4-4L-10-20L8-6L22-18L12 8L-6 12z', { shade: 4, ink: 2.2, folds: 'M-4-4L12 8M8-6L-6 12' }),
      patch('#c53a2c', 'M-26 2L-18 0L-18 4z'),
    ),
  ),

  /** Bamboo that grows with its owner, joint by joint. */
  4: all(
    pole(56, 105, 0),
    pole(7, 56, 90),
    pole(105, 56, 90),
    pole(56, 7, 0),
    onCorners(cord('#c53a2c', 'M2 14L14 2M2 2L14 14', 2.6)),
    leafAt(16, 12, 150, leaf, 1.1),
    leafAt(18, 12, 112, leaf, 1.1),
    leafAt(14, 14, 186, leaf),
  ),

  /** One coat too many at the changing of the guard. */
  5: all(
    rim(iron, '#9aa6ba'),
    each('10,3 28,3 46,3 64,3 82,3', x =>
      solid(iron, `M${x} -3H${x + 20}V10Q${x + 10} 22 ${x} 10z`, { shade: 3, ink: 2.2 }),
    ),
    each('20,6 38,6 56,6 74,6 92,6', (x, y) => patch('#dfa944', oval(x, y, 2.6))),
    each('5,40 5,74 107,40 107,74 30,107 82,107', (x, y) => disc(gold, x, y, 3.6, 3.6, { shade: 0, ink: 1.8 })),
    tassel(56, 100, 18),
  ),

  /** Does not melt; sneezes at night. */
  6: all(
    rim(ice, '#ffffff'),
    each('12,4 24,4 36,4 76,4 88,4 100,4', (x, _, index) => {
      // The y of each tip, in the order of the places above: one number for each, since a missing
      // one would put "undefined" into the path. The shortest hang next to the gap in the middle.
      const long = [30, 20, 13, 12, 22, 32][index];
      // Each is 12 wide and the places are 12 apart, so neighbours meet edge to edge: 6 to 18, 18
      // to 30, 30 to 42. The one at x 12 becomes M6 3H18L12 30z.
      return solid(ice, `M${x - 6} 3H${x + 6}L${x} ${long}z`, { shade: 0, ink: 2 });
    }),
    each('96,96 14,98', (x, y, index) =>
      at(
        x,
        y,
        { scale: index ? 0.72 : 1.1 },
        cord('#ffffff', 'M-14 0H14M-7-12L7 12M7-12L-7 12M-11-5L-14 0L-11 5M11-5L14 0L11 5', 3),
      ),
    ),
  ),

  /** The last drop is still warm. */
  7: all(
    rim(red, '#ffb29c'),
    solid(
      red,
      'M0 4H112V14Q106 30 102 15Q96 12 92 20Q88 34 84 16Q70 12 60 14Q52 24 48 14Q36 12 30 16Q28 44 22 18Q18 12 14 22Q8 40 0 16z',
      {
        shade: 0,
        ink: 2.2,
      },
    ),
    gleam('M8 9H40', 2.4),
    flame(22, -1 + 6, 10),
    flame(92, 5, 10),
    disc(red, 22, 54, 3.6, 4.6, { shade: 0, ink: 2 }),
  ),

  /** Borrowed from a library under the water. */
  8: all(
    each('-3,0 10,0 23,0 76,0 89,0 102,0', (x, _, index) =>
      solid([teal, red, gold, leaf, red, teal][index], `M${x} ${[-2, 2, -4][index % 3]}H${x + 13}V14H${x}z`, {
        shade: 2,
        ink: 2,
      }),
    ),
    rim(wood, '#b97a48'),
    solid(wood, 'M-3 98H115V110H-3z', { shade: 3, ink: 2.2 }),
    each('-3,0 9,0 96,0', (x, _, index) =>
      all(
        solid([red, teal, leaf][index], `M${x} ${[52, 62, 58][index]}H${x + [12, 11, 15][index]}V98H${x}z`, {
          shade: 2,
          ink: 2.2,
        }),
        line(
          '#ffe08a',
          `M${x + 2} ${[62, 72, 68][index]}H${x + [10, 9, 13][index]}M${x + 2} 88H${x + [10, 9, 13][index]}`,
          2.4,
        ),
      ),
    ),
    solid(red, 'M84-3H94V28L89 22L84 28z', { shade: 0, ink: 2 }),
  ),

  /** A plank that looks for its ship. */
  9: all(
    solid(wood, 'M-4 4L60 0L114 5L112 15L58 11L0 15z', { shade: 3, ink: 2.2 }),
    solid(wood, 'M2 10L14 12L11 102L0 98z', { shade: 2, ink: 2.2 }),
    solid(wood, 'M100 12L112 8L110 100L101 102z', { shade: 2, ink: 2.2 }),
    onCorners(cord('#d9ad5c', 'M-1 13L13 2M1 18L17 4', 3)),
    solid(teal, 'M-5 100Q6 84 18 96Q28 84 40 96Q50 84 62 96Q74 84 84 96Q96 84 117 98V117H-5z', { shade: 0, ink: 2.2 }),
    line('#ffffff', 'M2 104Q12 96 22 104M46 104Q56 96 66 104M86 104Q94 98 104 105', 2.6),
  ),

  /** Nine lamps on gold. Its colour shows once all of them burn. */
  10: all(
    rim(gold, '#fff0b8'),
    each('4,92 3,62 5,32 22,8 56,2 90,8 107,32 109,62 108,92', (x, y) =>
      all(disc(bronze, x, y + 8, 8, 4.5, { shade: 0, ink: 2 }), flame(x, y - 2, 9)),
    ),
  ),

  /** People make way for it. */
  11: all(rim(red, '#ffe08a'), lantern(12), lantern(100), at(56, 4, { scale: 0.9 }, flowerKnot())),

  /** Lent for seven days. */
  12: all(
    rim(steel, '#ffffff'),
    blade(4),
    blade(108),
    solid(red, 'M34 100H78L86 116L74 112H38L26 116z', { shade: 3, ink: 2.2 }),
    star(56, 106, 9),
  ),

  /** The cauldron goes back at nine. */
  13: all(
    both(solid(bronze, 'M12 8V-5H34V8H28V1H18V8z', { shade: 0, ink: 2.2 })),
    rim(bronze, '#f4e2a0'),
    solid(bronze, 'M-4 4H116V15H-4z', { shade: 3, ink: 2.2 }),
    line('#5f4420', 'M8 9H18V12M30 9H40V12M52 9H62V12M74 9H84V12M96 9H106V12', 2),
    both(solid(bronze, 'M2 92H20L16 117H6z', { shade: 3, ink: 2.2 })),
    solid(bronze, 'M47 102H65L61 117H51z', { shade: 3, ink: 2.2 }),
  ),

  /** No footprints ahead, and no tea stall. */
  14: all(
    rim(leaf, '#e2f7b0'),
    cord('#b97a48', 'M98 6V116', 6),
    solid(straw, 'M70 4H106L117 13L106 22H70z', { shade: 3, ink: 2.2 }),
    line('#8c6128', 'M78 13H102', 2.6),
    each('6,104 16,92 6,76 14,62', (x, y, index) =>
      tilted(index % 2 ? 14 : -8, x, y, disc(mud, x, y, 4.4, 7, { shade: 0, ink: 2 })),
    ),
  ),

  /** Windy up there: tie it well. */
  15: all(
    rim(stone, '#ffffff'),
    peak(18, 80, 24),
    peak(94, 74, 24),
    peak(56, 98, 22),
    cloud(24, 116, 0.62),
    cloud(90, 117, 0.7),
    solid(red, 'M8 2Q30-6 38 6Q46 16 60 6Q50 26 34 18Q22 10 8 14z', { shade: 2, ink: 2.2 }),
  ),

  /** More guests than bowls. */
  16: all(
    rim(red, '#ffc9a8'),
    cord('#b97a48', 'M100-3L84 32M108 0L92 34', 3),
    bowl(12, 100),
    bowl(42, 102),
    bowl(100, 100),
    cord('#ffffff', 'M12 92Q8 86 12 80M42 94Q38 88 42 82', 2.6),
  ),

  /** The mud is still wet. */
  17: all(
    rim(mud, '#c89a6a'),
    cord('#b97a48', 'M104 112L96 10', 5),
    solid(steel, 'M78-3L110-1L108 12L96 14Q84 12 78-3z', { shade: 3, ink: 2.2 }),
    solid(mud, 'M-5 104Q8 92 22 101Q36 94 50 102Q66 94 80 104L78 117H-5z', { shade: 3, ink: 2.2 }),
    sprout(12, 96),
    sprout(38, 98),
    sprout(64, 100),
  ),

  /** A frame from the bottom of the sea. Whoever lost it has forgotten. */
  18: all(
    rim(teal, '#d4fffa'),
    each('4,0 16,0 106,0', (x, _, index) =>
      solid(
        weed,
        `M${x - 4} 114Q${x - 12} 90 ${x} 76Q${x + 8} 62 ${x - 2} ${[40, 58, 50][index]}Q${x + 16} 62 ${x + 9} 82Q${x} 96 ${x + 6} 114z`,
        {
          shade: 2,
          ink: 2.2,
        },
      ),
    ),
    at(
      88,
      102,
      {},
      solid(rose, 'M0 12C-18 12-18-8-10-10C-6-16 6-16 10-10C18-8 18 12 0 12z', {
        shade: 3,
        ink: 2.2,
        folds: 'M0 10V-12M-3 10L-10-8M3 10L10-8',
      }),
    ),
    each('98,26 104,12 92,8', (x, y, index) => disc(ice, x, y, 6 - index, 6 - index, { shade: 0, ink: 1.8 })),
    disc(gold, 58, 107, 7, 7, { shade: 2, ink: 2 }),
  ),

  /** There is only this one. Its mould presses pickles now. */
  1501: all(
    rim(gold, '#ffffff'),
    both(solid(red, 'M40 2L18 4L8 34L18 28L24 38L32 14z', { shade: 3, ink: 2.2 })),
    each('2,50 4,72 12,94', (x, y, index) => both(leafAt(x, y + 12, [-8, 6, 26][index] - 10, gold))),
    at(56, 4, { scale: 1.3 }, flowerKnot()),
    disc(mud, 92, 104, 13, 11, { shade: 4, ink: 2.2 }),
    solid(stone, 'M80 90H104V97H80z', { shade: 0, ink: 2.2 }),
  ),
};

/** A flower tied of silk. */
function flowerKnot(): Part {
  // Six petals, each drawn 8 above the origin and turned about it by 0, 60 and so on to 300; the
  // gold disc hides where they overlap. Callers move and scale it with `at`. It is a function
  // declaration because the table above calls it while loading, when a `const` down here would not
  // be set yet.
  return all(
    ...Array.from({ length: 6 }, (_, index) =>
      tilted(index * 60, 0, 0, disc(red, 0, -8, 6.5, 7, { shade: 0, ink: 2 })),
    ),
    disc(gold, 0, 0, 5, 5, { shade: 0, ink: 2 }),
  );
}

/**
 * A number that `frames` does not hold, such as 99, gets `plainFrames[0]`, so the caller still has
 * something to draw.
 */
export const headFrame = (number: number): Drawing => drawnFrame(frames[number] ?? plainFrames[0]);

/**
 * Merging the two tables first lists a number once even if both hold it. Keys come back as text,
 * hence `Number`, and whole-number keys come in rising order, wherever they stand in the table.
 */
export const headFrames = Object.keys({ ...plainFrames, ...frames }).map(Number);
