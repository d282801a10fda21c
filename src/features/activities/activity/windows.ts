import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

const lineClaim = popup(() => import('./line/LineClaimWindow'));
const linePass = popup(() => import('./line/LinePassWindow'));

export default windowTable('activity', {
  [EWindowType.GUI_GU_FREELY_FIRST_OPEN]: popup(() => import('./firstOpen/GuiGuFreelyPopupWindow')),
  [EWindowType.SMELT_MEDAL]: fullWindow(() => import('./badges/SmeltMedalWindow')),
  [EWindowType.SMELT_MEDAL_TIPS]: popup(() => import('./badges/shop/SmeltMedalTipsWindow')),
  [EWindowType.SMELT_MEDAL_UNLOCK]: lineClaim,
  [EWindowType.SMELT_MEDAL_GIFT]: linePass,
});
