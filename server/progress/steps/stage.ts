import { resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import { claimChests, earnedChests } from '#server/features/stage/chests';
import { clearStage } from '#server/features/stage/clearStage';
import { idleFor } from '#server/features/stage/idle';
import { earnStars } from '#server/features/stage/progress';
import { HOUR } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { record } from '#server/owned/record';
import { resourceAmount } from '#server/owned/resources';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

/** The stars of stage after stage: now and then some are left to be won. */
const STARS = [0b111, 0b111, 0b011, 0b111, 0b111, 0b001, 0b111];
const TIME_AWAY = 3 * HOUR;

/**
 * Gives the experience that is missing for a level. The world's pace is a level for each stage, and idling brings what
 * the stages' prizes leave short of that.
 */
function idleUpTo(player: Player, level: number): void {
  if (record(player).level >= level) return;
  const need = player.server.content.unitExpTpl.getExpInfo(level)?.playerExp() ?? 0;
  const number = Math.max(need - resourceAmount(player, EHeadResType.EXP), 0);
  gain(player, [resource(EHeadResType.EXP, number)]);
}

/** The last chest waits to be opened, and so does what some hours of idling have brought. */
export const stage: Step = (player, progress) => {
  if (progress.stage === 0) return;
  for (let id = 1; id <= progress.stage; id++) {
    clearStage(player, id);
    earnStars(player, id, STARS[(id - 1) % STARS.length]);
    idleUpTo(player, id + 1);
  }
  const chests = earnedChests(player).map(row => row.id());
  claimChests(player, chests.slice(0, -1));
  idleFor(player, TIME_AWAY);
};
