import { Locale, LocaleFormat } from '#core/text/Locale';
import { countDown } from '#core/time/countDown';
import { countdownText } from '#core/time/FormatTimeString';
import { Component, type Label, Nested, type NodeProps, prefab, type Ref, type Timer } from '#engine';
import { DarkStrip } from '../look/marks';
import { Text, type Tone } from '../look/Text';

const wordings = {
  bare: (time: string) => time,
  left: (time: string) => Locale('setting_game_32') + time,
  activity: (time: string) => LocaleFormat('YC_gifts_6', time),
  reset: (time: string) => LocaleFormat('timeLeft.reset', time),
  start: (time: string) => LocaleFormat('timeLeft.start', time),
};

type Wording = keyof typeof wordings;

/** Counts down to a time on the server's clock. */
export class TimeLeftComp extends Component {
  label!: Label;
  wording: Wording = 'left';
  private _timer: Timer | undefined;

  /** Begins a countdown in place of the one before. `onEnd` is called at once for a time that has passed. */
  until(endTime: number, onEnd?: () => void): void {
    this._timer?.stop();
    this._timer = countDown(this, endTime, left => this.show(left), onEnd);
  }

  private show(left: number): void {
    const isOver = left === 0 && this.wording === 'activity';
    this.label.text = isOver ? Locale('timeLeft.over') : wordings[this.wording](countdownText(left));
  }
}

interface TimeLeftProps extends NodeProps {
  bind?: Ref<TimeLeftComp>;
  wording?: Wording;
  /** A plain text in this tone, for paper; without one it stands on a dark strip. */
  tone?: Tone;
}

export const TimeLeft = ({ wording = 'left', tone, ...props }: TimeLeftProps) => {
  const layout = prefab(
    TimeLeftComp,
    f => (tone ? <Text bind={f.label} size="small" tone={tone} wrap={false} /> : <DarkStrip bindText={f.label} />),
    { wording },
  );
  return <Nested of={layout} name="TimeLeft" {...props} />;
};
