import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { LeagueHegemonyStageStatusType as Status } from '#enums';
import { SignButton, Text, TouchWall } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { CalculateStatus } from '../match/SlgMapUitls';
import { hudArt, statusSign } from './art';
import { Glass } from './look';

const DIMMED = 170;

class StatusCell extends Component {
  glow!: Node;
  icon!: Sprite;
  title!: Label;

  setStatData(status: Status, isLit: boolean): void {
    this.node.name = Status[status];
    this.node.opacity = isLit ? 255 : DIMMED;
    this.glow.active = isLit;
    this.icon.picture = statusSign(status);
    this.icon.node.grayscale = !isLit;
    this.title.text = Locale(CalculateStatus(status)?.title ?? '');
  }
}

const stateCell = prefab(StatusCell, f => (
  <Box width={68} height={76}>
    <Sprite name="Lit" bindNode={f.glow} picture={hudArt.glow()} width={72} height={72} y={10} />
    <Sprite bind={f.icon} width={42} height={42} y={11} />
    <Text bind={f.title} size="tiny" tone="light" wrap={false} y={-24} />
  </Box>
));

/** All that an army can be doing, with what the own one does lit. */
export class StatusStrip extends UIBasePanel {
  stateContent!: Node;
  stateArrow!: Node;

  /** `isThreatened`: an enemy is on the way to a building of the own side. */
  show(isThreatened: boolean): void {
    const own = dal.league.selfBattleLeagueData?.selfArmyData;
    UpdateLayoutItemList(this.stateContent, stateCell, dal.league.getBattleStatu(), (node, status) => {
      const isLit = status === Status.ATTRACT_COMING ? isThreatened : status === own;
      node.getComponent(StatusCell)!.setStatData(status, isLit);
    });
  }

  onClick_BtnState(): void {
    this.stateContent.active = !this.stateContent.active;
    this.stateArrow.angle = this.stateContent.active ? 0 : 180;
  }
}

export const statusStrip = prefab(StatusStrip, f => (
  <Row gap={4} height={84}>
    <SignButton sign="left" name="BtnState" bindNode={f.stateArrow} width={48} height={48} />
    <Row name="Statuses" bindNode={f.stateContent} padding={[4, 8, 4, 8]} add={[<Glass />, <TouchWall />]} />
  </Row>
));
