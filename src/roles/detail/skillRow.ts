import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import type { Node } from '#engine';
import type { RoleInfo } from '../records';
import { RoleSkillIcon, roleSkillIcon, type SkillIconOptions } from '../views/index';

export function showSkills(row: Node, role: RoleInfo, options?: SkillIconOptions): void {
  UpdateLayoutItemList(row, roleSkillIcon, role.skillList, (node, skill) =>
    node.getComponent(RoleSkillIcon)!.updateView(skill, role.id, options),
  );
}
