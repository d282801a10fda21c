import { expect, test, vi } from 'vitest';
import { engine } from '#engine';
import { play } from '#testing/play';
import { drawNextFight } from './drawNextFight';

test('a connection that is lost while the next fight is drawn ahead counts as no error', async () => {
  await play();
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(engine.pending, 'track').mockRejectedValueOnce(new TypeError('Load failed'));
  await drawNextFight();
  expect(warn).toHaveBeenCalledOnce();
});
