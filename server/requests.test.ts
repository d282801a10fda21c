import { expect, test, vi } from 'vitest';
import { Item } from '#content/ids';
import { RobotRandomName } from '#core/text/RobotRandomName';
import { EChatType, ErrorCode, EHeadResType as Kind } from '#enums';
import { ChatService } from '#protocol/chat';
import { GeneralService } from '#protocol/general';
import { GoodsService } from '#protocol/goods';
import type { LoginService } from '#protocol/login';
import { MailService } from '#protocol/mail';
import { UserService } from '#protocol/user';
import type { MessageOf } from '#protocol/wire';
import { sendMail } from './features/social/mail';
import { DAY } from './frame/days';
import { resourceAmount } from './owned/resources';
import { amountOf, gain } from './owned/things';
import { gainTitle } from './owned/titles';
import { Thing, world } from './testing/sampleWorld';
import { NOON, startServer } from './testing/startServer';
import { Visitor } from './testing/Visitor';

type Told = typeof LoginService.rows.on &
  typeof UserService.rows.on &
  typeof GeneralService.rows.on &
  typeof GoodsService.rows.on;
type State = { readonly [Name in keyof Told]: MessageOf<{ rows: { on: Told } }, Name> };
type Owned = readonly [type: Kind, id: number, number: number];

/** A player who is here and has a few things. */
async function start(...things: Owned[]) {
  const server = startServer(world);
  const visitor = new Visitor(server);
  await visitor.enter();
  const player = server.player(10_000_001)!;
  server.run(() =>
    gain(
      player,
      things.map(([type, itemId, number]) => ({ type, itemId, number })),
    ),
  );
  await visitor.hear();
  /** All that the client would be told now. */
  const state = async () => {
    await visitor.hear();
    server.pushState();
    return Object.fromEntries(await visitor.hear()) as unknown as State;
  };
  return { server, visitor, player, state };
}

const { COIN, EXP, FATE, GOODS, LING_SHI, ROLEEXP, XYJ_POWER, CHALLENGE_RES } = Kind;

type Refused = [string, ErrorCode, (visitor: Visitor) => void];

test.each<Refused>([
  ['an unknown item', ErrorCode.ERROR_PARAMETER, v => v.service(GoodsService).UseGoods({ itemId: 99, number: 1 })],
  ['less than none', ErrorCode.ERROR_PARAMETER, v => v.service(GoodsService).UseGoods({ itemId: 1, number: -1 })],
  ['none', ErrorCode.ERROR_PARAMETER, v => v.service(GoodsService).UseGoods({ itemId: 1 })],
  ['more than owned', ErrorCode.ITEM_NOT_ENOUGH, v => v.service(GoodsService).UseGoods({ itemId: 1, number: 3 })],
  ['what has no use', ErrorCode.CONDITIONS_NOT_MET, v => v.service(GoodsService).UseGoods({ itemId: 7, number: 1 })],
  ['odd pieces', ErrorCode.ERROR_PARAMETER, v => v.service(GoodsService).UseGoods({ itemId: 3, number: 7 })],
  [
    'too many choices',
    ErrorCode.ERROR_PARAMETER,
    v => v.service(GoodsService).UseGoods({ itemId: 2, number: 1, chooseIds: [1, 6, 7] }),
  ],
  [
    'one thing chosen twice',
    ErrorCode.ERROR_PARAMETER,
    v => v.service(GoodsService).UseGoods({ itemId: 2, number: 1, chooseIds: [1, 1] }),
  ],
  ['an unknown mail', ErrorCode.ERROR_PARAMETER, v => v.service(MailService).ReceiveMailRequest({ id: 77 })],
  ['a full mail away', ErrorCode.CONDITIONS_NOT_MET, v => v.service(MailService).DeleteMailRequest({ id: 1 })],
  ['an empty name', ErrorCode.CONTEXT_NOT_EMPTY, v => v.service(UserService).ModifyUserName({ name: '' })],
  ['a long name', ErrorCode.CONTEXT_LENGTH, v => v.service(UserService).ModifyUserName({ name: '长'.repeat(13) })],
  ['an odd name', ErrorCode.SPECIAL_CHARACTER, v => v.service(UserService).ModifyUserName({ name: '<b>' })],
  ['an unseen name', ErrorCode.SPECIAL_CHARACTER, v => v.service(UserService).ModifyUserName({ name: '甲\u3164' })],
  ...[' ', '\u200b', '\u3164', '\u2800\ufe0f'].map(
    (content): Refused => [
      `a line of ${JSON.stringify(content)}`,
      ErrorCode.CONTEXT_NOT_EMPTY,
      v => v.service(ChatService).ChatRequest({ chatType: EChatType.CHAT_WORLD, content }),
    ],
  ),
  ['the same sex', ErrorCode.NOT_CHANGE, v => v.service(UserService).ModifyUserSex({ sex: 0 })],
  ['a third sex', ErrorCode.ERROR_PARAMETER, v => v.service(UserService).ModifyUserSex({ sex: 2 })],
  [
    'a long signature',
    ErrorCode.CONTEXT_LENGTH,
    v => v.service(UserService).SaveSignatureRequest({ signature: '。'.repeat(81) }),
  ],
  ['a portrait of others', ErrorCode.CONDITIONS_NOT_MET, v => v.service(UserService).ModifyUserIcon({ icon: 5 })],
  ['a frame of others', ErrorCode.CONDITIONS_NOT_MET, v => v.service(UserService).ModifyHeadPicFrame({ id: 2 })],
  [
    'a title of others',
    ErrorCode.CONDITIONS_NOT_MET,
    v => v.service(UserService).SelectDesignationRequest({ designationId: 6 }),
  ],
  [
    'an unknown purchase',
    ErrorCode.ERROR_PARAMETER,
    v => v.service(GeneralService).BuyRecoverResourceRequest({ id: 1, number: 1 }),
  ],
  [
    'too many purchases',
    ErrorCode.BUY_NUMBER_NOT_ENOUGH,
    v => v.service(GeneralService).BuyRecoverResourceRequest({ id: 22, number: 4 }),
  ],
  [
    'an unpaid purchase',
    ErrorCode.STONES_NOT_ENOUGH,
    v => v.service(GeneralService).BuyRecoverResourceRequest({ id: 22, number: 1 }),
  ],
  [
    'an endless tutorial',
    ErrorCode.ERROR_PARAMETER,
    v => v.service(UserService).GuideUpdateRequest({ steps: Array.from({ length: 1001 }, (_, i) => i) }),
  ],
  ['an unknown player', ErrorCode.PLAYER_INFO_ERROR, v => v.service(GeneralService).GetPlayerRequest({ playerId: 5 })],
])('%s is refused and changes nothing', async (_, code, ask) => {
  const bag = [Thing.PACK, Thing.CHOICE, Thing.RENAME].map((id): Owned => [GOODS, id, 2]);
  const { visitor, state } = await start(...bag, [GOODS, Thing.SHARDS, 10]);
  const before = await state();
  ask(visitor);
  expect(await visitor.hear()).toEqual([['ErrorCodeMsg', { code, msgId: expect.any(Number) }]]);
  expect(await state()).toEqual(before);
});

test.each<[string, item: number, number: number, chooseIds: number[], gained: Owned[]]>([
  ['a pack', Thing.PACK, 3, [], [[COIN, 0, 30]]],
  [
    'a choice',
    Thing.CHOICE,
    2,
    [6, 7],
    [
      [GOODS, Thing.FATE, 4],
      [GOODS, Thing.RENAME, 2],
    ],
  ],
  ['pieces', Thing.SHARDS, 10, [], [[COIN, 0, 20]]],
  [
    'a chest',
    Thing.CHEST,
    2,
    [],
    [
      [COIN, 0, 200],
      [ROLEEXP, 0, 200],
      [GOODS, Item.BREAKTHROUGH_PILL, 2],
    ],
  ],
  ['a fate', Thing.FATE, 5, [], [[FATE, 0, 15]]],
])('using %s gives what it holds', async (_, itemId, number, chooseIds, gained) => {
  const { visitor, player, server } = await start([GOODS, itemId, number]);
  visitor.service(GoodsService).UseGoods({ itemId, number, chooseIds });
  const heard = await visitor.hear();
  expect(heard[0]).toEqual(['DelGoodsMsg', { itemIds: [itemId] }]);
  const items = gained.map(([type, itemId, number]) => ({ type, itemId, number, quality: 0 }));
  expect(heard.at(-1)).toEqual(['RewardMsg', { items }]);
  const owned = server.run(() => gained.map(([type, itemId]) => amountOf(player, { type, itemId })));
  expect(owned).toEqual(gained.map(([, , number]) => number));
});

test('a limited thing lasts a week', async () => {
  const { visitor, server, state } = await start([GOODS, Thing.LIMITED, 1]);
  server.calendar.moveAhead(7 * DAY - 1000);
  expect((await state()).GetGoodsMsg.infos).toEqual([
    { itemId: Thing.LIMITED, number: 1, endTime: expect.any(Number) },
  ]);
  server.calendar.moveAhead(1000);
  await visitor.hear();
  visitor.service(GoodsService).UseGoods({ itemId: Thing.LIMITED, number: 1 });
  expect(await visitor.hear()).toEqual([['ErrorCodeMsg', { code: ErrorCode.ITEM_NOT_ENOUGH, msgId: 771 }]]);
  expect((await state()).GetGoodsMsg.infos).toEqual([]);
});

test('experience raises the level, and stays at the highest', async () => {
  const { player, state, server } = await start([EXP, 0, 250]);
  expect((await state()).PlayerInfo.level).toBe(2);
  server.run(() => gain(player, [{ type: EXP, itemId: 0, number: 1000 }]));
  const { PlayerInfo, ResourceUpdateMsg } = await state();
  expect(PlayerInfo.level).toBe(3);
  expect(ResourceUpdateMsg.infos).toContainEqual({ type: EXP, number: 950 });
});

test('mails are read, emptied and thrown away', async () => {
  const { visitor, player, server } = await start();
  const service = visitor.service(MailService);
  const items = [{ type: COIN, itemId: 0, number: 5 }];
  server.run(() => sendMail(player, { name: '老友', title: '近况', contect: '一切安好。', items }));
  server.run(() => sendMail(player, { name: '老友', title: '闲话', contect: '春茶已上。' }));
  expect((await visitor.hear()).map(([name]) => name)).toEqual([
    'GetMailMsg',
    'MailStatusNotice',
    'GetMailMsg',
    'MailStatusNotice',
  ]);

  service.ReadMailRequest({ id: 3 });
  expect(await visitor.hear()).toEqual([['MailStatusNotice', { status: [{ id: 3, status: 1 }] }]]);
  service.DeleteMailRequest({ id: 0 });
  expect(await visitor.hear()).toEqual([['DeleteMailResponse', { id: [3] }]]);
  service.ReceiveMailRequest({ id: 2 });
  expect((await visitor.hear()).map(([name]) => name)).toEqual(['ResourceUpdateMsg', 'RewardMsg', 'MailStatusNotice']);
  service.ReceiveMailRequest({ id: 2 });
  expect(await visitor.hear()).toEqual([['ErrorCodeMsg', { code: ErrorCode.REWARD_RECEIVE, msgId: 3588 }]]);
  expect(server.run(() => resourceAmount(player, COIN))).toBe(5);
});

test('the first new name is free, the next costs the item, then stones', async () => {
  const { visitor, state } = await start([GOODS, Thing.RENAME, 1], [LING_SHI, 0, 300]);
  const left = async (name: string) => {
    visitor.service(UserService).ModifyUserName({ name });
    const { PlayerInfo, GetGoodsMsg, ResourceUpdateMsg, SettingMsg } = await state();
    const stones = ResourceUpdateMsg.infos.find(({ type }) => type === LING_SHI);
    return [PlayerInfo.name, SettingMsg.modifyNameNum, GetGoodsMsg.infos.length, stones?.number];
  };
  expect(await left('甲')).toEqual(['甲', 1, 1, 300]);
  expect(await left('乙')).toEqual(['乙', 2, 0, 300]);
  expect(await left('甲')).toEqual(['甲', 3, 0, 0]);
  expect(await left('丙')).toEqual(['甲', 3, 0, 0]);
});

test('a name has one bearer in a realm until it is given up', async () => {
  const { visitor, server } = await start();
  const other = new Visitor(server, '另一位');
  await other.enter();
  const ask = async (who: Visitor, name: string) => {
    who.service(UserService).ModifyUserName({ name });
    return (await who.hear()).at(-1)![0];
  };
  expect(await ask(visitor, '独孤')).toBe('UpdateUserName');
  expect(await ask(other, '独孤')).toBe('ErrorCodeMsg');
  server.run(() => gain(server.player(10_000_001)!, [{ type: LING_SHI, itemId: 0, number: 300 }]));
  expect(await ask(visitor, '独孤客')).toBe('UpdateUserName');
  expect(await ask(other, '独孤')).toBe('UpdateUserName');
});

test('nobody keeps newcomers out by taking their names', async () => {
  const { server, visitor } = await start([LING_SHI, 0, 300]);
  const other = new Visitor(server, '另一位');
  await other.enter();
  const next = 10_000_003;
  visitor.service(UserService).ModifyUserName({ name: RobotRandomName(next) });
  other.service(UserService).ModifyUserName({ name: `${RobotRandomName(next)}2` });
  await other.hear();
  const { PlayerInfo } = Object.fromEntries(await new Visitor(server, '新来的').enter());
  expect(PlayerInfo).toMatchObject({ playerId: next, name: `${RobotRandomName(next)}3` });
});

test('frames and titles can be shown while they last', async () => {
  const { visitor, server, player, state } = await start([GOODS, Thing.HEAD, 1]);
  server.run(() => gainTitle(player, 6));
  visitor.service(UserService).SetPlayerInfoRequest({
    pid: 2,
    infos: [{ designationId: 6 }],
    list: [
      { type: 1, id: 2 },
      { type: 2, id: 5 },
    ],
  });
  const shown = async () => {
    const { PlayerInfo, GetDesignationResponse, SetAttrInfo } = await state();
    const attributes = SetAttrInfo.list.map(({ id }) => id);
    return [PlayerInfo.useFrame, GetDesignationResponse.info?.designationId, ...attributes];
  };
  expect(await shown()).toEqual([2, 6, 2, 5]);
  server.calendar.moveAhead(DAY);
  expect(await shown()).toEqual([1, 6, 0, 5]);
  visitor.service(UserService).SetPlayerInfoRequest({ list: [{ type: 2, id: 0 }] });
  expect(await shown()).toEqual([1, undefined, 0, 0]);
});

test('daily resources come anew at midnight and can be bought on top', async () => {
  const { visitor, server, state } = await start([LING_SHI, 0, 100]);
  const amounts = async () => {
    const { ResourceUpdateMsg, GetRecoverResourceMsg } = await state();
    const amounts = new Map(ResourceUpdateMsg.infos.map(one => [one.type, one.number]));
    return [amounts.get(XYJ_POWER), amounts.get(LING_SHI), GetRecoverResourceMsg.infos];
  };
  expect(await amounts()).toEqual([5, 100, []]);
  visitor.service(GeneralService).BuyRecoverResourceRequest({ id: 22, number: 3 });
  expect(await amounts()).toEqual([8, 50, [{ id: 22, number: 3 }]]);
  server.calendar.moveAhead(DAY);
  const { PlayerInfo } = Object.fromEntries(await visitor.hear());
  expect(PlayerInfo).toMatchObject({ registDay: 2, keepLoginNum: 2 });
  expect(await amounts()).toEqual([8, 50, []]);
});

test('the free challenges of an arena are no tickets: those are bought', async () => {
  const { visitor, server, player } = await start();
  const tickets = () => server.run(() => resourceAmount(player, CHALLENGE_RES));
  expect(tickets()).toBe(0);
  visitor.service(GeneralService).BuyRecoverResourceRequest({ id: 4, number: 1 });
  await visitor.hear();
  server.calendar.moveAhead(DAY);
  expect(tickets()).toBe(1);
});

test('an account is deleted a week after the player asked for it', async () => {
  const { visitor, server } = await start();
  visitor.service(UserService).UnsubscribeRequest();
  await visitor.hear();
  const login = async () => {
    const visitor = new Visitor(server);
    const { PlayerInfo } = Object.fromEntries(await visitor.enter());
    return { visitor, id: PlayerInfo.playerId };
  };
  server.calendar.moveAhead(6 * DAY);
  const before = await login();
  server.calendar.moveAhead(DAY);
  const late = await new Visitor(server).enter('ReConnectRequest');
  expect(late).toEqual([['LoginResult', { statusCode: ErrorCode.NOT_FOUND_ACCOUNT }]]);
  const after = await login();
  expect([before.id, after.id]).toEqual([10_000_001, 10_000_002]);
  expect([server.player(10_000_001), before.visitor.isClosed]).toEqual([undefined, true]);
});

test('a request that comes with the end of its account leaves nothing behind', async () => {
  const { visitor, server, player } = await start();
  visitor.service(UserService).UnsubscribeRequest();
  await visitor.hear();
  vi.spyOn(server.clock, 'now').mockReturnValue(NOON + 7 * DAY);
  visitor.service(UserService).ModifyUserSex({ sex: 1 });
  await visitor.hear();
  expect([server.player(player.id)?.id, visitor.isClosed]).toEqual([undefined, true]);
});
