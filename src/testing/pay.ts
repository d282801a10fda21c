import { find, isVisible, tap } from './hands';
import { press } from './play';
import { touchBeside } from './popups';
import { turn } from './turn';
import { until } from './until';

const CASH_DESK = 'TIPS_UI ConfirmWindow';

/** Waits for the development payment of an order and confirms it. What it brings is still on the screen. */
export async function confirmPayment(): Promise<void> {
  await until(() => isVisible(CASH_DESK));
  await turn(0.5);
  await press(find(`${CASH_DESK} BtnOK`));
}

/** Taps away the things that a purchase has brought, and a new VIP level. */
export async function closePurchase(): Promise<void> {
  const isShown = () => isVisible('GainRechargeWindow') || isVisible('VipUpgradeWindow');
  const dismiss = () => (isVisible('VipUpgradeWindow') ? tap('VipUpgradeWindow BtnClose') : touchBeside());
  for (await turn(1); isShown(); await turn(1)) await until(() => !isShown(), dismiss);
}

/** After a tap on something that costs money: pays for it, and clears the screen of what follows. */
export async function payOrder(): Promise<void> {
  await confirmPayment();
  await closePurchase();
}
