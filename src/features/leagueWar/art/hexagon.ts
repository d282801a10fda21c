import { polygon } from '#art/maps/pen';
import { WAR_CELL } from '../map/warMapFile';

/** The outline of a cell around (0, 0), at a share of its size. */
export function hexagon(share = 1): string {
  const [across, tip, shoulder] = [WAR_CELL.width, WAR_CELL.height, WAR_CELL.side].map(size => (size * share) / 2);
  return polygon(
    [0, -tip],
    [across, -shoulder],
    [across, shoulder],
    [0, tip],
    [-across, shoulder],
    [-across, -shoulder],
  );
}
