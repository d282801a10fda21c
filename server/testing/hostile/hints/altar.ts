import { EQualityType } from '#enums';
import { raiseTo } from '#features/gear/preachArea/testing';
import { armoury } from '#server/owned/equipment';
import { fates } from '#server/owned/grids';
import { gainRoles } from '#server/owned/roles';
import { riseOnce } from '#server/progress/steps/roles';
import type { Hints } from '../Hints';

const [PLAIN, RARE] = [1009, 1003];

const isFree = ({ roleId }: { roleId: number }) => roleId === 0;

export const hints: Hints = {
  fair: {
    WashingRoleRequest(player) {
      const [{ instanceId }] = gainRoles(player, [RARE]);
      raiseTo(player, instanceId, 5);
      return { roleId: instanceId };
    },
    RebornRoleRequest(player) {
      const [role] = gainRoles(player, [RARE]);
      while (role.quality < EQualityType.GUANHAI) riseOnce(player, role);
      return { roleId: role.instanceId };
    },
    DecomposeRoleRequest: player => ({ roleIds: gainRoles(player, [PLAIN]).map(role => role.instanceId) }),
    RoleEquipDecompose: player => ({
      infos: [{ instanceId: armoury(player).pieces.find(isFree)!.instanceId, num: 1 }],
    }),
    DestinyGridResolveRequest: player => ({ instanceIds: [fates(player).grids.find(isFree)!.instanceId] }),
  },
};
