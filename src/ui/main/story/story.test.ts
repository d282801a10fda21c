import { expect, test, vi } from 'vitest';
import { firstId } from '#content/ids';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { isVisible, text } from '#testing';
import { open, play, press } from '#testing/play';

const [FIRST, SECOND] = [firstId.stage + 100, firstId.stage + 101];
const lineOf = (id: number) => dal.tploader.dialogTpl.getDialogDataTpl(id).content();

test('each tap adds a line at the top, and the one after the last ends the talk', async () => {
  await play();
  const callBack = vi.fn();
  await open(EWindowType.DIALOG_CHAT, { chatList: [FIRST, SECOND], callBack });
  expect(text('DialogChatWindow 0')).toContain(lineOf(FIRST));
  await press('BtnNext');
  expect(text('DialogChatWindow 0')).toContain(lineOf(SECOND));
  expect(text('DialogChatWindow 1')).toContain(lineOf(FIRST));
  expect(callBack).not.toHaveBeenCalled();
  await press('BtnNext');
  expect([callBack.mock.calls.length, isVisible('DialogChatWindow')]).toEqual([1, false]);
});

test.each([[[]], [[7, FIRST]]])('the talk %o ends at once, and still calls back', async chatList => {
  await play();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const callBack = vi.fn();
  await open(EWindowType.DIALOG_CHAT, { chatList, callBack });
  expect([callBack.mock.calls.length, isVisible('DialogChatWindow')]).toEqual([1, false]);
});
