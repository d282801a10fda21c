/*
 * Draws the buildings of the war map as SVG text, in the colour of whoever holds them. The entry
 * point looks up a drawing function and a picture size by kind, calls the function with a palette
 * whose roof colour is the holder's, and shifts the result so that the cell's middle falls on a
 * fixed spot. Each function joins strings of shapes around (0, 0), and as SVG paints later shapes
 * over earlier ones, the order of the terms decides what stands in front.
 */
import type { Palette } from '#art/maps/palette';
import {
  block,
  darker,
  haze,
  iso,
  lighter,
  line,
  moved,
  onLeftFace,
  type Point,
  pole,
  polygon,
  rect,
  shadow,
  solid,
} from '#art/maps/pen';
import { building, eaveLanterns, type House, roof } from '#art/maps/things/house';
import { boulder, flame, jar } from '#art/maps/things/parts';
import { each, oval, wash } from '#art/shapes';
import { document } from '#art/svg';
import type { Color, Drawing } from '#engine';
import { valley } from './land';

// Roofs, awnings and flags show the holder's colour, which each gets as `palette.roof`.

/** How much of a picture lies below the middle of its cell. */
export const FOOT = 90;

/**
 * The point is the foot of the pole, which rises 138 before scaling; at a scale of 0.8 that is
 * about 110. The cloth takes the roof colour and so shows the holder.
 */
const banner = (at: Point, { roof: cloth, wood, gold }: Palette, scale = 1): string =>
  moved(
    at,
    solid('M2-132q26-6 52 8q-13 5-5 13q-13 4-7 13q-15 2-10 13q-15-5-30 0z', cloth) +
      line(oval(21, -109, 8), lighter(cloth, 0.7), 2.4) +
      pole('M0 0v-138', wood, 3) +
      solid('M0-150l5 12h-10z', gold, 1),
    scale,
  );

/**
 * Both calls need the same house, or the lanterns would not fit its eaves.
 */
const lived = (palette: Palette, house: House): string => building(palette, house) + eaveLanterns(palette, house);

function camp(palette: Palette): string {
  const wall = darker(palette.stone, 0.12);
  // The roof starts at 58, right where the block ends.
  const turret = (a: number, b: number) =>
    moved(iso(a, b), block(0.17, 0.17, 58, wall) + roof(0.3, 0.3, 58, palette.roof, palette.gold, 30));
  // Five merlons stand at -0.66, -0.33, 0, 0.33 and 0.66 along an edge, and `place` says which
  // edge. Their base of 30 is the height of the camp's wall, so the two must change together.
  const merlons = (a: number, b: number, place: (share: number) => Point) =>
    each(5, index => moved(place((index - 2) * 0.33), block(a, b, 10, wall, 30)));
  const gate = onLeftFace(iso(-0.2, 1.08), solid('M0 0v-18q13-18 26 0V0z', 0x3a2a22));
  // Painted from the back to the front: the far turret comes before the house, while the merlons,
  // the gate and the other three turrets come after it and may cover its foot.
  return (
    block(1.05, 1.05, 30, wall) +
    turret(-1, -1) +
    banner(iso(-0.9, 0.1, 30), palette, 1.2) +
    banner(iso(0.3, -0.95, 30), palette, 1.2) +
    moved([0, -34], lived(palette, { a: 0.62, b: 0.52, storeys: 2, height: 62 })) +
    merlons(0.09, 0.05, share => iso(share, 1)) +
    merlons(0.05, 0.09, share => iso(1, share)) +
    gate +
    turret(-1, 1) +
    turret(1, -1) +
    turret(1, 1)
  );
}

function farm(palette: Palette): string {
  // Four rows of crop at -0.26, -0.09, 0.08 and 0.25 keep within the bed, which reaches 0.34 to
  // each side. They lie at height 9, a little above the bed's 5.
  const field = (a: number, b: number, crop: Color) =>
    moved(
      iso(a, b),
      block(0.34, 0.34, 5, darker(palette.wood, 0.05)) +
        pole(
          each(4, row => polygon(iso(-0.26, row * 0.17 - 0.26, 9), iso(0.26, row * 0.17 - 0.26, 9))),
          crop,
          6,
        ),
    );
  return (
    moved([0, -26], building(palette, { a: 0.42, b: 0.34, height: 52, base: 6, pillars: palette.wood })) +
    field(-0.36, 0.56, 0x8fc25a) +
    field(0.6, -0.3, 0x8fc25a) +
    field(0.42, 0.5, 0xe8c352) +
    banner([84, -6], palette, 0.8)
  );
}

/**
 * The house has no base of its own and is raised by 66, the height of the stone block, so that it
 * stands on top of it.
 */
const tower = (palette: Palette): string =>
  block(0.48, 0.48, 66, darker(palette.stone, 0.1)) +
  onLeftFace(iso(-0.18, 0.48), solid('M0 0v-30q12-18 24 0V0z', 0x3a2a22)) +
  moved([0, -66], building(palette, { a: 0.33, b: 0.33, storeys: 2, height: 52, base: 0, front: 'windows' })) +
  banner([74, 14], palette, 0.8);

function market(palette: Palette): string {
  // Four stripes of 0.15 cover the awning from -0.3 to 0.3, the even ones in the holder's colour.
  // The cloth slopes from 58 down to 44.
  const stripe = (index: number) => {
    const [from, to] = [index * 0.15 - 0.3, index * 0.15 - 0.15];
    const cloth = polygon(iso(from, -0.2, 58), iso(to, -0.2, 58), iso(to, 0.26, 44), iso(from, 0.26, 44));
    return solid(cloth, index % 2 ? palette.plaster : palette.roof, 1.2);
  };
  // The awning comes last, so that it hides the tops of the poles.
  const stall =
    block(0.24, 0.14, 16, palette.wood) +
    each(3, index =>
      moved(iso(index * 0.16 - 0.16, 0, 20), solid(oval(0, 0, 7, 5), index % 2 ? 0xe58b6f : palette.gold, 1)),
    ) +
    pole('M-33-2v-42M3 17v-44M31 3v-56', palette.wood, 2.4) +
    each(4, stripe);
  return (
    moved([4, -20], lived(palette, { a: 0.56, b: 0.38, storeys: 2, height: 54, base: 6, pillars: palette.wood })) +
    moved([-66, 22], stall) +
    moved([62, 30], stall) +
    moved([-4, 48], jar(palette), 0.6)
  );
}

function mine(palette: Palette): string {
  // The origin is the gem's foot, so a smaller scale leaves it standing on the same spot. The
  // white wash covers the left half only, as a lit face.
  const gem = (at: Point, scale: number) =>
    moved(
      at,
      solid('M-8 0L-11-26L0-40L11-26L8 0z', 0xb9e6f2, 1.3) + wash('M0-39L-10-26L-7 0H0z', 0xffffff, 0.6),
      scale,
    );
  const shaft = onLeftFace(
    iso(-0.3, 0.34),
    solid(rect(0, -50, 40, 50), 0x2a2420) + pole('M0 0v-52h40V0', palette.wood, 5),
  );
  const rails = line(
    'M-30 16l-44 22M-10 26l-44 22M-44 21l22 11M-58 28l22 11M-72 35l22 11',
    darker(palette.wood, 0.2),
    3,
  );
  // The shaft has to follow the big boulder, or the rock would cover the opening; the roof then
  // goes over the shaft's frame.
  return (
    moved([10, -2], boulder(palette), 2.3) +
    moved([62, 22], boulder(palette), 1) +
    rails +
    shaft +
    moved([-14, 8], roof(0.46, 0.24, 52, palette.roof, palette.gold, 26)) +
    gem([34, 46], 1) +
    gem([52, 50], 0.6) +
    banner([44, -70], palette, 0.7)
  );
}

function spring(palette: Palette): string {
  // The dark oval lies 7 below the light one of the same size and shows as the thickness of the
  // stone. The water is 14 narrower at each side, which leaves a rim.
  const pool =
    solid(oval(0, 26, 88, 40), darker(palette.stone, 0.15)) +
    solid(oval(0, 19, 88, 40), lighter(palette.stone, 0.3)) +
    solid(oval(0, 20, 74, 31), palette.water) +
    line(oval(-20, 26, 30, 11) + oval(-20, 26, 14, 5), lighter(palette.water, 0.7), 2);
  const jet = line('M-20 26q-2-44-18-30M-20 26q2-50 18-30M-20 26v-46', 0xf2fcff, 4.5, 0.9);
  const pavilion = building(palette, { a: 0.36, b: 0.36, height: 62, base: 10, front: 'open' });
  return moved([30, -26], pavilion) + pool + jet + banner([-84, 6], palette, 0.8);
}

function pass(palette: Palette): string {
  const wall = darker(palette.stone, 0.14);
  // Four courses of 14 fill the lower 56 of the wall's 70. The upright joints are at 10 and 86 in
  // even rows and at 24 and 100 in odd ones, clear of the gate, which spans 34 to 78.
  const bricks = line(
    each(4, row => `M0 ${-14 - row * 14}h112M${10 + (row % 2) * 14} ${-row * 14}v-14m76 0v14`),
    darker(wall, 0.35),
    1.2,
    0.5,
  );
  const gate = solid('M34 0v-34q22-32 44 0V0z', darker(palette.lacquer, 0.35)) + line('M56 0v-48', palette.gold, 1.6);
  return (
    block(0.88, 0.36, 70, wall) +
    onLeftFace(iso(-0.88, 0.36), bricks + gate) +
    banner(iso(-0.8, -0.2, 70), palette, 0.8) +
    moved([0, -70], lived(palette, { a: 0.56, b: 0.24, height: 50, base: 0, front: 'windows' })) +
    banner(iso(0.82, -0.24, 70), palette, 0.8)
  );
}

function altar(palette: Palette): string {
  // The darker disc 12 below the top one makes the edge of the step. `up` lifts both, so the three
  // steps below lie at 0, 14 and 28.
  const step = (radius: number, up: number, color: Color) =>
    solid(oval(0, -up + 12, radius, radius / 2), darker(color, 0.25)) + solid(oval(0, -up, radius, radius / 2), color);
  const column = (x: number, y: number) =>
    moved(
      [x, y],
      block(0.09, 0.09, 70, palette.plaster) +
        block(0.13, 0.13, 6, palette.gold, 70) +
        solid(oval(0, -88, 13), palette.roof),
    );
  const bronze = darker(palette.gold, 0.15);
  const cauldron =
    pole('M-16-14l-4 16M16-14l4 16M0-12v18', bronze, 4) +
    solid('M-28-44q0 36 28 36t28-36z', bronze) +
    solid(oval(0, -44, 30, 9), palette.gold);
  // The rear columns are painted before the upper steps and the front ones after the fire, so the
  // altar stands between them. The cauldron is lifted by 28 to rest on the top step, which puts
  // its mouth at 72 and the flame, at 70, just inside.
  return (
    step(100, 0, lighter(palette.stone, 0.2)) +
    column(-54, -30) +
    column(54, -30) +
    step(72, 14, palette.roof) +
    step(50, 28, lighter(palette.stone, 0.5)) +
    haze('fire', oval(0, -104, 70), lighter(palette.roof, 0.5), 0.9) +
    moved([0, -28], cauldron) +
    moved([0, -70], flame(lighter(palette.roof, 0.2)), 3) +
    column(-78, 20) +
    column(78, 20)
  );
}

/**
 * The glow comes first, to lie behind everything. Two slabs of 16 carry the house, hence its lift
 * of 32.
 */
const hall = (palette: Palette): string =>
  haze('glory', oval(0, -190, 200, 200), 0xfff3c2, 0.9) +
  block(1.25, 1.25, 16, lighter(palette.stone, 0.3)) +
  block(1.08, 1.08, 16, lighter(palette.stone, 0.5), 16) +
  moved([0, -32], lived(palette, { a: 0.86, b: 0.74, storeys: 3, height: 72, wall: 0xfbe9b8 })) +
  banner(iso(-1.16, 1.16, 16), palette, 1.1) +
  banner(iso(1.1, -1.1, 16), palette, 1.1) +
  moved(iso(0, 1.3), block(0.4, 0.12, 9, palette.stone));

/**
 * Sizes are in the units of the drawing and have to leave room for its highest and widest parts.
 */
interface Look {
  readonly draw: (palette: Palette) => string;
  readonly width: number;
  /** Above the middle of its cell. */
  readonly tall: number;
}

const looks: Readonly<Record<string, Look>> = {
  camp: { draw: camp, width: 360, tall: 270 },
  farm: { draw: farm, width: 270, tall: 160 },
  tower: { draw: tower, width: 250, tall: 250 },
  market: { draw: market, width: 250, tall: 220 },
  mine: { draw: mine, width: 250, tall: 185 },
  spring: { draw: spring, width: 250, tall: 170 },
  pass: { draw: pass, width: 250, tall: 235 },
  altar: { draw: altar, width: 250, tall: 185 },
  hall: { draw: hall, width: 410, tall: 395 },
};

/** `res` is the map's name for the kind. */
export function warBuilding(res: string, holder: Color): Drawing {
  // A kind without an entry is drawn as a tower rather than failing.
  const { draw, width, tall } = looks[res] ?? looks.tower;
  // The holder's colour must come after the spread, or the valley's own roof colour would replace
  // it.
  const drawing = shadow(width / 2) + draw({ ...valley, roof: holder });
  // The cell's middle ends up at half the width and `tall` down from the top. A camp is 360 by 270
  // + 90 = 360, with its middle at (180, 270).
  return document(width, tall + FOOT, moved([width / 2, tall], drawing));
}
