import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { world } from '#content/world';
import { GroupType } from '#features/arenas/godFight/rules';
import { GodFightV1Service } from '#protocol/godFightV1';
import { createServer } from '#server/createServer';
import { Content } from '#server/frame/Content';
import { DAY, HOUR } from '#server/frame/days';
import type { GameServer } from '#server/frame/GameServer';
import { Store } from '#server/frame/Store';
import { advance } from '#server/progress/advance';
import { veteran } from '#server/progress/Progress';
import { stop } from '#server/stop';
import { Database } from '#server/store/Database';
import { NOON } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { runningClock } from './lib/runningClock';

const DAYS_AWAY = 60;
/** From noon until the group stage's results are out. */
const TO_RESULTS = 9.5 * HOUR;

/** Moves the clock, and asks for a group again and again until the calendar has caught up. In milliseconds. */
async function askMeanwhile(server: GameServer, visitor: Visitor, ahead: number) {
  const start = performance.now();
  let [asked, longestWait] = [start, 0];
  server.calendar.moveAhead(ahead);
  do {
    visitor.service(GodFightV1Service).GetGodFightGroupV1({ type: GroupType.TEAMMATCH, crossId: 1, groupId: 1 });
    // One turn of the event loop, as a request from the network would have to wait.
    const heard = await visitor.hear();
    if (!heard.some(([name]) => name === 'GodFightGroupV1')) throw new Error('The group was not answered in its turn');
    const answered = performance.now();
    longestWait = Math.max(longestWait, answered - asked);
    asked = answered;
  } while (server.calendar.isBehind);
  return { longestWait, whole: performance.now() - start };
}

/** How long a request waits while a veteran's tournament is fought, with the world on the disk. */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const database = new Database(folder, stop);
  try {
    const server = createServer({ clock: runningClock(NOON), store: new Store(database), content: new Content(world) });
    server.onNewPlayer = player => advance(player, veteran);
    const visitor = new Visitor(server);
    await visitor.enterGame();
    const groups = await askMeanwhile(server, visitor, TO_RESULTS);
    const away = await askMeanwhile(server, visitor, DAYS_AWAY * DAY);
    print('tournament.groups_ms', groups.whole);
    print('tournament.groups_wait_ms', groups.longestWait);
    print('tournament.catch_up_ms', away.whole);
    print('tournament.wait_ms', Math.max(groups.longestWait, away.longestWait));
  } finally {
    database.close();
    rmSync(folder, { recursive: true });
  }
}
