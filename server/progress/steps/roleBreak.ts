import { levelCosts } from '#roles/rules/levels';
import { raiseRoleLevel } from '#server/features/roles/levels';
import { ownedRoles } from '#server/owned/roles';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

/** The role before a break. It is one of those that only the veteran has. */
const PUPIL = 1031;
const BEFORE_BREAK = 20;

/** One role stands right before a break, and its price is in the bag. */
export const roleBreak: Step = player => {
  const pupil = ownedRoles(player).find(({ id }) => id === PUPIL);
  if (!pupil) return;
  gain(player, levelCosts(player.server.content, pupil.level, BEFORE_BREAK + 1) ?? []);
  raiseRoleLevel(player, pupil.instanceId, BEFORE_BREAK - pupil.level);
};
