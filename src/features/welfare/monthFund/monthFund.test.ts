import { expect, test } from 'vitest';
import { campTicket, Item } from '#content/ids';
import { dal } from '#core/dal';
import { goods, resource } from '#core/text/rewards';
import { EGrowFundType, EHeadResType, EMonthFundType, EOtherRechargeType, ErrorCode } from '#enums';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import { mailbox } from '#server/features/social/mail';
import { signIn } from '#server/features/welfare/sign';
import { turn } from '#testing';
import { ask } from '#testing/ask';
import { hasDot, isRed } from '#testing/hasDot';
import { held, heldTickets } from '#testing/owned';
import { payOrder } from '#testing/pay';
import { logInAgain, passTime, play, press } from '#testing/play';
import { closeGains, toasts } from '#testing/popups';

const { GROW } = EGrowFundType;
const { WORTH } = EMonthFundType;
const { MONTH_FUND, GROW_FUND } = EOtherRechargeType;

const worthFund = () => dal.monthFund.getMonthFundInfoForType(WORTH)!;

test('a month fund is bought in the sign-in; claiming all skips day 7 until its choice is made', async () => {
  await play();
  const chosen = goods(campTicket(5));
  await press('Side_SIGNIN', 'NormalSignView TabItem2', 'MonthFundPanel BtnBuy');
  await payOrder();
  expect([worthFund().day, dal.recharge.getPassCardInfo(201)?.beginTime !== -1]).toEqual([1, true]);
  await press('FundDays 0');
  await closeGains();
  expect([worthFund().receiveDays, isRed('welfareFund')]).toEqual([[1], false]);

  await passTime({ days: 7 });
  await press('BtnAllDraw');
  await closeGains();
  await press('BtnAllDraw');
  expect([worthFund().receiveDays, toasts()]).toEqual([[1, 2, 3, 4, 5, 6, 8], expect.stringContaining('先点问号')]);
  expect(await ask(() => dal.monthFund.receiveMonthFundRequest(107))).toBe(ErrorCode.CONDITIONS_NOT_MET);

  const before = [held(chosen), heldTickets()];
  await turn(5);
  await press('FundDays 6 mystery');
  expect(toasts()).not.toContain('先点问号');
  await press('prize1', 'BtnSureChange', 'FundDays 6');
  await logInAgain();
  expect([held(chosen), heldTickets()]).toEqual([before[0] + 1, before[1]]);
  expect(worthFund().indexInfo).toEqual([{ day: 7, index: 2 }]);
});

test('the calendar pays a month fund and shows its dot, but none for a growth fund', async () => {
  const { player, server } = await play({ prepare: signIn });
  const dotsAfter = async (kind: EOtherRechargeType, id: number) => {
    server.run(() => haveBought(player, kind, id));
    await turn(1);
    return [isRed('welfareFund'), hasDot('Side_SIGNIN')];
  };
  expect(await dotsAfter(GROW_FUND, GROW)).toEqual([true, false]);
  expect(await dotsAfter(MONTH_FUND, WORTH)).toEqual([true, true]);
});

test('a month fund leaves a week to claim, then sends on what is left, and is offered again', async () => {
  const { player, server } = await play({ prepare: player => haveBought(player, MONTH_FUND, WORTH) });
  await passTime({ days: 36 });
  await ask(() => dal.monthFund.receiveMonthFundRequest(130));
  expect(worthFund()).toMatchObject({ isActive: true, receiveDays: [30] });
  expect(await ask(() => dal.recharge.getRechargeOtherRequest(WORTH, MONTH_FUND, 0))).toBe(ErrorCode.SOLD_OUT);
  await passTime({ days: 1 });
  expect(worthFund()).toMatchObject({ isActive: false, day: 0, receiveDays: [] });
  expect(dal.privilege.funds.CheckMonthFundOpenState(WORTH)).toBe(true);
  const letters = server.run(() => mailbox(player).mails.filter(({ title }) => title === '基金余款'));
  // Of the four days without a choice, the first one.
  expect(letters.map(({ items }) => items)).toEqual([
    [
      resource(EHeadResType.LING_SHI, 1300),
      goods(Item.BREAKTHROUGH_PILL, 60),
      goods(Item.HARDENING_STONE, 180),
      goods(Item.RECRUIT_TICKET, 20),
    ],
  ]);
});
