import { setTimeout } from 'node:timers/promises';
import { DAY } from '#server/frame/days';
import { NOON } from '#server/testing/startServer';
import { runningClock } from './runningClock';
import { openVeterans, storeVeterans } from './veterans';

const DAYS_AWAY = 45;

/**
 * Measures the login to a world that nobody has entered for long: until the player is in the game, and until all fights
 * that were due meanwhile are fought.
 */
export async function measureReturn(folder: string, print: (name: string, value: number) => void): Promise<void> {
  await storeVeterans(folder, 1);
  const start = performance.now();
  const { server, visitors, close } = openVeterans(folder, 1, runningClock(NOON + DAYS_AWAY * DAY));
  await visitors[0].enterGame();
  print('server.return_ms', performance.now() - start);
  while (server.calendar.isBehind) await setTimeout(1);
  print('server.return_fights_ms', performance.now() - start);
  await close();
}
