import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('goldenHand', {
  [EWindowType.GOLD_HAND]: popup(() => import('./GoldHandWindow')),
  [EWindowType.GOLD_HAND_TIP]: popup(() => import('./GoldHandTipWindow')),
});
