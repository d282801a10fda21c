import type { GlyphName } from '#art/glyphs';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { type Node, prefab } from '#engine';
import { EEquipOperateType, EHeadResType, ERoleEquipType, ERoleOpenType, EWindowType } from '#enums';
import { gainedEffect, Icon, type ItemIcon, iconOf } from '#ui/items/icon/index';
import { tipsRequest } from '#ui/items/TipsRequest';
import { Alert } from '#ui/kit/alert';
import { ButtonClickTime } from '#ui/kit/button';
import { ESoundType } from '#ui/kit/ESoundType';
import { RedDot } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RoleEquipInfo, RoleInfo } from '../../records';
import { Plus, SLOT_SCALE, Slot } from './Slot';
import { equipmentOf } from './worn';

export const PLACE_GLYPHS: Record<ERoleEquipType, GlyphName> = {
  [ERoleEquipType.NONE]: 'help',
  [ERoleEquipType.WEAPON]: 'longSword',
  [ERoleEquipType.HELMET]: 'helmet',
  [ERoleEquipType.ARMOR]: 'armor',
  [ERoleEquipType.BOOTS]: 'boot',
};

export const iconOfPiece = (piece: RoleEquipInfo): ItemIconParamsInfo =>
  new ItemIconParamsInfo(EHeadResType.GOODS, piece.id, 1, { roleEquipOptions: { roleEquipInfo: piece } });

/** What a role wears at one place. A tap tells about the piece, or fills the empty place with the best there is. */
export class RoleInfoEquipItem extends UIBasePanel {
  equipType = ERoleEquipType.NONE;
  itemIcon!: ItemIcon;
  plus!: Node;
  redPoint!: RedPointComponent;
  private _role: RoleInfo | undefined;
  private _isOwn = false;
  private _piece: RoleEquipInfo | undefined;

  updateView(role: RoleInfo, openType: ERoleOpenType): void {
    const piece = equipmentOf(role).find(({ pos }) => pos === this.equipType);
    const isJustWorn = role === this._role && piece?.instanceId !== this._piece?.instanceId;
    this._role = role;
    this._isOwn = openType === ERoleOpenType.SELF;
    this._piece = piece;
    this.plus.active = this._isOwn && !piece;
    this.redPoint.updateTypeList(this._isOwn ? [`roleEquip-place-${role.instanceId}-${this.equipType}`] : []);
    this.itemIcon.node.active = piece !== undefined;
    if (piece) this.itemIcon.updateView(iconOf(iconOfPiece(piece), isJustWorn ? { effectInfo: gainedEffect } : {}));
  }

  onClick_BtnEquip(): void {
    if (this._piece) this.tellAbout(this._piece);
    else if (this._role && this._isOwn) this.wearBest(this._role);
  }

  private tellAbout(equipInfo: RoleEquipInfo): void {
    const kit = WindowKit.instance;
    if (this._isOwn && kit.isRegistered(EWindowType.RoleEquip_LowInfo)) {
      const { roleId, pos: equipType } = equipInfo;
      const data = { roleId, equipType, equipInfo, equipOperateType: EEquipOperateType.NONE, showBtn: true };
      kit.OpenWindow(EWindowType.RoleEquip_LowInfo, data);
    } else {
      dal.goods.openItemTips(
        tipsRequest(iconOfPiece(equipInfo), this.node.worldPosition, { roleEquipInfo: equipInfo }),
      );
    }
  }

  private wearBest(role: RoleInfo): void {
    const best = dal.roleEquip.getBetterEquips(role).get(this.equipType);
    if (!best) {
      Alert.show(LocaleFormat('roleInfo.noEquip', Locale(`equip_pos_${this.equipType}`)));
      return;
    }
    playSound(ESoundType.EQUIPCHANGE);
    dal.roleEquip.RoleEquipRequest(role.instanceId, best.instanceId);
  }
}

export const equipItemOf = (equipType: ERoleEquipType) =>
  prefab(
    RoleInfoEquipItem,
    f => (
      <Slot name="BtnEquip" glyph={PLACE_GLYPHS[equipType]} add={<ButtonClickTime />}>
        <Plus bindNode={f.plus} />
        <Icon bind={f.itemIcon} scale={SLOT_SCALE} />
        <RedDot bind={f.redPoint} />
      </Slot>
    ),
    { equipType },
  );
