import type { StepDisplayConfig } from '#battleview/display/StepCommand';
import type { Feature, World } from '../../compiler/Feature';
import { basicAttackOf, plainAttack } from './basicAttacks';
import { buffDisplays } from './buffLooks';
import { foeSkills } from './foeSkills';
import { jointPlans, mainSkills, ownAttacks } from './mainSkills';
import { basicAttack, jointSpell, mainSkill } from './staging';

/** What the game plays for an action without a display. The role of this number shares it. */
const FALLBACK = 89;

type Entry = readonly [displayId: number, display: StepDisplayConfig];

/** A role's main skill has the display 100 × its id + 10, its own basic attack + 40. */
const skillDisplays: readonly Entry[] = [
  ...Object.entries({ ...mainSkills, ...foeSkills }).map(
    ([id, plan]): Entry => [100 * Number(id) + 10, mainSkill(plan)],
  ),
  ...Object.entries(ownAttacks).map(([id, plan]): Entry => [100 * Number(id) + 40, basicAttack(plan)]),
  ...Object.entries(jointPlans).map(([id, [roles, plan]]): Entry => [Number(id), jointSpell(roles, plan)]),
  [FALLBACK, basicAttack(plainAttack('gold'))],
];

/** Creatures cast without a word. */
const sound = Object.keys(foeSkills).map(id => ({ id: Number(id), soundNum: 0 }));

const rowsOf = (displays: ReadonlyMap<number, object>) =>
  [...displays].map(([id, display]) => ({ id, json: JSON.stringify(display) }));

/** How the fights of a world look. Every role of any folder gets a basic attack under its own id. */
export function displaysOf(folders: World): Feature {
  const roles = Object.values(folders).flatMap(({ role = [] }) => role);
  const attacks = roles.map((role): Entry => [role.id ?? 0, basicAttack(basicAttackOf(role))]);
  return { skillDisplay: rowsOf(new Map([...attacks, ...skillDisplays])), buffDisplay: rowsOf(buffDisplays), sound };
}
