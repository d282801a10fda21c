import { EFightType } from '#enums';
import { clearedStage } from '#server/features/stage/progress';
import { challengeStage, stageSides } from '#server/features/stage/stageFight';
import { fightOut, keep } from '#server/fights';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

const fighttype = EFightType.PVE;

function firstStageFought(player: Player) {
  const { server } = player;
  return fightOut(server, fighttype, stageSides(player, server.content.stageDataTpl.getStageDataTpl(1)!));
}

function reportOnNextStage(player: Player) {
  challengeStage(player, clearedStage(player) + 1);
  return { fighttype, win: true, inputs: [] };
}

const keptRecord = (player: Player) => ({ fighttype, recordId: keep(player.server, firstStageFought(player)) });

export const hints: Hints = {
  fair: {
    FightEndRequest: reportOnNextStage,
    MultiFightEndRequest: player => ({ battleEnds: [reportOnNextStage(player)] }),
    SkipBattleRequest: player => ({ inputs: reportOnNextStage(player).inputs }),
    MultiBattleRecordReq: keptRecord,
    FightReplay: keptRecord,
    ClientDataBattleReq: player => ({ beginInfo: firstStageFought(player).waves[0].planned.begin }),
  },
  unanswered: ['BattleRoundFrame', 'MultiBattleRoundFrame'],
};
