import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EActivityType, EHeadResType, EWindowType, KnownItem } from '#enums';
import { iconOf } from '#ui/items/icon';
import { openActivity } from '#ui/kit/nav';
import { WindowKit } from '#ui/kit/WindowKit';
import { openTicketExchange } from '../exchange/openTicketExchange';
import { ticketsOf } from '../rules/draws';

const GHOST_VALLEY_TICKETS: readonly number[] = [KnownItem.TRAVEL_TICKET, KnownItem.FINE_TRAVEL_TICKET];
/** The activity's tab that sells them. */
const GIFTS_TAB = 2;

/** Repeats a draw, or leads to its tickets. */
export function drawAgain(row: tpl.RecruitTpl): void {
  const { recruit } = dal;
  if (row.itemId() === 0 || recruit.canPay(row)) recruit.recruitRoleRequest(row.id(), recruit.lastActId);
  else if (row.resType() === EHeadResType.LING_SHI) openTicketExchange();
  else if (GHOST_VALLEY_TICKETS.includes(row.itemId())) openGhostValleyGifts();
  else dal.goods.openItemGainWays(iconOf(ticketsOf(row)));
}

function openGhostValleyGifts(): void {
  const kit = WindowKit.instance;
  kit.CloseWindow(EWindowType.GUI_GU_GREELY);
  openActivity(EActivityType.GUI_GU_FREELY, async (data, info) => {
    await kit.OpenWindow<EWindowType>(EWindowType.GUI_GU_GREELY, { data, info, option: { selectKey: GIFTS_TAB } });
    kit.CloseWindow(EWindowType.RECRUIT_AWARD);
  });
}
