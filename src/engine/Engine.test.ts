import { expect, test, vi } from 'vitest';
import { engine, Node } from '#engine';
import { startEngine, turn } from '#testing';

test('scenes that come over each other hold the screen for a second in all', async () => {
  startEngine();
  vi.spyOn(engine.platform.budget, 'used', 'get').mockReturnValue(1);
  const held = [];
  for (const name of ['first', 'second', 'third']) {
    const node = new Node(name);
    engine.stage.root.addChild(node);
    engine.showWhole(node);
    await turn(0.4);
    held.push(engine.isStill);
  }
  expect(held).toEqual([true, true, false]);
});

test('what a tap has changed holds the screen for a moment, but no tap, and no new scene behind it', async () => {
  startEngine();
  vi.spyOn(engine.platform.budget, 'used', 'get').mockReturnValue(1);
  const state = () => [engine.isStill, engine.input.blocked];
  engine.input.touchStart(1, 10, 10);
  engine.input.touchEnd(1);
  expect(state()).toEqual([true, false]);
  await turn(0.2);
  engine.showWhole(engine.stage.root);
  await turn(0.8);
  expect(state()).toEqual([true, true]);
  await turn(0.3);
  engine.isFluent = true;
  engine.input.touchStart(1, 10, 10);
  engine.input.touchEnd(1);
  expect(state()).toEqual([false, false]);
});
