import { EMonthFundType, EOtherRechargeType } from '#enums';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

function dayOfBoughtFund(player: Player, day: number) {
  haveBought(player, EOtherRechargeType.MONTH_FUND, EMonthFundType.WORTH);
  return player.server.content.monthFunRewardsTpl.getTpl(EMonthFundType.WORTH)[day - 1];
}

export const hints: Hints = {
  fair: {
    ReceiveMonthFundRequest: player => ({ id: dayOfBoughtFund(player, 1).id() }),
    OneKeyReceiveMonthFundRequest: player => ({ type: dayOfBoughtFund(player, 1).type() }),
    ChoiceIndexRequest: player => ({ id: dayOfBoughtFund(player, 7).id(), index: 1 }),
  },
};
