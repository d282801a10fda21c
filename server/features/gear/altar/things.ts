import { ErrorCode } from '#enums';
import { gridReturns, pieceReturns } from '#features/gear/altar/rules';
import { DestinyGridService } from '#protocol/destinyGrid';
import { RoleEquipService } from '#protocol/roleEquip';
import type { Player } from '#server/frame/Player';
import { allow, allowEachOnce } from '#server/frame/Refusal';
import { armoury, ownedPiece } from '#server/owned/equipment';
import { ownedGrid, removeGrids } from '#server/owned/grids';
import { reward } from '#server/owned/things';

export function decomposePieces(player: Player, instanceIds: readonly number[]): void {
  allowEachOnce(instanceIds);
  const pieces = instanceIds.map(id => ownedPiece(player, id));
  for (const piece of pieces) allow(piece.roleId === 0 && !piece.lock, ErrorCode.CONDITIONS_NOT_MET);
  const state = armoury(player);
  state.pieces = state.pieces.filter(piece => !pieces.includes(piece));
  player.service(RoleEquipService).RoleEquipDecomposeResponse({ instanceIds });
  const returned = pieces.flatMap(piece => pieceReturns(player.server.content, piece));
  reward(player, returned);
}

export function resolveGrids(player: Player, instanceIds: readonly number[]): void {
  allowEachOnce(instanceIds);
  const grids = instanceIds.map(id => ownedGrid(player, id));
  for (const grid of grids) allow(grid.roleId === 0, ErrorCode.CONDITIONS_NOT_MET);
  removeGrids(player, grids);
  player.service(DestinyGridService).DestinyGridResolveResponse({ instanceIds });
  const returned = grids.flatMap(grid => gridReturns(player.server.content, grid));
  reward(player, returned);
}
