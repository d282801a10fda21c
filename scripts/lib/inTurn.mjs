// Keeps two processes from doing the same work at the same time.
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { root } from './run.mjs';

const LOOK_AGAIN = 200;

/** Takes a lock that nobody holds; gives whether it could. */
function take(lock) {
  try {
    writeFileSync(lock, `${process.pid}`, { flag: 'wx' });
    return true;
  } catch (error) {
    if (error.code !== 'EEXIST') throw error;
    return false;
  }
}

/** One that was stopped has left its lock behind. */
function isHeld(lock) {
  try {
    return process.kill(Number(readFileSync(lock, 'utf8')), 0);
  } catch (error) {
    return error.code === 'EPERM';
  }
}

/** Does some work once no other process does the work of that name any more; tells it whether it had to wait. */
export async function inTurn(name, work) {
  const folder = join(root, '.cache');
  const lock = join(folder, `${name.replace(/\W+/g, '-')}.lock`);
  mkdirSync(folder, { recursive: true });
  let hasWaited = false;
  while (!take(lock)) {
    hasWaited = true;
    if (isHeld(lock)) await setTimeout(LOOK_AGAIN);
    else rmSync(lock, { force: true });
  }
  try {
    return await work(hasWaited);
  } finally {
    rmSync(lock, { force: true });
  }
}
