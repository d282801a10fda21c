import { RoleSkillInfo } from '#config/values';
import { dal } from '#core/dal';
import type { EGeniusType } from '#enums';
import type { RoleInfo } from './records';
import { type FightSkills, fightSkills, skillsAt, unlockLevels } from './rules/skills';

export const getSkillUnLockLevelList = (genius: EGeniusType): number[][] => unlockLevels(dal.tploader, genius);

/** The anger skill, then the passive ones; those that are locked at level 0. */
export function getRoleSkillList({ tpl, level }: RoleInfo): RoleSkillInfo[] {
  const skills = tpl ? skillsAt(dal.tploader, tpl, level) : [];
  return skills.map((skill, slot) => new RoleSkillInfo(skill, slot, slot === 0));
}

/** What a role of this row brings into a fight. */
export function getAllSkillList(roleId: number, level: number): FightSkills {
  const row = dal.tploader.roleTpl.getRoleTpl(roleId);
  return row ? fightSkills(dal.tploader, row, level) : { mainSkill: undefined, passiveSkillList: [] };
}
