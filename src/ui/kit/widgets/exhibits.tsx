import { textSize } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, Label, Mask, Nested, prefab, Sprite } from '#engine';
import type { Exhibits } from '#gallery/Exhibit';
import { Card, FullWindow, Heading, Progress } from '../look';
import {
  type AmountTool,
  amountTool,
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

class Sample extends Component {
  few!: AmountTool;
  many!: AmountTool;
  bar!: ProgressBarComp;
  ring!: ProgressBarComp;
  price!: GiftPriceTextComp;

  protected override start(): void {
    this.few.setData({ currentAmount: 1, max: 25 });
    this.many.setData({ currentAmount: 18, max: 18 });
    this.bar.progress = 65;
    this.ring.mode = EProgressBarMode.CIRCULAR;
    this.ring.useLabelPercent = true;
    this.ring.progress = 65;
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
        <Nested of={giftPriceText} bind={f.price} />
      </Card>
    </FullWindow>
  )),
};
