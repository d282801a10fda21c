import { activityNeeded } from '#features/guild/lunjiantai/rules';
import { type Season, Seasons } from '#server/calendar/Seasons';
import { guildState, type InRealm, realmState } from '#server/frame/state';
import { Dice } from '#server/people/Dice';
import { swordActivity } from '../hall/activity';
import { charter, findGuild, type Guild, guildsOf, leaderOf } from '../hall/guilds';
import {
  duelIn,
  guildsLike,
  hasPerson,
  opponentIdIn,
  opponentIn,
  type Pair,
  pairGuilds,
  pairLatecomer,
} from '../rivalry/pairing';

export type Phase = 'enrolment' | 'battle' | 'ended';

export const rounds = new Seasons<Phase>({ days: 3, phases: { enrolment: [1], battle: [2], ended: [3] } });

/** The running round. There always is one, since rounds begin with the realm and go on for ever. */
export const roundOf = (home: InRealm): Season<Phase> => rounds.current(home)!;

const PAST_POINTS_A_LEVEL = 100;
/** Members that a guild without a person needs to take part. */
const REGULARS = 6;

/** The grade points. A guild that the realm began with has fought before. */
export const honour = guildState('swordHonour', guild => {
  const own = findGuild(guild.server, guild.guildId);
  return { points: own && leaderOf(own).isComputerRun ? PAST_POINTS_A_LEVEL * charter(own).level : 0 };
});

function isAdmitted(guild: Guild): boolean {
  if (!hasPerson(guild)) return charter(guild).members.length >= REGULARS;
  return swordActivity(guild) >= activityNeeded(guild.server.content);
}

const pairing = realmState('swordPairs', () => ({ round: 0, pairs: [] as Pair[] }));

/** Of this round. A realm that gets its guilds in the middle of one has them paired by the first who asks. */
export function pairsOf(home: InRealm): Pair[] {
  const { number, phase } = roundOf(home);
  const state = pairing(home);
  if (state.round >= number) return state.pairs;
  const guilds = guildsOf(home);
  if (phase === 'ended' || guilds.length === 0) return [];
  const dice = new Dice(home.server.seed, 'swordPlatform', home.realm.id, number);
  state.round = number;
  state.pairs = pairGuilds(guilds.filter(isAdmitted), dice, guild => honour(guild).points);
  return state.pairs;
}

export const takesPart = (guild: Guild): boolean => pairsOf(guild).some(pair => pair.includes(guild.guildId));

/** A guild that becomes active enough during the enrolment meets the one left over, or one that would have rested. */
export function admitLate(guild: Guild): void {
  if (roundOf(guild).phase !== 'enrolment' || takesPart(guild) || !isAdmitted(guild)) return;
  const pairs = pairsOf(guild);
  pairLatecomer(pairs, guild);
  if (opponentIdIn(pairs, guild) !== undefined) return;
  const resting = guildsOf(guild).filter(other => !takesPart(other) && !hasPerson(other));
  for (const other of guildsLike(guild, resting, 1)) pairLatecomer(pairs, other);
}

export const opponentOf = (guild: Guild): Guild | undefined => opponentIn(pairsOf(guild), guild);

export const duelOf = (guild: Guild): Guild[] => duelIn(pairsOf(guild), guild);

/** All of this round, but for guilds that have ended since. */
export const duelsOf = (home: InRealm): Guild[][] =>
  pairsOf(home)
    .map(pair => pair.flatMap(id => findGuild(home.server, id ?? 0) ?? []))
    .filter(duel => duel.length > 0);
