import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { Column, type Label, Nested, prefab, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { type Chest, type ChestKind, chest } from '#ui/items/boxes/Chest';
import { Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { type BoxNumber, starsForBox } from '../rules';

const kinds: Record<BoxNumber, ChestKind> = { 1: 'hui', 2: 'lan', 3: 'jin' };

/** One of the three boxes of the chapter that is shown. */
export class OpenChaoticStarBoxItem extends UIBasePanel {
  boxType: BoxNumber = 1;
  box!: Chest;
  amount!: Label;

  updateBox(): void {
    const { reclaim } = dal;
    const chapterId = reclaim.shownChapter?.id() ?? 0;
    const needed = starsForBox(this.boxType);
    const isClaimed = reclaim.getChapterStars(reclaim.mapId, chapterId)?.includes(this.boxType);
    const isReached = reclaim.getChapterStarAmount(reclaim.mapId, chapterId) >= needed;
    this.amount.text = String(needed);
    this.box.show(kinds[this.boxType], { isReached, isClaimed });
  }

  onClick_BtnBox(): void {
    WindowKit.instance.OpenWindow(EWindowType.OPEN_BOX_RANKWINDOW);
  }
}

export const starBox = prefab(OpenChaoticStarBoxItem, f => (
  <Column align="center">
    <Nested of={chest} name="BtnBox" bind={f.box} />
    <Row gap={2}>
      <Sprite path={piece.mark.star} width={18} height={18} />
      <Text bind={f.amount} size="tiny" bold={true} wrap={false} />
    </Row>
  </Column>
));
