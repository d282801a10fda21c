import { space } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, Column, type Label, Nested, type Node, prefab, Row } from '#engine';
import { roleIcon } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import type { XuanYuanBaseRoleInfo } from '../model/XuanYuanTaiInfo';

const TEXT_COLOR = 0x495379;

/** Whom the doll has raised, if anybody. */
export class XYTResurgenceView extends UIBaseWindow<XuanYuanBaseRoleInfo | undefined> {
  contentText!: Label;
  roleContent!: Node;
  roleIcon!: ItemIcon;
  power!: PowerBadge;

  protected override onLoad(): void {
    super.onLoad();
    const role = this.initData;
    this.roleContent.active = Boolean(role);
    this.contentText.text = role
      ? LocaleFormat('xuanyuantai.resurgence.text.2', role.name)
      : Locale('xuanyuantai.resurgence.text.1');
    if (!role) return;
    this.roleIcon.updateView(roleIcon(role.getRoleID(), { quality: role.quality, level: role.level, scale: 0.8 }));
    this.power.show(role.power);
  }
}

export default prefab(XYTResurgenceView, f => (
  <Popup title="#xuanyuan_title_revive">
    <Row gap={space.large} justify="center">
      <Box width={130} height={140}>
        <SpineKit
          path={PathConfig.Spine_XuanYuan_Icon}
          animation="tishenwawa"
          isLoop={true}
          floating={true}
          scale={1.3}
        />
      </Box>
      <Column bindNode={f.roleContent} gap={space.tight} align="center">
        <Icon bind={f.roleIcon} scale={0.8} />
        <Nested of={powerBadge} bind={f.power} />
      </Column>
    </Row>
    <Text bind={f.contentText} color={TEXT_COLOR} align="center" />
  </Popup>
));
