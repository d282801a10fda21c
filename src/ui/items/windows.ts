import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'items',
  { [EWindowType.BAG]: fullWindow(() => import('./bag/BagWindow')) },
  () => import('./bundle'),
);
