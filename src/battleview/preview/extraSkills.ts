import { numberGroups } from '#config/numbers';
import type { SkillLevel } from '#config/values';

export interface Skills {
  readonly spellId: SkillLevel | null;
  readonly passiveskill: readonly SkillLevel[];
}

/** Items are joined by "|": "7" adds a skill, "7_8" replaces one, "7_0" removes one. */
export const isValidSkillText = (text: string): boolean => text === '' || /^\d([\d|_]*\d)?$/.test(text);

export const addedSkills = (text: string): SkillLevel[] =>
  numberGroups(text).flatMap(([skillId, other]) => (other === undefined && skillId > 0 ? { skillId, level: 1 } : []));

/** Applies the replacements and removals that the text lists. */
export function changeSkills({ spellId, passiveskill }: Skills, text: string): Skills {
  const changes = new Map(numberGroups(text).flatMap(([from, to]) => (to === undefined ? [] : [[from, to] as const])));
  const change = (skill: SkillLevel) => ({ ...skill, skillId: changes.get(skill.skillId) ?? skill.skillId });
  return {
    spellId: spellId && change(spellId),
    passiveskill: passiveskill.map(change).filter(({ skillId }) => skillId > 0),
  };
}

/** The text that turns a role's own skills into the wanted ones. */
export function skillDifference(own: Skills, wanted: Skills): string {
  const [ownIds, wantedIds] = [own, wanted].map(({ passiveskill }) =>
    passiveskill.map(({ skillId }) => skillId).filter(id => id > 0),
  );
  const [ownMain, wantedMain] = [own, wanted].map(({ spellId }) => spellId?.skillId ?? 0);
  return [
    ...ownIds.filter(id => !wantedIds.includes(id)).map(id => `${id}_0`),
    ...wantedIds.filter(id => !ownIds.includes(id)),
    ...(ownMain === wantedMain ? [] : [`${ownMain}_${wantedMain}`]),
  ].join('|');
}
