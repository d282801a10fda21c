import { afterEach, expect, test, vi } from 'vitest';
import { Weekday } from '../frame/days';
import { NOON, startServer } from '../testing/startServer';
import { Seasons } from './Seasons';
import { daily, monthly, type Schedule, weekly } from './schedules';

const told = (time: number) => (time === Infinity ? 'never' : new Date(time).toLocaleString('sv').slice(5, 16));

/** The first three times after the realm's opening, which is on Saturday, 1 June, unless another is given. */
function firstTimes(schedule: Schedule, opening = NOON): string[] {
  let time = opening;
  return [1, 2, 3].map(() => {
    if (time < Infinity) time = schedule(time, opening);
    return told(time);
  });
}

const league = new Seasons({
  days: 7,
  weekday: Weekday.SUNDAY,
  phases: { signUp: [1], fight: [2], settle: [7, '22:00'] },
});
const feast = new Seasons({ days: 3, firstDay: 2, count: 1, phases: { open: [1, '08:00'], claim: [3] } });

afterEach(() => {
  vi.unstubAllEnvs();
});

test.each<[string, Schedule, string[]]>([
  ['midnight', daily(), ['06-02 00:00', '06-03 00:00', '06-04 00:00']],
  ['the evening', daily('22:00'), ['06-01 22:00', '06-02 22:00', '06-03 22:00']],
  ['this very minute', daily('12:00'), ['06-02 12:00', '06-03 12:00', '06-04 12:00']],
  ['Monday', weekly(Weekday.MONDAY), ['06-03 00:00', '06-10 00:00', '06-17 00:00']],
  ['later today', weekly(Weekday.SATURDAY, '20:30'), ['06-01 20:30', '06-08 20:30', '06-15 20:30']],
  ['the first', monthly(), ['07-01 00:00', '08-01 00:00', '09-01 00:00']],
  ['a phase', league.begins('fight'), ['06-03 00:00', '06-10 00:00', '06-17 00:00']],
  ['any phase', league.changes, ['06-01 22:00', '06-02 00:00', '06-03 00:00']],
  ['the end of a season', league.ends, ['06-02 00:00', '06-09 00:00', '06-16 00:00']],
  ['a phase of the only season', feast.begins('open'), ['06-02 08:00', 'never', 'never']],
  ['the end of the only season', feast.ends, ['06-05 08:00', 'never', 'never']],
  ['any phase of the only season', feast.changes, ['06-02 08:00', '06-04 00:00', '06-05 08:00']],
])('a schedule finds %s', (_, schedule, times) => {
  expect(firstTimes(schedule)).toEqual(times);
});

test.each<[string, month: number, day: number, string[]]>([
  ['skipped', 2, 30, ['03-31 03:30', '04-01 02:30', '04-02 02:30']],
  ['repeated', 9, 26, ['10-27 02:30', '10-28 02:30', '10-29 02:30']],
])('an hour that summer time has %s comes once', (_, month, day, times) => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  expect(firstTimes(daily('02:30'), new Date(2024, month, day, 12).getTime())).toEqual(times);
});

test('a realm knows its season and phase from the time alone', () => {
  const server = startServer();
  const realm = { server, realm: server.realms[0] };
  const now = () =>
    server.run(() =>
      [league.current(realm), feast.current(realm)].map(one => one && [one.number, one.phase, told(one.phaseEnd)]),
    );
  expect(now()).toEqual([[1, 'fight', '06-01 22:00'], undefined]);
  server.calendar.moveAhead(new Date(2024, 5, 2, 8).getTime() - NOON);
  expect(now()).toEqual([
    [2, 'signUp', '06-03 00:00'],
    [1, 'open', '06-04 00:00'],
  ]);
  server.calendar.moveAhead(new Date(2024, 5, 5, 8).getTime() - server.now());
  expect(now()).toEqual([[2, 'fight', '06-08 22:00'], undefined]);
});
