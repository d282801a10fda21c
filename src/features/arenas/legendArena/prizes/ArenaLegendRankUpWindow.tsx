import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Column, Component, type Label, Nested, prefab, Row, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Popup, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { gradeName } from '../gradeTexts';

class GradeColumn extends Component {
  seat!: Sprite;
  nameLabel!: Label;
  rewards!: RewardRow;

  show(grade: number): void {
    this.seat.picture = art.seat(grade);
    this.nameLabel.text = gradeName(grade);
    this.rewards.show(elements(dal.tploader.legendArenaGradeTpl.getLegendArenaGradeTpl(grade), 'showReward'));
  }
}

const gradeColumn = prefab(GradeColumn, f => (
  <Column width={200} gap={space.small} align="center">
    <Sprite bind={f.seat} width={180} height={180} />
    <Title bind={f.nameLabel} size="heading" />
    <Rewards bind={f.rewards} scale={0.5} />
  </Column>
));

/** Two grades side by side. Grades are chosen and not climbed, so nothing opens it yet. */
export class ArenaLegendRankUpWindow extends UIBaseWindow<{ readonly oldGrade: number; readonly newGrade: number }> {
  previousRank!: GradeColumn;
  nextRank!: GradeColumn;

  protected override initView(): void {
    this.previousRank.show(this.initData.oldGrade);
    this.nextRank.show(this.initData.newGrade);
  }
}

export default prefab(ArenaLegendRankUpWindow, f => (
  <Popup title="#ArenaLegend_rankUp_title">
    <Row gap={space.small} justify="center">
      <Nested of={gradeColumn} bind={f.previousRank} />
      <Sprite picture={glyphPicture('upgrade')} width={48} height={48} />
      <Nested of={gradeColumn} bind={f.nextRank} />
    </Row>
  </Popup>
));
