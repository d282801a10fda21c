import { expect, test, vi } from 'vitest';
import { world } from '#content/world';
import { DAY } from '../frame/days';
import { Store } from '../frame/Store';
import { advance } from '../progress/advance';
import { veteran } from '../progress/Progress';
import { MemoryStorage } from '../store/MemoryStorage';
import { startServer } from '../testing/startServer';
import { RealmAgenda } from './RealmAgenda';

const DAYS_AWAY = 15;

/** All that is stored of a veteran's world after a pause. */
function worldAfterPause(): ReadonlyMap<string, string> {
  const storage = new MemoryStorage();
  const server = startServer(world, new Store(storage));
  server.random = () => 0.4;
  const player = server.run(() => server.addPlayer(1));
  server.run(() => advance(player, veteran));
  server.calendar.moveAhead(DAYS_AWAY * DAY);
  server.player(player.id);
  return storage.texts;
}

test('moments that are saved together leave the world as if each had stood alone', () => {
  const together = worldAfterPause();
  const { work } = RealmAgenda.prototype;
  vi.spyOn(RealmAgenda.prototype, 'work').mockImplementation(function (this: RealmAgenda) {
    work.call(this, () => true);
  });
  expect(Object.fromEntries(together)).toEqual(Object.fromEntries(worldAfterPause()));
  expect(together.size).toBeGreaterThan(100);
});
