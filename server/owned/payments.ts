import { playerState } from '../frame/state';

/** Money that the player has spent, in hundredths of the currency unit. Vouchers do not count. */
export const payments = playerState('payments', () => ({
  totalRecharge: 0,
  /** The largest single payment. */
  rechargeMax: 0,
}));
