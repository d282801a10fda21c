import { dal } from '#core/dal';

/** The key of a few words that say why a role is needed where it is; nothing for one that may leave. */
export function whyBusy(instanceId: number): string | undefined {
  return dal.role.lineUps.isInAnyFormation(instanceId) ? 'altar.busy.lineUp' : whyAway(instanceId);
}

/** Like `whyBusy`, but for a rebirth, which a line-up does not hinder. */
export function whyAway(instanceId: number): string | undefined {
  if (dal.preachArea.checkRoleIsIn(instanceId)) return 'altar.busy.platform';
  if (dal.adventureNews.isOnErrand(instanceId)) return 'adventure.busy';
  return undefined;
}
