import { CheckGiftOpenControlForId } from '#config/tables/GiftOpenControlUtil';
import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { UserDefault } from '#core/storage/UserDefault';
import { getTime, zeroTime } from '#core/time/serverTime';
import { EWindowType, EGiftOpenControlSystemType as Gift, SystemFunctionIdDefine } from '#enums';
import { type FirstPayGiftInfo, FirstPayGiftService } from '#protocol/firstPayGift';
import { isFunctionOpen } from '#ui/kit/nav/functions';
import { MessageDayOpenFirstRecharge } from '#ui/kit/queue/messages';
import { offer } from '#ui/kit/queue/offer';

/** Where the device keeps the day on which the window last came by itself, for each of its players. */
const LAST_POPUPS = 'QM_FIRST_OPEN_VIEW';

interface LastPopup {
  readonly time: number;
  readonly id: number;
}

/** By the gift's id. */
const switches: Readonly<Record<number, Gift | undefined>> = {
  1: Gift.FIRST_GIFT_ONE,
  2: Gift.FIRST_GIFT_TWO,
  3: Gift.FIRST_GIFT_THREE,
  4: Gift.FIRST_GIFT_FOUR,
};

function isOffered({ giftId }: FirstPayGiftInfo): boolean {
  const control = switches[giftId];
  return control === undefined || CheckGiftOpenControlForId(control);
}

function lastPopups(): LastPopup[] {
  const stored = UserDefault.getObjectForKey(LAST_POPUPS);
  return Array.isArray(stored) ? stored.filter(entry => typeof entry?.id === 'number') : [];
}

/** Gifts that are bought once and paid out over several days. */
export class FirstRecharge extends CompBase {
  readonly evt = new Event(this);
  private _service!: FirstPayGiftService;
  private readonly _info = new Map<number, FirstPayGiftInfo>();

  override onServerConnect(server: Server): void {
    this._service = new FirstPayGiftService(server)
      .on('FirstPayGiftMsg', ({ info }) => this.store(info))
      .on('FirstPaySignResponse', ({ info }) => this.store(info));
  }

  /** The gifts on offer, bought or not. */
  get info(): readonly FirstPayGiftInfo[] {
    return [...this._info.values()];
  }

  /** One of them was bought. */
  get payState(): boolean {
    return this.info.some(({ buy }) => buy);
  }

  getGiftForInfo(giftId: number): FirstPayGiftInfo | undefined {
    return this._info.get(giftId);
  }

  /** It was bought, and not all of its days are claimed. */
  hasDaysLeft(giftId: number): boolean {
    const gift = this._info.get(giftId);
    return gift?.buy === true && gift.signInDay !== this.dal.tploader.firstRechargeTpl.getStageList(giftId).length;
  }

  hasDayDue(giftId: number): boolean {
    return this.hasDaysLeft(giftId) && !this._info.get(giftId)?.sign;
  }

  /** `days` is the day that is claimed, from 1. */
  setDrawSign(giftId: number, days: number): void {
    this._service.FirstPaySign({ giftId, days });
  }

  /** Queues the window, once a day when a bought gift has something to give. */
  getFirstOpenView(): void {
    const id = this.dal.session.playerId;
    const time = zeroTime(getTime(), 0);
    const popups = lastPopups();
    if (popups.some(last => last.id === id && last.time === time)) return;
    if (!this.info.some(({ giftId }) => this.hasDayDue(giftId))) return;
    UserDefault.setObjectForKey(LAST_POPUPS, [...popups.filter(last => last.id !== id), { time, id }]);
    this.dal.mq.push(new MessageDayOpenFirstRecharge());
  }

  /** Shows the offer unasked: only where there is one, and never across the guide. */
  openWindow(): void {
    const hasOffer = () => isFunctionOpen(SystemFunctionIdDefine.FIRST_RECHARGE) && this.info.some(({ buy }) => !buy);
    offer(EWindowType.FIRST_RECHARGE_AI, () => hasOffer() && !this.dal.guide.isLeading);
  }

  private store(gifts: readonly FirstPayGiftInfo[]): void {
    for (const gift of gifts.filter(isOffered)) this._info.set(gift.giftId, gift);
    this.dal.redPoint.updateRedPoint(['totalRecharge']);
    this.evt.trigger();
  }
}
