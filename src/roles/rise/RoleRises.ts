import { ModelPart } from '#core/CompBase';
import { Event1 } from '#core/Event';
import { sumRewards } from '#core/text/rewards';
import { ECampType, EHeadResType, EItemType } from '#enums';
import type { GetRebornRolesResponse, RebornRoleResponse, RoleQualityInfo, RoleQualityUpInfo } from '#protocol/role';
import { type GainedItem, MessageGainReward } from '#ui/kit/queue/messages';
import type { Role, RoleChange } from '../Role';
import { RoleInfo, SpiritBodyInfo } from '../records';
import { isEquallyCamp } from '../rules/camps';
import { indexOf, type PoJingMap } from './materials';

const NOT_FOUND = '找不到对应的升级侠客';

/** Roles rise in quality, at the price of others, and are born anew. */
export class RoleRises extends ModelPart<Role> {
  readonly evtRoleUpQualityUpdate = new Event1<RoleChange>(this);
  /** The instance ids of the roles that rose. */
  readonly evtOneKeyRoleUpQualityUpdate = new Event1<readonly number[]>(this);
  /** What a rebirth would return. */
  readonly evtGetRebornRoles = new Event1<GetRebornRolesResponse>(this);

  override onServerConnect(): void {
    this.owner.roleService
      .on('UpRoleQualityResponse', answer => this.onRise(answer))
      .on('OneKeyUpRoleQualityResponse', ({ msgs }) => this.onRises(msgs))
      .on('GetRebornRolesResponse', answer => this.evtGetRebornRoles.trigger(answer))
      .on('RebornRoleResponse', answer => this.onReborn(answer));
  }

  /** One entry for each unit in the bag. */
  getSpiritBodyList(camp = ECampType.NONE): RoleInfo[] {
    return this.dal.goods
      .getBagItemsByType(EItemType.PJ_DOG)
      .filter(({ tpl }) => isEquallyCamp(camp, tpl.spiritBody()?.subType() ?? ECampType.NONE))
      .flatMap(({ itemId, amount }) =>
        Array.from({ length: amount }, (_, unit) => {
          const entry = new RoleInfo();
          entry.spiritBodyInfo = new SpiritBodyInfo(itemId, amount, unit);
          return entry;
        }),
      );
  }

  /** Indexes materials: by default all that the player has. `isUntouchedOnly` keeps roles of level 1 that wear nothing. */
  getRolePoJingMap(
    entries: readonly RoleInfo[] = [...this.owner.getRoleList(), ...this.getSpiritBodyList()],
    isUntouchedOnly = false,
  ): PoJingMap {
    return indexOf(isUntouchedOnly ? entries.filter(entry => this.isUntouched(entry)) : entries);
  }

  /** The materials in the order of the entries: roles by instance id, each unit of a spirit body by its item's id. */
  UpRoleQualityRequest(roleId: number, targetRoleIds: readonly number[]): void {
    this.owner.roleService.UpRoleQualityRequest({ roleId, targetRoleIds });
  }

  OneKeyUpRoleQualityRequest(infos: readonly RoleQualityUpInfo[]): void {
    this.owner.roleService.OneKeyUpRoleQualityRequest({ infos });
  }

  GetRebornRolesRequest(roleId: number): void {
    this.owner.roleService.GetRebornRolesRequest({ roleId });
  }

  RebornRoleRequest(roleId: number): void {
    this.owner.roleService.RebornRoleRequest({ roleId });
  }

  private isUntouched({ isSpiritBody, level, instanceId }: RoleInfo): boolean {
    return !isSpiritBody && level <= 1 && this.dal.roleEquip.getRoleAllEquip(instanceId).length === 0;
  }

  private onRise({ roleId, quality }: RoleQualityInfo): void {
    this.dal.user.power.tellOnlyGain();
    const change = this.owner.change(roleId, { quality }, NOT_FOUND);
    if (!change) return;
    this.owner.tellChanged([roleId]);
    this.evtRoleUpQualityUpdate.trigger(change);
  }

  private onRises(rises: readonly RoleQualityInfo[]): void {
    this.dal.user.power.tellOnlyGain();
    const risen = rises.flatMap(({ roleId, quality }) => {
      const role = this.owner.change(roleId, { quality }, NOT_FOUND)?.newInfo;
      if (!role) return [];
      return [{ type: EHeadResType.ROLE, itemId: role.id, number: 1, camp: role.camp, quality, instanceId: roleId }];
    });
    const ids = risen.map(({ instanceId }) => instanceId);
    if (ids.length > 0) this.owner.tellChanged(ids);
    this.evtOneKeyRoleUpQualityUpdate.trigger(ids);
    this.showGain(risen);
  }

  private onReborn({ roleId, quality, target, rewards }: RebornRoleResponse): void {
    if (!this.owner.change(roleId, { quality }, '找不到对应的侠客')) return;
    this.owner.tellChanged([roleId]);
    this.showGain(sumRewards(target ? [target, ...rewards] : rewards));
  }

  private showGain(items: readonly GainedItem[]): void {
    if (items.length > 0) this.dal.mq.push(new MessageGainReward({ items, simple: false }));
  }
}
