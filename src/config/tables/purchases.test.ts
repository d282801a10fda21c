import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { Configure } from '#core/settings/Configure';
import { EGiftOpenControlSystemType, ERechargePriceType } from '#enums';
import { startEngine } from '#testing';
import { CheckGiftOpenControlForId, GiftOpenControlCheckForSystemId } from './GiftOpenControlUtil';
import { priceLabel } from './priceLabel';

beforeEach(() => {
  startEngine();
});
afterEach(() => {
  Configure.isAI = false;
});

test('a gift is open unless its switch closes it in this edition', async () => {
  const { giftOpenState } = await loadTables({
    giftOpenControl: [
      { key: EGiftOpenControlSystemType.STORE, switch: '1_0' },
      { key: EGiftOpenControlSystemType.STORE_DAY },
    ],
  });
  const cases: [states: string | null, ordinary: boolean, discount: boolean][] = [
    [null, true, true],
    ['', true, true],
    ['1_1|2_0', true, false],
    ['2_1', true, true],
    ['1_0|1_1', false, true],
    ['1|2_x', false, false],
    ['1_2|2_1_0', false, true],
  ];
  for (const [states, ...open] of cases) {
    const found = [false, true].map(isAI => {
      Configure.isAI = isAI;
      return giftOpenState.getOpenStatus(states);
    });
    expect([states, ...found]).toEqual([states, ...open]);
  }
  Configure.isAI = false;
  expect([6, 7, 8].map(CheckGiftOpenControlForId)).toEqual([false, true, true]);
  expect([157, 151, 6].map(GiftOpenControlCheckForSystemId)).toEqual([false, true, true]);
});

test('a product has a price for each way of paying', async () => {
  const { rechargePriceTpl } = await loadTables({
    rechargePrice: [
      { id: 1, rechargeId: 5, type: ERechargePriceType.OVERSEAS, price: 99 },
      { id: 2, rechargeId: 5, price: 650 },
      { id: 3, rechargeId: 5, price: 700 },
    ],
  });
  expect([5, 6].map(id => rechargePriceTpl.getTpl(id)?.id())).toEqual([2, undefined]);
  expect(rechargePriceTpl.getTpl(5, ERechargePriceType.OVERSEAS)?.id()).toBe(1);
  expect(rechargePriceTpl.getTplByRechargeIdAndType(5, ERechargePriceType.NONE)?.id()).toBe(3);
  expect([5, 6].map(priceLabel)).toEqual(['￥6.5', '￥0']);
  vi.spyOn(Configure, 'getPayType').mockReturnValue(ERechargePriceType.OVERSEAS);
  expect([5, 6].map(priceLabel)).toEqual(['$0.99', '$0.00']);
});
