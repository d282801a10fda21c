import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('preachArea', {
  [EWindowType.CHUAN_DAO_PING]: fullWindow(() => import('./ChuanDaoPingMainWindow')),
  [EWindowType.CHUAN_DAO_PING_XUAN_ZE]: popup(() => import('./ChuanDaoPingXuanZeWindow')),
  [EWindowType.CHUAN_DAO_PING_XIE_XIA]: popup(() => import('./ChuanDaoPingXieXiaWindow')),
  [EWindowType.CHUAN_DAO_PING_LV_UP]: popup(() => import('./ChuanDaoPingLvUpWindow')),
});
