import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { Box, Button, Fill, type Label, type Node, prefab, Row, Sprite, tween } from '#engine';
import { Alert } from '#ui/kit/alert';
import { Badge, Tag, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { art } from '../art';
import { canCollect, hasBoxWaiting } from '../redPoints';
import { BOXES, starsForBox } from '../rules';

/** A chapter on the map of its world. */
export class OpenChaoticStageItem extends UIBasePanel {
  bg!: Sprite;
  stageName!: Label;
  starNode!: Node;
  starCount!: Label;
  lockNode!: Node;
  mist!: Node;
  redPoint!: Node;
  current!: Node;
  moveItem!: Node;
  private _chapter!: tpl.ReclaimStageChapterTpl;
  private _isLocked = false;

  protected override onLoad(): void {
    super.onLoad();
    tween(this.moveItem).to(0.5, { y: 7 }).to(0.5, { y: 0 }).repeat().start();
  }

  updateItemData(chapter: tpl.ReclaimStageChapterTpl, isLocked: boolean, place: number): void {
    const { reclaim } = dal;
    const isCurrent = chapter.id() === reclaim.getCurrentReclaimChapterId();
    this._chapter = chapter;
    this._isLocked = isLocked;
    this.bg.picture = art.land(chapter.mapId(), place);
    this.bg.node.grayscale = this.lockNode.active = this.mist.active = isLocked;
    this.stageName.text = LocaleDesc(chapter.chapterName());
    this.starNode.active = !isLocked;
    this.starCount.text = `${reclaim.getChapterStarAmount(chapter.mapId(), chapter.id())}/${starsForBox(BOXES.length)}`;
    this.current.active = isCurrent;
    this.redPoint.active = (isCurrent && canCollect()) || hasBoxWaiting(chapter);
  }

  onClick_BtnChapter(): void {
    if (this._isLocked) {
      Alert.show(Locale('please.pass.lastArea'));
      return;
    }
    dal.reclaim.reclaimTplData = this._chapter;
    dal.reclaim.eventChooseStage.trigger(this._chapter);
  }
}

export const chapterItem = prefab(OpenChaoticStageItem, f => (
  <Box width={240} height={190}>
    <Sprite bind={f.bg} y={14} />
    <Sprite bindNode={f.mist} picture={art.mist()} width={228} height={114} y={-36} />
    <Row
      height={52}
      gap={space.tight}
      padding={[0, 20, 2, 20]}
      centerX={0}
      bottom={0}
      add={<Sprite path={piece.row.dark} />}
    >
      <Sprite bindNode={f.lockNode} path={piece.mark.lock_gold} width={24} />
      <Title bind={f.stageName} size="body" tone="light" wrap={false} />
      <Row bindNode={f.starNode} gap={2}>
        <Sprite path={piece.mark.star} width={22} height={22} />
        <Text bind={f.starCount} size="small" tone="white" wrap={false} />
      </Row>
      <Badge bindNode={f.redPoint} />
    </Row>
    <Box bindNode={f.current} width={0} height={0} y={112}>
      <Tag bindNode={f.moveItem} text="#reclaim.here" />
    </Box>
    <Fill name="BtnChapter" add={<Button />} />
  </Box>
));
