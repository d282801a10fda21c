import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable('sample', {
  [EWindowType.SAMPLE_LEDGER]: fullWindow(() => import('./LedgerWindow')),
});
