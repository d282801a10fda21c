import { qualityBack, qualityBox } from '#art/pieces';
import { color, textSize } from '#art/theme';
import type { ItemIconParamsInfo } from '#config/values';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, engine, Label, Mask, Nested, prefab, Row, Sprite } from '#engine';
import { EHeadResType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { Card, FullWindow, Heading, Progress } from '../look';
import {
  type AmountTool,
  amountTool,
  CommonHoverTips,
  CutTime,
  EProgressBarMode,
  type GiftPriceTextComp,
  giftPriceText,
  ProgressBarComp,
} from '.';

const circle = (quality: number) => PathConfig.Img_Formation_Quality_Circle.setValues(quality);

const ring = prefab(ProgressBarComp, f => (
  <Box width={90} height={90}>
    <Sprite path={circle(0)} width={90} height={90} opacity={90} />
    <Box add={<Mask bind={f.barMask} />}>
      <Sprite bind={f.barSprite} path={circle(6)} width={90} height={90} />
    </Box>
    <Label bind={f.barLabel} fontSize={textSize.body} bold={true} />
  </Box>
));

const time = prefab(CutTime, f => (
  <Row gap={8}>
    <Label bind={f.title} fontSize={textSize.body} />
    <Label bind={f.val} fontSize={textSize.body} color={0xb8432f} />
  </Row>
));

class Sample extends Component {
  few!: AmountTool;
  many!: AmountTool;
  bar!: ProgressBarComp;
  ring!: ProgressBarComp;
  time!: CutTime;
  price!: GiftPriceTextComp;

  protected override start(): void {
    this.few.setData({ currentAmount: 1, max: 25 });
    this.many.setData({ currentAmount: 18, max: 18 });
    this.bar.progress = 65;
    this.ring.mode = EProgressBarMode.CIRCULAR;
    this.ring.useLabelPercent = true;
    this.ring.progress = 65;
    this.time.setTimeData(engine.translate('结束倒计时'), 90_061_000);
    this.price.updateView(6);
  }
}

/** Item views lie above the kit. */
class SampleIcon extends Component {
  ground!: Sprite;
  icon!: Sprite;
  frame!: Sprite;
  amount!: Label;

  init({ itemId, amount }: ItemIconParamsInfo): void {
    const quality = amount / 2;
    this.ground.path = qualityBack(quality);
    this.frame.path = qualityBox(quality);
    this.icon.path = PathConfig.Img_ItemIcon.setValues(itemId);
    this.amount.text = String(amount);
  }
}

const sampleIcon = prefab(SampleIcon, f => (
  <Box width={96} height={96}>
    <Sprite bind={f.ground} width={96} height={96} />
    <Sprite bind={f.icon} width={80} height={80} />
    <Sprite bind={f.frame} width={96} height={96} />
    <Label
      bind={f.amount}
      fontSize={textSize.tiny}
      bold={true}
      color={color.white}
      outlineColor={color.ink}
      outlineWidth={4}
      right={10}
      bottom={8}
    />
  </Box>
));

export const exhibits: Exhibits = {
  SmallWidgets: prefab(Sample, f => (
    <FullWindow title="#百宝阁">
      <Heading text="#数量" />
      <Nested of={amountTool} bind={f.few} />
      <Nested of={amountTool} bind={f.many} />
      <Heading text="#进度" />
      <Progress bind={f.bar} width={480} text="count" />
      <Nested of={ring} bind={f.ring} />
      <Card>
        <Nested of={time} bind={f.time} />
        <Nested of={giftPriceText} bind={f.price} />
      </Card>
    </FullWindow>
  )),
  HoverTips: () => {
    engine.assets.bundles.register('items', async () => ({ default: { prefabs: { ItemIcon: sampleIcon } } }));
    const rewards = [901, 201, 1203, 610].map((itemId, index) => ({
      type: EHeadResType.GOODS,
      itemId,
      number: 5 * (index + 1),
    }));
    return CommonHoverTips.open(rewards, { x: 300, y: 0 });
  },
};
