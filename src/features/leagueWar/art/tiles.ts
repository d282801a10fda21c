import { chances } from '#art/chance';
import { moved } from '#art/maps/pen';
import { each } from '#art/shapes';

/** Draws one look of a tile around the middle of its cell. */
export type Draw = (variant: number) => string;

/** Some things here and there on a cell. */
export function strewn(seed: number, count: number, draw: (index: number) => string, reach = 1): string {
  const next = chances(seed * 7919 + 104_729);
  return each(count, index => moved([(next() - 0.5) * 150 * reach, (next() - 0.5) * 96 * reach], draw(index)));
}
