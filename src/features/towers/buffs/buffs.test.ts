import { expect, test, vi } from 'vitest';
import { ECampType as Camp, EWindowType, EOutlineType as Outline } from '#enums';
import { isVisible, touch, turn } from '#testing';
import { open, play, press } from '#testing/play';
import { type CommonBuff, type CommonRole, relatedRoles } from './records';
import { sampleRun } from './testing';

test.each([
  { camp: Camp.NONE, outline: Outline.NONE, related: [1, 2, 3] },
  { camp: Camp.ZEN, outline: Outline.NONE, related: [2] },
  { camp: Camp.ZEN, outline: Outline.ATTACK, related: [1, 2] },
  { camp: Camp.CONFUCIANIST, outline: Outline.NONE, related: [] },
])('a buff of camp $camp and outline $outline favours $related', ({ camp, outline, related }) => {
  const role = (id: number, camp: Camp, outline: Outline): CommonRole => ({
    instanceID: id,
    roleID: id,
    quality: 1,
    level: 1,
    camp,
    outline,
  });
  const roles = [
    role(1, Camp.WARRIOR, Outline.ATTACK),
    role(2, Camp.ZEN, Outline.CURE),
    role(3, Camp.TAOISM, Outline.CURE),
  ];
  const buff: CommonBuff = { buffID: 1, name: 0, desc: 0, iconRes: '', quality: 1, camp, outline };
  expect(relatedRoles(buff, roles).map(({ roleID }) => roleID)).toEqual(related);
});

test('the last selected buff is confirmed, and the closing is left to the opener', async () => {
  await play();
  const sureCallBack = vi.fn();
  await open(EWindowType.COMMON_BUFF_SELECT, { type: 'event', ...sampleRun(3), sureCallBack });
  expect(isVisible('BtnOperation')).toBe(false);
  await press('Buff0', 'Buff2', 'BtnOperation');
  expect([isVisible('Buff0 Selected'), isVisible('Buff2 Selected')]).toEqual([false, true]);
  expect(sureCallBack.mock.calls.map(([buff]) => buff.buffID)).toEqual([3]);
  expect(isVisible('BuffSelectView')).toBe(true);
});

test('a buff of the bag is only looked at, until a tap anywhere', async () => {
  await play();
  await open(EWindowType.COMMON_BUFF_BAG, sampleRun(4));
  await press('BuffBagView 2');
  expect([isVisible('Related 0'), isVisible('BtnOperation')]).toEqual([true, false]);
  touch(320, 500);
  await turn(0.5);
  expect([isVisible('BuffSelectView'), isVisible('BuffBagView')]).toEqual([false, true]);
});
