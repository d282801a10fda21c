import { expect, test } from 'vitest';
import { world } from '#content/world';
import { FIRST_ERRAND } from '#features/bosses/adventureNews/rules';
import { AdventureNewsService } from '#protocol/adventureNews';
import { createServer } from '#server/createServer';
import { Content } from '#server/frame/Content';
import { Store } from '#server/frame/Store';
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
