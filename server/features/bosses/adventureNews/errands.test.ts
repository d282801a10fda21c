import { expect, test } from 'vitest';
import { adventureNewsEvent } from '#content/bosses/adventureNews/events';
import { world } from '#content/world';
import { demandOf, FIRST_ERRAND, meetsDemand } from '#features/bosses/adventureNews/rules';
import { AdventureNewsService } from '#protocol/adventureNews';
import { createServer } from '#server/createServer';
import { Content } from '#server/frame/Content';
import { Store } from '#server/frame/Store';
import { ownedRoles, rowOfRole } from '#server/owned/roles';
import { advance } from '#server/progress/advance';
import { traveller } from '#server/progress/Progress';
import { MemoryStorage } from '#server/store/MemoryStorage';
import { NOON } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { board } from './board';
import { crewFor } from './errands';

const content = new Content(world);

async function start(storage: MemoryStorage, now: number) {
  const server = createServer({ clock: { now: () => now, after() {} }, store: new Store(storage), content });
  server.onNewPlayer = player => advance(player, traveller);
  const visitor = new Visitor(server);
  const heard = new Map(await visitor.enterGame());
  return { server, visitor, heard, errands: visitor.service(AdventureNewsService) };
}

/** Any three of a list, or fewer. */
const crewsOf = <T>(list: readonly T[]): T[][] =>
  list.flatMap((one, i) => [
    [one],
    ...list.slice(i + 1).flatMap((two, j) => [[one, two], ...list.slice(i + j + 2).map(three => [one, two, three])]),
  ]);

test('whoever is away, somebody is found for every errand that the others can do', async () => {
  const { server } = await start(new MemoryStorage(), NOON);
  const player = server.player(10_000_001)!;
  const events = adventureNewsEvent.map(({ id }) => Number(id));
  const task = { instanceId: 99, endTime: 0, lock: false };
  server.run(() => {
    const everybody = ownedRoles(player).map(({ id, instanceId, quality }) => ({
      instanceId,
      quality,
      camp: rowOfRole(player, id).camp(),
    }));
    for (let away = 0; away < everybody.length; away++) {
      board(player).infos = [{ ...task, id: 1, roleIds: everybody.slice(0, away).map(role => role.instanceId) }];
      const crews = crewsOf(everybody.slice(away));
      const canBeDone = events.filter(id => {
        const demand = demandOf(content.adventureNewsEventTpl.getTpl(id));
        return crews.some(crew => meetsDemand(crew, demand));
      });
      const found = events.filter(id => crewFor(player, { ...task, id, roleIds: [] }));
      expect(found, `${away} are away`).toEqual(canBeDone);
    }
  });
});

test('an errand runs on through a restart of the server', async () => {
  const storage = new MemoryStorage();
  const first = await start(storage, NOON);
  const player = first.server.player(10_000_001)!;
  const roleIds = first.server.run(() => crewFor(player, board(player).infos[0]))!;
  first.errands.DispatchAdventureNewsRequest({ targets: [{ instanceId: FIRST_ERRAND, roleIds }] });
  await first.visitor.hear();

  const endTime = NOON + 60_000;
  const { heard, errands, visitor } = await start(storage, endTime);
  expect(heard.get('GetAdventureNewsMsg')?.infos).toContainEqual(expect.objectContaining({ roleIds, endTime }));
  errands.ReceiveAdventureNewsRewardRequest({ instanceIds: [FIRST_ERRAND] });
  expect(new Map(await visitor.hear()).has('ReceiveAdventureNewsRewardResponse')).toBe(true);
});
