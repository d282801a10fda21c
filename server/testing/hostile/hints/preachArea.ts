import { EMosaicOperation } from '#features/gear/preachArea/rules';
import { breach } from '#features/gear/preachArea/testing';
import { CAP_BEFORE_BREACH, levelCosts } from '#roles/rules/levels';
import { platform } from '#server/features/gear/preachArea/platform';
import { gain } from '#server/owned/things';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    MosaicRequest: player => ({ ...platform(player).posInfo[0], operation: EMosaicOperation.REMOVE }),
    UnLockRequest: player => ({ pos: platform(player).posInfo.length + 1 }),
    ClearLockCdRequest: player => ({ pos: platform(player).posInfo.length }),
    AreaLevelUpRequest(player) {
      breach(player);
      gain(player, levelCosts(player.server.content, CAP_BEFORE_BREACH, CAP_BEFORE_BREACH + 1) ?? []);
      return {};
    },
  },
};
