import { groupBy } from '#config/groupBy';
import { EFunctionOpenId, ErrorCode } from '#enums';
import { DestinyGridService } from '#protocol/destinyGrid';
import { gridBonus } from '#roles/rules/grids';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';
import { fates, pushGrids } from '#server/owned/grids';
import { whileOpen } from '#server/rules/opening';
import { awakenGrid, raiseGrid } from './growth';
import { returnGrids, takeOffGrid, wearGrids } from './wearing';

export const destinyGrid: Feature = {
  serve(player) {
    whileOpen(player, EFunctionOpenId.DESTINY_GRID, DestinyGridService)
      .on('DestinyGridEquipRequest', ({ roleId, instanceIds }) => wearGrids(player, roleId, instanceIds))
      .on('DestinyGridUnEquipRequest', ({ roleId, instanceId }) => takeOffGrid(player, roleId, instanceId))
      .on('DestinyGridIntensifyRequest', ({ instanceId, level }) => raiseGrid(player, instanceId, level))
      .on('DestinyGridAwaken', ({ instanceId, targetId, num: boosts }) => {
        allow(boosts === 0, ErrorCode.ERROR_PARAMETER);
        awakenGrid(player, instanceId, targetId);
      });
    return () => pushGrids(player, fates(player).grids);
  },

  roleBonus(player) {
    const byWearer = groupBy(fates(player).grids, grid => grid.roleId);
    return role => gridBonus(player.server.content, byWearer.get(role.instanceId) ?? []);
  },

  onRoleRemoved(player, { instanceId }) {
    returnGrids(player, instanceId);
    return [];
  },
};
