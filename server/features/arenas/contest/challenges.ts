import { resource } from '#core/text/rewards';
import { ErrorCode } from '#enums';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { dailyState } from '#server/frame/state';
import { amountOf, pay } from '#server/owned/things';

/** By the row of the recoverable resources. */
const freeTaken = dailyState('freeChallenges', (): { [rowId: number]: number | undefined } => ({}));

/** Challenges that were paid with a ticket do not count. */
export const freeChallengesTaken = (player: Player, rowId: number): number => freeTaken(player)[rowId] ?? 0;

/** The day's free challenges go first, then the row's tickets. */
export function payChallenge(player: Player, rowId: number): void {
  const row = player.server.content.recoverResourceTpl.getTplById(rowId);
  allow(row !== null, ErrorCode.ERROR_CONFIG);
  const taken = freeChallengesTaken(player, rowId);
  if (taken < row.init()) {
    freeTaken(player)[rowId] = taken + 1;
    return;
  }
  const ticket = resource(row.resourceType(), 1);
  allow(amountOf(player, ticket) > 0, ErrorCode.ARENA_NO_CHALLENGES);
  pay(player, [ticket]);
}
