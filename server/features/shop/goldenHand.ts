import { Trigger } from '#content/ids';
import { resource } from '#core/text/rewards';
import { EFunctionOpenId, EHeadResType, ErrorCode } from '#enums';
import { GOLD_HAND_ROW, goldHandOffer } from '#features/shop/goldenHand/offer';
import { ResService } from '#protocol/res';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { dailyState } from '#server/frame/state';
import { gain, pay } from '#server/owned/things';
import { benefit } from '#server/rules/benefit';
import { countDeed } from '#server/rules/deeds';
import { pickWeighted } from '#server/rules/luck';
import { allowOpen } from '#server/rules/opening';
import { clearedStage } from '../stage/progress';

/** How often a use brings its coins once, twice or three times. */
const RATES = [
  { rate: 1, weight: 75 },
  { rate: 2, weight: 20 },
  { rate: 3, weight: 5 },
];

const uses = dailyState('goldenHand', () => [] as { cost: number; gold: number; rate: number }[]);

const pushUses = (player: Player) => player.service(ResService).GoldFingerInfoRes({ infos: uses(player) });

/** Each use has its own price and luck, so they come one at a time. */
export function useGoldenHand(player: Player, count: number): void {
  const { content, random } = player.server;
  allow(count === 1, ErrorCode.ERROR_PARAMETER);
  allowOpen(player, EFunctionOpenId.GOLD_HAND);
  const offer = goldHandOffer(content, clearedStage(player), uses(player), code => benefit(player, code).value);
  allow(offer.usesLeft > 0, ErrorCode.BUY_NUMBER_NOT_ENOUGH);
  pay(player, [resource(content.recoverResourceTpl.getRecoverResourceTpl(GOLD_HAND_ROW).costType(), offer.price)]);
  const { rate } = pickWeighted(random, RATES, ({ weight }) => weight);
  const gold = offer.coins * rate;
  gain(player, [resource(EHeadResType.COIN, gold)]);
  uses(player).push({ cost: offer.price, gold, rate });
  countDeed(player, Trigger.GOLDEN_HANDS);
  pushUses(player);
}

export const goldenHand: Feature = {
  serve(player) {
    player.service(ResService).on('GoldFingerInfoReq', () => pushUses(player));
    return () => pushUses(player);
  },
};
