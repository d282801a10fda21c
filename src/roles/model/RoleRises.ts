import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ECampType, EHeadResType, EItemType, type EQualityType } from '#enums';
import type { RoleQualityInfo, RoleQualityUpInfo } from '#protocol/role';
import { type GainedItem, MessageGainReward } from '#ui/kit/queue/messages';
import { RoleInfo, SpiritBodyInfo } from '../records';
import { campsMatch } from '../rules/camps';
import { ERiseMaterial, fits } from '../rules/rise';
import { NOT_FOUND_TO_RAISE, RoleLevels } from './RoleLevels';
import type { RoleChange } from './RoleRoster';

/** Instance ids of materials by keys such as "0-1003-4": the kind of key, a role or a camp, and a quality. */
export type PoJingMap = ReadonlyMap<string, readonly number[]>;

type Cost = tpl.TalentConsumeInfo;

const roleKey = (id: number, quality: EQualityType) => `0-${id}-${quality}`;
const campKey = (camp: ECampType, quality: EQualityType) => `1-${camp}-${quality}`;
const spiritKey = (camp: ECampType, quality: EQualityType) => `2-${camp}-${quality}`;

/** Marks so many further ids of the lists as used, and answers whether there were enough. */
function use(count: number, lists: readonly (readonly number[] | undefined)[], used: Set<number>): boolean {
  const goal = used.size + count;
  for (const list of lists) {
    for (const id of list ?? []) {
      if (used.size === goal) return true;
      used.add(id);
    }
  }
  return used.size === goal;
}

/** Rises in quality, and the roles and spirit bodies that pay for them. */
export abstract class RoleRises extends RoleLevels {
  readonly evtRoleUpQualityUpdate = new Event1<RoleChange>(this);
  /** The instance ids of the roles that rose. */
  readonly evtOneKeyRoleUpQualityUpdate = new Event1<readonly number[]>(this);

  override onServerConnect(server: Server): void {
    super.onServerConnect(server);
    this.roleService
      .on('UpRoleQualityResponse', answer => this.onRise(answer))
      .on('OneKeyUpRoleQualityResponse', ({ msgs }) => this.onRises(msgs));
  }

  /** One entry for each unit in the bag. */
  getSpiritBodyList(camp = ECampType.NONE): RoleInfo[] {
    return this.dal.goods
      .getBagItemsByType(EItemType.PJ_DOG)
      .filter(({ tpl }) => campsMatch(camp, tpl.spiritBody()?.subType() ?? ECampType.NONE))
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
    entries: readonly RoleInfo[] = [...this.getRoleList(), ...this.getSpiritBodyList()],
    isUntouchedOnly = false,
  ): PoJingMap {
    const map = new Map<string, number[]>();
    for (const entry of entries) {
      if (isUntouchedOnly && !this.isUntouched(entry)) continue;
      const { id, camp, quality, instanceId } = entry;
      const keys = [roleKey(id, quality), campKey(camp, quality)];
      if (entry.isSpiritBody) keys.push(spiritKey(camp, quality));
      for (const key of keys) {
        const ids = map.get(key) ?? [];
        ids.push(instanceId);
        map.set(key, ids);
      }
    }
    return map;
  }

  /** What the role's next quality takes; nothing when it cannot rise. */
  getTalentCost(role: RoleInfo): Cost[] {
    return role.isQualityMax ? [] : this.getTalentCostByConfig(role.talentTpl);
  }

  getTalentCostByConfig(row: tpl.RoleTalentTpl | null): Cost[] {
    return elements(row, 'cardNum');
  }

  getCanRolePoJingCostKey(cost: Cost, { id, camp }: RoleInfo): string {
    if (cost.subType() === ERiseMaterial.SAME_ROLE) return roleKey(id, cost.quality());
    return (cost.subType() === ERiseMaterial.SPIRIT_BODY ? spiritKey : campKey)(camp, cost.quality());
  }

  /** The keys of the spirit bodies that fill an entry: those of the role's camp go first. */
  getCanRolePoJingCostSpiritBodyKeyList(cost: Cost, role: RoleInfo): string[] {
    if (cost.subType() !== ERiseMaterial.SPIRIT_BODY) return [];
    return [role.camp, ECampType.NONE].map(camp => spiritKey(camp, cost.quality()));
  }

  /** For the key of each entry of the role's next rise, what fills it; never the role itself. */
  getCanRolePoJingCostList(role: RoleInfo, map: PoJingMap): PoJingMap {
    return new Map(
      this.getTalentCost(role).map(cost => {
        const key = this.getCanRolePoJingCostKey(cost, role);
        // The index lists spirit bodies with the roles of their camp, too.
        const takesSpirits = cost.subType() === ERiseMaterial.SPIRIT_BODY;
        const spirits = new Set(takesSpirits ? [] : map.get(spiritKey(role.camp, cost.quality())));
        return [key, (map.get(key) ?? []).filter(id => id !== role.instanceId && !spirits.has(id))];
      }),
    );
  }

  /** Whether the materials cover every entry of the role's next rise, each unit counted once. */
  canRolePoJing(role: RoleInfo, map: PoJingMap): boolean {
    const costs = this.getTalentCost(role);
    if (costs.length === 0) return false;
    const candidates = this.getCanRolePoJingCostList(role, map);
    const used = new Set<number>();
    return costs.every(cost => {
      const own = candidates.get(this.getCanRolePoJingCostKey(cost, role));
      const spirits = this.getCanRolePoJingCostSpiritBodyKeyList(cost, role).map(key => map.get(key));
      return use(cost.num(), [own, ...spirits], used);
    });
  }

  canPoJingCost(main: RoleInfo, candidate: RoleInfo): boolean {
    return this.getTalentCost(main).some(cost => this.canPoJingCostOne(cost, main, candidate));
  }

  canPoJingCostOne(cost: Cost, main: RoleInfo, candidate: RoleInfo): boolean {
    return candidate.instanceId !== main.instanceId && fits(cost, main, candidate);
  }

  /** The materials in the order of the entries: roles by instance id, each unit of a spirit body by its item's id. */
  UpRoleQualityRequest(roleId: number, targetRoleIds: readonly number[]): void {
    this.roleService.UpRoleQualityRequest({ roleId, targetRoleIds });
  }

  OneKeyUpRoleQualityRequest(infos: readonly RoleQualityUpInfo[]): void {
    this.roleService.OneKeyUpRoleQualityRequest({ infos });
  }

  protected showGain(items: readonly GainedItem[]): void {
    if (items.length > 0) this.dal.mq.push(new MessageGainReward({ items, simple: false }));
  }

  private isUntouched({ isSpiritBody, level, instanceId }: RoleInfo): boolean {
    return !isSpiritBody && level <= 1 && this.dal.roleEquip.getRoleAllEquip(instanceId).length === 0;
  }

  private onRise({ roleId, quality }: RoleQualityInfo): void {
    const role = this.answered(roleId, NOT_FOUND_TO_RAISE);
    if (!role) return;
    const oldInfo = role.copy();
    this.change(role, { quality });
    this.tellChanged([roleId]);
    this.evtRoleUpQualityUpdate.trigger({ oldInfo, newInfo: role });
  }

  private onRises(rises: readonly RoleQualityInfo[]): void {
    const risen = rises.flatMap(({ roleId, quality }) => {
      const role = this.getRoleInfo(roleId);
      if (!role) return [];
      this.change(role, { quality });
      return [{ type: EHeadResType.ROLE, itemId: role.id, number: 1, camp: role.camp, quality, instanceId: roleId }];
    });
    const ids = risen.map(({ instanceId }) => instanceId);
    if (ids.length > 0) this.tellChanged(ids);
    this.evtOneKeyRoleUpQualityUpdate.trigger(ids);
    this.showGain(risen);
  }
}
