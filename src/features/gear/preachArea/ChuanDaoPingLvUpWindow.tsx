import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, type Label, prefab, Row, Sprite } from '#engine';
import type { PreachPosInfo } from '#protocol/preachArea';
import { Celebration, Ribbon } from '#roles/breaks/Celebration';
import { Rays } from '#roles/breaks/Rays';
import { RISEN } from '#roles/breaks/RoleInfoBreakAttrItem';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from './art';

/** How far a slot has lifted the role that took it. */
export class ChuanDaoPingLvUpWindow extends UIBaseWindow<{ readonly posInfo: PreachPosInfo }> {
  icon!: ItemIcon;
  before!: Label;
  lifted!: Label;

  protected override onLoad(): void {
    super.onLoad();
    const { roleId, originLevel, level } = this.initData.posInfo;
    const role = dal.role.getRoleInfo(roleId);
    if (role) this.icon.updateView(role.getItemIconParamsInfo());
    this.before.text = `Lv${originLevel}`;
    this.lifted.text = `Lv${level}`;
  }
}

export default prefab(ChuanDaoPingLvUpWindow, f => (
  <Celebration>
    <Ribbon text="#preach.raised" />
    <Box width={400} height={260}>
      <Rays />
      <Sprite picture={art.lotusSeat()} y={-84} scale={1.3} />
      <Icon bind={f.icon} scale={1.2} />
    </Box>
    <Row gap={space.large}>
      <Title bind={f.before} tone="white" wrap={false} />
      <Sprite path={piece.mark.next} width={28} />
      <Title bind={f.lifted} fontSize={44} color={RISEN} wrap={false} />
    </Row>
    <Text text="#chuandaoping_game_3" tone="light" wrap={false} />
  </Celebration>
));
