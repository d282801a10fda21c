import { vi } from 'vitest';
import { chances } from '#art/chance';
import { beginner } from '#server/progress/Progress';
import { play } from '../play';

/** Options of tests without a time limit: on a busy machine they only take longer. */
export const LONG = { timeout: 0 };

/** Begins with a new account. Returns a list that gets a warning for each step that the guide has to give up. */
export async function arrive() {
  const givenUp: string[] = [];
  vi.spyOn(console, 'warn').mockImplementation(text => {
    if (String(text).includes('found nothing to point at')) givenUp.push(text);
  });
  const { server } = await play({ as: beginner, keepsPopups: true });
  server.random = chances(1);
  return givenUp;
}
