import { expect, test, vi } from 'vitest';
import { drawAhead, engine } from '#engine';
import { startEngine, turn } from '#testing';

test.each([
  ['they are ready', ['sky', 'ground'], 0.1],
  ['its patience ends', ['sky'], 3],
])('it sends for all pictures at once, and waits until %s', async (_, coming, seconds) => {
  startEngine();
  const [asked, ready] = [new Set<string>(), new Set<string>()];
  engine.assets.makeReady = ({ path }) => asked.add(path) && ready.has(path);
  const done = vi.fn();
  drawAhead(['sky', 'ground'].map(path => engine.assets.picture(path))).then(done);
  expect([...asked]).toEqual(['sky', 'ground']);
  await turn(0.5);
  expect(done).not.toHaveBeenCalled();
  for (const path of coming) ready.add(path);
  await turn(seconds);
  expect(done).toHaveBeenCalled();
});
