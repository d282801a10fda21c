import { beforeEach, expect, test, vi } from 'vitest';
import { dal as hub } from '#core/dal';
import { engine } from '#engine';
import { galleryWorld } from '#gallery/galleryWorld';
import { find, isVisible, tap, text, touch, turn } from '#testing';
import { play } from '#testing/play';
import { WindowKit } from '#ui/kit/WindowKit';
import { openLedger } from './openLedger';
import { settleLedger } from './steps';

beforeEach(async () => {
  await play({ world: galleryWorld });
});

async function open(count: number) {
  const opened = openLedger(count);
  await turn(0.1);
  await opened;
}

test('5,000 rows need a screenful of nodes, and show their own entries wherever the list stands', async () => {
  await open(5000);
  const rows = () => find('entries content').children.length;
  const shown = rows();
  expect(shown).toBeLessThan(15);
  expect(text('entries 0')).toContain('灯油500两');
  const { x, y, width, height } = find('entries').worldBox;
  touch(x + width / 2, y + height / 2, 0, 400);
  await turn(2);
  expect(rows()).toBeLessThanOrEqual(shown + 1);
  expect(isVisible('entries 0')).toBe(false);
});

test('collecting a debt moves it from one tab to the other', async () => {
  await open(12);
  const first = text('0').split(' ')[0];
  tap('0 BtnCollect');
  await turn(0.1);
  expect(text('0')).not.toContain(first);
  tap('tabs TabItempaid');
  await turn(0.1);
  expect(text('entries')).toContain(first);
  expect(isVisible('BtnForgive')).toBe(false);
});

test('the ledger is settled, step by step', async () => {
  await open(5000);
  await settleLedger({
    tap: async name => {
      tap(name);
      await turn(0.5);
    },
    read: async (name, part) => expect(text(name)).toContain(part),
  });
});

test('the countdown follows the server and ends with the window', async () => {
  await open(12);
  expect(text('LedgerWindow')).toContain('2天 23:59:59后封账');
  await turn(3600, 0.25);
  expect(text('LedgerWindow')).toContain('2天 22:59:59后封账');
});

test('opening and closing 200 times leaves nothing behind', async () => {
  // The main screen loads fights ahead once it has rested.
  await turn(8);
  // A marquee about another player's luck could be on the screen at the last count.
  vi.spyOn(hub.chat, 'triggerMarqueeStart').mockImplementation(() => {});
  await open(50);
  const { clock, stage, tweens } = engine;
  const count = () => {
    let nodes = 0;
    let listeners = 0;
    const visit = (node: typeof stage.root) => {
      nodes++;
      listeners += node.listenerCount;
      node.children.forEach(visit);
    };
    visit(stage.root);
    return {
      nodes,
      listeners,
      timers: clock.pending,
      tweens: tweens.count,
      updating: stage.updatingCount,
      events: hub.evtServerClose.listenerCount,
    };
  };
  const kit = WindowKit.instance;
  const type = kit.windows[0].windowType;
  const cycle = async () => {
    kit.CloseWindow(type);
    await turn(0.1);
    const closed = count();
    kit.OpenWindow(type);
    await turn(0.1);
    return closed;
  };
  const before = await cycle();
  for (let i = 0; i < 200; i++) await cycle();
  expect(await cycle()).toEqual(before);
});
