import { Trigger } from '#content/ids';
import { ErrorCode } from '#enums';
import { RoleService } from '#protocol/role';
import { levelCosts, ownMaxLevelAt } from '#roles/rules/levels';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { pushPower } from '#server/owned/power';
import { ownedRole } from '#server/owned/roles';
import { pay } from '#server/owned/things';
import { countDeed, reachDeed } from '#server/rules/deeds';

/** Pays every level on the way, breaks among them. */
export function raiseRoleLevel(player: Player, roleId: number, count: number): void {
  const { content } = player.server;
  const role = ownedRole(player, roleId);
  const level = role.level + count;
  allow(count > 0, ErrorCode.ERROR_PARAMETER);
  allow(role.area === 0 && level <= ownMaxLevelAt(content, role.quality), ErrorCode.CONDITIONS_NOT_MET);
  const price = levelCosts(content, role.level, level);
  allow(price !== undefined, ErrorCode.ERROR_CONFIG);
  role.level = level;
  role.orginLevel = level;
  pay(player, price);
  player.service(RoleService).UpRoleLevelResponse({ roleId, level, orginLevel: level, area: role.area, count });
  countDeed(player, Trigger.ROLE_LEVEL_UPS, count);
  reachDeed(player, Trigger.HIGHEST_ROLE_LEVEL, level);
  pushPower(player);
}
