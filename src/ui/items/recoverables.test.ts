import { expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { startEngine } from '#testing';
import { recoverPrice } from './recoverables';

test('the last price holds for all further purchases', async () => {
  startEngine();
  const { recoverResourceTpl } = await loadTables({ recoverResource: [{ id: 1, price: [10, 20, 40] }] });
  const total = (bought: number, count: number) =>
    recoverPrice(recoverResourceTpl.getRecoverResourceTpl(1), bought, count).number;
  expect([total(0, 2), total(2, 3)]).toEqual([30, 120]);
});
