import { elements } from '#config/elements';
import { parseRewardItemList, type RewardItem } from '#core/text/rewards';
import { ErrorCode } from '#enums';
import { RoleService } from '#protocol/role';
import type { TalentAttr } from '#roles/rules/Grown';
import { openSlots } from '#roles/rules/talents';
import type { Content } from '#server/frame/Content';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { pushPower } from '#server/owned/power';
import { type OwnedRole, ownedRole, rowOfRole } from '#server/owned/roles';
import { pay, reward, toThings } from '#server/owned/things';

/** What the levels of a slot's attribute have cost. */
export const spentOnSlot = ({ talentLevelTpl }: Content, { pos, level }: TalentAttr): RewardItem[] =>
  Array.from({ length: level }, (_, i) => toThings(elements(talentLevelTpl.getTpl(pos, i + 1), 'cost'))).flat();

/** Refuses a slot that the role has not opened. */
function roleWithSlot(player: Player, roleId: number, pos: number): OwnedRole {
  const role = ownedRole(player, roleId);
  const slots = openSlots(player.server.content, rowOfRole(player, role.id).genius(), role.quality);
  allow(slots.includes(pos), ErrorCode.CONDITIONS_NOT_MET);
  return role;
}

const attrAt = (role: OwnedRole, pos: number) => role.talentAttrs.find(slot => slot.pos === pos);

function setAttr(role: OwnedRole, pos: number, attr?: TalentAttr): void {
  role.talentAttrs = [...role.talentAttrs.filter(slot => slot.pos !== pos), ...(attr ? [attr] : [])];
}

function giveBack(player: Player, dropped: TalentAttr | undefined): void {
  if (!dropped?.level) return;
  reward(player, spentOnSlot(player.server.content, dropped));
  pushPower(player);
}

/** Slots fill in order, and a filled one needs a reset first. */
export function activateTalent(player: Player, roleId: number, talentId: number): void {
  const pos = player.server.content.talent.getTpl(talentId).pos();
  const { talentIds } = roleWithSlot(player, roleId, pos);
  allow(!talentIds[pos - 1] && (pos === 1 || talentIds[pos - 2] > 0), ErrorCode.CONDITIONS_NOT_MET);
  talentIds[pos - 1] = talentId;
  player.service(RoleService).RoleTalentActiveResp({ roleId, talentIds });
}

export function chooseTalentAttr(player: Player, roleId: number, pos: number, number: readonly number[]): void {
  const role = roleWithSlot(player, roleId, pos);
  const offered = player.server.content.talentLevelTpl.getTpl(pos, 1)?.attributesLength() ?? 0;
  allow(number.length === 1 && number[0] >= 1 && number[0] <= offered, ErrorCode.ERROR_PARAMETER);
  const dropped = attrAt(role, pos);
  setAttr(role, pos, { pos, level: 0, number });
  player.service(RoleService).RoleTalentAttrSelectResp({ roleId, pos, number });
  giveBack(player, dropped);
}

export function raiseTalentAttr(player: Player, roleId: number, pos: number): void {
  const role = roleWithSlot(player, roleId, pos);
  const attr = attrAt(role, pos);
  allow(attr !== undefined, ErrorCode.CONDITIONS_NOT_MET);
  const level = attr.level + 1;
  const row = player.server.content.talentLevelTpl.getTpl(pos, level);
  allow(row !== null, ErrorCode.CONDITIONS_NOT_MET);
  pay(player, toThings(elements(row, 'cost')));
  setAttr(role, pos, { ...attr, level });
  player.service(RoleService).RoleTalentLevelUpResp({ roleId, pos, level });
  pushPower(player);
}

/** Empties one slot; the later ones stay as they are. */
export function resetTalent(player: Player, roleId: number, pos: number, talentId: number): void {
  const role = roleWithSlot(player, roleId, pos);
  const dropped = attrAt(role, pos);
  allow(talentId === (role.talentIds[pos - 1] ?? 0), ErrorCode.ERROR_PARAMETER);
  allow(talentId > 0 || dropped !== undefined, ErrorCode.NOT_CHANGE);
  pay(player, parseRewardItemList(player.server.content.constantTpl.getConstantValueStr('role.talent.reset')));
  setAttr(role, pos);
  const left = role.talentIds.map((id, i) => (i === pos - 1 ? 0 : id));
  role.talentIds = left.slice(0, left.findLastIndex(id => id > 0) + 1);
  const { talentIds, talentAttrs } = role;
  player.service(RoleService).RoleTalentAttrResetResp({ roleId, pos, talentIds, talentAttrs });
  giveBack(player, dropped);
}
