import { LeagueHegemonyStageStatusType as Status } from '#enums';
import { BuildType } from '#features/leagueWar/map/warMapFile';
import { halt, station } from './armies';
import { field, type Site } from './field';
import { standingsOf } from './messages';
import type { Army, Party } from './state';
import { linesToAll, lineToArmy, tellArmy, tellBuilding, tellMarch } from './tell';
import type { War } from './War';

export function handOver(war: War, site: Site, guildId: number): void {
  war.match.buildings[site.id] = { guildId, hp: site.hp };
}

/** Tells an army that its strike at the building is over, however it went. */
export function tellStrikeEnd(war: War, army: Army): void {
  const { hp, guildId } = war.building(army.at);
  lineToArmy(war, army)?.LeagueHegemonyStageAttackBuildResult({ pointId: army.at, hp, leagueId: guildId });
}

/** Takes an army off the field for good. A fight that it was in ends without a winner. */
function disband(war: War, army: Army, campId: number): void {
  const { fight, status } = army;
  const opponent = fight && war.army(fight.opponentId);
  if (opponent) {
    station(war, opponent);
    tellArmy(war, opponent);
  } else if (fight) tellStrikeEnd(war, army);
  halt(army, Status.WATCH, campId);
  if (status === Status.MOVING) tellMarch(war, army);
  tellArmy(war, army);
}

/** Its armies leave, and what it still held is free again. */
function knockOut(war: War, party: Party): void {
  party.outTime = war.now;
  const armies = war.match.armies.filter(({ guildId }) => guildId === party.guildId);
  const held = field().sites.filter(({ id }) => war.building(id).guildId === party.guildId);
  const changedIds = new Set([...held.map(({ id }) => id), ...armies.map(({ at }) => at)]);
  for (const site of held) handOver(war, site, 0);
  for (const army of armies) disband(war, army, party.campId);
  for (const id of changedIds) tellBuilding(war, id);
}

export function capture(war: War, army: Army, site: Site): void {
  const taker = war.partyOf(army);
  const loser = war.party(war.building(site.id).guildId);
  handOver(war, site, taker.guildId);
  army.deeds.captures++;
  army.deeds.score += site.score;
  if (site.buildType === BuildType.HALL) taker.hasTakenHall = true;
  if (loser?.campId === site.id) knockOut(war, loser);
  // The client takes the hit points and the garrison that go with the notice from the last refresh.
  tellBuilding(war, site.id);
  for (const line of linesToAll(war)) {
    line.LeagueHegemonyStageBuildNotice({
      ...standingsOf(war),
      pointId: site.id,
      playerId: army.id,
      leagueId: taker.guildId,
      serverId: taker.serverId,
      name: taker.name,
      oldLeagueId: loser?.guildId,
      oldName: loser?.name,
    });
  }
}
