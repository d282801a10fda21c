import type { tpl } from '#config/schema';
import { resource } from '#core/text/rewards';
import { ECampType, EHeadResType, ERecruitOffer, ErrorCode } from '#enums';
import {
  campDraws,
  DrawId,
  resourcePriceOf,
  ticketsOf,
  WISH_DRAW_IDS,
} from '#features/recruitment/recruit/rules/draws';
import { RecruitService } from '#protocol/recruit';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { dailyState, playerState } from '#server/frame/state';
import { pay, reward } from '#server/owned/things';
import { meets } from '#server/rules/opening';

export const hall = playerState('recruit', () => ({
  camp: ECampType.WARRIOR,
  decompose: false,
  offer: ERecruitOffer.FREE,
  /** What the wish-list activity draws for; 0 while none is chosen. */
  wishCard: 0,
}));

export const today = dailyState('recruitDay', () => ({
  /** By the id of the row. */
  requests: {} as { [id: number]: number },
  exchanges: 0,
}));

export function pushRows(player: Player, rows: readonly tpl.RecruitTpl[]): void {
  const { decompose, offer, wishCard } = hall(player);
  const { requests, exchanges } = today(player);
  const infos = rows.map(row => ({
    id: row.id(),
    todayNum: requests[row.id()] ?? 0,
    selectId: WISH_DRAW_IDS.includes(row.id()) ? wishCard : 0,
  }));
  player.service(RecruitService).GetRecruitMsg({ decompose, simpleStatus: offer, infos, exchangeNum: exchanges });
}

export const allowCondition = (player: Player, row: tpl.RecruitTpl): void =>
  allow(meets(player, row.condition() ?? ''), ErrorCode.CONDITIONS_NOT_MET);

export function changeCamp(player: Player, camp: ECampType): void {
  const row = campDraws(player.server.content, camp).at(0);
  allow(row !== undefined, ErrorCode.CAMP_ERROR);
  allowCondition(player, row);
  hall(player).camp = camp;
  player.service(RecruitService).ChangeRecruitCampResponse({ camp });
}

export function takeOffer(player: Player): void {
  const { constantTpl, recruitTpl } = player.server.content;
  const state = hall(player);
  allow(state.offer !== ERecruitOffer.NOT, ErrorCode.REWARD_RECEIVE);
  const isFree = state.offer === ERecruitOffer.FREE;
  const number = constantTpl.getConstantValue('recruit.first.simple.price');
  if (!isFree) pay(player, [resource(EHeadResType.LING_SHI, number)]);
  state.offer = isFree ? ERecruitOffer.HALF : ERecruitOffer.NOT;
  reward(player, [ticketsOf(recruitTpl.getRecruitTpl(DrawId.TEN))]);
  player.service(RecruitService).BuyRecruitHalfResponse({ simpleStatus: state.offer });
}

/** Both lots count once against the same limit. */
export function exchangeTickets(player: Player, recruitId: number): void {
  const row = player.server.content.recruitTpl.getRecruitTpl(recruitId);
  allow(row.exchangeNum() > 0, ErrorCode.ERROR_PARAMETER);
  const counts = today(player);
  allow(counts.exchanges < row.exchangeNum(), ErrorCode.BUY_NUMBER_NOT_ENOUGH);
  counts.exchanges++;
  pay(player, [resourcePriceOf(row)]);
  reward(player, [ticketsOf(row)]);
  player.service(RecruitService).ExchangeRecruitItemResponse({ exchangeNum: counts.exchanges });
}
