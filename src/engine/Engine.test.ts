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
