import { EWindowType } from '#enums';
import { windowTable } from '#ui/kit/WindowTable';

export default windowTable('sample', () => import('./bundle'), {
  [EWindowType.SAMPLE_LEDGER]: { path: 'LedgerWindow' },
});
