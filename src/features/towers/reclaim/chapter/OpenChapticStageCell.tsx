import { piece } from '#art/pieces';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Button, Column, Fill, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { Tag, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { art } from '../art';
import { STARS } from '../rules';

const UNWON_OPACITY = 110;

export interface StageData {
  readonly tplData: tpl.ReclaimStageDataTpl;
  /** The numbers of the stars that are won. */
  readonly starData?: readonly number[];
}

/** A stage on the way through its chapter. */
export class OpenChapticStageCell extends UIBasePanel {
  icon!: Sprite;
  stageName!: Label;
  allStar!: Node;
  stars: Node[] = [];
  lockNode!: Node;
  mist!: Node;
  nowChoose!: Node;
  private _data!: StageData;

  setData(data: StageData): void {
    const { tplData: stage, starData = [] } = data;
    const current = dal.reclaim.getCurrentStageId();
    const isLocked = stage.id() > current;
    this._data = data;
    this.icon.picture = art.stage(dal.reclaim.mapId, stage.stageId());
    this.icon.node.grayscale = this.lockNode.active = this.mist.active = isLocked;
    this.stageName.text = stage.stageName() ?? '';
    this.nowChoose.active = stage.id() === current;
    this.allStar.active = !isLocked;
    for (const [index, star] of this.stars.entries()) {
      star.grayscale = index >= starData.length;
      star.opacity = star.grayscale ? UNWON_OPACITY : 255;
    }
  }

  onClick_BtnStage(): void {
    if (this._data.starData?.length === STARS.length) Alert.show(Locale('had.finish.allStage'));
    else WindowKit.instance.OpenWindow(EWindowType.OPEN_POP_CHALLENGE, this._data);
  }
}

export const stageCell = prefab(OpenChapticStageCell, f => (
  <Box width={150} height={160}>
    <Sprite bind={f.icon} y={13} />
    <Sprite bindNode={f.mist} picture={art.mist()} width={132} height={66} y={-16} />
    <Column
      width={116}
      height={58}
      align="center"
      justify="center"
      centerX={0}
      bottom={0}
      add={<Sprite path={piece.row.dark} />}
    >
      <Text bind={f.stageName} size="small" tone="light" bold={true} wrap={false} />
      <Row bindNode={f.allStar}>
        {STARS.map(() => (
          <Sprite bindNode={f.stars.each} path={piece.mark.star} width={22} height={22} />
        ))}
      </Row>
      <Sprite bindNode={f.lockNode} path={piece.mark.lock_gold} height={22} />
    </Column>
    <Tag bindNode={f.nowChoose} text="#reclaim.here" y={80} />
    <Fill name="BtnStage" add={<Button />} />
  </Box>
));
