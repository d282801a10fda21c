import { EFormationType } from '#enums';
import { EEndlessType } from '#features/towers/endlessTower/rules';
import { savedLineUp, saveLineUp } from '#server/features/roles/lineUps';
import { drawBatch, saveBatch } from '#server/features/towers/endlessTower/pools';
import { climbs } from '#server/features/towers/endlessTower/state';
import type { Player } from '#server/frame/Player';
import { roster } from '#server/owned/roles';
import type { Hints } from '../Hints';

const type = EEndlessType.TOWER;

const layerAt = (player: Player, place: number) => ({
  layerId: player.server.content.endlessTowerTpl.getEndlessTowerTpl(climbs(player).level, place)!.id(),
});

export const hints: Hints = {
  fair: {
    EndlessTowerLayerRewardRequest: player => layerAt(player, 6),
    EndlessTowerChallengeRequest(player) {
      saveLineUp(player, { ...savedLineUp(player, EFormationType.MAIN), type: EFormationType.ENDLESS_TOWER });
      return layerAt(player, 3);
    },
    EndlessTowerRecruitRequest: () => ({ type }),
    EndlessTowerRecruitReplaceRequest(player) {
      drawBatch(player, type);
      return { type, replaceId: 1 };
    },
    EndlessTowerRecruitRewardRequest(player) {
      roster(player).packNum += drawBatch(player, type).length;
      saveBatch(player, type, 1);
      return { type, replaceId: 1 };
    },
  },
};
