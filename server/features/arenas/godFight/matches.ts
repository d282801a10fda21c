import { BRACKET_MATCHES, GroupType, slotsOfMatch } from '#features/arenas/godFight/rules';
import type { InRealm } from '#server/frame/state';
import { runningCup, seasonKey } from './cup';
import { feedersOf, type Pool, seatsOf } from './pools';

export interface Pairing {
  readonly index: number;
  readonly id1: number;
  readonly id2: number;
}

export interface Match extends Pairing {
  readonly round: number;
  readonly winId: number;
  /** By fight: whether the first side has won it. */
  readonly fights: readonly boolean[];
  /** By fight, once somebody has looked at it; empty where a team was missing. */
  recordIds?: string[];
}

/** The seats that meet in each match of a group. */
// biome-ignore format: pairs read better in one line
const GROUP_MATCHES = [[0, 1], [2, 3], [2, 0], [3, 1], [3, 0], [1, 2]];

const BRACKET_ROUNDS = [[0, 1, 2, 3], [4, 5], [6]];

/** The indexes of the matches that each pool fights in a round. */
export const indexesOf = (round: number): number[] =>
  round === 0 ? [...GROUP_MATCHES.keys()] : BRACKET_ROUNDS[(round - 1) % BRACKET_ROUNDS.length];

/** All that a pool has fought, in the order of their indexes; also what nobody may know yet. */
export const foughtMatches = (home: InRealm, { type, crossId, groupId }: Pool): Match[] =>
  home.server.store.borrow(seasonKey(home, 'matches', crossId, type, groupId), (): Match[] => []);

/** Those whose results are out. */
export function matchesOf(home: InRealm, pool: Pool): Match[] {
  const settled = runningCup(home)?.settled ?? 0;
  return settled > 0 ? foughtMatches(home, pool).filter(({ round }) => round < settled) : [];
}

export const playsIn = ({ id1, id2 }: Pairing, playerId: number): boolean => id1 === playerId || id2 === playerId;

export const loserOf = ({ id1, id2, winId }: Match): number => (winId === id1 ? id2 : id1);

export const matchesWon = (matches: readonly Match[], playerId: number): number =>
  matches.filter(({ winId }) => winId === playerId).length;

const fightsWon = (matches: readonly Match[], playerId: number): number =>
  matches
    .filter(match => playsIn(match, playerId))
    .flatMap(({ fights, id1 }) => fights.filter(isFirstWin => isFirstWin === (id1 === playerId))).length;

/** Most matches won, then most fights, then the earlier seat. 0 without matches. */
export function bestOfGroup(matches: readonly Match[]): number {
  const seats = [...new Set(matches.flatMap(({ id1, id2 }) => [id1, id2]))];
  const byResults = (a: number, b: number) =>
    matchesWon(matches, b) - matchesWon(matches, a) || fightsWon(matches, b) - fightsWon(matches, a);
  return seats.sort(byResults)[0] ?? 0;
}

/** 0 until it is known. */
export function winnerOf(home: InRealm, pool: Pool): number {
  const matches = matchesOf(home, pool);
  return pool.type === GroupType.TEAMMATCH ? bestOfGroup(matches) : (matches[BRACKET_MATCHES - 1]?.winId ?? 0);
}

/** In the order of their seats. A bracket has nobody until the stage before it is over. */
export function playersOf(home: InRealm, pool: Pool): number[] {
  if (pool.type === GroupType.TEAMMATCH) return seatsOf(home, pool);
  return feedersOf(pool).flatMap(feeder => winnerOf(home, feeder) || []);
}

/** A bracket's slots, as far as they are filled. */
export const slotsOf = (home: InRealm, pool: Pool): number[] => [
  ...playersOf(home, pool),
  ...matchesOf(home, pool).map(({ winId }) => winId),
];

/** Who meets in a round of the pool's stage; nobody while the round before it is open. */
export function pairingsOf(home: InRealm, pool: Pool, round: number): Pairing[] {
  const isGroup = pool.type === GroupType.TEAMMATCH;
  const places = isGroup ? seatsOf(home, pool) : slotsOf(home, pool);
  return indexesOf(round).flatMap(index => {
    const [id1, id2] = (isGroup ? GROUP_MATCHES[index] : slotsOfMatch(index)).map(place => places[place]);
    return id1 && id2 ? { index, id1, id2 } : [];
  });
}
