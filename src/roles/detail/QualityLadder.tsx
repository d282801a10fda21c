import { getCommonQualityColor } from '#art/roleColors';
import { color, radius, space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { getRoleQualityName } from '#core/text/roleNames';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Button, Component, Fill, Grid, type Label, type Node, prefab, Row, Shapes } from '#engine';
import { EQualityType } from '#enums';
import { Slip } from '#ui/items/icon/parts';
import { Text, TipsCard, Title, TouchWall } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { getQualityMax } from '../levels';
import type { RoleInfo } from '../records';

/** One rung; those at which the role starts and ends are marked. */
export class RoleInfoQualityItem extends Component {
  diBg!: Node;
  icon!: I18nSprite;
  nameLabel!: Label;
  baseNode!: Node;
  maxNode!: Node;

  updateView(role: RoleInfo, quality: EQualityType): void {
    this.icon.pathKey = PathConfig.Img_Quality.setValues(quality);
    this.nameLabel.text = getRoleQualityName(quality);
    this.nameLabel.color = getCommonQualityColor(quality);
    this.baseNode.active = role.qualityBase === quality;
    this.maxNode.active = role.qualityMax === quality;
    this.diBg.active = this.baseNode.active || this.maxNode.active;
  }
}

const qualityItem = prefab(RoleInfoQualityItem, f => (
  <Row width={250} height={46} gap={space.tight} padding={[0, space.tight, 0, space.tight]}>
    <Fill
      bindNode={f.diBg}
      add={<Shapes shapes={[{ kind: 'box', radius: radius.medium, fill: color.gold, fillOpacity: 0.22 }]} />}
    />
    <I18nSprite bind={f.icon} width={40} height={40} />
    <Text bind={f.nameLabel} bold={true} wrap={false} grow={1} />
    <Slip bindNode={f.baseNode} text="#roleInfo.ladder.base" fill={color.jadeDeep} />
    <Slip bindNode={f.maxNode} text="#roleInfo.ladder.max" fill={color.cinnabar} />
  </Row>
));

/** All qualities that can be reached by now. A tap anywhere puts it away. */
export class QualityLadder extends UIBasePanel {
  rungs!: Node;

  show(role: RoleInfo): void {
    const qualities = Array.from({ length: getQualityMax(EQualityType.GUIYI5) }, (_, index) => index + 1);
    UpdateLayoutItemList(this.rungs, qualityItem, qualities, (node, quality) =>
      node.getComponent(RoleInfoQualityItem)!.updateView(role, quality),
    );
    this.node.active = true;
  }

  onClick_BtnHideQuality(): void {
    this.node.active = false;
  }
}

export const qualityLadder = prefab(QualityLadder, f => (
  <Fill>
    <Fill name="BtnHideQuality" add={[<TouchWall />, <Button />]} />
    <TipsCard top={120} centerX={0}>
      <Title text="#roleInfo.ladder.title" size="heading" tone="light" align="center" />
      <Grid bindNode={f.rungs} columns={2} gap={space.tight} />
    </TipsCard>
  </Fill>
));
