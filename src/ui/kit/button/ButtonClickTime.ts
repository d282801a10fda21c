import { Button, Component } from '#engine';

/** A click throttle beside a button: after an accepted click, further ones are dropped for a while. */
export class ButtonClickTime extends Component {
  static override readonly single = true;
  /** Seconds. */
  clickIntervalTime = 0.7;
  private _isClicking = false;
  private nowClickIntervalTime = 0;

  get isClicking(): boolean {
    return this._isClicking;
  }

  setClicking(value: boolean): void {
    this._isClicking = value;
  }

  protected override onLoad(): void {
    const button = this.getComponent(Button);
    if (button) button.admitsClick = () => this.admit();
  }

  private admit(): boolean {
    if (this.isClicking) return false;
    this.setClicking(true);
    return true;
  }

  /** Counts only while the button can be seen. */
  protected override update(dt: number): void {
    if (!this._isClicking) return;
    this.nowClickIntervalTime += dt;
    if (this.nowClickIntervalTime < this.clickIntervalTime) return;
    this._isClicking = false;
    this.nowClickIntervalTime = 0;
  }
}
