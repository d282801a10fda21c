/*
 * Drives frameLoader with a mocked clock that only the work itself moves on, so the split between
 * frames does not depend on the machine.
 */
import { expect, test, vi } from 'vitest';
import { Component, Node } from '#engine';
import { expectError, startEngine, turn } from '#testing';
import { frameLoader } from './frameLoader';

class Maker extends Component {}

test('work is spread over frames, and what fails is left out', async () => {
  startEngine();
  const errors = expectError('frameLoader Error: Error');
  const now = vi.spyOn(performance, 'now');
  let time = 0;
  now.mockImplementation(() => time);
  const maker = new Node().addComponent(Maker);
  const done: number[] = [];
  const work = (index: number) => {
    time += 10;
    if (index === 3) throw new Error('broken');
    done.push(index);
  };
  // Indexes 2 and 3 bring the time to 20, past the budget of 16. Index 3 throws, so the first
  // frame yields only 2.
  frameLoader.call(maker, 7, work, 16, 2);
  const first = [...done];
  now.mockRestore();
  await turn(0.1);
  maker.node.destroy();
  // Start equals count, so nothing is scheduled.
  frameLoader.call(maker, 2, work, 16, 2);
  expect([first, done]).toEqual([[2], [2, 4, 5, 6]]);
  expect(errors).toHaveLength(1);
});
