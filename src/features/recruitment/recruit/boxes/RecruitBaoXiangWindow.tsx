import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, type Label, prefab, type Sprite } from '#engine';
import { ERecruitAchievementKind as Kind, ERecruitAchievementType as Type } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListView, ListViewItem } from '#ui/kit/list';
import { ListRow, Popup, Progress, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { ProgressBarComp } from '#ui/kit/widgets';

type Box = tpl.RecruitAchievementTpl;

export class RecruitBaoXiangItem extends ListViewItem<Box> {
  ground!: Sprite;
  need!: Label;
  ProgressBar!: ProgressBarComp;
  RewardBox!: RewardRow;

  override OnInitItem(boxes: readonly Box[]): void {
    const box = boxes[this._index];
    const { boxProgress, currentBox } = dal.recruit.boxes;
    const isDone = !currentBox || box.id() < currentBox.id();
    this.ground.path = box.id() === currentBox?.id() ? piece.row.selected : piece.row.plain;
    this.need.text = LocaleFormat('recruit.boxes.need', box.progress());
    this.ProgressBar.showCount(isDone ? box.progress() : boxProgress, box.progress());
    this.RewardBox.show(elements(box, 'rewards'), { hadDraw: isDone });
  }
}

const boxItem = prefab(RecruitBaoXiangItem, f => (
  <ListRow bindGround={f.ground} width={480} height={104}>
    <Column grow={1} gap={space.tight} align="start">
      <Title bind={f.need} size="heading" />
      <Progress bind={f.ProgressBar} width={240} text="own" />
    </Column>
    <Rewards bind={f.RewardBox} scale={0.6} />
  </ListRow>
));

/** What many normal draws bring: a list for beginners, and a lasting one after it. The hall's chest gives them. */
export class RecruitBaoXiangWindow extends UIBaseWindow {
  listView!: ListView<Box>;

  protected override start(): void {
    const { constantTpl, recruitAchievementTpl } = dal.tploader;
    const total = dal.recruit.boxes.recruitAchievementInfo.get(Kind.DRAWS)?.total ?? 0;
    const type = total >= constantTpl.getConstantValue('recruit.reward.change.number') ? Type.LASTING : Type.BEGINNER;
    const boxes = recruitAchievementTpl.getRecruitAchievementConfigsByKindAndType(Kind.DRAWS, type);
    this.listView.InitWithNum(boxes.length, boxes);
    const current = boxes.findIndex(box => box.id() === dal.recruit.boxes.currentBox?.id());
    // The last claimed box stays in sight above it.
    this.listView.selectItemToScrollTop(Math.max(current - 1, 0));
  }
}

export default prefab(RecruitBaoXiangWindow, f => (
  <Popup title="#recruit.boxes.title" height={880}>
    <ListView name="boxes" bind={f.listView} m_CellGameObject={boxItem} m_Spacing={space.tight} grow={1} />
  </Popup>
));
