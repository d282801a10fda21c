import { SLOTS } from '#battle/rules/enemies';
import { EOutlineType } from '#enums';
import type { Candidate } from './Candidate';

/** By slot; the first three are the front. */
export type Team = readonly Candidate[];

/** The number of roles of one camp that brings the first camp bonus. */
const SAME_CAMP = 3;

const isWall = ({ outline }: Candidate) => outline === EOutlineType.DEFENSE;
const isHealer = ({ outline }: Candidate) => outline === EOutlineType.CURE;
const isStriker = (role: Candidate) => !isWall(role) && !isHealer(role);

/** Who stands in front beside the wall: the lower, the sooner. */
const shyness = ({ outline }: Candidate) => (outline === EOutlineType.ATTACK ? 0 : 1);

/** The camp of the best liked role that still has strikers enough for a bonus. */
function campFor(free: readonly Candidate[]) {
  const strikers = free.filter(isStriker);
  return strikers.find(({ camp }) => strikers.filter(other => other.camp === camp).length >= SAME_CAMP)?.camp;
}

function chooseTeam(free: readonly Candidate[]): Team {
  const camp = campFor(free);
  const isOfCamp = (role: Candidate) => role.camp === camp;
  const best = (fits: (role: Candidate) => boolean) => free.filter(fits).slice(0, 1);
  const [wall, healer] = [best(isWall), best(isHealer)];
  const missing = SAME_CAMP - [...wall, ...healer].filter(isOfCamp).length;
  const strikers = free.filter(isStriker);
  const chosen = new Set([...strikers.filter(isOfCamp).slice(0, missing), ...strikers]);
  const others = [...chosen].slice(0, SLOTS - wall.length - healer.length).sort((a, b) => shyness(a) - shyness(b));
  return [...others.slice(0, 1), ...wall, ...others.slice(1, 3), ...healer, ...others.slice(3)];
}

/**
 * Teams without a role twice, from roles in the order of somebody's liking. Each has a wall in the middle of the front,
 * a healer behind it, and a camp bonus.
 */
export function chooseTeams(liked: readonly Candidate[], count: number): Team[] {
  if (count === 0) return [];
  const team = chooseTeam(liked);
  const rest = liked.filter(role => !team.includes(role));
  return [team, ...chooseTeams(rest, count - 1)];
}
