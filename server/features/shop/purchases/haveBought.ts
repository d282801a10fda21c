import type { EOtherRechargeType } from '#enums';
import type { Player } from '#server/frame/Player';
import { completePayment, purchase } from './flow';
import { takeOrder } from './orders';
import type { Wish } from './sells';

/** Orders something and pays for it, by all the rules: for steps of progress, exhibits and tests. */
export function haveBought(player: Player, kind: EOtherRechargeType, id: number, more?: Partial<Wish>): void {
  const order = purchase(player, { kind, wish: { id, actId: 0, num: 1, ...more } }, 0);
  if (order) completePayment(player, takeOrder(player, order.billNo));
}
