import { expect, test } from 'vitest';
import { EJoinType } from '#features/guild/hall/rules/limits';
import { HOUR } from '#server/frame/days';
import { absence, logoutTimeOf } from '#server/people/cards';
import { Dice } from '#server/people/Dice';
import { newcomer, play } from '#testing/play';
import { charter, guildsOf, membersOf, ownGuild, powerOfGuild } from '../hall/guilds';
import { guildsLike, opponentIdIn, opponentIn, pairGuilds } from './pairing';
import { addBlow, type Score } from './scores';
import { takeDueTurns, turnsOf } from './turnout';

test('every guild is paired once, and a person is never the one left over', async () => {
  const { player, server } = await play();
  server.run(() => {
    const [guilds, own] = [guildsOf(player), ownGuild(player)];
    const pairs = pairGuilds(guilds, new Dice('test'), guild => (guild.guildId === own.guildId ? 0 : 1));
    expect(pairs.flat().sort()).toEqual(guilds.map(({ guildId }) => guildId).sort());
    expect(pairs.filter(pair => pair.length === 1)).toHaveLength(1);
    expect(opponentIdIn(pairs, own)).toBeDefined();

    const gaps = guildsLike(own, guilds, guilds.length).map(one => Math.abs(powerOfGuild(one) - powerOfGuild(own)));
    expect([gaps.length, gaps]).toEqual([guilds.length - 1, gaps.toSorted((a, b) => a - b)]);
  });
});

test('in a month of evenings, whoever takes people in meets weaker guilds as well, but for the weakest', async () => {
  const { player, server } = await play({ as: newcomer });
  server.run(() => {
    const guilds = guildsOf(player);
    const evenings = Array.from({ length: 30 }, (_, evening) => pairGuilds(guilds, new Dice('test', evening)));
    const wins = guilds.map(guild => {
      const opponents = evenings.map(pairs => opponentIn(pairs, guild)!);
      return { guild, count: opponents.filter(one => powerOfGuild(one) < powerOfGuild(guild)).length };
    });
    const losers = wins.filter(({ guild, count }) => charter(guild).applyType !== EJoinType.CLOSED && count < 8);
    expect(losers.map(({ guild }) => charter(guild).name)).toEqual(['漏雨堂']);
  });
});

test('each turn comes once however often somebody looks, from who is there, and none for persons or the absent', async () => {
  const { player, server } = await play();
  const begin = server.run(() => server.now());
  const occasion = { name: 'test', begin: begin + 1, end: begin + 6 * HOUR, tries: 2 };
  const mark = { playedUntil: 0 };
  const absentee = server.run(() => membersOf(ownGuild(player))[1]);
  server.run(() => Object.assign(absence(absentee), { since: begin }));
  const all = server.run(() => turnsOf(ownGuild(player), occasion));
  const taken = [0, 2, 0, 5, 1].flatMap(hours => {
    server.calendar.moveAhead(hours * HOUR);
    const due = server.run(() => takeDueTurns(ownGuild(player), occasion, mark));
    expect(due.filter(({ member, time }) => logoutTimeOf(member) > 0 && logoutTimeOf(member) < time)).toEqual([]);
    return due;
  });
  expect(all.length).toBeGreaterThan(10);
  expect(taken.map(({ time }) => time)).toEqual(all.map(({ time }) => time));
  expect(all.filter(({ member }) => [player.id, absentee.id].includes(member.id))).toEqual([]);
});

test('blows add up, and each but the best is handed back once', async () => {
  const { player } = await play();
  const scores: Score[] = [{ playerId: -1, total: 10, best: { hurt: 10, roles: [] } }];
  const forgotten = [5, 9, 2].map(hurt => addBlow(scores, player, { hurt, roles: [] })?.hurt);
  expect(forgotten).toEqual([undefined, 5, 2]);
  expect(scores[0]).toMatchObject({ playerId: player.id, total: 16, best: { hurt: 9 } });
});
