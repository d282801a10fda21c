import { beforeEach, expect, test, vi } from 'vitest';
import { UserDefault } from '#core/storage/UserDefault';
import { startEngine, type TestEngine } from '#testing';
import { HttpClient } from './HttpClient';
import { HttpResultError } from './HttpError';
import { CHOSEN_SERVER, ServerList } from './ServerList';

let game: TestEngine;

beforeEach(() => {
  game = startEngine();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  return () => vi.restoreAllMocks();
});

const client = new HttpClient('http://hub');

/** Lets the network answer with JSON, or with a status. */
function answer(reply: object | number): void {
  const isStatus = typeof reply === 'number';
  game.platform.answer = () => (isStatus ? { status: reply, body: new Uint8Array() } : JSON.stringify(reply));
}

test('queries keep their order and are encoded', () => {
  expect(client.buildUrl('/a.do', { b: 1, a: '云 中&' })).toBe('http://hub/a.do?b=1&a=%E4%BA%91%20%E4%B8%AD%26');
  expect(client.buildUrl('/a.do')).toBe('http://hub/a.do');
});

test('a status beyond 207 and an answer that is no JSON fail with what was wrong', async () => {
  answer(404);
  await expect(client.getBinary('/a')).rejects.toSatisfy(error => String(error) === '网络异常:404,Not Found');
  answer(204);
  expect(await client.getBinary('/a')).toHaveLength(0);
  const failure = client.getJson('/a');
  await expect(failure).rejects.toBeInstanceOf(HttpResultError);
  await expect(failure).rejects.toMatchObject({ code: 500, message: '返回结果无法解析为 JSON: ' });
  answer({ a: 1 });
  expect(await client.postJson('/a', { b: 2 })).toEqual({ a: 1 });
  expect(game.platform.requests.at(-1)).toMatchObject({
    method: 'POST',
    body: '{"b":2}',
    headers: { 'content-type': 'application/json' },
  });
});

const server = (serverId: number, zoneId: number, more = {}) => ({ serverId, zoneId, openServer: true, ...more });
const reply = (more = {}) => ({
  time: 5,
  lastLoginServerId: 0,
  recommendedServerId: 0,
  zone_list: [{ zoneId: 1, zoneName: '九州' }],
  server_list: [server(7, 2), server(3, 1, { playerId: 9 }), server(5, 2, { openServer: false })],
  ...more,
});

test('each load takes the place of the one before, or changes nothing', async () => {
  const list = ServerList.instance;
  const shown = () => [list.getServerGroupList(), list.getServerListByGroupId(2).map(({ serverId }) => serverId)];
  answer(reply());
  await list.loadingServerList('云中君');
  await list.loadingServerList();
  expect(shown()).toEqual([
    [2, 1],
    [7, 5],
  ]);
  expect(list.getServerListByGroupId().map(({ serverId }) => serverId)).toEqual([3]);
  expect(list.getMyselfServerList().map(({ serverId }) => serverId)).toEqual([3]);
  const before = shown();
  answer({ ...reply(), server_list: undefined });
  await expect(list.loadingServerList()).rejects.toThrow(/^加载服务器列表失败: /);
  expect(shown()).toEqual(before);
  expect(game.platform.requests[0].url).toMatch(/\?system=0&channel=.*&platformAppId=1&appVerison=.*&ws=1&userId=%E4/);
});

test('texts that the services leave out, or write as numbers, can be shown all the same', async () => {
  const list = ServerList.instance;
  const own = { ...server(8, 1, { name: 2, playerId: 4, playerName: null }), mark: 3 };
  answer(reply({ server_list: [own] }));
  await list.loadingServerList();
  expect(list.getServerInfo(8)).toEqual({ ...own, name: '2', playerName: '', upkeepMessage: '' });
  for (const [notices, shown] of [
    [
      [{ title: '开山' }, null],
      [
        { title: '开山', content: '' },
        { title: '', content: '' },
      ],
    ],
    [null, []],
    [{}, []],
  ]) {
    answer({ notices });
    await list.loadServerNotice(8);
    expect(list.serverNotices).toEqual(shown);
  }
});

test('a list that does not come is given up, so that the player can ask again', async () => {
  game.platform.answer = () => new Promise(() => {});
  const load = ServerList.instance.loadingServerList();
  game.clock.skip(12);
  game.frame(0.02);
  await expect(load).rejects.toThrow(/加载服务器列表失败: .* did not answer within 12 s/);
});

test.each([
  ['the last one', { lastLoginServerId: 3, recommendedServerId: 5 }, 0, 3, true],
  ['the recommended one', { recommendedServerId: 5 }, 0, 5, false],
  ['the newest one where neither is listed', { lastLoginServerId: 99 }, 0, 7, true],
  ['what was chosen by hand, listed or not', { lastLoginServerId: 3 }, 42, 42, false],
  ['none of an empty list', { server_list: [] }, 0, undefined, false],
])('the login goes to %s', async (_, more, chosen, serverId, isReady) => {
  UserDefault.setNumberForKey(CHOSEN_SERVER, chosen);
  answer(reply(more));
  const list = ServerList.instance;
  await list.loadingServerList();
  expect([list.loginServerId, list.checkLoginServerIsReady()]).toEqual([serverId, isReady]);
});

test('notices are replaced by a load that succeeds', async () => {
  const list = ServerList.instance;
  const notices = [{ title: '开山', content: '大典' }];
  answer({ notices });
  await list.loadServerNotice(3);
  answer(500);
  await expect(list.loadServerNotice(3)).rejects.toThrow('加载服务器:3,公告失败:网络异常:500,Internal Server Error');
  expect(list.serverNotices).toEqual(notices);
  answer({});
  await list.loadServerNotice(3);
  expect(list.serverNotices).toEqual([]);
});
