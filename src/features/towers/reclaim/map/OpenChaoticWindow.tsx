import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { LocaleDesc } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, type Label, type Node, prefab, Row, Sprite, whole } from '#engine';
import { ERankType } from '#enums';
import { RankBox } from '#features/social/rank/box/TopRankEntryBoxItem';
import { guideSpot } from '#ui/guide/GuideSpot';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { CloudLoadingComp } from '#ui/kit/effect/CloudLoadingComp';
import { Badge, Card, SignButton, Sky, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { art } from '../art';
import { hasBoxWaiting } from '../redPoints';
import { chapterItem, OpenChaoticStageItem } from './OpenChaoticStageItem';

/** The lands of a world rise from the lower left. */
const placeOf = (index: number) => ({ x: index % 2 === 0 ? -140 : 140, y: -300 + 150 * index });

/** The map of one world with its chapters, and the way to the other worlds. */
export class OpenChaoticWindow extends UIBasePanel {
  /** Another world is shown. */
  readonly evtMapChange = new Event(this);
  mapContent!: Node;
  chapterName!: Label;
  chapterDes!: Label;
  leftBtn!: MeskButton;
  rightBtn!: MeskButton;
  leftDot!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.reclaim.eventChooseStage, () => CloudLoadingComp.open());
    guideSpot(this, 'reclaimChapter', () => this.mapContent.children[0]);
  }

  updateView(): void {
    const { reclaim, tploader } = dal;
    const { mapId } = reclaim;
    const world = tploader.reclaimStageMapTpl.getReclaimStageMapTpl(mapId);
    const chapters = tploader.reclaimStageChapterTpl.getReclaimStageChapcterTplList(mapId);
    this.chapterName.text = LocaleDesc(world?.mapName());
    this.chapterDes.text = LocaleDesc(world?.des());
    this.leftBtn.grayscale = mapId <= 1;
    this.rightBtn.grayscale = mapId >= tploader.reclaimStageMapTpl.getReclaimMapMax();
    this.leftDot.active = tploader.reclaimStageChapterTpl
      .getReclaimAllChapcterTplList()
      .some(chapter => chapter.mapId() < mapId && hasBoxWaiting(chapter));
    UpdateLayoutItemList(this.mapContent, chapterItem, chapters, (node, chapter, index) => {
      node.name = `Chapter${chapter.id()}`;
      node.position = placeOf(index);
      node
        .getComponent(OpenChaoticStageItem)!
        .updateItemData(chapter, chapter.id() > reclaim.getCurrentReclaimChapterId(), index);
    });
  }

  onClick_BtnLeft(): void {
    this.turn(-1);
  }

  onClick_BtnRight(): void {
    this.turn(1);
  }

  private turn(by: number): void {
    dal.reclaim.mapId += by;
    this.evtMapChange.trigger();
  }
}

export const mapPanel = prefab(OpenChaoticWindow, f => (
  <Column {...whole} padding={[0, 20, 16, 20]}>
    <Box grow={1}>
      <Sky />
      <Sprite picture={art.furrow()} y={-111} />
      <Box bindNode={f.mapContent} width={0} height={0} />
      <RankBox rankType={ERankType.RECLAIM} left={0} top={12} />
    </Box>
    <Card padding={[16, 18, 20, 18]}>
      <Row gap={space.small}>
        <SignButton sign="left" name="BtnLeft" bind={f.leftBtn}>
          <Badge bindNode={f.leftDot} />
        </SignButton>
        <Column grow={1} gap={space.tight}>
          <Title name="World" bind={f.chapterName} align="center" />
          <Text bind={f.chapterDes} size="small" tone="soft" align="center" height={56} />
        </Column>
        <SignButton sign="right" name="BtnRight" bind={f.rightBtn} />
      </Row>
    </Card>
  </Column>
));
