import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { engine, tween } from '#engine';
import { EWindowType } from '#enums';
import { ChatItem, chatItem } from '#features/social/chat/bubbles/ChatItem';
import { find } from '#testing';
import { closeEverything, watchLeftovers } from './leftovers';
import { open, play, press } from './play';
import { remains } from './remains';

test('what outlasts a window is named', async () => {
  await play();
  const leftovers = watchLeftovers();
  await open(EWindowType.SETTING);
  dal.general.evtResourceUpdate.attach(() => {}, find('SettingWindow'));
  engine.clock.every(1, () => {});
  tween(chatItem.make().node).to(60, { opacity: 0 }).start();
  await closeEverything();
  expect(leftovers()).toEqual(
    expect.arrayContaining([
      'the node ChatItem',
      'a timer of nobody',
      'a tween of ChatItem',
      'a listener of Node on General.evtResourceUpdate',
    ]),
  );
});

test('rows and cards that the chat forgets count among what remains', async () => {
  await play();
  await press('Tab_CHAT');
  const row = find('Lines').getComponentInChildren(ChatItem)!;
  for (const parent of [row.node.parent!, row.bubble.node]) {
    const before = remains().nodes.length;
    parent.addChildren(Array.from({ length: 30 }, () => chatItem.make().node));
    expect(remains().nodes.length).toBeGreaterThan(before);
  }
});
