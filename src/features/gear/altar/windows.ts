import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('altar', {
  [EWindowType.GUI_ZHEN_TAN]: fullWindow(() => import('./GuiZhenTanV2MainWindow')),
  [EWindowType.DESTINY_GRID_FAST_SELECT]: popup(() => import('./things/GuiZhenTanDestinyGridFastSelectWindow')),
});
