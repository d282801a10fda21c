import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { isVisible } from '#testing';
import { open, play, press } from '#testing/play';

test.each([
  ['two lines', (lines: string[]) => lines.slice(0, 2), 2, 1],
  ['a line without a row', ([first, second]: string[]) => [first, '7', second], 1, 1],
  ['no known line', () => ['x'], 0, 1],
  ['no line', () => [], 0, 0],
])('a talk of %s', async (_, listOf, taps, calls) => {
  await play();
  const endCallBack = vi.fn();
  const dialogList = listOf(dal.tploader.mysticalTpl.getTpl(1)!.postwarDialog()!.split(','));
  await open(EWindowType.POSTWAR_CHAT, { dialogList, endCallBack });
  for (let tap = 0; tap < taps; tap++) {
    expect(endCallBack).not.toHaveBeenCalled();
    await press('BtnChatNext');
  }
  expect([isVisible('PostwarChatWindow'), endCallBack.mock.calls.length]).toEqual([false, calls]);
});
