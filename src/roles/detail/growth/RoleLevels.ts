import type { tpl } from '#config/schema';
import { ModelPart } from '#core/CompBase';
import { Event1 } from '#core/Event';
import type { UpRoleLevelResponse, WashingRoleResponse } from '#protocol/role';
import { MessageGainReward } from '#ui/kit/queue/messages';
import { getExpInfoCostList } from '../../levels';
import type { Role, RoleChange } from '../../Role';
import type { RoleInfo } from '../../records';

export interface RoleLevelUp extends RoleChange {
  /** Levels gained. */
  readonly count: number;
}

/** Levels are paid for, and washed away again. */
export class RoleLevels extends ModelPart<Role> {
  readonly evtRoleUpLevelUpdate = new Event1<RoleLevelUp>(this);
  /** The levels gained; comes before the other events of a level-up. */
  readonly evtRoleUpLevelStateUpdate = new Event1<number>(this);

  override onServerConnect(): void {
    this.owner.roleService
      .on('UpRoleLevelResponse', answer => this.onLevelUp(answer))
      .on('WashingRoleResponse', answer => this.onWashed(answer));
  }

  /** The level that an owned role can be raised to now, with what the player has. */
  getNextPaidLevel({ level, maxLevel }: RoleInfo): tpl.UnitExpTpl | undefined {
    const costs = level < maxLevel ? getExpInfoCostList(level, level + 1) : [];
    const isPaid = costs.length > 0 && this.dal.user.purse.checkCostEnough(costs);
    return isPaid ? (this.dal.tploader.unitExpTpl.getExpInfo(level + 1) ?? undefined) : undefined;
  }

  UpRoleLevelRequest(roleId: number, count = 1): void {
    this.owner.roleService.UpRoleLevelRequest({ roleId, count });
  }

  WashingRoleRequest(roleId: number): void {
    this.owner.roleService.WashingRoleRequest({ roleId });
  }

  private onLevelUp({ roleId, level, orginLevel, area, count }: UpRoleLevelResponse): void {
    const change = this.owner.change(roleId, { level, orginLevel, area }, '找不到对应的升级侠客');
    if (!change) return;
    const old = change.oldInfo.info;
    const hasMoved = old.level !== level || old.orginLevel !== orginLevel || old.area !== area;
    if (hasMoved && this.dal.preachArea.isPreachRole(roleId)) this.dal.preachArea.updatePreachAreaRequest();
    this.evtRoleUpLevelStateUpdate.trigger(count);
    this.owner.tellChanged([roleId]);
    this.evtRoleUpLevelUpdate.trigger({ ...change, count });
  }

  private onWashed({ roleId, level, target, rewards }: WashingRoleResponse): void {
    if (!this.owner.change(roleId, { level, orginLevel: level }, '找不到对应的侠客')) return;
    this.owner.tellChanged([roleId]);
    this.dal.mq.push(new MessageGainReward({ items: target ? [target, ...rewards] : rewards, simple: false }));
  }
}
