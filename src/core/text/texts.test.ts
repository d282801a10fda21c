import { expect, test } from 'vitest';
import { EHeadResType } from '#enums';
import { getStrByte, truncateString } from './lengths';
import { RobotRandomName } from './RobotRandomName';
import { parseRewardItem, parseRewardItemList } from './rewards';
import { RemoveRichTextColorTag } from './richText';
import { StringUtil } from './StringUtil';

test('dates follow their pattern', () => {
  const date = new Date(2024, 2, 5, 7, 8, 9, 45);
  const cases = {
    'yyyy-MM-dd hh:mm:ss': '2024-03-05 07:08:09',
    'yy/M/d': '24/3/5',
    'h:m q S': '7:8 1 45',
  };
  for (const [pattern, text] of Object.entries(cases)) expect(StringUtil.format(date, pattern)).toBe(text);
});

test('texts are cut by their width', () => {
  expect(StringUtil.sub('修仙之路', 3)).toBe('修仙');
  expect(StringUtil.sub('修仙之路', 3, true)).toBe('修仙...');
  expect(StringUtil.sub('road', 4, true)).toBe('road');
  expect(StringUtil.sub('ab路', 3)).toBe('ab路');
  expect(truncateString('修仙🗻之路', 3)).toBe('修仙🗻');
  expect([StringUtil.stringLen('é路a'), getStrByte('路人甲1')]).toEqual([5, 7]);
  expect([StringUtil.stringToArray(''), StringUtil.stringToArray('a,,b')]).toEqual([[], ['a', '', 'b']]);
});

test('rewards are read from texts and from server lists', () => {
  expect(parseRewardItem('1_3001_5')).toEqual({ type: EHeadResType.GOODS, itemId: 3001, number: 5 });
  const coins = { type: EHeadResType.COIN, itemId: 0, number: 100 };
  expect(parseRewardItemList('3_0_100|1_3001_5')).toEqual([coins, { type: 1, itemId: 3001, number: 5 }]);
  expect(parseRewardItemList([{ ...coins }])).toEqual([coins]);
  expect(parseRewardItemList('')).toEqual([]);
});

test('colours are taken out of rich texts', () => {
  expect(RemoveRichTextColorTag('<b><color = #3C4859>青云</color></b>')).toBe('<b>青云</b>');
});

test('a robot keeps its name, and others have other ones', () => {
  expect(RobotRandomName(12)).toBe(RobotRandomName(12));
  expect(new Set(Array.from({ length: 500 }, (_, i) => RobotRandomName(i))).size).toBe(500);
  for (const number of [-7, 2_000_000_001, Number.NaN])
    expect(RobotRandomName(number)).toMatch(/^\p{Script=Han}{3,4}$/u);
});
