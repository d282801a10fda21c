import { type EQualityType, ErrorCode } from '#enums';
import { DestinyGridService } from '#protocol/destinyGrid';
import type { Grid } from '#roles/rules/grids';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { playerState } from '../frame/state';
import { pickWeighted } from '../rules/luck';

export interface OwnedGrid extends Grid {
  readonly instanceId: number;
  /** The instance id of the role that wears it; 0 in the bag. */
  roleId: number;
  level: number;
  awakenLevel: number;
}

export const fates = playerState('destinyGrids', () => ({ lastId: 0, grids: [] as OwnedGrid[] }));

/** Refuses an id that is not the player's. */
export function ownedGrid(player: Player, instanceId: number): OwnedGrid {
  const grid = fates(player).grids.find(one => one.instanceId === instanceId);
  allow(grid !== undefined, ErrorCode.ERROR_PARAMETER);
  return grid;
}

export const gridsWornBy = (player: Player, roleId: number): OwnedGrid[] =>
  fates(player).grids.filter(grid => grid.roleId === roleId);

export function pushGrids(player: Player, infos: readonly OwnedGrid[]): void {
  player.service(DestinyGridService).GetDestinyGridMsg({ infos });
}

/** The caller's reply tells the client which are gone. */
export function removeGrids(player: Player, gone: readonly OwnedGrid[]): void {
  const state = fates(player);
  state.grids = state.grids.filter(grid => !gone.includes(grid));
}

/** Draws `count` different rows of a group, in the order of the table. */
function rollExtras({ server }: Player, groupId: number, count: number): number[] {
  const group = server.content.destinyGridExtraTpl.getGroup(groupId);
  const left = new Set(group);
  while (left.size > Math.max(0, group.length - count)) left.delete(pickWeighted(server.random, [...left], () => 1));
  return group.filter(row => !left.has(row)).map(row => row.id());
}

function newGrid(player: Player, id: number, quality: EQualityType): OwnedGrid {
  const row = player.server.content.destinyGridTpl.getDestinyGridTpl(id);
  return {
    instanceId: ++fates(player).lastId,
    id,
    quality,
    roleId: 0,
    level: 1,
    awakenLevel: 0,
    mainId: row.mainAttrId(),
    extraAttrIds: rollExtras(player, row.extraAttrId(), row.extraMaxNum()),
  };
}

export function gainGrids(player: Player, itemId: number, number: number): void {
  const quality = player.server.content.itemTpl.getItem(itemId)!.quality();
  const grids = Array.from({ length: number }, () => newGrid(player, itemId, quality));
  fates(player).grids.push(...grids);
  pushGrids(player, grids);
}
