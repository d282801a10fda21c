import { type ItemIconOptions, ItemIconParamsInfo } from '#config/values';
import { Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { UpRoleLevelResponse } from '#protocol/role';
import { levelCosts } from '../rules/levels';
import { type RoleChange, RoleRoster } from './RoleRoster';

export interface RoleLevelUp extends RoleChange {
  /** Levels gained. */
  readonly count: number;
}

export const NOT_FOUND_TO_RAISE = '找不到对应的升级侠客';

/** Levels and what they cost. */
export abstract class RoleLevels extends RoleRoster {
  readonly evtRoleUpLevelUpdate = new Event1<RoleLevelUp>(this);
  /** The levels gained; comes before the other events of a level-up. */
  readonly evtRoleUpLevelStateUpdate = new Event1<number>(this);

  override onServerConnect(server: Server): void {
    super.onServerConnect(server);
    this.roleService.on('UpRoleLevelResponse', answer => this.onLevelUp(answer));
  }

  /** Whether raising stops at this level. */
  checkLevelLimit(level: number): boolean {
    return this.dal.tploader.roleLevelLimitTpl.getRoleLevelLimitList().some(row => row.level() === level);
  }

  /** What the way from one level to another costs; nothing when a limit or the end of the table lies between. */
  getExpInfoCostList(from: number, to: number): ItemIconParamsInfo[] {
    for (let level = from; level < to; level++) {
      if (this.checkLevelLimit(level)) return [];
    }
    return this.costsOf(from, to);
  }

  /** All that a role of this level has cost. */
  getAllLevelExpConfigItemInfo(level: number): ItemIconParamsInfo[] {
    return this.costsOf(0, level, { canTouch: true, scale: 0.65 });
  }

  UpRoleLevelRequest(roleId: number, count = 1): void {
    this.roleService.UpRoleLevelRequest({ roleId, count });
  }

  private costsOf(from: number, to: number, options?: ItemIconOptions): ItemIconParamsInfo[] {
    const costs = levelCosts(this.dal.tploader, from, to) ?? [];
    return costs.map(({ type, itemId, number }) => new ItemIconParamsInfo(type, itemId, number, { ...options }));
  }

  private onLevelUp({ roleId, level, orginLevel, area, count }: UpRoleLevelResponse): void {
    const role = this.answered(roleId, NOT_FOUND_TO_RAISE);
    if (!role) return;
    const oldInfo = role.copy();
    this.change(role, { level, orginLevel, area });
    const old = oldInfo.info;
    const hasMoved = old.level !== level || old.orginLevel !== orginLevel || old.area !== area;
    if (hasMoved && this.dal.preachArea.isPreachRole(roleId)) this.dal.preachArea.updatePreachAreaRequest();
    this.evtRoleUpLevelStateUpdate.trigger(count);
    this.tellChanged([roleId]);
    this.evtRoleUpLevelUpdate.trigger({ oldInfo, newInfo: role, count });
  }
}
