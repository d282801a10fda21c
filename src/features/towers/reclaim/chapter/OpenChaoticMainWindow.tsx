import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  between,
  Column,
  Component,
  engine,
  type Label,
  Nested,
  type Node,
  prefab,
  Row,
  Scroll,
  type ScrollView,
  Sprite,
  type Vec2,
  whole,
} from '#engine';
import { EWindowType } from '#enums';
import { guideSpot } from '#ui/guide/GuideSpot';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { Badge, Card, Divider, GlyphButton, PrimaryButton, Progress, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import { art } from '../art';
import { canCollect } from '../redPoints';
import { BOXES, starsForBox } from '../rules';
import { type ChapterSkill, chapterSkill } from './ChapterSkill';
import { type OpenChaoticStarBoxItem, starBox } from './OpenChaoticStarBoxItem';
import { OpenChapticStageCell, stageCell } from './OpenChapticStageCell';
import { openStage, stageWithStarLeft } from './stages';

const MAP_HEIGHT = 1240;
/** Where the stages' places count from, above the middle of the map. */
const MAP_ORIGIN = -70;
/** Of the way from one stage to the next. */
const STEP_SHARES = [0.3, 0.38, 0.46, 0.54, 0.62, 0.7];

const placeOf = (stage: tpl.ReclaimStageDataTpl): Vec2 => ({ x: stage.pos()?.x() ?? 0, y: stage.pos()?.y() ?? 0 });

const stepsBetween = (from: Vec2, to: Vec2): Vec2[] => STEP_SHARES.map(share => between(from, to, share));

class WayStep extends Component {}

const wayStep = prefab(WayStep, () => <Sprite picture={art.step()} />);

/** The stages of the chosen chapter, with its skill, its boxes and the daily collection. */
export class OpenChaoticMainWindow extends UIBasePanel {
  mapScrool!: ScrollView;
  wayNode!: Node;
  mapNode!: Node;
  skill!: ChapterSkill;
  starCount!: Label;
  progressBar!: ProgressBarComp;
  boxes: OpenChaoticStarBoxItem[] = [];
  redNode!: Node;
  fightBtn!: MeskButton;
  /** The current stage where it lies in this chapter, or else the first one that lacks a star. */
  private _nextStage: tpl.ReclaimStageDataTpl | undefined;

  protected override onLoad(): void {
    super.onLoad();
    guideSpot(this, 'reclaimStage', () => this.mapNode.getChildByName(`Stage${this._nextStage?.id()}`));
  }

  updateView(): void {
    const { reclaim, tploader } = dal;
    const chapter = reclaim.shownChapter;
    if (!chapter) return;
    const stages = tploader.reclaimStageDataTpl.getReclaimStageDataTpls(chapter.id());
    const stars = reclaim.getChapterStarAmount(chapter.mapId(), chapter.id());
    const unwon = stages.find(stage => reclaim.getStageStars(stage.id()).length === 0);
    this._nextStage = unwon ?? stages.find(stage => stage.id() === stageWithStarLeft(chapter));
    this.showStages(stages);
    this.skill.show(chapter.id());
    this.starCount.text = String(stars);
    this.progressBar.showShare(stars, starsForBox(BOXES.length));
    for (const box of this.boxes) box.updateBox();
    this.redNode.active = canCollect();
    this.fightBtn.grayscale = !this._nextStage;
    this.fightBtn.buttonText!.text = LocaleFormat(
      this._nextStage ? 'reclaim.fight' : 'reclaim.complete',
      this._nextStage?.stageName(),
    );
  }

  scrollToNextStage(): void {
    engine.onceLaidOut(() => {
      if (!this.isValid) return;
      const fromTop = MAP_HEIGHT / 2 - MAP_ORIGIN - (this._nextStage ? placeOf(this._nextStage).y : 0);
      this.mapScrool.scrollTo(0, fromTop - this.mapScrool.view.height / 2, 0);
    });
  }

  onClick_BtnCollect(): void {
    WindowKit.instance.OpenWindow(EWindowType.OPEN_CHAOTIC_RESOURCES);
  }

  onClick_BtnNextStage(): void {
    if (this._nextStage) openStage(this._nextStage.id());
  }

  private showStages(stages: readonly tpl.ReclaimStageDataTpl[]): void {
    const steps = stages.slice(1).flatMap((stage, index) => stepsBetween(placeOf(stages[index]), placeOf(stage)));
    UpdateLayoutItemList(this.wayNode, wayStep, steps, (node, place) => {
      node.position = place;
    });
    UpdateLayoutItemList(this.mapNode, stageCell, stages, (node, tplData) => {
      node.name = `Stage${tplData.id()}`;
      node.position = placeOf(tplData);
      node.getComponent(OpenChapticStageCell)!.setData({ tplData, starData: dal.reclaim.getStageStars(tplData.id()) });
    });
  }
}

export const chapterPanel = prefab(OpenChaoticMainWindow, f => (
  <Column {...whole} padding={[0, 20, 16, 20]}>
    <Scroll bind={f.mapScrool} grow={1}>
      <Box height={MAP_HEIGHT}>
        <Box bindNode={f.wayNode} width={0} height={0} y={MAP_ORIGIN} />
        <Box bindNode={f.mapNode} width={0} height={0} y={MAP_ORIGIN} />
      </Box>
    </Scroll>
    <Card padding={[12, 24, 30, 24]} gap={space.tight}>
      <Row gap={space.small}>
        <Column width={84} align="center">
          <Sprite path={piece.mark.star} width={40} height={40} />
          <Title name="StarCount" bind={f.starCount} size="heading" wrap={false} />
        </Column>
        <Box grow={1} height={100}>
          <Progress bind={f.progressBar} width={420} color="gold" x={-26} y={4} />
          {BOXES.map(boxType => (
            <Nested
              of={starBox}
              name={`StarBox${boxType}`}
              bind={f.boxes.each}
              set={{ boxType }}
              x={140 * boxType - 236}
            />
          ))}
        </Box>
      </Row>
      <Divider />
      <Row gap={space.small}>
        <Nested of={chapterSkill} bind={f.skill} grow={1} />
        <GlyphButton name="BtnCollect" text="#reclaim.collect" glyph="peach">
          <Badge bindNode={f.redNode} />
        </GlyphButton>
        <PrimaryButton name="BtnNextStage" bind={f.fightBtn} width={170} />
      </Row>
    </Card>
  </Column>
));
