import { EMasteryKind } from '#config/tables/climb';
import { EClimbType, EFormationType } from '#enums';
import { savedLineUp, saveLineUp } from '#server/features/roles/lineUps';
import { layersOf } from '#server/features/towers/climb/state';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

const { BUZHOU, WARRIOR } = EClimbType;

function nextLayer(player: Player) {
  saveLineUp(player, { ...savedLineUp(player, EFormationType.MAIN), type: EFormationType.CLIMB_BUZHOU });
  return { climbId: player.server.content.climbTpl.getTpl(BUZHOU, layersOf(player)(BUZHOU) + 1).id() };
}

const lastRest = (player: Player): number =>
  player.server.content.climbTpl.getSweepTplByType(BUZHOU, layersOf(player)(BUZHOU))[0].id();

export const hints: Hints = {
  fair: {
    ChallengeClimbRequest: nextLayer,
    FastChallengeClimbRequest: nextLayer,
    GetClimbRecordRequest: player => ({ climbId: lastRest(player) }),
    ClimbBoxRewardRequest: player => ({ boxId: lastRest(player) }),
    ClimbSweep: player => ({ climbId: lastRest(player) }),
    ClimbAttrLevelUpReq: ({ server }) => ({
      kind: EMasteryKind.TALENT,
      id: server.content.climbAttrTpl.getTalentTpl(WARRIOR)[0].id(),
    }),
  },
  paysAgain: ['ClimbSweep'],
};
