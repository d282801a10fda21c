// The game server of `npm run dev`, in a process of its own: when a file changes that it is made from, another one takes
// its place.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { relative } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { root } from './run.mjs';
import { PACK, packedModules, packServer } from './server.mjs';

/** Milliseconds in which editors and Git write files that belong together. */
const PAUSE = 100;
/** Milliseconds to wait for a server to end. One that hangs is killed: what it has acknowledged is on the disk. */
const PATIENCE_MS = 10_000;

export class GameProcess {
  isOpen = false;
  port = 0;
  /** The files that the server is made from. Undefined after a fault, since a change of any file may mend it. */
  modules;
  changed = new Set();

  /** Starts with the arguments of `npm start`. `begun` tells whether that worked; if not, the terminal says why. */
  constructor(args) {
    this.args = args;
    this.begun = this.renew();
    this.work = this.begun;
  }

  /** Call this for every file that changes. */
  follow(file) {
    this.changed.add(file);
    this.work = this.work.then(() => this.catchUp());
  }

  async catchUp() {
    if (this.changed.size === 0) return;
    await setTimeout(PAUSE);
    const cause = [...this.changed].find(file => !this.modules || this.modules.has(file));
    this.changed.clear();
    if (!cause) return;
    if (await this.renew()) console.log(`The server has begun anew with ${relative(root, cause)}.`);
    else this.onFault(this.isOpen ? 'The last server goes on until that is mended.' : 'No server runs until then.');
  }

  /** Puts a new server in the place of the last one. */
  async renew() {
    if (!(await packServer())) return false;
    await this.stop();
    return this.start();
  }

  async start() {
    const options = [...this.args, '--host', '127.0.0.1', '--port', '0'];
    this.server = fork(PACK, options, { execArgv: ['--enable-source-maps'] });
    const end = once(this.server, 'exit').then(() => this.onEnd());
    const heard = await Promise.race([once(this.server, 'message'), end]);
    if (!heard) return false;
    [this.port] = heard;
    this.modules = packedModules();
    this.isOpen = true;
    return true;
  }

  /** Lets the server end by itself, since the next one needs its data. Kills it only if it hangs. */
  async stop() {
    if (!this.isOpen) return;
    this.isOpen = false;
    const { server } = this;
    const end = once(server, 'exit');
    if (server.connected) server.disconnect();
    await Promise.race([end, setTimeout(PATIENCE_MS, undefined, { ref: false })]);
    server.kill('SIGKILL');
    await end;
  }

  onEnd() {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.onFault('The server has ended. The next change of a source starts it again.');
  }

  onFault(line) {
    this.modules = undefined;
    console.error(line);
  }
}
