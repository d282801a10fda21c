import { dal } from '#core/dal';
import { type EHeadResType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { DrawId } from '../rules/draws';

/** A small lot of tickets on the left, a large and cheaper one on the right. */
export interface ExchangeParams {
  readonly itemId: number;
  readonly resType: EHeadResType;
  readonly leftTime: number;
  readonly rightTime: number;
  readonly leftPrice: number;
  readonly rightPrice: number;
  readonly rightOriginPrice: number;
  readonly totalExchangeNum: number;
  /** The window stays after the large lot, too. */
  readonly isNotClose?: boolean;
  exchangeCallback(isLeft: boolean): void;
}

/** Offers the tickets of the normal summon. */
export function openTicketExchange(options?: Pick<ExchangeParams, 'isNotClose'>): void {
  const [one, ten] = [DrawId.ONE, DrawId.TEN].map(id => dal.tploader.recruitTpl.getRecruitTpl(id));
  const params: ExchangeParams = {
    itemId: one.itemId(),
    resType: one.resType(),
    leftTime: one.itemNum(),
    rightTime: ten.itemNum(),
    leftPrice: one.resPrice(),
    rightPrice: ten.resPrice(),
    rightOriginPrice: ten.costPrice(),
    totalExchangeNum: ten.exchangeNum(),
    exchangeCallback: isLeft => dal.recruit.exchangeRecruitItemRequest((isLeft ? one : ten).id()),
    ...options,
  };
  WindowKit.instance.OpenWindow(EWindowType.RECRUIT_EXCHANGE, { params });
}
