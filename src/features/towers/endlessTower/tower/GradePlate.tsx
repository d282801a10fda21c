import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Button, Column, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { Progress, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import { type GradeBadge, gradeBadge } from '../grades/GradeBadge';
import { LAYERS } from '../rules';

/** The tower's plinth: the grade, the next layer and how much of the grade is won. */
export class GradePlate extends UIBasePanel {
  badge!: GradeBadge;
  levelNameLabel!: Label;
  starBg!: Node;
  starLabel!: Label;
  progressBar!: ProgressBarComp;

  updateView(stars?: number): void {
    const tower = dal.endlessTower;
    const { level, nowLayerNum } = tower.endlessTowerInfo;
    const grade = tower.getEndlessTowerLevelInfo(level);
    // Above the last layer there is no next one.
    const layer = Math.min(nowLayerNum, LAYERS - 1);
    this.badge.show(grade);
    this.levelNameLabel.text = tower.getEndlessTowerLayerName(level, layer, { isText: true, isShowLevel: true });
    this.starBg.active = !tower.isLayerNameShowLayer;
    this.starLabel.text = String(stars ?? grade.star);
    this.progressBar.showCount(nowLayerNum, LAYERS);
  }

  onClick_BtnLevel(): void {
    if (!dal.endlessTower.isLayerNameShowLayer) WindowKit.instance.OpenWindow(EWindowType.ENDLESS_TOWER_LEVEL_INFO);
  }
}

export const gradePlate = prefab(GradePlate, f => (
  <Row width={340} height={76} gap={space.small} padding={[0, 24, 0, 16]} add={<Sprite path={piece.panel.tips} />}>
    <Button name="BtnLevel" width={64} height={64}>
      <Nested of={gradeBadge} bind={f.badge} scale={0.4} />
    </Button>
    <Column grow={1}>
      <Row height={34}>
        <Title name="Title" bind={f.levelNameLabel} size="heading" tone="light" wrap={false} />
        <Box grow={1} />
        <Row bindNode={f.starBg}>
          <Sprite path={piece.mark.star} width={26} height={26} />
          <Text name="Stars" bind={f.starLabel} tone="white" bold={true} />
        </Row>
      </Row>
      <Progress name="Progress" bind={f.progressBar} width={224} color="gold" text="own" />
    </Column>
  </Row>
));
