import { expect, test } from 'vitest';
import { engine } from '#engine';
import { ErrorCode } from '#enums';
import { Visitor } from '#server/testing/Visitor';
import { startEngine, turn } from '.';
import { joinServer } from './joinServer';

test('the server lives on the turned clock', async () => {
  startEngine();
  const server = joinServer();
  const response = await engine.platform.http({ url: '/server/list.do?userId=a' });
  const { server_list, time } = JSON.parse(new TextDecoder().decode(response.body));
  expect(time).toBe(engine.platform.now());

  await turn(10);
  server.switches.delay = 3000;
  const visitor = new Visitor(() => engine.platform.connect(server_list[0].address));
  expect(await visitor.enter()).toEqual([]);
  await turn(2.9);
  expect(await visitor.hear()).toEqual([]);
  await turn(0.2);
  const { LoginResult, PlayerInfo } = Object.fromEntries(await visitor.hear());
  expect([LoginResult.statusCode, PlayerInfo.serverTime]).toEqual([ErrorCode.OK, time + 10_000]);
});
