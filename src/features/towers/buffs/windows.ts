import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('buffs', {
  [EWindowType.COMMON_BUFF_BAG]: popup(() => import('./BuffBagView')),
  [EWindowType.COMMON_BUFF_SELECT]: popup(() => import('./BuffSelectView')),
});
