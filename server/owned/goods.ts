import { inMilliseconds, inSeconds, type Seconds } from '#core/time/units';
import { EItemType } from '#enums';
import { GoodsService } from '#protocol/goods';
import { DAY } from '../frame/days';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';

interface Goods {
  number: number;
  /** 0 lasts for ever. */
  endTime: Seconds;
}

/** How long a limited prop can be used after it was gained. */
const LIMITED = 7 * DAY;

/** By item id; what the player has none of is missing. */
export const bag = playerState('goods', (): { [itemId: number]: Goods } => ({}));

const hasExpired = ({ server }: Player, { endTime }: Goods) => endTime !== 0 && inMilliseconds(endTime) <= server.now();

/** What has expired does not count: it can neither be spent, nor be made fresh by one more. */
export function goodsAmount(player: Player, itemId: number): number {
  const goods = bag(player)[itemId];
  return goods && !hasExpired(player, goods) ? goods.number : 0;
}

/** Sets how many of an item there are and tells the player. */
export function setGoods(player: Player, itemId: number, number: number): void {
  const owned = bag(player);
  if (number === 0) {
    delete owned[itemId];
    player.service(GoodsService).DelGoodsMsg({ itemIds: [itemId] });
    return;
  }
  const isGain = number > goodsAmount(player, itemId);
  const endTime = isGain ? endOf(player, itemId) : owned[itemId].endTime;
  owned[itemId] = { number, endTime };
  player.service(GoodsService).GetGoodsMsg({ infos: [{ itemId, number, endTime }] });
}

function endOf({ server }: Player, itemId: number): Seconds {
  const isLimited = server.content.itemTpl.getItem(itemId)?.type() === EItemType.LIMIT_PROP;
  return isLimited ? inSeconds(server.now() + LIMITED) : 0;
}

/** Takes away what has expired. */
export function dropExpiredGoods(player: Player): void {
  for (const [itemId, goods] of Object.entries(bag(player))) {
    if (hasExpired(player, goods)) setGoods(player, Number(itemId), 0);
  }
}

export function pushGoods(player: Player): void {
  const infos = Object.entries(bag(player)).map(([itemId, one]) => ({ itemId: Number(itemId), ...one }));
  player.service(GoodsService).GetGoodsMsg({ infos });
}
