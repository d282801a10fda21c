import type { LandName } from '#art/maps/lands';
import type { ThingName } from '#art/maps/things';

/** A column and a row. On the screen columns run down to the right and rows down to the left. */
export type Cell = readonly [column: number, row: number];

/**
 * A map as it is written. Each character of `rows` is a cell:
 *
 *     (space) abyss      .  ground      :  paved court      ~  water      W  wall
 *     #  road            =  bridge over water               +  bridge over the abyss
 *
 * Digits and the letters S and Q are marks on the road: what stands there is up to whoever builds the map.
 * Other characters are ground with a thing on it, as `things` says; for `afloat` it is water.
 */
export interface Plan {
  readonly land: LandName;
  readonly rows: readonly string[];
  readonly things?: Readonly<Record<string, ThingName>>;
  readonly afloat?: Readonly<Record<string, ThingName>>;
  readonly landmarks: readonly (readonly [thing: ThingName, ...cell: Cell])[];
}

/** An object that the game looks for by its name. */
export interface Spot {
  readonly id: number;
  readonly name: string;
  readonly cell: Cell;
  readonly properties?: Readonly<Record<string, number | string>>;
}
