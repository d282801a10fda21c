import { Component, type Timer } from '#engine';

/** Shows its node as long as somebody asks for it. What ends within the frame it began in never shows. */
export class ShowLayerComp extends Component {
  private _showCounter = 0;
  private _pending: Timer | undefined;

  /** `tag` names the caller in warnings. */
  onShowStart(_tag: string, immediate = false): void {
    if (this._showCounter === 0) {
      if (immediate) this.delayShowLayer();
      else this._pending = this.after(0, this.delayShowLayer);
    }
    this._showCounter++;
  }

  onShowFinish(tag: string): void {
    this._showCounter--;
    if (this._showCounter < 0) {
      console.warn('移除数量不正确', this._showCounter, this.constructor.name, tag);
      this._showCounter = 0;
    }
    if (this._showCounter === 0) this.onShowCancelAll();
  }

  onShowCancelAll(): void {
    this._showCounter = 0;
    this._pending?.stop();
    this.node.active = false;
  }

  delayShowLayer(): void {
    this.node.active = true;
  }
}
