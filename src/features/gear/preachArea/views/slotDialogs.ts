import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import type { RewardItem } from '#core/text/rewards';
import { iconOf } from '#ui/items/icon';
import { pictureOf } from '#ui/items/icon/pictureOf';
import { Alert, ConfirmWindow } from '#ui/kit/alert';
import { coolingPrice } from '../rules';

/** The text names each price by its picture and its amount; the last one is paid. */
function askToPay(textKey: string, prices: readonly RewardItem[], send: () => void): void {
  const costList = prices.map(price => iconOf(price));
  ConfirmWindow.open({
    title: Locale('chuandaoping_game_18'),
    content: LocaleFormat(textKey, ...costList.flatMap(cost => [pictureOf(cost), cost.amount])),
    costList,
    onOK: () => (dal.user.purse.canPay(...prices.slice(-1)) ? send() : Alert.show(Locale('common_your_yuanbao'))),
  });
}

export function askToEndCooling(pos: number, leftMs: number): void {
  askToPay('ChuanDaoPing_res_tips3', [coolingPrice(dal.tploader, leftMs)], () =>
    dal.preachArea.clearLockCdRequest(pos),
  );
}

export function askToUnlock(pos: number): void {
  const prices = dal.preachArea.getUnlockPrices();
  if (!prices) return;
  const { coins, stones } = prices;
  const unlock = () => dal.preachArea.unLockRequest(pos);
  if (dal.user.purse.canPay(coins)) askToPay('ChuanDaoPing_res_tips1', [coins], unlock);
  else askToPay('ChuanDaoPing_res_tips2', [coins, stones], unlock);
}
