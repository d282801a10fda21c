import { vi } from 'vitest';
import type { EFightType } from '#enums';
import { modes } from '#server/fights/modes';

/** Gives the outcome of the latest fight that the server has settled for a mode. */
export function watchFights(type: EFightType) {
  const settle = vi.spyOn(modes.get(type)!, 'settle');
  return () => settle.mock.lastCall![2];
}
