import { beforeEach, expect, test, vi } from 'vitest';
import { type ServerEntry, ServerList } from '#app/http/ServerList';
import { dal } from '#core/dal';
import { EServerStatus } from '#enums';
import { find, isVisible, tap, text, turn } from '#testing';
import { startWithoutEntering } from '#testing/play';
import { AllServerTabMenu } from './AllServerTabMenu';
import { chooseOwnServer, chooseServer } from './chooseServer';

beforeEach(startWithoutEntering);

const entry = (more: Partial<ServerEntry>): ServerEntry => ({
  serverId: 1,
  zoneId: 1,
  name: '青云初晓',
  openServer: true,
  status: 0,
  mark: EServerStatus.NONE,
  time: 0,
  upkeepMessage: '修缮中',
  address: '',
  ...more,
});

test.each<[string, Partial<ServerEntry>, string, string]>([
  ['an open one', {}, 'chosen', 'chosen'],
  ['one that opens later', { time: Number.POSITIVE_INFINITY }, '服务器尚未到开放时间', 'chosen'],
  ['one under maintenance', { openServer: false, status: 1 }, '修缮中', '服务器正在维护，请稍后再试'],
  ['a closed one', { openServer: false, status: 2 }, '修缮中', '服务器已关闭'],
  ['one closed without a word', { openServer: false, upkeepMessage: '' }, '服务器正在维护，请稍后再试', 'chosen'],
  ['a full one', { openServer: false, status: 3 }, '服务器已满，请选择其他服务器', 'chosen'],
])('before the login, %s answers as its list wants it', async (_, more, inAll, inOwn) => {
  const chosen = vi.fn();
  dal.session.evtSelectedServerClose.attach(chosen);
  for (const [choose, expected] of [
    [chooseServer, inAll],
    [chooseOwnServer, inOwn],
  ] as const) {
    chosen.mockClear();
    choose(entry(more));
    expect(chosen.mock.calls.length > 0 ? 'chosen' : text('TIPS_UI')).toBe(expected);
    await turn(2);
  }
});

test('who plays already is asked before the server changes', async () => {
  const chosen = vi.fn();
  dal.session.evtSelectedServerClose.attach(chosen);
  ServerList.instance.isInGame = true;
  chooseServer(entry({ serverId: dal.session.serverId }));
  expect(text('TIPS_UI')).toBe('您已在这个服务器中');
  await turn(2);
  chooseServer(entry({ serverId: 2, name: '鹤唳松风' }));
  await turn(0.3);
  expect([text('ConfirmWindow').includes('确定要前往鹤唳松风吗？'), chosen.mock.calls.length]).toEqual([true, 0]);
  tap('ConfirmWindow BtnOK');
  expect(chosen).toHaveBeenCalledTimes(1);
});

test('a zone that the list does not name has its servers all the same', async () => {
  vi.spyOn(ServerList.instance, 'getServerZoneGroupInfo').mockReturnValue(undefined);
  tap('BtnServer');
  await turn(0.3);
  tap(find('ServerListWindow').getComponentsInChildren(AllServerTabMenu)[1].node);
  await turn(0.3);
  expect(text('ServerListWindow')).toContain('蓬莱听潮');
});

test('the window shows zones, marks and the roles of the account', async () => {
  tap('BtnServer');
  await turn(0.3);
  expect(text('ServerListWindow')).toContain('青云初晓');
  expect(text('ServerListWindow')).not.toContain('蓬莱听潮');
  tap(find('ServerListWindow').getComponentsInChildren(AllServerTabMenu)[1].node);
  await turn(0.3);
  expect(text('ServerListWindow')).toContain('蓬莱听潮');
  tap('TabItem2');
  await turn(0.3);
  expect(text('ServerListWindow')).toContain('尚未在任何服务器创建角色');
  tap('BtnClose');
  await turn(0.3);
  expect(isVisible('ServerListWindow')).toBe(false);
});
