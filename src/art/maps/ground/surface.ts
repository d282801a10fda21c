/*
 * Paints what lies on the ground: broad washes of colour, small marks such as tufts and pebbles,
 * and the road as stones or a bridge. When the cover is planks, ground and stones branch off early
 * to plainer patterns. Chance is seeded from the variant alone, so a tile does not depend on which
 * others were drawn before it. For road, the sides decide between the two forms.
 */
import { chances } from '../../chance';
import { each, oval, wash } from '../../shapes';
import { mix } from '../../svg';
import type { Palette } from '../palette';
import { darker, haze, iso, lighter, line, lowered, moved, type Point, pole, polygon, solid, xy } from '../pen';
import { Side } from '../sheets';

/** A patch of lighter or darker ground, wider than any cell. */
export function groundWash({ ground, leaves, rock, road, cover }: Palette, _shape: number, variant: number): string {
  // A missing cover means grass, so only then do the leaves give the tint.
  const green = cover ? rock : leaves;
  const [color, opacity] = [
    [lighter(ground, 0.6), 0.42],
    [green, 0.26],
    [mix(ground, road, 0.7), 0.4],
    [darker(green, 0.1), 0.18],
  ][variant];
  return haze(`wash${variant}`, oval(0, 0, 190, 94), color, cover === 'planks' ? opacity / 2 : opacity);
}

function planks({ ground }: Palette, variant: number): string {
  const seam = (a: number) => `M${xy(iso(a, -0.5))}L${xy(iso(a, 0.5))}`;
  // The remainder picks the plank and variant / 10 the joint's place along it: variant 4 puts it
  // at 0 on the middle plank. The seam at 0.5 is left to the next cell, whose own first seam falls
  // there.
  const a = -0.5 + (variant % 3) / 3;
  const joint = `M${xy(iso(a, variant / 10 - 0.4))}L${xy(iso(a + 1 / 3, variant / 10 - 0.4))}`;
  return line(each(3, index => seam(-0.5 + index / 3)) + (variant > 0 ? joint : ''), darker(ground, 0.34), 1.5);
}

/** What lies and grows on the ground. */
export function ground(palette: Palette, _shape: number, variant: number): string {
  const { ground: color, cover, rock, bloom } = palette;
  if (cover === 'planks') return planks(palette, variant);
  const next = chances(variant * 7919 + 31);
  const somewhere = (): Point => iso((next() - 0.5) * 0.7, (next() - 0.5) * 0.7);
  const tuft = line('M-6 0l-3-7M-1 0v-11M4 0l4-8', darker(color, 0.3), 1.7, 0.75);
  const pebble =
    wash(oval(1, 2, 7, 3), darker(color, 0.3), 0.5) + wash(oval(0, 0, 6, 3.6), lighter(mix(rock, color, 0.5), 0.25));
  const drift = line('M-20 2q12-9 22-4q8-4 18 3', mix(color, rock, 0.3), 2, 0.7);
  const petal = wash(oval(0, 0, 3, 2) + oval(9, 4, 2.4, 1.6), bloom, 0.9);
  const marks = {
    grass: [tuft, tuft, tuft, petal, tuft, pebble],
    gravel: [pebble, tuft, pebble, petal],
    snow: [drift],
  };
  const kinds = marks[cover ?? 'grass'];
  // Grass in variant 3 gets three marks, counted on from kinds[3]: petal, tuft, pebble. Snow gets
  // a single drift.
  return each(cover === 'snow' ? 1 : 2 + (variant % 2), index =>
    moved(somewhere(), kinds[(variant + index) % kinds.length]),
  );
}

/** Flat stones that show the way. */
function stones({ road, cover, gold }: Palette, variant: number): string {
  if (cover === 'planks')
    return line(polygon(iso(-0.1, -0.1), iso(0.1, -0.1), iso(0.1, 0.1), iso(-0.1, 0.1)), gold, 1.6, 0.7);
  const next = chances(variant * 4409 + 11);
  const stone = ([x, y]: Point, size: number) =>
    wash(oval(x, y + 2, size, size / 2), darker(road, 0.24), 0.6) +
    wash(oval(x, y, size, size / 2), lighter(road, 0.35));
  return each(3, index => {
    // Three steps of 2.1 radians make nearly a full circle, so the stones surround the middle; the
    // variant turns the whole ring.
    const turn = index * 2.1 + variant;
    return stone(iso(Math.cos(turn) * 0.19, Math.sin(turn) * 0.19), 7 + next() * 8);
  });
}

const HALF = 0.36;

/** Planks with a rail on each side where the road does not go on. */
function bridge({ wood, lacquer, gold }: Palette, sides: number): string {
  // Half a cell is 0.5, so 0.62 carries the deck 0.12 over the border to overlap its neighbour,
  // while HALF stops short of it.
  const reach = (side: number) => (sides & side ? 0.62 : HALF);
  const [left, top] = [-reach(Side.UP_LEFT), -reach(Side.UP_RIGHT)];
  const [right, bottom] = [reach(Side.DOWN_RIGHT), reach(Side.DOWN_LEFT)];
  const deck = [iso(left, top, 4), iso(right, top, 4), iso(right, bottom, 4), iso(left, bottom, 4)];
  // Seams lie across the run of the road; where it runs both ways, the first axis decides.
  const runsAlongA = sides & (Side.UP_LEFT | Side.DOWN_RIGHT);
  const seam = (at: number) =>
    runsAlongA
      ? `M${xy(iso(at, top, 4))}L${xy(iso(at, bottom, 4))}`
      : `M${xy(iso(left, at, 4))}L${xy(iso(right, at, 4))}`;
  const rail = (side: number, [a, b]: Point, [toA, toB]: Point) => {
    if (sides & side) return '';
    // Stands from 14 below the ground to 24 above it, past the rail at 18, and carries its gold
    // ball at 26.
    const post = (at: Point) =>
      pole(`M${xy(lowered(at, 14))}v-38`, lacquer, 4) + solid(oval(at[0], at[1] - 26, 3.6), gold, 1);
    return pole(`M${xy(iso(a, b, 18))}L${xy(iso(toA, toB, 18))}`, lacquer, 3) + post(iso((a + toA) / 2, (b + toB) / 2));
  };
  // The darker copy, 7 lower, shows as the thickness of the deck. The two upper rails come before
  // the lower ones, which stand nearer to the viewer and have to cover them.
  return (
    wash(polygon(...deck.map(point => lowered(point, 7))), darker(wood, 0.4)) +
    wash(polygon(...deck), lighter(wood, 0.38)) +
    line(
      each(5, index => seam(-0.4 + index / 5)),
      darker(wood, 0.1),
      1.4,
      0.8,
    ) +
    rail(Side.UP_LEFT, [left, top], [left, bottom]) +
    rail(Side.UP_RIGHT, [left, top], [right, top]) +
    rail(Side.DOWN_RIGHT, [right, top], [right, bottom]) +
    rail(Side.DOWN_LEFT, [left, bottom], [right, bottom])
  );
}

export const road = (palette: Palette, sides: number, variant: number): string =>
  sides === 0 ? stones(palette, variant) : bridge(palette, sides);
