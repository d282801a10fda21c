import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { countDown } from '#core/time/countDown';
import { countdownText } from '#core/time/FormatTimeString';
import { Column, Component, type Label, Nested, prefab, Row, type Timer } from '#engine';
import type { GodFightInfoPreview, GodFightPairing } from '#protocol/godFightV1';
import { Tag, Text, Title } from '#ui/kit/look';
import { type Duel, duel } from '../Duel';

/** A match that is to come. */
export class GodFightMatchNoticeCell extends Component {
  title!: Label;
  state!: Label;
  sides!: Duel;
  time!: Label;
  private _timer: Timer | undefined;

  setItemData({ left, right }: GodFightPairing, notice: GodFightInfoPreview): void {
    this.title.text = Locale(`godFight.progress.${notice.progress}`);
    this.state.text = Locale(notice.quizId > 0 ? 'godFight.guessed' : 'godFight.notGuessed');
    this.sides.show(left, right);
    this._timer?.stop();
    this._timer = countDown(this, dal.godFight.deadline(notice, notice.fightTime), timeLeft => {
      this.time.text = timeLeft > 0 ? LocaleFormat('godFight.untilFight', countdownText(timeLeft)) : '';
    });
  }
}

export const noticeCell = prefab(GodFightMatchNoticeCell, f => (
  <Column width={480} gap={space.tight} align="center">
    <Row gap={space.small}>
      <Title bind={f.title} size="heading" tone="cinnabar" />
      <Tag bindText={f.state} />
    </Row>
    <Nested of={duel} bind={f.sides} />
    <Text bind={f.time} size="small" tone="soft" wrap={false} />
  </Column>
));
