import type { GuildBriefInfo, GuildMemberInfo } from '#protocol/guild';

/** A step of rank weighs as much as this many milliseconds away: nearly four months. */
const RANK_WEIGHT = 1e10;

type Listed = Pick<GuildMemberInfo, 'competence' | 'logoutTime' | 'power'>;

/** By rank, then who was here last, then the stronger. */
export function inDisplayOrder<Member extends Listed>(members: readonly Member[], now: number): Member[] {
  const keyOf = ({ competence, logoutTime }: Listed) => competence * RANK_WEIGHT + (logoutTime ? now - logoutTime : 0);
  return members.toSorted((a, b) => keyOf(a) - keyOf(b) || b.power - a.power);
}

/** A guild without a rank is compared by its power. */
export const inRankOrder = <Entry extends Pick<GuildBriefInfo, 'rank' | 'power'>>(guilds: readonly Entry[]): Entry[] =>
  guilds.toSorted((a, b) => (a.rank === 0 || b.rank === 0 ? b.power - a.power : a.rank - b.rank));
