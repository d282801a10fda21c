import { Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { sumRewards } from '#core/text/rewards';
import type { GetRebornRolesResponse, RebornRoleResponse, WashingRoleResponse } from '#protocol/role';
import { RoleLineUps } from './model/RoleLineUps';

const NOT_FOUND = '找不到对应的侠客';

/**
 * The player's roles. The model is built in layers, one a topic, in `model/`: kinds, roster, levels, rises, talents,
 * codex, line-ups. This last one takes growth back: washing, rebirth and dismissal.
 */
export class Role extends RoleLineUps {
  /** What a rebirth would return. */
  readonly evtGetRebornRoles = new Event1<GetRebornRolesResponse>(this);

  override onServerConnect(server: Server): void {
    super.onServerConnect(server);
    this.roleService
      .on('WashingRoleResponse', answer => this.onWashed(answer))
      .on('RebornRoleResponse', answer => this.onReborn(answer))
      .on('GetRebornRolesResponse', answer => this.evtGetRebornRoles.trigger(answer));
  }

  WashingRoleRequest(roleId: number): void {
    this.roleService.WashingRoleRequest({ roleId });
  }

  GetRebornRolesRequest(roleId: number): void {
    this.roleService.GetRebornRolesRequest({ roleId });
  }

  RebornRoleRequest(roleId: number): void {
    this.roleService.RebornRoleRequest({ roleId });
  }

  DecomposeRoleRequest(roleIds: readonly number[]): void {
    this.roleService.DecomposeRoleRequest({ roleIds });
  }

  private onWashed({ roleId, level, target, rewards }: WashingRoleResponse): void {
    const role = this.answered(roleId, NOT_FOUND);
    if (!role) return;
    this.change(role, { level, orginLevel: level });
    this.tellChanged([roleId]);
    this.showGain(target ? [target, ...rewards] : rewards);
  }

  private onReborn({ roleId, quality, target, rewards }: RebornRoleResponse): void {
    const role = this.answered(roleId, NOT_FOUND);
    if (!role) return;
    this.change(role, { quality });
    this.tellChanged([roleId]);
    this.showGain(sumRewards(target ? [target, ...rewards] : rewards));
  }
}
