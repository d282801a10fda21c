import { dal } from '#core/dal';
import { ENoviceStepType as Step } from '#enums';
import type { RoleInfo } from '../records';

const SECOND_ROUND = [Step.ENDLESS_ROLE_EQUIP_2, Step.ENDLESS_ROLE_UPGRADE_2, Step.ENDLESS_ROLE_BREAK_2];

/** The most gifted role with the most left to gain; of several copies only the best counts. */
export function mostPromising(roles: readonly RoleInfo[]): RoleInfo | undefined {
  const best = new Map<number, RoleInfo>();
  for (const role of roles) {
    const kept = best.get(role.id);
    if (!kept || (role.quality - kept.quality || role.level - kept.level) > 0) best.set(role.id, role);
  }
  return roles
    .filter(role => best.get(role.id) === role)
    .sort((a, b) => b.genius - a.genius || b.quality - a.quality || a.level - b.level)
    .at(0);
}

/** The role of a list that a step of the guide has the player improve. */
export function guidedRole(roles: readonly RoleInfo[], step: Step): RoleInfo | undefined {
  if (dal.guide.isFailGuide(step)) return mostPromising(roles);
  if (!SECOND_ROUND.includes(step)) return roles.at(0);
  const wanted = dal.tploader.constantTpl.getConstantValue('role.guide.second');
  return roles.find(({ id }) => id === wanted) ?? roles.at(0);
}
