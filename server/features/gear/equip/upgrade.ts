import { elements } from '#config/elements';
import { type ECampType, ErrorCode } from '#enums';
import { RoleEquipService } from '#protocol/roleEquip';
import { equipRowOf } from '#roles/rules/equipment';
import { CAMP_QUALITY, EQUIP_CAMPS, RESONANCE_QUALITY } from '#roles/rules/refining';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { type OwnedPiece, ownedPiece } from '#server/owned/equipment';
import { pushPower } from '#server/owned/power';
import { pay, toThings } from '#server/owned/things';

const qualityOf = ({ server }: Player, piece: OwnedPiece) => server.content.itemTpl.getItem(piece.id)?.quality() ?? 0;

function resonate({ server }: Player, piece: OwnedPiece, resonateId: number): void {
  allow(server.content.roleEquipResonanceTpl.getRoleResonanceTplForID(resonateId) !== null, ErrorCode.ERROR_PARAMETER);
  piece.resonateId = resonateId;
}

/** Makes a piece the next one of its line. Camp and resonance count only at the step that brings them. */
export function upgrade(player: Player, instanceId: number, camp: ECampType, resonateId: number): void {
  const piece = ownedPiece(player, instanceId);
  const row = equipRowOf(player.server.content, piece.id);
  allow(row !== null && row.awakeId() > 0, ErrorCode.CONDITIONS_NOT_MET);
  const quality = qualityOf(player, piece);
  if (quality === RESONANCE_QUALITY) resonate(player, piece, resonateId);
  if (quality === CAMP_QUALITY) {
    allow(EQUIP_CAMPS.includes(camp), ErrorCode.CAMP_ERROR);
    piece.camp = camp;
  }
  pay(player, toThings(elements(row, 'awakeConsume')));
  piece.id = row.awakeId();
  const answer = { instanceId, id: piece.id, camp: piece.camp, attrId: piece.resonateId };
  player.service(RoleEquipService).AwakeRoleEquipResponse(answer);
  pushPower(player);
}

/** Costs nothing. */
export function changeResonance(player: Player, instanceId: number, attrId: number): void {
  const piece = ownedPiece(player, instanceId);
  allow(qualityOf(player, piece) > RESONANCE_QUALITY, ErrorCode.CONDITIONS_NOT_MET);
  allow(attrId !== piece.resonateId, ErrorCode.NOT_CHANGE);
  resonate(player, piece, attrId);
  player.service(RoleEquipService).RoleEquipSelectResonateAttrResponse({ instanceId, attrId });
  pushPower(player);
}
