import { countDown } from '#core/time/countDown';
import { countdownText } from '#core/time/FormatTimeString';
import { Component, Label, type Timer } from '#engine';

/** On a label: writes the time until an end every second, and nothing once it has passed. */
export class CountLabel extends Component {
  private _timer: Timer | undefined;

  /** `wording` is given the milliseconds that are left. */
  until(endTime: number, wording: (left: number) => string = countdownText): void {
    this.stop();
    this._timer = countDown(this, endTime, left => this.write(left > 0 ? wording(left) : ''));
  }

  stop(): void {
    this._timer?.stop();
    this.write('');
  }

  private write(text: string): void {
    this.getComponent(Label)!.text = text;
  }
}
