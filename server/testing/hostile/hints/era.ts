import { eraStage } from '#content/stage/era/journey';
import { approach } from '#server/features/stage/era/approach';
import { carryOut } from '#server/features/stage/era/events';
import { finish } from '#server/features/stage/era/finish';
import { adventure, runOf, startRun } from '#server/features/stage/era/run';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

const stageId = eraStage(2);

/** Starts an adventure, and has the first enemy out of the way. */
function setOut(player: Player) {
  if (!adventure(player).run) {
    startRun(player, stageId);
    finish(player, approach(player, 'fight_1')!);
  }
  return runOf(player);
}

function standBy(player: Player, name: string) {
  setOut(player);
  return approach(player, name)!;
}

export const hints: Hints = {
  fair: {
    EraStartStageV2: () => ({ stageId }),
    EraActiveEndV2: player => ({ stageId: setOut(player).stageId }),
    EraUpdatePosV2: player => ({ ...setOut(player).tile }),
    GetEraNpcInfoMsgV2: player => ({ fightId: standBy(player, 'fight_2').fightId }),
    UpdateEventV2: player => ({ objId: standBy(player, 'box_1').id }),
    EraDoSelectBuffV2(player) {
      carryOut(player, standBy(player, 'silks_25').id);
      return { buffId: adventure(player).buffs.offer[0] };
    },
    EraDoSelectAssistRoleV2(player) {
      const { id, roles } = standBy(player, 'stranger');
      return { objId: id, roleId: roles[0] };
    },
  },
  unanswered: ['EraUpdatePosV2'],
};
