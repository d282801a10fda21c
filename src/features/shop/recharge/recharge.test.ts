import { expect, test, vi } from 'vitest';
import { SDK } from '#app/channels/SDK';
import { HubApi } from '#app/http/HubApi';
import { Item } from '#content/ids';
import { dal } from '#core/dal';
import { goods } from '#core/text/rewards';
import { EOtherRechargeType } from '#enums';
import { RechargeService } from '#protocol/recharge';
import { turn } from '#testing';
import { give } from '#testing/owned';
import { play, press, traveller } from '#testing/play';
import { MessageVipUpgrade } from '#ui/kit/queue/messages';
import { RechargeUtil } from './RechargeUtil';

test('an order with empty fields is filled in for a pack, and left empty for anything else', async () => {
  const { player, server } = await play({ as: traveller });
  const pay = vi.spyOn(SDK, 'pay').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  server.run(() => {
    player.service(RechargeService).GetRechargeBillResponse({ price: 650 });
    player.service(RechargeService).GetRechargeOtherResponse({ id: 1006, price: 600, type: 6 });
  });
  await turn(0.1);
  const [bill, other] = pay.mock.calls.flat();
  expect(bill).toMatchObject({
    amountUsd: '6.5',
    goodsId: 'default_product_id',
    goodsName: 'Unknown Product',
    notifyUrl: '/game/pay/quicksdk/callback',
    orderNum: expect.stringMatching(/^order_\d+$/),
    channel: 'dk',
  });
  expect(other).toMatchObject({ amount: 6, goodsId: 'lamp.1006', notifyUrl: '', orderNum: '', role_id: player.id });
  expect(other).not.toHaveProperty('channel');
});

test('a new VIP level is celebrated, but not the first one; cards that a message leaves out stay', async () => {
  const { player, server } = await play({ as: traveller });
  const queued = vi.spyOn(dal.mq, 'push').mockReturnValue(true);
  server.run(() => {
    const service = player.service(RechargeService);
    for (const vipLevel of [1, 1, 3]) service.RechargeInfo({ vipLevel });
    for (const id of [201, 204]) service.GetContractMsg({ infos: [{ id, money: id, canReceive: true }] });
  });
  await turn(0.1);
  expect(queued.mock.calls).toEqual([[expect.any(MessageVipUpgrade)]]);
  expect([dal.session.vipLevel, dal.recharge.getPassCardInfo(201)?.money, dal.recharge.privilegeRuleActive]).toEqual([
    3,
    201,
    true,
  ]);
});

test('vouchers are offered only where they cover all units, and the first purchase is reported once', async () => {
  const { player } = await play({ as: traveller });
  await give(player, goods(Item.VOUCHER, 4), goods(Item.SMALL_VOUCHER, 2));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const sent = vi.spyOn(dal.recharge.rechargeService, 'GetRechargeOtherRequest').mockImplementation(() => {});
  const report = vi.spyOn(HubApi, 'reportJsonData');
  const six = dal.tploader.rechargePriceTpl.getTpl(1);
  const successCallBack = vi.fn();
  const buy = (price: typeof six | undefined, more = {}, skinVoucherCheck = false) => {
    const info = { id: 1, type: EOtherRechargeType.TYPE31, ...more };
    RechargeUtil.instance.sendRechargeOtherRequest(price, info, { successCallBack, skinVoucherCheck });
    return [sent.mock.calls.length, successCallBack.mock.calls.length];
  };
  expect([buy(undefined), buy(undefined, {}, true), buy(six, { id: 0 }), buy(six, { num: 2 }), buy(six)]).toEqual([
    [1, 0],
    [2, 1],
    [3, 2],
    [4, 3],
    [4, 3],
  ]);
  await turn(1);
  await press('ConfirmWindow BtnOK');
  expect(sent.mock.calls.flat().map(request => request?.couponId)).toEqual([...Array(4), Item.VOUCHER]);
  expect(report.mock.calls.filter(([{ eventName }]) => eventName === 'pay_first')).toHaveLength(1);
});
