import { expect, test } from 'vitest';
import { world } from '#content/world';
import { EChatType, EFightType, EFormationType } from '#enums';
import { ChatService } from '#protocol/chat';
import { GuildService } from '#protocol/guild';
import { UserService } from '#protocol/user';
import { recordsOf, recordWin, seats } from './features/arenas/heavenEarth/seats';
import { ownGuild } from './features/guild/hall/guilds';
import { log } from './features/guild/hall/log';
import { joinGuild } from './features/guild/hall/membership';
import { mailbox } from './features/social/mail';
import { fightOut, lineUp } from './fights';
import { isReplayable } from './fights/records';
import { NOBODY } from './forgetPlayer';
import { DAY } from './frame/days';
import type { Player } from './frame/Player';
import { Store } from './frame/Store';
import { record } from './owned/record';
import { advance } from './progress/advance';
import { veteran } from './progress/Progress';
import { haveLeft } from './progress/steps/guild';
import { MemoryStorage } from './store/MemoryStorage';
import { startServer } from './testing/startServer';
import { Visitor } from './testing/Visitor';

/** Two veterans, the second in the guild that the first one leads, and what their server has stored. */
async function twoFellows(...accounts: string[]) {
  const storage = new MemoryStorage();
  const server = startServer(world, new Store(storage));
  const players: Player[] = [];
  server.onNewPlayer = player => {
    advance(player, veteran);
    players.push(player);
  };
  const [own, other] = accounts.map(account => new Visitor(server, account));
  for (const visitor of [own, other]) await visitor.enter();
  const [player, fellow] = players;
  server.run(() => {
    haveLeft(fellow);
    joinGuild(fellow, ownGuild(player));
  });
  return { server, storage, own, other, player, fellow };
}

test('seven days after a deletion nothing that is stored names the account or the player', async () => {
  const { server, storage, own, other, player, fellow } = await twoFellows('灯下客', '赶路人');
  const name = server.run(() => record(player).name);
  const namesLeft = () =>
    [...storage.texts].map(entry => entry.join(' ')).filter(text => text.includes(name) || text.includes('灯下客'));
  server.run(() => {
    const wave = { own: lineUp(player, EFormationType.MAIN), enemy: lineUp(fellow, EFormationType.MAIN) };
    recordWin(player, seats(player)[0], fightOut(server, EFightType.TYPE_HEAVEN_EARTH, [wave]));
  });
  const say = (visitor: Visitor, chatType: EChatType, content: string, partnerId = 0) =>
    visitor.service(ChatService).ChatRequest({ chatType, content, partnerId });
  say(own, EChatType.CHAT_WORLD, '后会有期');
  say(own, EChatType.CHAT_USER, '后会有期', fellow.id);
  say(other, EChatType.CHAT_USER, '一路顺风', player.id);
  say(other, EChatType.CHAT_GUILD, `保重 @${name}`);
  say(other, EChatType.CHAT_GUILD, '今晚吃面');
  own.service(GuildService).SendGuildMailRequest({ title: '告辞', content: '钥匙在门后' });
  own.service(UserService).UnsubscribeRequest();
  for (const visitor of [own, other]) await visitor.hear();
  expect(namesLeft().length).toBeGreaterThan(5);

  server.calendar.moveAhead(7 * DAY);
  expect(server.player(player.id)).toBeUndefined();
  expect(namesLeft()).toEqual([]);
  server.run(() => {
    const stored = [...storage.texts.values()].join();
    expect(['后会有期', '一路顺风', '今晚吃面'].filter(words => stored.includes(words))).toEqual(['今晚吃面']);
    expect(mailbox(fellow).mails.find(({ title }) => title === '告辞')).toMatchObject({ name: NOBODY });
    expect(log(ownGuild(fellow)).entries.map(({ params }) => params)).toContain(NOBODY);
    const [win] = recordsOf(fellow, seats(fellow)[0].id);
    expect(win.playerInfo).toMatchObject({ name: NOBODY });
    expect(isReplayable(server, win.recordId)).toBe(true);
  });
});

test('who logs in after the end begins anew, and another account below the name stays', async () => {
  const { server, player, fellow } = await twoFellows('灯下客', '灯下客/乙');
  server.run(() => (record(player).zhuXiaoEndTime = server.now()));
  const comeBack = async (account: string) =>
    Object.fromEntries(await new Visitor(server, account).enter()).PlayerInfo.playerId;
  const newId = await comeBack('灯下客');
  expect(newId).not.toBe(player.id);
  expect([await comeBack('灯下客'), await comeBack('灯下客/乙')]).toEqual([newId, fellow.id]);
});
