import { SECOND } from '#core/time/units';
import { EFormationType, LeagueHegemonyStageStatusType as Status } from '#enums';
import { guildsOf, ownGuild } from '#server/features/guild/hall/guilds';
import { guildsLike } from '#server/features/guild/rivalry/pairing';
import { savedLineUp, saveLineUp } from '#server/features/roles/lineUps';
import type { Player } from '#server/frame/Player';
import { halt, station } from './armies';
import { handOver } from './captures';
import { openMatch, setAlarm } from './course';
import { field, type Site } from './field';
import { layOut } from './layOut';
import { joinMatch } from './serve';
import type { Army } from './state';
import { tellArmy, tellBuilding } from './tell';
import { War } from './War';

// All of these work inside `server.run`, such as in a test's `prepare`.

const RIVALS = 4;

interface Scene {
  /** Since the start; below 0 it is still to come. */
  readonly secondsIn?: number;
  readonly hasLineUp?: boolean;
  /** The computer-run armies stay where they are put, and do nothing. */
  readonly isCalm?: boolean;
}

/** Opens a match between the player's guild and four like it, with the player's army at its main building. */
export function putInMatch(player: Player, { secondsIn = 0, hasLineUp = true, isCalm = false }: Scene = {}): War {
  const guild = ownGuild(player);
  const others = guildsOf(player).filter(({ guildId }) => guildId !== guild.guildId);
  const guilds = [guild, ...guildsLike(guild, others, RIVALS)];
  openMatch(player, { guilds, startTime: player.server.now() - secondsIn * SECOND });
  const war = War.of(player)!;
  layOut(war);
  if (isCalm) for (const other of war.match.armies) halt(other, Status.WATCH);
  const army = joinMatch(war, player);
  if (hasLineUp) {
    saveLineUp(player, { ...savedLineUp(player, EFormationType.MAIN), type: EFormationType.SLG });
    station(war, army);
  }
  setAlarm(war);
  return war;
}

/** The nearest building of a kind, such as "farm", from the player's main building. */
export function siteNear(player: Player, res: string): Site {
  const war = War.of(player)!;
  const camp = field().site(war.partyOf(war.army(player.id)!).campId);
  const distance = (site: Site) => field().road(camp, site).path.length;
  const sites = field().sites.filter(site => site.res === res && site !== camp);
  return sites.sort((a, b) => distance(a) - distance(b))[0];
}

/** The armies of the other guilds, the weakest first. */
export function foesOf(player: Player): Army[] {
  const war = War.of(player)!;
  const foes = war.match.armies.filter(({ guildId }) => guildId !== war.army(player.id)!.guildId);
  return foes.sort((a, b) => a.card.power - b.card.power);
}

/** Puts an army at a building, where it waits. With `holds`, its guild gets the building. */
export function placeArmy(player: Player, armyId: number, site: Site, { holds = false } = {}): Army {
  const war = War.of(player)!;
  const army = war.army(armyId)!;
  const left = army.at;
  halt(army, Status.GARRISONING, site.id);
  if (holds) handOver(war, site, army.guildId);
  tellArmy(war, army);
  for (const siteId of [left, site.id]) tellBuilding(war, siteId);
  return army;
}
