import { setImmediate } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { world } from '#content/world';
import { ErrorCode, HEGEMONY_STATUS2 as Phase } from '#enums';
import { guildNamed } from '#features/guild/hall/stagings';
import { charter, findGuild, ownGuild } from '#server/features/guild/hall/guilds';
import { foundGuild } from '#server/features/guild/hall/identity';
import { joinGuild, unattached } from '#server/features/guild/hall/membership';
import { roundOf as bossRoundOf } from '#server/features/guild/kunLun/round';
import { mailbox } from '#server/features/social/mail';
import { Content } from '#server/frame/Content';
import { DAY } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { startServer } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { seasonInfoOf } from './infos';
import { register } from './registration';
import { dateOf, roundOf, standingAt } from './timetable';
import { zonesOf } from './zones';

const content = new Content(world);

test.each([
  ['2024-02-06T18:59', Phase.REGISTERING, 20240206],
  ['2024-02-06T19:00', Phase.WAITING_OPEN, 20240206],
  ['2024-02-06T19:58', Phase.OPENING, 20240206],
  ['2024-02-06T21:00', Phase.NOT_BEGIN, 20240213],
  ['2024-02-07T00:00', Phase.REGISTERING, 20240213],
  ['2024-02-27T21:00', Phase.NOT_BEGIN, 20240228],
  ['2025-02-28T21:00', Phase.END, 20250228],
  ['2025-03-01T00:00', Phase.REGISTERING, 20250306],
  ['2024-12-29T00:00', Phase.REGISTERING, 20250106],
])('at %s the phase is %i, and the match is that of %i', (time, expected, day) => {
  const { phase, round } = standingAt(content, new Date(time).getTime());
  expect([phase, dateOf(round.month, round.index)]).toEqual([expected, day]);
});

test('a machine that begins in January 1970 has a season', () => {
  const server = startServer(world);
  expect(server.run(() => zonesOf(server, roundOf(content, 0, 0)))).toHaveLength(1);
});

/** One that just meets the conditions. */
function leadGuild(player: Player): void {
  const guild = foundGuild(player, {
    name: `试剑${player.id % 100}`,
    bannerId: '1_1_1_1',
    declaration: '',
    league: false,
  });
  charter(guild).boom = 2000;
  for (const fellow of unattached(player).slice(0, 4)) joinGuild(fellow, guild);
}

async function gather(count: number) {
  const server = startServer(world);
  const players: Player[] = [];
  server.onNewPlayer = player => players.push(player);
  while (players.length < count) await new Visitor(server, `visitor${players.length}`).enter();
  return { server, players };
}

test('a guild that made up the number keeps its place once a person has joined it', async () => {
  const { server, players } = await gather(6);
  const [joiner, first, ...others] = players;
  server.run(() => {
    for (const leader of [first, ...others]) leadGuild(leader);
    register(first);
    const field = seasonInfoOf(first).weekContestList![0].rankInfo!;
    const filler = field.findLast(({ serverId }) => serverId === joiner.realm.id)!;
    joinGuild(joiner, findGuild(server, filler.leagueId!)!);
    for (const leader of others) register(leader);
  });
  expect(server.run(() => players.map(player => seasonInfoOf(player).zoneId))).toEqual([1, 1, 1, 1, 1, 2]);
});

test('guilds that register meet each other, a sixth opens another zone, and a plain member may not', async () => {
  const { server, players } = await gather(7);
  const [member, ...leaders] = players;
  server.run(() => {
    for (const leader of leaders) leadGuild(leader);
    joinGuild(member, ownGuild(leaders[0]));
  });
  const noRight = expect.objectContaining({ code: ErrorCode.GUILD_NO_RIGHT });
  expect(() => server.run(() => register(member))).toThrow(noRight);

  for (const leader of leaders) server.run(() => register(leader));
  const infos = server.run(() => leaders.map(seasonInfoOf));
  const [first, second] = [infos[0], infos[5]].map(info => info.weekContestList![0].rankInfo!.map(one => one.leagueId));
  expect(infos.map(({ zoneId }) => zoneId)).toEqual([1, 1, 1, 1, 1, 2]);
  expect(first).toEqual(server.run(() => leaders.slice(0, 5).map(leader => ownGuild(leader).guildId)));
  expect(new Set([...first, ...second]).size).toBe(10);
});

test('who comes back weeks after the match finds its prize in the mail', async () => {
  const { server, players } = await gather(1);
  const [player] = players;
  server.run(() => {
    leadGuild(player);
    register(player);
  });
  server.cutConnections();
  await setImmediate();
  server.calendar.moveAhead(22 * DAY);
  await new Visitor(server, 'visitor0').enter();
  const prizes = server.run(() => mailbox(player).mails.filter(({ title }) => title === '周赛宗门奖励'));
  expect(prizes).toEqual([expect.objectContaining({ items: expect.arrayContaining([expect.anything()]) })]);
});

test('small guilds under computer-run leaders can register every week, and still wake their bosses', async () => {
  const { server, players } = await gather(3);
  const guilds = server.run(() => ['闲云观', '铁关老营', '纸鸢社'].map(name => guildNamed(players[0], name)));
  server.run(() => {
    for (const [index, player] of players.entries()) joinGuild(player, guilds[index]);
  });
  const registersNow = (player: Player): boolean => {
    try {
      server.run(() => register(player));
      return true;
    } catch {
      return false;
    }
  };
  const weeks = players.map(() => 0);
  // On each evening of June, up to the last weekly match.
  for (let day = 1; day < 27; day++) {
    server.calendar.moveAhead(DAY);
    for (const [index, player] of players.entries()) weeks[index] += Number(registersNow(player));
  }
  expect(weeks).toEqual([4, 4, 4]);
  expect(guilds.filter(guild => bossRoundOf(guild).bossId === 0)).toEqual([]);
});
