import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Item } from '#content/ids';
import { GoodsService } from '#protocol/goods';
import { MailService } from '#protocol/mail';
import { Store } from '#server/frame/Store';
import { stop } from '#server/stop';
import { Database } from '#server/store/Database';
import { world } from '#server/testing/sampleWorld';
import { startServer } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { median } from './lib/median';
import { measureMidnight } from './lib/midnight';
import { measurePeople } from './lib/people';
import { measureReturn } from './lib/returning';

const PLAYERS = 1000;
const REQUESTS = 2000;
/** What the features have of a player who has played for long: 50 states of 4 KB. */
const STATES = 50;
const STATE = { text: 'x'.repeat(4000) };

const accountOf = (index: number) => `player ${index}`;

function open(folder: string) {
  const database = new Database(folder, stop);
  return { database, server: startServer(world, new Store(database)) };
}

/** Stores a world whose players each hold a ticket that is never used up. */
async function populate(folder: string, players: number): Promise<void> {
  const { database, server } = open(folder);
  for (let index = 0; index < players; index++) {
    const visitor = new Visitor(server, accountOf(index));
    const { playerId } = Object.fromEntries(await visitor.enter()).PlayerInfo;
    visitor.service(MailService).ReceiveMailRequest({ id: 0 });
    await visitor.hearUntil('MailStatusNotice');
    server.run(() => {
      for (let state = 0; state < STATES; state++) server.store.get(`player/${playerId}/state${state}`, () => STATE);
    });
  }
  database.close();
}

/** Opens a stored world and logs everybody in. The opening counts until the first of them is in the game. */
async function enterAll(folder: string, players: number) {
  const start = performance.now();
  const { database, server } = open(folder);
  const visitors = [new Visitor(server, accountOf(0))];
  await visitors[0].enter();
  const opening = performance.now() - start;
  for (let index = 1; index < players; index++) {
    visitors.push(new Visitor(server, accountOf(index)));
    await visitors[index].enter();
  }
  return { database, visitors, opening };
}

/** Milliseconds from asking until the answer, which leaves once the change is on the disk. */
async function write(visitor: Visitor): Promise<number> {
  const start = performance.now();
  visitor.service(GoodsService).UseGoods({ itemId: Item.RECRUIT_TICKET, number: 1 });
  await visitor.hearUntil('RewardMsg');
  return performance.now() - start;
}

/** A crowded world against one with a single player, in requests that alternate. */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  await measurePeople(print);
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  try {
    await populate(join(folder, 'crowded'), PLAYERS);
    await populate(join(folder, 'lonely'), 1);
    const crowded = await enterAll(join(folder, 'crowded'), PLAYERS);
    const lonely = await enterAll(join(folder, 'lonely'), 1);
    const [amongMany, alone]: number[][] = [[], []];
    for (let request = 0; request < REQUESTS; request++) {
      amongMany.push(await write(crowded.visitors[request % PLAYERS]));
      alone.push(await write(lonely.visitors[0]));
    }
    print('server.write_ms', median(amongMany));
    print('server.growth', median(amongMany) / median(alone));
    print('server.open_ms', crowded.opening);
    crowded.database.close();
    lonely.database.close();
    await measureReturn(join(folder, 'returning'), print);
    await measureMidnight(join(folder, 'midnight'), print);
  } finally {
    rmSync(folder, { recursive: true });
  }
}
