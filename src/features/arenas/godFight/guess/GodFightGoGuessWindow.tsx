import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type Label, Nested, prefab, Row } from '#engine';
import type { GodFightNoticeQuiz } from '#protocol/godFightV1';
import { Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import type { MessageGodFightGuess } from '#ui/kit/queue';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type Duel, duel } from '../Duel';
import { openGuesses, openTournament } from '../opening';
import { GroupType } from '../rules';

const BRACKET_ROUNDS = ['godfight_8_4', 'godfight_4_2'];

function roundText({ type, round }: GodFightNoticeQuiz): string {
  if (type === GroupType.TEAMMATCH) return round === 1 ? Locale('godfight_8_1') : '';
  return Locale(BRACKET_ROUNDS[round - 1] ?? 'godfight_1_1');
}

/** The last call for a guess. */
export class GodFightGoGuessWindow extends UIBaseWindow<MessageGodFightGuess | undefined> {
  title!: Label;
  progress!: Label;
  sides!: Duel;

  protected override initView(): void {
    const quiz = dal.godFight.godFightGuessPopInfo?.quiz;
    if (!quiz) return;
    this.title.text = Locale(`godFight.stage.${quiz.type}`);
    this.progress.text = roundText(quiz);
    this.sides.show(quiz.items.at(0)?.playerInfo, quiz.items.at(1)?.playerInfo);
  }

  onClick_BtnGoGuess(): void {
    openTournament(() => openGuesses(dal.godFight.getCurrentSeasonStep(false)));
    this.close();
  }
}

export default prefab(GodFightGoGuessWindow, f => (
  <Popup bindTitle={f.title}>
    <Title bind={f.progress} size="heading" tone="cinnabar" align="center" />
    <Nested of={duel} bind={f.sides} />
    <Text text="#godFight.invitation" tone="soft" align="center" />
    <Row justify="center">
      <PrimaryButton name="BtnGoGuess" text="#godFight.goGuess" />
    </Row>
  </Popup>
));
