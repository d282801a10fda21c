import { expect, test } from 'vitest';
import type { Feature } from '#content/compiler/Feature';
import { Item } from '#content/ids';
import { world } from '#content/world';
import { EHeadResType, EShopType } from '#enums';
import { Content } from './frame/Content';
import { conversions } from './testing/trades/conversions';
import { gainingTrades } from './testing/trades/gainingTrades';
import { purchases } from './testing/trades/purchases';
import type { Lot, Trade } from './testing/trades/Trade';

function loopsWith(added: Feature): string[] {
  const content = new Content({ ...world, added });
  return gainingTrades([...purchases(content), ...conversions(content)]);
}

/** "2 ore, 1 coal > 1 iron" */
function written(name: string): Trade {
  const [takes, gives] = name
    .split('>')
    .map(side => [...side.matchAll(/(\d+) (\w+)/g)].map(([, number, thing]): Lot => [thing, Number(number)]));
  return { name, takes, gives };
}

test.each([
  ['there and back at a loss', ['10 coin > 1 ore', '1 ore > 9 coin'], false],
  ['a reset that returns all', ['1 role, 5 coin > 1 master', '1 master > 1 role, 5 coin'], false],
  ['a gain that uses something up', ['1 key, 1 coin > 1 chest', '1 chest > 50 coin'], false],
  ['a small gain over three trades', ['1000 coin > 1 ore', '1 ore > 1 iron', '1 iron > 1001 coin'], true],
  ['the price back, and something on top', ['10 coin > 1 box', '1 box > 10 coin, 1 pill'], true],
  ['a reset that returns too much', ['1 role, 5 coin > 1 master', '1 master > 1 role, 6 coin'], true],
  ['something for nothing', ['> 1 coin'], true],
])('%s', (_, trades, gains) => {
  expect(gainingTrades(trades.map(written)).length > 0).toBe(gains);
});

test('no chain of purchases, exchanges, boxes, draws, dismissals and smithing yields more than it costs', () => {
  expect(loopsWith({})).toEqual([]);
});

test('tickets that are too cheap for what dismissals leave are found', () => {
  const bargain = {
    id: 999_999,
    shopId: EShopType.QI_YUN,
    resType: EHeadResType.FATE,
    resNum: 1,
    goodsType: EHeadResType.GOODS,
    goodsId: Item.RECRUIT_TICKET,
    goodsNum: 1,
  };
  expect(loopsWith({ shopGoods: [bargain] })).toContain('shop goods 999999');
});
