import { expect, test } from 'vitest';
import type { World } from '#content/compiler/Feature';
import { Trigger } from '#content/ids';
import { functionOpen } from '#content/main/functions';
import { world as sampleWorld } from '#content/world';
import { EnumVipBenefitCode, ErrorCode, EFunctionOpenType as Kind } from '#enums';
import { UserService } from '#protocol/user';
import { session } from '../features/account/session';
import { vip } from '../features/shop/vip';
import { Content } from '../frame/Content';
import { DAY } from '../frame/days';
import type { Feature } from '../frame/Feature';
import { GameServer } from '../frame/GameServer';
import { Store } from '../frame/Store';
import { record } from '../owned/record';
import { stillClock } from '../testing/startServer';
import { Visitor } from '../testing/Visitor';
import { benefit } from './benefit';
import { countDeed, deedsOf, markDeeds, reachDeed } from './deeds';
import { hasJustOpened, isOpen, mayOpen, meets, whileOpen } from './opening';

const { IDLE_TIME } = EnumVipBenefitCode;

const world: World = {
  test: {
    vipRule: [{ vipLevel: 2, benefitCode: IDLE_TIME, benefitValue: 60, valueType: 2 }],
    functionOpen: [
      { id: 1, condition1: [{ type: Kind.LEVEL, value: 5 }] },
      {
        id: 2,
        condition2: [
          { type: Kind.VIP_LEVEL, value: 2 },
          { type: Kind.SERVER_DAY, value: 3 },
        ],
      },
      { id: 3, condition1: [{ type: Kind.CLIMB_LAYER, value: 10 }] },
      { id: 4, condition1: [{ type: Kind.GUILD_LEVEL, value: 0 }] },
      { id: 5, condition2: [{ type: Kind.SWITCH, value: 0 }] },
    ],
  },
};

async function start(feature: Feature = {}, content = new Content(world)) {
  const server = new GameServer({ clock: stillClock, store: new Store(), content }, { session, vip, feature });
  const visitor = new Visitor(server);
  await visitor.enter();
  return { server, visitor, player: server.player(10_000_001)! };
}

test('deeds are counted in all, by day, week and month, and since a mark', async () => {
  const { server, player } = await start();
  const recruit = (amount: number) => server.run(() => countDeed(player, Trigger.RECRUITS, amount));
  const counts = () =>
    server.run(() =>
      ['today', 'week', 'month', 'feast', undefined].map(since => deedsOf(player, Trigger.RECRUITS, { since })),
    );
  recruit(1);
  expect(counts()).toEqual([1, 1, 1, 1, 1]);
  server.run(() => markDeeds(player, 'feast'));
  server.cutConnections();
  server.calendar.moveAhead(DAY);
  expect(counts()).toEqual([0, 1, 1, 0, 1]);
  recruit(10);
  expect(counts()).toEqual([10, 11, 11, 10, 11]);
  // Monday.
  server.calendar.moveAhead(DAY);
  recruit(100);
  expect(counts()).toEqual([100, 100, 111, 110, 111]);
  server.calendar.moveAhead(28 * DAY);
  expect(counts()).toEqual([0, 0, 0, 110, 111]);
});

test('highest values never fall, activities count apart, and features hear only what moved', async () => {
  const heard: number[] = [];
  const { server, player } = await start({ onDeed: (player, trigger) => heard.push(deedsOf(player, trigger)) });
  expect(heard.splice(0), 'the first day of login').toEqual([1]);
  server.run(() => {
    for (const score of [50, 30, 50, 70]) reachDeed(player, Trigger.ARENA_SCORE, score);
    for (const [draws, activity] of [
      [2, 7],
      [0, 7],
      [3, 8],
    ])
      countDeed(player, Trigger.ACTIVITY_DRAWS, draws, activity);
    expect(deedsOf(player, Trigger.ARENA_SCORE, { since: 'today' })).toBe(70);
    expect([7, 8, 9].map(about => deedsOf(player, Trigger.ACTIVITY_DRAWS, { about }))).toEqual([2, 3, 0]);
  });
  expect(heard).toEqual([50, 70, 2, 5]);
});

test('a benefit adds up over the features that grant it', async () => {
  const card = { benefitValue: () => 5, valueType: () => 1 };
  const { server, player } = await start({ benefits: (_, code) => (code === IDLE_TIME ? [null, card] : []) });
  server.run(() => {
    expect(benefit(player, IDLE_TIME)).toEqual({ value: 5, valueType: 1 });
    record(player).vipLevel = 2;
    expect(benefit(player, IDLE_TIME)).toEqual({ value: 65, valueType: 2 });
    expect(benefit(player, EnumVipBenefitCode.IDLE_GAINS).value).toBe(0);
  });
});

test('functions open by what the features know of the player', async () => {
  let layer = 9;
  const { server, player } = await start({ standing: () => ({ climbedLayer: () => layer }) });
  const open = () => server.run(() => [1, 2, 3, 4, 5, 6].filter(id => isOpen(player, id)));
  expect(open()).toEqual([5, 6]);
  layer++;
  server.calendar.moveAhead(2 * DAY);
  server.switches.functions.set(6, false);
  expect(open()).toEqual([2, 3, 5]);
  expect(server.run(() => ['8_10&3_2', '8_10|3_2', ''].map(text => meets(player, text)))).toEqual([false, true, true]);
});

test('whatever opens a function of the sample world is a deed that features hear, and the next one opens nothing', async () => {
  let reached = { type: Kind.NONE, value: 0 };
  const at = (type: Kind) => (reached.type === type ? reached.value : 0);
  const standing = () => ({
    stageId: () => at(Kind.STAGE),
    climbedLayer: () => at(Kind.CLIMB_LAYER),
    tower: () => ({ level: at(Kind.ENDLESS_TOWER), layers: 0 }),
  });
  const { server, player } = await start({ standing }, new Content(sampleWorld));
  const openedBy = (id: number) =>
    server.run(() => Object.values(Trigger).filter(trigger => mayOpen(trigger) && hasJustOpened(player, id, trigger)));

  // A VIP level only lets battles be skipped, which no feature of the server announces. A switch never turns.
  const silent = [Kind.VIP_LEVEL, Kind.SWITCH];
  const openings = functionOpen.flatMap(({ id = 0, condition1 = [], condition2 = [] }) =>
    [...condition1, ...condition2].map(({ type = Kind.NONE, value = 0 }) => ({ id, type, value })),
  );
  for (const { id, type, value } of openings.filter(one => !silent.includes(one.type))) {
    reached = { type, value };
    expect(openedBy(id), `${Kind[type]} ${value} opens ${id}`).toHaveLength(1);
    reached.value++;
    expect(openedBy(id), `${Kind[type]} ${value + 1} after ${id}`).toEqual([]);
  }
});

test('a closed function tells its state and refuses the rest', async () => {
  const { server, visitor, player } = await start({
    serve(player) {
      const user = player.service(UserService);
      user.on('GetSettingRequest', () => user.SettingMsg({}));
      whileOpen(player, 1, UserService).on('SaveSignatureRequest', request => user.SaveSignatureResponse(request));
    },
  });
  const ask = () => {
    visitor.service(UserService).GetSettingRequest();
    visitor.service(UserService).SaveSignatureRequest({ signature: '云游' });
    return visitor.hear();
  };
  expect(await ask()).toMatchObject([
    ['SettingMsg', {}],
    ['ErrorCodeMsg', { code: ErrorCode.FUNCTION_NOT_OPEN }],
  ]);
  server.run(() => Object.assign(record(player), { level: 5 }));
  expect(await ask()).toMatchObject([
    ['SettingMsg', {}],
    ['SaveSignatureResponse', { signature: '云游' }],
  ]);
});
