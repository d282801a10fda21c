import { expect, test } from 'vitest';
import { ErrorCode } from '#enums';
import { UserService } from '#protocol/user';
import { expectError } from '#testing';
import { session } from '../features/account/session';
import { NOON, stillClock } from '../testing/startServer';
import { Visitor } from '../testing/Visitor';
import { Content } from './Content';
import { DAY } from './days';
import type { Feature } from './Feature';
import { GameServer } from './GameServer';
import { Store } from './Store';
import { dailyState } from './state';

const content = new Content({});

test('a request whose answer cannot be written is refused, not left waiting', async () => {
  expectError(/DelayTestRes/);
  const faulty: Feature = {
    serve(player) {
      const user = player.service(UserService);
      user.on('DelayTestReq', () => user.DelayTestRes({ time: 0.5 }));
    },
  };
  const visitor = new Visitor(new GameServer({ clock: stillClock, store: new Store(), content }, { session, faulty }));
  await visitor.enter();
  visitor.service(UserService).DelayTestReq({ time: 1 });
  expect(await visitor.hear()).toMatchObject([['ErrorCodeMsg', { code: ErrorCode.UNKNOW_EXCEPTION }]]);
});

test("setting the machine's clock back and forth brings no day twice, and none has to be waited for", async () => {
  let time = NOON;
  const server = new GameServer(
    { clock: { ...stillClock, now: () => time }, store: new Store(), content },
    { session },
  );
  await new Visitor(server).enter();
  const gifts = dailyState('gifts', () => ({ taken: 0 }));
  const takeOn = (day: number) => {
    time = NOON + day * DAY;
    return server.run(() => ++gifts(server.player(10_000_001)!).taken);
  };
  expect([0, -1, 0, 1].map(takeOn)).toEqual([1, 2, 3, 1]);
  expect([40, 2, 3].map(takeOn)).toEqual([1, 2, 1]);
});
