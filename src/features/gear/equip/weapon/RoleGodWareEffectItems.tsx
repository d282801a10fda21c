import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Node, prefab, RichText, Row, Sprite } from '#engine';
import type { RoleWeaponInfo } from '#roles/records';

/** The levels of a weapon that bring an effect. */
export const effectLevelsOf = (weapon: RoleWeaponInfo): tpl.RoleWeaponLevelTpl[] =>
  weapon.levelListTpl().filter(row => row.skillID() > 0);

export const effectText = (row: tpl.RoleWeaponLevelTpl): string =>
  Locale(dal.tploader.roleSpellTpl.getRoleSkillTpl(row.skillID())?.infoDes() ?? null);

/** The effect of one level, and whether the weapon has it. */
export class RoleGodWareEffectItems extends Component {
  lockFlag!: Node;
  activeFlag!: Node;
  effectLabel!: RichText;

  updateView(row: tpl.RoleWeaponLevelTpl, weapon: RoleWeaponInfo): void {
    const isActive = row.level() <= weapon.lv;
    this.activeFlag.active = isActive;
    this.lockFlag.active = !isActive;
    this.effectLabel.text = LocaleFormat('role_weapon_text_2', row.level()) + effectText(row);
    this.effectLabel.color = isActive ? color.jadeDeep : color.inkFaint;
  }
}

const effectItem = prefab(RoleGodWareEffectItems, f => (
  <Row gap={space.small}>
    <Sprite name="Lock" bindNode={f.lockFlag} path={piece.mark.lock} width={26} height={26} />
    <Sprite name="Active" bindNode={f.activeFlag} path={piece.mark.check} width={26} height={26} />
    <RichText bind={f.effectLabel} fontSize={textSize.small} grow={1} />
  </Row>
));

export function showEffects(column: Node, weapon: RoleWeaponInfo): void {
  UpdateLayoutItemList(column, effectItem, effectLevelsOf(weapon), (node, row) =>
    node.getComponent(RoleGodWareEffectItems)!.updateView(row, weapon),
  );
}
