import { readFile } from 'node:fs/promises';
import { expect, test, vi } from 'vitest';
import { Component, engine, Node } from '#engine';
import { startEngine, turn } from '.';

test('calls are due to the second, whatever the frames add up to', async () => {
  startEngine();
  const tick = vi.fn();
  const once = vi.fn();
  engine.clock.every(0.1, tick);
  engine.clock.after(1, once);
  await turn(0.3);
  expect(tick).toHaveBeenCalledTimes(3);
  await turn(0.7);
  expect(tick).toHaveBeenCalledTimes(10);
  expect(once).toHaveBeenCalledTimes(1);
});

test('a long frame makes up for the calls that it missed', () => {
  const { clock } = startEngine();
  const [series, frames] = [vi.fn(), vi.fn()];
  clock.every(0.25, series);
  clock.every(0, frames);
  clock.advance(0.5);
  clock.advance(1);
  expect([series.mock.calls.length, frames.mock.calls.length]).toEqual([6, 2]);
});

test('files and promises end before the next frame', async () => {
  startEngine();
  const order: string[] = [];
  class Loader extends Component {
    protected override onLoad() {
      const file = engine.pending.track('this test', readFile(import.meta.filename));
      file.then(async () => {
        await undefined;
        order.push('file');
        this.after(0, () => order.push('frame'));
      });
    }
  }
  engine.clock.after(0.01, () => {
    const node = new Node();
    node.addComponent(Loader);
    engine.stage.root.addChild(node);
  });
  engine.clock.after(0.1, () => order.push('later'));
  await turn(0.1);
  expect(order).toEqual(['file', 'frame', 'later']);
});

test('an hour passes quickly and brings the same calls at the same times', async () => {
  const log = async (isSkipping: boolean) => {
    const game = startEngine();
    const { clock, platform, stage } = game;
    class Busy extends Component {
      protected override update() {}
    }
    if (!isSkipping) stage.root.addComponent(Busy);
    const times: number[] = [];
    clock.every(7.3, () => times.push(clock.now, platform.now()));
    const frame = vi.spyOn(game, 'frame');
    await turn(isSkipping ? 3600 : 60);
    return { times, frames: frame.mock.calls.length };
  };
  const skipped = await log(true);
  const whole = await log(false);
  expect(skipped.times).toHaveLength(2 * 493);
  expect(skipped.times.slice(0, whole.times.length)).toEqual(whole.times);
  expect(skipped.frames).toBeLessThan(whole.frames);
});

test('while the game is paused, only the device goes on', async () => {
  const { clock, platform } = startEngine();
  const before = platform.now();
  const call = vi.fn();
  clock.after(1, call);
  engine.paused = true;
  await turn(5);
  expect(call).not.toHaveBeenCalled();
  expect(platform.now() - before).toBe(5000);
});
