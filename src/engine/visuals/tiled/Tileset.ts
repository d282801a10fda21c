/*
 * Works out which part of which picture a tile number stands for. `tile` answers from `known` and
 * turns to `find` only for a number not met before, so no picture is asked for until one of its
 * tiles is needed.
 */
import type { Picture } from '../../assets/Picture';
import type { Rect, Vec2 } from '../../scene/geometry';
import type { FileTileset } from './TiledFile';

/** A tile's look: a part of a picture, in the picture's units from its top left corner. */
export interface Tile {
  readonly picture: Picture;
  readonly part: Rect;
  /** From the cell's bottom left corner. */
  readonly offset: Vec2;
}

/** Finds the look of tiles by their numbers. */
export class Tileset {
  private readonly known = new Map<number, Tile | undefined>();

  constructor(
    private readonly sets: readonly FileTileset[],
    private readonly pictureOf: (image: string) => Picture,
  ) {
    for (const { source, firstgid } of sets) {
      if (source) throw new Error(`The tileset "${source}" (from tile ${firstgid}) is not embedded in the map`);
    }
  }

  tile(number: number): Tile | undefined {
    // Tests with `has`, since `undefined` is kept too: a number without a look is searched for
    // only once.
    if (!this.known.has(number)) this.known.set(number, this.find(number));
    return this.known.get(number);
  }

  private find(number: number): Tile | undefined {
    // Needs the sets in rising order of `firstgid`: the last one that starts at or below the
    // number owns it.
    const set = this.sets.findLast(one => one.firstgid <= number);
    if (!set || number === 0) return undefined;
    const index = number - set.firstgid;
    const offset = { x: set.tileoffset?.x ?? 0, y: -(set.tileoffset?.y ?? 0) };
    if (!set.image) {
      const own = set.tiles?.find(tile => tile.id === index);
      if (!own?.image) return undefined;
      const picture = this.pictureOf(own.image);
      return { picture, part: { x: 0, y: 0, width: picture.width, height: picture.height }, offset };
    }
    const { columns, tilewidth: width, tileheight: height, margin = 0, spacing = 0 } = set;
    // With `firstgid` 1, 4 columns, tiles of 32 by 32, margin 1 and spacing 2, number 6 has index
    // 5: column 1, row 1, so x and y are both 1 + 34 = 35.
    const x = margin + (index % columns) * (width + spacing);
    const y = margin + Math.floor(index / columns) * (height + spacing);
    const picture = this.pictureOf(set.image);
    picture.isSheet = true;
    return { picture, part: { x, y, width, height }, offset };
  }
}
