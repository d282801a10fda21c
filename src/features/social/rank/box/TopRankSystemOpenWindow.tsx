import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { emblemOfRank } from '#core/opening/rankHall';
import { Locale } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { Box, Button, Fill, type Label, type Node, prefab, Sprite, tween } from '#engine';
import { Shade, Text, TipsCard, Title } from '#ui/kit/look';
import type { MessageTopRankOpen } from '#ui/kit/queue/messages';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { Halo } from '../hall/Halo';
import { rankTitle } from '../rankTexts';
import { markBoxPresented } from './openedFlag';

/** Shows once that a list's box has opened, and sends it to its place on the screen below. */
export class TopRankSystemOpenWindow extends UIBaseWindow<{ readonly data: MessageTopRankOpen }> {
  cell!: Node;
  smallIcon!: Sprite;
  listName!: Label;
  title!: Label;

  protected override onLoad(): void {
    super.onLoad();
    const type = this.initData.data.data;
    this.smallIcon.path = emblemOfRank(type);
    this.listName.text = rankTitle(type);
    this.title.text = Locale(`topRnak.jihuo.${type}`);
    markBoxPresented(type);
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.initData.data.finish();
  }

  override onClick_BtnClose(): void {
    const { cell } = this;
    const { data: type, pos } = this.initData.data;
    const layer = UIRoot.instance.resAniLayer;
    cell.moveTo(layer);
    tween(cell)
      .to(0.1, { scale: 0.7 })
      .to(0.4, layer.toLocal(pos))
      .delay(0.1)
      .call(() => {
        dal.rank.evtRakTopFlySuccessed.trigger(type);
        cell.destroy();
      })
      .start();
    super.onClick_BtnClose();
  }
}

export default prefab(TopRankSystemOpenWindow, f => (
  <Fill>
    <Shade name="BtnClose" add={<Button pressedScale={1} />} />
    <Halo width={460} height={460} y={40} />
    <Title
      text="#rank.boxOpened"
      tone="light"
      fontSize={46}
      outlineColor={color.cinnabarDeep}
      outlineWidth={6}
      y={250}
    />
    <Box name="FlyingRankBox" bindNode={f.cell} width={160} height={160} y={40}>
      <Sprite picture={art.closedBox()} width={160} height={160} />
      <Sprite bind={f.smallIcon} width={76} height={76} x={-62} y={-44} />
    </Box>
    <TipsCard width={420} y={-180} gap={space.tight} align="center">
      <Title bind={f.listName} tone="white" />
      <Text bind={f.title} tone="light" />
      <Text text="#rank.tapToGoOn" size="small" tone="white" />
    </TipsCard>
  </Fill>
));
