import { Item } from '#content/ids';
import { goods } from '#core/text/rewards';
import { ErrorCode } from '#enums';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { goodsAmount } from '#server/owned/goods';
import { pay } from '#server/owned/things';

const KINDS: readonly number[] = [Item.VOUCHER, Item.SMALL_VOUCHER];
/** In hundredths of the currency unit. */
const WORTH = 100;

/** The named kind goes first, and the other one pays the rest. There is no change. */
export function payWithVouchers(player: Player, named: number, amount: number): void {
  allow(KINDS.includes(named), ErrorCode.ERROR_PARAMETER);
  const other = KINDS.find(kind => kind !== named)!;
  const needed = Math.ceil(amount / WORTH);
  const ofNamed = Math.min(needed, goodsAmount(player, named));
  const price = [goods(named, ofNamed), goods(other, needed - ofNamed)].filter(({ number }) => number > 0);
  pay(player, price);
}
