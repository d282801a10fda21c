import type { RoleSkillInfo } from '#config/values';
import type { RoleChange } from '../Role';

export interface SkillRise {
  readonly oldSkill: RoleSkillInfo;
  readonly newSkill: RoleSkillInfo;
}

export const risenSkills = ({ oldInfo, newInfo }: RoleChange): SkillRise[] =>
  newInfo.skillList
    .map((newSkill, index) => ({ oldSkill: oldInfo.skillList[index], newSkill }))
    .filter(({ oldSkill, newSkill }) => newSkill.level > oldSkill.level);
