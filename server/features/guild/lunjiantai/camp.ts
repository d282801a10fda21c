import type { LjtRecordSide } from '#protocol/fight';
import type { PlayerCard } from '#protocol/records';
import type { Draft } from '#protocol/wire';
import { dropRecord, type Side } from '#server/fights';
import { guildState } from '#server/frame/state';
import type { Guild } from '../hall/guilds';
import type { Score } from '../rivalry/scores';
import { roundOf } from './round';

/** Who holds a position, with the line-up that defends it. */
export interface Post {
  readonly card: PlayerCard;
  readonly side: Side;
  /** By slot; 0 for an empty one. */
  readonly fullHps: readonly number[];
}

export interface Attack {
  readonly time: number;
  readonly attPos: number;
  readonly defPos: number;
  readonly attacker: Draft<LjtRecordSide>;
  readonly defender: Draft<LjtRecordSide>;
  readonly attWin: boolean;
  readonly ljtScore: number;
  readonly recordId: string;
}

const emptyCamp = () => ({
  round: 0,
  /** A person has had a look in this round, so its fights are real. */
  isWatched: false,
  isFrozen: false,
  playedUntil: 0,
  /** Of persons; computer-run members are always in. */
  enrolledIds: [] as number[],
  /** Shares of health by position and slot, from the battle's beginning on. */
  health: [] as number[][],
  /** The highest first. */
  scores: [] as Score[],
});

const camp = guildState('swordCamp', emptyCamp);
// Posts and attacks are large, so they are stored apart, and read only for players who look at the field.
const defence = guildState('swordPosts', () => ({ posts: [] as Post[] }));
const offence = guildState('swordAttacks', () => ({ attacks: [] as Attack[] }));

export function dropAttacks(guild: Guild): void {
  for (const { recordId } of offence(guild).attacks.splice(0)) dropRecord(guild.server, recordId);
}

/** A guild's part in this round. */
export function campOf(guild: Guild) {
  const state = camp(guild);
  const round = roundOf(guild).number;
  if (state.round >= round) return state;
  if (state.isFrozen) {
    dropAttacks(guild);
    defence(guild).posts = [];
  }
  return Object.assign(state, emptyCamp(), { round });
}

/** By position; none before the battle. */
export const frozenPosts = (guild: Guild): Post[] => (campOf(guild).isFrozen ? defence(guild).posts : []);

export function freezePosts(guild: Guild, posts: Post[], health: number[][]): void {
  Object.assign(campOf(guild), { isFrozen: true, health });
  defence(guild).posts = posts;
}

/** Those that the guild's members have made, the earliest first. */
export const attacksOf = (guild: Guild): Attack[] => (campOf(guild).isFrozen ? offence(guild).attacks : []);

export const totalOf = (guild: Guild): number => campOf(guild).scores.reduce((sum, { total }) => sum + total, 0);

export const isStanding = (health: readonly number[] | undefined): boolean => health?.some(share => share > 0) ?? false;
