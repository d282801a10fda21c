import type { ThingName } from '#art/maps/things';
import type { Cell } from './Plan';
import { lot, neighbours, sideBits, type Terrain } from './Terrain';

/** Something that is only looked at. Its cell need not be a whole number. */
export interface Prop {
  readonly thing: ThingName;
  readonly cell: Cell;
  readonly variant: number;
  readonly scale?: number;
}

const VARIANTS = 3;
/** How far, in cells, a tree or a rock may stand from the middle of its cell. */
const PLAY = 0.4;
/** One cell of the rim in so many has a cloud below it, and one of the water a ripple on it. */
const CLOUDED = 4;
const RIPPLED = 3;
/** In cells: clouds hide the feet of the cliffs. */
const CLOUD_DEPTH = 3.6;

/** From -0.5 to 0.5. */
const jitter = (cell: Cell, purpose: string): number => (lot(cell, purpose) % 101) / 100 - 0.5;

/** Takes a thing off the grid a little, so that a grove does not stand in ranks. */
const loosely = (thing: ThingName, cell: Cell): Prop => ({
  thing,
  cell: [cell[0] + PLAY * jitter(cell, 'column'), cell[1] + PLAY * jitter(cell, 'row')],
  variant: lot(cell, 'variant') % VARIANTS,
  scale: 1 + 0.3 * jitter(cell, 'scale'),
});

/** What is tall enough to hide a figure. */
export function standing(terrain: Terrain): Prop[] {
  const small = terrain.cells.flatMap((cell): Prop[] => {
    if (terrain.isWall(cell)) return [{ thing: 'wall', cell, variant: sideBits(cell, terrain.isWall) }];
    const thing = terrain.thingAt(cell);
    return thing ? [loosely(thing, cell)] : [];
  });
  const landmarks = terrain.plan.landmarks.map(([thing, ...cell], index) => ({
    thing,
    cell,
    variant: index % VARIANTS,
  }));
  return [...small, ...landmarks];
}

export function clouds(terrain: Terrain): Prop[] {
  return terrain.cells
    .filter(cell => terrain.isLand(cell) && !neighbours(cell).every(terrain.isLand))
    .filter(cell => lot(cell, 'cloud') % CLOUDED === 0)
    .map(cell => {
      const depth = CLOUD_DEPTH + 1.6 * jitter(cell, 'depth');
      return { ...loosely('cloud', cell), cell: [cell[0] + depth, cell[1] + depth] };
    });
}

export function ripples(terrain: Terrain): Prop[] {
  return terrain.cells
    .filter(cell => terrain.at(cell) === '~' && lot(cell, 'ripple') % RIPPLED === 0)
    .map(cell => loosely('ripple', cell));
}
