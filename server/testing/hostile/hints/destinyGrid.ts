import { destinyGridId } from '#content/ids';
import { resource } from '#core/text/rewards';
import { EHeadResType, EQualityType } from '#enums';
import { gridCost } from '#server/features/gear/destinyGrid/growth';
import { fates } from '#server/owned/grids';
import { rolesByPower } from '#server/owned/power';
import { gain } from '#server/owned/things';
import { gainGrid } from '#server/progress/steps/grids';
import type { Hints } from '../Hints';

const PLAIN = destinyGridId(1, 1, EQualityType.ZHUHUN);
const FINE = destinyGridId(1, 1, EQualityType.JINDAN);

export const hints: Hints = {
  fair: {
    DestinyGridEquipRequest: player => ({
      roleId: rolesByPower(player)[0].role.instanceId,
      instanceIds: [gainGrid(player, PLAIN).instanceId],
    }),
    DestinyGridUnEquipRequest(player) {
      const { roleId, instanceId } = fates(player).grids.find(grid => grid.roleId !== 0)!;
      return { roleId, instanceId };
    },
    DestinyGridIntensifyRequest(player) {
      const grid = gainGrid(player, PLAIN);
      gain(player, gridCost(player, grid, 3));
      return { instanceId: grid.instanceId, level: 3 };
    },
    DestinyGridAwaken(player) {
      gain(player, [resource(EHeadResType.FATE, 10_000)]);
      return { instanceId: gainGrid(player, FINE).instanceId, targetId: gainGrid(player, FINE).instanceId, num: 0 };
    },
  },
};
