import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RoleChange } from '../Role';
import type { RoleInfo } from '../records';
import { getTalentIsShow } from '../rules/talents';
import { getAciveTalentId } from '../talents/slots';

/** The announcement lets the popups go when it closes. */
async function announceTalent({ genius, quality }: RoleInfo): Promise<void> {
  const pos = getTalentIsShow(genius) ? getAciveTalentId(quality) : 0;
  const window = pos > 0 && (await WindowKit.instance.OpenWindow(EWindowType.ROLE_TALENT_ACTIVE, pos));
  // The game may have begun anew with the closing that has led here.
  if (!window) dal.mq?.unLock();
}

/** Shows the result, then the talent slot that the new quality opens. The popup of what the materials gave back waits for both. */
export async function celebrateRise(data: RoleChange): Promise<void> {
  dal.mq.lock();
  const closeCallBack = () => announceTalent(data.newInfo);
  const window = await WindowKit.instance.OpenWindow(EWindowType.ROLE_UP_QUALITY_SUCCESS, { data, closeCallBack });
  if (!window) dal.mq?.unLock();
}
