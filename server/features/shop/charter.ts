import type { EShopType } from '#enums';
import { TIERS } from '#features/shop/gmVip/tiers';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';

/** The highest GM-VIP tier that the player holds; 0 for none. */
export const charter = playerState('gmVip', () => ({ level: 0 }));

/** The shop of a tier serves only those who hold that tier or a higher one. */
export function mayBuyIn(player: Player, shopId: EShopType): boolean {
  const tier = TIERS.find(id => player.server.content.gmVipTpl.getTpl(id).shopId() === shopId);
  return tier === undefined || charter(player).level >= tier;
}
