import { ECampType, ErrorCode } from '#enums';
import { RoleEquipService } from '#protocol/roleEquip';
import type { Piece } from '#roles/rules/equipment';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { playerState } from '../frame/state';

export interface OwnedPiece extends Piece {
  readonly instanceId: number;
  id: number;
  level: number;
  /** The instance id of the role that wears it; 0 in the bag. */
  roleId: number;
  camp: ECampType;
  lock: boolean;
  entryIds: number[];
  resonateId: number;
  awakenLevel: number;
  /** The entries that the last wash offers. */
  roll?: number[];
}

export const armoury = playerState('equipment', () => ({ lastId: 0, pieces: [] as OwnedPiece[] }));

/** Refuses an id that is not the player's. */
export function ownedPiece(player: Player, instanceId: number): OwnedPiece {
  const piece = armoury(player).pieces.find(one => one.instanceId === instanceId);
  allow(piece !== undefined, ErrorCode.ERROR_PARAMETER);
  return piece;
}

export const wornBy = (player: Player, roleId: number): OwnedPiece[] =>
  armoury(player).pieces.filter(piece => piece.roleId === roleId);

/** A piece as messages carry it, with a number: 1, since pieces are never stacked. */
export const recordOf = (piece: OwnedPiece) => ({ ...piece, num: 1 });

export function pushPieces(player: Player, pieces: readonly OwnedPiece[]): void {
  player.service(RoleEquipService).GetRoleEquipMsg({ equipmentInfos: pieces.map(recordOf) });
}

export const newPiece = (instanceId: number, itemId: number): OwnedPiece => ({
  instanceId,
  id: itemId,
  level: 0,
  roleId: 0,
  camp: ECampType.NONE,
  lock: false,
  entryIds: [],
  resonateId: 0,
  awakenLevel: 0,
});

export function gainEquipment(player: Player, itemId: number, number: number): void {
  const state = armoury(player);
  const pieces = Array.from({ length: number }, () => newPiece(++state.lastId, itemId));
  state.pieces.push(...pieces);
  pushPieces(player, pieces);
}
