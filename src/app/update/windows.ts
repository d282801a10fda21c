import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('DownloadRes', {
  [EWindowType.DOWNLOAD_RES]: popup(() => import('./DownloadResWindow')),
});
