import { EFightType } from '#enums';
import { triesADay } from '#features/guild/kunLun/rules';
import { fightOut, formationOf } from '#server/fights';
import { teamsOfComputerRun } from '#server/people/sides';
import type { Guild } from '../hall/guilds';
import { takeDueTurns } from '../rivalry/turnout';
import { bossSideOf, countFight, OPEN_TIME, roundOf } from './round';

/** Has the computer-run members take the tries whose time has come. */
export function catchUp(guild: Guild): void {
  const { server } = guild;
  const round = roundOf(guild);
  const end = round.endTime;
  if (round.playedUntil >= end) return;
  const occasion = { name: 'kunLun', begin: end - OPEN_TIME, end, tries: triesADay(server.content) };
  for (const { member } of takeDueTurns(guild, occasion, round)) {
    const own = teamsOfComputerRun(member).at(0);
    if (!own) continue;
    countFight(guild, member, formationOf(own), fightOut(server, EFightType.KLZD, [{ own, enemy: bossSideOf(guild) }]));
  }
}
