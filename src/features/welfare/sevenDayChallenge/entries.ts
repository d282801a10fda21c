import { itemPicture } from '#art/things/itemPicture';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { EOtherRechargeType, type ESevenDayType } from '#enums';
import { RechargeUtil } from '#features/shop/recharge/RechargeUtil';
import { type GiftOffer, supplyOf } from '#ui/items/gifts';
import { Alert } from '#ui/kit/alert';
import { byTaskState, type TaskEntry, taskEntryOf } from '#ui/tasks';
import { absoluteDay, type ESevenDayMainTab } from './rules';

/** Why nothing of a day can be had now; nothing while it can. */
function whyClosed(type: ESevenDayType, day: number): string | undefined {
  const { sevenDayChallenge } = dal;
  if (sevenDayChallenge.getPhase(type) === 'over') return Locale('timeLeft.over');
  const opensOn = absoluteDay(type, day);
  return opensOn > sevenDayChallenge.day ? LocaleFormat('sevenDay.opensOn', opensOn) : undefined;
}

export function dayTaskEntries(type: ESevenDayType, day: number, page: ESevenDayMainTab): TaskEntry[] {
  const tasks = dal.sevenDayChallenge.getDayTasks(type, day, page).sort(byTaskState);
  const lockedText = whyClosed(type, day);
  return tasks.map(task => ({ ...taskEntryOf(task, dal.tploader.sevenChallengeTaskTpl.getTpl(task.id)), lockedText }));
}

export function dayOffers(type: ESevenDayType, day: number, page: ESevenDayMainTab): GiftOffer[] {
  const { sevenDayChallenge, tploader } = dal;
  const closed = whyClosed(type, day);
  return tploader.sevenDayChallengeGoodTpl.getGoodList(type, day, page).map(row => {
    const id = row.id();
    const price = row.rechargeId() > 0 ? tploader.rechargePriceTpl.getTpl(row.rechargeId()) : null;
    return {
      title: Locale(price ? 'sevenDay.pack' : 'sevenDay.ware'),
      picture: PathConfig.Img_ItemIcon.setValues(price ? itemPicture('purse', 2) : itemPicture('gift')),
      things: elements(row, 'reward'),
      price,
      costs: elements(row, 'price'),
      discount: row.discount(),
      ...supplyOf(sevenDayChallenge.goodsInfo.get(id)?.num ?? 0, row.buyLimit(), true),
      onBuy() {
        if (closed) Alert.show(closed);
        else if (price)
          RechargeUtil.instance.sendRechargeOtherRequest(price, { id, type: EOtherRechargeType.SEVEN_DAY });
        else sevenDayChallenge.SevenDayChallengeBuy(id);
      },
    };
  });
}
