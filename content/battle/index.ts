import { confucianKits } from './confucian';
import { emperorKits } from './emperors';
import { fairyKits } from './fairies';
import { jointSpells } from './jointSpells';
import { type RoleKit, type RoleSkills, roleSkills } from './kit';
import { type RoleId, roleIdeas } from './roles';
import type { SkillRow } from './rows';
import { taoismKits } from './taoism';
import { warriorKits } from './warrior';
import { zenKits } from './zen';

export { roleAttributes } from './attributes';
export { buffImmune, buffs } from './buffs';
export { jointSpells } from './jointSpells';
export { roleIdeas, schoolRoles } from './roles';
export { roleSpellAttribute } from './spellAttributes';

const kits: Readonly<Record<number, RoleKit>> = {
  ...warriorKits,
  ...zenKits,
  ...taoismKits,
  ...confucianKits,
  ...fairyKits,
  ...emperorKits,
} satisfies Record<RoleId, RoleKit>;

/** The skills of each sample role, by role id. */
export const skillsOfRoles: ReadonlyMap<number, RoleSkills> = new Map(
  roleIdeas.map(idea => [idea.id, roleSkills(idea, kits[idea.id])]),
);

export const roleSkill: readonly SkillRow[] = [
  ...[...skillsOfRoles.values()].flatMap(({ rows }) => rows),
  ...jointSpells,
];
