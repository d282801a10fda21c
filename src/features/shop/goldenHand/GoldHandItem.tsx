import { color, space, textSize } from '#art/theme';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { LocaleFormat } from '#core/text/Locale';
import { Box, type Label, type Node, prefab, RichText, Row, stopTweens, tween } from '#engine';
import type { GoldFingerInfo } from '#protocol/res';
import { playOnce } from '#ui/kit/effect';
import { ListViewItem } from '#ui/kit/list';
import { Tag, Text } from '#ui/kit/look';

export const ROW_HEIGHT = 30;
export const ROW_GAP = 20;
const FADE_SECONDS = 0.5;

export interface LogOwner {
  checkIsPlayAni(index: number): boolean;
}

/** One use of the golden hand. The newest one fades in. */
export class GoldHandItem extends ListViewItem<GoldFingerInfo, LogOwner> {
  costNum!: Label;
  getNum!: RichText;
  rate!: Node;
  rateLabel!: Label;
  spineNode!: Node;

  override OnInitItem(log: readonly GoldFingerInfo[], owner: LogOwner): void {
    const { cost, gold, rate } = log[this._index];
    this.costNum.text = LocaleFormat('gold_hand_9', cost);
    this.getNum.text = LocaleFormat('gold_hand_10', FormatCommonNum(gold));
    this.rate.active = rate >= 2;
    this.rateLabel.text = LocaleFormat('goldHand.rate', rate);
    stopTweens(this.node);
    this.node.opacity = 255;
    if (owner.checkIsPlayAni(this._index)) this.fadeIn();
  }

  private fadeIn(): void {
    this.node.opacity = 0;
    tween(this.node).to(FADE_SECONDS, { opacity: 255 }).start();
    playOnce(this.spineNode, 'spine/ui/common/4_6', 'animation');
  }
}

export const logItem = prefab(GoldHandItem, f => (
  <Row width={452} height={ROW_HEIGHT} gap={space.small} padding={[0, 6, 0, 6]}>
    <Text bind={f.costNum} size="small" tone="soft" width={124} wrap={false} />
    <RichText bind={f.getNum} fontSize={textSize.small} color={color.ink} wrap={false} grow={1} />
    <Tag bindNode={f.rate} bindText={f.rateLabel} />
    <Box bindNode={f.spineNode} centerX={0} centerY={0} scale={0.5} active={false} />
  </Row>
));
