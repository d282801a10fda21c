/** How the tile sheets are laid out: what the builder of maps and the painter of tiles agree on. */

export const TILE = { width: 128, height: 64 } as const;

export interface Sheet {
  /** The width of one tile. */
  readonly width: number;
  readonly height: number;
  /** How far below the tile's upper edge the middle of its cell lies. */
  readonly middle: number;
  readonly shapes: number;
  /** Looks of each shape, so that a long edge does not repeat itself. */
  readonly variants: number;
}

/** The bits of a patch's shape: which of the four cells around a cell's top corner belong to it. */
export const Corner = { TOP: 1, RIGHT: 2, BOTTOM: 4, LEFT: 8, ALL: 15 } as const;

/** The bits of the shape of a bridge or wall: towards which side neighbours it goes on. */
export const Side = { UP_LEFT: 1, UP_RIGHT: 2, DOWN_RIGHT: 4, DOWN_LEFT: 8 } as const;

/** A patch lies between four cells, so that its outline can be round where cells are not. */
const patch: Sheet = { width: 160, height: 96, middle: 74, shapes: 16, variants: 3 };

export const sheets = {
  /** Its shape is the number of sides that face the abyss, 0 to 2. */
  cliff: { width: 176, height: 340, middle: 40, shapes: 3, variants: 3 },
  land: patch,
  /** A plain rectangle over a patch and a quarter of each of its neighbours. */
  inland: { width: 136, height: 72, middle: 68, shapes: 1, variants: 1 },
  wash: { width: 400, height: 200, middle: 100, shapes: 1, variants: 4 },
  ground: { width: 128, height: 72, middle: 40, shapes: 1, variants: 8 },
  court: patch,
  water: patch,
  fall: { width: 128, height: 400, middle: 30, shapes: 1, variants: 1 },
  path: patch,
  /** Shape 0 are the stones of a road, the others are bridges. */
  road: { width: 176, height: 144, middle: 72, shapes: 16, variants: 3 },
} as const satisfies Record<string, Sheet>;

export type SheetName = keyof typeof sheets;
export const sheetNames = Object.keys(sheets) as SheetName[];

/** Tiles in a row of a sheet's picture. */
export const columnsOf = ({ shapes, variants }: Sheet): number => Math.ceil(Math.sqrt(shapes * variants));

export const tileIndex = ({ variants }: Sheet, shape: number, variant: number): number =>
  shape * variants + (variant % variants);

/** A thing stands on the middle of the diamond that is as wide as its picture and touches the lower edge. */
export const footOf = (width: number): number => width / 4;
