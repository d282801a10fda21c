import { textSize } from '#art/theme';
import { Item } from '#content/ids';
import { goods } from '#core/text/rewards';
import { Component, engine, Label, Nested, prefab, Row } from '#engine';
import { ECampType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { Card, FullWindow } from '#ui/kit/look';
import { type CampOutlineTabNewGroup, campOutlineTabNewGroup } from './tab/CampOutlineTabNewGroup';
import { CommonHoverTips } from './widgets/CommonHoverTips';
import { CutTime } from './widgets/CutTime';

const time = prefab(CutTime, f => (
  <Row gap={8}>
    <Label bind={f.title} fontSize={textSize.body} />
    <Label bind={f.val} fontSize={textSize.body} color={0xb8432f} />
  </Row>
));

class Sample extends Component {
  filter!: CampOutlineTabNewGroup;
  time!: CutTime;

  protected override start(): void {
    this.after(0, () => this.filter.selectCampTab(ECampType.ZEN));
    this.time.setTimeData(engine.translate('结束倒计时'), 90_061_000);
  }
}

export const exhibits: Exhibits = {
  UnusedWidgets: prefab(Sample, f => (
    <FullWindow title="#百宝阁">
      <Nested of={campOutlineTabNewGroup} bind={f.filter} />
      <Card>
        <Nested of={time} bind={f.time} />
      </Card>
    </FullWindow>
  )),
  HoverTips: () => {
    const items = [Item.RECRUIT_TICKET, Item.REFINED_IRON, Item.SPIRIT_TIMBER, Item.TALENT_DEW];
    return CommonHoverTips.open(
      items.map((id, index) => goods(id, 5 * (index + 1))),
      { x: 300, y: 0 },
    );
  },
};
