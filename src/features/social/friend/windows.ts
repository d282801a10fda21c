import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('friend', {
  [EWindowType.FRIEND_INFO]: popup(() => import('./card/ViewOthersWindow')),
});
