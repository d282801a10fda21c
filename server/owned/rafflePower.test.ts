import { expect, test } from 'vitest';
import { world } from '#content/world';
import { createServer } from '../createServer';
import { Content } from '../frame/Content';
import { MINUTE } from '../frame/days';
import { Store } from '../frame/Store';
import { advance } from '../progress/advance';
import { veteran } from '../progress/Progress';
import { NOON } from '../testing/startServer';
import { Visitor } from '../testing/Visitor';
import { addRafflePower } from './rafflePower';

test('who has logged in hears of the next refill without asking', async () => {
  let time = NOON;
  const timers: (() => void)[] = [];
  const clock = { now: () => time, after: (_: number, call: () => void) => void timers.push(call) };
  const server = createServer({ clock, store: new Store(), content: new Content(world) });
  server.onNewPlayer = player => {
    advance(player, veteran);
    addRafflePower(player, -5);
  };
  const visitor = new Visitor(server);
  const { RefreshResResult: before } = Object.fromEntries(await visitor.enter());
  const [{ value, refreshTime }] = before.infos as { value: number; refreshTime: number }[];
  expect(refreshTime).toBe(NOON + 10 * MINUTE);
  // Move the clock in small steps: after a long leap, the whole state would be sent.
  while (time < refreshTime) {
    time += MINUTE / 2;
    for (const call of timers.splice(0)) call();
  }
  const { RefreshResResult: after } = Object.fromEntries(await visitor.hear());
  expect(after).toMatchObject({ infos: [{ value: value + 1 }] });
});
