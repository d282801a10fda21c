import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable('league', {
  [EWindowType.SLG_MAIN]: fullWindow(() => import('./SlgMainWindow')),
});
