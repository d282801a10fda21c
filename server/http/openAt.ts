import { isIPv6 } from 'node:net';

/** Hosts that a browser on this machine reaches as `localhost`. */
const HERE = ['', '127.0.0.1', '0.0.0.0', '::'];

/** Where a browser on this machine finds a server that listens there. */
export function addressOf(host: string, port: number): string {
  const name = isIPv6(host) ? `[${host}]` : host;
  return `http://${HERE.includes(host) ? 'localhost' : name}:${port}`;
}

/** Says where the game is open, and when its days begin: a container has mostly another zone than its players. */
export function openAt(address: string): string {
  const [zone] = /GMT.*/.exec(String(new Date()))!;
  return `The game is open at ${address}\nIts days begin at midnight by ${zone}.`;
}
