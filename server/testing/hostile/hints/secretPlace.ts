import { elements } from '#config/elements';
import { SecretPlaceOperateType } from '#enums';
import { mapRow, place } from '#server/features/home/secretPlace/state';
import { gain, toThings } from '#server/owned/things';
import { GardenPoint, haveGathered } from '#server/progress/steps/secretPlace';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    SecretPlaceLockMapRequest(player) {
      place(player).activeMaps = [1, 2];
      gain(player, toThings(elements(mapRow(player, 2), 'cost')));
      return { mapId: 2 };
    },
    SecretPlaceSelectMapRequest(player) {
      place(player).run = null;
      return { mapId: 1 };
    },
    SecretPlaceOperateMoveRequest: () => ({ pointId: GardenPoint.RELIC, type: SecretPlaceOperateType.REWARD }),
    SecretPlaceComeBackRequest(player) {
      if (place(player).run) haveGathered(player);
      return {};
    },
    SecretPlaceOperateOneKeyRequest(player) {
      place(player).hasOneKey = true;
      return {};
    },
  },
};
