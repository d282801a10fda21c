import { EItemType } from '#enums';
import { GoodsService } from '#protocol/goods';
import { DAY } from '../frame/days';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';

interface Goods {
  number: number;
  /** In seconds; 0 lasts for ever. */
  endTime: number;
}

/** How long a limited prop can be used after it was gained. */
const LIMITED = 7 * DAY;

/** By item id; what the player has none of is missing. */
export const bag = playerState('goods', (): { [itemId: number]: Goods } => ({}));

export const goodsAmount = (player: Player, itemId: number): number => bag(player)[itemId]?.number ?? 0;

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

function endOf({ server }: Player, itemId: number): number {
  const isLimited = server.content.itemTpl.getItem(itemId)?.type() === EItemType.LIMIT_PROP;
  return isLimited ? Math.floor((server.now() + LIMITED) / 1000) : 0;
}

/** Takes away what has expired. */
export function dropExpiredGoods(player: Player): void {
  const now = player.server.now() / 1000;
  for (const [itemId, { endTime }] of Object.entries(bag(player))) {
    if (endTime > 0 && endTime <= now) setGoods(player, Number(itemId), 0);
  }
}

export function pushGoods(player: Player): void {
  const infos = Object.entries(bag(player)).map(([itemId, one]) => ({ itemId: Number(itemId), ...one }));
  player.service(GoodsService).GetGoodsMsg({ infos });
}
