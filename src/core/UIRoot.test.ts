import { expect, test } from 'vitest';
import { startEngine, turn } from '#testing';
import { uiRoot } from './UIRoot';

test('every shake calls back once the screen is at rest, unless the screen was reset', async () => {
  const { stage } = startEngine();
  const root = uiRoot.make();
  stage.root.addChild(root.node);
  const done: string[] = [];
  root.shakeScreen(() => done.push('first'));
  await turn(0.1);
  root.shakeScreen(() => done.push('second'));
  await turn(1);
  expect([done, Math.hypot(root.node.x, root.node.y)]).toEqual([['first', 'second'], 0]);
  root.shakeScreen(() => done.push('reset'));
  root.resetScreen();
  root.shakeScreen(() => done.push('last'));
  await turn(1);
  expect(done).toEqual(['first', 'second', 'last']);
});
