import type { ItemIconOptions, ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import type { Node } from '#engine';
import { ECampType, EHeadResType, EOutlineType } from '#enums';
import { RoleSkillIcon, roleSkillIcon } from '#roles/views/index';
import { iconOf } from '#ui/items/icon';

/** A role as it comes: with camp and grade, and without a level. */
export function roleIcon(roleId: number, options: ItemIconOptions = {}): ItemIconParamsInfo {
  const row = dal.tploader.roleTpl.getRoleTpl(roleId);
  const roleOptions = { camp: row?.camp(), genius: row?.genius(), ...options.roleOptions };
  const role = { type: EHeadResType.ROLE, itemId: roleId, number: 1, quality: row?.quality() };
  return iconOf(role, { ...options, roleOptions });
}

/** Fills a row with what a role will know. */
export function showSkills(container: Node, roleId: number): void {
  const options = { notGray: true, hideName: true, hideLock: true, hideLevel: true };
  UpdateLayoutItemList(container, roleSkillIcon, dal.tploader.roleTpl.getRoleSkillList(roleId), (node, skill) =>
    node.getComponent(RoleSkillIcon)!.updateView(skill, roleId, options),
  );
}

/** `NONE` lets everything through, also what is no role. */
export function passesFilter(roleId: number, camp: ECampType, outline: EOutlineType): boolean {
  const row = dal.tploader.roleTpl.getRoleTpl(roleId);
  return (
    (camp === ECampType.NONE || row?.camp() === camp) && (outline === EOutlineType.NONE || row?.outline() === outline)
  );
}
