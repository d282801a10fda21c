import { ErrorCode } from '#enums';
import { isTwin } from '#features/gear/shared/isTwin';
import { RoleEquipService } from '#protocol/roleEquip';
import { awakenCost, awakenRate, boostOf, isSpareOf } from '#roles/rules/awakening';
import { equipRowOf } from '#roles/rules/equipment';
import { WHOLE } from '#roles/rules/sums';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { armoury, type OwnedPiece, ownedPiece } from '#server/owned/equipment';
import { pushPower } from '#server/owned/power';
import { pay, toThings } from '#server/owned/things';
import { pickTwin } from '../twins';

function spendTwin(player: Player, piece: OwnedPiece, itemId: number, pickedId: number): void {
  const state = armoury(player);
  const spares = state.pieces.filter(one => one.instanceId !== piece.instanceId && isSpareOf(itemId, one));
  const twin = pickTwin(spares, pickedId);
  state.pieces = state.pieces.filter(one => one !== twin);
  player.service(RoleEquipService).DelRoleEquipMsg({ instanceIds: [twin.instanceId] });
}

/** A failure spends as much as a success. */
export function awaken(player: Player, instanceId: number, pickedId: number, boosts: number): void {
  const piece = ownedPiece(player, instanceId);
  const row = equipRowOf(player.server.content, piece.id);
  const costs = toThings(awakenCost(row, piece.awakenLevel));
  allow(costs.length > 0, ErrorCode.CONDITIONS_NOT_MET);
  const boost = boostOf(row, boosts);
  allow(boosts === 0 || boost !== undefined, ErrorCode.ERROR_PARAMETER);
  for (const cost of costs) {
    if (isTwin(cost.type)) spendTwin(player, piece, cost.itemId, pickedId);
    else pay(player, [cost]);
  }
  if (boost) pay(player, [boost.costInfo]);

  const success = player.server.random() * WHOLE < awakenRate(row, piece.awakenLevel, boosts);
  if (success) piece.awakenLevel++;
  player.service(RoleEquipService).RoleEquipAwakenResponse({ instanceId, success, awakenLevel: piece.awakenLevel });
  pushPower(player);
}
