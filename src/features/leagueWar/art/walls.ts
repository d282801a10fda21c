/*
 * Draws the tiles that block the way: peaks, woods, what floats on the lake, and clouds. Each is a
 * function from a variant number to SVG text, and chance is seeded with that number, so the same
 * variant comes out the same each time. Gradients are defined in the tile that uses them and
 * referred to by id. Odd variants of peaks and clouds are mirrored, which gives more shapes from
 * the same outlines.
 */
import { chances, pick } from '#art/chance';
import { darker, haze, lighter, line, moved, type Point, pole, solid } from '#art/maps/pen';
import { bark, foliage } from '#art/maps/things/parts';
import { cloud as luckyCloud } from '#art/scenes/life';
import { each, mirrored, oval, tenth, wash } from '#art/shapes';
import { linear, mix, path } from '#art/svg';
import type { WarTile } from '../map/warMapFile';
import { MIST, valley } from './land';
import { type Draw, strewn } from './tiles';

// What no army passes, each drawn around the middle of its cell.

const { rock, leaves, bloom, ground } = valley;

/** Blue at the top and green at the foot, as in old landscapes. */
const PEAK_COLORS = [0x3f7fa0, 0x4f9d98, 0x7dbb90, mix(ground, 0xe3d49a, 0.5)];

/**
 * Works in shares: x runs from -1 to 1 of the width, y from 0 at the foot to 1 at the top, and the
 * lean moves a point sideways the higher it lies. With 84, 168 and 8 the summit is at (8, -168)
 * and the right foot at (84, 0).
 */
function peak(width: number, height: number, lean: number): string {
  const at = (x: number, y: number) => `${tenth(x * width + lean * y)} ${tenth(-y * height)}`;
  // Shared by the ridge and the shade, so that the shaded face ends exactly on the outline.
  const rightSide = `C${at(0.2, 1)} ${at(0.26, 0.78)} ${at(0.36, 0.62)}Q${at(0.52, 0.66)} ${at(0.6, 0.42)}Q${at(0.72, 0.14)} ${at(1, 0)}`;
  const ridge = `M${at(-1, 0)}Q${at(-0.7, 0.2)} ${at(-0.58, 0.5)}Q${at(-0.5, 0.72)} ${at(-0.34, 0.7)}C${at(-0.26, 0.9)} ${at(-0.16, 1)} ${at(0, 1)}${rightSide}`;
  const shade = `M${at(0, 1)}${rightSide}Q${at(0.6, -0.08)} ${at(0.24, -0.07)}Q${at(0.3, 0.3)} ${at(0.08, 0.52)}Q${at(0.14, 0.8)} ${at(0, 1)}z`;
  const folds = `M${at(-0.34, 0.7)}Q${at(-0.26, 0.46)} ${at(-0.38, 0.2)}M${at(0.36, 0.62)}Q${at(0.34, 0.4)} ${at(0.46, 0.16)}M${at(-0.06, 0.84)}Q${at(-0.12, 0.66)} ${at(-0.06, 0.44)}`;
  // The fill needs a gradient with the id `peak` in the same document, which `range` puts in
  // front.
  return (
    path(`${ridge}Q${at(0, -0.16)} ${at(-1, 0)}z`, 'fill="url(#peak)"') +
    wash(shade, darker(rock, 0.5), 0.2) +
    line(folds, darker(rock, 0.45), 1.8, 0.45) +
    line(ridge, darker(rock, 0.58), 2.4, 0.9)
  );
}

const PINE = darker(mix(leaves, 0x2a6660, 0.6), 0.05);

/**
 * The origin is the foot of the trunk. Three tiers sit at 12, 27 and 42 above it, at scales of 1,
 * 0.8 and 0.6, each lighter than the one below.
 */
function pine(): string {
  const tier = (index: number) =>
    moved(
      [0, -12 - index * 15],
      solid('M-22 0Q-8-12 0-28Q8-12 22 0Q0 8-22 0z', lighter(PINE, index * 0.09)),
      1 - index * 0.2,
    );
  return pole('M0 0v-14', bark(valley), 3) + each(3, tier);
}

/** Three peaks, the highest of this height, with some pines at their feet. */
const range =
  (heights: readonly number[]): Draw =>
  variant => {
    const height = pick(heights, variant);
    // The highest peak goes first and the two lower ones stand further down the cell, in front of
    // it. Variant 0 of the mountain is 168 high, with side peaks of about 97 and 77.
    const peaks =
      moved([pick([8, -14, 20, -4], variant), 14], peak(84, height, pick([8, -10, 4, 14], variant))) +
      moved([-52, 38], peak(56, height * 0.58, -8)) +
      moved([44, 52], peak(62, height * pick([0.46, 0.62], variant), 6));
    // Variants 0 and 3 have no pines.
    const pines = variant % 3 ? moved([-18, 58], pine(), 0.7) + moved([2, 66], pine(), 0.55) : '';
    return `<defs>${linear('peak', PEAK_COLORS)}</defs>${mirrored(peaks + pines, variant % 2 === 1)}`;
  };

/**
 * Rows of two, three and two from the back to the front, so that nearer trees are painted over
 * those behind.
 */
const TREES: readonly Point[] = [
  [-34, -22],
  [36, -24],
  [-68, 18],
  [2, 14],
  [68, 16],
  [-34, 54],
  [34, 56],
];

const forest: Draw = variant => {
  const next = chances(variant * 48_271 + 977_777);
  const tree = (index: number) => {
    const [x, y] = TREES[index];
    // The order of the calls to `next` is part of the look: one more or one less changes every
    // tree after it.
    const chance = next();
    // At most one tree blooms: number 2 in variant 2, number 5 in variant 3, and none in variants
    // 0 and 1. It is also kept from becoming a pine below.
    const isInBloom = variant > 1 && index === variant * 3 - 4;
    const color = isInBloom ? lighter(bloom, 0.1) : mix(leaves, 0xc5c95a, next() * 0.45);
    const leafy = pole('M0 0v-24', bark(valley), 5) + foliage([0, -42, 33], color, 0.82);
    const drawing = chance < 0.35 && !isInBloom ? moved([0, 0], pine(), 1.3) : leafy;
    return moved([x + (next() - 0.5) * 14, y + (next() - 0.5) * 12], drawing);
  };
  return haze('undergrowth', oval(0, 10, 124, 80), darker(leaves, 0.25), 0.9) + each(TREES.length, tree);
};

const ripple = () => line('M-24 0q8-6 16 0t16 0t16 0', lighter(valley.water, 0.75), 2.4, 0.8);
/**
 * Index 0 alone bears a flower, so the four leaves of variant 0 have one bloom among them.
 */
const lotus = (index: number) =>
  solid('M0 0L15-5A17 8.5 0 1 0 17 1z', leaves, 1.1) + (index ? '' : solid(oval(0, -6, 6), bloom, 1));

/** Only what floats on it: the lake itself lies in the ground's layers. */
const water: Draw = variant =>
  strewn(variant + 3, 2, ripple, 0.7) + strewn(variant + 7, variant === 0 ? 4 : 0, lotus, 0.6);

const cloud: Draw = variant => {
  const puff = ([x, y, radius]: readonly number[]) => oval(x, y, radius, radius * 0.62);
  // Three puffs change with the variant; the broad one at the foot stays and holds them together.
  const puffs = [
    [pick([0, -24, 18, 30], variant), pick([-22, -40, -30, -12], variant), pick([66, 58, 74, 52], variant)],
    [-66, pick([12, -2, 20, -14], variant), 66],
    [66, pick([8, 18, -8, 14], variant), 68],
    [0, 30, 84],
  ].map(puff);
  const curl = variant === 0 ? luckyCloud(-84, -10, 0.9, 0xffffff, mix(rock, MIST, 0.45)) : '';
  // One path for all four puffs, so that they are filled as a single bank and not as four shapes
  // with edges of their own.
  const bank = path(puffs.join(''), 'fill="url(#bank)"');
  return `<defs>${linear('bank', [0xffffff, lighter(MIST, 0.5), MIST, MIST])}</defs>${mirrored(bank, variant % 2 === 1)}${curl}`;
};

/**
 * Mountains and hills share one drawing and differ only in the heights, one for each variant.
 */
export const wallTiles: Readonly<Record<WarTile<'walls'>, Draw>> = {
  mountain: range([168, 204, 148, 186]),
  hill: range([96, 108, 88, 102]),
  forest,
  water,
  cloud,
};
