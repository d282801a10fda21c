import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { startEngine, turn } from '#testing';
import { marquee } from '.';

function start(...notices: string[]) {
  startEngine();
  const evtMarqueeStartUpdate = new Event();
  const getChatSystemMsg = (notice: { text: string }) => notice.text;
  dal.compose({});
  Object.assign(dal, {
    chat: { evtMarqueeStartUpdate, getNextMarqueeMsg: () => notices.shift() ?? '', getChatSystemMsg },
  });
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  const view = marquee.make();
  UIRoot.instance.node.addChild(view.node);
  evtMarqueeStartUpdate.trigger();
  return { view, notices, evtMarqueeStartUpdate };
}

const notice = (text: string) => JSON.stringify({ text });

test('notices pass one after the other, each out of sight before the next', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { view, evtMarqueeStartUpdate } = start(notice('一二三四五'), '{', notice('六'));
  const { node } = view.tipsLabel;
  const seconds = (view.mask.width + node.width) / 100;
  expect([view.bar.active, node.x, node.width > 90]).toEqual([true, 0, true]);
  evtMarqueeStartUpdate.trigger();
  await turn(seconds - 0.1);
  expect(view.tipsLabel.text).toContain('一二三四五');
  expect(node.x).toBeCloseTo(10 - 100 * seconds);
  await turn(0.2);
  expect(warn).toHaveBeenCalledTimes(1);
  await turn(view.mask.width / 100);
  expect(view.tipsLabel.text).toBe('<outline width=2 color=#343450FF>六</outline>');
  await turn(10);
  expect(view.bar.active).toBe(false);
});

test('without a notice it stays away, and the next one brings it', () => {
  const { view, notices, evtMarqueeStartUpdate } = start();
  expect(view.bar.active).toBe(false);
  notices.push(notice('一'));
  evtMarqueeStartUpdate.trigger();
  expect(view.bar.active).toBe(true);
});

test('screens can hide it for a while', () => {
  const { view } = start(notice('一'));
  UIRoot.instance.showMarquee(false);
  expect(view.node.opacity).toBe(0);
  UIRoot.instance.showMarquee(true);
  expect(view.node.opacity).toBe(255);
});
