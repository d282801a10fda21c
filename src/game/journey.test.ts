import { setImmediate } from 'node:timers/promises';
import { beforeEach, expect, test, vi } from 'vitest';
import { SDK } from '#app/channels/SDK';
import { memoryBundle } from '#content/compiler/memoryBundle';
import { world } from '#content/world';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { Locale } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { ErrorCode } from '#enums';
import type { GameServer } from '#server/frame/GameServer';
import { ERealmStatus } from '#server/realms';
import { Visitor } from '#server/testing/Visitor';
import { isVisible, startEngine, type TestEngine, tap, text, turn } from '#testing';
import { joinServer } from '#testing/joinServer';
import { start } from './start';

const HOUR = 3_600_000;

let game: TestEngine;
let server: GameServer;
let log: string[];

beforeEach(() => {
  game = startEngine();
  server = joinServer();
  log = [];
  for (const level of ['log', 'warn', 'error'] as const) {
    vi.spyOn(console, level).mockImplementation((...values) => void log.push(`${level} ${values.join(' ')}`));
  }
  start(memoryBundle(world));
  return () => vi.restoreAllMocks();
});

async function logIn(account = '云中君'): Promise<void> {
  await turn(0.5);
  tap('LoginDevInputWindow text');
  game.platform.field!.type(account);
  tap('LoginButton');
  await turn(0.5);
}

async function enter(): Promise<void> {
  if (!isVisible('BtnAgree mark')) tap('BtnAgree');
  tap('BtnStart');
  await turn(1);
}

/** What the dialog that ends a run says. */
const fault = () => text('SYSTEM_TIPS').replace('确定 提示 ', '');

test('from the first picture into the game', async () => {
  await turn(0.5);
  tap('LoginButton');
  expect(text('Alert')).toBe('请输入账号');
  await logIn(' 云中君 ');
  tap('BtnStart');
  expect(text('TIPS_UI')).toContain('请先阅读并同意');
  tap('BtnServer');
  await turn(0.3);
  tap('ServerListWindow 1');
  await turn(0.3);
  expect(text('BtnServer')).toContain('鹤唳松风');
  await enter();
  expect(isVisible('LoginWindow')).toBe(false);
  expect(text('MenuFrame')).toContain(dal.session.playerInfo!.name);
  expect([dal.session.serverId, SDK.getUser()?.account]).toEqual([2, '云中君']);
  expect(log.filter(line => line.startsWith('error'))).toEqual([]);
  expect(log.join()).not.toContain(SDK.getUser()!.validateCode);
});

test('two quick taps enter the game once', async () => {
  await logIn();
  server.switches.delay = 200;
  const connect = vi.spyOn(game.platform, 'connect');
  tap('BtnAgree');
  await turn(0.5);
  tap('BtnStart');
  await setImmediate();
  tap('BtnStart');
  await turn(1);
  expect([connect.mock.calls.length, isVisible('MenuFrame')]).toEqual([1, true]);
});

test("a consent given on the channel's own screen counts at the door", async () => {
  await logIn();
  expect(isVisible('BtnAgree mark')).toBe(false);
  UserDefault.setBooleanForKey('localAgreen', true);
  engine.emit('sdkAgreen', undefined);
  expect(isVisible('BtnAgree mark')).toBe(true);
});

test('a lost line comes back by itself, with everything that belongs to the player', async () => {
  await logIn();
  await enter();
  const { playerInfo } = dal.session;
  const icons = dal.user.headIconsMap;
  server.cutLines();
  await turn(1);
  expect([dal.serverConnected, isVisible('LoadingIndicator wheel')]).toEqual([false, true]);
  await turn(2.5);
  expect([dal.serverConnected, isVisible('LoadingIndicator wheel')]).toEqual([true, false]);
  expect(dal.session.playerInfo).not.toBe(playerInfo);
  expect(dal.user.headIconsMap).not.toBe(icons);
  await turn(5);
  expect(isVisible('SYSTEM_TIPS ConfirmWindow')).toBe(false);
});

test('after 30 attempts only a fresh start is left, and it leaves nothing of the old run behind', async () => {
  const atDoor = () => [engine.clock.pending, engine.listenerCount, engine.input.listenerCount];
  await logIn();
  const before = atDoor();
  await enter();
  const connect = vi.spyOn(game.platform, 'connect');
  const { accept } = game.platform;
  game.platform.accept = undefined;
  server.cutLines();
  await turn(89);
  expect([connect.mock.calls.length, isVisible('SYSTEM_TIPS ConfirmWindow')]).toEqual([29, false]);
  await turn(2);
  expect([connect.mock.calls.length, fault()]).toEqual([30, '与服务器的连接已断开，请重新进入游戏']);
  game.platform.accept = accept;
  const { session } = dal;
  const root = UIRoot.instance;
  tap('SYSTEM_TIPS BtnOK');
  await turn(0.5);
  expect([root.isValid, dal.session === session]).toEqual([false, false]);
  tap('LoginButton');
  await turn(0.5);
  expect(atDoor()).toEqual(before);
  await enter();
  expect(isVisible('MenuFrame')).toBe(true);
});

test('a server that takes the line and drops it at once uses up the attempts, too', async () => {
  await logIn();
  await enter();
  game.platform.accept = socket => {
    socket.onMessage = () => socket.close(1006);
  };
  server.cutLines();
  await turn(95);
  expect(fault()).toContain('请重新进入游戏');
});

test('the time in the background decides how the game goes on', async () => {
  await logIn();
  await enter();
  const away = (milliseconds: number) => {
    engine.emit('hide', engine);
    server.cutLines();
    game.platform.time += milliseconds;
  };
  away(HOUR - 60_000);
  await turn(0.1);
  expect(fault()).toContain('与服务器的连接已断开');
  engine.emit('show', engine);
  await turn(3.5);
  expect([dal.serverConnected, isVisible('SYSTEM_TIPS ConfirmWindow')]).toEqual([true, false]);
  away(HOUR);
  await turn(0.1);
  engine.emit('show', engine);
  await turn(4);
  expect([dal.serverConnected, fault()]).toEqual([false, '您离开太久了，请重新进入游戏']);
});

test.each([ErrorCode.USER_VAILD_FAIL, ErrorCode.SERVER_USER_FULL, ErrorCode.STOP_SERVER])(
  'a login refused with %d says why and leads back to the login',
  async code => {
    await logIn();
    server.switches.loginAnswer = code;
    await enter();
    expect(fault()).toBe(Locale(`common_connectStatusCode.${code}`));
    tap('SYSTEM_TIPS BtnOK');
    await turn(0.5);
    expect(isVisible('LoginDevInputWindow')).toBe(true);
  },
);

test('the server judges the proof of the account', async () => {
  await logIn();
  vi.spyOn(SDK, 'getUser').mockReturnValue({ account: '云中君', channel: 'dk', validateCode: 'guessed' });
  await enter();
  expect(fault()).toBe('账号验证失败，请重新登录');
  expect(log.join()).not.toContain('guessed');
});

test('a login of the same account elsewhere ends this one', async () => {
  await logIn();
  await enter();
  await new Visitor(server, '云中君').enter();
  await turn(0.2);
  expect(fault()).toBe('您的账号在别处登录');
  await turn(10);
  expect(dal.serverConnected).toBe(false);
});

test.each([
  [ERealmStatus.FULL, '服务器已满，请选择其他服务器'],
  [ERealmStatus.UPKEEP, '此地正在修缮护山大阵，请道友稍后再来。'],
])('a server of status %d is not entered until it opens', async (status, message) => {
  const [realm] = server.realms;
  realm.status = status;
  await logIn();
  await enter();
  expect(text('TIPS_UI')).toContain(message);
  realm.status = ERealmStatus.OPEN;
  await enter();
  expect(isVisible('MenuFrame')).toBe(true);
});

test('a server that cannot be reached leaves the player at the door', async () => {
  await logIn();
  game.platform.accept = undefined;
  await enter();
  expect(text('TIPS_UI')).toBe(Locale(`ErrorCode.${ErrorCode.STOP_SERVER}`));
  expect([isVisible('BtnStart'), isVisible('LoadingIndicator wheel')]).toEqual([true, false]);
});

test('what cannot be loaded is tried again when the player wants it', async () => {
  const load = vi.fn(memoryBundle(world)).mockRejectedValueOnce(new Error('offline'));
  engine.assets.bundles.register(BundleDefine.ConfigTable, load);
  await logIn();
  expect(text('WaitingPanel')).toContain('加载失败，请检查网络后重试');
  const { answer } = game.platform;
  game.platform.answer = () => undefined;
  tap('BtnRetry');
  await turn(0.5);
  expect(text('WaitingPanel')).toContain('服务器列表加载失败，请重试');
  game.platform.answer = answer;
  tap('BtnRetry');
  await turn(0.5);
  await enter();
  expect(isVisible('MenuFrame')).toBe(true);
});
