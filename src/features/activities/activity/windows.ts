import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

const lineClaim = popup(() => import('./line/LineClaimWindow'));
const linePass = popup(() => import('./line/LinePassWindow'));

export default windowTable(
  'activity',
  {
    [EWindowType.GUI_GU_FREELY_FIRST_OPEN]: popup(() => import('./firstOpen/GuiGuFreelyPopupWindow')),
    [EWindowType.GUI_GU_GREELY]: fullWindow(() => import('./passes/guiGu/GuiGuFreelyWindow')),
    [EWindowType.GUI_GU_FREELY_DRAW_PASSPORT]: popup(() => import('./passes/guiGu/GuiGuFreelyDrawPassportWindow')),
    [EWindowType.GUI_GU_FREELY_BUY_EXP]: popup(() => import('./passes/guiGu/GuiGuFreelyGiftWindow')),
    [EWindowType.GUI_GU_FREELY_ROLE_PREVIEW]: popup(() => import('./passes/guiGu/trials/GuiGuFreelyRolePreview')),
    [EWindowType.GUIGU_FREELY_DAILY_BUY]: popup(() => import('./passes/guiGu/daily/GuiGuFreelyDailyBuyWindow')),
    [EWindowType.GUIGU_RANK]: popup(() => import('./passes/guiGu/recruit/GuiGuFreelyRecruitRankView')),
    [EWindowType.ARMOR_BOOK_MAIN]: fullWindow(() => import('./passes/armorBook/ArmorBookMainWindow')),
    [EWindowType.ARMOR_BOOK_UNLOCk]: popup(() => import('./passes/armorBook/ArmorBookUnlockWindow')),
    [EWindowType.ARMOR_BOOK_GIFT]: popup(() => import('./passes/armorBook/ArmorBookGiftWindow')),
    [EWindowType.SMELT_MEDAL]: fullWindow(() => import('./badges/SmeltMedalWindow')),
    [EWindowType.SMELT_MEDAL_TIPS]: popup(() => import('./badges/shop/SmeltMedalTipsWindow')),
    [EWindowType.SMELT_MEDAL_UNLOCK]: lineClaim,
    [EWindowType.SMELT_MEDAL_GIFT]: linePass,
    [EWindowType.HUA_DENG_STREET_MAIN]: fullWindow(() => import('./lanterns/HuaDengStreetMainWindow')),
    [EWindowType.HUA_DENG_STREET_USE_DICE]: popup(() => import('./lanterns/dice/HuaDengUseDiceWindow')),
    [EWindowType.HUA_DENG_STREET_BUY_DICE]: popup(() => import('./lanterns/dice/HuaDengStreetBuyDiceWindow')),
    [EWindowType.HUA_DENG_STREET_CHOOSE_AWARD]: popup(() => import('./lanterns/awards/HuaDengStreetChooseAwardWindow')),
    [EWindowType.HUA_DENG_STREET_LUCKY_CARD]: popup(() => import('./lanterns/cards/HuaDengStreetLuckyCardEventWindow')),
    [EWindowType.HUA_DENG_STREET_DRAW_SIGN]: lineClaim,
    [EWindowType.HUA_DENG_STREET_UNLOCK_SIGN]: linePass,
  },
  () => import('./bundle'),
);
