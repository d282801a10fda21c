import { blade } from '#art/dress/lists';
import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, Row, type Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Dressed, ListRow, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type GradeFlag, gradeFlagOf, gradeName, recordedGrade, tierName } from './GradeFlag';

const COLUMN = 88;

export class LJFPrizePrivewItems extends ListViewItem<tpl.ArenaGradeTpl> {
  ground!: Sprite;
  flag!: GradeFlag;
  gradeText!: Label;
  pointText!: Label;
  prizes!: RewardRow;

  override OnInitItem(grades: readonly tpl.ArenaGradeTpl[]): void {
    const grade = grades[this._index];
    this.ground.path = grade.grade() === recordedGrade()?.grade() ? piece.row.own : piece.row.plain;
    this.flag.show(grade);
    this.gradeText.text = gradeName(grade);
    this.pointText.text = `${grade.minScore()}+`;
    this.prizes.show([grade.rewards()!, grade.battleReward()!]);
  }
}

const prizeItem = prefab(LJFPrizePrivewItems, f => (
  <ListRow bindGround={f.ground} width={480}>
    <Nested of={gradeFlagOf(0.6)} bind={f.flag} />
    <Column grow={1}>
      <Title bind={f.gradeText} size="heading" />
      <Text bind={f.pointText} size="small" tone="soft" />
    </Column>
    <Rewards bind={f.prizes} scale={0.66} gap={14} />
  </ListRow>
));

/** What each grade gives at the season's end, and for each fight. */
export class LJFStagePrizeView extends UIBaseWindow {
  stageName!: Label;
  listView!: ListView<tpl.ArenaGradeTpl>;

  protected override initView(): void {
    const own = recordedGrade();
    const grades = [...dal.tploader.lunJianFengGradeTpl.getAllDictMap().values()];
    this.stageName.text = own ? `${Locale('peak.ownTier')} ${tierName(own)}` : '';
    this.listView.InitWithNum(grades.length, grades);
    // Players aim at the next grade, so the list opens there, with their own grade above it.
    this.listView.openAt(grades.findIndex(grade => grade.grade() === own?.grade()) + 1);
  }
}

export default prefab(LJFStagePrizeView, f => (
  <Popup add={<Dressed dress={blade} />} title="#peak.prizes" gap={space.tight}>
    <Row padding={[0, 18, 0, 18]}>
      <Text bind={f.stageName} tone="gold" bold={true} grow={1} />
      <Text text="#peak.seasonReward" size="tiny" tone="soft" width={COLUMN} align="center" />
      <Text text="#peak.fightReward" size="tiny" tone="soft" width={COLUMN} align="center" />
    </Row>
    <ListView bind={f.listView} m_CellGameObject={prizeItem} height={640} />
  </Popup>
));
