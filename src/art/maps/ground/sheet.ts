/*
 * Lays out every shape and variant of one kind of ground in a single document, row by row. Sizes
 * and counts come from sheets, and the painter of the same name draws each tile around its own
 * origin, which tileSheet then moves into place.
 */
import type { Drawing } from '#engine';
import { each, wash } from '../../shapes';
import { document } from '../../svg';
import type { Palette } from '../palette';
import { moved, rect } from '../pen';
import { columnsOf, type SheetName, sheets } from '../sheets';
import { cliff, fall } from './cliffs';
import { court, land, water, way } from './patches';
import { ground, groundWash, road } from './surface';

/** Each draws one tile around the middle of its cell. */
const painters: Record<SheetName, (palette: Palette, shape: number, variant: number) => string> = {
  cliff,
  land,
  inland: palette => wash(rect(-68, -68, 136, 72), palette.ground),
  wash: groundWash,
  ground,
  court,
  water,
  fall,
  path: way,
  road,
};

export function tileSheet(palette: Palette, name: SheetName): Drawing {
  const { width, height, middle, shapes, variants } = sheets[name];
  const count = shapes * variants;
  const columns = columnsOf(sheets[name]);
  // The variants of a shape follow one another: with 3 variants, index 7 is shape 2, variant 1.
  const tile = (index: number) =>
    moved(
      [((index % columns) + 0.5) * width, Math.floor(index / columns) * height + middle],
      painters[name](palette, Math.floor(index / variants), index % variants),
    );
  return document(columns * width, Math.ceil(count / columns) * height, each(count, tile));
}
