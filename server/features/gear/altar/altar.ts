import { EFunctionOpenId, ErrorCode } from '#enums';
import { DestinyGridService } from '#protocol/destinyGrid';
import { RoleService } from '#protocol/role';
import { RoleEquipService } from '#protocol/roleEquip';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';
import { whileOpen } from '#server/rules/opening';
import { dismissRoles, previewRebirth, rebirth, washRole } from './roles';
import { decomposePieces, resolveGrids } from './things';

export const altar: Feature = {
  serve(player) {
    // A full role bag leads here whenever it happens, so dismissal does not wait for the altar's opening.
    player
      .service(RoleService)
      .on('DecomposeRoleRequest', ({ roleIds }) => dismissRoles(player, roleIds))
      .on('GetRebornRolesRequest', ({ roleId }) => previewRebirth(player, roleId));
    whileOpen(player, EFunctionOpenId.ALTAR, RoleService)
      .on('WashingRoleRequest', ({ roleId }) => washRole(player, roleId))
      .on('RebornRoleRequest', ({ roleId }) => rebirth(player, roleId));
    whileOpen(player, EFunctionOpenId.ALTAR, RoleEquipService).on('RoleEquipDecompose', ({ infos }) => {
      for (const { num } of infos) allow(num === 1, ErrorCode.ERROR_PARAMETER);
      const instanceIds = infos.map(info => info.instanceId);
      decomposePieces(player, instanceIds);
    });
    whileOpen(player, EFunctionOpenId.ALTAR, DestinyGridService).on('DestinyGridResolveRequest', ({ instanceIds }) =>
      resolveGrids(player, instanceIds),
    );
  },
};
