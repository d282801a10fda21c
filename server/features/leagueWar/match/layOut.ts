import { SECOND } from '#core/time/units';
import { BuildType } from '#features/leagueWar/map/warMapFile';
import { findGuild, membersOf } from '#server/features/guild/hall/guilds';
import { absence } from '#server/people/cards';
import { personOf } from '#server/people/computerRun';
import { enlist } from './armies';
import { handOver } from './captures';
import { field } from './field';
import type { Party } from './state';
import type { War } from './War';

/** Maximum number of computer-run members who come for a guild, the keenest first. */
const MOST_ARMIES = 12;
/** Seconds after the start by which the least keen of them has turned up. */
const LATEST = 120;

function muster(war: War, party: Party): void {
  const guild = findGuild(war.server, party.guildId);
  const members = (guild ? membersOf(guild) : []).filter(one => one.isComputerRun && absence(one).since === 0);
  for (const member of members.sort((a, b) => personOf(b).zeal - personOf(a).zeal).slice(0, MOST_ARMIES)) {
    const delay = Math.round((1 - personOf(member).zeal) * war.dice('delay', member.id).between(0, LATEST));
    enlist(war, member, party).until = war.match.startTime + delay * SECOND;
  }
}

/** Draws the corners, and brings the computer-run armies. */
export function layOut(war: War): void {
  const { sites } = field();
  for (const site of sites) handOver(war, site, 0);
  const camps = war.dice('corners').shuffled(sites.filter(({ buildType }) => buildType === BuildType.MAIN));
  for (const [index, party] of war.match.parties.entries()) {
    party.campId = camps[index].id;
    handOver(war, camps[index], party.guildId);
    muster(war, party);
  }
}
