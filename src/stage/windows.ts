import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.LiLian,
  {
    [EWindowType.STAGEMAPLEVEL]: popup(() => import('./tab/ChapterTitleWindow')),
  },
  () => import('./bundle'),
);
