import { space } from '#art/theme';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { getRoleCampName, getRoleOutlineName } from '#core/text/roleNames';
import { Box, Button, Column, type Label, Nested, type Node, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import { type RoleInfo, RoleWeaponInfo } from '#roles/records';
import { getRoleSkillList } from '#roles/skills';
import { type RoleWeaponItem, roleWeaponItem, showSkillIcons } from '#roles/views';
import { Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';

/** Camp, skills and weapon of the role that is being edited. */
export class RoleSummary extends UIBasePanel {
  campLabel!: Label;
  skillLayout!: Node;
  weaponBtn!: Node;
  weaponItem!: RoleWeaponItem;
  weaponLabel!: Label;

  /** Without a role, the grid is empty or lies beside the field. */
  updateView(role: RoleInfo | undefined, weaponId: number, weaponLevel: number): void {
    this.skillLayout.active = role !== undefined;
    this.weaponBtn.active = false;
    if (!role) {
      this.campLabel.text = Locale('preview.onlyAgility');
      return;
    }
    const { camp, outline, id } = role;
    const [campName, outlineName] = [getRoleCampName(camp), getRoleOutlineName(outline)];
    this.campLabel.text = camp && outline ? LocaleFormat('preview.camp', campName, camp, outlineName, outline) : '';
    showSkillIcons(this.skillLayout, getRoleSkillList(role), id, { showId: true, hideName: true });
    this.showWeapon(role, new RoleWeaponInfo({ roleId: role.instanceId, weaponId, lv: weaponLevel }));
  }

  onClick_BtnWeaponInfo(): void {
    const { roleInfo, weaponInfo } = this.weaponItem;
    if (roleInfo && weaponInfo)
      WindowKit.instance.OpenWindow(EWindowType.ROLE_GOD_WARE_TIP, { roleInfo, weaponInfo, showBtn: false });
  }

  private showWeapon(roleInfo: RoleInfo, info: RoleWeaponInfo): void {
    const [row, levelRow] = [info.tpl(), info.levelTpl()];
    if (!row || !levelRow) return;
    this.weaponBtn.active = true;
    this.weaponItem.updateView({ info, roleInfo });
    this.weaponItem.node.grayscale = info.lv === 0;
    this.weaponLabel.text = `${Locale(row.name())} ${levelRow.skillID() || ''}`;
  }
}

export const roleSummary = prefab(RoleSummary, f => (
  <Column gap={space.tight}>
    <Text bind={f.campLabel} size="tiny" tone="soft" />
    <Row justify="between">
      <Row bindNode={f.skillLayout} gap={space.tight} />
      <Column name="BtnWeaponInfo" bindNode={f.weaponBtn} align="center" add={<Button />}>
        <Box width={68} height={68}>
          <Nested of={roleWeaponItem} bind={f.weaponItem} scale={0.6} />
        </Box>
        <Text bind={f.weaponLabel} fontSize={14} wrap={false} />
      </Column>
    </Row>
  </Column>
));
