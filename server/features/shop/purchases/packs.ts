import { resource } from '#core/text/rewards';
import { EHeadResType, EOtherRechargeType, ErrorCode } from '#enums';
import { STONE_PACK, stonesOf } from '#features/shop/recharge/rules/packs';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { sells, type Wish } from './sells';

/** Those that were bought at least once. */
export const boughtPacks = playerState('packs', (): number[] => []);

const rowOf = ({ server }: Player, { id }: Wish) => server.content.rechargeTpl.getTpl(id);

export const packSale = sells(EOtherRechargeType.PACK, {
  check: (player, wish) => allow(rowOf(player, wish).type() === STONE_PACK, ErrorCode.ERROR_PARAMETER),
  price: (_, { id }) => id,
  name: (player, wish) => rowOf(player, wish).title() ?? '',
  deliver(player, wish) {
    const isFirst = !boughtPacks(player).includes(wish.id);
    if (isFirst) boughtPacks(player).push(wish.id);
    return [resource(EHeadResType.LING_SHI, stonesOf(rowOf(player, wish), isFirst))];
  },
});
