import { expect, onTestFinished, test } from 'vitest';
import { texts as accountTexts } from '#content/account/texts';
import { loadTables } from '#content/compiler/loadTables';
import { dal } from '#core/dal';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { engine, Label } from '#engine';
import { EHeadResType } from '#enums';
import { startEngine, turn } from '#testing';
import { MeskButton } from '#ui/kit/button';
import { ShareChat } from './ShareChat';
import { type ShareData, ShareTipsView, ShareType } from './ShareTipsView';

const recruit = { type: EHeadResType.ROLE, itemId: 1001, quality: 5, isNew: true };
const toasts = () => UIRoot.instance.tipsUILayer.getComponentsInChildren(Label).map(label => label.text);

test.each<[ShareData, object]>([
  [
    { shareType: ShareType.EQUIP, args: { instanceId: 12 } },
    { type: 1, itemId: 12 },
  ],
  [
    { shareType: ShareType.RECRUIT, args: { info: [recruit], point: 30 } },
    { type: 4, itemId: 30, shareArgs: [{ type: EHeadResType.ROLE, itemId: 1001, quality: 5 }] },
  ],
])('%o is shared once in each channel', async (data, request) => {
  startEngine();
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  await loadTables({ texts: accountTexts, constants: { 'share.channel.para': '9|1' } });
  const shareCache = new ShareChat();
  const requests: object[] = [];
  Object.assign(dal, { chat: { shareCache, onApplyShareReq: (one: object) => requests.push(one) } });
  onTestFinished(() => void delete (dal as { chat?: unknown }).chat);

  const view = ShareTipsView.open(data);
  await turn(1);
  const buttons = view.content.getComponentsInChildren(MeskButton);
  expect(buttons.map(one => one.buttonText!.text)).toEqual(['系统频道', '世界频道']);
  const press = (mesk: MeskButton) => mesk.button.onClick!(mesk.button);
  press(buttons[0]);
  press(buttons[0]);
  expect(requests).toEqual([{ ...request, channel: 9 }]);
  expect(toasts()).toEqual(expect.arrayContaining(['分享成功', '已经在这个频道分享过了']));
  expect(buttons.map(one => [one.grayscale, one.button.interactable])).toEqual([
    [true, true],
    [false, true],
  ]);
  shareCache.resetShareChannelState();
  press(buttons[0]);
  press(buttons[1]);
  expect(requests).toHaveLength(3);
  view.onClick_BtnClose();
  await turn(1);
  expect(view.isValid).toBe(false);
});
