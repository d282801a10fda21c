import type { Size, Vec2 } from '../../scene/geometry';

export interface GridSettings {
  readonly orientation: 'orthogonal' | 'isometric' | 'staggered' | 'hexagonal';
  readonly columns: number;
  readonly rows: number;
  readonly tileWidth: number;
  readonly tileHeight: number;
  /** Staggered and hexagonal maps move every other column (x) or row (y) by half a cell. */
  readonly staggerAxis: 'x' | 'y';
  readonly staggerIndex: 'odd' | 'even';
  readonly hexSideLength: number;
}

/** Where the cells of a map lie. Places count in pixels from the map's bottom left corner, rows from its top. */
export class TileGrid {
  readonly size: Size;

  constructor(readonly settings: GridSettings) {
    this.size = sizeOf(settings);
  }

  /** The bottom left corner of a cell's rectangle. */
  cell(column: number, row: number): Vec2 {
    const { orientation, rows, tileWidth: width, tileHeight: height } = this.settings;
    const { height: total } = this.size;
    if (orientation === 'orthogonal') return { x: column * width, y: total - (row + 1) * height };
    if (orientation === 'isometric') {
      return { x: ((column - row + rows - 1) * width) / 2, y: total - ((column + row + 2) * height) / 2 };
    }
    const { staggerAxis, staggerIndex, hexSideLength } = this.settings;
    const isShifted = (line: number) => line % 2 === (staggerIndex === 'odd' ? 1 : 0);
    const side = orientation === 'hexagonal' ? hexSideLength : 0;
    if (staggerAxis === 'x') {
      const pitch = (width + side) / 2;
      return { x: column * pitch, y: total - (row + 1) * height - (isShifted(column) ? height / 2 : 0) };
    }
    const pitch = (height + side) / 2;
    return { x: column * width + (isShifted(row) ? width / 2 : 0), y: total - row * pitch - height };
  }

  /** The place of a point of the map's file, which counts downwards and, on isometric maps, along the edges. */
  point(x: number, y: number): Vec2 {
    const { orientation, rows, tileWidth: width, tileHeight: height } = this.settings;
    if (orientation !== 'isometric') return { x, y: this.size.height - y };
    return { x: ((x - y) / height + rows) * (width / 2), y: this.size.height - (x + y) / 2 };
  }
}

function sizeOf({ orientation, columns, rows, tileWidth, tileHeight, ...stagger }: GridSettings): Size {
  if (orientation === 'orthogonal') return { width: columns * tileWidth, height: rows * tileHeight };
  if (orientation === 'isometric') {
    return { width: ((columns + rows) * tileWidth) / 2, height: ((columns + rows) * tileHeight) / 2 };
  }
  const side = orientation === 'hexagonal' ? stagger.hexSideLength : 0;
  if (stagger.staggerAxis === 'x') {
    const overlap = Math.floor((tileWidth - side) / 2);
    return {
      width: (tileWidth - overlap) * columns + overlap,
      height: tileHeight * rows + Math.floor(tileHeight / 2),
    };
  }
  const overlap = Math.floor((tileHeight - side) / 2);
  return { width: tileWidth * columns + Math.floor(tileWidth / 2), height: (tileHeight - overlap) * rows + overlap };
}
