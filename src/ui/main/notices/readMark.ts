import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';

/** How many notices there were when the window was last opened on this device. */
const READ_MARK = 'noticeRed';

export const hasUnreadNotices = (): boolean =>
  UserDefault.getNumberForKey(READ_MARK) < dal.user.notices.getNoticeListData().length;

export function markNoticesRead(): void {
  UserDefault.setNumberForKey(READ_MARK, dal.user.notices.getNoticeListData().length);
  dal.user.notices.eventGameNotice1.trigger();
}
