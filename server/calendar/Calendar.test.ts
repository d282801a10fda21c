import { expect, test } from 'vitest';
import { socketPair } from '#engine/platform/memory/socketPair';
import type { Socket } from '#engine/platform/Platform';
import { ErrorCode } from '#enums';
import { LoginService } from '#protocol/login';
import { UserService } from '#protocol/user';
import { expectError } from '#testing';
import { session } from '../features/account/session';
import { Content } from '../frame/Content';
import { DAY, HOUR, MINUTE } from '../frame/days';
import type { Feature } from '../frame/Feature';
import { GameServer } from '../frame/GameServer';
import type { Player } from '../frame/Player';
import { refuse } from '../frame/Refusal';
import { Store } from '../frame/Store';
import { type InRealm, realmState } from '../frame/state';
import { MemoryStorage } from '../store/MemoryStorage';
import { NOON } from '../testing/startServer';
import { Visitor } from '../testing/Visitor';
import { obey } from './commands';
import { at, inSlices, playerAlarm, realmAlarm } from './moments';
import { daily } from './schedules';

const PLAYER = 10_000_001;
const content = new Content({});
const diary = realmState('diary', (): string[] => []);

/** Writes down what happens, with the day of June and the hour. */
const note = (what: string) => (owner: InRealm) => {
  const date = new Date(owner.server.now());
  diary(owner).push(`${date.getDate()}.${date.getHours()} ${what}`);
};

/** A machine whose clock is turned by hand, and whose server can be started anew. */
class Machine {
  time = NOON;
  server: GameServer;
  private readonly storage = new MemoryStorage();
  private timers: (() => void)[] = [];

  constructor(private readonly feature: Feature) {
    this.server = this.start();
  }

  start(): GameServer {
    this.timers = [];
    const clock = { now: () => this.time, after: (_: number, call: () => void) => void this.timers.push(call) };
    this.server = new GameServer({ clock, store: new Store(this.storage), content }, { session, test: this.feature });
    return this.server;
  }

  ring(): void {
    for (const call of this.timers.splice(0)) call();
  }

  get realm(): InRealm {
    return { server: this.server, realm: this.server.realms[0] };
  }

  /** What was noted in the first realm since the last look. */
  news(): string[] {
    return this.server.run(() => diary(this.realm).splice(0));
  }
}

test('moments that the server slept through run once, in order, at their times', () => {
  const machine = new Machine({
    realmMoments: () => [at(daily(), note('midnight')), at(daily('22:00'), note('rest')), at(daily(), note('too'))],
  });
  machine.time += 2 * DAY;
  machine.start();
  machine.start();
  expect(machine.news()).toEqual(['1.22 rest', '2.0 midnight', '2.0 too', '2.22 rest', '3.0 midnight', '3.0 too']);
  machine.time -= DAY;
  machine.start();
  machine.time += DAY;
  expect(machine.news()).toEqual([]);
});

test("a machine's clock that is set back while the server catches up makes nobody wait", () => {
  const setBack = (owner: InRealm) => {
    note('midnight')(owner);
    machine.time -= MINUTE;
  };
  const machine = new Machine({ realmMoments: () => [at(daily(), setBack)] });
  machine.time += 9 * DAY;
  machine.start();
  expect(machine.news()).toEqual(['2.0 midnight']);
});

test('a realm has no moments before it opens', () => {
  const { server } = new Machine({ realmMoments: () => [at(daily(), note('midnight'))] });
  server.calendar.moveAhead(8 * DAY);
  expect(server.run(() => diary({ server, realm: server.realms[3] }))).toEqual(['9.0 midnight']);
});

/** Three slices of fifty milliseconds at each midnight of the first realm. */
const slowly = (machineOf: () => Machine) =>
  inSlices(daily(), (owner, slice) => {
    if (owner.realm.id !== 1) return false;
    machineOf().time += 50;
    note(`slice ${slice}`)(owner);
    return slice < 2;
  });

test('long work goes on after a restart, and nobody is let in before the world is on time', async () => {
  const machine: Machine = new Machine({ realmMoments: () => [slowly(() => machine)] });
  machine.time += DAY;
  machine.start();
  machine.start();
  let line: Socket | undefined;
  const impatient = new Visitor(() => {
    const [near, far] = socketPair();
    machine.server.accept(far);
    line = near;
    return near;
  }, 'impatient');
  const patient = new Visitor(machine.server);
  expect([await impatient.enter(), await patient.enter(), machine.server.now()]).toEqual([[], [], NOON + DAY / 2]);
  line?.close();
  await impatient.hear();
  while (machine.server.calendar.isBehind) machine.ring();
  expect(machine.news()).toEqual(['2.0 slice 0', '2.0 slice 1', '2.0 slice 2']);
  machine.ring();
  expect(Object.fromEntries(await patient.hear()).PlayerInfo.serverTime).toBe(machine.time);
  expect(machine.server.playersHere).toHaveLength(1);
});

test('time does not wait for trailing moments, which come after it at their own times', async () => {
  const machine: Machine = new Machine({
    realmMoments: () => [at(daily('22:00'), note('rest'))],
    trailingMoments: () => [slowly(() => machine)],
  });
  machine.time += 2 * DAY;
  const { PlayerInfo } = Object.fromEntries(await new Visitor(machine.start()).enter());
  expect([PlayerInfo.serverTime, machine.server.calendar.isBehind]).toEqual([machine.time, true]);
  while (machine.server.calendar.isBehind) machine.ring();
  const slices = ['slice 0', 'slice 1', 'slice 2'];
  const trailing = [2, 3].flatMap(day => slices.map(slice => `${day}.0 ${slice}`));
  expect(machine.news()).toEqual(['1.22 rest', '2.22 rest', ...trailing]);
});

test('moments that begin to trail are not done again', () => {
  const midnight = [at(daily(), note('midnight'))];
  const feature: Feature = { realmMoments: () => midnight };
  const machine = new Machine(feature);
  machine.server.calendar.moveAhead(DAY);
  machine.server.run(() => machine.server.store.delete('realm/1/trailingCalendar'));
  Object.assign(feature, { realmMoments: undefined, trailingMoments: () => midnight });
  machine.start().calendar.moveAhead(DAY);
  expect(machine.news()).toEqual(['2.0 midnight', '3.0 midnight']);
});

/**
 * A server with `count` players who are here at midnight. `told` lists the numbers of those who have got the whole
 * state, which takes a while for each.
 */
async function atMidnight(count: number) {
  const told: number[] = [];
  const machine: Machine = new Machine({
    serve(player) {
      const user = player.service(UserService);
      user.on('DelayTestReq', () => user.DelayTestRes({ time: 1 }));
      return occasion => {
        if (occasion === 'arrival') return;
        told.push(player.id - PLAYER + 1);
        machine.time += 50;
      };
    },
  });
  const visitors = Array.from({ length: count }, (_, index) => new Visitor(machine.server, `${index + 1}`));
  for (const visitor of visitors) await visitor.enter();
  machine.time += DAY / 2;
  machine.ring();
  const ask = async (number: number) => {
    const visitor = visitors[number - 1];
    visitor.service(UserService).DelayTestReq({ time: 1 });
    return (await visitor.hear()).map(([name]) => name);
  };
  return { machine, visitors, told, ask };
}

test('a new day is told to one after the other, and first to whoever asks for something', async () => {
  const { machine, visitors, told, ask } = await atMidnight(4);
  expect(told).toEqual([1]);
  expect(await ask(4)).toEqual(['PlayerInfo', 'DelayTestRes']);
  visitors[2].service(LoginService).HeartBeatRequest();
  expect(await visitors[2].hear()).toMatchObject([['HeartBeatResponse', {}]]);
  for (let turn = 0; turn < 4; turn++) machine.ring();
  expect(told).toEqual([1, 4, 2, 3]);
});

test('in a crowd the answer comes at once, and the new day before those who only look on hear of it', async () => {
  const { machine, visitors, told, ask } = await atMidnight(24);
  expect([await ask(23), await ask(24), await ask(23), told]).toEqual([...Array(3).fill(['DelayTestRes']), [1]]);
  while (told.length < 4) machine.ring();
  expect(told.slice(0, 4)).toEqual([1, 23, 24, 2]);
  expect(await visitors[23].hear()).toMatchObject([['PlayerInfo', { registDay: 2 }]]);
  expect([await ask(22), await ask(24)]).toEqual([['PlayerInfo', 'DelayTestRes'], ['DelayTestRes']]);
});

test('a moment that fails is undone, and time goes on', () => {
  expectError(/test\/0 of realm/);
  const fail = (owner: InRealm) => {
    note('half')(owner);
    throw new Error('broken');
  };
  const machine = new Machine({ realmMoments: () => [at(daily(), fail), at(daily(), note('next'))] });
  machine.server.calendar.moveAhead(DAY);
  expect([machine.news(), machine.server.now()]).toEqual([['2.0 next'], NOON + DAY]);
});

test('an alarm that has failed rings again an hour later', () => {
  expectError(/handOver of realm/);
  // It fails twice: when it is saved together with others, and when it then runs alone.
  let faults = 2;
  const handOver = realmAlarm('handOver', owner => {
    if (faults-- > 0) throw new Error('broken');
    note('guild')(owner);
  });
  const machine = new Machine({ realmMoments: () => [handOver] });
  machine.server.run(() => handOver.set(machine.realm, NOON + HOUR));
  machine.server.calendar.moveAhead(DAY);
  expect(machine.news()).toEqual(['1.14 guild']);
});

test('who is away is caught up when touched, and never past the moment that touches', async () => {
  const visit = (owner: InRealm) => {
    if (owner.realm.id === 1 && new Date(owner.server.now()).getDate() === 3) owner.server.player(PLAYER);
    note('realm')(owner);
  };
  const machine = new Machine({
    realmMoments: () => [at(daily(), visit)],
    playerMoments: () => [at(daily(), note('player'))],
  });
  await new Visitor(machine.server).enter();
  machine.time += 3 * DAY;
  machine.start();
  expect(machine.news()).toEqual(['2.0 realm', '2.0 player', '3.0 realm', '4.0 realm']);
  await new Visitor(machine.server).enter();
  await new Visitor(machine.start()).enter();
  expect(machine.news()).toEqual(['3.0 player', '4.0 player']);
});

test('who is here gets own moments and the new day without asking', async () => {
  const machine = new Machine({ playerMoments: () => [at(daily('20:00'), note('evening'))] });
  const visitor = new Visitor(machine.server);
  await visitor.enter();
  machine.time += 9 * HOUR;
  machine.ring();
  expect([machine.news(), await visitor.hear()]).toEqual([['1.20 evening'], []]);
  machine.time += 3 * HOUR;
  machine.ring();
  expect(await visitor.hear()).toMatchObject([['PlayerInfo', { registDay: 2 }]]);
});

test('a player whose own moment fails keeps the new day from nobody else', async () => {
  expectError(/Player 10000001/);
  const fail = (owner: InRealm) => {
    if ((owner as Player).id === PLAYER) throw new Error('broken');
  };
  const machine = new Machine({ playerMoments: () => [at(daily(), fail)] });
  const visitors = ['1', '2'].map(name => new Visitor(machine.server, name));
  for (const visitor of visitors) await visitor.enter();
  machine.time += DAY / 2;
  machine.ring();
  expect(await visitors[1].hear()).toMatchObject([['PlayerInfo', { registDay: 2 }]]);
});

test("one player's own moment fails, and nobody else is kept from anything, or blamed", async () => {
  expectError(/moment of player 10000001 failed/);
  expectError(/process packet.*broken/);
  let isMended = false;
  const fallAsleep = (owner: InRealm) => {
    const isBroken = (owner as Player).id === PLAYER;
    note(isBroken ? 'one' : 'other')(owner);
    if (isBroken && !isMended) throw new Error('broken');
    owner.server.player(PLAYER);
  };
  const callTheOther = (owner: InRealm) => {
    note('realm')(owner);
    if (owner.realm.id === 1) owner.server.player(PLAYER + 1);
  };
  const machine = new Machine({
    realmMoments: () => [at(daily(), callTheOther)],
    playerMoments: () => [at(daily('22:00'), fallAsleep)],
  });
  for (const name of ['1', '2']) await new Visitor(machine.server, name).enter();
  machine.time += DAY;
  machine.start();
  const answerTo = async (name: string) =>
    Object.fromEntries(await new Visitor(machine.server, name).enter()).LoginResult.statusCode;
  expect([await answerTo('2'), await answerTo('1'), machine.news()]).toEqual([
    ErrorCode.OK,
    ErrorCode.UNKNOW_EXCEPTION,
    ['2.0 realm', '1.22 other'],
  ]);
  isMended = true;
  expect([await answerTo('1'), machine.news()]).toEqual([ErrorCode.OK, ['1.22 one']]);
});

test('a refused request does not swallow the moments that came before it', async () => {
  const machine = new Machine({
    serve: player => void player.service(UserService).on('GetSettingRequest', () => refuse(ErrorCode.NOT_CHANGE)),
    playerMoments: () => [at(daily('13:00'), note('lunch'))],
  });
  const visitor = new Visitor(machine.server);
  await visitor.enter();
  machine.time += 2 * HOUR;
  visitor.service(UserService).GetSettingRequest();
  visitor.service(LoginService).HeartBeatRequest();
  await visitor.hear();
  expect(machine.news()).toEqual(['1.13 lunch']);
});

test('alarms ring once, unless they were moved, cancelled or undone', async () => {
  const handOver = realmAlarm('handOver', (owner, id) => note(`guild ${id}`)(owner));
  const harvest = playerAlarm('harvest', note('harvest'));
  const machine = new Machine({ realmMoments: () => [handOver], playerMoments: () => [harvest] });
  const { server, realm } = machine;
  await new Visitor(server).enter();
  server.run(() => {
    for (const id of [1, 2, 3]) handOver.set(realm, NOON + id * HOUR, id);
    handOver.set(realm, NOON + 5 * HOUR, 1);
    handOver.cancel(realm, 2);
    harvest.set(server.player(PLAYER)!, NOON + 4 * HOUR);
  });
  const undone = () => {
    handOver.set(realm, NOON + HOUR, 4);
    refuse(ErrorCode.NOT_CHANGE);
  };
  expect(() => server.run(undone)).toThrow();
  server.calendar.moveAhead(4 * HOUR);
  expect(machine.news()).toEqual(['1.15 guild 3', '1.16 harvest']);
  machine.time += DAY;
  await new Visitor(machine.start()).enter();
  expect(machine.news()).toEqual(['1.17 guild 1']);
  expect(() => server.run(() => realmAlarm('stray', () => {}).set(realm, NOON))).toThrow('No feature lists');
});

test('the terminal moves the clock for good, and clients follow', async () => {
  const machine = new Machine({ realmMoments: () => [at(daily('22:00'), note('rest'))] });
  const visitor = new Visitor(machine.server);
  await visitor.enter();
  const lines = ['+3h', 'next test', ' +2d ', '-1d', '+999d', 'next mail'];
  expect(lines.map(line => obey(machine.server, line))).toEqual([
    'It is now 2024-06-01 15:00:00.',
    'It is now 2024-06-01 22:00:00.',
    'It is now 2024-06-03 22:00:00.',
    expect.stringContaining('+3h'),
    expect.stringContaining('at most'),
    'next takes one of test.',
  ]);
  const time = NOON + 2 * DAY + 10 * HOUR;
  expect(Object.fromEntries(await visitor.hear()).PlayerInfo.serverTime).toBe(time);
  expect([machine.start().now(), machine.news()]).toEqual([time, ['1.22 rest', '2.22 rest', '3.22 rest']]);
});
