import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { ConfirmWindow } from '#ui/kit/alert';
import { whyBusy } from '../busy';
import type { RoleInfo } from '../records';

/** The player has put something into it. */
const isGrown = ({ level, instanceId }: RoleInfo): boolean =>
  level > 1 || dal.roleEquip.getRoleAllEquip(instanceId).length > 0;

/** Who is needed elsewhere, and for what. */
function busyNames(roles: readonly RoleInfo[]): string {
  const names = roles.flatMap(({ name, instanceId }) => {
    const reason = whyBusy(instanceId);
    return reason ? `${name}（${Locale(reason)}）` : [];
  });
  return [...new Set(names)].join('、');
}

/** Asks first where a rise would spend somebody who is needed elsewhere, or has been raised. */
export function askToSpend(materialIds: readonly number[], rise: () => void): void {
  const roles = materialIds.flatMap(id => dal.role.getRoleInfo(id) ?? []);
  const busy = busyNames(roles);
  if (busy) ConfirmWindow.open({ content: LocaleFormat('rise.spendsBusy', busy), onOK: rise });
  else if (roles.some(isGrown)) ConfirmWindow.open({ content: Locale('rise.spendsGrown'), onOK: rise });
  else rise();
}
