/** Something that works on a map while it is enabled. It is given what it works on when it is made. */
export abstract class BaseMapController {
  private _isEnabled = false;

  get isEnabled(): boolean {
    return this._isEnabled;
  }

  enable(): void {
    if (this._isEnabled) return;
    this._isEnabled = true;
    this.onEnable();
  }

  disable(): void {
    if (!this._isEnabled) return;
    this._isEnabled = false;
    this.onDisable();
  }

  protected abstract onEnable(): void;
  protected abstract onDisable(): void;
}
