import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat, Translate } from '#core/text/Locale';
import { type Label, prefab } from '#engine';
import type { SurveyInfo, SurveyTopic } from '#protocol/survey';
import { Alert } from '#ui/kit/alert';
import { FullWindow } from '#ui/kit/look';
import { RowList } from '#ui/kit/rows';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { answerRow, type GameAnswerListItem } from './GameAnswerListItem';
import { answersTo, firstUnanswered, visibleTopics } from './rules';

type Entry = SurveyTopic | 'rewards';

/** The answer sheet of one survey. */
export class GameAnswerMainWindow extends UIBaseWindow<SurveyInfo> {
  title!: Label;
  list!: RowList<Entry, GameAnswerListItem>;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.suvery.eventUpdate, this.closeIfGone);
    this.title.text = Translate(this.initData.name);
    this.list.onRowRender = (row, entry, index) => this.showRow(row, entry, index);
    this.updatePageView();
  }

  override onClose(): void {
    dal.suvery.clearAnswers();
  }

  private get answers() {
    return dal.suvery.getAnswers(this.initData);
  }

  private updatePageView(): void {
    const topics = visibleTopics(this.initData, this.answers);
    this.list.show(topics.length > 0 ? [...topics, 'rewards'] : []);
  }

  private showRow(row: GameAnswerListItem, entry: Entry, index: number): void {
    if (entry === 'rewards') row.showRewards(this.initData, () => this.submit());
    else row.showTopic(entry, index + 1, answersTo(entry, this.answers), () => this.updatePageView());
  }

  private submit(): void {
    const { initData: survey, answers } = this;
    const missing = firstUnanswered(survey, answers);
    if (missing) {
      const index = visibleTopics(survey, answers).indexOf(missing);
      Alert.show(LocaleFormat('survey.unanswered', index + 1));
      this.list.scrollToIndex(index);
    } else {
      dal.suvery.onApplyData(survey.surveyId, answers);
    }
  }

  /**
   * Closes the window if the survey is no longer on offer. The list also comes at midnight and after a reconnect, which
   * must not cost the player the answers.
   */
  private closeIfGone(): void {
    const isOffered = dal.suvery.getSurveyDatas().some(({ surveyId }) => surveyId === this.initData.surveyId);
    if (!isOffered) this.leave();
  }
}

export default prefab(GameAnswerMainWindow, f => (
  <FullWindow bindTitle={f.title}>
    <RowList bind={f.list} rowPrefab={answerRow} gap={space.small} grow={1} />
  </FullWindow>
));
