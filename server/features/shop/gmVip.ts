import { elements } from '#config/elements';
import { EOtherRechargeType, ErrorCode } from '#enums';
import { TIERS } from '#features/shop/gmVip/tiers';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { toThings } from '#server/owned/things';
import { charter, pushCharter } from './charter';
import { sells } from './purchases/sells';

const rowOf = (player: Player, id: number) => player.server.content.gmVipTpl.getTpl(id);

/** A row is a tier or a package of tiers. Its condition is the tier that the buyer must hold, and no higher one. */
const sale = sells(EOtherRechargeType.GM_VIP, {
  check(player, { id }) {
    const row = rowOf(player, id);
    allow(row.rechargeId() > 0, ErrorCode.ERROR_PARAMETER);
    allow(row.condition() >= charter(player).level, ErrorCode.SOLD_OUT);
    allow(row.condition() === charter(player).level, ErrorCode.CONDITIONS_NOT_MET);
  },
  price: (player, { id }) => rowOf(player, id).rechargeId(),
  name: (player, { id }) => rowOf(player, id).name(),
  takesVouchers: () => false,
  deliver(player, { id }) {
    const row = rowOf(player, id);
    const [, lastTier] = (row.packageBuy() ?? '').split(',');
    charter(player).level = lastTier ? Number(lastTier) : id;
    pushCharter(player);
    return toThings(elements(row, 'rewards'));
  },
});

/** The GM-VIP tiers. Each adds its benefits to those of the lower ones. */
export const gmVip: Feature = {
  serve: player => () => pushCharter(player),
  sales: [sale],
  benefits: (player, code) =>
    TIERS.filter(tier => tier <= charter(player).level).map(tier =>
      player.server.content.gmRuleTpl.getGmRule(code, tier),
    ),
};
