import { EHeadResType } from '#enums';
import { clearStage } from '#server/features/stage/stage';
import type { Player } from '#server/frame/Player';
import { record } from '#server/owned/record';
import { resourceAmount } from '#server/owned/resources';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

/** The world's pace is a level for each stage: idling brings what the stages' prizes leave short of it. */
function idleUpTo(player: Player, level: number): void {
  if (record(player).level >= level) return;
  const need = player.server.content.unitExpTpl.getExpInfo(level)?.playerExp() ?? 0;
  const number = Math.max(need - resourceAmount(player, EHeadResType.EXP), 0);
  gain(player, [{ type: EHeadResType.EXP, itemId: 0, number }]);
}

export const stage: Step = (player, progress) => {
  for (let id = 1; id <= progress.stage; id++) {
    clearStage(player, id);
    idleUpTo(player, id + 1);
  }
};
