import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { LocaleErrorCode } from '#core/text/Locale';
import { EChatType, EHeadResType, ErrorCode } from '#enums';
import { armoury } from '#server/owned/equipment';
import { find, isVisible, tap, text, turn } from '#testing';
import { play, press } from '#testing/play';
import { toasts } from '#testing/popups';
import { untilStill } from '#testing/untilStill';
import { openEquipInfo } from '#ui/items/tips/equip/openEquipInfo';
import { MeskButton } from '#ui/kit/button';
import { ShareTipsView, ShareType } from './ShareTipsView';

const { CHAT_WORLD, CHAT_SYSTEM } = EChatType;

const buttonOf = (channel: EChatType) => `ShareTipsView ${channel}`;
const isGrey = (channel: EChatType) => find(buttonOf(channel)).getComponent(MeskButton)!.grayscale;
const sharesIn = (channel: EChatType) => dal.chat.getChatsByType(channel).filter(({ shareInfo }) => shareInfo).length;

test('a piece is shared once in each channel, also by a double tap, and its card opens it', async () => {
  const { player } = await play();
  const [{ instanceId }] = armoury(player).pieces;
  ShareTipsView.open({ shareType: ShareType.EQUIP, args: { instanceId } });
  await turn(1);
  expect([CHAT_SYSTEM, CHAT_WORLD].map(channel => text(buttonOf(channel)))).toEqual(['系统频道', '世界频道']);

  const button = find(buttonOf(CHAT_WORLD)).getComponent(MeskButton)!.button;
  tap(button.node);
  button.onClick!(button);
  await turn(0.5);
  await press(buttonOf(CHAT_WORLD));
  expect(toasts()).toMatch(/分享成功.*已经在这个频道分享过了/);
  expect([sharesIn(CHAT_WORLD), isGrey(CHAT_WORLD), isGrey(CHAT_SYSTEM)]).toEqual([1, true, false]);

  await press('ShareTipsView BtnClose', 'Tab_CHAT', 'Lines Piece');
  expect(isVisible('EquipTips')).toBe(true);

  // Each piece that is looked at may be shared anew.
  openEquipInfo(dal.roleEquip.getRoleEquipInfo(instanceId)!);
  await untilStill(turn);
  expect(dal.chat.shareCache.checkShareState(CHAT_WORLD).state).toBe(false);
});

test('a refused share is not called a success, and uses no channel up', async () => {
  await play();
  const info = [{ type: EHeadResType.ROLE, itemId: 1001, quality: 5 }];
  ShareTipsView.open({ shareType: ShareType.RECRUIT, args: { info, point: 30 } });
  await turn(1);
  await press(buttonOf(CHAT_WORLD));
  expect(toasts()).toContain(LocaleErrorCode(ErrorCode.SHARE_NOT_OWN));
  expect(toasts()).not.toContain('分享成功');
  expect([isGrey(CHAT_WORLD), dal.chat.shareCache.checkShareState(CHAT_WORLD).state]).toEqual([false, false]);
});
