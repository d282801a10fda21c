import { Component, Label, stopTweens, tween } from '#engine';

const SECONDS = 0.35;
const SWELL = 1.25;

/** On a label: counts up to a new value, with a small leap. */
export class RisingNumber extends Component {
  static override readonly needs = [Label];

  private _shown = 0;
  private _value = 0;
  private _subject: unknown;

  /** The number of another subject than before stands there at once. */
  show(value: number, subject: unknown): void {
    const isSame = subject === this._subject;
    if (isSame && value === this._value) return;
    const { node, _shown: from } = this;
    this._value = value;
    this._subject = subject;
    stopTweens(node);
    node.scale = 1;
    if (!isSame || value < from) {
      this.write(value);
      return;
    }
    const count = (share: number) => {
      this.write(Math.ceil(from + (value - from) * share));
      node.scale = SWELL + (1 - SWELL) * share;
    };
    tween(node).run(SECONDS, count, 'quadOut').start();
  }

  private write(value: number): void {
    this._shown = value;
    this.getComponent(Label)!.text = String(value);
  }
}
