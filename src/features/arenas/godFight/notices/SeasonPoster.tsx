import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { type Label, prefab, Row, Sprite } from '#engine';
import { outlined, Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import type { MessageBase } from '#ui/kit/queue';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { openTournament } from '../opening';

/** Tells that a season begins or has ended, and leads into the tournament. */
export class SeasonPoster extends UIBaseWindow<MessageBase | undefined> {
  headline!: Label;
  /** A language key that takes the season's number. */
  headlineKey = '';

  protected override initView(): void {
    this.headline.text = LocaleFormat(this.headlineKey, dal.godFight.godFightInfo?.seasonId ?? 1);
  }

  onClick_BtnGo(): void {
    openTournament();
    this.close();
  }
}

export const seasonPoster = (headlineKey: string, tips: string) =>
  prefab(
    SeasonPoster,
    f => (
      <Popup title="#arenaCenter.tournament">
        <Sprite picture={art.poster()} width={480} height={300}>
          <Title bind={f.headline} tone="light" left={28} top={24} {...outlined} />
        </Sprite>
        <Text text={tips} tone="soft" />
        <Row justify="center">
          <PrimaryButton name="BtnGo" text="#godFight.go" />
        </Row>
      </Popup>
    ),
    { headlineKey },
  );
