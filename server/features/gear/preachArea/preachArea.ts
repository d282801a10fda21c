import { Trigger } from '#content/ids';
import { EFunctionOpenId, ErrorCode } from '#enums';
import { areaLevelCosts, EMosaicOperation } from '#features/gear/preachArea/rules';
import { PreachAreaService } from '#protocol/preachArea';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { pushPower } from '#server/owned/power';
import { pay } from '#server/owned/things';
import { countDeed, reachDeed } from '#server/rules/deeds';
import { mayOpen, whileOpen } from '#server/rules/opening';
import { isOnPlatform, platform, platformInfo, settlePlatform, slotOf } from './platform';
import { endCooling, seatRole, unlockSlot, unseatRole } from './slots';

const push = (player: Player) => player.service(PreachAreaService).GetPreachAreaResponse(platformInfo(player));

function followRoles(player: Player): void {
  if (settlePlatform(player)) push(player);
}

function raiseAreaLevel(player: Player): void {
  const state = platform(player);
  const costs = areaLevelCosts(player.server.content, state);
  allow(costs !== undefined, ErrorCode.CONDITIONS_NOT_MET);
  pay(player, costs);
  state.areaLevel++;
  countDeed(player, Trigger.ROLE_LEVEL_UPS);
  reachDeed(player, Trigger.HIGHEST_ROLE_LEVEL, state.areaLevel);
}

export const preachArea: Feature = {
  serve(player) {
    const service = player.service(PreachAreaService);
    const pushSettled = () => {
      settlePlatform(player);
      push(player);
    };
    service.on('GetPreachAreaRequest', pushSettled);
    whileOpen(player, EFunctionOpenId.PREACH_AREA, PreachAreaService)
      .on('MosaicRequest', ({ operation, roleId, pos }) => {
        allow(operation in EMosaicOperation, ErrorCode.ERROR_PARAMETER);
        if (operation === EMosaicOperation.PLACE) seatRole(player, roleId, pos);
        else unseatRole(player, roleId, pos);
        settlePlatform(player);
        service.MosaicResponse(platformInfo(player));
        pushPower(player);
      })
      .on('UnLockRequest', ({ pos }) => {
        unlockSlot(player, pos);
        service.UnLockResponse(platformInfo(player));
      })
      .on('ClearLockCdRequest', ({ pos }) => {
        endCooling(player, pos);
        service.ClearLockCdResponse(platformInfo(player));
      })
      .on('AreaLevelUpRequest', () => {
        raiseAreaLevel(player);
        settlePlatform(player);
        service.AreaLevelUpResponse(platformInfo(player));
        pushPower(player);
      });
    return pushSettled;
  },

  onRolesChanged: followRoles,

  onDeed(player, trigger) {
    if (mayOpen(trigger)) followRoles(player);
  },

  whyBusy: (player, { instanceId }) => (isOnPlatform(player, instanceId) ? ErrorCode.ROLE_ON_PLATFORM : undefined),

  /** A role that is spent on a rise leaves a slot that need not cool. */
  onRoleRemoved(player, { instanceId }) {
    const slot = slotOf(player, instanceId);
    if (slot) {
      slot.roleId = 0;
      push(player);
    }
    return [];
  },
};
