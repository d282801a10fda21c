import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { FormatPower } from '#core/text/FormatCommonNum';
import { Locale } from '#core/text/Locale';
import { Box, Column, type Label, type Node, prefab, Sprite } from '#engine';
import { type EQualityType, EWindowType } from '#enums';
import { ICON_SIZE, Icon, type ItemIcon } from '#ui/items/icon';
import { SmallButton, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { roleIcon } from '../views/roleIcon';

export interface SupportRole {
  /** Of the role's row. */
  readonly roleId: number;
  readonly quality: EQualityType;
  readonly level: number;
  readonly power?: number;
}

/** A role that offers its help. */
export class RoleHeadSupportItems extends UIBasePanel {
  headItem!: ItemIcon;
  nameLabel!: Label;
  powerText!: Label;
  selectedNode!: Node;
  private _tpl: tpl.RoleTpl | null = null;

  init({ roleId, quality, level, power }: SupportRole, customTouch: () => void): void {
    this._tpl = dal.tploader.roleTpl.getRoleTpl(roleId);
    const icon = roleIcon(roleId, { quality, level, customTouch, roleOptions: { outline: this._tpl?.outline() } });
    this.headItem.updateView(icon);
    this.nameLabel.text = icon.name;
    this.powerText.text = power ? `${Locale('common.power')} ${FormatPower(power)}` : '';
  }

  updateSelect(isSelected: boolean): void {
    this.selectedNode.active = isSelected;
  }

  onClick_BtnDetail(): void {
    if (this._tpl) WindowKit.instance.OpenWindow(EWindowType.RECRUIT_ROLE_INFO, { config: this._tpl });
  }
}

export const supportItem = prefab(RoleHeadSupportItems, f => (
  <Column width={148} gap={space.tight}>
    <Box name="Head" width={ICON_SIZE} height={ICON_SIZE}>
      <Icon bind={f.headItem} />
      <Sprite name="Chosen" bindNode={f.selectedNode} path={piece.mark.select} width={130} height={130} active={false}>
        <Sprite path={piece.mark.check} width={44} right={0} bottom={0} />
      </Sprite>
    </Box>
    <Text bind={f.nameLabel} bold={true} align="center" wrap={false} overflow="shrink" />
    <Text bind={f.powerText} size="tiny" tone="gold" align="center" wrap={false} />
    <SmallButton name="BtnDetail" text="#role.support.detail" />
  </Column>
));
