import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { Component, type Label, prefab, Row, Sprite } from '#engine';
import type { EHeadResType } from '#enums';
import { Text } from '#ui/kit/look';
import { stageArt } from '../art';

/** A resource's rate now, and after the next stage. */
export class HangUpTipsCell extends Component {
  icon!: Sprite;
  current!: Label;
  nextAdd!: Label;

  setData({ resIcon, current, nextAdd }: { resIcon: EHeadResType; current: string; nextAdd: string }): void {
    this.icon.path = PathConfig.Img_ResIcon.setValues(resIcon);
    this.current.text = current;
    this.nextAdd.text = nextAdd;
  }
}

export const hangUpTipsCell = prefab(HangUpTipsCell, f => (
  <Row height={46} gap={space.tight} padding={[0, 18, 0, 12]} add={<Sprite picture={stageArt.silk()} />}>
    <Sprite bind={f.icon} width={32} height={32} />
    <Text bind={f.current} size="small" tone="white" />
    <Sprite path={piece.mark.next} height={24} />
    <Text text="#idle.nextStage" size="small" tone="white" />
    <Text bind={f.nextAdd} size="small" tone="light" bold={true} />
  </Row>
));
