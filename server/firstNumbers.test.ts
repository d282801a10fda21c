import { expect, test, vi } from 'vitest';
import { world } from '#content/world';
import { charter, ownGuild } from './features/guild/hall/guilds';
import { chooseFirstNumbers } from './firstNumbers';
import { Store } from './frame/Store';
import { isComputerRunId } from './people/ids';
import { advance } from './progress/advance';
import { veteran } from './progress/Progress';
import { startServer } from './testing/startServer';

test('a new world begins with numbers of its own, and an older one counts on', () => {
  const begin = (luck: number, store = new Store()) => {
    vi.spyOn(Math, 'random').mockReturnValue(luck);
    const server = startServer({}, store);
    chooseFirstNumbers(server);
    return { store, ids: [1, 1, 2].map(realm => server.run(() => server.addPlayer(realm).id)) };
  };
  const first = begin(0.5);
  expect(first.ids).toEqual([14_000_001, 14_000_002, 24_000_001]);
  expect(begin(0.2, first.store).ids).toEqual([14_000_003, 14_000_004, 24_000_002]);
  expect(isComputerRunId(begin(1).ids[0] + 900_000)).toBe(false);
});

test('high numbers are no hindrance to veterans, whose guilds are named by their own', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  const server = startServer(world);
  chooseFirstNumbers(server);
  const names = [1, 2].map(() =>
    server.run(() => {
      const player = server.addPlayer(1);
      advance(player, veteran);
      return charter(ownGuild(player)).name;
    }),
  );
  expect(names).toEqual(['青云别院', expect.stringMatching(/^青云\d{1,3}院$/)]);
});
