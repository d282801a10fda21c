import { realmAlarm } from '#server/calendar/moments';
import { charter, type Guild } from '#server/features/guild/hall/guilds';
import { MINUTE } from '#server/frame/days';
import type { InRealm } from '#server/frame/state';
import { endMatch } from './ending';
import { nextEventTime, playUntil } from './events';
import { findMatch, latestMatch, type Match, matchPath, type Party } from './state';
import { War } from './War';

/** A match that nobody looks at is played in steps of this length. */
const STRIDE = MINUTE;

export const warGoesOn = realmAlarm('warGoesOn', ({ server }, matchId) => {
  const war = War.find(server, matchId);
  if (!war || war.match.isOver) return;
  playUntil(war, server.now());
  if (war.isDecided) endMatch(war);
  else setAlarm(war);
});

function nextLook(war: War): number {
  if (war.isDecided) return war.now;
  if (!war.isLaidOut) return war.endTime;
  // All that is overdue is played in one go.
  const due = war.watchers.length > 0 ? Math.max(nextEventTime(war), war.server.calendar.clockTime) : Infinity;
  return Math.min(due, war.now + STRIDE, war.endTime);
}

/** After whatever may have brought an event nearer. */
export function setAlarm(war: War): void {
  warGoesOn.set(war, nextLook(war), war.match.id);
}

function partyOf(guild: Guild): Party {
  const { name, bannerId } = charter(guild);
  return {
    guildId: guild.guildId,
    serverId: guild.realm.id,
    name,
    bannerId,
    campId: 0,
    outTime: 0,
    hasTakenHall: false,
  };
}

function moveOn(guild: Guild, matchId: number): void {
  const latest = latestMatch(guild);
  if (findMatch(guild.server, latest.id)?.isOver) guild.server.store.delete(matchPath(latest.id));
  latest.id = matchId;
}

/** Opens the map to the members of up to five guilds, and gives the match's id. Features hear its end in `onWarEnded`. */
export function openMatch(
  home: InRealm,
  { guilds, startTime }: { guilds: readonly Guild[]; startTime: number },
): number {
  const { server, realm } = home;
  const id = ++server.store.get('war/matchCount', () => ({ last: 0 })).last;
  const match: Match = {
    id,
    realmId: realm.id,
    startTime,
    reached: Math.min(server.now(), startTime - 1),
    isOver: false,
    parties: guilds.map(partyOf),
    buildings: {},
    armies: [],
    watcherIds: [],
  };
  server.store.get(matchPath(id), () => match);
  for (const guild of guilds) moveOn(guild, id);
  setAlarm(new War(server, match));
  return id;
}
