import { dal } from '#core/dal';
import type { Node } from '#engine';
import { showSkillIcons } from '#roles/views';

/** Fills a row with what a role will know. */
export function showSkills(
  container: Node,
  roleId: number,
  skills = dal.tploader.roleTpl.getRoleSkillList(roleId),
): void {
  const options = { notGray: true, hideName: true, hideLock: true, hideLevel: true };
  showSkillIcons(container, skills, roleId, options);
}
