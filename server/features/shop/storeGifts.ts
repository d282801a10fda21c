import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { rewardText } from '#core/text/rewards';
import { EOtherRechargeType, ErrorCode, EWeekMonthGiftType as Kind, SystemFunctionIdDefine } from '#enums';
import { functionOfGifts, NO_CONDITION, rookieDays } from '#features/shop/privilege/storeRules';
import { PrivilegeService } from '#protocol/privilege';
import { dayOf, monthOf, weekOf } from '#server/frame/days';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { registDay } from '#server/owned/record';
import { toThings } from '#server/owned/things';
import { allowOpen, meets } from '#server/rules/opening';
import { type Period, PeriodCounts } from '#server/rules/PeriodCounts';
import { sells, type Wish } from './purchases/sells';

type Gift = tpl.WeekMonthGiftTpl;

const TOWER_KINDS = [Kind.ENDLESS_DAILY, Kind.ENDLESS_TOTAL];
const KINDS = [Kind.Week, Kind.Month, Kind.Rookie, Kind.Day, Kind.Once, ...TOWER_KINDS];

/** The functions that number the periods after which gifts can be bought again. The other kinds never renew. */
const periods: { readonly [K in Kind]?: Period } = {
  [Kind.Day]: dayOf,
  [Kind.Week]: weekOf,
  [Kind.Month]: monthOf,
  [Kind.ENDLESS_DAILY]: dayOf,
};

const counts = new PeriodCounts('storeGifts');

const timesBought = (player: Player, gift: Gift): number => counts.get(player, gift.id(), periods[gift.type()]);

const giftOf = ({ server }: Player, { id }: Wish) => server.content.weekMonthGiftTpl.getTplById(id);
const thingsOf = (gift: Gift) => toThings(elements(gift, 'rewards'));

function check(player: Player, wish: Wish): void {
  const gift = giftOf(player, wish);
  const kind = gift.type();
  allow(KINDS.includes(kind), ErrorCode.ERROR_PARAMETER);
  if (!TOWER_KINDS.includes(kind)) allowOpen(player, SystemFunctionIdDefine.SHANGHANG);
  allowOpen(player, functionOfGifts(kind));
  allow(kind !== Kind.Rookie || registDay(player) <= rookieDays(player.server.content), ErrorCode.ACTIVITY_TIME_OUT);
  allow(meets(player, gift.limit() ?? NO_CONDITION), ErrorCode.CONDITIONS_NOT_MET);
  const isEndless = gift.payNum() === 0 && TOWER_KINDS.includes(kind);
  allow(isEndless || timesBought(player, gift) < gift.payNum(), ErrorCode.SOLD_OUT);
}

export function countPurchase(player: Player, gift: Gift): void {
  const buyNum = counts.add(player, gift.id(), periods[gift.type()]);
  player.service(PrivilegeService).BuyWeekMonthGiftMsg({ id: gift.id(), buyNum });
}

function deliver(player: Player, wish: Wish) {
  const gift = giftOf(player, wish);
  countPurchase(player, gift);
  return thingsOf(gift);
}

/** The client lists the gifts from these, and not from its own table. */
const configOf = (gift: Gift) => ({
  id: gift.id(),
  name: String(gift.name()),
  icon: String(gift.icon()),
  rewards: thingsOf(gift).map(rewardText).join('|'),
  price: gift.priceCn().toFixed(2),
  payNum: gift.payNum(),
  rechargeId: gift.rechargeId(),
  rate: gift.rate(),
  limit: gift.limit() ?? NO_CONDITION,
});

function push(player: Player): void {
  const groups = KINDS.map(type => ({ type, gifts: player.server.content.weekMonthGiftTpl.getTpl(type) }));
  const stateOf = (gift: Gift) => ({ id: gift.id(), buyNum: timesBought(player, gift) });
  player.service(PrivilegeService).GetWeekMonthGiftMsg({
    gift: groups.map(({ type, gifts }) => ({ type, giftInfo: gifts.map(stateOf) })),
    config: groups.map(({ type, gifts }) => ({ type, configInfo: gifts.map(configOf) })),
  });
}

/** The gifts of the store and of the endless tower. */
export const storeGifts: Feature = {
  sales: [
    sells(EOtherRechargeType.STORE_GIFT, {
      check,
      deliver,
      price: (player, wish) => giftOf(player, wish).rechargeId(),
      name: (player, wish) => giftOf(player, wish).name(),
    }),
  ],
  serve(player) {
    player.service(PrivilegeService).on('GetWeekMonthGiftRequest', () => push(player));
    return () => push(player);
  },
};
