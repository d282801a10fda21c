import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Column, type Label, prefab, Row, Sprite } from '#engine';
import { ERoleEquipType } from '#enums';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Alert } from '#ui/kit/alert';
import { MeskButton } from '#ui/kit/button';
import { Progress, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { art } from '../detail/art';
import { iconOfPiece, PLACE_GLYPHS } from '../detail/gear/RoleInfoEquipItem';
import { equipmentOf } from '../detail/gear/worn';
import { canHarden, openHardening } from '../detail/ways';
import type { RoleEquipInfo, RoleInfo } from '../records';
import type { SuitRows } from '../rules/equipment';

const EMPTY_COLOR = 0x666671;

/** How far the piece at one place is from the next suit. A tap leads to its hardening. */
export class RoleInfoEquipSuitItem extends UIBasePanel {
  typeIcon!: Sprite;
  itemIcon!: ItemIcon;
  nameLabel!: Label;
  bar!: ProgressBarComp;
  private _equipType = ERoleEquipType.NONE;
  private _ownPiece: RoleEquipInfo | undefined;

  initView(equipType: ERoleEquipType): void {
    this._equipType = equipType;
    this.typeIcon.picture = art.outline(PLACE_GLYPHS[equipType]);
  }

  updateView(role: RoleInfo, [inForce, next]: SuitRows): void {
    const piece = equipmentOf(role).find(({ pos }) => pos === this._equipType);
    const icon = piece && iconOfPiece(piece);
    this._ownPiece = role.roleData ? undefined : piece;
    this.itemIcon.node.active = icon !== undefined;
    if (icon) this.itemIcon.updateView(icon);
    this.nameLabel.text = icon?.name ?? Locale('roleInfo.suit.notEquip');
    this.nameLabel.color = piece?.getRoleEquipColorDark() ?? EMPTY_COLOR;
    const level = piece?.level ?? 0;
    const target = (next ?? inForce)?.enhanceLevel() || 1;
    this.bar.showCount(level, target);
  }

  onClick_BtnClick(): void {
    const piece = this._ownPiece;
    if (!piece) return;
    if (canHarden(piece)) openHardening(piece);
    else Alert.show(Locale('roleInfo.suit.tips.equipLevelMax'));
  }
}

export const suitItem = prefab(RoleInfoEquipSuitItem, f => (
  <Row name="BtnClick" width={244} height={88} gap={space.small} add={<MeskButton />}>
    <Sprite picture={art.plate()} width={84} height={84}>
      <Sprite bind={f.typeIcon} width={54} height={54} />
      <Icon bind={f.itemIcon} scale={0.75} />
    </Sprite>
    <Column grow={1} gap={space.tight}>
      <Text bind={f.nameLabel} size="small" bold={true} wrap={false} overflow="shrink" />
      <Progress bind={f.bar} width={144} color="gold" text="own" />
    </Column>
  </Row>
));
