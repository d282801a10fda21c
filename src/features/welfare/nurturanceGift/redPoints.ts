import { dal } from '#core/dal';
import { WealType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { hasPrizesLeft, limitTaskOf, rowsOfLine, runningRaffle, ticketOf } from './limitTasks';
import { GiftTab, isPaid, TaskLine, TicketTask } from './rules';

const isClaimable = (taskId: number): boolean => limitTaskOf(taskId)?.isClaimable ?? false;

const lineWaits = (openId: number) => (): boolean => rowsOfLine(openId).some(row => isClaimable(row.id()));

function dailyGiftWaits(): boolean {
  const { nurturanceGift, tploader } = dal;
  if (!nurturanceGift.dailyInfo) return false;
  const free = tploader.dailyGiftTpl.getDailyGiftWithOnekey(0).find(gift => !isPaid(gift));
  if (free && !nurturanceGift.isSoldOut(free)) return true;
  return runningRaffle() !== undefined && isClaimable(TicketTask.BOUGHT);
}

const integralGiftWaits = (): boolean =>
  dal.tploader.integralGiftTpl.getList().some(row => dal.nurturanceGift.integralStatus(row) === WealType.FINISHED);

function raffleWaits(): boolean {
  const raffle = runningRaffle();
  if (!raffle) return false;
  return isClaimable(TicketTask.CAME) || (dal.goods.getGoodsAmount(ticketOf(raffle)) > 0 && hasPrizesLeft(raffle));
}

const testOfTab: ReadonlyMap<GiftTab, () => boolean> = new Map([
  [GiftTab.DAILY, dailyGiftWaits],
  [GiftTab.INTEGRAL, integralGiftWaits],
  [GiftTab.RISES, lineWaits(TaskLine.RISES)],
  [GiftTab.RECRUITS, lineWaits(TaskLine.RECRUITS)],
  [GiftTab.RAFFLE, raffleWaits],
  [GiftTab.SPENDING, lineWaits(TaskLine.SPENDING)],
]);

/** "nurturanceGift-TAB": something can be taken there. Without a tab: on any of them. */
export class RedPointNurturanceGift extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const tabs = this.typeStrList.length > 1 ? [this.numberAt(1)] : [...testOfTab.keys()];
    if (tabs.some(tab => testOfTab.get(tab)?.())) this.callRedPoint();
  }
}
