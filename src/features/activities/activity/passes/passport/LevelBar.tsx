import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Component, type Label, prefab, Row, Sprite } from '#engine';
import { outlined, Progress, Title } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import type { PassActivityInfo } from '../../records';
import { EXP_PER_LEVEL } from '../../records/passport';
import { art } from './art';

/** A passport's level, and the way to the next. */
export class LevelBar extends Component {
  levelText!: Label;
  bar!: ProgressBarComp;

  show({ treasure: { bzlv, currExp }, isAtLastLevel }: PassActivityInfo): void {
    this.levelText.text = String(bzlv);
    this.bar.showCount(isAtLastLevel ? EXP_PER_LEVEL : currExp - EXP_PER_LEVEL * bzlv, EXP_PER_LEVEL);
    if (isAtLastLevel) this.bar.barLabel!.text = Locale('passport.full');
  }
}

export const levelBar = prefab(LevelBar, f => (
  <Row gap={space.tight}>
    <Sprite picture={art.milestone()} width={76} height={76}>
      <Title name="PassLevel" bind={f.levelText} size="heading" tone="light" {...outlined} />
    </Sprite>
    <Progress name="Exp" bind={f.bar} width={240} height={28} color="gold" text="own" />
  </Row>
));
