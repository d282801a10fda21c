import type { Exhibits } from '#gallery/Exhibit';
import { openLedger } from './openLedger';

export const exhibits: Exhibits = {
  Ledger: { open: () => openLedger(), intended: [/simplified script/] },
};
