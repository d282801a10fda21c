import { spawn } from 'node:child_process';
import { setTimeout as pause } from 'node:timers/promises';
import { onTestFinished } from 'vitest';

const BETWEEN_TRIES_MS = 50;
/** Tries after which a program that does not get ready counts as broken: a minute. */
const MOST_TRIES = 1200;

/**
 * Runs a program until it ends or the input closes, then kills all that it has started. The input also closes when the
 * tests themselves are killed, so nothing is left running.
 */
const KEEPER = '{ "$@"; kill -KILL 0; } & cat > /dev/null; kill -KILL 0';

/**
 * Runs a program until the test has finished. Waits until `ready` returns something, and returns that; it gets what the
 * program has printed.
 */
export async function runBeside<T>(
  [...command]: readonly string[],
  ready: (output: string) => T | undefined | Promise<T | undefined>,
  env: NodeJS.ProcessEnv = {},
): Promise<T> {
  const keeper = spawn('sh', ['-c', KEEPER, 'sh', ...command], { detached: true, env: { ...process.env, ...env } });
  const end = new Promise(done => keeper.once('close', done));
  onTestFinished(async () => {
    keeper.stdin.end();
    await end;
  });
  let output = '';
  for (const stream of [keeper.stdout, keeper.stderr]) stream.on('data', data => (output += data));
  for (let tries = 0; tries < MOST_TRIES && !keeper.signalCode; tries++) {
    const result = await ready(output);
    if (result !== undefined) return result;
    await pause(BETWEEN_TRIES_MS);
  }
  throw new Error(`${command[0]} does not get ready. It says: ${output}`);
}
