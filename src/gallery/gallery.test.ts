import { expect, test, vi } from 'vitest';
import { startEngine, turn } from '#testing';
import { exhibits } from './exhibits';
import { openGallery, show } from './openGallery';

test.each(Object.keys(exhibits))('%s opens by itself, without a fault', async name => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  startEngine();
  await openGallery();
  const shown = show(name);
  await turn(1);
  await shown;
  const faults = error.mock.calls;
  error.mockRestore();
  log.mockRestore();
  expect(faults).toEqual([]);
});
