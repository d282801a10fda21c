import { ErrorCode } from '#enums';
import { mostFriends } from '#features/social/friend/rules';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { areFriends, circle, hasBlocked, strikeOff } from './circle';

const MOST_APPLICANTS = 50;
const MOST_BLOCKED = 50;

const isFull = (player: Player) => circle(player).friendIds.length >= mostFriends(player.server.content);

/** Why two cannot become friends, as the first of them is told; OK if they can. */
export function whyNoFriends(player: Player, other: Player): ErrorCode {
  if (areFriends(player, other)) return ErrorCode.ALREADY_FRIENDS;
  if (hasBlocked(player, other)) return ErrorCode.OTHER_IS_BLOCKED;
  if (hasBlocked(other, player)) return ErrorCode.BLOCKED_BY_OTHER;
  if (isFull(player)) return ErrorCode.FRIENDS_FULL;
  return isFull(other) ? ErrorCode.OTHERS_FRIENDS_FULL : ErrorCode.OK;
}

export function whyNoApplication(player: Player, other: Player): ErrorCode {
  if (circle(player).appliedIds.includes(other.id)) return ErrorCode.FRIEND_ALREADY_APPLIED;
  if (circle(other).applicantIds.length >= MOST_APPLICANTS) return ErrorCode.OTHERS_FRIENDS_FULL;
  return whyNoFriends(player, other);
}

/** Two who have applied to each other are friends at once. */
export function apply(player: Player, other: Player): void {
  const code = whyNoApplication(player, other);
  allow(code === ErrorCode.OK, code);
  if (circle(player).applicantIds.includes(other.id)) {
    befriend(player, other);
    return;
  }
  circle(player).appliedIds.push(other.id);
  circle(other).applicantIds.push(player.id);
}

export function dropApplication(applicant: Player, other: Player): void {
  strikeOff(applicant, 'appliedIds', other);
  strikeOff(other, 'applicantIds', applicant);
}

export function befriend(player: Player, other: Player): void {
  const code = whyNoFriends(player, other);
  allow(code === ErrorCode.OK, code);
  part(player, other);
  circle(player).friendIds.push(other.id);
  circle(other).friendIds.push(player.id);
}

/** Ends a friendship, and applications either way. */
export function part(player: Player, other: Player): void {
  dropApplication(player, other);
  dropApplication(other, player);
  strikeOff(player, 'friendIds', other);
  strikeOff(other, 'friendIds', player);
}

export function block(player: Player, other: Player): void {
  allow(!hasBlocked(player, other), ErrorCode.OTHER_IS_BLOCKED);
  allow(circle(player).blockedIds.length < MOST_BLOCKED, ErrorCode.BLACK_LIST_FULL);
  part(player, other);
  circle(player).blockedIds.push(other.id);
}
