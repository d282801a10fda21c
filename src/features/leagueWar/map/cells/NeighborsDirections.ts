import type { Vec2 } from '#engine';
import { isShifted } from './MapInfo';

/** Rows count downwards. The order of a list of steps decides between routes of equal length. */
export type Step = readonly [dx: number, dy: number];

interface StaggeredSteps {
  readonly plain: readonly Step[];
  readonly shifted: readonly Step[];
}

// biome-ignore format: a line for each kind of cell
const normal: Readonly<Record<'straight' | 'diagonal', readonly Step[]>> = {
  straight: [[0, -1], [1, 0], [0, 1], [-1, 0]],
  diagonal: [[0, -1], [1, -1], [1, 0], [1, 1], [0, 1], [-1, 1], [-1, 0], [-1, -1]],
};

// biome-ignore format: a line for each kind of cell
const hexagonal: Readonly<Record<'x' | 'y', StaggeredSteps>> = {
  x: {
    plain: [[1, 0], [1, -1], [0, -1], [-1, -1], [-1, 0], [0, 1]],
    shifted: [[1, 1], [1, 0], [0, -1], [-1, 0], [-1, 1], [0, 1]],
  },
  y: {
    plain: [[1, 0], [0, -1], [-1, -1], [-1, 0], [-1, 1], [0, 1]],
    shifted: [[1, 0], [1, -1], [0, -1], [-1, 0], [0, 1], [1, 1]],
  },
};

// biome-ignore format: a line for each kind of cell
const staggered: Readonly<Record<'x' | 'y', StaggeredSteps>> = {
  x: {
    plain: [[1, 0], [1, -1], [-1, -1], [-1, 0]],
    shifted: [[1, 1], [1, 0], [-1, 0], [-1, 1]],
  },
  y: {
    plain: [[0, -1], [-1, -1], [-1, 1], [0, 1]],
    shifted: [[1, -1], [0, -1], [0, 1], [1, 1]],
  },
};

const roundIn =
  (table: Readonly<Record<'x' | 'y', StaggeredSteps>>) =>
  (cell: Vec2, staggerX: boolean, staggerEven: boolean): readonly Step[] => {
    const axis = staggerX ? 'x' : 'y';
    return isShifted(cell[axis], staggerEven) ? table[axis].shifted : table[axis].plain;
  };

export const NeighborsDirections = {
  getNormalNeighborsRound: (diagonal = false): readonly Step[] => (diagonal ? normal.diagonal : normal.straight),
  getHexagonalNeighborsRound: roundIn(hexagonal),
  getStaggeredNeighborsRound: roundIn(staggered),
};
