import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { type Label, Nested, prefab, Row, Sprite } from '#engine';
import type { PreachPosInfo } from '#protocol/preachArea';
import { RISEN } from '#roles/breaks/RoleInfoBreakAttrItem';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Arrives, Celebration, floats, Headline } from '#ui/kit/celebration';
import { Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from './art';

/** How far a slot has lifted the role that took it: it rises from its cushion. */
export class ChuanDaoPingLvUpWindow extends UIBaseWindow<{ readonly posInfo: PreachPosInfo }> {
  figure!: RolePaintingSpine;
  icon!: ItemIcon;
  before!: Label;
  lifted!: Label;

  protected override onLoad(): void {
    super.onLoad();
    const { roleId, originLevel, level } = this.initData.posInfo;
    const role = dal.role.getRoleInfo(roleId);
    if (role) {
      this.figure.updateSpine(role.id, 'stand');
      this.icon.updateView(role.getItemIconParamsInfo());
    }
    this.before.text = `Lv${originLevel}`;
    this.lifted.text = `Lv${level}`;
  }
}

const SEAT_Y = -190;

export default prefab(ChuanDaoPingLvUpWindow, f => (
  <Celebration
    ground={art.fields()}
    scene={[
      <Sprite picture={art.floor()} />,
      <Sprite picture={art.seat()} y={SEAT_Y} scale={1.5} />,
      <Arrives way={floats} y={SEAT_Y + 50}>
        <Nested of={rolePaintingSpine} bind={f.figure} scale={1.35} />
      </Arrives>,
    ]}
  >
    <Headline text="#preach.raised" />
    <Row gap={space.large}>
      <Icon bind={f.icon} scale={0.9} />
      <Title bind={f.before} tone="white" wrap={false} />
      <Sprite path={piece.mark.next} width={28} />
      <Title bind={f.lifted} fontSize={44} color={RISEN} wrap={false} />
    </Row>
    <Text text="#chuandaoping_game_3" tone="light" wrap={false} />
  </Celebration>
));
