import { expect, test } from 'vitest';
import { ERechargePriceType as Pay } from '#enums';
import { moneyOf, rechargePrice } from './prices';

test('a sum is what the store asks for so much, and names the money of the build', () => {
  const [home, abroad] = [moneyOf(Pay.NONE), moneyOf(Pay.OVERSEAS)];
  expect([6, 98, 490, 3280].map(home.words)).toEqual(['6元', '98元', '490元', '3280元']);
  expect([6, 98, 490, 3280].map(abroad.words)).toEqual(['0.99美元', '14.99美元', '75美元', '506美元']);
  const products = new Set(rechargePrice.map(row => row.rechargeId));
  for (const product of products) {
    const [atHome, away] = rechargePrice.filter(row => row.rechargeId === product).map(row => row.price ?? 0);
    expect([home.sum(atHome / 100), abroad.sum(atHome / 100)]).toEqual([atHome, away]);
  }
});
