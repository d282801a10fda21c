import { EWindowStyle, EWindowType } from '#enums';
import { windowTable } from '#ui/kit/WindowTable';

export default windowTable('DownloadRes', () => import('./bundle'), {
  [EWindowType.DOWNLOAD_RES]: { path: 'DownloadResWindow', style: EWindowStyle.POP },
});
