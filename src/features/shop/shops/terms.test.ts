import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EHeadResType } from '#enums';
import { startEngine } from '#testing';
import { giftSections } from './buy/ShopBuySpItem';
import { discountOf } from './terms';

beforeEach(() => void startEngine());

test.each([
  ['2000_1', 80, 1, { percentOff: 20, fullPrice: 100 }],
  ['2000', 80, 2, { percentOff: 20, fullPrice: 200 }],
  ['3000', 70, 1, { percentOff: 30, fullPrice: 100 }],
  ['1250', 10, 1, { percentOff: 13, fullPrice: 12 }],
  ['', 80, 1, undefined],
  ['0_5', 80, 1, undefined],
  ['10000', 80, 1, undefined],
  ['half', 80, 1, undefined],
])('the discount "%s" on a price of %i, bought %i times', async (discountStr, resNum, count, discount) => {
  const { shopGoodsTpl } = await loadTables({ shopGoods: [{ id: 1, discountStr, resNum }] });
  expect(discountOf(shopGoodsTpl.getShopGoodsTpl(1), count)).toEqual(discount);
});

test("a gift's contents stand in the order of their sections, and an empty section is left out", () => {
  const { COIN } = EHeadResType;
  const sections = giftSections(`${COIN}_0_5_3|${COIN}_0_6_1|${COIN}_0_7_3`);
  expect(sections.map(({ section, things }) => [section, things.map(({ number }) => number)])).toEqual([
    [1, [6]],
    [3, [5, 7]],
  ]);
  expect(giftSections('')).toEqual([]);
});
