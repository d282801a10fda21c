import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { EFunctionOpenId, type EQualityType, type ERoleEquipType, ERoleRedPointType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { canRolePoJing } from './rise/materials';
import { getAciveTalentId, getTalentQualityList } from './talents/slots';
import { canRise, emptyTalentSlots } from './upgrades';

/** "role" and "role-2": any book of the codex; "role-1-{role's row}": that book; "role-roleUpQuality-{owned role}". */
export class RedPointRole extends RedPointCompBase {
  /** A free piece that the role can wear is better than what it wears at that place. */
  isCheckRoleEquipRed(roleId: number, pos: ERoleEquipType): boolean {
    return hasBetterPiece(roleId, pos);
  }

  protected override onInitRedPoint(): void {
    if (this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const parts = this.typeStrList;
    if (parts.length === 2 && this.numberAt(1) !== ERoleRedPointType.BOOKS) return false;
    if (parts.length !== 3) return this.isAnyBookRed(dal.role.codex.tuJianRoleTplList.map(row => row.id()));
    if (parts[1] !== 'roleUpQuality') return this.isAnyBookRed([this.numberAt(2)]);
    const role = dal.role.getRoleInfo(this.numberAt(2));
    return role !== undefined && canRise(role);
  }

  /** Story gifts do not wait for the function. */
  private isAnyBookRed(roleIds: readonly number[]): boolean {
    const { role, tploader } = dal;
    const isOpen = this.isOpen(EFunctionOpenId.ROLE_BOOKS);
    return roleIds.some(id => {
      const book = role.codex.getRoleBookInfoById(id);
      const canRead = isOpen && !!book && book.number > book.level && tploader.roleBooksTpl.isRoleBookExist(id);
      return canRead || role.codex.checkRoleBookAward(id);
    });
  }
}

function hasBetterPiece(roleId: number, pos: ERoleEquipType): boolean {
  const role = dal.role.getRoleInfo(roleId);
  if (!role) console.warn('仙灵装备红点找不到仙灵', roleId);
  return role !== undefined && dal.roleEquip.getBetterEquips(role).has(pos);
}

/** "roleEquip-oneKeyEquip-{role}", "roleEquip-equipUpgrade-{piece}", "roleEquip-{any}-{role}-{place}". */
export class RedPointRoleEquip extends RedPointCompBase {
  /** No piece is ever marked for awakening. */
  checkEquipCanAwaken(_id: number, _flag = true): boolean {
    return false;
  }

  protected override onInitRedPoint(): void {
    if (this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const parts = this.typeStrList;
    const id = this.numberAt(2);
    if (parts.length === 4) return hasBetterPiece(id, this.numberAt(3));
    if (parts.length !== 3) return false;
    if (parts[1] === 'oneKeyEquip') {
      const role = dal.role.getRoleInfo(id);
      return role !== undefined && dal.roleEquip.OneKeyUpRoleEquip(role, true);
    }
    const piece = parts[1] === 'equipUpgrade' ? dal.roleEquip.getRoleEquipInfo(id) : undefined;
    return (
      piece?.getEquipCanStep() === true && dal.user.purse.canPay(...elements(piece.toRoleEquipTpl, 'awakeConsume'))
    );
  }
}

/** "roleTalent-{role}": any slot; "roleTalent-{role}-{quality}": the slot that the quality opens. */
export class RedPointRoleTalent extends RedPointCompBase {
  /** The role has reached the quality, and its talent slot for it is empty. */
  checkRedByQuality(roleId: number, quality: EQualityType): boolean {
    const role = dal.role.getRoleInfo(roleId);
    return role !== undefined && emptyTalentSlots(role).includes(getAciveTalentId(quality));
  }

  protected override onInitRedPoint(): void {
    const { length } = this.typeStrList;
    if (length !== 2 && length !== 3) return;
    const qualities = length === 3 ? [this.numberAt(2)] : getTalentQualityList();
    if (qualities.some(quality => this.checkRedByQuality(this.numberAt(1), quality))) this.callRedPoint();
  }
}

/** "roleUpQuality": any role can rise. */
export class RedPointRoleUpQuality extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!this.isOpen(EFunctionOpenId.ROLE_UP_QUALITY)) return;
    const materials = dal.role.rises.getRolePoJingMap();
    if (dal.role.getRoleList().some(role => canRolePoJing(role, materials))) this.callRedPoint();
  }
}
