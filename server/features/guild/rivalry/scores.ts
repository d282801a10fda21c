import type { RoleCard } from '#protocol/records';
import type { Player } from '#server/frame/Player';
import type { Guild } from '../hall/guilds';

/** What one fight has done, and with whom. */
export interface Blow {
  readonly hurt: number;
  readonly roles: readonly RoleCard[];
}

/** A member's damage to a boss, or his points on the sword platform. A mode stores a list of them, the highest first. */
export interface Score<Best extends Blow = Blow> {
  readonly playerId: number;
  total: number;
  best: Best;
}

/** Adds a fight to a member's score. Returns the weaker of it and his best one so far, which is forgotten. */
export function addBlow<Best extends Blow>(
  scores: Score<Best>[],
  { id }: Pick<Player, 'id'>,
  blow: Best,
): Best | undefined {
  const score = scores.find(({ playerId }) => playerId === id);
  const before = score?.best;
  if (score) {
    score.total += blow.hurt;
    if (blow.hurt > score.best.hurt) score.best = blow;
  } else scores.push({ playerId: id, total: blow.hurt, best: blow });
  scores.sort((a, b) => b.total - a.total);
  return before && before.hurt >= blow.hurt ? blow : before;
}

/** The scores with their places, from 1. A deleted player has none. */
export function ranked<Best extends Blow>({ server }: Guild, scores: readonly Score<Best>[]) {
  return scores
    .flatMap(({ playerId, total, best }) => {
      const member = server.player(playerId);
      return member ? { member, total, best } : [];
    })
    .map((score, index) => ({ ...score, rank: index + 1 }));
}
