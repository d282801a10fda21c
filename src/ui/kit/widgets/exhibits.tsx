import { textSize } from '#art/theme';
import { Item } from '#content/ids';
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
    const items = [Item.RECRUIT_TICKET, Item.REFINED_IRON, Item.SPIRIT_TIMBER, Item.TALENT_DEW];
    const rewards = items.map((itemId, index) => ({ type: EHeadResType.GOODS, itemId, number: 5 * (index + 1) }));
    return CommonHoverTips.open(rewards, { x: 300, y: 0 });
  },
};
