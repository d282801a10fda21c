import { dal } from '#core/dal';

/** The key of a few words that say why a role cannot leave; nothing for one that can. */
export function whyBusy(instanceId: number): string | undefined {
  if (dal.role.isInAnyFormation(instanceId)) return 'altar.busy.lineUp';
  if (dal.preachArea.checkRoleIsIn(instanceId)) return 'altar.busy.platform';
  if (dal.adventureNews.isOnErrand(instanceId)) return 'adventure.busy';
  return undefined;
}
