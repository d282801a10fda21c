import type { Vec2 } from '#engine';
import { tileKey } from '../cells/tiles';

/** What the walls need to know of a building. */
export interface Holding {
  /** 0 when nobody holds it. */
  readonly leagueId: number;
  readonly playerhead?: readonly unknown[];
}

/** The war as one league sees it. It is read at every step of a search. */
export interface WarView {
  readonly ownLeagueId: number;
  /** The key of the cell that the march is for. */
  readonly targetIndex: string | undefined;
  buildingAt(index: string): Holding | undefined;
}

export interface WallChecker {
  isWall(weight: number): boolean;
  /** Without it, buildings are like any cell. */
  readonly war?: WarView;
}

/** On the war map, any tile of the obstacle layer is a wall. */
export const warWalls = (war: WarView): WallChecker => ({ isWall: weight => weight > 0, war });

/** A march passes own buildings only. A link passes all that are held or have somebody in them. */
export function isWallAt(cell: Vec2 & { readonly weight: number }, checker: WallChecker, isMarch: boolean): boolean {
  const { war } = checker;
  const index = tileKey(cell);
  const building = war?.buildingAt(index);
  if (!war || !building) return checker.isWall(cell.weight);
  const isFree = building.leagueId === 0;
  if (!isMarch) return isFree && !building.playerhead?.length;
  const isForeign = isFree || building.leagueId !== war.ownLeagueId;
  return (isForeign && index !== war.targetIndex) || checker.isWall(cell.weight);
}
