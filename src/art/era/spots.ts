import { FLAME, paletteOf } from '../maps/palette';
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
  polygon,
  rect,
  shadow,
  solid,
} from '../maps/pen';
import { boulder, flame } from '../maps/things/parts';
import { each, oval, turned, wash } from '../shapes';

// What stands on the maps of the era, each drawn around its foot. They keep their colours in every land.

const palette = paletteOf('foothill');
const { stone, wood, lacquer, gold } = palette;
const WATER = 0x6fd0dc;
const STRAW = 0xd2b06a;
const HOLLOW = 0x2a211c;

/** In cells from its middle, and in pixels high. */
interface ChestShape {
  readonly a: number;
  readonly b: number;
  readonly height: number;
  readonly color: number;
}

const small: ChestShape = { a: 0.34, b: 0.24, height: 28, color: 0x3f7078 };
const big: ChestShape = { a: 0.46, b: 0.31, height: 38, color: lacquer };
const LID = 15;

function fittings({ a, b, height }: ChestShape, up: number): string {
  const length = a * 128;
  const bands = line(`M8 0v${-up}M${length - 8} 0v${-up}`, gold, 4);
  return onLeftFace(iso(-a, b), bands + solid(oval(length / 2, 4 - height, 7, 8), gold, 1.2));
}

function shut(shape: ChestShape): string {
  const { a, b, height, color } = shape;
  const straps = [-1, 1].map(side =>
    polygon(iso(side * (a - 0.12), -b, height + LID), iso(side * (a - 0.12), b, height + LID)),
  );
  return (
    haze('glow', oval(0, -22, 76, 62), FLAME, 0.6) +
    shadow(a * 160) +
    block(a, b, height, color) +
    block(a, b, LID, lighter(color, 0.1), height) +
    line(straps.join(''), gold, 4) +
    fittings(shape, height + LID)
  );
}

function open(shape: ChestShape): string {
  const { a, b, height, color } = shape;
  const lid = polygon(
    iso(-a, -b, height),
    iso(a, -b, height),
    iso(a, -b - 0.14, height + b * 120),
    iso(-a, -b - 0.14, height + b * 120),
  );
  const [inA, inB] = [a - 0.05, b - 0.05];
  const inside = polygon(
    iso(-inA, -inB, height),
    iso(inA, -inB, height),
    iso(inA, inB, height),
    iso(-inA, inB, height),
  );
  return (
    shadow(a * 160) +
    solid(lid, darker(color, 0.35)) +
    block(a, b, height, darker(color, 0.12)) +
    wash(inside, HOLLOW) +
    fittings(shape, height)
  );
}

function spring(filling: string): string {
  const pebble = (index: number) => moved([-44 + index * 22, 20 - Math.abs(index - 2) ** 2 * 3], boulder(palette), 0.3);
  return (
    shadow(70) +
    moved([-26, -18], boulder(palette), 0.8) +
    moved([12, -20], boulder(palette), 1.2) +
    solid(oval(0, 0, 52, 22), darker(stone, 0.25)) +
    filling +
    each(5, pebble)
  );
}

const water =
  solid(oval(0, -1, 45, 17), WATER, 1) +
  line('M10-58q-10 6-10 54', WATER, 9) +
  line('M9-57q-9 8-9 48', 0xffffff, 3, 0.8) +
  line(oval(0, -2, 15, 5) + oval(0, -2, 30, 11), 0xffffff, 1.5, 0.7);

const lamp = (light: string): string =>
  shadow(44) +
  block(0.24, 0.24, 10, stone) +
  block(0.09, 0.09, 44, stone, 10) +
  block(0.22, 0.22, 8, stone, 54) +
  solid(rect(-18, -96, 36, 38), HOLLOW) +
  light +
  pole('M-18-58v-36M18-58v-36', stone, 4) +
  solid('M-42-98Q-14-102 0-128Q14-102 42-98Q22-86 0-86T-42-98z', palette.roof) +
  solid(oval(0, -130, 6), gold, 1);

const lampFire =
  haze('glow', oval(0, -76, 78), FLAME, 0.7) +
  wash(rect(-17, -94, 34, 35), 0xffe9a8) +
  moved([0, -60], flame(0xff9a3c));

const lever = (angle: number, knob: number): string =>
  shadow(52) +
  block(0.32, 0.26, 20, stone) +
  turned(0, -22, angle, pole('M0 0v-62', wood, 6) + solid(oval(0, -68, 12), knob)) +
  solid('M-20-18a20 20 0 0 1 40 0q-20 9-40 0z', darker(gold, 0.2)) +
  solid(oval(0, -24, 4), HOLLOW, 1);

/** It faces the viewer, and so bars a road of either direction. */
const door = (leaves: string): string =>
  shadow(76) +
  leaves +
  [-52, 52].map(x => moved([x, 2], block(0.1, 0.1, 112, stone))).join('') +
  solid(rect(-66, -128, 132, 18), darker(stone, 0.1)) +
  solid('M-78-138q14 4 22-10H56q8 14 22 10q-8 12-20 12H-58q-12 0-20-12z', palette.roof);

const leaves =
  solid(rect(-42, -112, 42, 116) + rect(0, -112, 42, 116), darker(stone, 0.3)) +
  line(rect(-34, -102, 68, 96), darker(stone, 0.55), 1.5) +
  solid(oval(0, -56, 20), lacquer) +
  line(`${oval(0, -56, 12)}M0-76v40`, gold, 2.4);

const plate = (height: number, mark: number): string =>
  block(0.36, 0.36, height, darker(stone, 0.15)) + line(oval(0, -height, 22, 11) + oval(0, -height, 9, 4.5), mark, 3);

const plank = (x: number, y: number, angle: number) =>
  turned(x, y, angle, solid(rect(-36, -5, 72, 11), lighter(wood, 0.2), 1.3));

const planks = (): string =>
  wash('M-62 0L-34-10L-22-22L0-30L18-16L40-14L62 0L36 10L24 22L0 30L-20 16L-42 14z', 0x1f4450, 0.92) +
  line(oval(2, 4, 20, 7), WATER, 1.5, 0.6) +
  plank(-22, -14, -58) +
  plank(26, 4, 20) +
  plank(-8, 14, -8) +
  pole('M-48 4v-50M48 4v-50', wood, 4) +
  line('M-48-40Q0-18 48-40', lacquer, 3.5) +
  solid('M-22-32l14 2l-8 17zM8-30l14-2l-6 19z', gold, 1);

const sign = (): string =>
  shadow(34) +
  pole('M0 0v-96', wood, 7) +
  turned(
    0,
    -76,
    -5,
    solid('M-48 0l18-17h70v34h-70z', lighter(wood, 0.5)) + line('M-24-6h52M-24 6h36', darker(wood, 0.5), 3),
  ) +
  turned(0, -42, 6, solid('M40 0l-13-12h-54v24h54z', lighter(wood, 0.35)) + line('M-16 0h36', darker(wood, 0.5), 3));

const stranger = (): string =>
  haze('glow', oval(0, -56, 70, 80), 0xbff5d8, 0.6) +
  shadow(42) +
  pole('M-8 0v-22M9 0v-22', 0x4a4f5a, 8) +
  pole('M36 4l-6-118', wood, 3.4) +
  solid('M-16-80h32l10 62q-26 8-52 0z', 0x4f8f7c) +
  solid('M-18-84h36l16 44l-11-5l-5 9l-9-8l-9 9l-9-9l-9 8l-5-9l-11 5z', STRAW) +
  line('M-10-76l-7 28M0-76v30M10-76l7 28', darker(STRAW, 0.35), 1.3) +
  solid(oval(32, -62, 6), 0xf3d3b3, 1.2) +
  solid(oval(0, -94, 17, 16), 0xf3d3b3) +
  line('M-9-92h5M4-92h5M-3-85q3 2 6 0', HOLLOW, 1.6) +
  solid('M-44-102L0-132L44-102Q0-94-44-102z', lighter(STRAW, 0.2)) +
  line('M0-132l-20 32M0-132l20 32', darker(STRAW, 0.3), 1.2);

const SILKS = [0x4f8fc0, 0xc9503c, 0xe3a63a];

/** With a gold knot above, and a notch below. */
const silk = (x: number, color: number): string =>
  solid(`M${x - 11}-96h22v66l-11-10l-11 10z`, color) +
  line(`M${x - 5}-88v42M${x + 5}-88v42`, lighter(color, 0.4), 1.5) +
  solid(oval(x, -95, 6, 5), gold, 1.2);

const silkRack = (left: readonly number[]): string =>
  shadow(62) +
  pole('M-50 0v-112M50 0v-112', wood, 7) +
  left.map(index => silk((index - 1) * 30, SILKS[index])).join('') +
  pole('M-64-98h128', wood, 7) +
  solid('M-72-112Q0-124 72-112l-8-14Q0-138-64-126z', palette.roof);

export const spots: Readonly<Record<string, () => string>> = {
  chest: () => shut(small),
  chest_open: () => open(small),
  coffer: () => shut(big),
  coffer_open: () => open(big),
  spring: () => haze('glow', oval(0, -20, 78, 60), WATER, 0.6) + spring(water),
  spring_dry: () => spring(line('M-30-2l16 4l10-8l14 9l18-5M-4-6l-2-9M10 3l-3 9', darker(stone, 0.6), 1.5)),
  lamp: () => lamp(line('M0-60q3-8-1-14', stone, 2)),
  lamp_lit: () => lamp(lampFire),
  lever: () => lever(-30, lacquer),
  lever_pulled: () => lever(52, 0x5f9a72),
  door: () => door(leaves),
  door_open: () => door(''),
  plate: () => plate(10, lacquer),
  plate_down: () => plate(2, 0x5f9a72),
  silks: () => haze('glow', oval(0, -64, 80, 72), FLAME, 0.6) + silkRack([0, 1, 2]),
  silks_taken: () => silkRack([0, 2]),
  planks,
  sign,
  stranger,
};
