import { elements } from '#config/elements';
import { numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import type { SkillLevel } from '#config/values';
import { EGeniusType } from '#enums';
import type { Replacement } from './Bonus';

const PLAIN_UNLOCK_LEVELS = '1,41,101|11,61,141|21,81,161';

/** For each skill, the anger skill first, the levels of the role at which its steps unlock. */
export function unlockLevels({ constantTpl }: TableSet, genius: EGeniusType): number[][] {
  const text =
    genius >= EGeniusType.JIA
      ? constantTpl.getConstantValueStr('role.skill.level')
      : constantTpl.getConstantValueStr('role.A.skill.level') || PLAIN_UNLOCK_LEVELS;
  return text === '' ? [] : text.split('|').map(steps => numbersOf(steps));
}

/** The anger skill, then the passive ones, each at the step that the level has unlocked: 0 while it is locked. */
export function skillsAt(tables: TableSet, row: tpl.RoleTpl, level: number): SkillLevel[] {
  const unlocks = unlockLevels(tables, row.genius());
  return [row.skill(), ...elements(row, 'passiveSkill')].map((skillId, slot) => {
    const group = elements(tables.roleSpellTpl.getRoleSkillTpl(skillId), 'skillGroup');
    const steps = group.some(id => id > 0) ? group : [skillId];
    const step = steps.findLastIndex((id, i) => id > 0 && level >= (unlocks[slot]?.[i] ?? Number.POSITIVE_INFINITY));
    return { skillId: steps[step] ?? skillId, level: step + 1 };
  });
}

export interface FightSkills {
  /** Missing while it is locked. */
  readonly mainSkill: SkillLevel | undefined;
  readonly passiveSkillList: SkillLevel[];
}

/** The last digit of a companion's id is the level of the skill that it comes with. */
const companionsOf = (listed: tpl.ServerSkillInfo | null, { level }: SkillLevel): SkillLevel[] =>
  elements(listed, 'otherSkillId').map(id => ({ skillId: 10 * Math.floor(id / 10) + level, level }));

/** The unlocked skills, each followed by the hidden ones that come with it. */
export function fightSkills(tables: TableSet, row: tpl.RoleTpl, level: number): FightSkills {
  const [main, ...passives] = skillsAt(tables, row, level);
  const mainSkill = main.level > 0 ? main : undefined;
  const listed = elements(row, 'serverPassiveSkill');
  return {
    mainSkill,
    passiveSkillList: [
      ...(mainSkill ? companionsOf(row.serverSkill(), mainSkill) : []),
      ...passives.flatMap((skill, i) => (skill.level > 0 ? [skill, ...companionsOf(listed[i] ?? null, skill)] : [])),
    ],
  };
}

/** Skills of gear and talents, which a row names by their ids alone. */
export const skillsOf = (ids: readonly number[], level = 1): SkillLevel[] =>
  ids.filter(id => id > 0).map(skillId => ({ skillId, level }));

/** Each replacement changes the first skill of its id, in place. */
export function replaceSkills(skills: readonly SkillLevel[], replacements: readonly Replacement[]): void {
  for (const [from, to] of replacements) {
    const skill = skills.find(({ skillId }) => skillId === from);
    if (skill) skill.skillId = to;
  }
}
