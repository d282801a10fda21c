/*
 * Draws the things people leave about: lights, furniture, baggage, figures and stones with
 * writing. Solid bodies come from `block`, sized in cells from the middle, and flat details are
 * fitted to their front with `onLeftFace`, where one cell is 64 units long. The finished parts are
 * joined back to front and framed by `standing`. Differences between variants come from plain
 * arithmetic, and in `shelf` also from a seeded row of random numbers.
 */
import type { Drawing } from '#engine';
import { chances, pick } from '../../chance';
import { each, mirrored, oval, tenth, wash } from '../../shapes';
import { FLAME, type Palette } from '../palette';
import {
  block,
  darker,
  haze,
  iso,
  lighter,
  line,
  moved,
  onLeftFace,
  pole,
  rect,
  shadow,
  solid,
  standing,
} from '../pen';
import { redLantern } from './house';
import { flame, foliage, jar } from './parts';

const CLOTHS = [0xb8432f, 0x3f7f9c, 0xd9b45a, 0x5f9a72, 0xe9dcc0];

export function lantern(palette: Palette, variant: number): Drawing {
  const post = pole('M0 0v-116q0-8 10-8h18', palette.wood, 4) + redLantern([26, -102], palette);
  // Centred on the lantern and painted behind it, within the flipped group, so that it follows the
  // lamp to the other side in variant 1.
  const glow = palette.isNight ? haze('glow', oval(26, -100, 44), FLAME, 0.6) : '';
  return standing(144, 148, shadow(24) + mirrored(glow + block(0.09, 0.09, 9, palette.stone) + post, variant === 1));
}

export function candles({ plaster }: Palette, variant: number): Drawing {
  const candle = (index: number) => {
    // Uneven but fixed heights: variant 0 gives 16, 29, 42 and 27.
    const height = 16 + ((index * 13 + variant * 7) % 28);
    return moved(
      [[0, -20, 20, -4][index], [-8, 0, 2, 10][index]],
      solid(`M-5 0v${-height}h10V0q-5 4-10 0z`, lighter(plaster, 0.4), 1.1) + moved([0, -height], flame(), 0.7),
    );
  };
  return standing(150, 96, haze('glow', oval(0, -24, 72, 60), FLAME, 0.5) + each(4, candle));
}

export function flag({ wood, lacquer, gold }: Palette, variant: number): Drawing {
  const cloth =
    solid('M2-176q30-8 62 10q-16 6-6 16q-16 4-8 16q-18 2-12 16q-18-6-36 0z', variant === 2 ? gold : lacquer) +
    line(oval(24, -148, 10), variant === 2 ? lacquer : gold, 2.4);
  return standing(140, 198, shadow(24) + cloth + pole('M0 0v-184', wood, 3.4) + solid('M0-196l5 12h-10z', gold, 1));
}

/** Half of it stands under water. */
export function shelf({ wood, water }: Palette, variant: number): Drawing {
  const next = chances(variant * 911 + 5);
  // Three rows in variant 1, two in the others.
  const rows = 2 + (variant % 2);
  const book = (row: number, index: number) => {
    // Each book takes two random numbers, height before colour, so another call in between would
    // change all the books after it. Heights of 20 to 30 fit the recess of 34.
    const height = tenth(20 + next() * 10);
    return solid(
      rect(5 + index * 8, -8 - row * 40 - height, 7, height),
      darker(pick(CLOTHS, Math.floor(next() * 9)), 0.12),
      0.7,
    );
  };
  const books = each(
    rows,
    row => wash(rect(4, -42 - row * 40, 66, 34), darker(wood, 0.65)) + each(8, index => book(row, index)),
  );
  const rings =
    line(oval(0, 2, 60, 26), lighter(water, 0.5), 1.8, 0.55) + wash(oval(0, 2, 50, 21), darker(water, 0.4), 0.5);
  const body = block(0.58, 0.16, rows * 40 + 8, lighter(wood, 0.1)) + onLeftFace(iso(-0.58, 0.16), books);
  // Tilts the shelf by -4, 0 or 4 degrees. The rings stay outside the turned group because the
  // water has to lie level.
  return standing(140, 160, rings + mirrored(`<g transform="rotate(${variant * 4 - 4})">${body}</g>`, variant === 1));
}

export function books(_: Palette, variant: number): Drawing {
  // Books are 8 apart in height and every other one is pushed 4 to the side. Adding `count` to the
  // colour index makes the two piles start on different colours.
  const pile = (count: number) =>
    each(count, index =>
      moved([(index % 2) * 4, 0], block(0.18, 0.13, 7, pick(CLOTHS, index + variant + count), index * 8)),
    );
  return standing(110, 62, shadow(44) + moved([-12, -4], pile(5)) + moved([20, 8], pile(2)));
}

export function crates(palette: Palette, variant: number): Drawing {
  // Half a side of 0.22 cells makes a face about 28 wide, so the cross runs from corner to corner.
  const crate =
    block(0.22, 0.22, 28, lighter(palette.wood, 0.25)) +
    onLeftFace(iso(-0.22, 0.22), line('M0 0l28-28M0-28l28 28', darker(palette.wood, 0.3), 1.6));
  // The second crate is 28 higher than the first, exactly the height of a crate, and so rests on
  // its lid. The jar comes last to stand in front.
  return standing(
    120,
    80,
    shadow(52) +
      moved([-10, -4], crate) +
      (variant ? moved([-10, -32], crate, 0.8) : '') +
      moved([28, 14], jar(palette), 0.8),
  );
}

export function luggage({ wood, gold }: Palette, variant: number): Drawing {
  const bundle = (index: number) =>
    solid('M-20-4Q-22-26 0-28Q22-26 20-4Q0 8-20-4zM0-28l-12-10l10 2l2 8l2-8l10-2z', pick(CLOTHS, index + variant), 1.3);
  // The gold band is 41 long because a trunk of 0.32 cells has a front of that width.
  const trunk = block(0.32, 0.2, 28, wood) + onLeftFace(iso(-0.32, 0.2), line('M0-18h41M20-18v7', gold, 2));
  return standing(
    120,
    84,
    shadow(54) + moved([-6, -4], trunk) + moved([-6, -30], bundle(0)) + moved([30, 14], bundle(1), 0.9),
  );
}

export const pot = ({ leaves, bloom, roof, wood }: Palette, variant: number): Drawing =>
  standing(
    90,
    90,
    shadow(30) +
      solid('M-18-24l5 26q13 5 26 0l5-26z', lighter(roof, 0.25)) +
      pole('M0-24q-6-14 2-28', wood, 3) +
      foliage([0, -58, 28], variant ? leaves : bloom),
  );

/** A neighbour cut out of paper. They have no shadows. */
export function paperFolk({ lacquer }: Palette, variant: number): Drawing {
  // Head and body form one path and get one fill and outline. The variant lifts one hand from 44
  // to 52 to 60, while the other arm keeps its place.
  const body = solid(
    `${oval(0, -72, 13)}M-6-60L-32-${44 + variant * 8}l3 10L-12-40L-20 0h15l5-14l5 14h15L12-40l17 6l3-10L6-60z`,
    0xfffdf6,
    1.3,
  );
  const face = wash(oval(-7, -68, 3) + oval(7, -68, 3), lacquer, 0.7) + line('M-7-75h3M4-75h3', 0x2e2a26, 1.6);
  return standing(
    80,
    92,
    body + wash('M0-58L12-40L20 0H5L0-14z', 0x8a7a60, 0.14) + line('M-12-38h24', pick(CLOTHS, variant), 5) + face,
  );
}

/** On guard, with nobody inside. */
export function armour({ lacquer, wood, gold }: Palette, variant: number): Drawing {
  const steel = 0x77818c;
  // Put on from the back: spear, legs, body, shoulders, then belt and helmet, each covering the
  // joints of what lies under it.
  const suit =
    pole('M24 2v-104', wood, 2.4) +
    solid('M24-122l5 18h-10z', lighter(steel, 0.5), 1) +
    pole('M-7 0v-20M7 0v-20', darker(steel, 0.3), 7) +
    solid('M-14-62h28l-2 22l7 24h-38l7-24z', steel) +
    solid(oval(-18, -57, 9, 7) + oval(18, -57, 9, 7), lighter(steel, 0.2)) +
    line('M-12-40h24', lacquer, 4) +
    line('M-15-30h30M-17-23h34', darker(steel, 0.5), 1) +
    solid(oval(0, -52, 5), gold, 1) +
    solid('M-14-70q0-22 14-22t14 22l-6-2v-8h-16v8z', lighter(steel, 0.2)) +
    line('M0-92q2-10 10-8', lacquer, 4);
  return standing(84, 126, shadow(30) + mirrored(suit, variant === 1));
}

export function stele({ stone, rock }: Palette): Drawing {
  const writing = each(4, index => `M13 ${-72 + index * 15}h12m-6-4v9m-5 0l10-2`);
  // Starts at a height of 12, the top of the base block. The darker copy, moved back by 7, gives
  // the slab its thickness.
  const slab = onLeftFace(
    iso(-0.3, 0.08, 12),
    moved([7, -7], solid('M0 0v-80q19-22 38 0V0z', darker(stone, 0.25))) +
      solid('M0 0v-80q19-22 38 0V0z', stone) +
      line(writing, darker(rock, 0.4), 1.8),
  );
  return standing(110, 124, shadow(50) + block(0.4, 0.22, 12, darker(stone, 0.1)) + slab);
}
