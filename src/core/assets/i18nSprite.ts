import { Sprite } from '#engine';
import { PathUtils } from '../util/PathUtils';
import { AssetKit } from './AssetKit';

/** Shows a picture by its path, as a rule the current language's variant of it. */
export class i18nSprite extends Sprite {
  private _isI18n = true;
  private _pathKey = '';
  private _callback: (() => void) | undefined;

  get isI18n(): boolean {
    return this._isI18n;
  }
  set isI18n(value: boolean) {
    this._isI18n = value;
    this.translate();
  }

  get pathKey(): string {
    return this._pathKey;
  }
  set pathKey(value: string) {
    this._pathKey = value;
    this.translate();
    this._callback?.();
  }

  /** Called each time that `pathKey` is set, even to the same path. */
  setCallback(callback: (() => void) | undefined): void {
    this._callback = callback;
  }

  private translate(): void {
    if (!this._pathKey) return;
    const path = PathUtils.realImagePath(this._pathKey);
    this.path = this._isI18n ? AssetKit.calculateI18nPath(path) : path;
  }
}

// A layout's tags begin with a capital letter.
export { i18nSprite as I18nSprite };
