import { space } from '#art/theme';
import { elements } from '#config/elements';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, type Label, Nested, type Node, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import type { RoleInfo, RoleWeaponInfo } from '#roles/records';
import { checkRoleGodWeapon } from '#roles/upgrades';
import { type RoleWeaponItem, roleWeaponItem } from '#roles/views';
import { EquipAttrItemCell, equipAttrItemCell } from '#ui/items/tips/equip/attributeLines';
import { Badge, Heading, Inset, Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { showLevelEffects } from '../../shared/LevelEffectItem';
import { effectsOf } from './effects';

export interface WeaponTipData {
  readonly roleInfo: RoleInfo;
  readonly weaponInfo: RoleWeaponInfo;
  /** False where the weapon is not the player's to raise. */
  readonly showBtn?: boolean;
  readonly closeCallback?: () => void;
}

/** A role's weapon: its story, what it gives, and the effects of its levels. */
export class RoleGodWareInfoTip extends UIBaseWindow<WeaponTipData> {
  weaponItem!: RoleWeaponItem;
  equipName!: Label;
  levelLabel!: Label;
  story!: Label;
  attrs!: Node;
  effects!: Node;
  raiseBtn!: Node;
  red!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const { roleInfo, weaponInfo, showBtn = true } = this.initData;
    const row = weaponInfo.tpl();
    this.weaponItem.updateView({ info: weaponInfo, roleInfo });
    this.equipName.text = Locale(row?.name() ?? null);
    this.levelLabel.text = `${roleInfo.name} · ${LocaleFormat('role_weapon_text_3', weaponInfo.lv)}`;
    this.story.text = Locale(row?.desc() ?? null);
    UpdateLayoutItemList(
      this.attrs,
      equipAttrItemCell,
      elements(weaponInfo.levelTpl(), 'attrbute'),
      (node, attribute) => node.getComponent(EquipAttrItemCell)!.updateView(attribute),
    );
    showLevelEffects(this.effects, effectsOf(weaponInfo), weaponInfo.lv);
    this.raiseBtn.active = showBtn && Boolean(weaponInfo.nextLevelTpl());
    this.red.active = showBtn && checkRoleGodWeapon(roleInfo);
  }

  override onClose(): void {
    this.initData.closeCallback?.();
  }

  onClick_BtnRaise(): void {
    const { roleInfo, weaponInfo } = this.initData;
    WindowKit.instance.OpenWindow(EWindowType.ROLE_GOD_WARE_UPGRADE, { roleInfo, weaponInfo });
    this.leave();
  }
}

export default prefab(RoleGodWareInfoTip, f => (
  <Popup title="#weapon.title" gap={space.small}>
    <Row gap={space.medium}>
      <Nested of={roleWeaponItem} bind={f.weaponItem} />
      <Column grow={1} gap={space.tight}>
        <Title bind={f.equipName} />
        <Text bind={f.levelLabel} size="small" tone="gold" />
      </Column>
    </Row>
    <Text bind={f.story} size="small" tone="soft" lineHeight={28} />
    <Inset bindNode={f.attrs} gap={space.tight} />
    <Heading text="#weapon.effects" />
    <Column name="Effects" bindNode={f.effects} gap={space.small} />
    <PrimaryButton name="BtnRaise" bindNode={f.raiseBtn} text="#weapon.raise">
      <Badge bindNode={f.red} />
    </PrimaryButton>
  </Popup>
));
