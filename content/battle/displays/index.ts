import type { WorldDisplays } from '#battleview/display/displayStore';
import type { StepDisplayConfig } from '#battleview/display/StepCommand';
import { basicAttackOf, plainAttack } from './basicAttacks';
import { buffDisplays } from './buffLooks';
import { fallDisplay, foeSkills, lastBreaths } from './foeSkills';
import { jointPlans, mainSkills, ownAttacks } from './mainSkills';
import { basicAttack, jointSpell, mainSkill } from './staging';

/** What the game plays for an action without a display. */
const FALLBACK = 89;

type Entry = readonly [displayId: number, display: StepDisplayConfig];

/** How the fights of this world look. A role's main skill has the display 100 × its id + 10, its own basic attack + 40. */
export const displays: WorldDisplays = {
  skills: new Map([
    ...Object.entries({ ...mainSkills, ...foeSkills }).map(
      ([id, plan]): Entry => [100 * Number(id) + 10, mainSkill(plan)],
    ),
    ...Object.entries(ownAttacks).map(([id, plan]): Entry => [100 * Number(id) + 40, basicAttack(plan)]),
    ...Object.entries(lastBreaths).map(([id, plan]): Entry => [fallDisplay(Number(id)), basicAttack(plan)]),
    ...Object.entries(jointPlans).map(([id, [roles, plan]]): Entry => [Number(id), jointSpell(roles, plan)]),
    [FALLBACK, basicAttack(plainAttack('gold'))],
  ]),
  buffs: buffDisplays,
  attackOf: role => basicAttack(basicAttackOf(role.image(), role.camp())),
};
