import { EItemType, EPropType, ErrorCode, type EShopType } from '#enums';
import { TIERS } from '#features/shop/gmVip/tiers';
import { type GmVipInfo, PrivilegeService } from '#protocol/privilege';
import type { Draft } from '#protocol/wire';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';

/** The highest GM-VIP tier that the player holds, 0 for none; and how many cards of each kind were used. */
export const charter = playerState('gmVip', () => ({ level: 0, costValue: 0, limitValue: 0 }));

/** Each tier allows one card of either kind, and each card of the second kind allows one more of the first. */
function charterInfo(player: Player) {
  const { level, costValue, limitValue } = charter(player);
  const tiers = TIERS.filter(tier => tier <= level).length;
  return { level, costValue, limitValue, realLimitValue: tiers, extraLimitValue: tiers } satisfies Draft<GmVipInfo>;
}

export const pushCharter = (player: Player) => player.service(PrivilegeService).GmVipResponse(charterInfo(player));

/** Counts the use of such a card, and refuses more than the charter allows. Other items pass. */
export function countCards(player: Player, itemId: number, uses: number): void {
  const item = player.server.content.itemTpl.getItem(itemId);
  const kind = item?.type() === EItemType.BOX ? item.prop()?.subType() : undefined;
  if (kind !== EPropType.GM_VIP_CARD && kind !== EPropType.GM_VIP_EXTENSION) return;
  const { costValue, limitValue, realLimitValue, extraLimitValue } = charterInfo(player);
  const left = kind === EPropType.GM_VIP_CARD ? realLimitValue + limitValue - costValue : extraLimitValue - limitValue;
  allow(uses <= left, ErrorCode.NUMBER_NOT_ENOUGH);
  charter(player)[kind === EPropType.GM_VIP_CARD ? 'costValue' : 'limitValue'] += uses;
  pushCharter(player);
}

/** The shop of a tier serves only those who hold that tier or a higher one. */
export function mayBuyIn(player: Player, shopId: EShopType): boolean {
  const tier = TIERS.find(id => player.server.content.gmVipTpl.getTpl(id).shopId() === shopId);
  return tier === undefined || charter(player).level >= tier;
}
