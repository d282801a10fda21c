import { EGrowFundType, EOtherRechargeType } from '#enums';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

function firstStep(player: Player) {
  const type = EGrowFundType.GROW;
  haveBought(player, EOtherRechargeType.GROW_FUND, type);
  return { type, id: player.server.content.growFundTpl.getFundListForType(type)[0].id() };
}

export const hints: Hints = { fair: { GetGrowFundRewardsRequest: firstStep, GetGrowFundRewardsV1Request: firstStep } };
