import { DAY, HOUR } from '../frame/days';
import type { GameServer } from '../frame/GameServer';

export const CLOCK_HELP = 'To move the clock ahead for good, type +3h, +2d, or next FEATURE for its next phase.';

/** More is a slip of the finger, and cannot be taken back. */
const MOST_DAYS = 400;

/** Obeys a line that was typed into the terminal, and gives the answer. */
export function obey(server: GameServer, line: string): string {
  const [, amount, unit] = /^\+(\d+(?:\.\d+)?) *([hd])$/.exec(line.trim()) ?? [];
  if (unit) return move(server, Number(amount) * (unit === 'h' ? HOUR : DAY));
  const [word, feature = ''] = line.trim().split(/ +/);
  return word === 'next' ? moveToNext(server, feature) : CLOCK_HELP;
}

function move({ calendar }: GameServer, milliseconds: number): string {
  if (milliseconds > MOST_DAYS * DAY) return `The clock moves by ${MOST_DAYS} days at most.`;
  calendar.moveAhead(milliseconds);
  return `It is now ${new Date(calendar.clockTime).toLocaleString('sv')}.`;
}

function moveToNext(server: GameServer, feature: string): string {
  const time = nextTimeOf(server, feature);
  if (time < Infinity) return move(server, Math.max(0, time - server.calendar.clockTime));
  const timed = server.calendar.featureNames.filter(name => nextTimeOf(server, name) < Infinity);
  return timed.length > 0 ? `next takes one of ${timed.join(', ')}.` : 'No feature has a phase to come.';
}

/** In the first realm; those that opened with it keep step. */
export function nextTimeOf(server: GameServer, feature: string): number {
  const first = { server, realm: server.realms[0] };
  const { realms, trailing, players } = server.calendar;
  return server.run(() => Math.min(...[realms, trailing, players].map(agenda => agenda.nextTimeOf(feature, first))));
}
