import { FULL_HEALTH } from '#battle/rules/wounds';
import { worthOf } from '#features/guild/lunjiantai/rules';
import { keep, type Outcome, type Side, wounded } from '#server/fights';
import type { Guild } from '../hall/guilds';
import { addBlow } from '../rivalry/scores';
import { attacksOf, campOf, frozenPosts, isStanding } from './camp';

/** Who attacks whom, and with what. */
export interface Assault {
  readonly attPos: number;
  readonly defPos: number;
  readonly own: Side;
}

/** The holder of a position, with his wounds. */
export function defenderAt(guild: Guild, pos: number): Side {
  const health = campOf(guild).health[pos];
  const { side } = frozenPosts(guild)[pos];
  return wounded(side, (_, slot) => (health[slot] < FULL_HEALTH ? { health: health[slot], anger: 0 } : null));
}

/** Wounds only deepen: healing does not last, and what others have done during the fight is not earned again. */
function wound(guild: Guild, pos: number, outcome: Outcome): number {
  const { health } = campOf(guild);
  const { fullHps } = frozenPosts(guild)[pos];
  const before = health[pos];
  const after = before.map((share, slot) => Math.min(share, outcome.waves[0].enemy[slot]?.health ?? 0));
  health[pos] = after;

  const hpOf = (shares: readonly number[]) => shares.reduce((sum, share, slot) => sum + share * fullHps[slot], 0);
  const full = hpOf(before.map(() => FULL_HEALTH));
  if (!isStanding(before)) return 0;
  const worth = worthOf(guild.server.content, pos);
  const forWounds = Math.round((worth.hpScore() * (hpOf(before) - hpOf(after))) / full);
  return forWounds + (isStanding(after) ? 0 : worth.killScore());
}

const recordSide = ({ guildId }: Guild, { owner, slots }: Side) => ({
  guildId,
  info: owner,
  roles: slots
    .filter(role => role !== null)
    .map(({ roleId, level, quality, power }) => ({ roleId, level, quality, power })),
});

/** Counts a fight for the attacker's guild and keeps it to be replayed. Answers its score. */
export function countAssault(guild: Guild, opponent: Guild, assault: Assault, outcome: Outcome, time: number): number {
  const { attPos, defPos, own } = assault;
  const ljtScore = wound(opponent, defPos, outcome);
  const attacker = recordSide(guild, own);
  const defender = recordSide(opponent, frozenPosts(opponent)[defPos].side);
  const recordId = keep(guild.server, outcome, { score: ljtScore });
  attacksOf(guild).push({ time, attPos, defPos, attacker, defender, attWin: outcome.isWin, ljtScore, recordId });
  const { playerId } = frozenPosts(guild)[attPos].card;
  addBlow(campOf(guild).scores, { id: playerId }, { hurt: ljtScore, roles: attacker.roles });
  return ljtScore;
}
