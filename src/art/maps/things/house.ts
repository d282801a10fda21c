/*
 * Turns the measurements of a building into strings of SVG, painted from back to front because
 * later shapes cover earlier ones. `building` lays the terrace and stacks the storeys on it; for
 * each storey it draws two flat facades, fits them to the two visible faces and sets a roof on
 * top. Plans are measured in cells from the middle, so a wall is twice `a` or `b` long, while
 * heights are in drawing units. `eaveLanterns` is called separately and repeats the default height
 * and base of `building`, which must stay equal for the lanterns to meet the eaves.
 */
import { each, oval, wash } from '../../shapes';
import { FLAME, type Palette } from '../palette';
import {
  between,
  block,
  darker,
  iso,
  lighter,
  line,
  lowered,
  moved,
  onLeftFace,
  onRightFace,
  type Point,
  pole,
  rect,
  solid,
  xy,
} from '../pen';

/** How far the corners of the eaves turn up. */
const LIFT = 16;

/** A hipped roof with raised eaves that reach `a` and `b` cells from its middle, at a height of `up`. */
export function roof(a: number, b: number, up: number, color: number, trim: number, rise = 30 + b * 44): string {
  // The ridge shortens as the plan gets squarer: `a` 1 and `b` 0.6 leave 0.46 cells on either side
  // of the middle. The floor of 0.04 keeps the two ends from crossing when `b` is large.
  const ridge = Math.max(a - b * 0.9, 0.04);
  const [ridgeLeft, ridgeRight] = [iso(-ridge, 0, up + rise), iso(ridge, 0, up + rise)];
  const [back, right, front, left] = [
    iso(-a, -b, up + LIFT),
    iso(a, -b, up + LIFT),
    iso(a, b, up + LIFT),
    iso(-a, b, up + LIFT),
  ];
  const sag = (from: Point, to: Point, by: number) => lowered(between(from, to), by);
  const hip = (top: Point, corner: Point) => `M${xy(top)}Q${xy(sag(top, corner, rise * 0.34))} ${xy(corner)}`;
  // The two ends of the roof pass the same point as `top` and `otherTop`, which makes the slope a
  // triangle whose ribs fan out from one point.
  const slope = (top: Point, corner: Point, otherCorner: Point, otherTop: Point, shade: number) => {
    const belly = sag(corner, otherCorner, LIFT * 2);
    // Evaluates the same quadratic curve that `edge` draws, so the ribs end exactly on the sagging
    // eave.
    const eave = (share: number) => between(between(corner, belly, share), between(belly, otherCorner, share), share);
    // About one rib for 11 units of width: a span of 110 gives 10 ribs, and the half steps put
    // them at shares 0.05, 0.15 and so on, clear of the hips.
    const count = Math.round(Math.abs(corner[0] - otherCorner[0]) / 11);
    const rib = (index: number) => hip(between(top, otherTop, (index + 0.5) / count), eave((index + 0.5) / count));
    const edge = `M${xy(corner)}Q${xy(belly)} ${xy(otherCorner)}`;
    return (
      moved([0, 3], pole(edge, darker(color, 0.35), 4)) +
      solid(
        `${hip(top, corner)}Q${xy(belly)} ${xy(otherCorner)}Q${xy(sag(otherTop, otherCorner, rise * 0.34))} ${xy(otherTop)}z`,
        shade,
      ) +
      line(each(count, rib), darker(shade, 0.4), 1.4, 0.55) +
      line(edge, lighter(shade, 0.4), 2)
    );
  };
  const horns = `M${xy(ridgeLeft)}q-9-4-7-15M${xy(ridgeRight)}q10 2 11-10`;
  // The far slope comes first and the front one last, so that nearer slopes cover farther ones;
  // hips and ridge then hide the seams.
  return (
    slope(ridgeLeft, back, right, ridgeRight, darker(color, 0.3)) +
    slope(ridgeLeft, left, back, ridgeLeft, darker(color, 0.1)) +
    slope(ridgeRight, front, right, ridgeRight, darker(color, 0.18)) +
    slope(ridgeLeft, left, front, ridgeRight, lighter(color, 0.1)) +
    pole(hip(ridgeLeft, left) + hip(ridgeRight, front) + hip(ridgeRight, right), lighter(color, 0.3), 3) +
    pole(`M${xy(ridgeLeft)}L${xy(ridgeRight)}${horns}`, trim, 4)
  );
}

export interface House {
  /** Cells from the middle to the walls. */
  readonly a: number;
  readonly b: number;
  /**
   * Height of the ground storey, 74 by default; the storeys above get 0.8 of it.
   */
  readonly height?: number;
  readonly storeys?: number;
  readonly roof?: number;
  readonly wall?: number;
  readonly pillars?: number;
  /** What is in the middle of the front: a door where nothing is said. "open" has no walls at all. */
  readonly front?: 'windows' | 'open';
  /** The height of its terrace. */
  readonly base?: number;
}

/** Bays between pillars, each with a window or the door. */
function facade(
  palette: Palette,
  house: House,
  length: number,
  height: number,
  hasDoor: boolean,
  shade: number,
): string {
  const { wall = palette.plaster, pillars = palette.lacquer, front } = house;
  // The count stays odd so that there is a middle bay for the door. A wall of 115 gets 3 bays,
  // with the door at index 1.
  const bays = length > 130 ? 5 : length > 70 ? 3 : 1;
  const bay = length / bays;
  const pane = palette.isNight ? FLAME : darker(palette.wood, 0.35);
  const opening = (index: number) => {
    const x = index * bay;
    if (hasDoor && index === (bays - 1) / 2) {
      return (
        solid(rect(x + 3, -height * 0.72, bay - 6, height * 0.72), darker(pillars, 0.5), 1) +
        line(`M${xy([x + bay / 2, 0])}v${-height * 0.7}`, palette.gold, 1)
      );
    }
    const [left, top, wide, high] = [x + bay * 0.24, -height * 0.68, bay * 0.52, height * 0.36];
    const lattice = `M${xy([left + wide / 2, top])}v${high}M${xy([left, top + high / 2])}h${wide}`;
    return solid(rect(left, top, wide, high), pane, 1.2) + line(lattice, palette.isNight ? palette.wood : wall, 1.3);
  };
  // Drawn flat, with the foot of the wall at 0 and up as negative. The dark strip under the eaves
  // comes after the openings so that it shades them too.
  const walls =
    solid(rect(0, -height, length, height), darker(wall, shade)) +
    each(bays, opening) +
    wash(rect(0, -height, length, height * 0.3), 0x20160f, 0.3);
  const posts =
    front === 'open'
      ? `M0 0v${-height}M${length} 0v${-height}M0 -14h${length}`
      : each(bays + 1, index => `M${xy([index * bay, 0])}v${-height}`);
  return (front === 'open' ? '' : walls) + pole(posts, darker(pillars, shade), 4);
}

export const redLantern = (at: Point, { lacquer, gold, isNight }: Palette): string =>
  moved(
    at,
    line('M0-16v38', gold, 1.6) +
      solid(oval(0, 2, 9, 10), isNight ? 0xf08a3c : lighter(lacquer, 0.1), 1.2) +
      wash(oval(-1, 1, 3.6, 8), FLAME, 0.7),
  );

/** A building on its terrace, seen from its corner, with its front down to the left. */
export function building(palette: Palette, house: House): string {
  const { a, b, height = 74, storeys = 1, base = 12, front } = house;
  const storey = (level: number) => {
    // Each level loses 14 percent of the ground plan, so level 2 has 0.72 of `a` and `b`.
    const [wide, deep] = [a * (1 - level * 0.14), b * (1 - level * 0.14)];
    const tall = level === 0 ? height : height * 0.8;
    // Adds up the storeys below with a gap of 14 above each. The defaults give floors at 12, 100
    // and 173.2.
    const floor = base + (level === 0 ? 0 : height + 14 + (level - 1) * (height * 0.8 + 14));
    const farPillar =
      front === 'open' ? pole(`M${xy(iso(-wide, -deep, floor))}v${-tall}`, darker(palette.lacquer, 0.3), 4) : '';
    // A roof with a storey above it stays low; `undefined` lets the top one fall back to the
    // default rise of `roof`.
    const rise = level < storeys - 1 ? 34 : undefined;
    return (
      farPillar +
      onRightFace(iso(wide, deep, floor), facade(palette, house, deep * 128, tall, false, 0.2)) +
      onLeftFace(iso(-wide, deep, floor), facade(palette, house, wide * 128, tall, level === 0 && !front, 0)) +
      roof(wide + 0.27, deep + 0.27, floor + tall, house.roof ?? palette.roof, palette.gold, rise)
    );
  };
  const steps = front === 'windows' ? '' : moved(iso(0, b + 0.26), block(0.24, 0.1, base / 2, palette.stone));
  return (base > 0 ? block(a + 0.16, b + 0.16, base, palette.stone) + steps : '') + each(storeys, storey);
}

/** Lanterns under the two ends of the front eaves. */
export const eaveLanterns = (palette: Palette, { a, b, height = 74, base = 12 }: House): string =>
  [-1, 1].map(side => redLantern(iso(side * (a + 0.16), b + 0.22, base + height - 18), palette)).join('');
