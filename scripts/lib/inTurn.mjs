// Keeps two processes from doing the same work at the same time.
import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { root } from './run.mjs';

const LOOK_AGAIN = 200;
const RENEWAL = 5_000;
/** Milliseconds without a renewal. A holder that copies thousands of files renews nothing meanwhile. */
const DEAD = 30_000;
/** What a shell makes of SIGINT. */
const INTERRUPTED = 130;
const SIGNALS = ['SIGINT', 'SIGHUP'];

const isOwn = (lock, own) => existsSync(lock) && readFileSync(lock, 'utf8') === own;

function renew(lock) {
  const now = new Date();
  utimesSync(lock, now, now);
}

/** Who was killed leaves a lock behind. Its process number does not tell: in a container the next start has it, too. */
function isDead(lock) {
  const renewed = statSync(lock, { throwIfNoEntry: false })?.mtimeMs;
  // After a power cut the clock may be behind it.
  return renewed !== undefined && Math.abs(Date.now() - renewed) > DEAD;
}

/** Takes a lock that nobody holds; gives whether it could. */
async function take(lock, own) {
  try {
    writeFileSync(lock, own, { flag: 'wx' });
    return true;
  } catch (error) {
    if (error.code !== 'EEXIST') throw error;
  }
  if (!isDead(lock)) return false;
  writeFileSync(lock, own);
  // Others may do the same at this moment: the last one has it.
  await setTimeout(LOOK_AGAIN);
  return isOwn(lock, own);
}

/** Does some work once no other process does the work of that name any more; tells it whether it had to wait. */
export async function inTurn(name, work) {
  const folder = join(root, '.cache');
  const lock = join(folder, `${name.replace(/\W+/g, '-')}.lock`);
  const own = randomUUID();
  mkdirSync(folder, { recursive: true });
  let hasWaited = false;
  while (!(await take(lock, own))) {
    hasWaited = true;
    await setTimeout(LOOK_AGAIN);
  }
  const renewal = setInterval(() => isOwn(lock, own) && renew(lock), RENEWAL);
  let isInterrupted = false;
  const interrupt = () => (isInterrupted = true);
  // Ctrl+C reaches npm and the build as well, which may have to clear away: only then is it the next one's turn. npm may
  // hand it on, and a terminal that is closed often tells twice: whoever hears only the first is killed by the second.
  for (const signal of SIGNALS) process.on(signal, interrupt);
  try {
    return await work(hasWaited);
  } finally {
    clearInterval(renewal);
    if (isOwn(lock, own)) rmSync(lock);
    for (const signal of SIGNALS) process.off(signal, interrupt);
    if (isInterrupted) process.exit(INTERRUPTED);
  }
}
