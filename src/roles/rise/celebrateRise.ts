import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RoleChange } from '../model/RoleRoster';
import type { RoleInfo } from '../records';

function announceTalent({ genius, quality }: RoleInfo): void {
  const pos = dal.role.getTalentIsShow(genius) ? dal.role.getAciveTalentId(quality) : 0;
  if (pos > 0) WindowKit.instance.OpenWindow(EWindowType.ROLE_TALENT_ACTIVE, pos);
}

/** Shows the result, and after it the talent slot that the new quality opens. What the materials gave back waits. */
export async function celebrateRise(data: RoleChange): Promise<void> {
  dal.mq.lock();
  const closeCallBack = () => {
    dal.mq.unLock();
    announceTalent(data.newInfo);
  };
  const window = await WindowKit.instance.OpenWindow(EWindowType.ROLE_UP_QUALITY_SUCCESS, { data, closeCallBack });
  if (!window) dal.mq.unLock();
}
