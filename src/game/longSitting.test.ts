import { expect, test } from 'vitest';
import { turn } from '#testing';
import { play } from '#testing/play';
import { remains } from '#testing/remains';
import { playRounds, stuck } from '#testing/routine';

/** Seconds after which toasts and flying rewards are gone. */
const CALM = 5;

async function remainsAfter(rounds: number) {
  await playRounds(turn, rounds);
  await turn(CALM);
  return remains();
}

// It counts rounds, not seconds: on a busy machine it only takes longer.
test('50 fights and 50 visits of each tab leave no node, listener or timer behind', { timeout: 0 }, async () => {
  await play(stuck);
  const warmedUp = await remainsAfter(2);
  expect(await remainsAfter(50)).toEqual(warmedUp);
});
