import { vi } from 'vitest';
import { chances } from '#art/chance';
import { beginner } from '#server/progress/Progress';
import { play } from '../play';

/** These only take longer on a busy machine. */
export const LONG = { timeout: 0 };

/** A new account, and the steps that the guide had to give up. */
export async function arrive() {
  const givenUp: string[] = [];
  vi.spyOn(console, 'warn').mockImplementation(text => {
    if (String(text).includes('found nothing to point at')) givenUp.push(text);
  });
  const { server } = await play({ as: beginner, keepsPopups: true });
  server.random = chances(1);
  return givenUp;
}
