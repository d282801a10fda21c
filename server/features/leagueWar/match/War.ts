import type { tpl } from '#config/schema';
import { inMilliseconds } from '#core/time/units';
import { LeagueHegemonyStageStatusType as Status } from '#enums';
import { guildOf } from '#server/features/guild/hall/guilds';
import type { GameServer } from '#server/frame/GameServer';
import type { Player } from '#server/frame/Player';
import type { InRealm } from '#server/frame/state';
import { Dice } from '#server/people/Dice';
import type { Realm } from '#server/realms';
import { field } from './field';
import { type Army, type Building, findMatch, latestMatch, type Match, type Party } from './state';

/** Neither on the road, nor beaten, nor without a line-up. */
export const isStanding = ({ status }: Army): boolean => status === Status.GARRISONING || status === Status.BATTLE;

/** A match, and what can be asked of it. Like the state that it holds, it lasts for one request or moment. */
export class War implements InRealm {
  readonly realm: Realm;
  readonly rules: tpl.LeagueHegeStageTpl;

  constructor(
    readonly server: GameServer,
    readonly match: Match,
  ) {
    this.realm = server.realms.find(({ id }) => id === match.realmId)!;
    this.rules = server.content.leagueHegeStageTpl.getTpl()!;
  }

  static find(server: GameServer, matchId: number): War | undefined {
    const match = findMatch(server, matchId);
    return match && new War(server, match);
  }

  /** The latest of the player's guild, which may be over. */
  static of(player: Player): War | undefined {
    const guild = guildOf(player);
    return guild && War.find(player.server, latestMatch(guild).id);
  }

  /** The match's own time: while it catches up, that of the event. */
  get now(): number {
    return this.match.reached;
  }

  get safeEndTime(): number {
    return this.match.startTime + inMilliseconds(this.rules.safeTime());
  }

  get endTime(): number {
    return this.match.startTime + inMilliseconds(this.rules.battleTime());
  }

  get isLaidOut(): boolean {
    return this.match.parties.some(({ campId }) => campId !== 0);
  }

  get isDecided(): boolean {
    return this.now >= this.endTime || this.match.parties.filter(({ outTime }) => outTime === 0).length <= 1;
  }

  get watchers(): Player[] {
    const { watcherIds } = this.match;
    return watcherIds.length === 0 ? [] : this.server.playersHere.filter(({ id }) => watcherIds.includes(id));
  }

  army(playerId: number): Army | undefined {
    return this.match.armies.find(({ id }) => id === playerId);
  }

  party(guildId: number): Party | undefined {
    return this.match.parties.find(party => party.guildId === guildId);
  }

  partyOf(army: Army): Party {
    return this.party(army.guildId)!;
  }

  building(siteId: number): Building {
    return this.match.buildings[siteId];
  }

  standingAt(siteId: number): Army[] {
    return this.match.armies.filter(army => army.at === siteId && isStanding(army));
  }

  defendersOf(siteId: number): Army[] {
    return this.standingAt(siteId).filter(({ guildId }) => guildId === this.building(siteId).guildId);
  }

  /** The worth of all that it holds. */
  scoreOf({ guildId }: Party): number {
    const held = Object.entries(this.match.buildings).filter(([, building]) => building.guildId === guildId);
    return held.reduce((sum, [id]) => sum + field().site(Number(id)).score, 0);
  }

  /** By score, and those who are out by how long they lasted. */
  get rankedParties(): Party[] {
    return this.match.parties.toSorted((a, b) => this.scoreOf(b) - this.scoreOf(a) || b.outTime - a.outTime);
  }

  /** Those who have done something, the best first. */
  get rankedArmies(): Army[] {
    return this.match.armies.filter(({ deeds }) => deeds.score > 0).sort((a, b) => b.deeds.score - a.deeds.score);
  }

  /** Random numbers for an event of the match. They are the same however late the event is played. */
  dice(...about: readonly (string | number)[]): Dice {
    return new Dice(this.server.seed, 'war', this.match.id, this.now - this.match.startTime, ...about);
  }
}
