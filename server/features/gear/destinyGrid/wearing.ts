import { ErrorCode } from '#enums';
import { DestinyGridService } from '#protocol/destinyGrid';
import { placeOfGrid } from '#roles/rules/grids';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { gridsWornBy, type OwnedGrid, ownedGrid, pushGrids } from '#server/owned/grids';
import { pushPower } from '#server/owned/power';
import { ownedRole } from '#server/owned/roles';

/** One for each place at most. What was worn there goes into the bag; a grid of another role changes hands. */
export function wearGrids(player: Player, roleId: number, instanceIds: readonly number[]): void {
  const placeOf = (grid: OwnedGrid) => placeOfGrid(player.server.content, grid.id);
  const role = ownedRole(player, roleId);
  const grids = instanceIds.map(id => ownedGrid(player, id));
  const places = new Set(grids.map(placeOf));
  allow(grids.length > 0 && places.size === grids.length, ErrorCode.ERROR_PARAMETER);
  for (const grid of grids) {
    allow(grid.roleId !== roleId, ErrorCode.NOT_CHANGE);
    allow(grid.quality <= role.quality, ErrorCode.CONDITIONS_NOT_MET);
  }
  const replaced = gridsWornBy(player, roleId).filter(worn => places.has(placeOf(worn)));
  for (const worn of replaced) worn.roleId = 0;
  for (const grid of grids) grid.roleId = roleId;
  player.service(DestinyGridService).DestinyGridEquipResponse({ updates: [...replaced, ...grids] });
  pushPower(player);
}

export function takeOffGrid(player: Player, roleId: number, instanceId: number): void {
  const grid = ownedGrid(player, instanceId);
  allow(grid.roleId === ownedRole(player, roleId).instanceId, ErrorCode.NOT_CHANGE);
  grid.roleId = 0;
  player.service(DestinyGridService).DestinyGridUnEquipResponse({ update: grid });
  pushPower(player);
}

/** Puts all that a role wears into the bag. The caller calls `pushPower`. */
export function returnGrids(player: Player, roleId: number): void {
  const worn = gridsWornBy(player, roleId);
  for (const grid of worn) grid.roleId = 0;
  if (worn.length > 0) pushGrids(player, worn);
}
