import { BattleConfig } from '#battle/sim/BattleConfig';
import { EFightType, ErrorCode } from '#enums';
import type { FightRecordEntry } from '#protocol/fight';
import { dropRecord, formationOf, keep, listRecords } from '#server/fights';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { fightNextWave, isOver, type Run, running, sidesOf } from './Run';
import { progressIn } from './tiers';

/** The waves of the last fast fight, the latest first. */
const passedOver = playerState('exerciseLandRecords', () => ({
  records: [] as Pick<FightRecordEntry, 'recordId' | 'win' | 'rolelist'>[],
}));

listRecords(EFightType.GUILD_FAIRYLAND, passedOver);

export function dropFastFight(player: Player): void {
  for (const { recordId } of passedOver(player).records.splice(0)) dropRecord(player.server, recordId);
}

/** Fights half as many waves as the tier's best run has won, and leaves the run waiting. A loss ends it. */
export function fightFast(player: Player, run: Run): void {
  const { server } = player;
  const best = progressIn(player, run.layer);
  allow(best >= server.content.constantTpl.getConstantValue('exercise.land.fastfight.num'), ErrorCode.ERROR_PARAMETER);
  while (run.wave < Math.floor(best / 2) && !isOver(run)) {
    const outcome = fightNextWave(player, run);
    const { own, enemy } = sidesOf(player, run);
    const rolelist = [...formationOf(own), ...formationOf(enemy, BattleConfig.EmeryRoleGridList[0])];
    passedOver(player).records.unshift({ recordId: keep(server, outcome), win: outcome.isWin, rolelist });
  }
  // The list of its waves tells of the loss, so no result has to wait.
  if (isOver(run)) running(player).run = null;
}
