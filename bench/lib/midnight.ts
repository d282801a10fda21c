import { cpSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import { ERankType } from '#enums';
import { LoginService } from '#protocol/login';
import { RankV2Service } from '#protocol/rankV2';
import { HOUR } from '#server/frame/days';
import { NOON } from '#server/testing/startServer';
import type { Visitor } from '#server/testing/Visitor';
import { runningClock } from './runningClock';
import { openVeterans, storeVeterans } from './veterans';

const PLAYERS = 300;
const MIDNIGHT = NOON + 12 * HOUR;
/** Milliseconds between two heartbeats of a client. */
const PAUSE = 5000;
/** On a quiet night, one player in this many taps, as often as the others send heartbeats. */
const TAPPING = 10;
/** Milliseconds for which they are watched, from shortly before midnight. */
const BEFORE = 2000;
const AFTER = 30_000;

const signOfLife = [
  'HeartBeatResponse',
  (visitor: Visitor) => visitor.service(LoginService).HeartBeatRequest(),
] as const;

const tap = [
  'GetRankInfoV2',
  (visitor: Visitor) => visitor.service(RankV2Service).OpenRankInfoV2({ rankType: ERankType.POWER, page: 1 }),
] as const;

/**
 * Sends requests at regular times, and returns the longest wait for an answer. A wait begins when a client on a machine
 * of its own would have asked: these share the server's thread, and ask late while it is busy.
 */
async function askUntil(end: number, visitor: Visitor, place: number, tapping: number): Promise<number> {
  let longest = 0;
  const [answer, ask] = place % tapping === 0 ? tap : signOfLife;
  for (let time = performance.now() + (place / PLAYERS) * PAUSE; time < end; time += PAUSE) {
    await setTimeout(time - performance.now());
    const answered = visitor.next(answer);
    ask(visitor);
    await answered;
    longest = Math.max(longest, performance.now() - time);
    await visitor.hear();
  }
  return longest;
}

/** The longest wait for an answer when a day begins. One player in `tapping` taps, the others send heartbeats. */
async function longestWait(folder: string, tapping: number): Promise<number> {
  const clock = runningClock(MIDNIGHT - HOUR);
  const { server, visitors, close } = openVeterans(folder, PLAYERS, clock);
  for (const visitor of visitors) await visitor.enterGame();
  while (server.calendar.isBehind) await setTimeout(1);
  clock.leapTo(MIDNIGHT - BEFORE);
  const end = performance.now() + BEFORE + AFTER;
  const waits = await Promise.all(visitors.map((visitor, place) => askUntil(end, visitor, place, tapping)));
  await close();
  return Math.max(...waits);
}

export async function measureMidnight(folder: string, print: (name: string, value: number) => void): Promise<void> {
  await storeVeterans(folder, PLAYERS);
  const copy = `${folder} of taps`;
  cpSync(folder, copy, { recursive: true });
  print('server.midnight_ms', await longestWait(folder, TAPPING));
  print('server.midnight_taps_ms', await longestWait(copy, 1));
}
