/*
 * Plays scripted readings of a machine's clock to a world clock and compares the world times that
 * come out, which never go down in these rows. Each row runs twice: with a new clock on the same
 * store for each reading, as after restarts, and with one clock that lives through them all.
 */
import { expect, test, vi } from 'vitest';
import { DAY, HOUR, MINUTE } from '../frame/days';
import { Store } from '../frame/Store';
import { NOON, stillClock } from '../testing/startServer';
import { WorldClock } from './WorldClock';

const MONTH = 30 * DAY;

// Both lists are offsets from noon. After a jump back of two hours the world shows 22 hours, a day
// ahead; once the machine reads 24, past the 23 shown last, that day is dropped.
test.each<[string, machine: number[], world: number[], said?: string]>([
  ['forward', [0, HOUR, 3 * DAY], [0, HOUR, 3 * DAY]],
  ['back a little', [0, -10, 20], [0, 0, 20]],
  ['back an hour', [0, -HOUR, -MINUTE, MINUTE], [0, 0, 0, MINUTE], 'waits until it shows 2024-06-01 12:00:00'],
  ['back two hours', [0, -2 * HOUR, -HOUR, DAY], [0, DAY - 2 * HOUR, DAY - HOUR, DAY], 'a day ahead of it'],
  ['a month ahead', [0, MONTH, HOUR, 3 * DAY], [0, MONTH, MONTH + HOUR, MONTH + 3 * DAY], '30 days ahead'],
  [
    'to its first day and right again',
    [0, 3 * HOUR - 9000 * DAY, 5 * HOUR],
    [0, 3 * HOUR, 5 * HOUR],
    '9000 days ahead',
  ],
  [
    'to its first day at two starts, and right a moment later',
    [0, -3 * HOUR - 9000 * DAY, HOUR, -3 * HOUR - 9000 * DAY, 2 * HOUR],
    [0, DAY - 3 * HOUR, DAY + HOUR, 2 * DAY - 3 * HOUR, 2 * DAY + 2 * HOUR],
    '2 days ahead',
  ],
])("a machine's clock that goes %s", (_, machine, world, said) => {
  const lines = vi.spyOn(console, 'warn').mockReturnValue();
  let time = 0;
  const store = new Store();
  const start = () => new WorldClock({ ...stillClock, now: () => NOON + time }, store);
  // Must begin before the first pass, while the store is still empty.
  const running = start();
  const look = (now: number, clock: WorldClock) => {
    time = now;
    clock.note();
    return clock.now() - NOON;
  };
  expect(machine.map(now => look(now, start()))).toEqual(world);
  expect(machine.map(now => look(now, running))).toEqual(world);
  expect(lines.mock.calls.flat().join()).toContain(said ?? '');
});
