import type { GlyphName } from '#art/glyphs';
import { type ItemIconOptions, ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { type Node, prefab, type Timer } from '#engine';
import { EHeadResType, ERoleEquipType, ERoleOpenType, EWindowType } from '#enums';
import { gainedEffect, Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { tipsRequest } from '#ui/items/TipsRequest';
import { openEquipInfo } from '#ui/items/tips/equip/openEquipInfo';
import { ButtonClickTime } from '#ui/kit/button';
import { RedDot } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RoleEquipInfo, RoleInfo } from '../../records';
import { DOT_PLACE, Plus, SLOT_SCALE, Slot } from './Slot';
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

/** Seconds that it shines round a piece that was just put on. */
const LIGHT = 1;

/** What a role wears at one place. A tap tells about the piece, or offers what could fill the empty place. */
export class RoleInfoEquipItem extends UIBasePanel {
  equipType = ERoleEquipType.NONE;
  itemIcon!: ItemIcon;
  plus!: Node;
  redPoint!: RedPointComponent;
  private _role: RoleInfo | undefined;
  private _isOwn = false;
  private _piece: RoleEquipInfo | undefined;
  private _light: Timer | undefined;

  updateView(role: RoleInfo, openType: ERoleOpenType): void {
    const piece = equipmentOf(role).find(({ pos }) => pos === this.equipType);
    const isOther = piece?.instanceId !== this._piece?.instanceId;
    const isJustWorn = isOther && role === this._role;
    this._role = role;
    this._isOwn = openType === ERoleOpenType.SELF;
    this._piece = piece;
    this.plus.active = this._isOwn && !piece;
    this.redPoint.updateTypeList(this._isOwn ? [`roleEquip-place-${role.instanceId}-${this.equipType}`] : []);
    this.itemIcon.node.active = piece !== undefined;
    if (isJustWorn) this.lightUp();
    else if (isOther || !this._light?.isRunning) this.showIcon();
  }

  /** Lights a new piece up for a moment. Updates that arrive meanwhile do not end this. */
  private lightUp(): void {
    this.showIcon({ effectInfo: gainedEffect });
    this._light = this.after(LIGHT, () => this.showIcon());
  }

  private showIcon(options: ItemIconOptions = {}): void {
    if (this._piece) this.itemIcon.updateView(iconOf(iconOfPiece(this._piece), options));
  }

  onClick_BtnEquip(): void {
    const { _piece: piece, _role: role, equipType: pos } = this;
    if (!this._isOwn) {
      if (piece) this.tellAbout(piece);
    } else if (piece) {
      openEquipInfo(piece);
    } else if (role) {
      WindowKit.instance.OpenWindow(EWindowType.RoleEquip_Wear, { roleId: role.instanceId, pos });
    }
  }

  private tellAbout(roleEquipInfo: RoleEquipInfo): void {
    dal.goods.openItemTips(tipsRequest(iconOfPiece(roleEquipInfo), this.node.worldPosition, { roleEquipInfo }));
  }
}

export const equipItemOf = (equipType: ERoleEquipType) =>
  prefab(
    RoleInfoEquipItem,
    f => (
      <Slot name="BtnEquip" glyph={PLACE_GLYPHS[equipType]} add={<ButtonClickTime />}>
        <Plus bindNode={f.plus} />
        <Icon bind={f.itemIcon} scale={SLOT_SCALE} />
        <RedDot bind={f.redPoint} {...DOT_PLACE} />
      </Slot>
    ),
    { equipType },
  );
