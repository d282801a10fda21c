import { FormatPower } from '#core/text/FormatCommonNum';
import { Column, Component, type Label, Nested, prefab, type Ref, stopTweens, tween } from '#engine';
import type { FightHurtInfo } from '#protocol/fight';
import { Progress, type ProgressProps, Text, type Tone } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import { type Measure, shareOf } from './sides';

const GROWING = 0.3;

/** A fighter's damage or healing as a number, above a bar that shows its share in the total of its side. */
export class MeasureBar extends Component {
  numLabel!: Label;
  progressBar!: ProgressBarComp;

  updateView(entry: FightHurtInfo, side: readonly FightHurtInfo[], measure: Measure): void {
    this.numLabel.text = FormatPower(entry[measure]);
    stopTweens(this.progressBar);
    tween(this.progressBar)
      .to(GROWING, { progress: shareOf(entry, side, measure) })
      .start();
  }
}

type MeasuredProps = Pick<ProgressProps, 'width' | 'color'> & { tone: Tone; bind: Ref<MeasureBar> };

export const Measured = ({ width, color, tone, bind }: MeasuredProps) => {
  const layout = prefab(MeasureBar, f => (
    <Column gap={2} width={width}>
      <Text bind={f.numLabel} size="small" tone={tone} bold={true} wrap={false} />
      <Progress bind={f.progressBar} color={color} width={width} height={16} />
    </Column>
  ));
  return <Nested of={layout} bind={bind} />;
};
