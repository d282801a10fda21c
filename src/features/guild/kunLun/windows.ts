import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('kunLun', {
  [EWindowType.KUN_LUN]: fullWindow(() => import('./KunLunWindow')),
  [EWindowType.KUN_LUN_OPEN]: popup(() => import('./KunLunOpenTipsWindow')),
});
